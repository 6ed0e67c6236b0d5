/*
 * Places brackets on wedges, boxes, generated jaws and scans, and measures how the pad then sits
 * on the tooth. Placement stores a pose in the bracket, and GetSeat reads that pose against the
 * tooth's surface as gaps, the middle of the pad and its directions, so it has to be called again
 * after each change. The tests cover which side is chosen, when a bracket is refused, what a
 * change of library keeps, and what undo restores. Those that need only scans are skipped where
 * there are none.
 */
#include "kiru/brackets/motion.h"
#include "platform/sorvel/sorvel.h"
#include "tests/brackets/bracketcase.h"

#include <numbers>

using namespace Kiru;
using namespace Kiru::Brackets;
using namespace Kiru::Fixtures;
using Math::Point;

namespace
{

using Placement = BracketCase;

// The arctangent of sine and cosine stays exact for tiny angles, where an arccosine would lose the
// digits that limits such as 0.01 need. The vectors need not be unit length, since both parts grow
// alike.
float GetDegrees(const Math::Vector& a, const Math::Vector& b)
{
    return std::atan2(static_cast<float>(a.Cross(b).Length()), a.Dot(b)) * 180 / std::numbers::pi_v<float>;
}

TEST_F(Placement, OnAFaceThatLeansByItsTorqueABracketStandsUpright)
{
    for (const auto& [nSlot, nLibrary] : {std::pair(0u, StandardLibrary),
                                          {10u, StandardLibrary},
                                          {18u, StandardLibrary},
                                          {24u, StandardLibrary},
                                          {1u, LingualLibrary},
                                          {26u, LingualLibrary}}) {
        SCOPED_TRACE(nSlot);
        document.ClearContent();
        const bool bLingual = nLibrary == LingualLibrary;
        // The wedge leans by just the torque that the library gives this slot, so the two cancel
        // and the bracket should stand along z.
        AddWedge(document, nSlot, Sorvel::GetTorkValue(nLibrary, nSlot, 0), bLingual);
        PutBrackets(document, nLibrary);
        ToothBracket& bracket = GetBracket(nSlot);
        ASSERT_TRUE(bracket.IsBracketPlaced());

        const Seat seat = GetSeat(nSlot);
        // Slots below 16 belong to the upper jaw, where the gum lies towards positive z.
        EXPECT_LT(GetDegrees(seat.toGum, {0, 0, nSlot < 16 ? 1.0f : -1.0f}), 3);
        EXPECT_LT(GetDegrees(seat.inward, {0, bLingual ? 1.0f : -1.0f, 0}), 3) << "on the side of its points";
        EXPECT_NEAR(seat.fLeastGap, 0, 0.01);
        EXPECT_LT(seat.fGreatestGap, 0.2);
        // The distance from the anchor to the biting edge has to be the one the library prescribes
        // for the slot.
        EXPECT_NEAR(bracket.data.guidePoints[0].Distance(bracket.GetBracketPoint(1)),
                    Sorvel::GetDistansToEdge(nLibrary, nSlot, 0), 0.01);
        // The torqued points lie along the face.
        const Math::Vector up =
            bracket.data.torquedPoints[3].ptPosition - bracket.data.torquedPoints[1].ptPosition;
        EXPECT_LT(GetDegrees(up, bracket.GetBracketPoint(1) - bracket.GetBracketPoint(bLingual ? 2 : 0)), 3);
    }
}

TEST_F(Placement, WhereTheToothEndsTooSoonABracketIsNotPlaced)
{
    Geometry::GeometryObject* pTooth = AddWedge(document, 0, 12, false);
    PutBrackets(document);
    ToothBracket& bracket = GetBracket(0);
    // At 11 from the edge the wedge has no face left to carry the pad. The bracket loses its
    // place, but as an undo step, so the old one can come back.
    bracket.ReplaceOnTooth(pTooth, 11, true, nullptr);
    EXPECT_FALSE(bracket.IsBracketPlaced());
    history.Undo();
    EXPECT_TRUE(bracket.IsBracketPlaced());
    // Both ends are tried: directly at the edge and beyond the end of the face.
    for (const float fLength : {0.0f, 11.0f}) {
        bracket.data.edgeArcLength = fLength;
        bracket.PlaceOnTooth(pTooth, false);
        EXPECT_FALSE(bracket.IsBracketPlaced()) << fLength;
    }
}

TEST_F(Placement, AroundACrownThatIsClosedFlatTheWalkTakesTheOuterSide)
{
    // The expected side is y - 3 both times. At -30 this side faces away from the origin and at 30
    // towards it, so it must follow from the bracket points and not from the position of the
    // tooth.
    for (const float y : {-30.0f, 30.0f}) {
        document.ClearContent();
        AddSurface(document, Box({-4, y - 3, 0}, {4, y + 3, 8}), 0x11F00);
        ToothBracket& bracket = *brackets.EnsureBracket(16);
        bracket.AddToothMeasurementPoint({{-4, y, 6}});
        bracket.AddToothMeasurementPoint({{4, y, 6}});
        // The first two points span the wanted face from z = 0 to 8, the third lies on the
        // opposite face. The middle of the pad is then expected at z = 4.
        for (const Point& p : {Point(0.3f, y - 3, 0), Point(0.3f, y - 3, 8), Point(0.3f, y + 3, 0)})
            bracket.AddBracketPoint({p}, nullptr);
        PutBrackets(document);
        ASSERT_TRUE(bracket.IsBracketPlaced());
        EXPECT_TRUE(GetSeat(16).padMiddle.IsNear({0.3f, y - 3, 4}, 0.2));
    }
}

TEST_F(Placement, CheekBesideAToothCarriesNoBracket)
{
    // The second box is a slab standing 5 units in front of the tooth's face at y = -33. A search
    // that took the outermost surface would put the pad at y = -39.
    AddSurface(document, Join(Box({-4, -33, 0}, {4, -27, 8}), Box({-4, -39, 1}, {4, -38, 12})), 0x11F00);
    ToothBracket& bracket = *brackets.EnsureBracket(16);
    bracket.AddToothMeasurementPoint({{-4, -30, 6}});
    bracket.AddToothMeasurementPoint({{4, -30, 6}});
    for (const Point& p : {Point(0, -33, 0), Point(0, -33, 8), Point(0, -27, 0)})
        bracket.AddBracketPoint({p}, nullptr);
    PutBrackets(document);
    ASSERT_TRUE(bracket.IsBracketPlaced());
    EXPECT_TRUE(GetSeat(16).padMiddle.IsNear({0, -33, 4}, 0.2));
}

TEST_F(Placement, WithoutBracketPointsTheSectionLiesBetweenTheWidthPoints)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::SeparateTeethOpenGums);
    PutBrackets(document);
    for (const uint32_t nSlot : {0u, 11u, 17u, 28u}) {
        const Seat before = GetSeat(nSlot);
        ToothBracket& bracket = GetBracket(nSlot);
        // Without these points the section can only come from the width points, so the pad may
        // shift by up to 1.2 and turn by up to 20 degrees.
        bracket.ResetBracketPoints();
        bracket.data.axisFraction = 0.5f;
        // Two of the measurement points trade places as well, and the bracket must still end up on
        // the same side.
        std::swap(bracket.data.toothMeasurementPoints[2], bracket.data.toothMeasurementPoints[3]);
        bracket.ReplaceOnTooth(GetTooth(nSlot), bracket.GetLibraryDistanceToEdge(), false, nullptr);
        ASSERT_TRUE(bracket.IsBracketPlaced()) << nSlot;
        EXPECT_LT(GetSeat(nSlot).padMiddle.Distance(before.padMiddle), 1.2) << nSlot;
        EXPECT_LT(GetDegrees(GetSeat(nSlot).inward, before.inward), 20) << nSlot;
    }
}

TEST_F(Placement, AllRealTeethGetTheirBracketsOnTheOuterSide)
{
    Dentition teeth = RealTeeth();
    if (teeth.IsEmpty())
        GTEST_SKIP() << "No sample data";
    // Case 0 has whole jaws and case 1 separate teeth with open gums. Case 2 is whole jaws again,
    // moved by 40, so a result that depended on the place of the origin would show.
    for (const int nCase : {0, 1, 2}) {
        if (nCase == 2)
            teeth.Move({0, 40, 0});
        document.ClearContent();
        AddTeeth(document, teeth, nCase == 1 ? TeethForm::SeparateTeethOpenGums : TeethForm::WholeJaws);
        PutBrackets(document);
        float fGap = 0, fOff = 0;
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const ToothPoints& tooth : GetToothPoints(*pJaw)) {
                SCOPED_TRACE(testing::Message() << "case " << nCase << ", tooth " << tooth.nNumber);
                const uint32_t nSlot = GetToothIndex(tooth.nNumber);
                // The eighth tooth of each quadrant, at slots 7, 15, 23 and 31, gets no bracket.
                ASSERT_EQ(GetBracket(nSlot).IsBracketPlaced(), nSlot % 8 < 7);
                if (nSlot % 8 == 7)
                    continue;
                const Seat seat = GetSeat(nSlot);
                EXPECT_GT((seat.padMiddle - tooth.centre).Dot(tooth.outward), 0);
                EXPECT_LT(seat.inward.Dot(tooth.outward), -0.5);
                EXPECT_NEAR(seat.fLeastGap, 0, 0.01);
                // The seventh teeth must pass the checks above but are left out of the limits on
                // gap and offset.
                if (nSlot % 8 == 6)
                    continue;
                fGap = std::max(fGap, seat.fGreatestGap);
                // Measures how far the pad's middle has drifted from the anchor that it was meant
                // for.
                fOff = std::max(fOff, seat.padMiddle.Distance(GetBracket(nSlot).data.guidePoints[0]));
            }
        }
        RecordProperty("gap" + std::to_string(nCase), std::to_string(fGap));
        RecordProperty("offset" + std::to_string(nCase), std::to_string(fOff));
        EXPECT_LT(fGap, 0.8);
        EXPECT_LT(fOff, 0.5);
    }
}

TEST_F(Placement, OnUntidyScansABracketIsOnItsOwnToothOrNotPlaced)
{
    int nPlaced = 0, nTeeth = 0;
    for (int nPatient = 0; nPatient < ScannedPatients; ++nPatient) {
        const Dentition teeth = ScannedTeeth(nPatient);
        if (teeth.IsEmpty())
            GTEST_SKIP() << "No sample data";
        document.ClearContent();
        AddTeeth(document, teeth, TeethForm::WholeJaws);
        PutBrackets(document);
        for (const LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const ToothPoints& tooth : GetToothPoints(*pJaw)) {
                SCOPED_TRACE(testing::Message() << "patient " << nPatient << ", tooth " << tooth.nNumber);
                const uint32_t nSlot = GetToothIndex(tooth.nNumber);
                // The comparison adds 1 for each tooth that can carry a bracket, so eighth teeth
                // do not lower the share.
                nTeeth += nSlot % 8 < 7;
                // On these scans a refusal is allowed; only a bracket on the wrong tooth or side
                // fails at once. The share at the end limits how many refusals there may be.
                if (!GetBracket(nSlot).IsBracketPlaced())
                    continue;
                ++nPlaced;
                const Seat seat = GetSeat(nSlot);
                // The face number is used as an index into the labels next, so a negative one has
                // to stop the test first.
                ASSERT_GE(seat.nFace, 0);
                EXPECT_EQ(pJaw->labels[static_cast<size_t>(seat.nFace)], tooth.nNumber);
                EXPECT_GT((seat.padMiddle - tooth.centre).Dot(tooth.outward), 0);
                EXPECT_LT(seat.inward.Dot(tooth.outward), 0);
            }
        }
    }
    RecordProperty("placed", std::to_string(nPlaced) + " of " + std::to_string(nTeeth));
    // Integer division rounds the limit down: with 55 teeth it is 495 / 10 = 49, so at least 50
    // have to be placed.
    EXPECT_GT(nPlaced, nTeeth * 9 / 10);
}

TEST_F(Placement, ALibraryIsOneUndoStepAndKeepsPlacesUnlessAsked)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::WholeJaws);
    const auto countPlaced = [this] {
        return std::count_if(brackets.mapBrackets.begin(), brackets.mapBrackets.end(),
                             [](const auto& entry) { return entry.second->IsBracketPlaced(); });
    };
    // The two flags after the library choose the jaws. With one of them set, 14 of the 28 teeth
    // get brackets.
    EXPECT_TRUE(brackets.ApplySelectedLibraryToAllBrackets(StandardLibrary, true, false, false, nullptr));
    EXPECT_EQ(countPlaced(), 14);
    GetBracket(1).SetAngulation(GetTooth(1), 10, false);
    GetBracket(1).SetAccepted(true);
    const Math::Matrix frame = GetBracket(1).GetCatalogPointFrame();

    brackets.ApplySelectedLibraryToAllBrackets(SmallLibrary, true, true, false, nullptr);
    // The small library serves five teeth in each quadrant, so 4 * 5 = 20 remain.
    EXPECT_EQ(countPlaced(), 20);
    EXPECT_EQ(GetBracket(5).GetLibraryId(), StandardLibrary) << "a molar only loses its bracket";
    // The pose is kept bit for bit although the library has changed, but the acceptance is not.
    // One undo brings both jaws and the acceptance back.
    EXPECT_EQ(GetBracket(1).GetCatalogPointFrame(), frame);
    EXPECT_FALSE(GetBracket(1).IsAccepted());
    history.Undo();
    EXPECT_EQ(countPlaced(), 14);
    EXPECT_TRUE(GetBracket(1).IsAccepted());

    brackets.ApplySelectedLibraryToAllBrackets(LingualLibrary, true, true, true, nullptr);
    EXPECT_EQ(countPlaced(), 28);
    // With the fourth argument set the brackets are placed anew, so the 10 degrees given above are
    // gone.
    EXPECT_EQ(GetBracket(1).data.GetAngulation(), 0);
    EXPECT_LT(GetSeat(1).inward.y, -0.5) << "from the tongue's side";
    BracketData().SetLibraryId(StandardLibrary);
}

TEST_F(Placement, ChoosingABracketKeepsAStoredPoseAndPlacesANewOne)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::WholeJaws);
    // Marks the slot as having a bracket but gives it no pose, so choosing it has to place one.
    GetBracket(2).data.bracketSet = true;
    brackets.SetCurrentBracket(2);
    ASSERT_TRUE(GetBracket(2).IsBracketPlaced());
    const Point middle = (GetBracket(2).GetBracketPoint(0) + GetBracket(2).GetBracketPoint(1)) / 2;
    EXPECT_LT(GetSeat(2).padMiddle.Distance(middle), 2) << "not at the tooth's end";

    // As a study has it, which holds no guide points.
    BracketData& data = GetBracket(2).data;
    // Moves the stored pose by hand to where no placement would put it. If choosing the bracket
    // placed it again, the frames below would differ.
    for (auto& point : data.cataloguePoints)
        point.ptPosition.z += 0.7f;
    // Empties all guide points and keeps the first, which has to be found again from the stored
    // pose alone.
    const Point anchor = std::exchange(data.guidePoints, {})[0];
    const Math::Matrix frame = GetBracket(2).GetCatalogPointFrame();
    // Toggling the current bracket lets go of it, and toggling again takes it back.
    brackets.ToggleCurrentBracket(2);
    EXPECT_EQ(document.parameters.nBracketTooth, Geometry::GeometryObjectTypes::NoTooth);
    brackets.ToggleCurrentBracket(2);
    EXPECT_EQ(GetBracket(2).GetCatalogPointFrame(), frame);
    EXPECT_EQ(data.guidePoints[0], anchor);

    // Choosing, letting go and taking back are three steps. After them the slot is again without a
    // place and a library.
    for (int i = 0; i < 3; ++i)
        history.Undo();
    EXPECT_FALSE(history.CanUndo() || data.placed);
    EXPECT_EQ(data.libraryId, NoLibrary);
    brackets.SetCurrentBracket(7);
    EXPECT_FALSE(history.CanUndo()) << "an empty slot";
}

TEST_F(Placement, AfterModeTurnsTheBracketButNeverIntoTheTooth)
{
    Geometry::GeometryObject* pTooth = AddWedge(document, 0, 12, false);
    PutBrackets(document);
    ToothBracket& bracket = GetBracket(0);
    const Seat normal = GetSeat(0);
    bracket.data.afterMode = true;
    bracket.data.offset = 0.3f;
    bracket.PlaceOnTooth(pTooth, false);
    // An offset only lifts the pad off the face by 0.3; its direction must stay the same.
    EXPECT_LT(GetDegrees(GetSeat(0).toGum, normal.toGum), 0.01);
    EXPECT_NEAR(GetSeat(0).padMiddle.Distance(normal.padMiddle), 0.3, 1e-3);
    EXPECT_GT(GetSeat(0).fLeastGap, 0.29);

    bracket.SetValueAroundAxial(5, pTooth, false, true);
    EXPECT_NEAR(GetDegrees(GetSeat(0).toGum, normal.toGum), 5, 0.01);
    const Math::Matrix frame = bracket.GetCatalogPointFrame();
    // A turn of 25 degrees would push the pad into the tooth even with the offset, so the value
    // stays 0 and the frame is unchanged.
    bracket.SetValueAroundSagittal(25, pTooth, false, true);
    EXPECT_EQ(bracket.GetValueAroundSagittal(), 0);
    EXPECT_EQ(bracket.GetCatalogPointFrame(), frame);
    // This takes back the turn of 5 degrees. If the refused turn had been recorded too, one more
    // step would be left.
    history.Undo();
    EXPECT_FALSE(history.CanUndo()) << "what is refused is no step";
    // With the third argument set the same turn is carried out, and the least gap becomes
    // negative.
    bracket.SetValueAroundSagittal(25, pTooth, true, false);
    EXPECT_LT(GetSeat(0).fLeastGap, 0) << "unless it is to be kept";
}

TEST_F(Placement, ABracketThatIsMovedAndTurnedNeitherSinksInNorLeaps)
{
    for (const Dentition& teeth : {GeneratedTeeth(), RealTeeth(true)}) {
        document.ClearContent();
        AddTeeth(document, teeth, TeethForm::SeparateTeeth);
        PutBrackets(document);
        // Near the gum line of a last molar the pad reaches over it; on its cusps it has little to stand on.
        for (const int nNumber : teeth.IsEmpty() ? std::vector<int>() : std::vector{27, 34, 47}) {
            ToothBracket& bracket = GetBracket(GetToothIndex(nNumber));
            // Each angle starts from this copy, so errors of one placement cannot add up in the
            // next.
            const BracketData start = bracket.data;
            for (const float fUp : {-1.0f, 0.0f, 1.0f}) {
                // Is empty for the first angle at each height, where there is nothing to compare
                // with and the difference counts as 0.
                std::optional<Math::Vector> last;
                for (int nAngle = -14; nAngle <= 14; ++nAngle) {
                    bracket.data = start;
                    bracket.data.SetMesialDistalFraction(start.mesialDistalFraction - 0.15f);
                    bracket.data.SetEdgeArcLength(start.edgeArcLength + fUp);
                    bracket.data.SetAngulation(static_cast<float>(nAngle));
                    bracket.PlaceOnTooth(GetTooth(GetToothIndex(nNumber)), false);
                    const Seat seat = GetSeat(GetToothIndex(nNumber));
                    ASSERT_GT(seat.fLeastGap, -0.01f) << nNumber << " at " << nAngle << ", up " << fUp;
                    // The angulation grows by one degree per step, so the pad's direction may
                    // change by less than one degree between neighbours. A larger jump means that
                    // it has tipped over to another resting place.
                    ASSERT_LT(last ? GetDegrees(*last, seat.inward) : 0, 1) << nNumber << " at " << nAngle;
                    last = seat.inward;
                }
            }
        }
    }
}

TEST_F(Placement, AnArticulatedBracketRestsOnItsMolarWithTheArmJustClearOfTheTeeth)
{
    AddTeeth(document, GeneratedTeeth(), TeethForm::SeparateTeethOpenGums);
    // Slot 13 is the mirror image of slot 5, so its arm runs along negative y and its swing has
    // the opposite sign.
    for (const auto& [nSlot, bAlongY, bSecondFlag] : {std::tuple(5u, true, true), {13u, false, false}}) {
        Motion motion(&document, nSlot, 0);
        motion.data = GetBracket(nSlot).data;
        motion.data.libraryId = 0;
        motion.data.bracketNumber = 9;
        motion.data.firstMotionFlag = bAlongY;
        motion.data.secondMotionFlag = bSecondFlag;
        motion.data.SetEdgeArcLength(4);
        motion.GlueBracket(GetTooth(nSlot), false);
        ASSERT_TRUE(motion.data.placed);
        // Takes the end of the arm, 9 units out, through the arm's own matrix and then the
        // bracket's frame. It is worked out at each call, because gluing changes both.
        const auto getArmEnd = [&] {
            return Point(0.4f, motion.data.firstMotionFlag ? 9 : -9, 0) * motion.GetArmMatrix() *
                   motion.GetCatalogPointFrame();
        };
        EXPECT_LT(getArmEnd().y, GetBracket(nSlot).GetBracketPoint(0).y - 5) << "to the front";

        // The premolar that it points to is pushed into its way.
        const float fBefore = motion.data.swingAngle;
        // The neighbour is moved by 4 away from the middle of the jaw, which is positive x for
        // slot 5 and negative x for slot 13.
        GetTooth(nSlot - 1)->parameters.matrix.Translate(nSlot == 5 ? 4 : -4, 0, 0);
        motion.GlueBracket(GetTooth(nSlot), false);
        EXPECT_GT((motion.data.swingAngle - fBefore) * (bAlongY ? 1 : -1), 5);
        const Seat seat = MeasureSeat(motion, {}, *GetTooth(nSlot));
        // A ray from the arm's end towards the teeth measures the clearance, which has to lie
        // between 0 and 0.2: the arm neither touches nor stands far off.
        const auto hit = motion.CastRayOnJaw(GetTooth(nSlot), getArmEnd(), seat.inward);
        ASSERT_TRUE(hit);
        EXPECT_NEAR(hit->fDistance, 0.1, 0.1);
    }
}

} // namespace
