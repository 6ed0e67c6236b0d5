/*
 * Drives the tools that surround the plain measurements: symmetry pairs, macro steps, the region
 * brush and region notes. Points go in through the document or the mouse, the current tool and the
 * state in measurements decide who receives them, and the result is read from the data of the
 * case. Several tests then undo through the history, where one action of the user has to be one
 * step.
 */
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/studies/regionnotes.h"
#include "tests/measurements/measuredcase.h"

namespace Kiru::Measurements
{
namespace
{

using Math::Point;

TEST_F(MeasuredCase, SymmetryPairsOpenOnOneSideAndCloseOnTheOther)
{
    AddPlacedJaws();
    document.bToothMeasurementsShown = true;
    document.SetTool(Geometry::SymmetryPointTool);
    EXPECT_FALSE(document.AddGeometryPoint(On(Upper, {})));
    measurements.state.nCurrentAnalysis = 8;
    // The first two points lie on the middle line and go to upperPoints. Then a pair opens at
    // positive x and closes at negative x: -6 is refused because no pair is open, and 7 because
    // the pair opened at 5 still waits for its partner.
    const std::pair<Point, bool> Picks[] = {{{0, 0, 0}, true},  {{0, 9, 3}, true},   {{4, 4, 0}, true},
                                            {{-5, 1, 0}, true}, {{-6, 1, 0}, false}, {{5, 1, 0}, true},
                                            {{7, 3, 0}, false}, {{-7, 3, 0}, true}};
    for (const auto& [place, bTaken] : Picks)
        EXPECT_EQ(document.AddGeometryPoint(On(Upper, place)), bTaken) << place.x;
    const SymetryData& data = measurements.symetry.data;
    EXPECT_EQ(data.currentPair, 1u);
    // Points are counted in the order in which they were taken, so (5, 1, 0), the fifth one
    // accepted, has index 4.
    EXPECT_EQ(measurements.symetry.Pick(5, 1, {}, false), 4);
    // This takes back the partner at -7, and with it the step of currentPair from 0 to 1.
    history.Undo();
    EXPECT_EQ(data.currentPair, 0u);
    EXPECT_EQ(data.upperPoints.size(), 2u);

    document.SetTool(Geometry::ToothMeasurementTool);
    EXPECT_FALSE(document.IsInteractionAllowed());
}

TEST_F(MeasuredCase, TheMacroToolFeedsTheCurrentStep)
{
    AddPlacedJaws();
    document.bReferencesShown = true;
    document.SetTool(Geometry::MacroPointTool);
    // Without a program there is nowhere to put the point. A program with steps is not enough
    // either, as long as currentStep has not been set to a step with a measurement.
    EXPECT_FALSE(document.AddGeometryPoint(On(Upper, {})));
    auto& steps = measurements.macros.programs.emplace_back().steps;
    steps.resize(2);
    steps[1].measurement = Utils::MakeRef<AngleMeasurement>(&document).get();
    EXPECT_FALSE(document.AddGeometryPoint(On(Upper, {})));
    measurements.macros.currentStep = 1;
    Pick(Geometry::MacroPointTool, {{1, 0, 0}, {0, 0, 0}, {1, 1, 0}});
    EXPECT_NEAR(steps[1].measurement->GetValue(), 45, 1e-3);
    // The measurement belongs to its step and does not join the list of the case.
    EXPECT_TRUE(measurements.vMeasurements.empty());
}

TEST_F(MeasuredCase, AStrokeOfTheRegionBrushIsOneStep)
{
    const Geometry::GeometryObject& ball =
        *Fixtures::AddSurface(document, Fixtures::Sphere({}, 10, 8000), Upper);
    const auto count = [&](uint8_t nRegion) {
        return std::ranges::count_if(ball.vecFaces, [=](const Geometry::Face& face) {
            return face.nFlags & Geometry::FaceInRegion && face.nRegion == nRegion;
        });
    };
    Math::Matrix view;
    // One unit on the screen is 20 in the world, so the press at x = 0.3 below lands at x = 6, on
    // the first dab.
    view.Scale(0.05f, 0.05f, 0.001f);
    document.bRegionsShown = true;
    document.SetTool(Geometry::RegionTool);
    measurements.state.nCurrentRegion = 4;
    const Point place(6, 0, -8);
    ASSERT_TRUE(document.AddGeometryPoint({place, Upper, 0}));
    const auto nDab = count(4);
    // A face is painted as soon as one of its corners is nearer than 1.5.
    EXPECT_EQ(nDab, std::ranges::count_if(ball.vecFaces, [&](const Geometry::Face& face) {
                  return std::ranges::any_of(face.nVertices, [&](uint32_t v) {
                      return ball.vecVertices[v].ptPosition.Distance(place) < 1.5f;
                  });
              }));

    measurements.state.nCurrentRegion = 7;
    Geometry::ViewMouse& mouse = document.GetMouse();
    ASSERT_TRUE(mouse.Press({0.3f, 0, 0}, view));
    // The brush goes 2 units away in the world and comes back, so region 7 takes most faces from
    // region 4. The single Undo must give them back, press and moves together.
    for (const float y : {0.02f, 0.1f, 0.02f})
        mouse.Move({0.3f, y, 0}, view);
    mouse.Release();
    EXPECT_GT(count(7), nDab);
    EXPECT_LT(count(4), nDab / 4);
    history.Undo();
    EXPECT_EQ(count(7), 0);
    EXPECT_EQ(count(4), nDab);

    measurements.AddRegion(7);
    EXPECT_FALSE(document.AddGeometryPoint({place, Upper, 0})) << "its note is hidden";
}

TEST_F(MeasuredCase, ANoteIsWrappedAndCollected)
{
    Notes::RegionNote& note = measurements.AddRegion(9);
    note.data.title = L"Title";
    const std::wstring hundred(100, L'x');
    // A line is broken after 100 characters, or earlier behind a space, which stays at the end of
    // its line. Breaks within the text are kept, empty lines too.
    const std::pair<std::wstring, std::wstring> Cases[] = {
        {hundred + hundred + L"abc", hundred + L"\n" + hundred + L"\nabc"},
        {L"a b " + hundred, L"a b \n" + hundred},
        {L"one\n\ntwo", L"one\n\ntwo"}};
    for (const auto& [text, wrapped] : Cases) {
        note.data.text = text;
        EXPECT_EQ(note.GetDisplayText(), L"Title\n" + wrapped);
    }
    EXPECT_EQ(note.MeasureBox().nHeight, 45);
    note.SetPosition({-1.5f, -1.5f, 0}, true);
    // x is held at -1, while y keeps its -1.5.
    EXPECT_EQ(note.data.position, Point(-1, -1.5f, 0));

    study.AddGeometry()->GetMeasurements().AddRegion(2);
    study.SetCurrentGeometry(1);
    // Without flags the notes of both geometries are found. With the first flag the note of the
    // current geometry comes first, with both flags the one of the first geometry.
    EXPECT_EQ(CollectRegionNotes(&study, false, false).size(), 2u);
    EXPECT_EQ(CollectRegionNotes(&study, true, false).at(0).nRegion, 2);
    EXPECT_EQ(CollectRegionNotes(&study, true, true).at(0).pNote, &note);
}

} // namespace
} // namespace Kiru::Measurements
