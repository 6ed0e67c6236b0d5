/*
 * Turns the rotation of a matrix into a quaternion, blends two of them and turns the result back
 * into a matrix. SetFromMatrix and ToMatrix use the same signs, so a round trip keeps the
 * rotation; changing them in one method alone would invert it. The formulas expect unit length,
 * and nothing here normalises.
 */
#include "kiru/math/quaternion.h"

#include "kiru/math/transforms.h"

namespace Kiru::Math
{

void Quaternion::SetFromMatrix(const Matrix& m)
{
    const Matrix rotation = GetRotation(m);

    // Divides by the largest of the four.
    const auto& r = rotation.m;
    const double trace = r[0] + r[5] + r[10];
    // For a rotation the trace is 4w² - 1, so here w is over one half in size and s, which is 4w,
    // is well away from 0. The identity has trace 3, s = 4 and w = 1.
    if (trace > 0) {
        const double s = 2 * std::sqrt(trace + 1);
        *this = {(r[9] - r[6]) / s, (r[2] - r[8]) / s, (r[4] - r[1]) / s, s / 4};
    } else if (r[0] > r[5] && r[0] > r[10]) {
        // Here s is four times x: a half turn about x has the diagonal 1, -1, -1, so s = 4 and x =
        // 1.
        const double s = 2 * std::sqrt(1 + r[0] - r[5] - r[10]);
        *this = {s / 4, (r[4] + r[1]) / s, (r[2] + r[8]) / s, (r[9] - r[6]) / s};
    } else if (r[5] > r[10]) {
        const double s = 2 * std::sqrt(1 + r[5] - r[0] - r[10]);
        *this = {(r[4] + r[1]) / s, s / 4, (r[9] + r[6]) / s, (r[2] - r[8]) / s};
    } else {
        const double s = 2 * std::sqrt(1 + r[10] - r[0] - r[5]);
        *this = {(r[2] + r[8]) / s, (r[9] + r[6]) / s, s / 4, (r[4] - r[1]) / s};
    }
}

Matrix& Quaternion::ToMatrix(Matrix& out) const
{
    out.m = {1 - 2 * y * y - 2 * z * z,
             2 * x * y - 2 * z * w,
             2 * x * z + 2 * y * w,
             0,
             2 * x * y + 2 * z * w,
             1 - 2 * x * x - 2 * z * z,
             2 * y * z - 2 * x * w,
             0,
             2 * x * z - 2 * y * w,
             2 * y * z + 2 * x * w,
             1 - 2 * x * x - 2 * y * y,
             0,
             0,
             0,
             0,
             1};
    return out;
}

Quaternion Quaternion::Slerp(const Quaternion& q1, const Quaternion& q2, double t)
{
    const double dot = q1.x * q2.x + q1.y * q2.y + q1.z * q2.z + q1.w * q2.w;
    const double cosine = std::abs(dot);
    // Equal orientations need no blend, and rounding may take the cosine above 1, where the root
    // below would be NaN.
    if (cosine >= 1)
        return q1;

    const double sine = std::sqrt(1 - cosine * cosine);
    double share1 = 1 - t;
    double share2 = t;
    // For a smaller sine the division would be inexact, and the linear shares are practically the
    // same.
    if (sine >= 0.001) {
        const double angle = std::acos(cosine);
        share1 = std::sin((1 - t) * angle) / sine;
        share2 = std::sin(t * angle) / sine;
    }
    // q2 and -q2 are one orientation; the one on the side of q1 is nearer.
    if (dot < 0)
        share2 = -share2;
    return {q1.x * share1 + q2.x * share2, q1.y * share1 + q2.y * share2, q1.z * share1 + q2.z * share2,
            q1.w * share1 + q2.w * share2};
}

} // namespace Kiru::Math
