#pragma once

#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// Consecutive edges: each starts where the one before ends. Closed when the last ends where the first
/// starts, which nothing enforces.
using BorderLoop = std::vector<BorderEdge>;

/// Chains border edges into loops; each edge ends up in exactly one.
std::vector<BorderLoop> GetBorderLoops(const std::vector<BorderEdge>& edges);
/// The first of the loops with the most edges.
BorderLoop GetLongestLoop(const std::vector<BorderLoop>& loops);

} // namespace Kiru::Mesh
