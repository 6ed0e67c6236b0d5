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

/// What a solid shows of its jaw.
struct JawOfSolid {
    std::vector<Face> faces;
    /// Square to the base of a hollow one, which keeps it, and out of the model. Zero for any other.
    Math::Vector toBase{};
};
/// Without the cavity of a hollow solid, and its base with the letters, whichever side it lies on. What lies
/// below the widest parts of the teeth may be missing as well. One that isn't hollow lacks only its feet.
JawOfSolid DropCavity(std::span<const Vertex> vertices, std::span<const Face> faces, bool bLower);

} // namespace Kiru::Geometry
