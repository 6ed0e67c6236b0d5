/*
 * Checks that edits of an aligner plan keep its start and its end, and that undo, redo and the
 * stored contact distances stay consistent with it. The fixture builds a case without stages, and
 * a test divides the set-up into steps with CreateSteps before it edits. TryRandomEdits then
 * applies random edits to single teeth, tests the ends after each of them, and compares whole
 * plans after undoing and redoing a round. The history is one shared instance, so it is cleared
 * before each round and when the fixture goes.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/components/aligners/stagecolumn.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"

#include <gtest/gtest.h>

#include <random>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;

namespace
{

/// The generated set-up, on the planning tab.
class PlanEditsTest : public testing::Test, private ApplicationHooks
{
protected:
    PlanEditsTest()
    {
        MakeTeethStudy(study, GeneratedTeeth(8000), {.nStages = 0});
        pCase = study.GetGeometry(1);
        Install(this);
    }
    // Members are destroyed after this body, so the history lets go of its steps while the study
    // and its case still exist, and the hooks are taken away before this object is gone.
    ~PlanEditsTest() override
    {
        history.Clear();
        Install(nullptr);
    }
    int GetCurrentTabId() const override { return 30; }

    GeometryObject& GetTooth(int nNumber) { return *pCase->GetToothObjectByNumber(nNumber); }
    // Copies the matrices, so a plan taken earlier stays as it was while the case is edited. Two
    // plans compare equal only if the teeth come in the same order and every matrix matches
    // exactly.
    std::vector<std::map<int, Math::Matrix>> GetPlan()
    {
        std::vector<std::map<int, Math::Matrix>> plan;
        for (const GeometryObject* pTooth : pCase->GetAligners().GetTeeth())
            plan.push_back(pTooth->parameters.stageMatrices);
        return plan;
    }
    // Pairs without a reduction are left out, so an entry of no reduction and a missing entry
    // compare as equal.
    std::map<std::pair<size_t, Geometry::ToothPair>, double> GetReductions()
    {
        std::map<std::pair<size_t, Geometry::ToothPair>, double> reductions;
        const auto& rows = pCase->parameters.stripping.vStageDistances;
        for (size_t nStage = 0; nStage < rows.size(); ++nStage) {
            for (const auto& [teeth, fDepth] : rows[nStage].mapDistances) {
                if (Aligners::GetReduction(fDepth) > 0)
                    reductions[{nStage, teeth}] = Aligners::GetReduction(fDepth);
            }
        }
        return reductions;
    }
    // Stage 0 must place a tooth as blend 0 does, and stage 1000, far past the last one, as blend
    // 1000 does. ASSERT_LT leaves only this function, so the caller has to look for the fatal
    // failure itself.
    void ExpectEnds()
    {
        for (const GeometryObject* pTooth : pCase->GetAligners().GetTeeth()) {
            for (const auto& [nStage, nBlend] : {std::pair(0, 0u), {1000, 1000u}}) {
                Math::Matrix end;
                pTooth->GetToothFrameMatrix(end, nBlend, nBlend);
                const Math::Matrix stage = pCase->GetAligners().GetStageMatrix(*pTooth, nStage);
                for (const Math::Point& p : {pTooth->boundBox.ptMin, pTooth->boundBox.ptMax})
                    ASSERT_LT((p * stage).Distance(p * end), 0.01) << (pTooth->typeCode >> 8 & 0xFF);
            }
        }
    }

    // Rebuilds the column of loads that the table would show for one tooth, changes it or the case
    // in one of seven ways, and leaves the undo steps in the history.
    void EditAtRandom(std::mt19937& random)
    {
        Aligners::CaseAligners& aligners = pCase->GetAligners();
        GeometryObject& tooth = GetTooth(std::array{21, 12, 33, 11}[random() % 4]);
        Components::StageColumn column(aligners.CountStages(tooth.IsUpperJawObject()));
        // The load is the larger share of the two limits given to CreateSteps: a shift of 0.07
        // without a turn gives 0.07 / 0.25 = 0.28. Stages where both values are at most 0.05 keep
        // an empty cell. Each stage with a shift needs an entry among the turns too, as at()
        // throws otherwise.
        for (const auto& [nStage, fStep] : tooth.parameters.stageTranslations) {
            const float fTurn = tooth.parameters.stageRotations.at(nStage);
            if (std::max(fStep, fTurn) > 0.05)
                column.at(nStage).fLoad = std::max(fStep / 0.25f, fTurn / 2);
        }
        // Row 0 is the start and is not picked. The column needs at least two cells, since the
        // remainder by zero is undefined.
        const auto pickRow = [&] { return static_cast<int>(1 + random() % (column.size() - 1)); };
        const int nFrom = pickRow(), nTo = pickRow();
        // Reads the column by reference, so it has to be called after MoveCell or SpreadCells has
        // changed it.
        const auto getLoads = [&] {
            std::vector<float> loads;
            for (const Components::StageCell& cell : column)
                loads.push_back(cell.fLoad);
            return loads;
        };
        switch (random() % 7) {
        case 0:
            if (column[nFrom].fLoad > 0 && MoveCell(column, nFrom, nTo))
                aligners.MoveToothSteps(&tooth, getLoads());
            break;
        case 1:
            if (SpreadCells(column, nFrom, nFrom, std::min(nFrom, nTo), std::max(nFrom, nTo)))
                aligners.StretchToothSteps(&tooth, std::min(nFrom, nTo), getLoads());
            break;
        case 2: {
            pCase->nCurrentStage = nFrom;
            auto pSet = std::make_unique<History::HistorySet>();
            // Shifts by -0.2 to 0.2 along x in steps of 0.05. The tooth and the case's parameters
            // go into one set, so that a single undo takes back both.
            tooth.Translate({0.05f * static_cast<float>(random() % 9) - 0.2f, 0.1f, 0}, true, pSet.get(),
                            false);
            pCase->RecordParameters(pSet.get());
            history.AddSet(std::move(pSet));
            // As the mouse does with a drag that is refused.
            if (!aligners.FinishToothDrag(&tooth)) {
                // Without ClearRedo the refused drag would wait as a redo step, and the replay at
                // the end of the round could bring it back.
                history.Undo();
                history.ClearRedo();
            }
            break;
        }
        case 3:
            aligners.RepositionTooth(&tooth);
            break;
        case 4:
            aligners.StoreToothStagePosition(&tooth);
            break;
        case 5:
            aligners.AddStageRow();
            break;
        default:
            aligners.RemoveEmptyStages();
        }
    }

    void TryRandomEdits()
    {
        ASSERT_EQ(pCase->GetAligners().CreateSteps(0.25f, 2, 0.2f).toStdString(), "");
        pCase->bStageMode = true;
        // A fixed seed gives the same edits in each run, so the round and the index printed on a
        // failure are enough to find the edit again.
        std::mt19937 random(7);
        // In rounds, of which the history holds every step.
        for (int nRound = 0; nRound < 4; ++nRound) {
            history.Clear();
            const auto first = GetPlan();
            for (int i = 0; i < 50; ++i) {
                EditAtRandom(random);
                ASSERT_NO_FATAL_FAILURE(ExpectEnds()) << nRound << ", " << i;
            }
            const auto last = GetPlan();
            // If the edits had changed nothing, the comparisons after undo and redo would prove
            // nothing.
            EXPECT_TRUE(last != first);
            while (history.CanUndo())
                history.Undo();
            EXPECT_TRUE(GetPlan() == first);
            while (history.CanRedo())
                history.Redo();
            EXPECT_TRUE(GetPlan() == last);
            // Taken before the distances are calculated afresh, so this compares what the edits,
            // undo and redo left behind with a full calculation. It must not be empty, or two
            // empty maps would pass.
            const auto shown = GetReductions();
            pCase->GetAligners().CalculateToothDistances();
            EXPECT_FALSE(shown.empty());
            EXPECT_EQ(shown, GetReductions()) << nRound;
        }
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Studies::Study study{false};
    Geometry::Geometry* pCase;
};

TEST_F(PlanEditsTest, AShiftAndATurnAreDividedByTheLimits)
{
    ASSERT_EQ(pCase->GetAligners().CreateSteps(0.25f, 2, 0.2f).toStdString(), "");
    const std::map<int, float>& steps = GetTooth(21).parameters.stageTranslations;
    // Twelve matrices are the start and eleven steps: ten full ones of 0.25 and a rest of 0.07,
    // together 2.57.
    ASSERT_EQ(GetTooth(21).parameters.stageMatrices.size(), 12u);
    for (int nStage = 1; nStage <= 11; ++nStage)
        EXPECT_NEAR(steps.at(nStage), nStage < 11 ? 0.25 : 0.07, 0.005) << nStage;
    EXPECT_EQ(GetTooth(12).parameters.stageMatrices.size(), 5u);
    // Only the start is stored for a tooth that has no steps.
    EXPECT_EQ(GetTooth(16).parameters.stageMatrices.size(), 1u);
    ExpectEnds();

    const auto plan = GetPlan();
    // Limits of zero and close to zero must be refused with a message, and the plan made before
    // must survive the refusal.
    for (const float fLimit : {0.0f, 0.005f})
        EXPECT_FALSE(pCase->GetAligners().CreateSteps(fLimit, 2, 0.2f).isEmpty());
    EXPECT_TRUE(GetPlan() == plan);
}

TEST_F(PlanEditsTest, NoEditLosesTheEndsOrTheDistances)
{
    TryRandomEdits();
}

TEST_F(PlanEditsTest, NorInATurnedCaseWithAMovedLowerJaw)
{
    // Both changes come before the steps are created, so the plan is made and edited in the turned
    // case.
    pCase->parameters.documentMatrix.RotateX(20);
    pCase->GetGeometryObjectOfType(0x10700)->parameters.matrix.Translate(2, 1, -3);
    TryRandomEdits();
}

} // namespace
