#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

namespace Kiru::Geometry
{

/// The way of a tooth from one place to another: what to multiply to the left of `from` to show it a share of
/// the way moved and a share turned, 0 to 1. The axis is two points of the tooth, the first of which moves on
/// a straight line; without a direction the tooth stays where it is.
Math::Matrix GetToothMovement(const Math::Matrix& from, const Math::Matrix& to, const Math::Point axis[2],
                              float fMoved, float fTurned);

} // namespace Kiru::Geometry
