/*
 * Puts measurements, planes and notes on jaws seen from the front and checks by comparing pictures
 * that they are drawn when they should be and not otherwise. ShowJaws fills the table of tooth
 * points, from which Pick feeds a tool as clicks would. Most checks count the pixels that differ
 * from an earlier picture, so camera and size must stay the same between the two.
 */
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/measurements/kinds/planemeasurements.h"
#include "tests/components/shownstudy.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/keeppicture.h"

namespace Kiru::Measurements
{
namespace
{

using Math::Point;

/// Jaws from the front, with what is measured on them.
class MeasurementsView : public ShownStudy
{
protected:
    void ShowJaws(const Fixtures::Dentition& dentition = Fixtures::GeneratedTeeth(8000))
    {
        AddTeethObjects(document, dentition, Fixtures::TeethForm::WholeJaws);
        for (const Fixtures::LabelledJaw* pJaw : {&dentition.upper, &dentition.lower}) {
            // Copied into the table, since the dentition may be a temporary that ends with the
            // call.
            for (const Fixtures::ToothPoints& tooth : GetToothPoints(*pJaw))
                teeth[tooth.nNumber] = tooth;
        }
        Show<Components::OneViewWidget>(800, 600);
    }

    /// The edges or outer cusps of these teeth.
    void Pick(uint32_t nTool, const std::vector<int>& numbers)
    {
        document.SetTool(nTool);
        // The order counts, as the tool takes the points one after the other, and each has to be
        // accepted.
        for (const int nNumber : numbers)
            EXPECT_TRUE(document.AddGeometryPoint(teeth[nNumber].bracketPoints[1]));
    }

    static int CountChanged(const QImage& before, const QImage& after)
    {
        // Both pictures must have the same size, because the second is read at the places of the
        // first.
        int nChanged = 0;
        for (int y = 0; y < before.height(); ++y) {
            for (int x = 0; x < before.width(); ++x)
                nChanged += before.pixel(x, y) != after.pixel(x, y);
        }
        return nChanged;
    }

    CaseMeasurements& measurements = document.GetMeasurements();
    // By tooth number and empty until ShowJaws has run. Asking for a number that isn't there would
    // add an empty entry.
    std::map<int, Fixtures::ToothPoints> teeth;
};

TEST_F(MeasurementsView, EachKindIsDrawnWhileItsFlagIsSet)
{
    ShowJaws();
    // No plane and no line is seen from its edge.
    Components::GLWidgetCamera camera = View().GetCamera();
    camera.Turn(-25, 20, {});
    View().SetCamera(camera);
    const QImage bare = Look();
    const std::pair<uint32_t, std::vector<int>> Tools[] = {
        {7, {13, 23}}, {8, {43, 41, 33}},  {9, {12, 22, 31}}, {10, {15, 31, 25}}, {13, {14}},
        {11, {11}},    {14, {16, 21, 46}}, {22, {11, 42}},    {25, {32}}};
    document.bMeasurementsShown = true;
    // Moves on with each tool, so that a new measurement is compared with the picture of all
    // earlier ones.
    QImage before = bare;
    for (const auto& [nTool, numbers] : Tools) {
        Pick(nTool, numbers);
        // None is highlighted, so that only the new one makes a difference.
        measurements.state.nCurrentMeasurement = NoPoint;
        const QImage after = Look();
        // Tool 25 is held to a lower bound than the others, 8 pixels instead of 40.
        EXPECT_GT(CountChanged(before, after), nTool == 25 ? 8 : 40) << nTool;
        before = after;
    }
    // Built by hand from the first two planes, which the tools above must have left in the
    // document.
    const auto pBetween = Utils::MakeRef<PlaneToPlaneMeasurement>(&document);
    for (size_t i = 0; i < 2; ++i)
        pBetween->planes[i].pPlane = measurements.vCustomPlanes[i];
    measurements.vMeasurements.emplace_back(pBetween.get());
    EXPECT_GT(CountChanged(before, Look()), 30);
    measurements.state.nCurrentMeasurement = 0;
    EXPECT_GT(FindColour(Look(), Qt::red).nPixels, 100);
    Fixtures::KeepPicture(Look(), "measurements");

    document.bMeasurementsShown = false;
    // The measurements still exist, yet the picture must equal the bare one pixel for pixel.
    EXPECT_EQ(CountChanged(bare, Look()), 0);
}

TEST_F(MeasurementsView, TheAnalysisChoosesWhatIsDrawn)
{
    ShowJaws();
    View().SetViewDirection(Components::UpperTeethView);
    const QImage bare = Look();
    document.bToothMeasurementsShown = true;
    measurements.GetDistance(49)->SetPoints(teeth[14].bracketPoints[1], teeth[24].bracketPoints[1]);
    measurements.GetToothMeasurement(53)->AddPoint(teeth[11].bracketPoints[1]);
    // The flag and the stored values alone draw nothing, because no analysis that uses them is
    // chosen yet.
    EXPECT_EQ(CountChanged(bare, Look()), 0);
    measurements.state.nCurrentAnalysis = 6;
    EXPECT_GT(FindColour(Look(), Qt::blue).nPixels, 300);
    Fixtures::KeepPicture(Look(), "korkhaus");

    measurements.state.nCurrentAnalysis = 8;
    // This analysis draws nothing until it has its points, so the values of the one before must
    // vanish too.
    EXPECT_EQ(CountChanged(bare, Look()), 0);
    for (const Point& place : {Point(0, -20, 5), Point(0, 10, 5), Point(9, 25, 5)})
        measurements.symetry.AddPoint({place, 0, 0});
    // Taken anew as the base for the picks below, so that the axes don't count as their change.
    const QImage axes = Look();
    const Blob cross = FindColour(axes, Qt::red);
    EXPECT_GT(cross.bounds.width(), 300);
    EXPECT_GT(cross.bounds.height(), 300);
    Pick(Geometry::SymmetryPointTool, {14, 24});
    EXPECT_GT(CountChanged(axes, Look()), 500);
    Fixtures::KeepPicture(Look(), "symmetry");
}

TEST_F(MeasurementsView, AnOverbiteIsSeenInProfile)
{
    // Comes back empty where there are no real teeth, and generated ones take their place.
    const Fixtures::Dentition real = Fixtures::RealTeeth(true);
    ShowJaws(real.IsEmpty() ? Fixtures::GeneratedTeeth(8000) : real);
    document.bMeasurementsShown = true;
    Pick(Geometry::OverbiteTool, {11, 11, 41});
    // Read after the picks, as completing the measurement is what turns the camera to the side.
    const Math::Matrix rotation = View().GetCamera().rotation;
    EXPECT_NEAR((Point(0, 0, 1) * rotation).y, 1, 1e-4);
    // What is left of the jaws lies behind the cut.
    const float fCut = (teeth[11].bracketPoints[1].ptPosition * rotation).z;
    for (const auto& pHalf : document.vObjects)
        EXPECT_NEAR(pHalf->CalculateTransformedBoundBox(rotation).ptMin.z, fCut, 0.01);
    EXPECT_GT(FindColour(Look(), Qt::red).nPixels, 10);
    Fixtures::KeepPicture(Look(), "overbite");
}

TEST_F(MeasurementsView, ANoteIsDraggedAndItsRegionHasItsColour)
{
    ShowJaws();
    Notes::RegionNoteData& note = measurements.AddRegion(0).data;
    note.colour = {0, 0.4f, 0, 1};
    note.title = L"Tooth 11";
    note.visible = document.bRegionsShown = true;
    document.SetTool(Geometry::RegionTool);
    const Math::GeometryObjectPoint edge = teeth[11].bracketPoints[1];
    // Moved from the edge 1 towards the viewer and 2 upwards, onto the front of the crown.
    ASSERT_TRUE(document.AddGeometryPoint({edge.ptPosition + Point(0, -1, 2), 0, 0}));
    const Blob painted = FindColour(Look(), Qt::green);
    EXPECT_GT(painted.nPixels, 200);
    EXPECT_LT(painted.bounds.width(), 80) << "without a text there is no box";

    note.text = L"The edge is chipped.\nBuild it up before the brackets are set.";
    note.position = {-0.9f, 0.8f, 0};
    // Called for the drawing alone, so that the note has been drawn with its new text and place
    // before the mouse comes.
    Look();
    const QPoint inside(60, 55);
    QTest::mousePress(&View(), Qt::LeftButton, {}, inside);
    // Has to carry the held button to count as a drag.
    QMouseEvent move(QEvent::MouseMove, inside + QPoint(80, 30), Qt::NoButton, Qt::LeftButton, {});
    QCoreApplication::sendEvent(&View(), &move);
    QTest::mouseRelease(&View(), Qt::LeftButton, {}, inside + QPoint(80, 30));
    // In 800 by 600 pixels, 80 to the right are 0.2 and 30 down are 0.1, so (-0.9, 0.8) becomes
    // (-0.7, 0.7).
    EXPECT_LT(note.position.Distance({-0.7f, 0.7f, 0}), 0.01);
    const Blob box = FindColour(Look(), Qt::green);
    // The position (-0.7, 0.7) is pixel (120, 90), and the box begins 10 to the left of it and 45
    // above.
    EXPECT_NEAR(box.bounds.left(), 110, 3);
    EXPECT_NEAR(box.bounds.top(), 45, 3);
    Fixtures::KeepPicture(Look(), "note");
    // One step takes back the whole drag.
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(note.position, Point(-0.9f, 0.8f, 0));
}

} // namespace
} // namespace Kiru::Measurements
