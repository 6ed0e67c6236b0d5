#pragma once

#include "kiru/math/points.h"

#include <array>

namespace Kiru::Math
{

/// A transform as fixed-function OpenGL keeps it: sixteen doubles, column after column, the translation in
/// m[12] to m[14]. Every operation multiplies from the right, so the call made last acts on a point first.
struct Matrix {
    std::array<double, 16> m{1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};

    void SetIdentity() { *this = Matrix(); }
    bool IsIdentity() const { return *this == Matrix(); }
    friend bool operator==(const Matrix&, const Matrix&) = default;

    Matrix& operator+=(const Matrix& other);
    Matrix& operator*=(float f);

    void Multiply(const Matrix& other);
    /// Angles are degrees, right-handed.
    void RotateX(float degrees);
    void RotateY(float degrees);
    void RotateZ(float degrees);
    void Scale(float sx, float sy, float sz);
    void Translate(float x, float y, float z);

    /// False, and no change, when the determinant is below 1e-10 or not a number.
    bool Invert();

    /// The angles with which SetIdentity, RotateZ, RotateY, RotateX rebuild the rotation.
    void GetEulerAngles(float out[3]) const;
    void GetScale(float* sx, float* sy, float* sz) const;
    void GetTranslation(float out[3]) const;
    /// The rotation that takes a to +Y and b to +Z, for perpendicular a and b.
    void SetRotationFromAxes(const Vector& a, const Vector& b);
};

/// a × b: b acts first.
inline Matrix Product(Matrix a, const Matrix& b)
{
    a.Multiply(b);
    return a;
}

/// The matrix itself when it has no inverse.
inline Matrix Inverse(Matrix matrix)
{
    matrix.Invert();
    return matrix;
}

/// The matrix applied to a position, divided by the fourth coordinate; a fourth coordinate of 0 gives (0, 0,
/// 0).
Point operator*(const Point& p, const Matrix& matrix);
PointD operator*(const PointD& p, const Matrix& matrix);

} // namespace Kiru::Math
