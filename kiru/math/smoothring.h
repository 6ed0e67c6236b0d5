#pragma once

#include <vector>

namespace Kiru::Math
{

/// Of a closed line: each place becomes the middle of itself and those beside it, so many times.
template <typename Place>
void SmoothRing(std::vector<Place>& places, int nPasses)
{
    const size_t n = places.size();
    for (int nPass = 0; nPass < nPasses; ++nPass) {
        const std::vector<Place> before = places;
        for (size_t i = 0; i < n; ++i)
            places[i] = (before[(i + n - 1) % n] + before[i] + before[(i + 1) % n]) / 3;
    }
}

} // namespace Kiru::Math
