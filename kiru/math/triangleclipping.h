#pragma once

#include "kiru/math/planes.h"

#include <map>
#include <vector>

namespace Kiru::Math
{

/// The vertex made on an edge when triangles are split, found from either end of the edge.
struct EdgeVertexMap {
    std::map<uint32_t, std::map<uint32_t, uint32_t>> mapEdges;
    uint32_t nNextIndex;

    explicit EdgeVertexMap(uint32_t nFirstIndex) : nNextIndex(nFirstIndex) {}
};

/// The part of a triangle that isn't below the plane, as none, one or two triangles with its winding. Keep
/// the map for a whole mesh: neighbours then share the vertices made on their common edges.
std::vector<Triangle> SplitTriangleByPlane(const Triangle& t, const Plane& plane, EdgeVertexMap& map);

} // namespace Kiru::Math
