/*
 * Drives the whole editor through its workflows by keys, clicks and direct calls, and checks what
 * the controllers and the view show afterwards. The workflow, file and view controllers are
 * singletons shared by the tests, while the editor belongs to the fixture. Most tests load both
 * jaws first, because the way forward is closed without them. Messages are answered by WillAnswer,
 * which has to be called before the action that brings the message up. Whatever happens later,
 * such as an autosave, is awaited with a limit or a fixed pause.
 */
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/visibilitycontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractButton>
#include <QSlider>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Controller;
using Fixtures::Editor;
using Fixtures::WaitFor;
using Tabs::TabId;

namespace
{

class WorkflowTest : public Fixtures::EditorTest
{
protected:
    // The new study comes before the start, so the editor opens on a fresh case whatever the test
    // before has left in the singletons.
    WorkflowTest()
    {
        files.NewStudy();
        editor.Start();
    }

    // One extension is in small letters and the other in capitals, so loading must not depend on
    // the case of the letters.
    void LoadBothJaws()
    {
        files.LoadMaxillaFile(Path(L"upper.stl"));
        files.LoadMandibleFile(Path(L"lower.STL"));
    }

    Editor editor;
    Workflow& workflow = *Workflow::GetInstance();
    FileControler& files = *FileControler::GetInstance();
    ViewsController& views = *ViewsController::GetInstance();
};

TEST(WorkflowStepsTest, EachWorkflowHasItsSteps)
{
    // The numbers 2 and 7 belong to no workflow with steps: they must give an empty list, just as
    // WorkflowNone does, instead of failing.
    const std::pair<WorkflowType, size_t> counts[]{
        {WorkflowNone, 0},     {WorkflowIpa, 5},         {WorkflowType(2), 0}, {WorkflowDiagnostics, 10},
        {WorkflowAligners, 6}, {WorkflowPrintModels, 9}, {WorkflowThermal, 4}, {WorkflowType(7), 0}};
    for (const auto& [type, nCount] : counts) {
        const std::vector<WorkflowStep> steps = MakeSteps(type);
        EXPECT_EQ(steps.size(), nCount) << type;
        for (const WorkflowStep& step : steps) {
            EXPECT_FALSE(step.title.empty());
            EXPECT_FALSE(step.help.empty());
        }
    }
}

TEST_F(WorkflowTest, StepShowsTabLayoutAndOverlaysForTheChosenJaws)
{
    LoadBothJaws();
    // Steps count from 0, so this is the fourth one.
    workflow.GoToStep(3);
    EXPECT_EQ(TabsController::GetInstance()->GetCurrentTab()->GetTabId(), TabId::AddSpoon);
    EXPECT_EQ(views.GetView(), Enums::Double);
    EXPECT_TRUE(VisibilityController::GetInstance()->IsVisible(0));

    // One jaw stands alone, its biting surface to the viewer.
    ApplyToController::GetInstance()->SetAvailableJaws(false, true);
    ApplyToController::GetInstance()->SelectJaws(ApplyToMandible, true);
    EXPECT_EQ(views.GetView(), Enums::One);
    // Both start with the opposite of the expected answer, so a GetShownJaws that left them
    // untouched would be noticed.
    bool bMaxilla = true;
    bool bMandible = false;
    editor.GetView()->GetShownJaws(bMaxilla, bMandible);
    EXPECT_FALSE(bMaxilla);
    EXPECT_TRUE(bMandible);
    // Turns the upward axis by the camera. A z below -0.9 means that the axis runs almost along
    // the line of sight, so the lower jaw is seen from its biting side and not from the front.
    const Math::Point up = Math::Point(0, 0, 1) * editor.GetView()->GetCamera().rotation;
    EXPECT_LT(up.z, -0.9f) << "the eye looks along z";

    ApplyToController::GetInstance()->SetAvailableJaws(true, true);
    workflow.GoToStep(1);
    editor.GetView()->GetShownJaws(bMaxilla, bMandible);
    EXPECT_TRUE(bMaxilla && bMandible);
    workflow.GoToStep(6);
    EXPECT_TRUE(VisibilityController::GetInstance()->IsVisible(3));
    workflow.GoToStep(7);
    EXPECT_FALSE(VisibilityController::GetInstance()->IsVisible(3));
}

// The type codes of both jaws are raised by 0x700, so neither has the code it was loaded with. The
// selection must still be both jaws once the steps are made again from the study.
TEST_F(WorkflowTest, ARecoveredCaseOffersItsJawsAlsoWhenTheyAreCutIntoTeeth)
{
    LoadBothJaws();
    const FileControler& files = *FileControler::GetInstance();
    for (const Geometry::GeometryObjectRef& pJaw : files.GetGeometry()->vObjects)
        pJaw->SetType(pJaw->typeCode + 0x700);
    // The study holds the type and the step. Diagnostics has ten steps, so index 7 is valid and
    // has to survive the rebuilding.
    files.GetStudy()->m_nWorkflowType = WorkflowDiagnostics;
    files.GetStudy()->m_nWorkflowStep = 7;
    workflow.CreateStepsFromStudy();
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 7u);
    EXPECT_EQ(ApplyToController::GetInstance()->GetSelectedJaws(), ApplyToBothJaws);
}

// This workflow has nine steps, 0 to 8. Next on step 8 leads to a place behind them where
// GetCurrentStep gives nullptr, so callers must test for it, yet a tab is still shown there.
// Previous returns from it to 8.
TEST_F(WorkflowTest, EndsOnePastTheLastStepAndComesBack)
{
    LoadBothJaws();
    workflow.Last();
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    workflow.Next();
    EXPECT_EQ(workflow.GetCurrentStep(), nullptr);
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    EXPECT_EQ(TabsController::GetInstance()->GetCurrentTab()->GetTabId(), TabId::ExportPrintings);
    workflow.Previous();
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 8u);
    workflow.GoToStep(9);
    workflow.GoToStep(-1);
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 8u);
}

TEST_F(WorkflowTest, KeysKeepToTheButtons)
{
    // Without a jaw neither key may move the workflow: left has nothing before step 0, and right
    // is closed like its button.
    editor.Press(Qt::Key_Left);
    editor.Press(Qt::Key_Right);
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 0u) << "there is no jaw yet";
    EXPECT_FALSE(editor.FindButton("Undo")->isEnabled());

    // The field of the barcode has these keys for itself.
    editor.panel.setFocus();
    LoadBothJaws();
    // Starting at step 0, these two keys together reach step 2.
    editor.Press(Qt::Key_QuoteLeft);
    editor.Press(Qt::Key_Right);
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 2u);
    // A disabled workflow must ignore its keys as well.
    workflow.SetEnabled(false);
    editor.Press(Qt::Key_Left);
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 2u);
    workflow.SetEnabled(true);

    // A focused widget that needs the arrow keys keeps them: right moves the slider from 0 to 1,
    // and the workflow stays at step 2.
    QSlider slider(Qt::Horizontal, &editor.panel);
    slider.show();
    slider.setFocus();
    editor.Press(Qt::Key_Right);
    EXPECT_EQ(slider.value(), 1);
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 2u);
}

TEST_F(WorkflowTest, NothingIsSentWithoutABarcodeWhateverWayLeadsToTheUpload)
{
    for (const auto& [type, upload] : {std::pair(WorkflowPrintModels, "Upload models for Conversion"),
                                       {WorkflowDiagnostics, "Upload the case for production"}}) {
        workflow.SetType(type);
        workflow.CreateSteps();
        workflow.GoToStep(0);
        LoadBothJaws();
        // The barcode is emptied after loading, so the case has none whatever it got before.
        files.GetCase().SetBarcode({});
        editor.Click("Go to last step - Upload");
        editor.WillAnswer("Please set barcode first!", "OK");
        editor.Click(upload);
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_FALSE(files.IsUploaded());
        // The refusal leads back to the first step and puts the focus into the field that has to
        // be filled in.
        EXPECT_EQ(workflow.GetCurrentStepIndex(), 0u);
        EXPECT_EQ(editor.panel.focusWidget()->objectName(), "barcode");
    }
}

// Step 1 of the diagnostics has no tab that could report it as done, so entering the step decides
// by whether a case is loaded.
TEST_F(WorkflowTest, StepWithoutATabIsDoneWhenThereIsACase)
{
    workflow.SetType(WorkflowDiagnostics);
    workflow.CreateSteps();
    workflow.GoToStep(1);
    EXPECT_EQ(TabsController::GetInstance()->GetCurrentTab(), nullptr);
    EXPECT_FALSE(workflow.IsNextEnabled());
    LoadBothJaws();
    // Next is switched off by hand before the step is entered again, so that the true below comes
    // from GoToStep and not from the loading.
    workflow.SetNextEnabled(false);
    workflow.GoToStep(1);
    EXPECT_TRUE(workflow.IsNextEnabled());
}

// The case is left at the last step of one workflow, where a tab is open, and the thermal one is
// then chosen at home. The old tab must be gone when its steps begin.
TEST_F(WorkflowTest, TheFileBrowserOfThermoformingHasNoTabOfTheLastCaseBesideIt)
{
    LoadBothJaws();
    workflow.Last();
    editor.WillAnswer("Do You really want close this case?", "Yes");
    editor.Click("Go to home");
    editor.Click("Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho "
                 "diagnostic model.");
    editor.Start();
    ASSERT_EQ(workflow.GetType(), WorkflowThermal);
    editor.TakePicture("thermal_after_print");
    EXPECT_EQ(TabsController::GetInstance()->GetCurrentTab(), nullptr);
}

// Key Q switches the border on and off. The pictures are compared pixel by pixel, so the second
// press has to restore the view exactly, and nothing else may change in it meanwhile.
TEST_F(WorkflowTest, CheckShowsTheOpenBorderAndHidesIt)
{
    LoadBothJaws();
    workflow.Next();
    const QImage before = editor.TakePicture("before");
    editor.WillAnswer("Mesh is not correct", "OK");
    editor.Press(Qt::Key_Q);
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_NE(editor.TakePicture("border"), before);
    editor.Press(Qt::Key_Q);
    EXPECT_EQ(editor.TakePicture("after"), before);
}

TEST_F(WorkflowTest, RepairClosesHolesAndCanBeUndone)
{
    Fixtures::Surface model = Fixtures::JawModel(20000, true);
    // Leaving out the last five triangles tears the surface open. The shorter count is also what
    // undo has to bring back.
    model.faces.resize(model.faces.size() - 5);
    Fixtures::WriteStl(model, Path(L"upper.stl"));
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    workflow.Next();
    // The jaw is fetched once, so repair, undo and redo must work on this same object for the
    // checks to see them.
    const Geometry::GeometryObjectRef pJaw = files.GetGeometry()->vObjects[0];
    editor.Press(Qt::Key_T);
    EXPECT_TRUE(pJaw->CheckMeshEdges(false));
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_EQ(pJaw->GetFaceCount(), model.faces.size());
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_TRUE(pJaw->CheckMeshEdges(false));
}

TEST_F(WorkflowTest, AutosaveWaitsForTheJob)
{
    LoadBothJaws();
    const std::wstring autosave = Studies::Study::GetAutoSavePath();
    workflow.Next();
    // Switched off updates stand for a running job. This must follow Next without a wait between
    // them, or the autosave could be written before the job seems to begin. Afterwards the
    // postponed save has to come without another step.
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(false);
    QTest::qWait(400);
    EXPECT_FALSE(Utils::FileExists(autosave));
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(true);
    EXPECT_TRUE(WaitFor([&] { return Utils::FileExists(autosave); }));
}

TEST_F(WorkflowTest, LongWorkAtOneStepIsSavedToo)
{
    LoadBothJaws();
    const std::wstring autosave = Studies::Study::GetAutoSavePath();
    workflow.Next();
    ASSERT_TRUE(WaitFor([&] { return Utils::FileExists(autosave); }));
    // With the file removed, its return is the sign of a new save.
    Utils::RemoveFile(autosave);
    // With nothing new there is nothing to save.
    Controller::PostAutoSaveOfChanges();
    QTest::qWait(400);
    EXPECT_FALSE(Utils::FileExists(autosave));
    // A changed transparency is enough to count as something new, although the shape stays the
    // same.
    files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);
    Controller::PostAutoSaveOfChanges();
    EXPECT_TRUE(WaitFor([&] { return Utils::FileExists(autosave); }));
}

TEST_F(WorkflowTest, UnsavedCaseIsNotClosedUnasked)
{
    LoadBothJaws();
    // A folder with something in it takes the place of the autosave file, so writing it fails. The
    // editor must then ask, and the answer No keeps the window open. Once the folder is gone,
    // closing needs no question.
    const QString autosave = QString::fromStdWString(Studies::Study::GetAutoSavePath());
    // Nothing can be written there.
    ASSERT_TRUE(QDir().mkpath(autosave + "/folder"));
    editor.WillAnswer("Do You really want close this case?", "No");
    editor.panel.close();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_TRUE(editor.panel.isVisible());
    QDir(autosave).removeRecursively();
    editor.panel.close();
    EXPECT_FALSE(editor.panel.isVisible());
}

} // namespace
