/*
 * Goes through the six steps of planning aligners in the user interface, by clicks, keys and
 * drags, and checks the plan and the document on the way. The long test is one chain of limits,
 * plan, edits, saving, building, upload and reopening; each part needs the state left by the one
 * before, so the order matters. The other test opens a case with one jaw and then one with both.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "tests/support/stagemodels.h"
#include "tests/support/tablehand.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/filecontroler.h"

#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

class AlignerRoad : public SixStepsTest
{
protected:
    int CountStages(bool bUpper) const { return pDocument->GetAligners().CountStages(bUpper); }
};

TEST_F(AlignerRoad, FromTheSetUpToTheArchiveAndBackToTheWorkingCopy)
{
    // The case has no stages yet, so the plan has to come from the button that creates the steps.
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
    SetLimit(move, 0);
    // The answer is prepared before the click that brings up the message. The limit of 0 is
    // refused, and the step stays at 4.
    editor.WillAnswer("must be greater than 0", "OK");
    Next();
    ASSERT_EQ(GetStep(), 4u);
    SetLimit(move, 0.5);
    editor.TakePicture("aligners_4_limits");
    editor.Click("Create steps");
    ASSERT_EQ(GetStep(), 5u);
    ASSERT_EQ(CountStages(true), 7);
    const int nLower = CountStages(false);

    // Both jaws go to stage 4 together. The Home key in the lower jaw's own control then takes
    // only that jaw back to 0.
    for (int i = 0; i < 4; ++i)
        editor.Click("Next step of both jaws");
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 4);
    QTest::keyClick(&Find<QWidget>("Step of the lower jaw"), Qt::Key_Home);
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 4);
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(false), 0);
    editor.TakePicture("aligners_5_plan");

    TableHand hand(editor.panel, 21);
    hand.Drag(5, 6);
    hand.Stretch(3, 4, 5);
    EXPECT_EQ(hand.Read(), "4433341");
    LookAt(true);
    const Math::Point before = GetPlace(21, 4);
    QTest::mouseClick(pView, Qt::LeftButton, {}, See(before));
    DragInView(See(before), See(before + Math::Vector(-0.6f, 0, 0)), Qt::ControlModifier);
    // The drag is 0.6 long but goes through whole pixels of the view, so half of it is enough to
    // pass.
    EXPECT_GT(GetPlace(21, 4).Distance(before), 0.3);
    const int nUpper = CountStages(true);
    ClickText("Add row");
    ClickText("Remove empty");
    EXPECT_EQ(CountStages(true), nUpper);
    // The added row was empty and went again, which left nUpper stages. Undo takes back only the
    // removal, so the row returns and there is one more.
    Undo();
    EXPECT_EQ(CountStages(true), nUpper + 1);
    ClickText("Calculate stripping");

    editor.WillAnswer("Case name:", "Ok");
    SaveWith("Save and generate PDF", "report");
    // The report is read back as text, for which pdftotext has to be installed.
    EXPECT_TRUE(RunProgram("pdftotext", {folder.filePath("report.pdf"), "-"}).contains("case"));
    SaveWith("Save as ZEV", "copy");
    // Kept for comparison after each reopening, first of the working copy and then of the ZEV
    // file.
    const std::vector<std::string> table = ReadStageTables(editor.panel);

    // Nothing has been built from this plan yet.
    EXPECT_FALSE(CanFinish());
    editor.Click("Build Aligners");
    ASSERT_EQ(GetStep(), 6u);
    // Undo shows first where it is about to take something back.
    Undo();
    ASSERT_EQ(GetStep(), 5u);
    EXPECT_TRUE(CanFinish()) << "the plan is as it was";
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    ASSERT_EQ(GetStep(), 6u);
    // A change of the plan makes Next build again.
    Back();
    EXPECT_TRUE(CanFinish());
    ClickText("Remove empty");
    EXPECT_FALSE(CanFinish());
    Next();
    ASSERT_EQ(GetStep(), 6u);
    editor.Click("Next model");
    editor.WillAnswer("would like to upload work", "Confirm");
    editor.Click("Upload the models of all steps");
    // The empty row that Undo had brought back is gone again, so the upper jaw has nUpper stages.
    ExpectUpload("4711", nUpper, nLower);

    Studies::Study& study = *Controller::FileControler::GetInstance()->GetStudy();
    study.SetModelFilePath(Path(L"working_copy.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    editor.Click("Go to first step - Load Model(s)");
    editor.WillAnswer("Do You really want close this case?", "Yes");
    ClickText("Remove");
    Open("working_copy.qz7");
    ASSERT_EQ(GetStep(), 5u) << "where the models are built";
    EXPECT_EQ(ReadStageTables(editor.panel), table);
    // The models are still whole behind the cut, which can be passed and moved.
    for (int i = 0; i < 3; ++i)
        Back();
    // Three steps back from 5 is 2, where the cut is made. Another case has been opened since
    // pDocument was last used, so it is fetched again.
    pDocument = Controller::FileControler::GetInstance()->GetGeometry();
    Next();
    ASSERT_EQ(GetStep(), 3u);
    Back();
    const Geometry::GeometryObject& gum = *pDocument->GetGeometryObjectOfType(0x700);
    ASSERT_TRUE(gum.sectionOrigin);
    // sectionOrigin is the model before the cut. Its box reaches more than 0.5 higher than that of
    // the cut one, which shows that the part cut off was saved too.
    EXPECT_GT(gum.sectionOrigin->boundBox.ptMax.z, gum.boundBox.ptMax.z + 0.5f);

    // Nothing was changed since it was opened.
    editor.Click("Go to first step - Load Model(s)");
    ClickText("Remove");
    Open("copy.zev");
    for (int i = 0; i < 4; ++i)
        Next();
    // The working copy opened at step 5 by itself, while this file begins at step 1 and needs the
    // four clicks.
    ASSERT_EQ(GetStep(), 5u);
    EXPECT_EQ(ReadStageTables(editor.panel), table);
    // hand was made for the first case, so its table has to be still the one in use.
    EXPECT_EQ(hand.table.rowCount(), nUpper + 1);
    Next();
    EXPECT_EQ(GetStep(), 6u);
}

TEST_F(AlignerRoad, AJawAloneIsSeenFromTheBiteAndHasAllTheRoom)
{
    WriteCase({.nStages = 2, .bAttachments = false}, [](Geometry::Geometry& document) {
        // Goes over a copy of the list, since removing an object changes the list itself.
        for (const Geometry::GeometryObjectRef& pObject : std::vector(document.vObjects)) {
            if (pObject->IsLowerJawObject())
                document.RemoveGeometryObjectOfType(static_cast<uint32_t>(pObject->typeCode), nullptr, false);
        }
    });
    Begin();
    Open("case.zev");
    for (int i = 0; i < 4; ++i)
        Next();
    ASSERT_EQ(GetStep(), 5u);
    const auto countViews = [this] {
        // Only views on show count, as a hidden one is still a child of the panel.
        return std::ranges::count_if(editor.panel.findChildren<Components::GLWidget*>(), &QWidget::isVisible);
    };
    EXPECT_EQ(countViews(), 1);
    // A camera that doesn't tilt this vector leaves its z at -1; below -0.9 means a tilt of less
    // than 26 degrees.
    EXPECT_LT((Math::Vector(0, 0, -1) * editor.GetView()->GetCamera().rotation).z, -0.9f);

    // The next patient has both.
    WriteCase({.nStages = 2});
    editor.Click("Go to first step - Load Model(s)");
    editor.WillAnswer("Do You really want close this case?", "Yes");
    ClickText("Remove");
    // The file has the same name but new content, so nothing of the first case may be kept for it.
    Open("case.zev");
    for (int i = 0; i < 4; ++i)
        Next();
    // The view that a single jaw did without has to be there again.
    EXPECT_EQ(countViews(), 2);
}

} // namespace
