#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/stagemodels.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QApplication>
#include <QFileDialog>
#include <QLineEdit>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

class AlignerRoad : public SixStepsTest
{
protected:
    void SaveWith(const QString& button, const QString& name)
    {
        QTimer typist;
        QObject::connect(&typist, &QTimer::timeout, [&] {
            auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
            if (!pDialog)
                return;
            typist.stop();
            auto* pName = pDialog->findChild<QLineEdit*>("fileNameEdit");
            pName->setText(folder.filePath(name));
            QTest::keyClick(pName, Qt::Key_Return);
        });
        typist.start(20);
        editor.Click(button);
    }
    /// What the table shows: for each tooth and stage the movement and the turn, in hundredths, and each IPR.
    std::vector<int> GetPlan() const
    {
        std::vector<int> plan;
        for (int nNumber = 11; nNumber <= 48; ++nNumber) {
            const Geometry::GeometryObject* pTooth = pDocument->GetToothObjectByNumber(nNumber);
            if (!pTooth)
                continue;
            for (const auto* pSteps :
                 {&pTooth->parameters.stageTranslations, &pTooth->parameters.stageRotations}) {
                for (const auto& [nStage, fStep] : *pSteps)
                    plan.push_back(qRound(100 * fStep));
            }
        }
        for (const Geometry::ToothDistances& row : pDocument->parameters.stripping.vStageDistances) {
            for (const auto& [teeth, fDepth] : row.mapDistances)
                plan.push_back(qRound(10 * Aligners::GetReduction(fDepth)));
        }
        return plan;
    }
    int CountStages(bool bUpper) const { return pDocument->GetAligners().CountStages(bUpper); }
};

TEST_F(AlignerRoad, FromTheSetUpToTheArchiveAndBackToTheWorkingCopy)
{
    WriteCase({.nStages = 0});
    Begin();
    Open("case.zev");
    Next();
    PlacePlanes(1);
    editor.Click("Cut with planes");
    Next();
    Type("Each label begins with it", "4711");
    Next();

    const QString move = "Maximal move per step [mm]";
    const auto setMove = [&](const QString& text) {
        Type(move, text);
        QTest::keyClick(&Find<QWidget>(move), Qt::Key_Return);
    };
    setMove("0");
    editor.WillAnswer("", "OK");
    Next();
    ASSERT_EQ(GetStep(), 4u);
    setMove(QLocale().toString(0.5));
    editor.TakePicture("aligners_4_limits");
    editor.Click("Create steps");
    ASSERT_EQ(GetStep(), 5u);
    ASSERT_EQ(CountStages(true), 7);
    const int nLower = CountStages(false);

    for (int i = 0; i < 4; ++i)
        editor.Click("Next step of both jaws");
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 4);
    QTest::keyClick(&Find<QWidget>("Step of the lower jaw"), Qt::Key_Home);
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 4);
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(false), 0);
    editor.TakePicture("aligners_5_plan");
    ClickText("Add row");
    ClickText("Remove empty");
    EXPECT_EQ(CountStages(true), 7);
    Undo();
    EXPECT_EQ(CountStages(true), 8);
    ClickText("Calculate stripping");

    editor.WillAnswer("Case name:", "Ok");
    SaveWith("Save and generate PDF", "report");
    EXPECT_TRUE(RunProgram("pdftotext", {folder.filePath("report.pdf"), "-"}).contains("case"));
    SaveWith("Save as ZEV", "copy");
    const std::vector<int> plan = GetPlan();

    const QString finish = "Go to last step - Upload";
    EXPECT_FALSE(editor.FindButton(finish)->isEnabled());
    editor.Click("Build Aligners");
    ASSERT_EQ(GetStep(), 6u);
    // A change of the plan makes Next build again.
    Controller::Workflow::GetInstance()->Previous();
    EXPECT_TRUE(editor.FindButton(finish)->isEnabled());
    ClickText("Remove empty");
    editor.Click(finish);
    ASSERT_EQ(GetStep(), 5u);
    Next();
    ASSERT_EQ(GetStep(), 6u);
    editor.Click("Next model");
    editor.WillAnswer("would like to upload work", "Confirm");
    editor.Click("Upload the models of all steps");
    ExpectUpload("4711", 7, nLower);

    Controller::Workflow::GetInstance()->First();
    ClickText("Remove");
    Open("copy.zev");
    while (GetStep() < 5 && editor.FindButton("Go to next step")->isEnabled() && !HasFailure())
        Next();
    EXPECT_EQ(GetStep(), 5u);
    EXPECT_EQ(GetPlan(), plan);
}

} // namespace
