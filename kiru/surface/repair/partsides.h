#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// A scanner sees the front and the back of a thin edge from different sides, and may put each a bit behind
/// the other. Moves both apart, until the edge is a bit thick. Takes the faces of such a place; those around
/// it follow a little.
void PartSides(std::vector<Vertex>& vertices, std::span<const Face> faces, std::span<const uint32_t> place);

} // namespace Kiru::Geometry
