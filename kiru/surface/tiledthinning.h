#pragma once

#include "kiru/math/meshrecords.h"

namespace Kiru::Geometry
{

/// ThinOutTriangles for a mesh of millions of faces: squares of this side in x and y are thinned side by
/// side, then the seams between them. Only the positions of the vertices are kept. Throws std::bad_alloc.
MeshArrays ThinOutInTiles(MeshArrays mesh, float fShortest, float fFlat, float fTileSide);

} // namespace Kiru::Geometry
