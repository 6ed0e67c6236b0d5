#pragma once

#include "kiru/mesh/mesh.h"

#include <span>
#include <unordered_set>
#include <utility>

namespace Kiru::Mesh
{

/// The start vertices and all within so many edges of them.
std::unordered_set<int> GrowVertexRings(const Mesh& mesh, int nRings, std::span<const int> start);
std::unordered_set<int> GrowVertexRings(const Mesh& mesh, int nRings, const std::unordered_set<int>& start);
/// Closes gaps in a set: it grows by some rings, then loses as many of its border as it is told.
std::unordered_set<int> CloseVertexSet(const Mesh& mesh, int nGrow, int nShrink,
                                       const std::unordered_set<int>& set);
/// The vertex, and how far what is around it lies from its tangent plane on average, positive on the side of
/// its normal. 0 without a normal.
std::pair<int, float> MeanRingOffset(const Mesh& mesh, int nRings, int v);
/// Those of the vertices for which that is at least the threshold. Uses all processors.
std::unordered_set<int> FindVerticesAboveOffset(const Mesh& mesh, int nRings, float fThreshold,
                                                std::span<const int> vertices);

} // namespace Kiru::Mesh
