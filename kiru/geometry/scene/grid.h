#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"

namespace Kiru::Geometry
{

class Geometry;

/// The reference grid of a case: up to three planes of 300 mm with a line every 10 mm, placed by the
/// settings.
class Grid
{
public:
    explicit Grid(Geometry* pOwner);

    void OGLDraw() const;
    Math::Plane& GetPlaneXZ(Math::Plane& out) const;
    Math::Plane& GetPlaneYZ(Math::Plane& out) const;
    Math::Plane& GetPlaneXY(Math::Plane& out) const;

    float fPosition[3] = {0, 0, 0};
    /// Degrees about x, y and z.
    float fRotation[3] = {0, 0, 0};
    bool bFirstPlane = false;
    bool bSecondPlane = false;
    bool bThirdPlane = false;
    Geometry* pOwner;

private:
    Math::Matrix GetFrame() const;
};

} // namespace Kiru::Geometry
