#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Contours
{

/// Closes the border of an open scan, a ring against the order of its edges, with a skin. Where that would go
/// through the scan, as it does through a palate, or when asked to, the gum gets a wall and a flat floor
/// instead. The wall runs against the direction in which the teeth point, 0 when it isn't known, and the
/// floor is level where the other one is upright, 0 for the same.
void CloseGumBack(Mesh::Mesh& mesh, const std::vector<int>& ring, Math::VectorD up,
                  const Math::VectorD& upright = {}, bool bWithWall = false);

} // namespace Kiru::Contours
