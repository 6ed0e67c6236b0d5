/*
 * Tests how rows of teeth are laid along arch forms, fitted curves and calculated designs, and how
 * the mouse and the undo history act on them. Tests give a form or curve its points and the teeth
 * their widths, then read back segments as pairs of end points. The expected places follow from
 * adding widths, gaps and stripping outwards from the midline. Drags go through the document's own
 * mouse under a fixed view from above, and the last test counts coloured pixels in a shown widget.
 */
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/components/shownstudy.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

#include <numbers>

namespace Kiru::Arches
{
namespace
{

using Math::Point;

// Variadic because the commas between the coordinates would otherwise split them into separate
// macro arguments.
#define EXPECT_AT(p, ...)                                                                                    \
    EXPECT_LT((p).Distance(Point(__VA_ARGS__)), 2e-3f) << (p).x << " " << (p).y << " " << (p).z

// The history stack is one instance for the whole process, so it is emptied before and after each
// test. The destructor does this while the document still exists, since members are destroyed
// after its body has run.
class ArchesTest : public testing::Test
{
protected:
    ArchesTest()
    {
        Fixtures::AddTeeth(document, Fixtures::GeneratedTeeth(4000), Fixtures::TeethForm::SeparateTeeth);
        history.Clear();
        fromAbove.Scale(0.02f, 0.02f, 0.01f);
    }
    ~ArchesTest() override { history.Clear(); }

    // Both ends are set without history, so that an undo in a test meets the drags and not the
    // measuring.
    void Measure(uint32_t id, const Point& a, const Point& b)
    {
        Measurements::Measurement* pWidth = document.GetMeasurements().GetToothMeasurement(id);
        pWidth->SetPointNoHistory(0, {a, document.GetToothTypeFromIndex(id), 0});
        pWidth->SetPointNoHistory(1, {b, document.GetToothTypeFromIndex(id), 0});
    }
    void Measure(std::initializer_list<uint32_t> ids, float fWidth)
    {
        for (const uint32_t id : ids)
            Measure(id, {}, {fWidth, 0, 0});
    }
    /// From the patient's right to the left, so that a place on it is told by its x.
    Arch& MakeStraightArch()
    {
        Arch& arch = arches.archMaxilla;
        // The doubled point at x = 3 makes a piece of length zero, which a tooth lying from 1 to 7
        // has to span without a jump.
        arch.vShapes.emplace_back(L"straight",
                                  std::vector<Point>{{30, 0, 0}, {3, 0, 0}, {3, 0, 0}, {-30, 0, 0}});
        arch.data.position = {};
        return arch;
    }
    // The stop halfway gives each drag two moves, so a single undo that restores the start proves
    // they were joined into one step. A failed press leaves just this function; the calling test
    // goes on.
    void Drag(const Point& from, const Point& to)
    {
        Geometry::ViewMouse& mouse = document.GetMouse();
        ASSERT_TRUE(mouse.Press(Geometry::Project(from, fromAbove), fromAbove));
        mouse.Move(Geometry::Project((from + to) / 2, fromAbove), fromAbove);
        mouse.Move(Geometry::Project(to, fromAbove), fromAbove);
        mouse.Release();
    }

    Geometry::Geometry document{nullptr};
    CaseArches& arches = document.GetArches();
    History::HistoryStack& history = *History::HistoryStack::Instance();
    Math::Matrix fromAbove;
};

TEST_F(ArchesTest, OnAHalfCircleTeethLieAsChords)
{
    Arch& arch = arches.archMandible;
    Measure({16, 17, 18, 19, 20, 24}, 8);
    EXPECT_TRUE(arch.GetToothSegments().empty()) << "no shape";
    std::vector<Point> points;
    for (int i = 0; i <= 360; ++i)
        points.emplace_back(25 * std::cos(i * std::numbers::pi / 360),
                            -25 * std::sin(i * std::numbers::pi / 360), 0);
    arch.vShapes.emplace_back(L"round", points);

    // Widths run along the curve: 8 mm at radius 25 has the chord 50 * sin(0.16) = 7.966. A side
    // is 25 * pi / 2 = 39.27 mm long, so four teeth take 32 and a fifth would need 40.
    const ToothSegments segments = arch.GetToothSegments();
    EXPECT_EQ(segments.size(), 5u) << "the fifth of a side doesn't fit into 39 mm";
    for (const auto& [id, ends] : segments)
        EXPECT_NEAR(ends.first.Distance(ends.second), 7.97, 0.005);
    // The circle's lowest point is y = -25, and the arch's default position adds the other -20.
    // The first end of a segment is the one with the smaller x, so the midline is the second end
    // of 16 but the first of 24.
    EXPECT_AT(segments.at(16).second, 0, -45, 0);
    EXPECT_LT(segments.at(16).first.x, -7) << "31 is on the patient's left";
    EXPECT_AT(segments.at(24).first, 0, -45, 0);
}

TEST_F(ArchesTest, GapsAndShiftMoveTheRowAndAMissingToothLeavesNoRoom)
{
    Arch& arch = MakeStraightArch();
    Measure({0, 8, 9, 10}, 6.004f);
    document.GetMeasurements().GetToothMeasurement(9)->Disable(nullptr);
    arch.data.fMidlineShift = 1;
    arch.SetGap(9, 5);
    arch.SetGap(10, 0.5f);
    arch.SetGap(0, 2);
    arch.SetGap(16, 9);

    const ToothSegments segments = arch.GetToothSegments();
    // The shift puts the midline at -1. Tooth 8 takes 6.004 and the gap of 10 takes 0.5, which
    // gives -7.504; the disabled tooth 9 adds neither its width nor its gap of 5. On the other
    // side the gap of 2 starts tooth 0 at 1.
    EXPECT_AT(segments.at(10).second, -7.504f, 0, 0);
    EXPECT_AT(segments.at(0).first, 1, 0, 0);
    EXPECT_EQ(segments.size(), 3u);
    EXPECT_EQ(arch.GetParameter(16), 0);
    EXPECT_EQ(arch.GetToothName(7) + arch.GetToothName(16), L"18");
    Measure({9}, 0);
    // The exact sum is 18.012, so the total is rounded, while the row above is not: -7.5 would
    // miss its check by more than 2e-3.
    EXPECT_FLOAT_EQ(arch.GetTotalToothWidth(), 18);

    arch.data.rotation = {90, 0, 0};
    Math::Matrix frame;
    // The frame's origin is the middle of both ends, (1, 0, 2), and its x axis points to the
    // second end. Its z axis is the arch's, which the rotation has turned to (0, -1, 0).
    arch.GetToothFrame(frame, {1, 0, 0}, {1, 0, 4});
    EXPECT_AT(Point(1, 0, 0) * frame, 1, 0, 3);
    EXPECT_AT(Point(0, 0, 1) * frame, 1, -1, 2);
}

TEST_F(ArchesTest, EachDragOfAnArchFormIsOneStep)
{
    Arch& arch = MakeStraightArch();
    Measure({0, 8}, 8);
    document.bArchFormsShown = true;
    Drag({4, 0, 0}, {4, 5, 0});
    EXPECT_AT(arch.data.position, 0, 5, 0);
    EXPECT_EQ(arches.GetCurrentArch(), &arch);
    // One undo takes back both the move and the change of current arch.
    history.Undo();
    EXPECT_AT(arch.data.position, 0, 0, 0);
    EXPECT_EQ(arches.GetCurrentArch(), &arches.archMandible);

    // With teeth shown, the same press takes hold of tooth 0, lying from 0 to 8, and the drag
    // changes its gap instead of the arch's position.
    arch.data.bShowTeeth = true;
    Drag({4, 0, 0}, {7, 0, 0});
    EXPECT_NEAR(arch.GetParameter(0), 3, 1e-3);
    // Gaps stay between 0 and 10: this drag asks for 15, and the next one for 3 - 7 = -4.
    Drag({-4, 0, 0}, {-19, 0, 0});
    EXPECT_EQ(arch.GetParameter(8), 10);
    Drag({7, 0, 0}, {0, 0, 0});
    EXPECT_EQ(arch.GetParameter(0), 0);
    history.Undo();
    EXPECT_NEAR(arch.GetParameter(0), 3, 1e-3);

    // At this scale 0.14 is x = 7, the middle of tooth 0 with its gap of 3, and 0.02 is 1 mm off
    // the line.
    EXPECT_EQ(arch.Pick(0.14f, 0.02f, fromAbove), NothingPicked);
    arch.data.bLocked = true;
    EXPECT_EQ(arch.Pick(0.14f, 0, fromAbove), NothingPicked);
}

TEST_F(ArchesTest, ACurveComesFromTheMeasuredTeethAndIsDraggedInMirrorImage)
{
    ArchCurve& curve = arches.upperCurve;
    for (uint32_t i = 0; i < 4; ++i) {
        // One or two teeth a side yield no curve. Deriving is skipped at three, so the points
        // checked below come from four a side.
        EXPECT_TRUE(curve.data.vControlPoints.empty());
        const float x = 4 + 8 * i, y = 10 * i;
        Measure(i, {x - 1, y, 0}, {x + 1, y, 0});
        Measure(8 + i, {-x - 1, y, 0}, {-x + 1, y, 0});
        if (i != 2)
            curve.DeriveControlPoints();
    }
    const std::vector<Point>& points = curve.data.vControlPoints;
    ASSERT_EQ(points.size(), 5u);
    // Teeth 1, 2 and 3 have their middles at (12, 10), (20, 20) and (28, 30). Point 1 is halfway
    // between the first two of these; the end point goes past tooth 3 by 0.3 of the step (12, 15)
    // from point 1 to it.
    EXPECT_AT(points[0], 28 + 0.3f * 12, 30 + 0.3f * 15, 0);
    EXPECT_AT(points[1], 16, 15, 0);
    EXPECT_AT(points[2], 0, 0, 0);
    // Smooth and symmetric at the midline.
    const Polyline line = curve.GetCurve();
    // On straight pieces towards (16, 15) this place would already be 0.34 high, so the limit of
    // 0.05 rules out a kink.
    EXPECT_NEAR(line.GetPointAt(line.GetLength() / 2 + 0.5)->y, 0, 0.05);

    arches.bFiorelliDesign = arches.bFiorelliSecond = true;
    // The key state is shared by the process, so it must be released again below. With Shift held,
    // the point across the midline takes the mirrored place, while the middle point has no
    // partner.
    Utils::KeyboardModifiers::Instance().SetPressed(Qt::Key_Shift, true);
    Drag({16, 15, 0}, {18, 14, 0});
    Drag({0, 0, 0}, {1, 0, 0});
    Utils::KeyboardModifiers::Instance().SetPressed(Qt::Key_Shift, false);
    EXPECT_AT(points[3], -18, 14, 0);
    EXPECT_AT(points[2], 1, 0, 0);
    history.Undo();
    history.Undo();
    EXPECT_AT(points[3], -16, 15, 0);
}

TEST_F(ArchesTest, OnACurveStrippingShortensAToothAndOnlyTheLeftSideHasTheMidlineGap)
{
    ArchCurve& curve = arches.upperCurve;
    Measure({0, 1, 8}, 8);
    curve.data.vControlPoints = {{60, 0, 0}, {-60, 0, 0}};
    EXPECT_EQ(curve.GetCurve().GetPoints().size(), 24u);
    const uint32_t code = document.GetToothTypeFromIndex(0);
    curve.SetStripping(code, 2, -0.5f, nullptr);
    curve.SetStripping(code, 3, 9, nullptr);
    for (const uint32_t id : {0, 1, 8})
        curve.SetToothGap(id, 1, nullptr);
    const ToothSegments segments = curve.GetToothSegments();
    // Stripping makes tooth 0 just 7.5 long, and the 9 set for it adds nothing. Its midline gap is
    // not used, so tooth 1 starts at 7.5 + 1, whereas tooth 8 does keep its gap of 1.
    EXPECT_AT(segments.at(0).first, 0, 0, 0);
    EXPECT_AT(segments.at(1).first, 8.5f, 0, 0);
    EXPECT_AT(segments.at(8).second, -1, 0, 0);
    EXPECT_EQ(arches.GetStripping(code, 2), -0.5f);

    // Coinciding points have no direction between them, and the far one asks for a curve over a
    // million long; the result must stay finite and limited in size.
    curve.data.vControlPoints = {{1, 0, 0}, {1, 0, 0}, {1, 0, 0}, {1e6f, 1e6f, 0}};
    const Polyline wild = curve.GetCurve();
    EXPECT_LE(wild.GetPoints().size(), 20000u);
    EXPECT_TRUE(std::ranges::all_of(wild.GetPoints(), Math::IsFinite<float>));
}

TEST_F(ArchesTest, ADesignPlacesTeethFromTheFootOfTheFirstOnTheRight)
{
    FiorelliArch& design = arches.fiorelliArch;
    design.vUpperCurve = design.vLowerCurve = {{20, 0, 0}, {5, 0, 0}, {-20, 0, 0}};
    const std::vector<Point> right{{}, {},        {1, 2, 0},  {9, 2, 0}, {},
                                   {}, {9, 5, 0}, {9, 11, 0}, {0, 0, 0}, {9, 0, 0}};
    const std::vector<Point> left{{1, 2, 0}, {-4, 2, 0}, {-4, 5, 0}, {-4, 9, 0}};
    design.toothPairs = {right, left, right, left};
    ASSERT_TRUE(design.IsCalculated());

    auto pSet = std::make_unique<History::HistorySet>();
    // Gaps go by FDI number here: 13 is the empty third pair on the right, so its gap takes no
    // room, 14 is the fourth pair, and 18 has no pair.
    design.SetToothGap(13, 4, pSet.get());
    design.SetToothGap(14, 0.5f, pSet.get());
    design.SetToothGap(18, 9, pSet.get());
    design.SetStripping(document.GetToothTypeFromIndex(8), 1, -1, pSet.get());
    history.AddSet(std::move(pSet));
    const auto getPlaces = [&](FiorelliArch::Side side) {
        std::vector<float> places;
        for (const Point& p : design.GetToothSegments()[side])
            places.push_back(p.x);
        return places;
    };
    EXPECT_EQ(getPlaces(FiorelliArch::UpperRight), (std::vector<float>{0, 0, 1, 9, 0, 0, 9.5f, 15.5f}));
    // The first tooth is 5 long, less 1 of stripping, so it ends at -3 and the next closes up. The
    // lower jaw shows the same row unstripped.
    EXPECT_EQ(getPlaces(FiorelliArch::UpperLeft), (std::vector<float>{1, -3, -3, -7}));
    EXPECT_EQ(getPlaces(FiorelliArch::LowerLeft), (std::vector<float>{1, -4, -4, -8}));
    EXPECT_EQ(design.GetToothGap(18) + design.GetToothGap(256 + 14), 0);
    EXPECT_EQ(arches.GetStripping(document.GetToothTypeFromIndex(8), 1), -1);

    Math::Plane occlusal;
    design.GetOcclusalPlane(occlusal);
    EXPECT_NEAR(std::abs(occlusal.vNormal.z), 1, 1e-6);
    Math::Matrix frame;
    // Tooth 32 is the second pair on the lower left, from -4 to -8. Its frame sits at -6 with x
    // pointing to the left, so one unit along it is -7.
    EXPECT_AT(Point(1, 0, 0) *
                  design.GetBracketToothFrame(frame, 256 + 32, occlusal, design.GetToothSegments()),
              -7, 0, 0);
    EXPECT_TRUE(design.GetBracketToothFrame(frame, 17, occlusal, design.GetToothSegments()).IsIdentity());

    history.Undo();
    EXPECT_EQ(getPlaces(FiorelliArch::UpperLeft), getPlaces(FiorelliArch::LowerLeft));
}

using ShownArches = ShownStudy;

TEST_F(ShownArches, TheCurveRunsThroughTheTeethAndTheirMarkersArePicked)
{
    Fixtures::AddTeeth(document, Fixtures::GeneratedTeeth(20000), Fixtures::TeethForm::SeparateTeeth);
    for (uint32_t id = 16; id < 32; ++id) {
        const Brackets::ToothBracket* pRecord = document.GetBrackets().GetToothBracket(id);
        for (uint32_t nEnd = 0; pRecord && nEnd < 2; ++nEnd)
            document.GetMeasurements().GetToothMeasurement(id)->SetPointNoHistory(
                nEnd, {pRecord->GetSidePoint(nEnd), document.GetToothTypeFromIndex(id), 0});
    }
    Show<Components::OneViewWidget>(700, 600);
    // Red and blue may already be in the picture, so the curve is judged by the pixels it adds.
    const int nRedBefore = FindColour(Look(), Qt::red).nPixels,
              nBlueBefore = FindColour(Look(), Qt::blue).nPixels;

    CaseArches& arches = document.GetArches();
    arches.bFiorelliDesign = arches.bFiorelliFirst = true;
    EXPECT_GT(FindColour(Look(), Qt::red).nPixels, nRedBefore + 50);
    EXPECT_GT(FindColour(Look(), Qt::blue).nPixels, nBlueBefore + 50);
    EXPECT_EQ(arches.lowerCurve.GetToothSegments().size(), 14u);

    arches.archMandible.vShapes.emplace_back(L"own", arches.lowerCurve.GetCurve().GetPoints());
    arches.archMandible.data.position = {0, -7, 0};
    arches.archMandible.data.bShowTeeth = document.bArchFormsShown = true;
    if (const QString folder = qEnvironmentVariable("VELMORA_PICTURES"); !folder.isEmpty())
        Look().save(folder + "/arches.png");

    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.01f);
    const Brackets::ToothBracket& molar = *document.GetBrackets().GetToothBracket(21);
    // Picking works in view coordinates, so the marker goes through the same matrix that
    // PickBracket receives.
    const Point marker = (molar.GetSidePoint(2) + molar.GetSidePoint(3)) / 2 * view;
    EXPECT_EQ(arches.PickBracket(marker.x, marker.y, view), 21u);
    EXPECT_EQ(arches.PickBracket(0, 0, view), NothingPicked);
}

} // namespace
} // namespace Kiru::Arches
