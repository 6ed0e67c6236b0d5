#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"

#include <array>

namespace Kiru::Math
{

/// In the order of the box's own GetCorners.
inline std::array<Point, 8> GetCorners(const BoundingBox& box)
{
    float values[24];
    box.GetCorners(values);
    std::array<Point, 8> corners;
    for (size_t i = 0; i < corners.size(); ++i)
        corners[i] = {values[3 * i], values[3 * i + 1], values[3 * i + 2]};
    return corners;
}

inline std::array<Point, 8> GetCorners(const BoundingBox& box, const Matrix& place)
{
    std::array<Point, 8> corners = GetCorners(box);
    for (Point& corner : corners)
        corner = corner * place;
    return corners;
}

} // namespace Kiru::Math
