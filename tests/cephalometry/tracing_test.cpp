/*
 * Tests a tracing in its surroundings: attached to an X-ray in a document, drawn and clicked in a
 * view, and written to a study file. The fixture makes the picture and fills the tracing directly,
 * which leaves the undo history untouched, so the tests can count steps from their own first
 * action. One landmark is left open for the test that places it by mouse. The other tests add
 * constructed landmarks, measurements and contours and check them by position.
 */
#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/images/casepictures.h"
#include "tests/components/shownstudy.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/keeppicture.h"
#include "tests/support/playedservice.h"

namespace Kiru::Cephalometry
{
namespace
{

using Math::Point;

/// An X-ray of 100 x 100 mm with a tracing: the landmarks 1 to 4 are placed, and 5 waits.
class TracingTest : public ShownStudy
{
protected:
    TracingTest()
    {
        QImage film(400, 400, QImage::Format_RGB32);
        film.fill(QColor(70, 70, 70));
        const auto pPicture = std::make_shared<Images::InternalImage>();
        pPicture->LoadFromFile(film, L"side", L"", false, true);
        pPicture->pCephalometry = pTracing;
        pPicture->SetCephalometryPicture(true);
        document.GetPictures().Append(pPicture);
        document.GetPictures().SetXRayIndex(0, false, false, nullptr);
        document.GetPictures().SetXRayVisible(true, false, nullptr);

        // The last point is the origin, which here means that it has no position yet. A landmark
        // to be placed must therefore not lie exactly at the origin.
        for (const Point& p : {Point(0, -30, 0), {0, 30, 0}, {0, 10, 30}, {0, -10, 10}, {}}) {
            CephalometryPoint& point = AddPoint(CephalometryPoint::ByUser, -1, -1);
            point.position = p;
            point.bPlaced = p != Point();
        }
        // An index from 0, so this is landmark 5, the one that waits.
        tracing.nCurrentPoint = 4;
        AddLine(1, 2);
        AddLine(3, 4);
    }

    CephalometryPoint& AddPoint(uint32_t nConstruction, int nFirst, int nSecond)
    {
        CephalometryPoint& point = tracing.points.emplace_back();
        point.nId = static_cast<int>(tracing.points.size());
        // '@' comes just before 'A', so ids 1 to 5 are named A to E.
        point.name = point.label = std::wstring(1, static_cast<wchar_t>(L'@' + point.nId));
        point.nConstruction = nConstruction;
        point.nFirstRef = nFirst;
        point.nSecondRef = nSecond;
        return point;
    }
    CephalometryLine& AddLine(int nFirst, int nSecond)
    {
        CephalometryLine& line = tracing.lines.emplace_back();
        line.nId = static_cast<int>(tracing.lines.size());
        line.nFirstPoint = nFirst;
        line.nSecondPoint = nSecond;
        return line;
    }
    // Adds a landmark and returns where it comes to lie, which is the origin if it can not be
    // constructed. The landmark stays in the tracing and takes up an id.
    Point Construct(uint32_t nConstruction, int nFirst, int nSecond)
    {
        return tracing.GetPointPosition(AddPoint(nConstruction, nFirst, nSecond).nId);
    }

    const std::shared_ptr<Cephalometry> pTracing = std::make_shared<Cephalometry>(&document);
    Cephalometry& tracing = *pTracing;
};

TEST_F(TracingTest, LandmarksAreConstructedInThePictureOrNotAtAll)
{
    EXPECT_TRUE(Construct(CephalometryPoint::Midpoint, 2, 3).IsNear({0, 20, 15}, 1e-4));
    EXPECT_TRUE(Construct(CephalometryPoint::Projection, 1, 3).IsNear({0, 10, 0}, 1e-4));
    EXPECT_TRUE(Construct(CephalometryPoint::Intersection, 1, 2).IsNear({0, -20, 0}, 1e-4));
    EXPECT_EQ(Construct(CephalometryPoint::Intersection, 1, 1), Point()) << "parallel";
    // The id the next landmark will get. It refers to the one after it, which Construct then adds
    // with a reference back, and neither can be found.
    const int nNext = static_cast<int>(tracing.points.size()) + 1;
    AddPoint(CephalometryPoint::Midpoint, nNext + 1, 3);
    EXPECT_EQ(Construct(CephalometryPoint::Midpoint, nNext, 3), Point()) << "each rests on the other";

    CephalometryLine& across = AddLine(1, 2);
    across.nKind = CephalometryLine::AcrossFirst;
    // A line across the first end stands upright at y = -30. Setting z to 0 compares the foot
    // alone, and the check below makes sure that both ends really leave it.
    for (const Point& end : tracing.GetLineEnds(across)) {
        EXPECT_TRUE(Point(end.x, end.y, 0).IsNear({0, -30, 0}, 1e-4));
        EXPECT_GT(std::abs(end.z), 1);
    }
}

TEST_F(TracingTest, ALandmarkIsPlacedDrawnAndDraggedWithAnUndoStepForEach)
{
    // Behind the picture, and unseen: it only gives the view its size.
    Add(0, Fixtures::Box({-3, -50, -50}, {-2, 50, 50}), {0, 0, 0, 0.01f});
    Show<Components::OneViewWidget>(700, 700);
    Components::GLWidgetCamera camera = View().GetCamera();
    // The picture lies in the plane x = 0, and after this turn the camera faces it, so the points
    // used below fall on separate places of the view.
    camera.Turn(0, -90, {});
    View().SetCamera(camera);
    document.SetTool(LandmarkTool);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    // Taken before the landmark is placed, because the tracing already shows some green of its
    // own. The count has to grow, not merely be above zero.
    const QImage before = Look();
    const Math::Matrix view = View().GetViewMatrix();
    // The mouse works in view coordinates, so the place wanted in the picture is projected with
    // the same matrix that is passed along with the click.
    const Point place = Geometry::Project({0, 20, -20}, view);
    ASSERT_TRUE(document.GetCephalometry().RightClick({place, view}));
    EXPECT_TRUE(tracing.GetPointPosition(5).IsNear({0, 20, -20}, 0.01));
    // Nothing is left to place, so the current index moves past the last landmark.
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 5);
    EXPECT_GT(FindColour(Look(), Qt::green).nPixels, FindColour(before, Qt::green).nPixels);
    EXPECT_GT(FindColour(Look(), Qt::blue).nPixels, 200);

    Geometry::ViewMouse& mouse = document.GetMouse();
    // The press lands on the landmark just placed and takes hold of it. However many moves follow,
    // the drag is one undo step.
    ASSERT_TRUE(mouse.Press(place, view));
    mouse.Move(Geometry::Project({0, 22, -25}, view), view);
    mouse.Move(Geometry::Project({0, 25, -30}, view), view);
    mouse.Release();
    EXPECT_TRUE(tracing.GetPointPosition(5).IsNear({0, 25, -30}, 0.01));
    for (const Point& p : {Point(0, -40, 30), {0, -45, 0}, {0, -40, -30}})
        tracing.AddSoftTissuePoint(p, p.z > 0);
    Fixtures::KeepPicture(Look(), "tracing");

    // Three contour points and one drag make four steps, which brings landmark 5 back to where the
    // click put it.
    for (int i = 0; i < 4; ++i)
        history.Undo();
    EXPECT_TRUE(tracing.softTissues.empty());
    EXPECT_TRUE(tracing.GetPointPosition(5).IsNear({0, 20, -20}, 0.01));
    // The fifth step is the placing itself, and with it the current index returns to the open
    // landmark.
    history.Undo();
    EXPECT_FALSE(tracing.points[4].bPlaced);
    EXPECT_EQ(tracing.GetCurrentPointIndex(), 4);
}

TEST_F(TracingTest, ATracingOfASecondModelLastsInTheStudyFile)
{
    // Landmark 6 has no stored place of its own to compare. Its position after reading comes out
    // right only if its references and its angle were kept.
    AddPoint(CephalometryPoint::Rotated, 1, 2).fAngle = 30;
    tracing.description = L"Class II";
    tracing.measurements.push_back({.nId = 3, .name = L"SNA", .label = {}, .nType = 4, .fFirstValue = 82});
    tracing.AddSoftTissuePoint({0, 1, 2}, true);
    tracing.AddHelpLinePoint({0, 3, 4});
    // The second model is expected to hold the same landmarks, lines and measurements, so the
    // tracing has to be filled before this call. Changing one description then tells the two apart
    // and shows that they are not one object.
    study.GetSetupGeometry(true)->GetPictures().vImages.at(0)->pCephalometry->description = L"Class I";

    // Reading makes a traced picture the X-ray of its model.
    study.GetSetupGeometry(false)->GetPictures().SetXRayIndex(1, false, false, nullptr);
    const QTemporaryDir folder;
    const QString first = folder.filePath("first.zev"), second = folder.filePath("second.zev");
    Studies::Study opened(false);
    // The second file is written from what was read out of the first. If something were lost or
    // altered on the way, the comparison of bytes at the end would show it.
    ASSERT_TRUE(Fixtures::SaveStudy(study, first.toStdWString()) &&
                Fixtures::OpenStudy(opened, first.toStdWString()) &&
                Fixtures::SaveStudy(opened, second.toStdWString()));
    // Model 0 carries the fixture's own tracing and model 1 that of the setup; apart from the
    // description, the same values are expected in both.
    for (const uint32_t nModel : {0, 1}) {
        const auto& pRead = opened.GetGeometry(nModel)->GetPictures().vImages.at(0)->pCephalometry;
        ASSERT_TRUE(pRead);
        EXPECT_EQ(pRead->description, nModel == 0 ? L"Class II" : L"Class I");
        EXPECT_EQ(pRead->GetPointPosition(6), tracing.GetPointPosition(6));
        EXPECT_EQ(pRead->lines.size(), 2u);
        EXPECT_EQ(pRead->measurements.at(0).name, L"SNA");
        EXPECT_EQ(pRead->softTissues.at(0).GetPoint(0), Point(0, 1, 2));
        EXPECT_EQ(pRead->helpLines.at(0).ends[0], Point(0, 3, 4));
    }
    EXPECT_TRUE(Fixtures::ReadFile(first) == Fixtures::ReadFile(second));
}

} // namespace
} // namespace Kiru::Cephalometry
