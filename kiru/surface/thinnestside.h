#pragma once

#include "kiru/math/points.h"

#include <span>

namespace Kiru::Geometry
{

/// Upright to the layer in which the places lie, up or down. The middle is theirs.
Math::Vector FindThinnestSide(std::span<const Math::Point> places, const Math::Point& middle);

} // namespace Kiru::Geometry
