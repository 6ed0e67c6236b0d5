/*
 * Tests how the way of each tooth is divided into aligner steps, and how those steps stand up to
 * edits, undo and redo. Most tests create the steps, change them through the table or a simulated
 * drag, and then compare the stage matrices, the table text or the distances. The tests of the
 * search itself need no document and call it with a bare gauge and a goal. The plan, the tables
 * and the history are shared by the fixture's helpers, so an edit made through one shows in the
 * others.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "tests/aligners/plantest.h"

#include <gmock/gmock.h>

#include <random>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;

namespace
{

// Adds snapshots of the plan, checks that must hold after any edit, and a random editor to the
// base fixture.
class Plan : public PlanTest
{
protected:
    std::vector<std::map<int, Math::Matrix>> GetPlan()
    {
        // The maps are copied, so a snapshot keeps its values while later edits change the teeth,
        // and two of them can be compared with ==.
        std::vector<std::map<int, Math::Matrix>> plan;
        for (const GeometryObject* pTooth : aligners.GetTeeth())
            plan.push_back(pTooth->parameters.stageMatrices);
        return plan;
    }
    /// Also those of teeth that stand still, which have no cells.
    std::map<std::pair<size_t, Geometry::ToothPair>, double> GetReductions()
    {
        std::map<std::pair<size_t, Geometry::ToothPair>, double> reductions;
        const auto& rows = document.parameters.stripping.vStageDistances;
        for (size_t nStage = 0; nStage < rows.size(); ++nStage) {
            for (const auto& [teeth, fDepth] : rows[nStage].mapDistances)
                reductions[{nStage, teeth}] = Aligners::GetReduction(fDepth);
        }
        // The key holds both stage and pair, because the same two teeth can appear in several
        // stages.
        return reductions;
    }
    void ExpectEnds()
    {
        // However the steps are edited, stage 0 must stay at blend 0 and the last stage at blend
        // 1000. For a tooth with a single stage both are the same matrix, so it has to match both
        // ends.
        for (const GeometryObject* pTooth : aligners.GetTeeth()) {
            const auto& stages = pTooth->parameters.stageMatrices;
            for (const auto& [stage, nBlend] :
                 {std::pair(stages.at(0), 0u), {stages.rbegin()->second, 1000u}}) {
                Math::Matrix end;
                // Two opposite corners of the box are compared instead of the matrices, so the
                // tolerance of 0.01 is a distance at the tooth itself and covers shift and turn
                // together.
                pTooth->GetToothFrameMatrix(end, nBlend, nBlend);
                for (const Math::Point& p : {pTooth->boundBox.ptMin, pTooth->boundBox.ptMax})
                    ASSERT_LT((p * stage).Distance(p * end), 0.01) << (pTooth->typeCode >> 8 & 0xFF);
            }
        }
    }
    void ExpectFreshDistances()
    {
        // Edits update the distances as they go. What they left is read first, then everything is
        // calculated anew, and both must agree. The check for IPR makes sure that there is
        // something to compare.
        const auto shown = ReadStageTables(tables);
        const auto reductions = GetReductions();
        EXPECT_THAT(shown, testing::Contains(testing::HasSubstr("IPR"))) << "33 runs into its neighbour";
        ASSERT_EQ(aligners.CalculateToothDistances().toStdString(), "");
        tables.UpdateTables();
        EXPECT_EQ(ReadStageTables(tables), shown);
        EXPECT_EQ(GetReductions(), reductions);
    }
    /// As the mouse does it.
    void DragTooth(int nNumber, int nStage, const Math::Vector& way)
    {
        document.nCurrentStage = nStage;
        auto pSet = std::make_unique<History::HistorySet>();
        GetTooth(nNumber).Translate(way, true, pSet.get(), false);
        // The parameters have to be in the set before it is moved into the history, since pSet is
        // empty afterwards.
        document.RecordParameters(pSet.get());
        history.AddSet(std::move(pSet));
        // A refused drag is undone and its redo dropped, so it leaves no trace in the history.
        // TryRandomEdits relies on this when it tells by the top command whether an edit was
        // taken.
        if (!aligners.FinishToothDrag(&GetTooth(nNumber))) {
            history.Undo();
            history.ClearRedo();
        }
    }

    /// Returns the kind of the edit.
    uint32_t EditAtRandom(std::mt19937& random)
    {
        // 21 and 33 are listed twice and so come up twice as often as 11 and 12.
        const int nNumber = std::array{21, 12, 33, 21, 33, 11}[random() % 6];
        TableHand hand(tables, nNumber);
        // Rows count from 1, as row 0 is the start. An empty column counts as one row, which keeps
        // the modulo from dividing by zero.
        const auto pickRow = [&](size_t nRows) {
            return static_cast<int>(1 + random() % std::max<size_t>(nRows, 1));
        };
        const int nFrom = pickRow(hand.Read().size());
        // The target may lie above the source or up to three rows below it, but not past the last
        // row. With 12 rows and nFrom 10 it is 1 to 11.
        const int nTo = pickRow(static_cast<size_t>(std::min(hand.table.rowCount() - 1, nFrom + 3)));
        const auto nKind = static_cast<uint32_t>(random() % 7);
        switch (nKind) {
        case 0:
            hand.Drag(nFrom, nTo);
            break;
        case 1:
            hand.Stretch(pickRow(static_cast<size_t>(nFrom)), nFrom, nTo);
            break;
        case 2:
            // The x part runs from -0.2 to 0.2 in steps of 0.05, so the tooth is pushed to either
            // side.
            DragTooth(nNumber, nFrom, {0.05f * static_cast<float>(random() % 9) - 0.2f, 0.1f, 0});
            break;
        case 3:
        case 4:
            hand.Click(nFrom, nKind == 3 ? Qt::LeftButton : Qt::RightButton, Qt::AltModifier);
            break;
        case 5:
            aligners.AddStageRow();
            break;
        default:
            aligners.RemoveEmptyStages();
        }
        return nKind;
    }

    void TryRandomEdits()
    {
        CreateSteps();
        // Creating the steps is itself an undo step. It is cleared away so that undoing the edits
        // ends exactly at the first snapshot.
        history.Clear();
        const auto first = GetPlan();
        const auto firstShown = ReadStageTables(tables);
        // The seed is fixed, so each run makes the same edits and a failure can be repeated.
        std::mt19937 random(7);
        std::array<int, 7> taken{};
        for (int nEdits = 0; nEdits < 200;) {
            const uint32_t nTop = history.GetTopCommandId();
            const uint32_t nKind = EditAtRandom(random);
            ASSERT_NO_FATAL_FAILURE(ExpectEnds()) << nEdits;
            // An edit that changes nothing or is refused leaves the top command as it was. It
            // isn't counted, so the loop goes on until 200 edits have been taken.
            if (history.GetTopCommandId() == nTop)
                continue;
            ++taken[nKind];
            if (++nEdits % 50 == 0)
                ExpectFreshDistances();
        }
        // Were one kind of edit nearly always refused, the run would say little about it, so each
        // must have been taken at least ten times.
        EXPECT_THAT(taken, testing::Each(testing::Ge(10)));

        const auto last = GetPlan();
        // As many undos as edits must empty the history, which holds only if each edit is exactly
        // one undo step and the fresh distances add none.
        for (int i = 0; i < 200; ++i)
            history.Undo();
        EXPECT_FALSE(history.CanUndo());
        EXPECT_TRUE(GetPlan() == first);
        EXPECT_EQ(ReadStageTables(tables), firstShown);
        while (history.CanRedo())
            history.Redo();
        EXPECT_TRUE(GetPlan() == last);
    }
};

TEST_F(Plan, AShiftAndATurnAreDividedByTheLimitsInOneUndoStep)
{
    document.parameters.fMaxStripping = 0.5f;
    const auto before = GetPlan();
    CreateSteps();
    // Stage 0 is the start, so 12 matrices are 11 steps: ten of 0.25 and a last one of 0.1 make up
    // the whole way of 2.6. Tooth 16 stands still and has only its start.
    ASSERT_EQ(GetTooth(21).parameters.stageMatrices.size(), 12u);
    for (int nStage = 1; nStage <= 11; ++nStage)
        EXPECT_FLOAT_EQ(GetTooth(21).parameters.stageTranslations.at(nStage), nStage < 11 ? 0.25f : 0.1f)
            << nStage;
    EXPECT_EQ(GetTooth(12).parameters.stageMatrices.size(), 5u);
    EXPECT_EQ(GetTooth(16).parameters.stageMatrices.size(), 1u);
    ExpectEnds();

    // A single undo must take back the matrices and the distances together, and leave the
    // stripping limit that was set before.
    history.Undo();
    EXPECT_TRUE(GetPlan() == before);
    EXPECT_EQ(document.parameters.fMaxStripping, 0.5f);
    EXPECT_TRUE(document.parameters.stripping.vStageDistances.empty());
    EXPECT_GT(aligners.CountSteps(true, 0.25f, 2), 0) << "as many as there would be";
}

TEST(StageSearch, AWayOfWholeStepsHasNoStubAtItsEnd)
{
    using namespace Aligners;
    const ToothGauge gauge{{{0, 0, 1}}, {{{0, 0, 0}, {0, 1, 0}}}, true};
    Math::Matrix goal;
    goal.Translate(3, 0, 0);
    // The way of 3 divides evenly: 30 steps of 0.1, 20 of 0.15 or 12 of 0.25. A rounding error
    // could add one more tiny step, which the count and the size of each step would both reveal.
    for (const auto& [fLimit, nSteps] : {std::pair(0.1, 30u), {0.15, 20u}, {0.25, 12u}}) {
        const std::vector<Step> steps = SearchStages(gauge, {}, goal, {{fLimit, 2}, {}, {}});
        ASSERT_EQ(steps.size(), nSteps);
        for (const Step& step : steps)
            EXPECT_NEAR(step.size.fMove, fLimit, 0.002);
    }
}

TEST(StageSearch, NoStepTurnsAToothFartherThanItsLimit)
{
    using namespace Aligners;
    constexpr float Far = 1000;
    // The third one turns it within the plane of its axis and its first point.
    const ToothGauge gauge{{{0, 0, 1}}, {{{0, 0, 0}, {0, 1, 0}}}, true};
    for (const auto& [name, turn] : {std::pair("rotation", &Math::Matrix::RotateY),
                                     {"tipping", &Math::Matrix::RotateZ},
                                     {"torque", &Math::Matrix::RotateX}}) {
        SCOPED_TRACE(name);
        Math::Matrix goal;
        (goal.*turn)(-15);
        // With a move limit of 100 only the turn decides. 15 degrees at 2 a step are seven full
        // steps and a last one of 1 degree, eight in all.
        const std::vector<Step> steps = SearchStages(gauge, {}, goal, {{100, 2}, {}, {}});
        ASSERT_EQ(steps.size(), 8u);
        Math::Matrix before;
        for (const Step& step : steps) {
            double fWay = 0;
            // Points far out on all three axes make a small turn visible. One on the axis of the
            // turn stays where it is, so the largest of the three ways counts.
            for (const Math::Point& p : {Math::Point(Far, 0, 0), {0, Far, 0}, {0, 0, Far}})
                fWay = std::max<double>(fWay, (p * before).Distance(p * step.pose));
            // 2 degrees at a distance of 1000 are about 34.9. The last step covers only half of
            // that, about 17.5, hence its tolerance of 18.
            EXPECT_NEAR(fWay, Far * 2 * 3.14159 / 180, &step == &steps.back() ? 18 : 0.1);
            EXPECT_NEAR(step.size.fTurn, &step == &steps.back() ? 1 : 2, 0.01);
            before = step.pose;
        }
    }
}

TEST_F(Plan, LimitsThatGiveNoPlanAreRefused)
{
    CreateSteps();
    const auto plan = GetPlan();
    // Besides a zero for either limit, a move of 0.005 is refused although it is positive. The
    // refusal has to come before the stages are touched.
    for (const auto& [fMove, fTurn] : {std::pair(0.0f, 2.0f), {0.25f, 0.0f}, {0.005f, 2.0f}}) {
        EXPECT_NE(aligners.CreateSteps(fMove, fTurn, 0.5f), "") << fMove;
        EXPECT_TRUE(aligners.bStagesCalculated && GetPlan() == plan) << "the old plan still holds";
    }
}

TEST_F(Plan, SmallStepsAreCountedAsTheTableHasThem)
{
    for (const float fMove : {0.25f, 0.05f, 0.02f}) {
        // The steps are first counted without a valid plan, then the plan is made and must have
        // just as many. CountStages includes the start, hence the 1 taken off.
        aligners.bStagesCalculated = false;
        const int nUpper = aligners.CountSteps(true, fMove, 2), nLower = aligners.CountSteps(false, fMove, 2);
        CreateSteps(fMove);
        EXPECT_EQ(nUpper, aligners.CountStages(true) - 1);
        EXPECT_EQ(nLower, aligners.CountStages(false) - 1);
        EXPECT_EQ(aligners.CountSteps(true, fMove, 2), nUpper);
        // No column of a tooth that moves is empty.
        for (const Geometry::GeometryObject* pTooth : aligners.GetTeeth()) {
            const auto nStages = static_cast<int>(pTooth->parameters.stageMatrices.size());
            int nShown = 0;
            for (int nStage = 1; nStage < nStages; ++nStage)
                nShown += aligners.GetShownStep(*pTooth, nStage).has_value();
            // One step may be too small to show. Of the 11 steps in 12 stages, at least 10 need a
            // cell.
            EXPECT_GE(nShown, nStages - 2) << pTooth->typeCode << " at " << fMove;
        }
    }
}

TEST_F(Plan, EditsAtTheEdgeOfAStepKeepBothEnds)
{
    // At 0.5 a step the way of 2.6 gives six steps, the last of only 0.1, so the edits below work
    // close to that short end.
    CreateSteps(0.5f);
    GeometryObject& tooth = GetTooth(21);
    TableHand hand(tables, 21);
    const auto stretch = [&](std::vector<float> loads) { aligners.StretchToothSteps(&tooth, 1, loads); };
    const std::tuple<const char*, const char*, std::function<void()>> cases[] = {
        {"a drag that leaves less than a step", "44462",
         [&] {
             DragTooth(21, 4, {0, -0.3f, 0});
         }},
        {"a drag to the set-up", "44445",
         [&] {
             DragTooth(21, 5, {0, -0.095f, 0});
         }},
        {"all in one cell", "9", [&] { hand.Stretch(1, 6, 1); }},
        {"a drop after a step too small for a cell", "4..4445",
         [&] {
             stretch({0, 1, 0.06f, 1, 1, 1, 1, 0.2f});
             hand.Drag(3, 4);
         }},
        {"a tooth that has been at its set-up before", "449541",
         [&] {
             const Math::Matrix end = tooth.parameters.stageMatrices.at(6);
             // The tooth now reaches its set-up at stage 3, leaves it and comes back at stage 6.
             // The stages after the first arrival must not be cut off as empty.
             tooth.parameters.stageMatrices[3] = end;
             DragTooth(21, 4, {});
             EXPECT_FALSE(aligners.RemoveEmptyStages());
         }},
    };
    history.Clear();
    for (const auto& [name, loads, edit] : cases) {
        SCOPED_TRACE(name);
        edit();
        EXPECT_EQ(hand.Read(), loads);
        ExpectEnds();
        // Each case counts on a full column again: the third one takes row 6, though the second
        // leaves only five cells.
        aligners.RepositionTooth(&tooth);
    }
}

TEST_F(Plan, OnlyWhatNoPlanWouldMakeIsTooLarge)
{
    // On a long turn the steps look larger when they are measured anew.
    GetTooth(12).parameters.matrix.RotateZ(60);
    for (const float fMove : {0.25f, 0.3f, 0.37f, 0.5f, 1.0f}) {
        // The limits are uneven on purpose, and no plan may break the limits it was made with,
        // neither as created nor after its positions are recalculated.
        ASSERT_EQ(aligners.CreateAlignerStages(Aligners::BothJaws, fMove, 2 + fMove).toStdString(), "");
        EXPECT_THAT(aligners.GetTooLargeSteps(), testing::IsEmpty()) << fMove;
        for (GeometryObject* pTooth : aligners.GetTeeth())
            aligners.RecalculateStagePositions(pTooth);
        EXPECT_THAT(aligners.GetTooLargeSteps(), testing::IsEmpty()) << fMove;
    }
    CreateSteps();
    DragTooth(21, 3, {0.2f, 0, 0});
    DragTooth(33, 2, {0, 4, 0});
    // Only the stage that was dragged may be listed for each tooth, not the ones after it.
    EXPECT_THAT(aligners.GetTooLargeSteps(),
                testing::ElementsAre(testing::Pair(21, std::vector{3}), testing::Pair(33, std::vector{2})));
}

TEST_F(Plan, ADragLeavesNoAlignerThatMovesNoTooth)
{
    // Tooth 33 moves by 1, which is four steps of 0.25, so stage 2 lies in the middle and stage 4
    // at the end. The second drag builds on the first without a new plan.
    for (const int nStage : {2, 4}) {
        for (const float fAside : {0.02f, 0.03f, 0.04f, 0.1f, 0.2f, 0.28f, 0.29f}) {
            CreateSteps();
            DragTooth(33, nStage, {0, fAside, 0});
            EXPECT_THAT(aligners.GetIdleStages(false), testing::IsEmpty()) << nStage << ' ' << fAside;
            DragTooth(33, nStage, {fAside, 0, 0});
            EXPECT_THAT(aligners.GetIdleStages(false), testing::IsEmpty()) << nStage << ' ' << fAside;
        }
    }
}

TEST_F(Plan, AToothWithoutAnAxisDoesNotTurnAndIsNamed)
{
    for (const int nNumber : {21, 16})
        document.GetBrackets().GetBracket(GetToothCode(nNumber))->data.referencePointsValid = false;
    EXPECT_EQ(aligners.GetBracketMovementStatistics().lower.fCosine, 1);
    // Both start at 0, so the cosine of 1, which means no turn, must really have been written.
    float fMove = 0, fCosine = 0;
    aligners.GetBracketDisplacement(GetToothCode(21), {}, GetTooth(21).parameters.matrix, fMove, fCosine);
    EXPECT_EQ(fCosine, 1);
    CreateSteps();
    EXPECT_EQ(TableHand(tables, 21).Read(), "");
    // 16 has lost its axis too, but it stands still and so isn't named.
    EXPECT_EQ(aligners.GetUnmeasurableTeeth(), std::vector{21});
}

TEST_F(Plan, TheStatisticsFollowTheSelector)
{
    const Aligners::MovementStatistics whole = aligners.GetBracketMovementStatistics();
    EXPECT_NEAR(whole.upper.fMost, 2.6, 0.001);
    EXPECT_NEAR(whole.lower.fMost, 1, 0.001);
    EXPECT_NEAR(Aligners::GetAngleOfCosine(whole.all.fCosine), 7, 0.3);
    document.SelectGeometryObject(GetToothCode(33));
    // 500 is half of the 1000 that make the whole way, so 33 has gone 0.5 of its 1. The least of
    // all is 0 because some lower tooth doesn't move.
    aligners.SetStage(500, false);
    const Aligners::MovementStatistics half = aligners.GetBracketStageStatistics(Aligners::LowerJawOnly);
    EXPECT_NEAR(half.selected.fLeast, 0.5, 0.001);
    EXPECT_NEAR(half.all.fMost, 0.5, 0.001);
    EXPECT_EQ(half.all.fLeast, 0);
}

TEST_F(Plan, NoEditLosesTheEndsOrTheDistances)
{
    TryRandomEdits();
}

TEST_F(Plan, NorInATurnedCaseWithAMovedLowerJaw)
{
    // Both changes must be made before TryRandomEdits creates the steps, so that plan, drags and
    // distances are all worked out in the moved frames.
    document.parameters.documentMatrix.RotateX(20);
    document.GetGeometryObjectOfType(0x10700)->parameters.matrix.Translate(2, 1, -3);
    TryRandomEdits();
}

} // namespace
