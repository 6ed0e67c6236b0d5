#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Relief;

/// The faces of tongue that was scanned between the teeth of a lower jaw: all that rises again beyond the gum
/// within them, from the lowest place between the two. There are none unless it stands as high as the crowns:
/// the floor of the mouth stays, however steep it is.
std::vector<uint32_t> FindFacesOfTongue(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        const Relief& relief);

} // namespace Kiru::Geometry
