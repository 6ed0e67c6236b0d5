/*
 * Places, drags and removes the parts of a tracing with simulated mouse clicks on a shown X-ray,
 * and checks both the stored tracing and the colours on the screen. Positions are given in
 * millimetres in the plane of the picture, and At turns them into pixels through the current view
 * matrix. The picture and the fixture share one tracing, so what the mouse does in the view can be
 * read from it directly. Undo goes through the global history, which SetUp empties last.
 */
#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/images/casepictures.h"
#include "tests/components/shownstudy.h"
#include "tests/support/keeppicture.h"

namespace Kiru::Cephalometry
{
namespace
{

using Math::Point;

/// A grey X-ray of 80 by 60 mm from the patient's right. Its analysis has three landmarks to place, the
/// middle of the first two, and two lines.
class TracingView : public ShownStudy
{
protected:
    void SetUp() override
    {
        QImage grey(320, 240, QImage::Format_RGB32);
        grey.fill(qRgb(90, 90, 90));
        const auto pPicture = std::make_shared<Images::InternalImage>();
        ASSERT_TRUE(pPicture->LoadFromFile(grey, L"side", L"", false, true));
        pPicture->pCephalometry = pTracing;
        document.GetPictures().Append(pPicture);
        document.GetPictures().SetXRayIndex(0, false, false, nullptr);
        document.GetPictures().SetXRayVisible(true, false, nullptr);
        for (const wchar_t* label : {L"S", L"N", L"A", L"M"}) {
            tracing.points.emplace_back().label = label;
            // The id is the size after the insertion, so ids start at 1 while indices start at 0:
            // S is 1 and M is 4.
            tracing.points.back().nId = static_cast<int>(tracing.points.size());
        }
        // M, at index 3, is computed from the points with ids 1 and 2 and needs no click.
        tracing.points[3].nConstruction = CephalometryPoint::Midpoint;
        tracing.points[3].nFirstRef = 1;
        tracing.points[3].nSecondRef = 2;
        for (int i : {1, 2}) {
            CephalometryLine& line = tracing.lines.emplace_back();
            line.nId = line.nFirstPoint = i;
            line.nSecondPoint = i + 1;
            line.bExtendFirst = i == 1;
        }

        // The view takes its size from these, which lie beside the picture.
        Add(0,
            Fixtures::Join(Fixtures::Box({-45, -45, 33}, {-44, -44, 34}),
                           Fixtures::Box({44, 44, -34}, {45, 45, -33})),
            {});
        Show<Components::OneViewWidget>(900, 700);
        Components::GLWidgetCamera camera = View().GetCamera();
        const auto seesTheFaceOnTheRight = [&] {
            const Point face = Geometry::Project({0, -10, 0}, View().GetViewMatrix());
            return face.x > 0.05f;
        };
        // Four quarter turns make a full round, so the loop ends even if the test point never
        // comes to the right.
        for (int i = 0; i < 4 && !seesTheFaceOnTheRight(); ++i) {
            camera.Turn(0, 90, {});
            View().SetCamera(camera);
        }
        // Whatever the set-up recorded must not be reached by the Undo calls of the tests.
        history.Clear();
    }

    // Projected coordinates run from -1 to 1 with y up, pixels from the top left. In a view of 900
    // by 700, (0.5, 0.5) becomes (675, 175).
    QPoint At(float y, float z)
    {
        const Point p = Geometry::Project({0, y, z}, View().GetViewMatrix());
        return QPointF((p.x + 1) * View().width() / 2, (1 - p.y) * View().height() / 2).toPoint();
    }
    void Pick(float y, float z, Qt::KeyboardModifiers keys = {})
    {
        QTest::mouseClick(&View(), Qt::RightButton, keys, At(y, z));
    }
    // Goes by way of the middle, so a drag has two moves. They name the left button as held, not
    // as the cause of the event.
    void Drag(const QPoint& from, const QPoint& to)
    {
        QTest::mousePress(&View(), Qt::LeftButton, {}, from);
        for (const QPoint& at : {(from + to) / 2, to}) {
            QMouseEvent move(QEvent::MouseMove, at, Qt::NoButton, Qt::LeftButton, {});
            QApplication::sendEvent(&View(), &move);
        }
        QTest::mouseRelease(&View(), Qt::LeftButton, {}, to);
    }
    /// Above the axes in the corner of the view.
    Blob Find(const QColor& colour) { return FindColour(Look().copy(0, 0, 900, 590), colour); }
    // The picture lies at x = 0. The tolerance leaves room for At rounding to whole pixels.
    static bool IsAt(const Point& p, float y, float z) { return p.IsNear({0, y, z}, 0.4); }

    std::shared_ptr<Cephalometry> pTracing = std::make_shared<Cephalometry>(&document);
    Cephalometry& tracing = *pTracing;
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

TEST_F(TracingView, TheLinesAppearWithTheLastLandmarkAndFollowADrag)
{
    document.SetTool(LandmarkTool);
    Pick(15, 15);
    // The picture is 80 mm wide and so ends at y = -40. This click misses it and must not use up
    // the second landmark.
    Pick(-42, 0);
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 1) << "beside the picture";
    Pick(-20, 20);
    EXPECT_GT(Find(Qt::green).nPixels, 30);
    EXPECT_EQ(Find(Qt::blue).nPixels, 0);
    Pick(-18, -10);
    // The index goes from 2 to 4, because the constructed midpoint at index 3 is passed over.
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 4);
    EXPECT_NEAR(Find(Qt::blue).bounds.left(), At(40, 0).x(), 3);

    Drag(At(-18, -10), At(-22, -16));
    EXPECT_TRUE(IsAt(tracing.GetPointPosition(3), -22, -16));
    EXPECT_NEAR(Find(Qt::blue).bounds.bottom(), At(0, -16).y(), 6);
    history.Undo();
    EXPECT_TRUE(IsAt(tracing.GetPointPosition(3), -18, -10));
    // The first Undo took back the whole drag, this one the placing of the third landmark.
    history.Undo();
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 2);
    EXPECT_EQ(Find(Qt::blue).nPixels, 0);
    history.Redo();

    document.SetTool(SoftTissueTool);
    for (const auto& [y, z] : {std::pair(-25, 24), {-24, 16}, {-34, 0}, {-27, -4}, {-29, -12}, {-26, -24}})
        Pick(y, z);
    document.SetTool(HelpLineTool);
    for (const auto& [y, z] : {std::pair(25, -5), {-10, -22}, {25, 5}, {0, 0}})
        Pick(y, z);
    tracing.highlight = {Highlight::AngleOfLines, {1, 2}};
    Fixtures::KeepPicture(Look(), "tracing");

    document.GetPictures().SetXRayVisible(false, false, nullptr);
    // The tracing is hidden together with its X-ray.
    EXPECT_EQ(Find(Qt::green).nPixels, 0);
}

TEST_F(TracingView, HelpLinesAndContoursAreDrawnMovedAndRemoved)
{
    document.SetTool(HelpLineTool);
    for (float y : {10.f, 20.f, 30.f})
        Pick(y, 20);
    // Two clicks finish a line and the third begins the next, so there are already two entries.
    ASSERT_EQ(tracing.helpLines.size(), 2u);
    EXPECT_NE(tracing.helpLines[0].name, tracing.helpLines[1].name);
    history.Undo();
    // Undo removes the line that was just begun, and the highlight returns to the first.
    EXPECT_EQ(tracing.helpLines.size(), 1u);
    EXPECT_EQ(tracing.flags.nHighlightedHelpLine, 0);
    Drag(At(20, 20), At(20, 10));
    EXPECT_TRUE(IsAt(tracing.helpLines[0].ends[1], 20, 10));

    document.SetTool(SoftTissueTool);
    Pick(-10, 0);
    Pick(10, 0);
    // With Ctrl the click starts a new contour instead of adding a third point to the first.
    Pick(25, -20, Qt::ControlModifier);
    ASSERT_EQ(tracing.softTissues.size(), 2u);
    document.GetCephalometry().bSelectingContour = true;
    Pick(10, 0.5f);
    // A grip beside the points turns the contour about its middle. From (7, 0) to (0, 7) is a
    // quarter turn, which takes the point at (10, 0) to (0, 10).
    Drag(At(7, 0), At(0, 7));
    EXPECT_TRUE(IsAt(tracing.softTissues[0].GetPoint(1), 0, 10));
    EXPECT_EQ(tracing.softTissues[0].nState, SoftTissueContour::Resting);
    history.Undo();
    // A grip in the middle shifts the whole contour, here by -5 in z. The next drag takes hold of
    // one point, so point 0 keeps the shifted place.
    Drag(At(0, 0), At(0, -5));
    Drag(At(10, -5), At(12, -8));
    EXPECT_TRUE(IsAt(tracing.softTissues[0].GetPoint(0), -10, -5));
    EXPECT_TRUE(IsAt(tracing.softTissues[0].GetPoint(1), 12, -8));

    document.SetTool(RemoveSoftTissueTool);
    // A plain click removes one point; after the Undo, the same click with Ctrl removes the whole
    // contour.
    Pick(12, -8);
    EXPECT_EQ(tracing.softTissues[0].points.size(), 1u);
    history.Undo();
    Pick(12, -8, Qt::ControlModifier);
    EXPECT_EQ(tracing.softTissues.size(), 1u);
}

} // namespace
} // namespace Kiru::Cephalometry
