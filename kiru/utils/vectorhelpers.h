#pragma once

#include "kiru/math/points.h"

namespace Kiru::Utils
{

/// The cross product with each component made positive.
inline Math::Vector AbsCross(const Math::Vector& a, const Math::Vector& b)
{
    Math::Vector cross = a.Cross(b);
    cross.Abs();
    return cross;
}

/// A half turn about the y axis.
inline void NegateXZ(Math::Point& p)
{
    p.x = -p.x;
    p.z = -p.z;
}

} // namespace Kiru::Utils
