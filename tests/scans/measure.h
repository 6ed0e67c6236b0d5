#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/boxhierarchy.h"
#include "tests/support/fixtures/surfaces.h"

#include <QString>

/// What to ask of a printable model, without the product's own operations.
namespace Kiru::Scans
{

Fixtures::Surface GetSurface(const Geometry::GeometryObject& object);
/// In cubic millimetres, what lies in the solid more than once, or less than not at all.
double GetFoldVolume(const Fixtures::Surface& surface);
/// Seen from below, in square millimetres.
double GetOutlineArea(const Fixtures::Surface& surface);
/// In cubic millimetres, the insides of the parts that break off where the solid is thinner than a neck of
/// this width.
double GetThinlyHeldVolume(const Fixtures::Surface& surface, double fNeck);

/// How many solids there are and how many closed spaces within them, and how large all but the largest are
/// together, in cubic millimetres.
QString DescribeParts(const Fixtures::Surface& model);

/// How far a point is from a surface.
class DistanceTo
{
public:
    explicit DistanceTo(const Fixtures::Surface& surface);
    double operator()(const Math::Point& p, double farthest = 1e9) const;

private:
    const Fixtures::Surface surface_;
    Mesh::BoxHierarchy boxes_;
};

/// How far the upright sides of a base lie from where they ought to be: straight between the corners of the
/// floor.
double GetDent(const Geometry::GeometryObject& base);

struct Wall {
    int nCavities = 0;
    double fThinnest = 0;
    double fMedian = 0;
    double fThickest = 0;
};
Wall MeasureWall(const Geometry::GeometryObject& hollow);

struct Drained {
    Fixtures::SurfaceFacts facts;
    int nParts = 0;
    /// In square millimetres, what has gone of the outside but for the base.
    double fPierced = 0;
    /// How near the walls of the drains come to it.
    double fBeside = 0;
};
Drained MeasureDrains(const Geometry::GeometryObject& hollow, const Geometry::GeometryObject& drained);

} // namespace Kiru::Scans
