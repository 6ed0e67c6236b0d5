#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"

#include <array>

namespace Kiru::Math
{

/// In the order of the box's own GetCorners.
std::array<Point, 8> GetCorners(const BoundingBox& box);
std::array<Point, 8> GetCorners(const BoundingBox& box, const Matrix& place);
/// The side of a box that looks most the way of the plane, moved onto it.
std::array<Point, 4> GetPlaneQuad(const Plane& plane, const std::array<Point, 8>& corners);

} // namespace Kiru::Math
