#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Closes a flat ring of vertices, given in the order of the border edges, by cutting off its corners; a
/// corner that opens 16 mm or more gets a new vertex half way instead. The ring turns counter-clockwise about
/// the direction. Where nothing else closes the ring, the corners are cut as they come, and faces with new
/// vertices are marked as selected. False only for fewer than three corners.
bool FlatFill(Mesh& mesh, const std::vector<int>& ring, const Vector& direction);

} // namespace Kiru::Mesh
