/*
 * Sorts crossings by place, then by height, so that VisitStretches can pair each with the next.
 */
#include "kiru/surface/columngrid.h"

#include <numeric>

namespace Kiru::Geometry
{

std::vector<ColumnGrid::Crossing> ColumnGrid::Sort(std::span<const Crossing> crossings) const
{
    // After the sum, begins[p] is where place p starts: 2, 0 and 3 crossings give 0, 2, 2, 5.
    std::vector<uint32_t> begins(static_cast<size_t>(nColumns) * nRows + 1);
    for (const Crossing& crossing : crossings)
        ++begins[crossing.nPlace + 1];
    std::partial_sum(begins.begin(), begins.end(), begins.begin());
    std::vector<uint32_t> ends = begins;
    std::vector<Crossing> sorted(crossings.size());
    for (const Crossing& crossing : crossings) {
        // Few are at one place.
        uint32_t i = ends[crossing.nPlace]++;
        for (; i > begins[crossing.nPlace] && sorted[i - 1].z > crossing.z; --i)
            sorted[i] = sorted[i - 1];
        sorted[i] = crossing;
    }
    return sorted;
}

} // namespace Kiru::Geometry
