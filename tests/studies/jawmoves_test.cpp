/*
 * Checks that moving one or both jaws carries the whole treatment plan along. GetPlan samples
 * points of the teeth, brackets and arches in the world at several moments of the plan,
 * ExpectMoved compares two such samples through one matrix for each jaw, and the fixture supplies
 * the study. The test takes a sample, applies a transform and samples again, then does the same
 * around undo and redo.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"

#include <gtest/gtest.h>

namespace Kiru::Fixtures
{
namespace
{

using Geometry::GeometryObject;

/// Some places of an object, in the world.
using Places = std::vector<Math::Point>;

/// Where everything stands at the start, on its way, at the end, in each stage and in each named position.
std::map<std::string, Places> GetPlan(Geometry::Geometry& document)
{
    std::map<std::string, Places> plan;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        // Each key starts with a type code, from which ExpectMoved works out the jaw.
        Places& handles = plan[std::to_string(pObject->typeCode) + " handles"];
        handles = {pObject->GetPivot()};
        // Those of a jaw lie along the case.
        if (pObject->IsTooth())
            handles.push_back(pObject->GetPivot() + pObject->axisA);
    }
    // 0 and 65536 serve as type codes of the upper and the lower jaw.
    for (const bool bUpper : {false, true})
        plan[bUpper ? "0 arch" : "65536 arch"] =
            document.GetArches().GetArchCurve(bUpper).data.vControlPoints;
    const auto note = [&](const std::string& when) {
        for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
            Places& places = plan[std::to_string(pObject->typeCode) + ' ' + when];
            Math::Matrix world;
            pObject->GetWorldMatrix(world);
            for (const size_t v : {size_t{0}, pObject->vecVertices.size() / 2})
                places.push_back(pObject->vecVertices[v].ptPosition * world);
            const auto* pBracket = document.GetBrackets().GetBracket(pObject->typeCode);
            if (!pObject->IsAttachment() && pBracket)
                places.push_back(pBracket->GetReferencePoint(0) * world);
        }
    };
    // Both blends move together: the start, 400 of 1000 on the way, and the end.
    for (const uint32_t nBlend : {0, 400, 1000}) {
        document.idTriple.nDocumentBlend = document.idTriple.nSelectionBlend = nBlend;
        note("at " + std::to_string(nBlend));
    }
    document.bStageMode = true;
    // The loop counts in the document's own field, because note reads the positions from the
    // document as it stands. Three stages give four states, 0 to 3; the field then goes back to
    // -1.
    for (document.nCurrentStage = 0; document.nCurrentStage < 4; ++document.nCurrentStage)
        note("in stage " + std::to_string(document.nCurrentStage));
    document.nCurrentStage = -1;
    document.bStageMode = false;
    const uint32_t nCurrent = document.currentPositionId;
    // Selecting a position records history. It goes into this set instead of the shared stack,
    // where it would come between the test's transform and its Undo.
    History::HistorySet dropped;
    for (const auto& [id, name] : document.names) {
        document.SelectPosition(id, &dropped);
        note("in position " + std::to_string(id));
    }
    document.SelectPosition(nCurrent, &dropped);
    return plan;
}

void ExpectMoved(const std::map<std::string, Places>& plan, const std::map<std::string, Places>& now,
                 const Math::Matrix& upper, const Math::Matrix& lower)
{
    ASSERT_EQ(plan.size(), now.size());
    for (const auto& [what, places] : plan) {
        // stoi stops at the space, so "65536 arch" gives 65536, a lower jaw.
        const Math::Matrix& way = GeometryObject::IsUpper(std::stoi(what)) ? upper : lower;
        ASSERT_EQ(places.size(), now.at(what).size());
        for (size_t i = 0; i < places.size(); ++i)
            EXPECT_LT((places[i] * way).Distance(now.at(what)[i]), 2e-3) << what << ", " << i;
    }
}

/// With both models, as a planning program delivers them, or with the set-up alone.
class MovedJaws : public testing::TestWithParam<bool>
{
protected:
    MovedJaws()
    {
        Studies::Study whole(false);
        MakeTeethStudy(GetParam() ? study : whole, GeneratedTeeth(), {.nStages = 3});
        // Without both models, only the second one of the complete study is copied, and it becomes
        // geometry 0 here.
        if (!GetParam())
            study.AddGeometry()->CopyFrom(*whole.GetGeometry(1));
        study.GlueAttachmentsAfterOpen();
        // The flag serves as the index: true is 1, the set-up beside the other model, and false is
        // 0, the set-up alone.
        pSetup = study.GetGeometry(GetParam());
        AddToothWidths(*pSetup, GeneratedTeeth());
        for (const bool bUpper : {false, true})
            pSetup->GetArches().GetArchCurve(bUpper).DeriveControlPoints();
        // Two rotations and a shift, so that a part left out or applied in the wrong order can't
        // go unnoticed.
        turn.RotateX(25);
        turn.RotateZ(-40);
        turn.Translate(3, -20, 11);
    }
    // The stack is shared by the process and is cleared while the study still exists, since
    // members are destroyed after this body.
    ~MovedJaws() override { History::HistoryStack::Instance()->Clear(); }

    Studies::Study study{false};
    Geometry::Geometry* pSetup;
    Math::Matrix turn;
};

TEST_P(MovedJaws, KeepThePlanOfTheirTeeth)
{
    // The bite is planned, too.
    pSetup->GetGeometryObjectOfType(0x10700)->parameters.matrix.RotateZ(3);
    // Takes the turned bite into the stored plan; the samples come after it.
    pSetup->StoreCurrentMatrices();
    Aligners::CaseAligners& aligners = pSetup->GetAligners();
    pSetup->idTriple = {1000, 1000, 0};
    pSetup->CalculatePerObjectAxes();
    const auto plan = GetPlan(*pSetup);
    const float fMost = aligners.GetBracketMovementStatistics().all.fMost;
    // Makes sure that the teeth do move in this plan; with a plan at rest the comparisons would
    // prove little.
    EXPECT_GT(fMost, 2);
    EXPECT_EQ(plan.at("0 arch").size(), 5);

    Geometry::Geometry& document = *study.GetGeometry(0);
    // The transform is given to geometry 0 but checked on the set-up. With two models they are
    // different documents, so the move has to reach both.
    document.ApplyTransform(true, true, turn);
    const auto moved = GetPlan(*pSetup);
    ExpectMoved(plan, moved, turn, turn);
    // Moving the jaws as a whole must not count as movement of the teeth within them.
    EXPECT_NEAR(aligners.GetBracketMovementStatistics().all.fMost, fMost, 1e-3);

    // One jaw, to close the bite.
    const Math::Matrix slide = Math::Translation({0, 0, 2});
    // Only the lower jaw moves, so the upper one is compared through an identity matrix.
    document.ApplyTransform(false, true, slide);
    ExpectMoved(moved, GetPlan(*pSetup), {}, slide);
    // A single step has to take back the whole move, including stages and named positions.
    History::HistoryStack::Instance()->Undo();
    ExpectMoved(moved, GetPlan(*pSetup), {}, {});
    History::HistoryStack::Instance()->Redo();
    ExpectMoved(moved, GetPlan(*pSetup), {}, slide);
}

// Runs the test once for the set-up alone and once with both models.
INSTANTIATE_TEST_SUITE_P(, MovedJaws, testing::Bool());

} // namespace
} // namespace Kiru::Fixtures
