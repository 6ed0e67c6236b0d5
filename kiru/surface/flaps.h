#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;

/// The faces of cheek or tongue that was scanned with a jaw. A sheet that rises from the gum goes with all of
/// it. Behind a last tooth the gum itself may rise so, and only what stands in the bite goes. So do the walls
/// that a plaster model has below either. The direction leads from the cusps to the roots, upright to the
/// bite: FindWayToRoots.
std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       std::span<const Cusp> cusps, const Math::Vector& toRoots);

} // namespace Kiru::Geometry
