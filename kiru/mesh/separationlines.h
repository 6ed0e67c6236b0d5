#pragma once

#include "kiru/mesh/mesh.h"

#include <span>
#include <unordered_set>

// Lines of vertices in the grooves of a surface, and the regions between them.
namespace Kiru::Mesh
{

using VertexSet = std::unordered_set<int>;

/// The seeds and all that can be reached from them without stepping on the barrier.
VertexSet GrowRegion(const Mesh& mesh, std::span<const int> seeds, const VertexSet& barrier);
VertexSet GrowRegionFrom(const Mesh& mesh, int nSeed, const VertexSet& barrier);

/// How often the way around the vertex leads into or out of the set; 0 at the border of the mesh.
int CountRingTransitions(const Mesh& mesh, int v, const VertexSet& set);
/// Peels up to twenty layers off the set, but never what holds two of its parts together: a ring stays a
/// ring.
void ThinRegionBorder(const Mesh& mesh, VertexSet& set);
VertexSet ThinRegionBorderOf(const Mesh& mesh, VertexSet set);

/// Thin lines where the neighbours lie farther than the negative threshold behind the normals, which point
/// inwards and have to be calculated.
VertexSet FindSeparationLines(const Mesh& mesh, float fThreshold);
/// Joins the ends of lines that are at most that far apart.
void CloseLineGaps(const Mesh& mesh, VertexSet& lines, float fWidest);

} // namespace Kiru::Mesh
