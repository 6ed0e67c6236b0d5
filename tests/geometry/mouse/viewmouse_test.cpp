/*
 * Tests the mouse in a view: selecting by click, dragging handles and teeth, the wheel, the brush,
 * contours and picked points. Two spheres stand for the jaws, and the places in the fixture are
 * view coordinates. In this front view one unit is 50 in the world, x runs against the world's x
 * and y follows its z, so a drag by (0.1, 0.2) moves a thing by (-5, 0, 10). Press takes what lies
 * under the mouse, Move and Wheel act on it, and Release ends the drag.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/mouse/selection.h"
#include "tests/geometry/scene/heldcase.h"

using namespace Kiru;
using namespace Kiru::Geometry;
using Math::GeometryObjectPoint;
using Math::Point;
using Math::Vector;

namespace
{

constexpr int UpperJaw = 0;
constexpr int LowerJaw = 0x10000;
constexpr int Tooth31 = LowerJaw + (31 << 8);

class ViewMouseTest : public HeldCase
{
protected:
    /// One above the other, with many faces on their fronts.
    ViewMouseTest()
    {
        pUpper = Add(UpperJaw, Fixtures::Sphere({0, 0, 25}, 15, 20000));
        pLower = Add(LowerJaw, Fixtures::Sphere({0, 0, -25}, 15, 20000));
    }

    /// As a view does for a right click.
    bool Pick(const Point& place)
    {
        // The surface has to be asked first, because it fills in the hit that the document is then
        // given. Beside the jaws there is no hit and nothing is added.
        GeometryObjectPoint hit;
        return document.PickSurface(place.x, place.y, view, hit) && document.AddGeometryPoint(hit, view);
    }

    GeometryObject* pUpper;
    GeometryObject* pLower;
    const Point onUpper{0.1f, 0.45f, 0};
    const Point onLower{0.1f, -0.45f, 0};
    const Point beside{0.9f, 0, 0};
};

} // namespace

TEST_F(ViewMouseTest, AClickSelectsWhatIsSeenThere)
{
    mouse.Click(onLower, view);
    EXPECT_EQ(document.GetSelectedObject(), pLower);
    mouse.Click(onUpper, view);
    EXPECT_EQ(document.GetSelectedObject(), pUpper);
    // Selecting is a step too, so the undo goes back to the jaw of the click before.
    history.Undo();
    EXPECT_EQ(document.GetSelectedObject(), pLower);
    mouse.Click(beside, view);
    EXPECT_EQ(document.GetSelectedMoveable(), nullptr);
    mouse.Click(beside, view);

    document.SetVisibleJaws(true, false);
    mouse.Click(onLower, view);
    EXPECT_EQ(document.GetSelectedMoveable(), nullptr) << "this view doesn't show it";
    document.SetVisibleJaws(true, true);
    pLower->parameters.colour.a = 0;
    mouse.Click(onLower, view);
    EXPECT_EQ(document.GetSelectedMoveable(), nullptr) << "nor can it be seen";
}

TEST_F(ViewMouseTest, OnlyWhatCanMoveHasHandles)
{
    const Vector toShaft(0.2f, 0, 0);
    const auto canTake = [&](const GeometryObject* pObject) {
        // The release comes even after a refused press, so that one check leaves nothing held for
        // the next.
        const bool bTaken = mouse.Press(See(pObject->GetPivot()) + toShaft, view);
        mouse.Release();
        return bTaken;
    };
    Select(UpperJaw);
    EXPECT_FALSE(canTake(pUpper)) << "all else is placed against it";
    Select(LowerJaw);
    EXPECT_TRUE(canTake(pLower));
    document.parameters.nTool = ObjectPointTool;
    EXPECT_FALSE(canTake(pLower)) << "the tool needs the mouse";
    document.parameters.nTool = NoTool;
    pLower->SetManipulatorShown(false);
    EXPECT_FALSE(canTake(pLower));
}

TEST_F(ViewMouseTest, UndoInTheMiddleOfADragBeginsANewStep)
{
    Select(LowerJaw);
    const Point onShaft = See(pLower->GetPivot()) + Vector(0.2f, 0, 0);
    ASSERT_TRUE(mouse.Press(onShaft, view));
    mouse.Move(onShaft + Vector(0.1f, 0, 0), view);
    mouse.Move(onShaft + Vector(0.2f, 0, 0), view);
    history.Undo();
    EXPECT_TRUE(pLower->parameters.matrix.IsIdentity());
    // The drag goes on from the last mouse position at 0.2 and not from where it began: 0.1 more
    // is 5, not the 15 of the whole way. This part is a step of its own, which the second undo
    // takes back.
    mouse.Move(onShaft + Vector(0.3f, 0, 0), view);
    mouse.Release();
    EXPECT_TRUE(PlaceOf(*pLower).IsNear({-5, 0, 0}, 1e-3));
    EXPECT_FALSE(pLower->IsManipulating());
    history.Undo();
    EXPECT_TRUE(pLower->parameters.matrix.IsIdentity());
}

TEST_F(ViewMouseTest, TheWheelMovesWhatIsHeld)
{
    EXPECT_FALSE(mouse.Wheel(120));
    Select(LowerJaw);
    const Point centre = See(pLower->GetPivot());
    mouse.Press(centre + Vector(0.2f, 0, 0), view);
    // One notch on a held shaft moves the jaw by 0.6 along it. With nothing held, as at the start,
    // the wheel is refused.
    EXPECT_TRUE(mouse.Wheel(120));
    mouse.Release();
    EXPECT_TRUE(PlaceOf(*pLower).IsNear({-0.6f, 0, 0}, 1e-4));
    // 0.283 aside and 0.283 up is 0.4 from the middle at 45 degrees, on the ring and away from the
    // shafts. There a notch turns the jaw by 6 degrees instead.
    mouse.Press(centre + Vector(0.283f, 0.283f, 0), view);
    EXPECT_TRUE(mouse.Wheel(120));
    mouse.Release();
    float angles[3];
    pLower->parameters.matrix.GetEulerAngles(angles);
    EXPECT_NEAR(std::abs(angles[1]), 6, 1e-3);
}

TEST_F(ViewMouseTest, ANotchOfTheWheelIsOneUndoStepForAWholeGroup)
{
    GeometryObject* pOther = Add(LowerJaw + 1, Fixtures::Sphere({0, 0, -25}, 5, 200));
    pLower->CalculateAxes();
    pOther->CalculateAxes();
    document.CreateSelectionGroup(pLower, pOther);
    // The handle taken is the group's, so both members move by the same 0.6, and one undo must put
    // both back.
    ASSERT_TRUE(mouse.Press(See(document.GetSelectedGroup()->GetPivot()) + Vector(0.2f, 0, 0), view));
    mouse.Wheel(120);
    mouse.Release();
    EXPECT_TRUE(PlaceOf(*pOther).IsNear({-0.6f, 0, 0}, 1e-4));
    history.Undo();
    EXPECT_EQ(pLower->parameters.matrix, Math::Matrix());
    EXPECT_EQ(pOther->parameters.matrix, Math::Matrix());
}

TEST_F(ViewMouseTest, UndoDoesNotBringBackAKeyThatWasLetGo)
{
    Select(LowerJaw);
    Hold({Qt::Key_Control});
    // The step is recorded while Control is down and undone when it is up. The mouse has to go by
    // the keys as they are now and find the shaft.
    document.RecordParameters(nullptr);
    Hold({});
    history.Undo();
    EXPECT_TRUE(mouse.Hover(See(pLower->GetPivot()) + Vector(0.2f, 0, 0), view));
}

TEST_F(ViewMouseTest, AToothThatIsRunIntoIsMarkedWhenThatIsAskedFor)
{
    Add(Tooth31, Fixtures::Box({-4, -30, -4}, {4, -25, 4}));
    // The neighbour ends at x = -8, 4 away from the tooth. The drag below goes 5 to that side, so
    // the two boxes overlap by 1.
    GeometryObject* pNext = Add(Tooth31 + 0x100, Fixtures::Box({-16, -29, -3}, {-8, -26, 3}));
    const Colour own = pNext->parameters.colour = {1, 0.9f, 0.8f, 1};
    document.SetSegmentationStage(5, nullptr);
    document.idTriple = {1000, 1000, 0};
    Select(Tooth31);
    Hold({Qt::Key_Control});
    // The round without detection goes first, while the neighbour still has its own colour. The
    // undo puts the tooth back, so both rounds make the same move.
    for (const bool bAsked : {false, true}) {
        document.GetBrackets().bCollisionDetection = bAsked;
        ASSERT_TRUE(Drag({}, {0.1f, 0, 0}));
        EXPECT_EQ(pNext->parameters.colour.g, bAsked ? 0 : own.g);
        history.Undo();
    }
}

TEST_F(ViewMouseTest, AToothGoesWithTheMouseWhileAKeyIsHeld)
{
    GeometryObject* pTooth = Add(Tooth31, Fixtures::Box({-4, -30, -4}, {4, -25, 4}));
    document.SetSegmentationStage(5, nullptr);
    document.idTriple = {1000, 1000, 0};
    Select(Tooth31);
    pTooth->CalculateAxes();
    EXPECT_FALSE(Drag({}, {0.1f, 0, 0}));

    Hold({Qt::Key_Control});
    EXPECT_TRUE(Drag({}, {0.1f, 0.2f, 0}));
    EXPECT_TRUE(PlaceOf(*pTooth).IsNear({-5, 0, 10}, 1e-3));
    // The whole drag is one step: after this undo nothing is left in the history.
    history.Undo();
    EXPECT_TRUE(pTooth->parameters.matrix.IsIdentity());
    EXPECT_FALSE(history.CanUndo());

    Hold({Qt::Key_Shift});
    mouse.Press({}, view);
    // The middle of the tooth is at y = -27.5. When it turns, the point at y = -40, nearer to the
    // viewer, goes right with the mouse, and the one at y = -10 behind it goes left. The readout
    // lasts until the release.
    mouse.Move({0.02f, 0, 0}, view);
    EXPECT_EQ(document.parameters.nReadoutMode, uint32_t(TurnReadout));
    mouse.Release();
    EXPECT_GT(See(PlaceOf(*pTooth, {0, -40, 0})).x, 0) << "the near side follows";
    EXPECT_LT(See(PlaceOf(*pTooth, {0, -10, 0})).x, 0);
    EXPECT_EQ(document.parameters.nReadoutMode, uint32_t(NoReadout));

    // Shift is still held, but the drag has to begin on the tooth, and this one begins on the
    // upper jaw.
    EXPECT_FALSE(Drag(onUpper, onLower)) << "it isn't there";
}

TEST_F(ViewMouseTest, AStrokeOfTheBrushHasNoGaps)
{
    Selection& brush = *document.GetSelection();
    brush.EnableBrush();
    brush.SetBrushType(SphereBrush);
    brush.SetBrushRadius(1);
    // The stroke is 12.5 long in the world and the radius is 1, so dabs at its two ends alone
    // would leave the middle unmarked. The eleven places looked at are 1.25 apart.
    const Point end = onLower - Vector(0.25f, 0, 0);
    EXPECT_FALSE(Drag(beside, onLower)) << "beside the jaws the view turns";
    EXPECT_TRUE(Drag(onLower, end, 1));
    for (int i = 0; i <= 10; ++i) {
        GeometryObjectPoint hit;
        ASSERT_TRUE(document.PickSurface(onLower.x - 0.025f * static_cast<float>(i), onLower.y, view, hit));
        EXPECT_TRUE(pLower->vecFaces[hit.nFaceIndex].nFlags & FaceSelected) << i;
    }

    const size_t nMarked = pLower->GetMarkedFaces().size();
    // With Control the stroke on the upper jaw leaves the lower jaw's marks alone; without it the
    // same stroke clears them.
    Hold({Qt::Key_Control});
    brush.UpdateBrushModeFromKeyboard();
    Drag(onUpper, onUpper);
    EXPECT_EQ(pLower->GetMarkedFaces().size(), nMarked);
    Hold({});
    brush.UpdateBrushModeFromKeyboard();
    Drag(onUpper, onUpper);
    EXPECT_TRUE(pLower->GetMarkedFaces().empty()) << "a plain stroke begins anew";
    EXPECT_FALSE(pUpper->GetMarkedFaces().empty());
}

TEST_F(ViewMouseTest, AContourIsClickedDraggedAndClosed)
{
    document.GetSelection()->EnableBrush();
    const Point corners[] = {{0.15f, -0.35f, 0}, {0.15f, -0.65f, 0}, {-0.15f, -0.5f, 0}};
    for (const Point& corner : corners) {
        // No corner has been set here yet, so the left button finds nothing to take. Pick then
        // sets the corner as the right button does.
        EXPECT_FALSE(mouse.Press(corner, view));
        Pick(corner);
    }
    const auto& contour = pLower->parameters.contourPoints;
    ASSERT_EQ(contour.size(), 3u);
    EXPECT_TRUE(mouse.Hover(corners[2], view));
    EXPECT_TRUE(Drag(corners[2], corners[2] + Vector(0, 0.1f, 0)));
    // Contour points are kept in the jaw's frame, so they go through its matrix before they are
    // compared in the view.
    EXPECT_TRUE(See(PlaceOf(*pLower, contour[2].ptPosition)).IsNear({-0.15f, -0.4f, 0}, 1e-3));
    history.Undo();
    EXPECT_TRUE(See(PlaceOf(*pLower, contour[2].ptPosition)).IsNear(corners[2], 1e-3));
    // Closes the contour and sets no fourth point where the click falls.
    mouse.DoubleRightClick(corners[0], view);
    EXPECT_TRUE(pLower->parameters.contourClosed);
    EXPECT_EQ(contour.size(), 3u);
}

TEST_F(ViewMouseTest, PickedPointsAreDragged)
{
    GeometryParameters& state = document.parameters;
    GeometryObjectPoint picked;
    ASSERT_TRUE(document.PickSurface(onLower.x, onLower.y, view, picked));
    const Vector way(-0.1f, 0.05f, 0);
    // Brings a point from the frame of its object to the world and from there to the view.
    const auto getPlace = [&](const GeometryObjectPoint& p) {
        Point place;
        document.GetPointPosition(p, place);
        return See(place);
    };

    for (auto* pPoints : {&state.vModelPoints, &state.vOrientationPoints}) {
        *pPoints = {picked};
        EXPECT_TRUE(Drag(onLower, onLower + way));
        EXPECT_TRUE(getPlace(pPoints->front()).IsNear(onLower + way, 1e-3));
        history.Undo();
        EXPECT_TRUE(getPlace(pPoints->front()).IsNear(onLower, 1e-3));
        EXPECT_TRUE(Drag(onLower, onUpper)) << "to the other jaw";
        EXPECT_EQ(pPoints->front().nObjectId, uint32_t(UpperJaw));
        // Emptied so that the next list's point is the one that the mouse takes.
        pPoints->clear();
    }

    state.vTargetPoints = {{0, 0, 0}};
    EXPECT_TRUE(Drag({}, way));
    EXPECT_TRUE(state.vTargetPoints[0].IsNear({5, 0, 2.5f}, 1e-3));
    state.vTargetPoints.clear();

    // Three points of a wafer have three handles each, down, to the left and to the front.
    state.vWaferPoints = {{20, 0, 0}, {-20, 0, 0}, {0, 20, 0}};
    // The first point is seen at (-0.4, 0) and its handle is pressed 0.2 above it. Of the way
    // (0.05, 0.1) the part along the handle, 0.1, gives 5 in z.
    EXPECT_TRUE(Drag({-0.4f, 0.2f, 0}, {-0.35f, 0.3f, 0}));
    EXPECT_TRUE(state.vWaferPoints[0].IsNear({20, 0, 5}, 1e-3)) << "along the handle only";
    EXPECT_EQ(state.vWaferPoints.size(), 7u) << "the outline follows";
    EXPECT_FALSE(Drag({-0.4f, 0.7f, 0}, {}));

    document.bPlanePointsShown = true;
    state.vWaferPoints.clear();
    state.nTool = ThreePointPlaneTool;
    // The plane's points are in the world and picked is in the jaw's frame. The two agree here
    // because the jaw hasn't been moved.
    state.planePoints.vPoints = {picked.ptPosition, {30, 0, 0}, {0, 0, 40}};
    EXPECT_TRUE(Drag(onLower, onLower + way));
    EXPECT_TRUE(See(state.planePoints.vPoints[0]).IsNear(onLower + way, 1e-3));
}

TEST_F(ViewMouseTest, HolePointsArePlacedAndDragged)
{
    document.parameters.nTool = HolePointTool;
    mouse.Click(onLower, view);
    EXPECT_TRUE(pLower->parameters.secondPoints.empty()) << "the left button places nothing";
    Pick(onLower);
    Pick(onUpper);
    ASSERT_EQ(pLower->parameters.secondPoints.size(), 1u);
    ASSERT_EQ(pUpper->parameters.secondPoints.size(), 1u);
    // The drag is accepted although it ends over the other jaw, but unlike a model point this one
    // doesn't change its object.
    EXPECT_TRUE(Drag(onLower, onUpper));
    EXPECT_LT(See(PlaceOf(*pLower, pLower->parameters.secondPoints[0].ptPosition)).y, 0)
        << "a point stays on its jaw";
    // The first undo takes back the drag and the second the pick on the upper jaw.
    history.Undo();
    history.Undo();
    EXPECT_TRUE(pUpper->parameters.secondPoints.empty());
}
