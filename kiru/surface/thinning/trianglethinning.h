#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Geometry
{

/// Merges the ends of edges that are shorter than the limit, then vertices whose faces differ from flat by
/// less than the angle, in degrees. The surface stays as connected as it was, and its border where it was.
/// Moves vertices and gives faces new corners; what is returned tells which faces are left. Throws
/// std::bad_alloc half way through. The progress grows by one for each of at most twenty passes.
std::vector<bool> ThinOutTriangles(std::span<Vertex> vertices, std::span<Face> faces, float fShortest,
                                   float fFlat, Utils::Progress* pProgress);

} // namespace Kiru::Geometry
