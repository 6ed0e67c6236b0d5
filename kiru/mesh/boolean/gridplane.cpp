#include "kiru/mesh/boolean/gridplane.h"

#include <utility>

namespace Kiru::Mesh::Boolean
{

namespace
{

/// Wide enough for the product of three differences.
__extension__ using Wide = __int128;

enum Axis { X, Y, Z };

int64_t Coordinate(const GridPoint& p, Axis axis)
{
    return axis == X ? p.x : axis == Y ? p.y : p.z;
}

/// Twice the signed area of a, b, c in the plane of two axes.
int64_t Area(const GridPoint& a, const GridPoint& b, const GridPoint& c, Axis axis, Axis otherAxis)
{
    return (Coordinate(b, axis) - Coordinate(a, axis)) *
               (Coordinate(c, otherAxis) - Coordinate(a, otherAxis)) -
           (Coordinate(b, otherAxis) - Coordinate(a, otherAxis)) *
               (Coordinate(c, axis) - Coordinate(a, axis));
}

/// Whether p3 is above the plane through p0, p1, p2 when all four lie in one plane and their numbers ascend.
///
/// Each coordinate counts as raised by an amount that is vanishingly small against that of the next: z, y, x
/// of p0, then of p1, and so on. The determinant becomes a sum of products of such amounts, each with a minor
/// of the determinant as its factor. The largest product whose factor isn't 0 decides.
bool IsLastAbove(const GridPoint& p0, const GridPoint& p1, const GridPoint& p2, const GridPoint& p3)
{
    const int64_t factors[] = {
        -Area(p1, p2, p3, X, Y), // z of p0
        Area(p1, p2, p3, X, Z),  // y of p0
        -Area(p1, p2, p3, Y, Z), // x of p0
        Area(p0, p2, p3, X, Y),  // z of p1
        int64_t{p3.x} - p2.x,    // y of p0, z of p1
        int64_t{p2.y} - p3.y,    // x of p0, z of p1
        -Area(p0, p2, p3, X, Z), // y of p1
        int64_t{p3.z} - p2.z,    // x of p0, y of p1
        Area(p0, p2, p3, Y, Z),  // x of p1
        -Area(p0, p1, p3, X, Y), // z of p2
        int64_t{p1.x} - p3.x,    // y of p0, z of p2
        int64_t{p3.y} - p1.y,    // x of p0, z of p2
        int64_t{p3.x} - p0.x,    // y of p1, z of p2
    };
    for (const int64_t factor : factors) {
        if (factor != 0)
            return factor > 0;
    }
    return false; // the factor of x of p0, y of p1, z of p2 is -1
}

} // namespace

GridPlane::GridPlane(const GridPoint* pPoints, uint32_t a, uint32_t b, uint32_t c)
    : pPoints_(pPoints), corners_{a, b, c},
      origin_(pPoints[a]), normal_{Area(origin_, pPoints[b], pPoints[c], Y, Z),
                                   Area(origin_, pPoints[b], pPoints[c], Z, X),
                                   Area(origin_, pPoints[b], pPoints[c], X, Y)},
      roundedNormal_{static_cast<double>(normal_[0]), static_cast<double>(normal_[1]),
                     static_cast<double>(normal_[2])}
{
}

bool GridPlane::IsAboveExactly(uint32_t d) const
{
    const GridPoint& p = pPoints_[d];
    const Wide sum = Wide{normal_[0]} * (int64_t{p.x} - origin_.x) +
                     Wide{normal_[1]} * (int64_t{p.y} - origin_.y) +
                     Wide{normal_[2]} * (int64_t{p.z} - origin_.z);
    if (sum != 0)
        return sum > 0;

    std::array<uint32_t, 4> numbers{corners_[0], corners_[1], corners_[2], d};
    bool bSwapped = false;
    for (int last = 3; last > 0; --last) {
        for (int i = 0; i < last; ++i) {
            if (numbers[i] > numbers[i + 1]) {
                std::swap(numbers[i], numbers[i + 1]);
                bSwapped = !bSwapped;
            }
        }
    }
    return bSwapped != IsLastAbove(pPoints_[numbers[0]], pPoints_[numbers[1]], pPoints_[numbers[2]],
                                   pPoints_[numbers[3]]);
}

} // namespace Kiru::Mesh::Boolean
