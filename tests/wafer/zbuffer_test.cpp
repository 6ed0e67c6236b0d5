/*
 * Checks on tiny grids which cells a triangle fills, which of two depths wins in a cell, and that
 * an enormous size is refused.
 */
#include "kiru/surface/zbuffer.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace Kiru::Geometry
{
namespace
{

TEST(ZBufferTest, ATriangleOverTheBorderLeavesItsVisibleCells)
{
    ZBuffer buffer;
    ASSERT_TRUE(buffer.Create(4, 3, true));
    buffer.SetRange(100, -100);
    // Its depth is x + 10 y.
    buffer.DrawTriangle(-2, 4, 38, 3, -1, -7, -2, -1, -12, true);
    // The slanted edge runs along x + y = 2 and counts as inside: 3 + 2 + 1 = 6 cells are filled,
    // the others keep 100.
    EXPECT_EQ(buffer.vDepths, (std::vector<float>{0, 1, 2, 100, 10, 11, 100, 100, 20, 100, 100, 100}));
    EXPECT_EQ(std::ranges::count(buffer.vMarks, 1), 6);
}

TEST(ZBufferTest, AFlipTurnsTheSmallestIntoTheLargest)
{
    ZBuffer buffer;
    ASSERT_TRUE(buffer.Create(2, 1, false));
    buffer.SetRange(100, -100);
    const auto draw = [&](float z, bool bSmallest) {
        buffer.DrawTriangleScaled({0, 0, z}, {0.04f, 0, z}, {0, 0.04f, z}, bSmallest, 20);
    };
    // -100, and 100 after the flip, lie on the ends of the range and must not win.
    for (const float z : {5.0f, 7.0f, -100.0f})
        draw(z, true);
    buffer.FlipRange();
    EXPECT_EQ(buffer.vDepths, (std::vector<float>{5, -100}));
    for (const float z : {6.0f, 3.0f, 100.0f})
        draw(z, false);
    EXPECT_EQ(buffer.vDepths, (std::vector<float>{6, -100}));

    EXPECT_FALSE(buffer.Create(0xFFFFFFFF, 0x7FFFFFFF, false));
    EXPECT_EQ(buffer.nRows, 0);
}

} // namespace
} // namespace Kiru::Geometry
