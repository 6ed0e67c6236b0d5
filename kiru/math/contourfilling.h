#pragma once

#include <array>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Math
{

/// A corner of a contour, in the coordinates of its plane. The same vertex may come again, at the ends of a
/// bridge or where a contour touches itself.
struct ContourPoint {
    double x;
    double y;
    uint32_t nVertex;
};

/// Whether the way from a over b to c turns left (above 0), right (below 0) or not at all: twice the area of
/// the triangle.
inline double Turn(const ContourPoint& a, const ContourPoint& b, const ContourPoint& c)
{
    return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
}

/// Cuts the inside of a clockwise contour into triangles of its vertices, ear by ear, clockwise too. Every
/// edge of the contour gets its triangle, if need be one without area, so that the surface around it is
/// closed. Returns how many corners are left uncovered: 0 unless the contour crosses itself.
size_t FillContour(std::span<const ContourPoint> contour, std::vector<std::array<uint32_t, 3>>& triangles);

} // namespace Kiru::Math
