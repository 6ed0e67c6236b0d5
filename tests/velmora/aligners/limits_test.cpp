/*
 * Plays the fourth step, in which the limits of a plan are typed, through the editor's own fields
 * and buttons. Each test writes a case, walks to that step and goes on from there, and the plan of
 * tooth 21 is read as a short text from the table of the fifth step. The tests tell when a plan
 * that was edited by hand is kept, when new limits replace it, and what the user hears of teeth
 * that can't be divided into steps or don't move.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/tablehand.h"
#include "tests/velmora/aligners/sixsteps.h"

#include <QDoubleSpinBox>
#include <QLabel>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

class AlignerLimits : public SixStepsTest
{
protected:
    void GoToLimits()
    {
        Begin();
        Open("case.zev");
        for (int i = 0; i < 3; ++i)
            Next();
    }
    std::string ReadPlan() const { return TableHand(editor.panel, 21).Read(); }

    const QString move = "Maximal move per step [mm]";
    const QString stripping = "Maximal stripping [mm]";
};

TEST_F(AlignerLimits, AnEditedPlanStaysUntilALimitChangesWhereverTheUserGoes)
{
    WriteCase({.nStages = 0},
              [](Geometry::Geometry& document) { document.GetAligners().CreateSteps(1, 2, 0.4f); });
    GoToLimits();
    EXPECT_EQ(Find<QDoubleSpinBox>(move).value(), 1);
    EXPECT_EQ(Find<QDoubleSpinBox>(stripping).value(), 0.4);
    Next();
    // The plan read "442" before. The second mark moves down by one and the third follows, which
    // leaves a dot in the gap.
    TableHand(editor.panel, 21).Drag(2, 3);
    Back();
    Next();
    ASSERT_EQ(ReadPlan(), "4.42");

    Back();
    editor.WillAnswer("changed by hand", "No");
    editor.Click("Create steps");
    EXPECT_EQ(GetStep(), 4u);
    editor.WillAnswer("changed by hand", "Yes");
    editor.Click("Create steps");
    ASSERT_EQ(ReadPlan(), "442");
    Back();
    // Nothing is lost, so nobody is asked.
    editor.Click("Create steps");
    ASSERT_EQ(ReadPlan(), "442");
    TableHand(editor.panel, 21).Drag(2, 3);

    // One that is typed back hasn't changed.
    for (const auto& [limit, fOther, fPlanned] : {std::tuple(move, 0.8, 1.0), {stripping, 0.3, 0.4}}) {
        Back();
        // Set by hand as though models had been built, so that CanFinish() depends on the limits
        // alone.
        pDocument->GetAligners().bModelsBuilt = true;
        SetLimit(limit, fOther);
        EXPECT_FALSE(CanFinish()) << "the models are of the old limits";
        SetLimit(limit, fPlanned);
        EXPECT_TRUE(CanFinish());
        Next();
        EXPECT_EQ(ReadPlan(), "4.42");
    }

    // Less stripping gives the same steps as before the edit, half the move about twice as many.
    // Going back once more before the check shows that the field keeps its value.
    for (const auto& [limit, fValue, plan] : {std::tuple(stripping, 0.1, "442"), {move, 0.5, "444441"}}) {
        Back();
        SetLimit(limit, fValue);
        Back();
        Next();
        EXPECT_EQ(Find<QDoubleSpinBox>(limit).value(), fValue);
        Next();
        EXPECT_EQ(ReadPlan(), plan);
        // The change of step, and the new steps with their limits.
        Undo();
        Undo();
        EXPECT_EQ(Find<QDoubleSpinBox>(move).value(), 1);
        EXPECT_EQ(Find<QDoubleSpinBox>(stripping).value(), 0.4);
        Next();
        EXPECT_EQ(ReadPlan(), "4.42");
    }
}

TEST_F(AlignerLimits, StagesWithoutDistancesAreCreatedAnewAndSoAreUndoneOnes)
{
    WriteCase({.nStages = 2});
    GoToLimits();
    for (int i = 0; i < 2; ++i) {
        Next();
        EXPECT_EQ(ReadPlan(), "44444444442");
        // Eleven steps have twelve sets of distances, as the start counts as a stage too.
        EXPECT_EQ(pDocument->parameters.stripping.vStageDistances.size(), 12u);
        Undo();
        Undo();
    }
}

TEST_F(AlignerLimits, TeethThatShouldMoveButHaveNoAxisAreNamed)
{
    WriteCase({.nStages = 0});
    GoToLimits();
    // Tooth 16 loses its axis as well, but the message leaves it out.
    for (const int nNumber : {12, 16, 33})
        pDocument->GetBrackets().GetBracket(GetToothCode(nNumber))->data.referencePointsValid = false;
    editor.WillAnswer("divided into steps: 12, 33", "OK");
    editor.Click("Create steps");
    EXPECT_EQ(GetStep(), 5u);
}

TEST_F(AlignerLimits, ACaseInWhichNoToothMovesIsToldHereAndAtTheUpload)
{
    WriteCase({.nStages = 0}, [](Geometry::Geometry& document) {
        // Writes the initial position into the set-up, so the way is zero for each tooth.
        for (Geometry::GeometryObject* pTooth : document.GetAligners().GetTeeth())
            pTooth->GetInitialPositionMatrix(pTooth->parameters.matrix);
    });
    GoToLimits();
    const auto notices = editor.panel.findChildren<QLabel*>("notice");
    EXPECT_TRUE(std::ranges::any_of(notices, [](const QLabel* pNotice) {
        return pNotice->isVisible() && pNotice->text().startsWith("No tooth moves");
    }));
    editor.Click("Create steps");
    editor.Click("Build Aligners");
    editor.WillAnswer("No tooth moves", "Confirm");
    editor.Click("Upload the models of all steps");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Without an archive value(0) is an empty string, and the expectation fails without a crash.
    EXPECT_THAT(GetUploads("*.zip").value(0).toStdString(), testing::HasSubstr("4711_case"));
}

} // namespace
