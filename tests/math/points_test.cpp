/*
 * Checks normalising and comparing of points where float reaches its limits: tiny vectors,
 * differences about as large as FLT_EPSILON, and NaN.
 */
#include "kiru/math/points.h"

#include <gtest/gtest.h>

#include <limits>

using namespace Kiru::Math;

namespace
{

TEST(Points, NormalizeKeepsZero)
{
    const struct {
        Vector v;
        Vector expected;
    } cases[] = {{{3, 0, -4}, {0.6f, 0, -0.8f}},
                 {{0, 0, 1e-10f}, {0, 0, 1}},
                 {{0, 0, 0}, {0, 0, 0}},
                 {{0, 0, 1e-30f}, {0, 0, 0}}}; // its square is 0 in float
    for (const auto& [v, expected] : cases) {
        Vector actual = v;
        actual.Normalize();
        EXPECT_TRUE(actual == expected) << v.x << ' ' << v.y << ' ' << v.z;
    }
}

TEST(Points, ComparisonsHaveTolerance)
{
    const Point zero;
    // Coordinates are compared one by one: 1e-7 is below FLT_EPSILON, about 1.19e-7, although the
    // distance of 1.7e-7 is not.
    const Point near(1e-7f, 1e-7f, 1e-7f);
    const Point far(2e-7f, 0, 0);
    const Point border(FLT_EPSILON, 0, 0);
    const Point nothing(std::numeric_limits<float>::quiet_NaN(), 0, 0);
    EXPECT_TRUE(zero == near);
    EXPECT_FALSE(zero != near);
    EXPECT_FALSE(zero == far);
    EXPECT_TRUE(zero != far);
    // At the limit itself and for NaN neither operator holds, so != must not be taken for the
    // negation of ==.
    for (const Point& p : {border, nothing}) {
        EXPECT_FALSE(zero == p);
        EXPECT_FALSE(zero != p);
    }
    EXPECT_TRUE(Point(0, 0, 1e-9f) > Point(1e-8f, -1e-8f, 0)) << "z decides exactly when x and y are level";
    EXPECT_TRUE(Point(1, 0, 0) > Point(0, 9, 9));
}

} // namespace
