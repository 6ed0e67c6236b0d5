#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The faces outside a closed path of vertices, each joined to the next by an edge, in ascending order.
/// Outside is the side with more of the open border; without a border, the side where the path runs as its
/// faces wind. Loose parts lie outside. The path may cross itself and go a part of its way twice. None when
/// it doesn't divide the surface.
std::vector<uint32_t> FindFacesOutsideContour(std::span<const Face> faces, uint32_t nVertices,
                                              std::span<const uint32_t> path);

} // namespace Kiru::Geometry
