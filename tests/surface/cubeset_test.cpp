/*
 * Compares CubeSet with a plain list of flags on random rows, for several distances. Spread and
 * KeepAmong each work on a copy, so both are judged by the same set from before.
 */
#include "kiru/surface/cubeset.h"

#include <gtest/gtest.h>

#include <random>

namespace Kiru::Geometry
{
namespace
{

std::vector<bool> ToList(const CubeSet& cubes, size_t nCubes)
{
    std::vector<bool> list(nCubes);
    cubes.VisitRows([&](size_t begin, size_t end) {
        // Neighbouring cubes have to come as one row.
        EXPECT_TRUE(begin == 0 || !list[begin - 1]) << "two rows without a gap";
        std::fill(list.begin() + static_cast<ptrdiff_t>(begin), list.begin() + static_cast<ptrdiff_t>(end),
                  true);
    });
    return list;
}

TEST(CubeSet, FindsNeighboursAtAnyDistance)
{
    // The margin exceeds the largest step, 130, so i - nStep and i + nStep stay within the list.
    constexpr size_t Cubes = 1000, Margin = 300;
    std::mt19937 random(1);
    CubeSet cubes(Cubes);
    for (size_t begin = Margin; begin < Cubes - Margin; begin += 20 + random() % 150)
        cubes.AddRow(begin, std::min<size_t>(begin + random() % 130, Cubes - Margin));
    // The first row may have length 0; this makes sure of one cube.
    cubes.Add(Margin);
    const std::vector<bool> before = ToList(cubes, Cubes);
    ASSERT_TRUE(before[Margin]);
    for (const size_t nStep : {1, 63, 64, 65, 130}) {
        CubeSet spread = cubes, kept = cubes;
        spread.Spread(nStep);
        kept.KeepAmong(cubes, nStep);
        const std::vector<bool> more = ToList(spread, Cubes), fewer = ToList(kept, Cubes);
        for (size_t i = Margin - nStep; i < Cubes - Margin + nStep; ++i) {
            const bool bEarlier = before[i - nStep], bLater = before[i + nStep];
            // Just the exact distance counts: a lone cube at 300 spread by 63 gives 237, 300 and
            // 363, with nothing between.
            EXPECT_EQ(more[i], before[i] || bEarlier || bLater) << i << ", " << nStep;
            EXPECT_EQ(fewer[i], before[i] && bEarlier && bLater) << i << ", " << nStep;
            EXPECT_EQ(spread.Has(i), more[i]) << i;
        }
    }
}

} // namespace
} // namespace Kiru::Geometry
