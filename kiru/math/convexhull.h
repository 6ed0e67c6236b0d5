#pragma once

#include <array>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Math
{

using FlatPlace = std::array<double, 2>;

/// Above 0 when the place lies to the left of the way from a to b; the distance times the length of the way.
inline double GetSide(const FlatPlace& a, const FlatPlace& b, const FlatPlace& p)
{
    return (b[0] - a[0]) * (p[1] - a[1]) - (b[1] - a[1]) * (p[0] - a[0]);
}

/// The numbers of its corners, counter-clockwise.
std::vector<uint32_t> FindConvexHull(std::span<const FlatPlace> places);

} // namespace Kiru::Math
