#include "kiru/mesh/boolean/gridplane.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <random>

namespace Kiru::Mesh::Boolean
{
namespace
{

/// On so few places most planes hold all four points. The answer must still be one and the same however the
/// points are named: it turns round with each swap of two.
TEST(GridPlane, AnswersNeverContradictEachOther)
{
    std::mt19937 random(1);
    for (int run = 0; run < 2000; ++run) {
        std::array<GridPoint, 4> points;
        for (GridPoint& p : points)
            p = {static_cast<int32_t>(random() % 3), static_cast<int32_t>(random() % 3),
                 static_cast<int32_t>(random() % 3)};
        std::array<uint32_t, 4> order{0, 1, 2, 3};
        const bool bAbove = GridPlane(points.data(), 0, 1, 2).IsAbove(3);
        while (std::next_permutation(order.begin(), order.end())) {
            bool bOdd = false;
            for (int i = 0; i < 4; ++i) {
                for (int j = i + 1; j < 4; ++j)
                    bOdd ^= order[i] > order[j];
            }
            EXPECT_EQ(GridPlane(points.data(), order[0], order[1], order[2]).IsAbove(order[3]),
                      bAbove != bOdd);
        }
    }
}

TEST(GridPlane, OneStepOffAPlaneIsSeen)
{
    constexpr int32_t Far = 1 << 29;
    const std::array<GridPoint, 5> points{
        {{-Far, -Far, -Far}, {Far, -Far + 1, Far}, {Far - 1, Far, 3}, {0, 0, 0}, {0, 0, 0}}};
    const GridPlane plane(points.data(), 0, 1, 2);
    // Heights on either side of the plane over the origin, found in wider numbers.
    const auto height = [&](const GridPoint& p) {
        const Math::VectorD n = plane.GetNormal();
        return static_cast<int32_t>(std::floor(
            (n.x * (double(points[0].x) - p.x) + n.y * (double(points[0].y) - p.y)) / n.z + points[0].z));
    };
    std::array<GridPoint, 5> tested = points;
    tested[3].z = height({0, 0, 0}) - 1;
    tested[4].z = height({0, 0, 0}) + 2;
    const GridPlane again(tested.data(), 0, 1, 2);
    EXPECT_NE(again.IsAbove(3), again.IsAbove(4));
}

} // namespace
} // namespace Kiru::Mesh::Boolean
