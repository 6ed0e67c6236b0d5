/*
 * Drags bracket handles, arms, axis points and attachments through the document's mouse, with a
 * view matrix in place of a screen. Look freezes the bracket's frame and derives the view from it;
 * after that, points are written in this frozen frame, sent to the mouse as view positions, and
 * compared with where the bracket has gone. Look therefore has to come before a drag. Many tests
 * compare the raw bits of the bracket's data, so that an undo or a refused move must restore or
 * leave them exactly.
 */
#include "kiru/brackets/motion.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "tests/brackets/bracketcase.h"
#include "tests/support/fixtures/teethstudy.h"

using namespace Kiru;
using namespace Kiru::Brackets;
using namespace Kiru::Fixtures;
using Math::Point;

namespace
{

/// What no screen reaches, with the mouse of the document.
class BracketDrag : public BracketCase
{
protected:
    /// Points are given in the frame that the bracket has now, and seen from this direction in it.
    void Look(const Bracket& bracket, const Math::Vector& from)
    {
        // This is a copy, so the points of a test keep their meaning while the bracket moves away
        // from under them.
        frame = bracket.GetCatalogPointFrame();
        view = {};
        // Ten units across the line of sight become 1 in the view, so a handle 7 units out is
        // pressed at 0.7.
        view.Scale(0.1f, 0.1f, 0.01f);
        Math::Matrix turn;
        // The helper direction leans a little off the y axis, so that its cross product does not
        // vanish for a look straight along y.
        turn.SetRotationFromAxes(from.Cross({0.1f, 1, 0}), -from);
        // The inverse frame cancels the frame that See multiplies in, which leaves only the turn
        // and the scale to act on a point.
        view = Product(Product(view, turn), Inverse(frame));
        document.bBracketsShown = true;
    }
    Point See(const Point& p) const { return Geometry::Project(p * frame, view); }
    bool Drag(std::initializer_list<Point> way)
    {
        // False means that nothing under the pointer took the press. No move or release is sent
        // then.
        if (!document.GetMouse().Press(See(*way.begin()), view))
            return false;
        // The loop begins with the pressed point again, so the first move has no length and the
        // real drag starts with the second point.
        for (const Point& p : way)
            document.GetMouse().Move(See(p), view);
        document.GetMouse().Release();
        return true;
    }
    /// Where a point of the bracket has come to.
    Point Follow(const Bracket& bracket, const Point& p) const
    {
        // Goes through the present frame into the document and back through the frozen one. A
        // bracket that has not moved since Look gives p itself.
        return p * bracket.GetCatalogPointFrame() * Inverse(frame);
    }
    // Puts a bracket in after mode on an upright wedge at slot 24. Look is called while the pad
    // still has its normal pose; the offset is applied afterwards, so Follow shows it as a shift.
    ToothBracket& AddAfterModeBracket(float fOffset)
    {
        AddWedge(document, 24, 0, false);
        PutBrackets(document);
        document.parameters.nBracketTooth = 24;
        ToothBracket& bracket = GetBracket(24);
        bracket.data.afterMode = true;
        bracket.data.UpdateHandles();
        Look(bracket, {-1, 0.8f, -0.6f});
        bracket.data.offset = fOffset;
        bracket.PlaceOnTooth(GetTooth(24), false);
        return bracket;
    }

    Math::Matrix frame;
    Math::Matrix view;
};

TEST_F(BracketDrag, InAfterModeAllFiveHandlesTakeTheBracketAlong)
{
    ToothBracket& bracket = AddAfterModeBracket(1);
    const auto bits = GetBits(bracket.data);
    // The offset has already moved the bracket away from the frozen frame, so its middle before
    // the drag is needed as the zero point.
    const Point middle = Follow(bracket, {});
    for (const auto& [handle, from, to] : {std::tuple(VerticalHandle, Point(0, 0, -7), Point(0, 0, -7.5f)),
                                           {MesialDistalHandle, {0, 7, 0}, {0, 7.5f, 0}},
                                           {AngulationHandle, {0, 4, 3}, {0, 3, 4}},
                                           {SagittalHandle, {-4, -3, 0}, {-3, -4, 0}},
                                           {AxialHandle, {-4, 0, 3}, {-3, 0, 4}}}) {
        SCOPED_TRACE(handle);
        ASSERT_TRUE(Drag({from, to}));
        ASSERT_EQ(bracket.dragHandle, handle);
        // For the turning handles the present middle is taken off, which leaves the turn alone;
        // for the sliding ones it is the middle before the drag, which leaves the slide. Pulling
        // from -7 to -7.5 should thus give about (0, 0, -0.5).
        const Math::Vector moved =
            Follow(bracket, from) - from - (handle > VerticalHandle ? Follow(bracket, {}) : middle);
        EXPECT_GT(GetUnit(moved).Dot(GetUnit(to - from)), 0.99);
        if (handle != MesialDistalHandle) {
            EXPECT_NEAR(moved.Length(), to.Distance(from), 0.06);
        }
        // One undo has to bring back every bit and empty the history, so a whole drag is a single
        // step and the next handle starts from the same pose.
        history.Undo();
        EXPECT_EQ(GetBits(bracket.data), bits);
        EXPECT_FALSE(history.CanUndo());
    }
}

TEST_F(BracketDrag, ADragWhoseFirstMoveIsRefusedStillHasItsUndoStep)
{
    ToothBracket& bracket = AddAfterModeBracket(0.2f);
    const auto bits = GetBits(bracket.data);
    // From (-4, -3) to (-3, -4) is a turn of about 16 degrees, which is refused at this small
    // offset. The drag then leaves neither a change nor an undo step.
    ASSERT_TRUE(Drag({{-4, -3, 0}, {-3, -4, 0}}));
    EXPECT_EQ(GetBits(bracket.data), bits);
    EXPECT_FALSE(history.CanUndo());
    // The same refused turn comes first, but the pointer then returns to about 13 and 12 degrees.
    // The step must be recorded when a move is first accepted, not only at the first move.
    ASSERT_TRUE(Drag({{-4, -3, 0}, {-3, -4, 0}, {-3.2f, -3.85f, 0}, {-3.3f, -3.76f, 0}}));
    EXPECT_NE(bracket.GetValueAroundSagittal(), 0);
    history.Undo();
    EXPECT_EQ(GetBits(bracket.data), bits);
    EXPECT_FALSE(history.CanUndo());

    document.SetDisplayMode(Geometry::BracketDisplayMode);
    EXPECT_TRUE(document.PressKey(Qt::Key_Down, false) && document.PressKey(Qt::Key_Right, false));
    EXPECT_EQ(bracket.GetValueAroundAxial(), -1);
    EXPECT_EQ(bracket.GetValueAroundSagittal(), 1);
}

TEST_F(BracketDrag, ArrowsStayOnTheToothAndCannotBeTakenThroughIt)
{
    AddWedge(document, 1, 24, true);
    PutBrackets(document, LingualLibrary);
    document.parameters.nBracketTooth = 1;
    ToothBracket& bracket = GetBracket(1);
    const Point anchor = bracket.data.guidePoints[0], edge = bracket.GetBracketPoint(1);
    // Runs along the line from the anchor at 0 to the biting edge at 1; values beyond these lie
    // outside the stretch. It reads the frame when it is called, so each Look changes its result.
    const auto onArrow = [&](float t) { return (anchor + (edge - anchor) * t) * Inverse(frame); };
    Look(bracket, {1, 0, 0});
    EXPECT_FALSE(Drag({onArrow(-0.5f), onArrow(-1)})) << "from the lip's side";
    Look(bracket, {-1, 0, 0});
    ASSERT_TRUE(Drag({onArrow(0.5f), onArrow(3)}));
    // The pointer goes far beyond the edge, yet the distance stops at 1.
    EXPECT_EQ(bracket.data.edgeArcLength, 1);
    history.Undo();
    ASSERT_TRUE(Drag({onArrow(0.5f), onArrow(-4)}));
    // Pulled the other way, the distance stops at the bracket point on the far end of the face.
    EXPECT_NEAR(bracket.data.edgeArcLength, edge.Distance(bracket.GetBracketPoint(2)), 0.01);
    history.Undo();
    const Point tip = bracket.data.guidePoints[2], head = tip + GetUnit(tip - anchor) * 0.8f;
    EXPECT_TRUE(Drag({head * Inverse(frame), tip * Inverse(frame)})) << "at the end of its head";
    history.Undo();
    ASSERT_TRUE(Drag({{1.2f, 3, 0}, {1.2f, 4, 0}}));
    EXPECT_GT(Follow(bracket, {}).y, 0.5) << "a lingual one follows the mouse too";
    BracketData().SetLibraryId(StandardLibrary);
}

TEST_F(BracketDrag, ABracketStaysWhereItIsLetGo)
{
    Bond(TeethForm::SeparateTeethOpenGums);
    ToothBracket& bracket = GetBracket(5);
    document.parameters.nBracketTooth = 5;
    for (const auto& [from, to] : {std::pair(Point(0, 7, 0), Point(0, 7.3f, 0)), {{0, 4, 3}, {0, 3, 4}}}) {
        Look(bracket, {-1, 0, 0});
        ASSERT_TRUE(document.GetMouse().Press(See(from), view));
        document.GetMouse().Move(See(from), view);
        document.GetMouse().Move(See(to), view);
        // The pose is taken while the button is still down. Release must not place the bracket
        // anew, so the frames are compared exactly.
        const Math::Matrix dragged = bracket.GetCatalogPointFrame();
        EXPECT_GT((from * dragged).Distance(from * frame), 0.2);
        document.GetMouse().Release();
        EXPECT_EQ(bracket.GetCatalogPointFrame(), dragged);
    }
}

TEST_F(BracketDrag, ABracketOfAForeignLibraryKeepsItsPose)
{
    AddWedge(document, 0, 12, false);
    PutBrackets(document);
    // The number is changed only after placement, so there is a valid pose that must survive
    // although the library is unknown.
    GetBracket(0).data.libraryId = 17;
    const auto bits = GetBits(GetBracket(0).data);
    Look(GetBracket(0), {-1, 0, 0});
    brackets.SetCurrentBracket(0);
    document.SetDisplayMode(Geometry::BracketDisplayMode);
    EXPECT_FALSE(Drag({{1.2f, 3, 0}, {1.2f, 4, 0}}) || document.PressKey(Qt::Key_Left, false));
    EXPECT_EQ(GetBits(GetBracket(0).data), bits);
}

TEST_F(BracketDrag, AnArmTiltsBySevenDegreesAndThenTurnsItsHead)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::WholeJaws);
    document.SetVisibleJaws(true, false);
    Motion& motion = *(brackets.mapMotions[5] = std::make_shared<Motion>(&document, 5, 0));
    // The motion takes over the tooth's measured points from the bracket, while its former data is
    // kept just long enough to give back the library number.
    const BracketData keys = std::exchange(motion.data, GetBracket(5).data);
    motion.data.libraryId = keys.libraryId;
    motion.data.bracketNumber = 9;
    motion.data.firstMotionFlag = motion.data.secondMotionFlag = motion.data.bracketSet = true;
    motion.data.SetEdgeArcLength(4);
    motion.GlueBracket(GetTooth(5), false);
    Look(motion, {-1, 0, 0});
    document.bMotionsShown = true;
    document.GetMouse().Click(See({-0.8f, 0.3f, 0.7f}), view);
    ASSERT_EQ(document.parameters.nBracketTooth, 5u);
    // Drops the steps made so far, so that the check at the end speaks of the drag alone.
    history.Clear();

    const auto onRing = [](float fRadians) {
        return Point(0, 9 * std::cos(fRadians), 9 * std::sin(fRadians));
    };
    // The ring has a radius of 9 about the x axis. The pointer ends 0.349 radians, or 20 degrees,
    // from its start: the tilt takes 7 of them and the remaining 13 go into the angulation.
    ASSERT_TRUE(Drag({onRing(-0.9f), onRing(-0.8f), onRing(-0.9f + 0.349f)}));
    EXPECT_EQ(motion.data.tiltAngle, 7);
    EXPECT_NEAR(motion.data.GetAngulation(), -13, 1);
    EXPECT_LT(motion.data.swingAngle, 30) << "it has settled again";
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(BracketDrag, TheLongAxisCanBeMovedAndIsFoundOnTheCrown)
{
    Bond(TeethForm::SeparateTeethOpenGums);
    ToothBracket& bracket = GetBracket(5);
    document.parameters.nBracketTooth = 5;
    brackets.bReferenceHandlesShown = true;
    Look(bracket, {-1, 0, 0});
    const Point top = bracket.GetReferencePoint(1), handle = top + Point(0, -5, 0);
    ASSERT_TRUE(Drag({handle * Inverse(frame), (handle + Point(0, -2, 0)) * Inverse(frame)}));
    EXPECT_TRUE(bracket.data.GetAxisPoint(1).IsNear(top + Point(0, -2, 0), 1e-3));
    const Point hit = bracket.IntersectAxisWithFaces(GetTooth(5)).value().ptPosition;
    EXPECT_NEAR(hit.z, 1, 1) << "the biting surface";
    // The length of the cross product of two unit vectors is the sine of their angle, so this asks
    // that the hit lies on the axis as it was dragged.
    EXPECT_LT(
        GetUnit(hit - bracket.GetReferencePoint(0)).Cross(GetUnit(bracket.data.GetAxisDirection())).Length(),
        1e-4);
    history.Undo();
    EXPECT_EQ(bracket.GetReferencePoint(1), top);
}

TEST_F(BracketDrag, AnAttachmentThatIsBeingPlacedIsTakenByItsHandles)
{
    const Dentition teeth = GeneratedTeeth(5000);
    AddTeeth(document, teeth, TeethForm::SeparateTeethOpenGums);
    PutBrackets(document);
    Geometry::GeometryObject& attachment = *AddAttachment(document, teeth, 11, 0);
    // The assignment yields the attachment's own data, so the reference follows the attachment and
    // the bracket it was copied from stays as it is.
    BracketData& record = brackets.GetAttachmentRecord(attachment.typeCode).data = GetBracket(0).data;
    document.parameters.nCurrentAttachment = attachment.typeCode;
    Look(GetBracket(0), {-1, 0, 0});
    attachment.CalculateAxes();
    Point grip;
    // Scans the view in steps of 0.02 until the vertical handle is hit and leaves that spot in
    // grip. The address of x passes x and y together.
    const auto findGrip = [&] {
        for (grip.y = -1; grip.y < 1; grip.y += 0.02f) {
            for (grip.x = -1; grip.x < 1; grip.x += 0.02f) {
                if (attachment.PickPlanarManipulatorHandle(document.GetPickMatrix(view, attachment), &grip.x,
                                                           true) == VerticalHandle)
                    return true;
            }
        }
        return false;
    };
    ASSERT_TRUE(findGrip());

    const float fBefore = record.edgeArcLength;
    // The refused press comes first, so the starting value still holds for the second round. While
    // placing, the undo step exists as soon as the button is down.
    for (const bool bPlacing : {false, true}) {
        document.parameters.bAttachmentPlacing = bPlacing;
        EXPECT_EQ(document.GetMouse().Press(grip, view), bPlacing);
        EXPECT_EQ(history.CanUndo(), bPlacing);
        // The difference of two projected points is the view's image of one unit along z, wherever
        // the grip was found.
        document.GetMouse().Move(grip + See({0, 0, 1}) - See({}), view);
        document.GetMouse().Release();
        EXPECT_NEAR(record.edgeArcLength - fBefore, bPlacing ? 1 : 0, 0.1);
        EXPECT_EQ(attachment.activeHandle, 0u);
    }
}

} // namespace
