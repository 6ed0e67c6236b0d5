/*
 * Sends clicks and drags to the views and checks that the picked points lie under the mouse. See
 * turns a place in the model into a pixel, the event goes to that pixel, and the point that the
 * document then holds is turned back and compared. The marks are also looked for by colour in a
 * fresh picture of the view. These helpers work on pView, so a test that visits several views sets
 * it first. Two tests load scans of various formats through the browser instead.
 */
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/meshformats.h"
#include "tests/velmora/casetest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QFile>
#include <QTest>

using namespace Kiru;
using Controller::FileControler;
using Fixtures::Editor;

namespace
{

class PickingTest : public Fixtures::CaseTest
{
protected:
    /// The marks are the only thing in the view that is far from grey and ivory.
    bool IsMarked(const QPoint& place) const
    {
        // The picture has the size of the view, so a mouse position is also a pixel in it.
        // Saturation runs from 0 for grey to 255 for a pure colour; an ivory of (240, 230, 200)
        // has about 42.
        return pView->ScreenShot(pView->size()).pixelColor(place).saturation() > 150;
    }
    QPoint SeePoint(const Math::GeometryObjectPoint& point) const
    {
        // A picked point is tied to an object, and the document works out where it lies in space.
        Math::Point place;
        EXPECT_TRUE(pDocument->GetPointPosition(point, place));
        return See(place);
    }
    void Replace(const wchar_t* name, const std::wstring& sample) const
    {
        QFile::remove(QString::fromStdWString(Path(name)));
        ASSERT_TRUE(QFile::copy(QString::fromStdWString(sample), QString::fromStdWString(Path(name))));
    }
};

TEST_F(PickingTest, TheRightButtonPlacesAPointAndTheLeftOneMovesIt)
{
    Editor editor;
    StartWork(editor);
    pDocument->SetTool(Geometry::OrientationPointsTool);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    // Leaves an empty history, so that two undos must be enough to reach its start.
    history.Clear();
    const auto& points = pDocument->parameters.vOrientationPoints;
    // Worked out before the first event. Both pixels stay right as long as the view isn't moved,
    // which happens only in the last part of the test.
    const QPoint first = See({-6, -24, -6});
    const QPoint second = See({8, -24, -7});
    // If this pixel were coloured from the start, finding a mark there later would prove nothing.
    ASSERT_FALSE(IsMarked(first));

    QTest::mouseClick(pView, Qt::LeftButton, {}, first);
    EXPECT_TRUE(points.empty());
    QTest::mouseClick(pView, Qt::RightButton, {}, first);
    ASSERT_EQ(points.size(), 1u);
    // A mouse position is a whole pixel, so the way to the model and back may be off by one.
    EXPECT_LE((SeePoint(points[0]) - first).manhattanLength(), 1);
    EXPECT_TRUE(IsMarked(first));
    editor.TakePicture("picking_1_placed");

    editor.Drag(pView, first, second);
    EXPECT_LE((SeePoint(points[0]) - second).manhattanLength(), 1);
    EXPECT_TRUE(IsMarked(second));
    EXPECT_FALSE(IsMarked(first));
    // Moving and placing are separate steps: the first undo brings the point back to its old
    // place, the second removes it.
    editor.Click("Undo");
    EXPECT_TRUE(IsMarked(first));
    editor.Click("Undo");
    EXPECT_TRUE(points.empty());
    EXPECT_FALSE(history.CanUndo());

    const QPoint way(30, 10);
    // The same button that places a point pans the view when the mouse moves in between, so the
    // release must not leave a point.
    QTest::mousePress(pView, Qt::RightButton, {}, first);
    Send(QEvent::MouseMove, first + way, Qt::RightButton);
    QTest::mouseRelease(pView, Qt::RightButton, {}, first + way);
    EXPECT_TRUE(points.empty());
    EXPECT_LE((See({-6, -24, -6}) - first - way).manhattanLength(), 2) << "a right drag pans";
}

TEST_F(PickingTest, OutlinesArePickedBesideTheModelToo)
{
    Editor editor;
    StartWork(editor);
    const Geometry::GeometryParameters& state = pDocument->parameters;
    const QPoint corners[] = {{40, 60}, {500, 90}, {450, 400}};
    pDocument->SetTool(Geometry::ViewPointTool);
    for (const QPoint& corner : corners)
        QTest::mouseClick(pView, Qt::RightButton, {}, corner);
    ASSERT_EQ(state.vViewPoints.size(), 3u);
    // Two of the corners may lie beside the model, so the way back from the stored point shows
    // that no surface is needed.
    EXPECT_LE((See(state.vViewPoints[2]) - corners[2]).manhattanLength(), 1);
    EXPECT_TRUE(IsMarked(corners[2]));
    editor.Drag(pView, {700, 500}, {640, 520});
    editor.TakePicture("picking_2_view_outline");

    pDocument->SetTool(Geometry::ThreePointPlaneTool);
    pDocument->bPlanePointsShown = true;
    // The first three clicks hit the model and set the plane. The three corners that follow make
    // the outline and land in the same list.
    for (const Math::Point& p : {Math::Point(-8, -24, -6), {8, -24, -7}, {0, -25, 6}})
        QTest::mouseClick(pView, Qt::RightButton, {}, See(p));
    for (const QPoint& corner : corners)
        QTest::mouseClick(pView, Qt::RightButton, {}, corner);
    ASSERT_EQ(state.planePoints.vPoints.size(), 6u);
    // The hit test takes device coordinates and not pixels.
    const Math::Point place = pView->GetDevicePosition(corners[1]);
    // The index counts the three points of the plane too, so corner 1 of the outline is entry 3 +
    // 1 = 4.
    EXPECT_EQ(state.planePoints.HitTestOutlinePoint(place.x, place.y, pView->GetViewMatrix()), 4);
    editor.TakePicture("picking_3_plane");
}

TEST_F(PickingTest, TabLeavesAViewThatHasNoUseForIt)
{
    Editor editor;
    StartWork(editor);
    editor.panel.activateWindow();
    pView->setFocus();
    // The system activates a window in its own time, and without the focus the view wouldn't get
    // the key.
    ASSERT_TRUE(Fixtures::WaitFor([&] { return pView->hasFocus(); }));
    editor.Press(Qt::Key_Tab);
    EXPECT_FALSE(pView->hasFocus());
}

TEST_F(PickingTest, TheBrowsersLoadEveryFormatAndSayWhatIsWrong)
{
    // One surface is written in two formats, so both loaded objects must have its number of faces.
    const Fixtures::Surface jaw = Fixtures::JawScan(2000, false);
    Fixtures::WriteFile(Path(L"lower.obj"), Encode(jaw, Fixtures::MeshFormat::Obj));
    Fixtures::WriteFile(Path(L"upper.WRL"), Encode(jaw, Fixtures::MeshFormat::Vrml2));
    // The number of vertices in the third line is a letter, and the message has to name that line.
    Fixtures::WriteFile(Path(L"bad.ply"), "ply\nformat ascii 1.0\nelement vertex x\n");
    Editor editor;
    editor.Start();
    editor.ChooseFile("Mandible", "lower.obj");
    editor.WillAnswer("Line 3: A number", "OK");
    editor.ChooseFile("Maxilla", "bad.ply");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // The damaged file has added nothing, and the jaw loaded before it is still there.
    EXPECT_EQ(FileControler::GetInstance()->GetGeometry()->vObjects.size(), 1u);
    editor.ChooseFile("Maxilla", "upper.WRL");
    EXPECT_EQ(FileControler::GetInstance()->GetMaxillaName(), "upper");
    for (const auto& pObject : FileControler::GetInstance()->GetGeometry()->vObjects)
        EXPECT_EQ(pObject->GetFaceCount(), jaw.faces.size());
}

TEST_F(PickingTest, APublishedScanOpensFromTheBrowser)
{
    const std::wstring scan = Fixtures::FindSample("scans/as_published_001_upper.ply");
    if (scan.empty())
        GTEST_SKIP() << "no sample scans here";
    Replace(L"scan.ply", scan);
    Editor editor;
    editor.Start();
    editor.ChooseFile("Maxilla", "scan.ply");
    editor.TakePicture("picking_4_published");
    ASSERT_TRUE(FileControler::GetInstance()->HasMaxilla());
    EXPECT_EQ(FileControler::GetInstance()->GetGeometry()->vObjects[0]->GetFaceCount(), 16000u);
}

TEST_F(PickingTest, EveryViewOfEveryLayoutPicksWhatItShowsOfAPatient)
{
    const std::wstring upper = Fixtures::FindSample("jaws/p26_jaw_upper_small.stl");
    const std::wstring lower = Fixtures::FindSample("jaws/p26_jaw_lower_small.stl");
    if (upper.empty() || lower.empty())
        GTEST_SKIP() << "no sample scans here";
    Replace(L"upper.stl", upper);
    Replace(L"lower.STL", lower);
    Editor editor;
    StartWork(editor);
    pDocument->SetTool(Geometry::OrientationPointsTool);
    // Cleared directly after each view, past the history, so that the next one starts without
    // points.
    auto& points = pDocument->parameters.vOrientationPoints;
    auto* pViews = Controller::ViewsController::GetInstance();
    for (const auto layout : {Enums::One, Enums::Four, Enums::Double, Enums::RevDouble, Enums::RevRotDouble,
                              Enums::Occlusion, Enums::Aligner}) {
        pViews->SetView(layout);
        editor.TakePicture(QString("layout_%1").arg(layout));
        for (Components::GLWidget* pShown : pViews->GetViewWidget(layout)->GetViews()) {
            // See and IsMarked now refer to this view.
            pView = pShown;
            bool bMaxilla = false;
            bool bMandible = false;
            pView->GetShownJaws(bMaxilla, bMandible);
            // The upper jaw is object 0 and the lower one object 1. A view that shows both is
            // tried with the upper.
            const Geometry::GeometryObject& jaw = *pDocument->vObjects[bMaxilla ? 0 : 1];
            // The vertex in the middle of the list is any place on the jaw and may be hidden
            // behind something nearer. The click then hits what is in front, so the check below
            // asks just for a jaw that this view shows.
            const QPoint place = See(jaw.vecVertices[jaw.GetVertexCount() / 2].ptPosition);
            QTest::mouseClick(pView, Qt::RightButton, {}, place);
            ASSERT_EQ(points.size(), 1u) << layout;
            EXPECT_TRUE(points[0].nObjectId == 0 ? bMaxilla : bMandible) << layout;
            EXPECT_TRUE(IsMarked(place)) << layout;
            points.clear();
        }
    }
}

} // namespace
