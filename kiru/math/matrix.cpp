/*
 * Does the arithmetic of 4x4 matrices stored column by column: element 4 * column + row, with the
 * translation in 12 to 14. Multiply, the rotations, Scale and Translate all put the new step on
 * the side nearest the point, so the step added last acts on a point first. From the identity,
 * Translate(1, 0, 0) and then Scale(2, 2, 2) takes x = 1 to 3; the other order takes it to 4. The
 * elements are double, while points come out rounded to float.
 */
#include "kiru/math/matrix.h"

#include "kiru/math/angles.h"

#include <numbers>

namespace Kiru::Math
{

namespace
{

/// Turns the plane of two columns: a towards b.
void RotateColumns(std::array<double, 16>& m, int a, int b, float degrees)
{
    const double angle = ToRadians(degrees);
    const double c = std::cos(angle);
    const double s = std::sin(angle);
    for (int row = 0; row < 4; ++row) {
        // Both old values are read before either is written, since each new one needs both. On the
        // identity, 90 degrees with columns 0 and 1 takes the x axis to the y axis.
        const double first = m[4 * a + row];
        const double second = m[4 * b + row];
        m[4 * a + row] = c * first + s * second;
        m[4 * b + row] = c * second - s * first;
    }
}

} // namespace

Matrix& Matrix::operator+=(const Matrix& other)
{
    for (int i = 0; i < 16; ++i)
        m[i] += other.m[i];
    return *this;
}

Matrix& Matrix::operator*=(float f)
{
    for (double& element : m)
        element *= f;
    return *this;
}

void Matrix::Multiply(const Matrix& other)
{
    // Copies of both sides are needed: m is overwritten while it is being read, and other may be
    // this very matrix.
    const std::array<double, 16> t = m;
    const std::array<double, 16> o = other.m;
    for (int column = 0; column < 4; ++column)
        for (int row = 0; row < 4; ++row)
            m[4 * column + row] = t[row] * o[4 * column] + t[4 + row] * o[4 * column + 1] +
                                  t[8 + row] * o[4 * column + 2] + t[12 + row] * o[4 * column + 3];
}

void Matrix::RotateX(float degrees)
{
    RotateColumns(m, 1, 2, degrees);
}

void Matrix::RotateY(float degrees)
{
    // The columns go 2, 0 and not 0, 2, in the cycle x to y to z to x, so that all three turns
    // have the same sense.
    RotateColumns(m, 2, 0, degrees);
}

void Matrix::RotateZ(float degrees)
{
    RotateColumns(m, 0, 1, degrees);
}

void Matrix::Scale(float sx, float sy, float sz)
{
    for (int row = 0; row < 4; ++row) {
        m[row] *= sx;
        m[4 + row] *= sy;
        m[8 + row] *= sz;
    }
}

void Matrix::Translate(float x, float y, float z)
{
    // The offset passes through the axes already in the matrix, so it is measured in their
    // directions and scales. Row 3 is included to keep a perspective part right.
    for (int row = 0; row < 4; ++row)
        m[12 + row] += x * m[row] + y * m[4 + row] + z * m[8 + row];
}

bool Matrix::Invert()
{
    // The 2x2 determinants of the upper and the lower two rows give every cofactor.
    const double s0 = m[0] * m[5] - m[1] * m[4];
    const double s1 = m[0] * m[9] - m[1] * m[8];
    const double s2 = m[0] * m[13] - m[1] * m[12];
    const double s3 = m[4] * m[9] - m[5] * m[8];
    const double s4 = m[4] * m[13] - m[5] * m[12];
    const double s5 = m[8] * m[13] - m[9] * m[12];
    const double c0 = m[2] * m[7] - m[3] * m[6];
    const double c1 = m[2] * m[11] - m[3] * m[10];
    const double c2 = m[2] * m[15] - m[3] * m[14];
    const double c3 = m[6] * m[11] - m[7] * m[10];
    const double c4 = m[6] * m[15] - m[7] * m[14];
    const double c5 = m[10] * m[15] - m[11] * m[14];

    const double determinant = s0 * c5 - s1 * c4 + s2 * c3 + s3 * c2 - s4 * c1 + s5 * c0;
    // The matrix is left untouched when this fails. Written so that a determinant that is not a
    // number fails too. The limit is absolute: a uniform scale of 0.0004 has a determinant of
    // 6.4e-11 and is refused.
    if (!(std::abs(determinant) >= 1e-10))
        return false;

    // Built apart from m, because every entry still needs the old elements.
    const std::array<double, 16> adjugate = {
        m[5] * c5 - m[9] * c4 + m[13] * c3,   -m[1] * c5 + m[9] * c2 - m[13] * c1,
        m[1] * c4 - m[5] * c2 + m[13] * c0,   -m[1] * c3 + m[5] * c1 - m[9] * c0,
        -m[4] * c5 + m[8] * c4 - m[12] * c3,  m[0] * c5 - m[8] * c2 + m[12] * c1,
        -m[0] * c4 + m[4] * c2 - m[12] * c0,  m[0] * c3 - m[4] * c1 + m[8] * c0,
        m[7] * s5 - m[11] * s4 + m[15] * s3,  -m[3] * s5 + m[11] * s2 - m[15] * s1,
        m[3] * s4 - m[7] * s2 + m[15] * s0,   -m[3] * s3 + m[7] * s1 - m[11] * s0,
        -m[6] * s5 + m[10] * s4 - m[14] * s3, m[2] * s5 - m[10] * s2 + m[14] * s1,
        -m[2] * s4 + m[6] * s2 - m[14] * s0,  m[2] * s3 - m[6] * s1 + m[10] * s0};
    for (int i = 0; i < 16; ++i)
        m[i] = adjugate[i] / determinant;
    return true;
}

// Gives degrees about x, y and z such that RotateZ, RotateY and RotateX, called in this order on
// the identity, rebuild the rotation. It expects columns without scale. As sy is not negative, y
// stays within -90 to 90.
void Matrix::GetEulerAngles(float out[3]) const
{
    const double sy = std::sqrt(m[0] * m[0] + m[1] * m[1]);
    // Looking straight along the y axis the turns about x and z are one: all of it goes to x.
    const bool gimbalLock = !(sy > 0x1p-19);
    const double x = gimbalLock ? std::atan2(-m[9], m[5]) : std::atan2(m[6], m[10]);
    const double y = std::atan2(-m[2], sy);
    const double z = gimbalLock ? 0.0 : std::atan2(m[1], m[0]);
    out[0] = static_cast<float>(x * 180.0 / std::numbers::pi);
    out[1] = static_cast<float>(y * 180.0 / std::numbers::pi);
    out[2] = static_cast<float>(z * 180.0 / std::numbers::pi);
}

// Takes the lengths of the first three columns, so a sign is lost: a scale of -2 reads back as 2.
void Matrix::GetScale(float* sx, float* sy, float* sz) const
{
    const auto columnLength = [this](int column) {
        const double* c = &m[4 * column];
        return std::sqrt(static_cast<float>(c[0] * c[0] + c[1] * c[1] + c[2] * c[2]));
    };
    *sx = columnLength(0);
    *sy = columnLength(1);
    *sz = columnLength(2);
}

void Matrix::GetTranslation(float out[3]) const
{
    for (int i = 0; i < 3; ++i)
        out[i] = static_cast<float>(m[12 + i]);
}

// Writes the axes as rows, so a point along a ends up on the y axis and one along b on the z axis.
// The old content, translation included, is discarded. Neither a nor b is straightened against the
// other, so they must be at right angles for the result to be a rotation.
void Matrix::SetRotationFromAxes(const Vector& a, const Vector& b)
{
    SetIdentity();
    Vector second = a;
    second.Normalize();
    Vector third = b;
    third.Normalize();
    Vector first = second.Cross(third);
    first.Normalize();
    const Vector* rows[3] = {&first, &second, &third};
    for (int row = 0; row < 3; ++row) {
        m[row] = rows[row]->x;
        m[4 + row] = rows[row]->y;
        m[8 + row] = rows[row]->z;
    }
}

Point operator*(const Point& p, const Matrix& matrix)
{
    const auto& m = matrix.m;
    const double x = p.x;
    const double y = p.y;
    const double z = p.z;
    const Point moved(static_cast<float>(x * m[0] + y * m[4] + z * m[8] + m[12]),
                      static_cast<float>(x * m[1] + y * m[5] + z * m[9] + m[13]),
                      static_cast<float>(x * m[2] + y * m[6] + z * m[10] + m[14]));
    const auto w = static_cast<float>(x * m[3] + y * m[7] + z * m[11] + m[15]);
    // Dividing by w undoes a perspective; a w of 2 halves the point. With a w of 0 the point is
    // multiplied by 0 instead, which avoids dividing by zero.
    return moved * (w == 0.0f ? w : static_cast<float>(1.0 / w));
}

PointD operator*(const PointD& p, const Matrix& matrix)
{
    // Both forms give float precision, so that a point comes out the same whichever way it went.
    const auto& m = matrix.m;
    const PointD moved(static_cast<float>(p.x * m[0] + p.y * m[4] + p.z * m[8] + m[12]),
                       static_cast<float>(p.x * m[1] + p.y * m[5] + p.z * m[9] + m[13]),
                       static_cast<float>(p.x * m[2] + p.y * m[6] + p.z * m[10] + m[14]));
    // Rounded to float before the division, as in the form for Point.
    const double w = static_cast<float>(p.x * m[3] + p.y * m[7] + p.z * m[11] + m[15]);
    return moved * (w == 0.0 ? w : 1.0 / w);
}

} // namespace Kiru::Math
