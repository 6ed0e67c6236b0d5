/*
 * Checks a placed picture without drawing it: that its moves can be undone one by one, and that
 * its gizmo is hit only when visible and close to an axis.
 */
#include "kiru/geometry/scene/bigimagewithmatrix.h"
#include "kiru/history/historystack.h"

#include <gtest/gtest.h>

using Kiru::History::HistoryStack;
using Kiru::Math::Matrix;
using Kiru::Math::Point;

namespace
{

TEST(PlacedPicture, EachMoveIsAnUndoStep)
{
    // The history is shared by the whole program, so it is emptied before and after the test.
    HistoryStack::Instance()->Clear();
    Kiru::OpenGL::BigImageWithMatrix picture;
    picture.matrix.RotateZ(90);
    const Matrix before = picture.matrix;
    picture.Translate(5, 0, 0, true, nullptr);
    picture.Translate(5, 0, 0, true, nullptr);
    // After a turn of 90 degrees, a move along the picture's own x axis would show in m[13];
    // finding 5 + 5 = 10 in m[12] proves that moves follow the world's axes.
    EXPECT_EQ(picture.matrix.m[12], 10.0);
    HistoryStack::Instance()->Undo();
    EXPECT_EQ(picture.matrix.m[12], 5.0);
    HistoryStack::Instance()->Undo();
    EXPECT_EQ(picture.matrix, before);
    HistoryStack::Instance()->Clear();
}

TEST(PlacedPicture, GizmoIsHitOnItsAxesOnly)
{
    Kiru::OpenGL::BigImageWithMatrix picture;
    EXPECT_EQ(picture.gizmo.HitTest(Matrix(), Point(10, 0, 0)), 0) << "hidden";
    picture.gizmo.visible = true;
    const struct {
        Point point;
        // The number of the axis, 1 for x and 2 for y, or 0 for a miss. A distance of 0.01 from
        // the axis still hits and 0.05 doesn't; the axis starts at the origin and ends before 25.
        int nAxis;
    } cases[] = {
        {{10, 0.01f, 0}, 1}, {{10, 0.05f, 0}, 0}, {{25, 0, 0}, 0}, {{-5, 0, 0}, 0}, {{0.01f, 10, 0}, 2}};
    for (const auto& [point, nAxis] : cases)
        EXPECT_EQ(picture.gizmo.HitTest(Matrix(), point), nAxis) << point.x << ", " << point.y;
}

} // namespace
