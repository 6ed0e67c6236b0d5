#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Fills every hole with SplitFill, the outer border too. False when one stayed open.
bool FillAllHoles(Mesh& mesh);

} // namespace Kiru::Mesh
