/*
 * Checks planes, lines and triangle areas in float and double: which way a normal looks, how
 * signed distance and tolerance decide the side of a point, and what comes out of degenerate
 * input. The plane types differ in how they scale their coefficients and in the direction of the
 * normal, and that direction sets the sign of the distances.
 */
#include "kiru/math/planes.h"

#include <gtest/gtest.h>

using namespace Kiru::Math;

namespace
{

void ExpectNear(const PointD& actual, const PointD& expected, double tolerance = 1e-6)
{
    EXPECT_LT(actual.Distance(expected), tolerance) << actual.x << ' ' << actual.y << ' ' << actual.z;
}

/// A slanted plane far from the origin, where mistakes of rounding and of sign show.
Plane SlantedPlane()
{
    Plane plane;
    // The plane is x + y + z = 40. Its normal looks back at the origin, which therefore lies on
    // the positive side at 40 / sqrt(3), about 23.09.
    plane.SetFromPoints({40, 0, 0}, {0, 40, 0}, {0, 0, 40});
    return plane;
}

TEST(Planes, NormalLooksWherePointsRunClockwise)
{
    const Point p1(0, 0, 0);
    const Point p2(3, 0, 0);
    const Point p3(0, 3, 0);
    Plane plane;
    plane.SetFromPoints(p1, p2, p3);
    ExpectNear(plane.vNormal, {0, 0, -1});
    EXPECT_NEAR(plane.c, -1.0, 1e-7);
    EXPECT_EQ(plane.GetSide({0, 0, 1}, DBL_EPSILON), Below);

    PlaneD planeD;
    planeD.SetFromPoints(p1, p2, p3);
    // The cross product of the edges has length 3 * 3 = 9. PlaneD keeps it in the coefficients,
    // while vNormal has length 1 and Distance divides the length out.
    EXPECT_EQ(planeD.c, -9.0) << "keeps its scale";
    ExpectNear(planeD.vNormal, {0, 0, -1});
    EXPECT_EQ(planeD.GetSide({0, 0, 1}, DBL_EPSILON), Below);
    EXPECT_EQ(planeD.Distance({5, 5, 2}), 2.0);

    // This type has the opposite sense: its normal looks to where the points run counterclockwise.
    const GenericPlane<float> meshPlane(p1, p2, p3);
    ExpectNear(meshPlane.vNormal, {0, 0, 1});
    EXPECT_EQ(meshPlane.Evaluate({0, 0, 2}), 2.0f);
}

TEST(Planes, SidesAndDistances)
{
    const Plane plane = SlantedPlane();
    const double toOrigin = 40 / std::sqrt(3.0);
    EXPECT_NEAR(plane.SignedDistance({0, 0, 0}), toOrigin, 1e-5);
    EXPECT_NEAR(plane.SignedDistanceByProjection({0, 0, 0}), toOrigin, 1e-5);
    EXPECT_NEAR(plane.SignedDistance({40, 40, 0}), -toOrigin, 1e-5);
    EXPECT_NEAR(plane.SignedDistanceByProjection({40, 40, 0}), -toOrigin, 1e-5);
    EXPECT_NEAR(plane.Distance({40, 40, 0}), toOrigin, 1e-5);
    EXPECT_FALSE(plane.IsNotBelowByProjection({40, 40, 0}, 1));
    // The point lies 23.09 below, which a tolerance of 24 covers and one of 1 does not.
    EXPECT_TRUE(plane.IsNotBelowByProjection({40, 40, 0}, 24));

    Plane ground;
    ground.Set(0, 0, 4, 0);
    EXPECT_EQ(ground.SignedDistance({0, 0, 2}), 2.0) << "whatever the length of the coefficients";
    // 0.25 is exact in binary, so rounding does not blur the test at the limit.
    EXPECT_EQ(ground.GetSide({0, 0, 0.25f}, 0.25), On) << "the tolerance itself still counts as on";
    EXPECT_EQ(ground.GetSide({0, 0, 0.26f}, 0.25), Above);
    EXPECT_EQ(ground.GetSide({0, 0, -0.26f}, 0.25), Below);
    EXPECT_FALSE(ground.IsNotBelow({0, 0, -0.26f}, 0.25));
}

TEST(Planes, LineMeetsPlane)
{
    const Plane plane = SlantedPlane();
    Point met;
    plane.IntersectLine(met, {0, 0, 0}, {10, 10, 10});
    ExpectNear(met, {40 / 3.0, 40 / 3.0, 40 / 3.0}, 1e-5);
    plane.ProjectPoint(met, {0, 0, 0});
    ExpectNear(met, {40 / 3.0, 40 / 3.0, 40 / 3.0}, 1e-5);

    PlaneD planeD;
    planeD.SetFromPointAndNormal({0, 0, 3}, {0, 0, 5});
    PointD metD;
    // The last two arguments are both points of the line, not a point and a direction: z = 3 is
    // halfway between them, at (1, 3, 3).
    planeD.IntersectLine(metD, {1, 2, 0}, {1, 4, 6});
    ExpectNear(metD, {1, 3, 3}, 1e-12);
    planeD.ProjectPoint(metD, {7, 8, 9});
    ExpectNear(metD, {7, 8, 3}, 1e-12);
    EXPECT_TRUE(planeD.IsOn(metD, 1e-12));
}

TEST(Planes, ParallelLineMeetsFarAway)
{
    Plane ground;
    ground.SetFromPointAndNormal({0, 0, 0}, {0, 0, 1});
    Point met;
    // There is no crossing, so a point far along the line is given, at the line's own height.
    // Above the plane it lies onwards from the first point to the second, below the plane the
    // other way.
    ground.IntersectLine(met, {1, 0, 1}, {0, 0, 1});
    ExpectNear(met, {-100000, 0, 1});
    ground.IntersectLine(met, {1, 0, -1}, {0, 0, -1});
    ExpectNear(met, {100000, 0, -1});

    float exact[4];
    ground.IntersectLineExact(exact, {1, 0, 1}, {0, 0, 1});
    ExpectNear(PointD(exact[0], exact[1], exact[2]), {-1, 0, 1});
    EXPECT_EQ(exact[3], 1.0f);
}

TEST(Planes, PlaneWithoutDirectionHasEveryPointOnIt)
{
    const Point p(1, 2, 3);
    Plane fromOneLine;
    // Points on one line have a cross product of zero. With a zero normal the distances are 0, and
    // ProjectPoint must return the point itself.
    fromOneLine.SetFromPoints({0, 0, 0}, {1, 1, 1}, {2, 2, 2});
    EXPECT_EQ(fromOneLine.GetSide(p, DBL_EPSILON), On);

    const Plane empty;
    EXPECT_EQ(empty.GetSide(p, DBL_EPSILON), On);
    Point foot;
    empty.ProjectPoint(foot, p);
    ExpectNear(foot, p);
}

TEST(Planes, LinesMeetWithinTolerance)
{
    LineD alongX;
    alongX.SetFromPoints({10, 0, 0}, {0, 0, 0});
    LineD alongY;
    alongY.SetFromPoints({3, 2, 0.5}, {3, 1, 0.5});
    EXPECT_DOUBLE_EQ(alongX.Distance({5, 3, 4}), 5.0);

    PointD middle;
    double s = 0;
    double t = 0;
    // The lines pass at a gap of 0.5, and middle is the centre of that gap. The parameters count
    // from the second point given to SetFromPoints: x = 3 of 10 is 0.3, and y = 0 is one unit
    // before y = 1. The result is 2 for a meeting, 1 if the gap is not below the tolerance and 0
    // for parallel lines.
    EXPECT_EQ(alongX.Intersect(alongY, middle, s, t, 1.0), 2);
    ExpectNear(middle, {3, 0, 0.25}, 1e-12);
    EXPECT_DOUBLE_EQ(s, 0.3);
    EXPECT_DOUBLE_EQ(t, -1.0);
    EXPECT_EQ(alongX.Intersect(alongY, middle, s, t, 0.5), 1);
    EXPECT_EQ(alongX.Intersect(alongX, middle, s, t, 0.5), 0);
}

TEST(Planes, TriangleAreaIsNeverNaN)
{
    EXPECT_FLOAT_EQ(TriangleArea({0, 0, 0}, {3, 0, 0}, {0, 4, 0}), 6.0f);
    // Points on one line: rounding makes some of these products negative.
    for (int i = 1; i < 1000; ++i) {
        const Vector along(0.1f * i, 0.37f * i, 0.013f * i);
        // NaN would fail here as well, because comparisons with it are false.
        EXPECT_LT(TriangleArea({1, 1, 1}, Point(1, 1, 1) + along * 0.3f, Point(1, 1, 1) + along),
                  1e-3f * along.Length() * along.Length());
    }
}

} // namespace
