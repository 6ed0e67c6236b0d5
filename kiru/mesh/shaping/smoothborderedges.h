#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Smooths the ragged borders that are left where faces were cut away: closes sharp notches with new faces
/// and relaxes the other border vertices. Borders of 50 vertices and fewer stay, they are small holes. The
/// normals are those before the last iteration. The border of a scan moves along its surface, since it can
/// run through a tooth; one that a plane has cut stays in that plane.
void SmoothBorderEdges(Mesh& mesh, int nIterations, bool bAlongSurface = false);
/// The same for a part of a mesh, of whose borders only these edges are its own.
void SmoothBorderEdges(Mesh& mesh, std::vector<BorderEdge> edges, int nIterations, bool bAlongSurface);

} // namespace Kiru::Mesh
