#pragma once

#include "kiru/surface/baremesh.h"

namespace Kiru::Geometry
{

/// ThinOutTriangles for a mesh of millions of faces: squares of this side in x and y are thinned side by
/// side, then the seams between them. Throws std::bad_alloc.
BareMesh ThinOutInTiles(BareMesh mesh, float fShortest, float fFlat, float fTileSide);

} // namespace Kiru::Geometry
