#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// What a program has drawn below a scan.
struct DrawnBase {
    /// For each face whether it belongs to that; empty where there is none.
    std::vector<uint8_t> faces;
    /// It ends in a ledge around the scan, or its walls go on to the gum. Else there may be plaster above it.
    bool bEndsAtScan = false;
    /// Of one with a flat floor: square to that, and out of the model.
    Math::Vector toFloor{};
};

/// Walls that run straight to a flat floor, or to a flat rim, or a floor with a ledge above it that is as
/// level. Neither a mouth nor plaster has faces as parallel as these. The model may lie in any direction.
DrawnBase FindDrawnBase(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
