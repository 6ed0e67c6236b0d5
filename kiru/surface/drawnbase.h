#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// What a program has drawn below a scan: walls that run straight to a flat floor, or to a flat rim. Neither
/// a mouth nor plaster has faces as parallel as these. For each face whether it belongs to them; empty where
/// there are none. The model may lie in any direction.
std::vector<uint8_t> FindDrawnBase(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
