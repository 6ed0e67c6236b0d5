/*
 * Runs the kinds of measurement through the tools and the mouse and compares values and texts with
 * results worked out by hand. Places are given in the world, while the points are stored relative
 * to the jaw they lie on, so that they follow it when it moves. A tool adds to the unfinished
 * measurement or begins a new one, and the history takes the points back one at a time. Later
 * tests cover cutting of jaws, the copy for the set-up model, dragging, and areas on a surface.
 */
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/measurements/kinds/linemeasurements.h"
#include "kiru/measurements/kinds/planemeasurements.h"
#include "kiru/measurements/kinds/referencepointmeasurement.h"
#include "kiru/measurements/kinds/segmentmeasurement.h"
#include "kiru/utils/stringutils.h"
#include "tests/measurements/measuredcase.h"

namespace Kiru::Measurements
{
namespace
{

using Math::Point;
using StringUtils::NumberToWString;

// Counts on from 7, so the order matters: Segment is 8 and Horizontal is 14. The values go to
// SetTool as they are and must agree with the document's numbers for its tools.
enum : uint32_t { Distance = 7, Segment, Area, Angle, ToPlane, Sagittal, Frontal, Horizontal };

struct KindsTest : MeasuredCase {
    KindsTest() { AddPlacedJaws(); }
};

TEST_F(KindsTest, EachToolMeasuresInTheWorldAndIsUndonePointByPoint)
{
    // This plane, y = 2, is the one that the point to plane case measures against: from y = -3 the
    // distance is 5.
    Pick(Frontal, {{0, 2, 0}});
    const struct {
        uint32_t nTool;
        std::vector<Point> places;
        float fValue;
        std::wstring rest;
    } Cases[] = {
        {Distance, {{1, 2, 3}, {4, 6, 15}}, 13, L" mm. Point to point"},
        {Segment, {{0, 0, 0}, {3, 0, 0}, {3, 4, 0}}, 7, L" mm. Segment"},
        {Angle, {{5, 0, 1}, {0, 0, 1}, {3, 3, 1}}, 45, L" deg. Angle"},
        {Angle, {{5, 0, 1}, {0, 0, 1}, {-3, 0, 1}}, 180, L" deg. Angle"},
        {ToPlane, {{7, -3, 9}}, 5, L" mm. Point to plane"},
        {Geometry::OverjetTool, {{90, 0, 0}, {1, 2, 3}, {4, 4.5f, 7}}, 2.5f, L" mm. Overjet"},
        {Geometry::OverbiteTool, {{90, 0, 0}, {1, 2, 3}, {4, 4.5f, 7}}, 4, L" mm. Overbite"},
    };
    for (const auto& [nTool, places, fValue, rest] : Cases) {
        SCOPED_TRACE(nTool);
        const size_t nBefore = measurements.vMeasurements.size();
        // One call for each place, so that each point becomes a step of its own.
        for (const Point& place : places)
            Pick(nTool, {place});
        ASSERT_EQ(measurements.vMeasurements.size(), nBefore + 1);
        EXPECT_NEAR(GetLast().GetValue(), fValue, 1e-3);
        EXPECT_EQ(GetLast().GetText(), NumberToWString(fValue, 2) + rest);
        EXPECT_TRUE(GetLast().IsComplete());

        for (size_t i = 0; i < places.size(); ++i) {
            // Checked before the Undo: the measurement has to survive until its first point is
            // taken back too.
            EXPECT_EQ(measurements.vMeasurements.size(), nBefore + 1);
            history.Undo();
        }
        EXPECT_EQ(measurements.vMeasurements.size(), nBefore);
        // When the measurement vanishes, the one before it becomes current again, or index 0 if
        // the list is empty.
        EXPECT_EQ(measurements.state.nCurrentMeasurement, nBefore ? nBefore - 1 : 0);
        for (size_t i = 0; i < places.size(); ++i)
            history.Redo();
        EXPECT_NEAR(GetLast().GetValue(), fValue, 1e-3);
    }
}

TEST_F(KindsTest, AReferencePlaneProjectsOnlyOnceItIsComplete)
{
    Pick(Segment, {{0, 0, 0}, {3, 0, 0}, {3, 4, 0}});
    Pick(Angle, {{5, 0, 5}, {0, 0, 0}, {1, 1, 0}});
    // Two of three points do not make a plane, so the flag set on it below has no effect yet and
    // the values are those in space: 3 + 4 = 7, and 60 degrees from the cosine 5 / (sqrt(50) *
    // sqrt(2)) = 0.5.
    Pick(Horizontal, {{2, 0, 0}, {2, 5, 0}});
    measurements.vCustomPlanes[0]->data.referenceFlags[0] = true;
    EXPECT_NEAR(measurements.vMeasurements[0]->GetValue(), 7, 1e-4);
    EXPECT_NEAR(measurements.vMeasurements[1]->GetValue(), 60, 1e-3);
    Pick(ToPlane, {{9, 1, 1}});
    // A distance to an unfinished plane is 0.
    EXPECT_EQ(GetLast().GetValue(), 0);

    // The third point finishes the same plane, x = 2, and the older measurements change with it.
    // Without x the segment keeps just its 4 along y, the legs of the angle become (0, 0, 5) and
    // (0, 1, 0), and the point at x = 9 is 7 away.
    Pick(Horizontal, {{2, 0, 7}});
    EXPECT_EQ(measurements.vCustomPlanes.size(), 1u);
    EXPECT_NEAR(measurements.vMeasurements[0]->GetValue(), 4, 1e-4);
    EXPECT_NEAR(measurements.vMeasurements[1]->GetValue(), 90, 1e-3);
    EXPECT_NEAR(GetLast().GetValue(), 7, 1e-4);
}

TEST_F(KindsTest, APlaneThatHasLeftTheCaseStaysWhereItWas)
{
    document.bMeasurementsShown = true;
    document.SetTool(ToPlane);
    // Without a plane to measure to, the tool takes no point.
    EXPECT_FALSE(document.AddGeometryPoint(On(Upper, {1, 1, 1})));
    Pick(Horizontal, {{0, 0, 0}, {1, 0, 0}, {0, 1, 0}});
    const auto pBetween = Utils::MakeRef<PlaneToPlaneMeasurement>(&document);
    EXPECT_EQ(pBetween->GetValue(), 0);
    pBetween->planes[0].pPlane = measurements.vCustomPlanes[0];
    // Each plane passes through (0, 0, 3) and is compared with z = 0. In the first case the points
    // run the other way round, yet the angle is 0 and not 180, because the direction of a normal
    // does not count.
    const struct {
        Point second, third;
        float fAngle;
    } Cases[] = {{{0, 1, 3}, {1, 0, 3}, 0}, {{1, 0, 3}, {0, 0, 9}, 90}, {{1, 0, 3}, {0, -1, 4}, 45}};
    for (const auto& [second, third, fAngle] : Cases) {
        Pick(Horizontal, {{0, 0, 3}, second, third});
        pBetween->planes[1].pPlane = measurements.vCustomPlanes.back();
        EXPECT_NEAR(pBetween->GetValue(), fAngle, 0.001);
        EXPECT_GE(pBetween->GetValue(), 0);
    }
    // pBetween holds its planes itself. With the list and the history emptied it still has to
    // answer, and turning the jaw must not alter the 45 degrees.
    measurements.vCustomPlanes.clear();
    history.Clear();
    document.GetGeometryObjectOfType(Upper)->parameters.matrix.RotateX(30);
    EXPECT_NEAR(pBetween->GetValue(), 45, 0.001);
}

TEST_F(KindsTest, DistancesFromLines)
{
    const struct {
        Point a, b, point;
        float fFromAbove, fInSpace;
    } Cases[] = {{{0, 0, 0}, {10, 0, 0}, {4, 3, 4}, 3, 5},
                 {{0, 0, 0}, {10, 0, 0}, {4, 0, 5}, 0, 5},
                 {{0, 0, 0}, {10, 0, 0}, {4, 0, 0}, 0, 0}};
    Get(53).AddPoint(On(Upper, {1, 1, 1}));
    // Get(53) measures to the line through the points of Get(49), which has none yet, so the value
    // is 0.
    EXPECT_EQ(Get(53).GetValue(), 0);
    for (const auto& [a, b, point, fFromAbove, fInSpace] : Cases) {
        Get(49).AddPoint(On(Upper, a));
        Get(49).AddPoint(On(Lower, b));
        Get(53).AddPoint(On(Lower, point));
        // Seen from above, z does not count: the point (4, 3, 4) is 3 away from the x axis, while
        // in space it is 5, from 3 and 4. The point (1, 1, 1) given before the loop has been
        // replaced by the new one.
        EXPECT_NEAR(Get(53).GetValue(), fFromAbove, 1e-4);

        // Emptied here so that CanUndo below tells about Get(111) alone, whose points leave no
        // step.
        history.Clear();
        for (const Point& place : {a, b, point})
            Get(111).AddPoint(On(Lower, place));
        EXPECT_NEAR(Get(111).GetValue(), fInSpace, 1e-4);
        EXPECT_FALSE(history.CanUndo());
    }
}

TEST_F(KindsTest, AReferencePointTellsHowFarItsObjectHasMoved)
{
    Math::Matrix& placement = document.GetGeometryObjectOfType(Upper)->parameters.matrix;
    // The old placement is replaced by a plain shift, so the expected offsets are the shift
    // itself.
    placement.SetIdentity();
    placement.Translate(1, 2, 3);
    Pick(Geometry::ReferencePointTool, {{11, 22, 33}});
    const auto line = [](const wchar_t* axis, float fPlace, float fWay) {
        return axis + NumberToWString(fPlace, 2) + L" (offset:" + NumberToWString(fWay, 2) + L")";
    };
    // The text uses other axes than the world: X is -x, Y is z and Z is -y. So (11, 22, 33) reads
    // -11, 33, -22, and the shift (1, 2, 3) reads -1, 3, -2.
    EXPECT_EQ(GetLast().GetText(),
              L"Reference point" + line(L"\nX:", -11, -1) + line(L"\nY:", 33, 3) + line(L"\nZ:", -22, -2));
}

TEST_F(KindsTest, TheGridAddsItsPlanesToTheTexts)
{
    Pick(Angle, {{5, 0, 5}, {0, 0, 0}, {1, 1, 0}});
    Pick(Geometry::GuideLineTool, {{0, 0, 0}, {std::sqrt(3.0f), 1, 0}});
    const GuideLine& guide = *measurements.vGuideLines[0];
    EXPECT_EQ(guide.GetText(), L"Guide");

    Geometry::Grid& grid = *document.pGrid;
    // Without rotation the planes of the grid lie along the axes of the world, which the expected
    // angles rely on.
    std::ranges::fill(grid.fRotation, 0.0f);
    grid.bFirstPlane = grid.bThirdPlane = document.bGridShown = true;
    // A hidden plane adds no line to the text, so just XY and ZX are expected.
    grid.bSecondPlane = false;
    const auto lines = [](float xy, float zx) {
        return L"\n XY: " + NumberToWString(xy, 2) + L" deg.\n ZX: " + NumberToWString(zx, 2) + L" deg.";
    };
    // The guide runs along (sqrt(3), 1, 0): in XY that is 30 degrees from x, and in ZX it lies on
    // the axis itself.
    EXPECT_EQ(guide.GetText(), L"Guide" + lines(30, 0));
    // Projected on XY the legs are (5, 0) and (1, 1), and on ZX they are (5, 5) and (1, 0), given
    // as x and z. Both enclose 45 degrees.
    EXPECT_EQ(GetLast().GetText(), NumberToWString(60, 2) + L" deg. Angle" + lines(45, 45));
}

TEST_F(KindsTest, AChangeOfToolEndsWhatWasBegun)
{
    // The fourth point does not open a second overjet but moves the end of the first, so the value
    // is 2 and not 1.
    Pick(Geometry::OverjetTool, {{90, 0, 0}, {0, 0, 0}, {0, 1, 0}, {0, 2, 0}});
    EXPECT_NEAR(GetLast().GetValue(), 2, 1e-4);
    Pick(Geometry::OverbiteTool, {{90, 0, 0}});
    Pick(Segment, {{0, 0, 0}, {1, 0, 0}});
    Pick(Angle, {{0, 0, 0}});
    Pick(Segment, {{5, 0, 0}});
    // One overjet, one overbite, a segment, an angle and another segment. A segment can take more
    // points without limit, so the change of tool is what ends it, and (5, 0, 0) begins a new one.
    EXPECT_EQ(measurements.vMeasurements.size(), 5u);
    // One that only lacks points is taken up again.
    Pick(Angle, {{1, 0, 0}, {1, 1, 0}});
    EXPECT_NEAR(measurements.vMeasurements[3]->GetValue(), 90, 1e-3);
}

TEST_F(KindsTest, TheFirstPointOfAnOverbiteCutsTheJawsWhereItLies)
{
    // Kept to show that Undo puts back the very same object and not a copy.
    const Geometry::GeometryObject* pWhole = document.GetGeometryObjectOfType(Upper);
    Pick(Geometry::OverbiteTool, {{1, -4, 20}});
    for (const uint32_t code : {Upper, Lower}) {
        const Geometry::GeometryObject* pHalf = document.GetGeometryObjectOfType(code);
        Math::Matrix world;
        const Math::BoundingBox box = pHalf->CalculateTransformedBoundBox(pHalf->GetWorldMatrix(world));
        // The cut is at x = 1, the x of the picked point, so the half that remains ends there with
        // either its lower or its upper side.
        EXPECT_NEAR(std::min(std::abs(box.ptMin.x - 1), std::abs(box.ptMax.x - 1)), 0, 1e-3);
    }
    EXPECT_LT(GetPlace(GetLast(), 0).Distance({1, -4, 20}), 1e-4);
    // The cut and the point are one step, so a single Undo restores the jaw and removes the
    // measurement.
    history.Undo();
    EXPECT_EQ(document.GetGeometryObjectOfType(Upper), pWhole);
    EXPECT_TRUE(measurements.vMeasurements.empty());
}

TEST_F(KindsTest, PointsGoWithTheirJawsAndNoOthers)
{
    Pick(Distance, {{1, 2, 3}, {4, 5, 6}});
    Pick(Geometry::GuideLineTool, {{1, 2, 3}});
    Pick(Sagittal, {{4, 5, 6}});
    // This point is bound to no jaw and must stay in place when a jaw is moved.
    measurements.AddAngleMeasurement({{7, 8, 9}, Nowhere, 0});
    Get(3).AddPoint(On(Upper, {1, 2, 3}));
    // Taken before the shift. The guide line is checked by its stored position, which has to move
    // by the same 10 along z.
    const Point local = On(Upper, {1, 2, 3}).ptPosition;

    Math::Matrix shift;
    shift.Translate(0, 0, 10);
    // Moves the upper jaw and leaves the lower one. The first point of the distance lies on the
    // upper jaw and goes along, the second stays.
    document.ApplyTransform(true, false, shift);
    EXPECT_LT(GetPlace(*measurements.vMeasurements[0], 0).Distance({1, 2, 13}), 1e-4);
    EXPECT_LT(GetPlace(*measurements.vMeasurements[0], 1).Distance({4, 5, 6}), 1e-4);
    EXPECT_LT(GetPlace(Get(3), 0).Distance({1, 2, 13}), 1e-4);
    EXPECT_LT(measurements.vGuideLines[0]->data.points[0].point.ptPosition.Distance(local + Point(0, 0, 10)),
              1e-4);
    EXPECT_EQ(GetPlace(GetLast(), 0), Point(7, 8, 9));
    history.Undo();
    EXPECT_LT(GetPlace(Get(3), 0).Distance({1, 2, 3}), 1e-4);

    Fixtures::AddSurface(document, Fixtures::OpenCone(), 14 << 8);
    // The call does not treat the points alike: that of Get(3) goes to the surface added above,
    // the one of the distance to 0x700, while the custom plane still carries 0x10700 and the free
    // point stays free.
    measurements.RemapMeasurementObjects(0x10700, 0x700, nullptr);
    EXPECT_EQ(Get(3).data.points[0].point.nObjectId, 14u << 8);
    EXPECT_EQ(measurements.vMeasurements[0]->data.points[0].point.nObjectId, 0x700u);
    EXPECT_EQ(measurements.vCustomPlanes[0]->data.points[0].nObjectId, 0x10700u);
    EXPECT_EQ(GetLast().data.points[0].point.nObjectId, Nowhere);
}

TEST_F(KindsTest, TheSetUpModelHasMeasurementsAndPlanesOfItsOwn)
{
    Pick(Sagittal, {{1, 0, 0}});
    Pick(ToPlane, {{4, 0, 0}});
    Pick(Angle, {{5, 0, 1}, {0, 0, 1}, {3, 3, 1}});
    Geometry::Geometry& setup = *study.GetSetupGeometry(true);
    // History and document are emptied so that the copies must manage without their originals.
    history.Clear();
    document.ClearContent();

    const CaseMeasurements& copies = setup.GetMeasurements();
    EXPECT_NEAR(copies.vMeasurements[1]->GetValue(), 45, 1e-3);
    EXPECT_NEAR(copies.vMeasurements[0]->GetValue(), 3, 1e-4);
    // Moves the copied plane from x = 1 to x = -1. The copied distance from x = 4 grows from 3 to
    // 5, so it refers to the copied plane and not to the old one.
    copies.vCustomPlanes[0]->SetPointNoHistory(0, {{-1, 0, 0}, Nowhere, 0});
    EXPECT_NEAR(copies.vMeasurements[0]->GetValue(), 5, 1e-4);
}

/// Seen from below, 100 mm across.
Math::Matrix GetView()
{
    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.001f);
    return view;
}

TEST_F(MeasuredCase, APointIsDraggedOverTheSurfaceInOneStep)
{
    Fixtures::AddSurface(document, Fixtures::Box({-20, -20, 0}, {20, 20, 5}), Upper);
    Fixtures::AddSurface(document, Fixtures::Box({-20, -20, 9}, {20, 20, 10}), Lower);
    Pick(Distance, {{0, 0, 0}, {3, 0, 0}});
    Geometry::ViewMouse& mouse = document.GetMouse();
    // The point at x = 3 appears at 0.06. A press is caught 0.009 beside it but not 0.011, so the
    // reach is about 0.01, or half a millimetre.
    EXPECT_FALSE(mouse.Press({0.06f, 0.011f, 0}, GetView()));
    ASSERT_TRUE(mouse.Press({0.06f, 0.009f, 0}, GetView()));
    // These are x = 5, 10 and 45 on the model. The last misses the box, which ends at 20, so the
    // point stays at 10.
    for (const float x : {0.1f, 0.2f, 0.9f})
        mouse.Move({x, 0, 0}, GetView());
    mouse.Release();
    EXPECT_NEAR(GetLast().GetValue(), 10, 1e-4);
    history.Undo();
    EXPECT_NEAR(GetLast().GetValue(), 3, 1e-4);
}

TEST_F(MeasuredCase, AGuideInFrontOfTheModelTakesTheClick)
{
    Fixtures::AddSurface(document, Fixtures::Box({-20, -20, 0}, {20, 20, 5}), Upper);
    measurements.AddGuideLine({{0, 0, 0}, Upper, 0});
    // The guide descends from the surface towards the viewer and goes on beyond this point: at x =
    // 8 it has reached z = -6. At x = -8 it would be at z = 6, inside or behind the box.
    measurements.AddGuideLine({{4, 0, -3}, Upper, 0});
    // Without places this just chooses the tool that the right click is to feed.
    Pick(Distance, {});
    Geometry::ViewMouse& mouse = document.GetMouse();
    // Behind the surface, beside the line, and beyond its end.
    for (const Point& place : {Point(-0.16f, 0, 0), Point(0.16f, 0.021f, 0), Point(0.9f, 0, 0)})
        EXPECT_FALSE(mouse.RightClick(place, GetView()));
    ASSERT_TRUE(mouse.RightClick({0.16f, 0.01f, 0}, GetView()));
    EXPECT_LT(GetPlace(GetLast(), 0).Distance({8, 0, -6}), 1e-3);
    // A point taken from the guide is bound to no jaw.
    EXPECT_EQ(GetLast().data.points[0].point.nObjectId, Nowhere);
}

struct AreaTest : MeasuredCase {
    float Measure(std::vector<Point> chain)
    {
        // Leaving the tool and coming back ends the chain before, so each call measures a chain of
        // its own.
        document.SetTool(Geometry::NoTool);
        document.SetTool(Area);
        for (const Point& place : chain)
            measurements.AddSegmentAreaMeasurement(On(Upper, place));
        return GetLast().GetValue();
    }
};

TEST_F(AreaTest, OnlyTheNearSideInsideTheChainCounts)
{
    // A second body lies behind the first.
    constexpr float Radius = 40;
    // The box is part of the same surface. The turn by 90 degrees below brings it from x = -90 to
    // y = -90, behind the sphere as seen from positive y, where its faces must not be added to the
    // square's.
    const auto surface = Join(Fixtures::Sphere({}, Radius, 60000), Fixtures::Box({-90, -9, -9}, {-80, 9, 9}));
    Fixtures::AddSurface(document, surface, Upper)->parameters.matrix.RotateZ(90);
    const auto onSphere = [](float x, float z) {
        return Point(x, std::sqrt(Radius * Radius - x * x - z * z), z);
    };
    std::vector<Point> square{onSphere(-5, -5), onSphere(5, -5), onSphere(5, 5), onSphere(-5, 5)};
    EXPECT_EQ(Measure(square), 0) << "nothing is selected";

    document.SelectGeometryObject(Upper);
    // The chain spans 10 by 10 in x and z, and the curvature of the sphere adds about half a per
    // cent. Reversing the chain must not change the sign or choose the outside.
    EXPECT_NEAR(Measure(square), 100.5, 0.3);
    std::ranges::reverse(square);
    EXPECT_NEAR(Measure(square), 100.5, 0.3);
    EXPECT_EQ(GetLast().GetUnit(), L"mm^2");
    // An L, a chain that surrounds nothing, and a square on two large faces.
    EXPECT_NEAR(Measure({onSphere(-5, -5), onSphere(5, -5), onSphere(5, 0), onSphere(0, 0), onSphere(0, 5),
                         onSphere(-5, 5)}),
                75.4, 0.3);
    EXPECT_EQ(Measure({square[0], square[1], square[0]}), 0);
    // The face of the box is far larger than the 4 by 4 square, so faces have to be cut at the
    // chain and not counted whole.
    EXPECT_NEAR(Measure({{-2, -90, -2}, {2, -90, -2}, {2, -90, 2}, {-2, -90, 2}}), 16, 0.01);
}

TEST_F(AreaTest, ASquareOnARealIncisor)
{
    const Fixtures::Dentition teeth = Fixtures::RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    Fixtures::AddSurface(document, teeth.upper.surface, Upper);
    document.SelectGeometryObject(Upper);
    const auto all = GetToothPoints(teeth.upper);
    const Point centre = std::ranges::find(all, 11, &Fixtures::ToothPoints::nNumber)->centre;
    Math::Matrix front;
    // Turns the view so that x and z of the world lie in the picture and the line of sight runs
    // along y, towards the front of the tooth.
    front.RotateX(90);
    std::vector<Point> square;
    for (const Point& corner : {Point(-2, 0, -2), Point(2, 0, -2), Point(2, 0, 2), Point(-2, 0, 2)}) {
        // The corners float beside the tooth, so they are only used to aim: the picked place on
        // the enamel goes into the chain.
        const Point seen = (centre + corner) * front;
        Math::GeometryObjectPoint hit;
        ASSERT_TRUE(document.PickSurface(seen.x, seen.y, front, hit));
        square.push_back(hit.ptPosition);
    }
    const float fArea = Measure(square);
    // Seen from the front the square measures 4 by 4, and a curved surface can only be larger than
    // these 16.
    EXPECT_GT(fArea, 16);
    EXPECT_LT(fArea, 20);
    std::ranges::reverse(square);
    EXPECT_NEAR(Measure(square), fArea, 0.01);
}

} // namespace
} // namespace Kiru::Measurements
