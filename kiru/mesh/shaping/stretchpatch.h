#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Stretches a patch of new faces over its border like a soap film: turns the edges and moves the vertices
/// that were added with it, from nFirstFace and nFirstVertex on. A flat patch stays as it is.
void StretchPatch(Mesh& mesh, int nFirstVertex, int nFirstFace);

} // namespace Kiru::Mesh
