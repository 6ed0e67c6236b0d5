#include "kiru/surface/columngrid.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(ColumnGrid, ALineWithinAnUprightFaceCrossesItNowhere)
{
    // It would have no height there, and who looks for its cell would leave the grid.
    EXPECT_TRUE(FindCrossing({0, 0, 0}, {2, 1, 5}, {0, 3, 0}, 0.5, 1));
    EXPECT_FALSE(FindCrossing({1, 0, 0}, {1, 1, 5}, {1, 3, 0}, 1, 1));
}

} // namespace
} // namespace Kiru::Geometry
