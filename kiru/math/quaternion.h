#pragma once

#include "kiru/math/matrix.h"

namespace Kiru::Math
{

/// Blends two orientations. In the usual convention it stands for the inverse of its matrix; ToMatrix undoes
/// that.
struct Quaternion {
    double x;
    double y;
    double z;
    double w;

    Quaternion(double nX, double nY, double nZ, double nW) : x(nX), y(nY), z(nZ), w(nW) {}

    /// Only the rotation counts, not scale and translation.
    void SetFromMatrix(const Matrix& m);
    Matrix& ToMatrix(Matrix& out) const;
    /// From q1 at t = 0 to q2 at t = 1, the short way round.
    static Quaternion Slerp(const Quaternion& q1, const Quaternion& q2, double t);
};

} // namespace Kiru::Math
