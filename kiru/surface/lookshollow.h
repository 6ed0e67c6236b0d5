#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Judges a solid that came from a file, of which nobody has written down how it was made: whether it has a
/// cavity, drained or not. Thick walls with a narrow cavity can deceive it. The base lies below, or above.
bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow);

} // namespace Kiru::Geometry
