#pragma once

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Mesh
{

/// How deep two objects, teeth for one, reach into each other along the line through their centres: negative
/// where they do, the gap where they don't, and 1e6 where they pass each other by. Uses the OpenGL context
/// that is current on this thread, or the processor where there is none that serves. Not a number when the
/// graphics card refuses the shaders.
float CalculatePenetrationDept(const Geometry::GeometryObject* pFirst,
                               const Geometry::GeometryObject* pSecond);
/// The same with other places for the objects.
float CalculatePenetrationDept(const Geometry::GeometryObject* pFirst, const Math::Matrix& firstPlace,
                               const Geometry::GeometryObject* pSecond, const Math::Matrix& secondPlace);

} // namespace Kiru::Mesh
