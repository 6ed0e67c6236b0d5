#pragma once

#include "kiru/math/points.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Numbers the places of the points, in the order in which they first appear: points at one place have the
/// same number, so the highest number is the number of places less one. A point is at the place of the first
/// one that it equals; one that isn't finite has a place of its own.
std::vector<uint32_t> NumberDistinctPoints(std::span<const Math::Point> points);

} // namespace Kiru::Geometry
