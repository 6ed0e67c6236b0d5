/*
 * Joins two blocks that stand 5 mm apart by different bridges, and checks which bridges
 * FindLooseEnd finds too weak and which block it then names.
 */
#include "kiru/surface/thinneck.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(ThinNeck, WhatHangsByOneBreaksOff)
{
    using Fixtures::Box;
    const struct {
        const char* title;
        Fixtures::Surface bridge;
        bool bBreaks;
    } cases[] = {
        {"a skin", Box({9, 0, 0}, {16, 10, 2}), true},
        {"a thin post", Box({9, 4, 4}, {16, 6, 9}), true},
        {"a beam", Box({9, 3, 2}, {16, 8, 7}), false},
        {"a thin spike that holds nothing", Join(Box({9, 1, 1}, {16, 9, 9}), Box({24, 4, 4}, {39, 6, 6})),
         false},
    };
    for (const auto& [title, bridge, bBreaks] : cases) {
        const GeometryObjectRef pSolid =
            MakeObject(Join(Join(Box({0, 0, 0}, {10, 10, 10}), Box({15, 0, 0}, {25, 10, 12})), bridge));
        const LooseEnd end = FindLooseEnd(pSolid->vecVertices, pSolid->vecFaces);
        if (!bBreaks) {
            // A volume of 0 stands for no loose end.
            EXPECT_EQ(end.fVolume, 0) << title;
            continue;
        }
        EXPECT_GT(end.fVolume, 200) << title;
        // This has to hold first, as the maximum of an empty range is undefined. The left block
        // has 1000 mm³ and the right one 1200, so the places must be those of the left one, below
        // x = 10.
        ASSERT_FALSE(end.places.empty()) << title;
        EXPECT_LT(std::ranges::max(end.places, {}, &Math::Point::x).x, 10) << title;
    }
}

} // namespace
} // namespace Kiru::Geometry
