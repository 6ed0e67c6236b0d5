#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// For each place whether it lies in the solid, on whose surface it shouldn't be.
std::vector<uint8_t> FindPlacesWithin(std::span<const Math::Point> places, std::span<const Vertex> vertices,
                                      std::span<const Face> faces);

} // namespace Kiru::Geometry
