#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Relaxes all vertices of the list but the first and the last. In each iteration a vertex goes the part
/// fFactor of the way to the mean of itself and its neighbours in the mesh, which stand where they stood
/// before the call, also those of the list.
void SmoothVertexChain(Mesh& mesh, const std::vector<int>& chain, int nIterations, float fFactor);

} // namespace Kiru::Mesh
