#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/mesh/mesh.h"

#include <span>

namespace Kiru::Contours
{

/// Closes the holes that teeth have left in a gum, which are those with one of these vertices. Where marked
/// teeth have left one hole together, it is parted from papilla to papilla, so that each has a socket.
void CloseSockets(Mesh::Mesh& mesh, std::span<const int> atCut, std::span<const OutlinedTooth> teeth);

} // namespace Kiru::Contours
