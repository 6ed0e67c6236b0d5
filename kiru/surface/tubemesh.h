#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// A closed tube along a smooth curve through the points. It has no faces when there is nothing to build it
/// from: fewer than two different points, or a radius that is 0 or far too small for the length.
MeshArrays MakeTube(std::span<const Math::Point> points, float fRadius);

} // namespace Kiru::Geometry
