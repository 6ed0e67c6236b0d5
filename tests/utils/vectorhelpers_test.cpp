/*
 * Checks the signs that AbsCross and NegateXZ give.
 */
#include "kiru/utils/vectorhelpers.h"

#include <gtest/gtest.h>

using Kiru::Math::Point;
using Kiru::Math::Vector;

namespace
{

TEST(VectorHelpersTest, SignsOfTheResults)
{
    // The plain cross product would be (0, 0, -1).
    EXPECT_EQ(Kiru::Utils::AbsCross(Vector(0, 1, 0), Vector(1, 0, 0)), Vector(0, 0, 1));
    Point p(1, 2, 3);
    Kiru::Utils::NegateXZ(p);
    EXPECT_EQ(p, Point(-1, 2, -3));
}

} // namespace
