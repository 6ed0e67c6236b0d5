#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// Those wanted, in groups that hang together by edges.
std::vector<std::vector<int>> GroupFaces(const Mesh& mesh, std::vector<uint8_t> wanted);

/// The faces with a corner more than 1e-4 below the plane, in groups that hang together by edges. Marks them
/// with bSelected.
std::vector<std::vector<int>> GroupFacesBelowPlane(Mesh& mesh, const Math::GenericPlane<float>& plane);

} // namespace Kiru::Mesh
