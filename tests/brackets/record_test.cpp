/*
 * Builds an artificial crown from picked points and checks what a case's bracket records derive
 * from it: axis, frames, neighbours and copies. The fixture's tests share a document and its
 * brackets, and several fill a slot through Mark, where the last point completes the set. Undo
 * runs through a single shared history, which the fixture empties at its end. Value limits and the
 * Roth angles are checked without picked points.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/brackets/toothprescription.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"

#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Brackets;
using Math::Point;

namespace
{

constexpr uint32_t NoTooth = Geometry::GeometryObjectTypes::NoTooth;

class BracketRecord : public testing::Test
{
protected:
    // Runs before the members are destroyed, so no undo step for this document outlives it or
    // reaches the next test.
    ~BracketRecord() override { history.Clear(); }

    /// A crown 8 wide along x and 8 high, its outer side towards -y.
    ToothBracket& Mark(uint32_t nSlot)
    {
        ToothBracket& bracket = *brackets.EnsureBracket(nSlot);
        // Slots below 16 are upper teeth, whose crown ends at z = -8. The width points sit at
        // three quarters of that, z = -6.
        const float fTop = nSlot < 16 ? -8 : 8;
        bracket.AddToothMeasurementPoint({{6, 20, fTop * 0.75f}});
        bracket.AddToothMeasurementPoint({{14, 20, fTop * 0.75f}});
        bracket.AddBracketPoint({{10, 16, 0}}, nullptr);
        bracket.AddBracketPoint({{10, bracket.IsFrontTooth() ? 20.0f : 18.0f, fTop}}, nullptr);
        // Other teeth take two edge points, y 18 and 22, whose middle is the front tooth's y 20.
        if (!bracket.IsFrontTooth())
            bracket.AddBracketPoint({{10, 22, fTop}}, nullptr);
        EXPECT_FALSE(bracket.HasReferencePoints());
        EXPECT_TRUE(bracket.AddBracketPoint({{10, 24, 0}}, nullptr));
        return bracket;
    }

    Geometry::Geometry document{nullptr};
    CaseBrackets& brackets = document.GetBrackets();
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

TEST_F(BracketRecord, TheLastPointGivesTheAxisAndUndoTakesItBack)
{
    for (const uint32_t nSlot : {1u, 21u}) {
        ToothBracket& bracket = Mark(nSlot);
        EXPECT_TRUE(bracket.HasToothMeasurementPoints()) << "asking early must not wipe the width points";
        // Halfway between the first point, y 16, and the last, y 24. The other end lies 15 away
        // towards the edge, beyond the crown's 8.
        EXPECT_EQ(bracket.GetReferencePoint(0), Point(10, 20, 0));
        EXPECT_EQ(bracket.GetReferencePoint(1), Point(10, 20, nSlot < 16 ? -15 : 15));
        EXPECT_EQ(bracket.GetToothMeasurementPoint(2), Point(10, 24, 0));
        EXPECT_EQ(bracket.GetToothMeasurementPoint(3), Point(10, 16, 0));

        // Undo takes back just the last click. The first point remains, so a new one at y 26 gives
        // (16 + 26) / 2 = 21.
        history.Undo();
        EXPECT_FALSE(bracket.HasToothMeasurementPoints());
        EXPECT_TRUE(bracket.AddBracketPoint({{10, 26, 0}}, nullptr))
            << "the next click is the last point again";
        EXPECT_EQ(bracket.GetReferencePoint(0), Point(10, 21, 0));

        bracket.ResetBracketPoints();
        EXPECT_FALSE(bracket.HasReferencePoints() || bracket.AreBracketPointsSet());
    }
}

TEST_F(BracketRecord, ValuesStayInTheirRanges)
{
    BracketData data;
    // Angles wrap by full turns, and a half turn keeps its sign: -540 becomes -180, but 540
    // becomes 180.
    for (const auto& [fGiven, fStored] :
         {std::pair(190.f, -170.f), {-540.f, -180.f}, {540.f, 180.f}, {NAN, 0.f}}) {
        data.SetAngulation(fGiven);
        EXPECT_EQ(data.GetAngulation(), fStored) << fGiven;
    }
    // A float this large doesn't change when 360 is taken off, so wrapping by repeated subtraction
    // would never end.
    data.SetAngulation(1e30f);
    EXPECT_LE(std::abs(data.GetAngulation()), 180);
    data.afterMode = true;
    EXPECT_EQ(data.GetAngulation(), 0);
    data.SetMesialDistalFraction(1.5f);
    data.SetEdgeArcLength(0.5f);
    EXPECT_EQ(data.mesialDistalFraction, 0.99f);
    EXPECT_EQ(data.edgeArcLength, 1);
}

TEST_F(BracketRecord, HandlesComeBackWhenAcceptanceIsWithdrawn)
{
    ToothBracket& bracket = *brackets.EnsureBracket(3);
    // Row order matters: one bracket goes through each mode accepted first and then withdrawn, so
    // handles hidden by the first row must return in the second.
    for (const auto& [bAfterMode, bAccepted, nHandles] :
         {std::tuple(false, true, 64u), {false, false, 85u}, {true, true, 69u}, {true, false, 125u}}) {
        bracket.data.afterMode = bAfterMode;
        bracket.SetAccepted(bAccepted);
        EXPECT_EQ(bracket.data.shownHandles, nHandles);
    }
}

TEST_F(BracketRecord, FramesAreTheSameWhicheverEndWasPickedFirst)
{
    for (const uint32_t nSlot : {0u, 20u}) {
        EXPECT_TRUE(brackets.EnsureBracket(nSlot)->GetToothFrame(true, 0, 0).IsIdentity());
        ToothBracket& bracket = Mark(nSlot);
        const Math::Matrix frame = bracket.GetToothFrame(true, 0, 2);
        // The width points lie 4 either side of the middle. The shift of 2 moves the origin by 1,
        // hence 5 and 3.
        EXPECT_NEAR(std::abs((bracket.GetSidePoint(0) * frame).x), 5, 1e-5);
        EXPECT_NEAR(std::abs((bracket.GetSidePoint(1) * frame).x), 3, 1e-5);
        // The origin is at the crown's edge and z keeps its direction, so the jaws differ in sign.
        EXPECT_NEAR((Point(10, 20, 0) * bracket.GetToothFrame(false, 0, 0)).z, nSlot < 16 ? 8 : -8, 1e-5);
        bracket.data.SwapToothMeasurementPoints();
        EXPECT_EQ(bracket.GetToothFrame(true, 0, 2), frame);

        Math::Matrix world;
        world.RotateX(40);
        world.Translate(1, 2, 3);
        // This origin is midway between the width points, 6 from the axis start. Both jaws give
        // +6, so z points away from the edge in each.
        EXPECT_TRUE((Point(10, 20, 0) * world * bracket.GetToothWorldFrame(world)).IsNear({0, 0, 6}, 1e-4));

        brackets.CorrectBracketsOrientation();
        const Point first = bracket.GetToothMeasurementPoint(0);
        bracket.data.SwapToothMeasurementPoints();
        brackets.CorrectBracketsOrientation();
        EXPECT_EQ(bracket.GetToothMeasurementPoint(0), first);
    }
}

TEST_F(BracketRecord, WalksCrossTheMiddleAndSkipIncompleteTeeth)
{
    for (const uint32_t nSlot : {15u, 8u, 0u, 1u, 7u, 24u, 17u})
        Mark(nSlot);
    // Tooth 12 is slot 1. It loses its points but keeps its record, so the walk goes from 0
    // straight to 7 and the map still holds seven entries.
    brackets.ForgetObject(12 << 8, nullptr);
    for (const auto& [nSlot, nNext, nPrevious] : {std::tuple(8u, 0u, 15u),
                                                  {0u, 7u, 8u},
                                                  {7u, NoTooth, 0u},
                                                  {15u, 8u, NoTooth},
                                                  {24u, 17u, NoTooth},
                                                  {3u, NoTooth, NoTooth}}) {
        EXPECT_EQ(brackets.GetBracketNext(nSlot), nNext) << nSlot;
        EXPECT_EQ(brackets.GetBracketPrevious(nSlot), nPrevious) << nSlot;
    }
    EXPECT_EQ(brackets.mapBrackets.size(), 7u);
}

TEST_F(BracketRecord, ACopyOfTheCaseOwnsItsRecordsAndAllPointsMoveWithTheJaw)
{
    Mark(2);
    Mark(18).data.cataloguePoints[1].ptPosition = {1, 1, 1};
    Geometry::Geometry copy(nullptr);
    copy.CopyPartsFrom(document);
    Math::Matrix m;
    m.Translate(0, 0, 5);
    // The flags leave the upper jaw and move the lower one: z 6 becomes 11 in slot 18, while slot
    // 2 and the source document stay.
    copy.GetBrackets().MoveWithJaws(m, false, true);

    const ToothBracket& moved = *copy.GetBrackets().GetToothBracket(18);
    EXPECT_EQ(moved.pOwner, &copy);
    EXPECT_EQ(moved.GetToothMeasurementPoint(0), Point(6, 20, 11));
    EXPECT_EQ(moved.data.cataloguePoints[1].ptPosition, Point(1, 1, 6));
    EXPECT_EQ(copy.GetBrackets().GetToothBracket(2)->GetBracketPoint(0), Point(10, 16, 0));
    EXPECT_EQ(brackets.GetToothBracket(18)->GetBracketPoint(0), Point(10, 16, 0));
}

TEST(RothPrescription, TipsMirrorAndUnknownTeethHaveNone)
{
    const ToothPrescriptionRoth roth;
    // Tips change sign between 289 and 299 while the inclination stays 11. Codes 18 and 31 give
    // zero angles but still a factor of 2.
    for (const auto& [nCode, fTip, fInclination, fFactor] : {std::tuple(11, -5, 33, 2),
                                                             {23, 10, 20, 2},
                                                             {289, 7, 11, 2},
                                                             {299, -7, 11, 2},
                                                             {298, 0, 15, 1},
                                                             {303, 0, -25, 2},
                                                             {18, 0, 0, 2},
                                                             {31, 0, 0, 2}}) {
        EXPECT_EQ(roth.GetTipAngle(nCode), fTip) << nCode;
        EXPECT_EQ(roth.GetInclinationAngle(nCode), fInclination) << nCode;
        EXPECT_EQ(roth.GetFactor(nCode), fFactor) << nCode;
    }
}

} // namespace
