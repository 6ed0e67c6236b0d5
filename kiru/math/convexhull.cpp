/*
 * Finds the convex hull by sorting the places by x, then y, and walking them forward for the lower
 * half and back for the upper.
 */
#include "kiru/math/convexhull.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Math
{

std::vector<uint32_t> FindConvexHull(std::span<const FlatPlace> places)
{
    std::vector<uint32_t> order(places.size()), hull;
    std::iota(order.begin(), order.end(), 0u);
    std::ranges::sort(order, {}, [&](uint32_t i) { return places[i]; });
    for (int nHalf = 0; nHalf < 2 && !order.empty(); ++nHalf) {
        const size_t nFirst = hull.size();
        for (const uint32_t i : order) {
            // A corner that does not turn left is dropped, straight ones too; nFirst shields the
            // half already finished.
            while (hull.size() >= nFirst + 2 &&
                   GetSide(places[hull[hull.size() - 2]], places[hull.back()], places[i]) <= 0)
                hull.pop_back();
            hull.push_back(i);
        }
        // It is the first of the other half, or of all.
        hull.pop_back();
        std::ranges::reverse(order);
    }
    return hull;
}

} // namespace Kiru::Math
