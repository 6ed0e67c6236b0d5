#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Judges a solid that came from a file, of which nobody has written down how it was made: whether it has a
/// cavity, drained or not. The base lies below, or above.
bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow);
/// The same for letters in its base.
bool LooksLabelled(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow);
/// The same for a flat base under nearly all of it.
bool LooksBased(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow);
/// Of a hollow solid, without its cavity and its base with the letters. What lies below the widest parts of
/// the teeth may be missing as well. The base lies where the jaw has it, unless it is upside down.
std::vector<Face> FindFacesOfJaw(std::span<const Vertex> vertices, std::span<const Face> faces, bool bLower);

} // namespace Kiru::Geometry
