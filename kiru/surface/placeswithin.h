#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// For each place whether it lies in the solid, on whose surface it shouldn't be.
std::vector<uint8_t> FindPlacesWithin(std::span<const Math::Point> places, std::span<const Vertex> vertices,
                                      std::span<const Face> faces);
/// The same, sooner for a few places close together. The hierarchy is that of MakeFaceHierarchy.
std::vector<uint8_t> FindPlacesWithin(std::span<const Math::Point> places,
                                      const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
                                      std::span<const Face> faces);

} // namespace Kiru::Geometry
