#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The corners of some ten thousand triangles, between vertices of the mesh, that look like it from afar: for
/// pictures of something that moves.
std::vector<uint32_t> GetCoarseCorners(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
