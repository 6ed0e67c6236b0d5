#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>

namespace Kiru::Geometry
{

/// Brackets and crowns that another program has planned stand before their teeth, with a gap for the glue.
/// Moves the backs of such solids into the jaw. They are known by the numbers of their parts, and all others
/// are the jaw. False when there are none.
bool FillGlueGaps(std::span<Vertex> vertices, std::span<const Face> faces, std::span<const uint32_t> numbers,
                  std::span<const uint8_t> isSolid);

} // namespace Kiru::Geometry
