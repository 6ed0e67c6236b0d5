#pragma once

#include "kiru/math/planes.h"

#include <vector>

namespace Kiru::Math
{

/// The part of a triangle that isn't below the plane, as none, one or two triangles with its winding. Keep
/// the map for a whole mesh: neighbours then share the vertices made on their common edges.
std::vector<Triangle> SplitTriangleByPlane(const Triangle& t, const Plane& plane, EdgeVertexMap& map);

} // namespace Kiru::Math
