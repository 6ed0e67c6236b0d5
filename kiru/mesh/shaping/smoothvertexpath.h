#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Relaxes the inner vertices of an open path; its two ends stay. In each iteration a vertex goes the part
/// fFactor of the way to the mean of itself and its two neighbours in the path. A vertex that stands in the
/// path twice gets its later place.
void SmoothVertexPath(Mesh& mesh, const std::vector<int>& path, int nIterations, float fFactor);

} // namespace Kiru::Mesh
