#pragma once

#include "kiru/mesh/mesh.h"

#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// The vertices along the shortest chain of edges, both ends included; v, v from a vertex to itself. Empty
/// when an end isn't valid or there is no way.
std::vector<int> FindShortestPath(const Mesh& mesh, int from, int to);

/// The shortest paths from each vertex to the next as one, each vertex once where two meet. Closed, it goes
/// back to the first, which isn't repeated. Empty when one path is missing.
std::vector<int> FindPathThroughVertices(const Mesh& mesh, std::span<const int> vertices, bool bClosed);

} // namespace Kiru::Mesh
