#pragma once

#include "kiru/surface/edgetable.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Some programs write triangles twice, or once for each of their sides. Of those with the same corners the
/// first one stays, whichever way the others run. Walls between two solids have two sides, and keep them.
/// False when there were none. The edges are those of these faces.
bool DropTwins(std::vector<Face>& faces, const EdgeTable& edges);

/// The same for parts of the surface whose corners miss those of their twins by a little: triangles that were
/// written each for itself, or a scan that was joined with its copy. They are known by their border, of which
/// all sides are given.
bool DropNearTwins(std::vector<Vertex>& vertices, std::vector<Face>& faces, std::span<const FaceSide> border);

} // namespace Kiru::Geometry
