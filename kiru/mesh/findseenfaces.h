#pragma once

#include "kiru/mesh/mesh.h"

#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// For each of the faces, which run clockwise, whether its outer side can be seen from one of the places.
/// Other faces may stand in between.
std::vector<uint8_t> FindSeenFaces(const Mesh& mesh, std::span<const int> faces, std::span<const Point> eyes);

} // namespace Kiru::Mesh
