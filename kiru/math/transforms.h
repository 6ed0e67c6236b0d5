#pragma once

#include "kiru/math/matrix.h"

namespace Kiru::Math
{

inline Matrix Translation(const Vector& offset)
{
    Matrix m;
    m.Translate(offset.x, offset.y, offset.z);
    return m;
}

/// Into the frame with this origin, whose Y and Z run along two perpendicular directions.
inline Matrix IntoFrame(const Point& origin, const Vector& y, const Vector& z)
{
    Matrix frame;
    frame.SetRotationFromAxes(y, z);
    frame.Translate(-origin.x, -origin.y, -origin.z);
    return frame;
}

} // namespace Kiru::Math
