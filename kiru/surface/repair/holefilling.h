#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <list>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Closes holes with new faces between their vertices, which run along their borders in the order of the
/// faces there. A vertex that occurs again in a hole is passed over. Holes of fewer than three vertices get
/// nothing.
void FillHoles(std::span<const Vertex> vertices, std::vector<Face>& faces,
               std::span<const std::list<uint32_t>> holes);

} // namespace Kiru::Geometry
