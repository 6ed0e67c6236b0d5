#pragma once

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Aligners
{

/// The penetration depth of two teeth whose surfaces cut each other, which is negative; 0 for all others. It
/// needs no OpenGL and only reads, so that many pairs can be measured at once.
float GetOverlapDepth(const Geometry::GeometryObject& first, const Math::Matrix& firstPlace,
                      const Geometry::GeometryObject& second, const Math::Matrix& secondPlace);

} // namespace Kiru::Aligners
