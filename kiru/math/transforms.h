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

/// The angles are those about x, y and z.
inline Matrix RotateXFirst(const Vector& angles)
{
    Matrix m;
    m.RotateZ(angles.z);
    m.RotateY(angles.y);
    m.RotateX(angles.x);
    return m;
}

inline Matrix RotateZFirst(const Vector& angles)
{
    Matrix m;
    m.RotateX(angles.x);
    m.RotateY(angles.y);
    m.RotateZ(angles.z);
    return m;
}

/// Its rotation alone, made anew from its Euler angles.
inline Matrix GetRotation(const Matrix& m)
{
    float angles[3];
    m.GetEulerAngles(angles);
    return RotateXFirst({angles[0], angles[1], angles[2]});
}

/// Some direction across this one, not of length 1.
inline Vector GetPerpendicular(const Vector& v)
{
    return v.Cross(std::abs(v.x) < 0.5f * v.Length() ? Vector(1, 0, 0) : Vector(0, 1, 0));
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
