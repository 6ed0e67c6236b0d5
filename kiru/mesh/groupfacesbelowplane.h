#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// The faces with a corner more than 1e-4 below the plane, in groups that hang together by edges. Marks them
/// with bSelected.
std::vector<std::vector<int>> GroupFacesBelowPlane(Mesh& mesh, const Math::GenericPlane<float>& plane);

} // namespace Kiru::Mesh
