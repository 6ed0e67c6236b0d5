/*
 * Tests the shafts and rings with which a user moves, turns and scales an item. Some tests go the
 * whole way through the mouse: a point of the case is turned into view coordinates, pressed and
 * dragged, and the item must end up where the mouse did. Others call the drag methods directly and
 * set the active handle themselves where one is needed. Where undo is checked, a whole drag, or a
 * set shared by several calls, has to come back in one step.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/scene/ring.h"
#include "tests/geometry/scene/heldcase.h"

using namespace Kiru;
using namespace Kiru::Geometry;
using Math::Matrix;
using Math::Point;
using Math::Vector;

namespace
{

constexpr int LowerJaw = 0x10000;
constexpr int LowerClippedTeeth = 0x10600;
constexpr int LowerGingiva = 0x10700;
// The tooth number sits in the second byte: 0x10000 + 31 * 256 = 0x11F00.
constexpr int Tooth31 = LowerJaw + (31 << 8);

const Fixtures::Surface Cube = Fixtures::Box({-5, -5, -5}, {5, 5, 5});

class ManipulatorTest : public HeldCase
{
protected:
    /// A jaw that was moved and turned before.
    GeometryObject* AddMovedJaw()
    {
        GeometryObject* pJaw = Add(LowerJaw, Cube);
        Select(LowerJaw);
        pJaw->Translate({7, -3, 2}, false, nullptr, false);
        // Three different angles, so that the axes of the jaw and those of the case can't be
        // mistaken for each other.
        const float angles[3] = {20, 30, 40};
        pJaw->Rotate(angles, false, nullptr, false);
        return pJaw;
    }
    /// Its long axis is known.
    GeometryObject* AddTooth(int code)
    {
        GeometryObject* pTooth = Add(code, Fixtures::Box({-4, -4, 0}, {4, 4, 10}));
        const auto pBracket = std::make_shared<Brackets::ToothBracket>();
        // The first two reference points are the ends of the long axis, here 9.5 mm apart along z.
        pBracket->data.referencePoints[0].ptPosition = {0, 0, 10};
        pBracket->data.referencePoints[1].ptPosition = {0, 0, 0.5f};
        pBracket->data.toothMeasurementPoints[0].ptPosition = {4, 0, 8};
        pBracket->data.toothMeasurementPoints[1].ptPosition = {-4, 0, 8};
        pBracket->data.referencePointsValid = true;
        document.GetBrackets().mapBrackets[document.GetToothSlot(static_cast<uint32_t>(code))] = pBracket;
        document.idTriple = {1000, 1000, 0};
        // Without a tab that allows it, the mouse refuses to take a tooth.
        document.bTeethMoveable[2] = true;
        return pTooth;
    }
};

} // namespace

TEST_F(ManipulatorTest, EachHandleIsFoundWhereItIsSeen)
{
    GeometryObject* pJaw = Add(LowerJaw, Cube);
    // Places are in view units of 50 mm. The rings have a radius of 20 mm, which is 0.4 here:
    // (0.283, 0.283) is 0.4 from the centre and so on the ring, (0.15, 0.15) is 0.21 from it and
    // inside.
    const struct {
        const char* what;
        Point place;
        uint32_t nHandle;
        uint32_t nWithoutRings;
    } cases[] = {
        {"shaft to the right", {0.2f, 0.02f, 0}, ShaftB, ShaftB},
        {"its arrow head, through which rings run", {0.42f, 0.01f, 0}, ShaftB, ShaftB},
        {"beyond it", {0.47f, 0, 0}, NoHandle, NoHandle},
        {"shaft down", {-0.02f, -0.3f, 0}, ShaftA, ShaftA},
        {"ring towards the viewer", {0.283f, 0.283f, 0}, RingC, NoHandle},
        {"flat ring, seen as a line", {-0.2f, 0, 0}, RingA, NoHandle},
        {"upright ring, seen as a line", {0, 0.2f, 0}, RingB, NoHandle},
        {"inside the ring", {0.15f, 0.15f, 0}, NoHandle, NoHandle},
    };
    // Sets the axes along which the handles lie, so it has to come before picking.
    pJaw->CalculateAxes();
    for (const auto& expected : cases) {
        SCOPED_TRACE(expected.what);
        EXPECT_EQ(pJaw->PickManipulatorHandle(view, &expected.place.x, true), expected.nHandle);
        EXPECT_EQ(pJaw->PickManipulatorHandle(view, &expected.place.x, false), expected.nWithoutRings);
    }
    EXPECT_EQ(pJaw->PickPlanarManipulatorHandle(view, &cases[0].place.x, true), ShaftB);
    EXPECT_EQ(pJaw->PickPlanarManipulatorHandle(view, &cases[4].place.x, true), RingC);
    // The flat ring, seen as a line, is found by the full search above but not by the planar one.
    EXPECT_EQ(pJaw->PickPlanarManipulatorHandle(view, &cases[5].place.x, true), NoHandle);

    Hold({Qt::Key_Control});
    EXPECT_EQ(pJaw->PickManipulatorHandle(view, &cases[0].place.x, true), NoHandle);
    Hold({Qt::Key_Control, Qt::Key_Shift});
    // About 5.6 mm from the centre. With both keys held this ring is found even though rings are
    // switched off in the call, and the usual arrow head is gone.
    const float nearCentre[2] = {0.1f, 0.05f};
    EXPECT_EQ(pJaw->PickManipulatorHandle(view, nearCentre, false), RingA) << "the small ring";
    EXPECT_EQ(pJaw->PickManipulatorHandle(view, &cases[1].place.x, true), NoHandle);
}

TEST_F(ManipulatorTest, AShaftStaysUnderTheMouse)
{
    GeometryObject* pJaw = AddMovedJaw();
    // A slanted view, because a shaft that points straight at the viewer has no length on the
    // screen to drag along.
    LookFrom(-60, 150);
    for (const uint32_t nShaft : {ShaftA, ShaftB, ShaftC}) {
        SCOPED_TRACE(nShaft);
        pJaw->CalculateAxes();
        const Vector axis = pJaw->GetHandleAxis(nShaft);
        const Point grabbed = pJaw->GetPivot() + axis * 0.7f;
        const Point before = PlaceOf(*pJaw);
        const Point pivot = pJaw->GetPivot();
        // Leaves the drag as the one thing to undo, which the last check of the loop relies on.
        history.Clear();
        // One event may be all that a quick hand gives.
        EXPECT_TRUE(Drag(See(grabbed), See(grabbed + axis * 0.25f), nShaft == ShaftA ? 1 : 10));
        EXPECT_TRUE((PlaceOf(*pJaw) - before).IsNear(axis * 0.25f, 1e-3));
        EXPECT_TRUE((pJaw->GetPivot() - pivot).IsNear(axis * 0.25f, 1e-3)) << "the handles go along";
        history.Undo();
        EXPECT_TRUE(PlaceOf(*pJaw).IsNear(before, 1e-5));
        EXPECT_FALSE(history.CanUndo()) << "a drag is one step";
    }
}

TEST_F(ManipulatorTest, ARingStaysUnderTheMouse)
{
    GeometryObject* pJaw = AddMovedJaw();
    LookFrom(-50, 140);
    pJaw->CalculateAxes();
    const Point pivot = pJaw->GetPivot();
    // The rings lie about the axes of the case although the jaw is turned.
    const Ring rings[] = {
        {pivot, {0, 0, 1}, {0, 1, 0}}, {pivot, {1, 0, 0}, {0, 0, 1}}, {pivot, {0, 1, 0}, {1, 0, 0}}};
    for (const Ring& ring : rings) {
        for (const float from : {35.0f, 200.0f}) {
            SCOPED_TRACE(testing::Message() << "about " << &ring - rings << " from " << from);
            const Point grabbed = ring.GetPoint(from);
            // The jaw keeps its turn from one pass to the next, so the grabbed point is converted
            // to the jaw's own coordinates afresh each time.
            Matrix toJaw;
            pJaw->GetWorldMatrix(toJaw);
            toJaw.Invert();
            const Point onJaw = grabbed * toJaw;
            ASSERT_TRUE(mouse.Press(See(grabbed), view));
            // Handles are bits, so one mask tests for a ring of whatever axis. That it was the
            // right one shows in the final place.
            ASSERT_TRUE(pJaw->activeHandle & AnyRing);
            // Nearly once around, over the angle 0, and back again.
            for (float angle = 10; angle <= 330; angle += 20)
                mouse.Move(See(ring.GetPoint(from + angle)), view);
            mouse.Move(See(ring.GetPoint(from - 25)), view);
            mouse.Release();
            EXPECT_TRUE(PlaceOf(*pJaw, onJaw).IsNear(ring.GetPoint(from - 25), 0.02));
            EXPECT_TRUE(pJaw->GetPivot().IsNear(pivot, 1e-3));
        }
    }
}

TEST_F(ManipulatorTest, ARingSeenAsALineRollsWithTheMouse)
{
    GeometryObject* pJaw = Add(LowerJaw, Cube);
    Select(LowerJaw);
    // 10 mm to the right along the flat ring, over its middle and a little beside it.
    EXPECT_TRUE(Drag({-0.2f, 0.005f, 0}, {0, -0.005f, 0}));
    // For a turn about z the first row holds cosine and sine. The sign is left out here; the next
    // check but one tells the direction.
    const double angle = std::atan2(pJaw->parameters.matrix.m[1], pJaw->parameters.matrix.m[0]);
    EXPECT_NEAR(std::abs(angle), 0.5, 0.01) << "radius 20";
    EXPECT_GT(See(PlaceOf(*pJaw, {0, -5, 0})).x, 0.01) << "the near side goes with the mouse";
}

TEST_F(ManipulatorTest, TheWayOfADragAndOfAllDrags)
{
    GeometryObject* pJaw = Add(LowerJaw, Cube);
    Select(LowerJaw);
    const float onShaft[2] = {0, -0.3f};
    // The flag is true for the first event of a drag and false for those that follow.
    for (int i = 0; i < 3; ++i)
        pJaw->DragTranslate(view, onShaft, {0, 0, -1}, i == 0, nullptr, false);
    EXPECT_FLOAT_EQ(pJaw->dragDistance, 3);
    EXPECT_FLOAT_EQ(pJaw->parameters.axisTravelA, 2) << "the first event starts it";
    pJaw->DragTranslate(view, onShaft, {0, 0, -1}, true, nullptr, false);
    // A new drag starts its own distance again, while the travel along the axis goes on adding up
    // over drags.
    EXPECT_FLOAT_EQ(pJaw->dragDistance, 1);
    EXPECT_FLOAT_EQ(pJaw->parameters.axisTravelA, 2);
}

TEST_F(ManipulatorTest, AGroupMovesAsOne)
{
    // The gums carry the clipped teeth: these must not go twice as far.
    GeometryObject* pUpper = Add(0, Cube);
    GeometryObject* pGums = Add(LowerGingiva, Cube);
    GeometryObject* pClipped = Add(LowerClippedTeeth, Cube);
    const auto pGroup = Utils::MakeRef<GeometryGroup>(&document);
    pGroup->parameters.id = 3;
    document.vGroups.push_back(pGroup);
    for (GeometryObject* pMember : {pUpper, pGums, pClipped})
        pMember->GetGroupIdRef() = 3;

    const float quarterTurn[3] = {0, 0, 90};
    // Turns (1, 0, 0) of each member to (0, 1, 0), so a member that missed the turn or got it
    // twice shows up below.
    pGroup->Rotate(quarterTurn, false, nullptr, false);
    pGroup->CalculateAxes();
    const float onShaft[2] = {0, -0.3f};
    auto pSet = std::make_unique<History::HistorySet>();
    pGroup->DragTranslate(view, onShaft, {0, 0, -4}, true, pSet.get(), false);
    history.AddSet(std::move(pSet));
    pGroup->Translate({6, 0, 0}, false, nullptr, false);
    // The drag adds -4 in z and the move 6 in x. Clipped teeth moved once more by their gums would
    // be at -8.
    for (const GeometryObject* pMember : {pUpper, pGums, pClipped})
        EXPECT_TRUE(PlaceOf(*pMember, {1, 0, 0}).IsNear({6, 1, -4}, 1e-4)) << pMember->typeCode;
    // Undo restores the state from before the drag, so the later move by 6, which is not in the
    // set, disappears with it.
    history.Undo();
    for (const GeometryObject* pMember : {pUpper, pGums, pClipped})
        EXPECT_TRUE(PlaceOf(*pMember, {1, 0, 0}).IsNear({0, 1, 0}, 1e-4)) << pMember->typeCode;
}

TEST_F(ManipulatorTest, ALowerToothMovesAlongItsAxesOnATurnedJaw)
{
    GeometryObject* pJaw = Add(LowerJaw, Cube);
    GeometryObject* pTooth = AddTooth(Tooth31);
    const float angles[3] = {0, 30, 90};
    pJaw->Rotate(angles, false, nullptr, false);
    pJaw->Translate({5, 5, 0}, false, nullptr, false);
    Select(Tooth31);
    LookFrom(-60, 150);

    pTooth->CalculateAxes();
    // The pivot lies 35 % of the way down the long axis: 10 - 9.5 * 0.35 = 6.675 in the tooth's
    // own z.
    const Point root = PlaceOf(*pTooth, Point(0, 0, 10) - Vector(0, 0, 9.5f) * 0.35f);
    EXPECT_TRUE(pTooth->GetPivot().IsNear(root, 1e-3));
    const Vector axis = pTooth->axisA;
    const Point before = PlaceOf(*pTooth);
    EXPECT_TRUE(Drag(See(root + axis * 0.5f), See(root + axis * 0.6f)));
    // The jaw's turn has to be taken out when the move is written into the tooth; otherwise it
    // would leave along another direction than its axis in the case.
    EXPECT_TRUE((PlaceOf(*pTooth) - before).IsNear(axis * 0.1f, 1e-3));

    document.bTeethMoveable = {};
    EXPECT_FALSE(mouse.Press(See(pTooth->GetPivot() + axis * 0.5f), view)) << "no tab lets teeth be moved";
}

TEST_F(ManipulatorTest, AnAttachmentTurnsInItsPlaceOnTheTooth)
{
    GeometryObject* pTooth = Add(0x10000 + (41 << 8), Cube);
    pTooth->parameters.matrix.Translate(30, 0, 0);
    pTooth->parameters.matrix.RotateX(40);
    GeometryObject* pAttachment = Add(-7, Fixtures::Box({-1, -1, -1}, {1, 1, 1}));
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-7), pTooth);
    // Puts the attachment 6 mm off the tooth's origin, so that a turn about the wrong point would
    // carry it away.
    pAttachment->parameters.localMatrix.Translate(0, -6, 0);
    pAttachment->CalculateAxes();
    const Point centre = PlaceOf(*pAttachment);

    // No mouse press chooses a handle here, so the test sets it before each call.
    pAttachment->activeHandle = RingA;
    auto pSet = std::make_unique<History::HistorySet>();
    pAttachment->RotateActiveRing(90, pSet.get(), true);
    pAttachment->activeHandle = ShaftA;
    pAttachment->DragScale(pAttachment->axisA * 0.5f, true, pSet.get(), true);
    history.AddSet(std::move(pSet));
    EXPECT_TRUE(PlaceOf(*pAttachment).IsNear(centre, 1e-3));
    EXPECT_NE(pAttachment->parameters.secondMatrix, Matrix());
    history.Undo();
    EXPECT_EQ(pAttachment->parameters.secondMatrix, Matrix()) << "scaling can be undone too";
}

TEST_F(ManipulatorTest, ScalingStretchesAlongTheShaftWithinLimits)
{
    GeometryObject* pTooth = AddTooth(Tooth31);
    pTooth->parameters.matrix.Translate(20, 0, 0);
    pTooth->parameters.matrix.RotateY(45);
    pTooth->CalculateAxes();
    // The length that a vector of the tooth has in the case: the distance between the images of
    // its end and of the origin.
    const auto getSize = [&](const Vector& v) { return PlaceOf(*pTooth, v).Distance(PlaceOf(*pTooth)); };
    const Point pivot = pTooth->GetPivot();
    Matrix toTooth;
    pTooth->GetWorldMatrix(toTooth);
    toTooth.Invert();
    const Point onTooth = pivot * toTooth;

    pTooth->activeHandle = ShaftA;
    // Half the axis adds half the size: 1 becomes 1.5 along the shaft and stays 1 across it.
    pTooth->DragScale(pTooth->axisA * 0.5f, false, nullptr, false);
    EXPECT_NEAR(getSize({0, 0, 1}), 1.5, 1e-3);
    EXPECT_NEAR(getSize({1, 0, 0}), 1, 1e-3);
    EXPECT_TRUE(PlaceOf(*pTooth, onTooth).IsNear(pivot, 1e-3)) << "the pivot stays";
    // A whole axis doubles the size. The first pass takes 1.5 to 3, and the other four must leave
    // it there.
    for (int i = 0; i < 5; ++i)
        pTooth->DragScale(pTooth->axisA, false, nullptr, false);
    EXPECT_NEAR(getSize({0, 0, 1}), 3, 1e-3) << "6 would be too large";
    // Twice the axis backwards would make the factor 1 - 2 = -1, a mirrored tooth.
    pTooth->DragScale(pTooth->axisA * -2.0f, false, nullptr, false);
    EXPECT_NEAR(getSize({0, 0, 1}), 3, 1e-3) << "nor can it be turned inside out";
}

TEST_F(ManipulatorTest, TurnsInThePlaneOfTheScreen)
{
    GeometryObject* pJaw = AddMovedJaw();
    const Point pivot = pJaw->GetPivot();
    // 10 mm above the pivot, which is up on the screen when seen from the front; after a quarter
    // turn it has to be 0.2 to the left.
    const Point top = pivot + Vector(0, 0, 10);
    Matrix toJaw;
    pJaw->GetWorldMatrix(toJaw);
    toJaw.Invert();
    pJaw->RotateInViewPlane(view, 90, false, nullptr);
    EXPECT_TRUE(See(PlaceOf(*pJaw, top * toJaw)).IsNear(See(pivot) + Vector(-0.2f, 0, 0), 1e-3))
        << "counter-clockwise";
}

TEST_F(ManipulatorTest, ALockedItemStays)
{
    GeometryObject* pJaw = AddMovedJaw();
    pJaw->SetLocked(true);
    const Matrix before = pJaw->parameters.matrix;
    pJaw->CalculateAxes();
    const Point onShaft = See(pJaw->GetPivot() + pJaw->axisB * 0.5f);
    constexpr float Angles[3] = {10, 10, 10};
    // The press is refused. The calls after it go past the mouse and show that the item holds the
    // lock itself.
    EXPECT_FALSE(Drag(onShaft, onShaft + Vector(0.2f, 0, 0)));
    pJaw->DragTranslate(view, &onShaft.x, {1, 1, 1}, true, nullptr, false);
    EXPECT_EQ(pJaw->DragRotate(view, &onShaft.x, true, Angles, true, nullptr, false), 0);
    pJaw->RotateInViewPlane(view, 10, true, nullptr);
    EXPECT_EQ(pJaw->parameters.matrix, before);
}

TEST_F(ManipulatorTest, ThePivotMovesAlone)
{
    GeometryObject* pJaw = AddMovedJaw();
    pJaw->CalculateAxes();
    const Point before = pJaw->GetPivot();
    const Matrix matrix = pJaw->parameters.matrix;
    const Point onShaft = See(before + pJaw->axisB * 0.5f);
    // Just the part along the grabbed shaft counts: -2 in x for each event, while both 9s are
    // dropped.
    pJaw->DragPivotPoints(view, &onShaft.x, {-2, 9, 9}, true);
    pJaw->DragPivotPoints(view, &onShaft.x, {-2, 9, 9}, false);
    EXPECT_TRUE((pJaw->GetPivot() - before).IsNear({-4, 0, 0}, 1e-4));
    EXPECT_EQ(pJaw->parameters.matrix, matrix);
    // Both events belong to one drag, so a single undo brings the pivot back.
    history.Undo();
    EXPECT_EQ(pJaw->GetPivot(), before);
}

TEST_F(ManipulatorTest, HandlesBelongToTheScanWhereverItLies)
{
    // Far from the origin, and then where a stored position puts it.
    GeometryObject* pJaw = Add(LowerJaw, Fixtures::Box({90, -5, -5}, {110, 5, 5}));
    // The handles start at the middle of the scan and not at the origin of its coordinates.
    EXPECT_TRUE(pJaw->GetPivot().IsNear({100, 0, 0}, 1e-4));
    Matrix stored;
    stored.Translate(0, 0, 30);
    stored.RotateZ(90);
    Matrix old;
    pJaw->SetMatrix(old, stored);
    // The quarter turn takes (100, 0, 0) to (0, 100, 0), and the shift lifts it by 30.
    EXPECT_TRUE(pJaw->GetPivot().IsNear({0, 100, 30}, 1e-4));
}
