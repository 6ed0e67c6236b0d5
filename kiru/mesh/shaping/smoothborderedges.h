#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Smooths the ragged borders that are left where faces were cut away: closes sharp notches with new faces
/// and relaxes the other border vertices. Borders of 50 vertices and fewer stay, they are small holes. The
/// normals are those before the last iteration.
void SmoothBorderEdges(Mesh& mesh, int nIterations);

} // namespace Kiru::Mesh
