#pragma once

#include <cfloat>
#include <cmath>
#include <cstdint>

namespace Kiru::Math
{

/// Three numbers: a position or a direction, both with one set of operations. Arrays of these are copied as
/// raw memory, so the three coordinates are all there is.
template <int Dimension, typename Scalar>
struct GenericPoint {
    static_assert(Dimension == 3, "Only space has operations");

    Scalar x = 0;
    Scalar y = 0;
    Scalar z = 0;

    constexpr GenericPoint() = default;
    constexpr GenericPoint(Scalar nX, Scalar nY, Scalar nZ) : x(nX), y(nY), z(nZ) {}
    /// Widening is silent, narrowing has to be written.
    template <typename Other>
    constexpr explicit(sizeof(Other) > sizeof(Scalar)) GenericPoint(const GenericPoint<3, Other>& other)
        : x(static_cast<Scalar>(other.x)), y(static_cast<Scalar>(other.y)), z(static_cast<Scalar>(other.z))
    {
    }

    constexpr GenericPoint operator-() const { return {-x, -y, -z}; }
    constexpr GenericPoint& operator+=(const GenericPoint& b)
    {
        x += b.x;
        y += b.y;
        z += b.z;
        return *this;
    }
    constexpr GenericPoint& operator-=(const GenericPoint& b)
    {
        x -= b.x;
        y -= b.y;
        z -= b.z;
        return *this;
    }
    constexpr GenericPoint& operator*=(Scalar f)
    {
        x *= f;
        y *= f;
        z *= f;
        return *this;
    }
    friend constexpr GenericPoint operator+(GenericPoint a, const GenericPoint& b) { return a += b; }
    friend constexpr GenericPoint operator-(GenericPoint a, const GenericPoint& b) { return a -= b; }
    friend constexpr GenericPoint operator*(GenericPoint a, Scalar f) { return a *= f; }
    friend constexpr GenericPoint operator/(const GenericPoint& a, Scalar f)
    {
        return {a.x / f, a.y / f, a.z / f};
    }

    /// Replaces each coordinate by its absolute value.
    void Abs()
    {
        x = std::abs(x);
        y = std::abs(y);
        z = std::abs(z);
    }
    constexpr GenericPoint Cross(const GenericPoint& b) const
    {
        return {y * b.z - z * b.y, z * b.x - x * b.z, x * b.y - y * b.x};
    }
    constexpr void SetCross(const GenericPoint& a, const GenericPoint& b) { *this = a.Cross(b); }
    constexpr Scalar Dot(const GenericPoint& b) const { return x * b.x + y * b.y + z * b.z; }
    constexpr void SetDifference(const GenericPoint& a, const GenericPoint& b) { *this = a - b; }
    constexpr double LengthSquared() const { return Dot(*this); }
    double Length() const { return std::sqrt(Dot(*this)); }
    /// A vector of length 0 stays as it is.
    void Normalize()
    {
        const double length = Length();
        *this *= length == 0.0 ? Scalar(0) : static_cast<Scalar>(1.0 / length);
    }
    Scalar Distance(const GenericPoint& b) const { return std::sqrt((*this - b).Dot(*this - b)); }
    bool IsNear(const GenericPoint& b, double eps) const { return static_cast<double>(Distance(b)) < eps; }

    /// Equal within FLT_EPSILON on each axis; neither equal nor unequal at exactly that distance.
    friend bool operator==(const GenericPoint& a, const GenericPoint& b)
    {
        return std::abs(b.x - a.x) < FLT_EPSILON && std::abs(b.y - a.y) < FLT_EPSILON &&
               std::abs(b.z - a.z) < FLT_EPSILON;
    }
    friend bool operator!=(const GenericPoint& a, const GenericPoint& b)
    {
        return std::abs(b.x - a.x) > FLT_EPSILON || std::abs(b.y - a.y) > FLT_EPSILON ||
               std::abs(b.z - a.z) > FLT_EPSILON;
    }
    /// By x, then y, each within FLT_EPSILON, then exactly by z. Not a strict weak order: don't sort by it.
    friend bool operator>(const GenericPoint& a, const GenericPoint& b)
    {
        if (std::abs(b.x - a.x) > FLT_EPSILON)
            return a.x > b.x;
        if (std::abs(b.y - a.y) > FLT_EPSILON)
            return a.y > b.y;
        return a.z > b.z;
    }
};

template <int Dimension, typename Scalar>
using GenericVector = GenericPoint<Dimension, Scalar>;

using Point = GenericPoint<3, float>;
using Vector = GenericVector<3, float>;
using PointD = GenericPoint<3, double>;
using VectorD = GenericVector<3, double>;

template <typename Scalar>
Scalar Distance(const GenericPoint<3, Scalar>& a, const GenericPoint<3, Scalar>& b)
{
    return a.Distance(b);
}

template <typename Scalar>
bool IsFinite(const GenericPoint<3, Scalar>& p)
{
    return std::isfinite(p.x) && std::isfinite(p.y) && std::isfinite(p.z);
}

/// Of length 1, or 0.
template <typename Scalar>
GenericVector<3, Scalar> GetUnit(GenericVector<3, Scalar> v)
{
    v.Normalize();
    return v;
}

/// A point picked in the volume view, with the value that the view gives it.
struct VolumePoint {
    Point ptPosition;
    uint32_t nValue = 0;
};

/// A point picked on the surface of a mesh object.
struct GeometryObjectPoint {
    Point ptPosition;
    uint32_t nObjectId = 0;
    uint32_t nFaceIndex = 0;
};

} // namespace Kiru::Math
