/*
 * Tests a plane given by three points together with an outline drawn on it. Both share the list
 * vPoints: the first three entries span the plane and the outline follows from index 3, so every
 * index used here counts the plane points too. Outline points can be added only once the plane
 * exists, and edits that would make the outline cross itself are refused and leave the list as it
 * was. The last tests cover picking with the mouse and drawing.
 */
#include "kiru/geometry/scene/planepointset.h"
#include "kiru/math/matrix.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::PlanePointSet;
using Math::Point;

namespace
{

/// The plane z = 0, whose normal looks up, and on it three sides of a square.
PlanePointSet OpenSquare()
{
    PlanePointSet set;
    set.vPoints = {{0, 0, 0}, {10, 0, 0}, {0, 10, 0}};
    // The corners get the indices 3 to 6. The side from the last corner back to the first stays
    // open.
    for (const Point& corner : {Point(0, 0, 0), Point(10, 0, 0), Point(10, 10, 0), Point(0, 10, 0)})
        EXPECT_TRUE(set.AddOutlinePoint(corner));
    return set;
}

} // namespace

TEST(PlanePointSet, TheOutlineNeedsAPlane)
{
    PlanePointSet set;
    set.vPoints = {{0, 0, 0}, {10, 0, 0}};
    EXPECT_FALSE(set.AddOutlinePoint({1, 1, 0}));
    EXPECT_EQ(set.vPoints.size(), 2u);
}

TEST(PlanePointSet, ANewSegmentNeverCrossesTheOutline)
{
    const struct {
        Point added;
        bool allowed;
    } cases[] = {
        {{5, -3, 0}, false}, // through the first side
        {{14, 5, 0}, false}, // through the second
        {{5, 5, 0}, true},   // inside
        {{-4, -4, 0}, true}, // outside
        {{0, 5, 0}, true},   // on the side that is still open
    };
    // The new segment starts at the last corner, (0, 10). On its way to (5, -3) it meets y = 0 at
    // x = 3.8, within the first side; on its way to (14, 5) it meets x = 10 at y = 6.4, within the
    // second.
    for (const auto& c : cases) {
        PlanePointSet set = OpenSquare();
        EXPECT_EQ(set.AddOutlinePoint(c.added), c.allowed) << c.added.x << ' ' << c.added.y;
        EXPECT_EQ(set.vPoints.size(), c.allowed ? 8u : 7u);
    }
}

TEST(PlanePointSet, AMovedPointNeverCrossesTheOutline)
{
    PlanePointSet set = OpenSquare();
    set.MoveOutlinePoint(6, {5, -3, 0});
    EXPECT_EQ(set.vPoints[6], Point(0, 10, 0));
    set.MoveOutlinePoint(6, {3, 4, 0});
    EXPECT_EQ(set.vPoints[6], Point(3, 4, 0));
    // The side from (5, 20) to (10, 0) would cut the one that now runs from (10, 10) to (3, 4), so
    // the first corner stays.
    set.MoveOutlinePoint(3, {5, 20, 0});
    EXPECT_EQ(set.vPoints[3], Point(0, 0, 0));
    // Corners in between have a neighbour on both sides.
    set.MoveOutlinePoint(4, {10, 12, 0});
    // Here it is the side before the corner that fails: from (0, 0) to (10, 12) it would cross the
    // last side near (4.2, 5).
    EXPECT_EQ(set.vPoints[4], Point(10, 0, 0));
    set.MoveOutlinePoint(4, {20, -5, 0});
    EXPECT_EQ(set.vPoints[4], Point(20, -5, 0));
}

TEST(PlanePointSet, TheOutlineFollowsThePlane)
{
    PlanePointSet set = OpenSquare();
    // The plane now rises at 45 degrees about the x axis. Corners drop onto it at right angles, so
    // (10, 10, 0) becomes (10, 5, 5) and those on the x axis stay.
    set.MovePlanePoint(2, {0, 10, 10});
    const Point expected[] = {{0, 0, 0}, {10, 0, 0}, {10, 5, 5}, {0, 5, 5}};
    for (size_t i = 0; i < std::size(expected); ++i)
        EXPECT_TRUE(set.vPoints[3 + i].IsNear(expected[i], 1e-4)) << i;
}

TEST(PlanePointSet, FindsWhatTheMouseIsOn)
{
    const PlanePointSet set = OpenSquare();
    Math::Matrix view;
    // The plane is seen edge-on, and a unit of the scene measures 0.1 on the screen.
    view.RotateX(90);
    view.Scale(0.1f, 0.1f, 0.1f);
    EXPECT_EQ(set.HitTestPlanePoint(1.005f, 0, view), 1);
    EXPECT_EQ(set.HitTestPlanePoint(1.02f, 0, view), -1);
    // From the side, the outline is seen below the plane points.
    EXPECT_EQ(set.HitTestOutlinePoint(1, 0, view), -1);
    // The sign of the offset is left open: a miss gives -1, so the larger answer is the hit.
    // Corners 4 and 5 coincide in this view, and 4 is expected.
    EXPECT_EQ(std::max(set.HitTestOutlinePoint(1, -0.1f, view), set.HitTestOutlinePoint(1, 0.1f, view)), 4);
    EXPECT_EQ(PlanePointSet().HitTestPlanePoint(0, 0, view), -1);
    EXPECT_EQ(PlanePointSet().HitTestOutlinePoint(0, 0, view), -1);
}

TEST(PlanePointSet, DrawsPointsPaneAndWalls)
{
    GLCanvas canvas(200, 200);
    const auto draw = [&](const PlanePointSet& set) {
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        // 40 units across 200 pixels make 5 pixels a unit, which the lambda at relies on: (10, 0)
        // is read at pixel (150, 100).
        glOrtho(-20, 20, -20, 20, -50, 50);
        glMatrixMode(GL_MODELVIEW);
        glLoadIdentity();
        glEnable(GL_CULL_FACE);
        glEnable(GL_BLEND);
        glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
        glEnable(GL_LIGHT0);
        glClear(GL_COLOR_BUFFER_BIT);
        set.OGLDraw({{-10, -10, -5}, {10, 10, 5}, 0}, {});
    };
    const auto isOrange = [](const QColor& c) { return c.red() > c.green() && c.green() > c.blue(); };
    const auto at = [&](double x, double y) {
        return canvas.GetPixel(static_cast<int>(100 + 5 * x), static_cast<int>(100 - 5 * y));
    };

    PlanePointSet set = OpenSquare();
    // This drops the third plane point and the whole outline with it.
    set.vPoints.resize(2);
    draw(set);
    EXPECT_NE(at(10, 0), QColor(Qt::black));
    EXPECT_EQ(at(-5, -5), QColor(Qt::black)) << "two points are no plane";

    draw(OpenSquare());
    EXPECT_TRUE(isOrange(at(-5, -5))) << "the pane reaches across the scene";
    // The pane ends with the scene's box at -10, so -15 lies outside it.
    EXPECT_EQ(at(-15, 0), QColor(Qt::black));
    EXPECT_GT(at(5, 0).red(), at(-5, -5).red() + 50) << "a wall, seen from above";
    EXPECT_GT(at(5, 0).red(), at(0, 5).red() + 50) << "the closing wall is dim";
    // OpenGL keeps an error until it is asked for, so this covers both drawings.
    EXPECT_EQ(glGetError(), GLenum(GL_NO_ERROR));
}
