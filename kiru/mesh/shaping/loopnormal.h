#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// The unit vector about which a ring of vertices turns clockwise, seen from its tip; zero for a ring that
/// encloses no area.
Vector CalculateLoopNormal(const Mesh& mesh, const std::vector<int>& ring);

} // namespace Kiru::Mesh
