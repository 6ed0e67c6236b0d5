#pragma once

#include "kiru/math/matrix.h"
#include "kiru/mesh/surfacedistance.h"

#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

/// A tooth as its neighbours meet it. What lies below its gum line is no scan but a stump on which it stands,
/// and left out. The tooth has to outlive this.
class MeasuredTooth
{
public:
    explicit MeasuredTooth(const Geometry::GeometryObject& tooth);

private:
    friend float GetOverlapDepth(const MeasuredTooth& first, const Math::Matrix& firstPlace,
                                 const MeasuredTooth& second, const Math::Matrix& secondPlace);

    /// How far another tooth's deepest point lies below this one's surface.
    float FindDeepest(const MeasuredTooth& other, const Math::Matrix& placeOfOther) const;

    const Geometry::GeometryObject& tooth_;
    Mesh::SurfaceDistance distance_;
    Math::Matrix initial_;
    std::vector<bool> rootFaces_;
    /// All over the crown, half a millimetre apart.
    std::vector<Math::Point> places_;
};

/// How deep two teeth reach into each other, which is negative, as no distance between them is; 0 for all
/// others. Only reads, so that many pairs can be measured at once.
float GetOverlapDepth(const MeasuredTooth& first, const Math::Matrix& firstPlace, const MeasuredTooth& second,
                      const Math::Matrix& secondPlace);

} // namespace Kiru::Aligners
