#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Brings a list of GetBorderEdges up to date, in its order, where only faces were added since: those from
/// nFirstNewFace on. Far quicker than a new list of a large mesh.
void UpdateBorderEdges(const Mesh& mesh, std::vector<BorderEdge>& edges, int nFirstNewFace);

} // namespace Kiru::Mesh
