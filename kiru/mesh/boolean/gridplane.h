#pragma once

#include "kiru/math/points.h"

#include <array>
#include <cmath>
#include <cstdint>

namespace Kiru::Mesh::Boolean
{

/// A position in whole steps of the grid, within 2^30 of the origin, so that every side test is exact.
struct GridPoint {
    int32_t x;
    int32_t y;
    int32_t z;

    friend bool operator==(const GridPoint&, const GridPoint&) = default;
};

/// The plane through three numbered points. Every other point lies on one of its sides, never on it: where
/// the positions leave it open, the point numbers decide, as if each point had been moved by an amount of its
/// own too small to matter otherwise. All answers together are those of one such shift, so they never
/// contradict each other, however flat or flush the surfaces are.
class GridPlane
{
public:
    GridPlane(const GridPoint* pPoints, uint32_t a, uint32_t b, uint32_t c);

    /// True on the side from which the three points run counter-clockwise. Not for the three themselves.
    bool IsAbove(uint32_t d) const
    {
        const GridPoint& p = pPoints_[d];
        const double x = roundedNormal_[0] * (static_cast<double>(p.x) - origin_.x);
        const double y = roundedNormal_[1] * (static_cast<double>(p.y) - origin_.y);
        const double z = roundedNormal_[2] * (static_cast<double>(p.z) - origin_.z);
        // Five roundings of half of 2^-52 each, and room to spare.
        constexpr double LargestError = 0x1p-50;
        const double sum = x + y + z;
        if (std::abs(sum) > LargestError * (std::abs(x) + std::abs(y) + std::abs(z)))
            return sum > 0;
        return IsAboveExactly(d);
    }

    /// (0, 0, 0) when the three points lie on a line.
    Math::VectorD GetNormal() const { return {roundedNormal_[0], roundedNormal_[1], roundedNormal_[2]}; }

private:
    bool IsAboveExactly(uint32_t d) const;

    const GridPoint* pPoints_;
    std::array<uint32_t, 3> corners_;
    GridPoint origin_;
    std::array<int64_t, 3> normal_;
    std::array<double, 3> roundedNormal_;
};

} // namespace Kiru::Mesh::Boolean
