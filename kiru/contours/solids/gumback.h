#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Contours
{

/// Closes the border of an open scan, a ring against the order of its edges, with a skin. Where that would go
/// through the scan, as it does through a palate, or when asked to, the gum gets a wall and a flat floor
/// instead. The direction is the one in which the teeth point; 0 when it isn't known.
void CloseGumBack(Mesh::Mesh& mesh, const std::vector<int>& ring, Math::VectorD up, bool bWithWall = false);

} // namespace Kiru::Contours
