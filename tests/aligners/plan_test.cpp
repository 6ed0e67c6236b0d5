#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/toothway.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"

#include <gtest/gtest.h>

#include <random>

namespace Kiru::Aligners
{
namespace
{

using Geometry::GeometryObject;

class PlanTest : public testing::Test
{
protected:
    PlanTest()
    {
        Fixtures::MakeTeethStudy(study, Fixtures::GeneratedTeeth(6000),
                                 {.nStages = 0, .bAttachments = false});
        history.Clear();
    }
    ~PlanTest() override { history.Clear(); }

    Geometry::Geometry& GetDocument() { return *study.GetCurrentGeometry(); }
    CaseAligners& GetPlan() { return GetDocument().GetAligners(); }
    GeometryObject& GetTooth(int nNumber)
    {
        return *GetDocument().GetGeometryObjectOfType(Fixtures::GetToothCode(nNumber));
    }
    std::vector<std::map<int, Math::Matrix>> GetStages()
    {
        std::vector<std::map<int, Math::Matrix>> stages;
        for (const GeometryObject* pTooth : GetPlan().GetTeeth())
            stages.emplace_back(pTooth->parameters.stageMatrices.begin(),
                                pTooth->parameters.stageMatrices.end());
        return stages;
    }
    std::vector<double> GetReductions()
    {
        std::vector<double> reductions;
        for (int nStage = 0; nStage < GetPlan().CountStages(true); ++nStage) {
            for (const auto& [a, b] : {std::pair(11, 21), {21, 22}, {11, 12}, {12, 13}, {32, 33}, {33, 34}})
                reductions.push_back(GetPlan().GetStageReduction(nStage, Fixtures::GetToothCode(a),
                                                                 Fixtures::GetToothCode(b)));
        }
        return reductions;
    }
    static float GetOffset(const GeometryObject& tooth, const Math::Matrix& a, const Math::Matrix& b)
    {
        float fMost = 0;
        for (const Geometry::Vertex& vertex : tooth.vecVertices)
            fMost = std::max(fMost, (vertex.ptPosition * a).Distance(vertex.ptPosition * b));
        return fMost;
    }

    Studies::Study study{false};
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

TEST_F(PlanTest, AWayIsDividedByTheLimitsInOneUndoStep)
{
    const auto before = GetStages();
    ASSERT_EQ(GetPlan().CreateSteps(0.25f, 2, 0.5f).toStdString(), "");
    const auto getSteps = [](const auto& sizes) {
        std::vector<float> steps;
        for (const auto& [nStage, fSize] : sizes) {
            if (fSize > 0)
                steps.push_back(fSize);
        }
        return steps;
    };
    std::vector<float> shift(10, 0.25f);
    shift.push_back(0.07f);
    EXPECT_EQ(getSteps(GetTooth(21).parameters.stageTranslations), shift);
    EXPECT_EQ(getSteps(GetTooth(12).parameters.stageRotations).size(), 4u);
    EXPECT_TRUE(getSteps(GetTooth(16).parameters.stageTranslations).empty());
    EXPECT_TRUE(getSteps(GetTooth(16).parameters.stageRotations).empty());
    history.Undo();
    EXPECT_TRUE(GetStages() == before);
}

TEST_F(PlanTest, LimitsThatGiveNoPlanAreRefused)
{
    const auto before = GetStages();
    for (const float fMove : {0.0f, 0.005f}) {
        EXPECT_NE(GetPlan().CreateSteps(fMove, 2, 0.5f), "") << fMove;
        EXPECT_FALSE(GetPlan().bStagesCalculated);
        EXPECT_TRUE(GetStages() == before);
    }
}

TEST_F(PlanTest, AfterAnyEditsTeethStartAndEndInTheirPlaces)
{
    GetDocument().parameters.documentMatrix.RotateZ(20);
    CaseAligners& plan = GetPlan();
    ASSERT_EQ(plan.CreateSteps(0.25f, 2, 0.5f).toStdString(), "");
    const auto first = GetStages();
    std::mt19937 random(5);
    int nEdits = 0;
    for (int i = 0; i < 200; ++i) {
        GeometryObject& tooth = GetTooth(std::array{21, 12, 33}[random() % 3]);
        std::vector<float> loads(2 + random() % 14);
        for (size_t k = 1; k < loads.size(); ++k)
            loads[k] = random() % 3 == 0 ? 0 : 0.3f + static_cast<float>(random() % 8) / 10;
        const uint32_t nTop = history.GetTopCommandId();
        switch (random() % 5) {
        case 0:
            plan.MoveToothSteps(&tooth, loads);
            break;
        case 1:
            plan.StretchToothSteps(&tooth, 1 + static_cast<int>(random() % (loads.size() - 1)), loads);
            break;
        case 2:
            plan.StoreToothStagePosition(&tooth);
            break;
        case 3:
            plan.AddStageRow();
            break;
        default:
            plan.RemoveEmptyStages();
        }
        nEdits += history.GetTopCommandId() != nTop;
        const ToothWay way(tooth);
        ASSERT_LT(GetOffset(tooth, plan.GetStageMatrix(tooth, 0), way.start), 0.01) << i;
        ASSERT_LT(GetOffset(tooth, plan.GetStageMatrix(tooth, MostStages), way.end), 0.01) << i;
        // The history isn't endless.
        if (i == 30) {
            for (int k = 0; k < nEdits; ++k)
                history.Undo();
            ASSERT_TRUE(GetStages() == first);
        }
    }
    EXPECT_GT(nEdits, 100);
    const std::vector<double> shown = GetReductions();
    EXPECT_GT(std::ranges::max(shown), 0) << "33 is pushed into its neighbour";
    ASSERT_EQ(plan.CalculateToothDistances().toStdString(), "");
    EXPECT_EQ(GetReductions(), shown);
}

} // namespace
} // namespace Kiru::Aligners
