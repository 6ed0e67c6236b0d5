#pragma once

#include "kiru/aligners/gumline.h"
#include "kiru/mesh/boxhierarchy.h"

#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

/// A tooth as its neighbours meet it. What lies in the gum is no scan but a stump on which it stands, and
/// left out. The tooth has to outlive this.
class MeasuredTooth
{
public:
    explicit MeasuredTooth(const Geometry::GeometryObject& tooth);

    /// The places on another tooth that lie in this one, in its coordinates.
    std::vector<Math::Point> FindIntruders(const MeasuredTooth& other,
                                           const Math::Matrix& placeOfOther) const;
    /// From a place within.
    float GetWayOut(const Math::Point& place, const Math::Vector& way) const;

    const Math::Matrix& GetInitialPlace() const { return initial_; }
    Math::Point GetCentre() const;

private:
    const Geometry::GeometryObject& tooth_;
    Mesh::BoxHierarchy faces_;
    GumLine gum_;
    Math::Matrix initial_;
    /// All over the tooth, half a millimetre apart.
    std::vector<Math::Point> places_;
};

/// How far two teeth would have to be moved apart, level, to be free of each other, which is negative, as no
/// distance between them is; 0 for all others. Only reads, so that many pairs can be measured at once.
float GetOverlapDepth(const MeasuredTooth& first, const Math::Matrix& firstPlace, const MeasuredTooth& second,
                      const Math::Matrix& secondPlace);

} // namespace Kiru::Aligners
