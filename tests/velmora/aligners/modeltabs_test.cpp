/*
 * Drives the six steps of the aligner workflow as a user would, with clicks, keys and undo, and
 * compares what is shown with the open document. The helpers write a case, open it and stop at the
 * step under test. Much rests on two flags of the document: bMergeCutMode, while a cut is still to
 * be made, and bModelsBuilt, while the models fit the plan. The tests follow how moving on, going
 * back, edits and undo change them. The text of each expected message is announced together with
 * its answer before the action that brings it up.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/geometryjobmerger.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/components/dialogs/accountconversionswidget.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/studies/study.h"
#include "kiru/text/casetexts.h"
#include "tests/support/playedservice.h"
#include "tests/support/tablehand.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Controller::FileControler;
using Controller::Workflow;

namespace
{

class AlignerModelTabs : public SixStepsTest
{
protected:
    void OpenPlan()
    {
        WriteCase({.nStages = 2});
        Begin();
        Open("case.zev");
        Next();
    }
    void OpenHalfScanned(bool bOnBases)
    {
        const Dentition teeth = GeneratedTeeth(12000);
        Studies::Study study(false);
        MakeTeethStudy(study, teeth, {.nStages = 2});
        // The scan ends halfway through 27, an upper molar on the patient's left, which is the
        // side that IsHalfToothTold() looks for.
        EndScanAt(study, teeth, 27, 0.5f);
        // The second is made of the scan as well, which has moved with the first.
        for (int nBases = bOnBases ? 2 : 0; nBases > 0; --nBases) {
            Geometry::Geometry& scans = *study.GetGeometry(0);
            std::wstring message;
            ASSERT_TRUE(scans.GetHolder().BuildHolder(Geometry::HolderSteps::All(), message));
            Math::Matrix way;
            // Each of the two rounds moves the scan by 20 along y, so the half tooth has to be
            // found in a scan that no longer lies where it was generated.
            way.Translate(0, 20, 0);
            scans.ApplyTransform(true, true, way);
        }
        ASSERT_TRUE(SaveStudy(study, Path(L"half.zev")));
        Begin();
        Open("half.zev");
        Next();
    }
    bool IsHalfToothTold()
    {
        // The pointer becomes the answer: it is null, and so false, when no shown label contains
        // both texts.
        return editor.FindShown<QLabel>([](const QLabel& label) {
            return label.text().contains("ends in the middle of a tooth, on the patient's left") &&
                   label.text().contains("But aligners don't fit where a tooth wasn't scanned.");
        });
    }
    // 0x700 is the upper gum and 0x10700 the lower one. The upper is cut from its end of highest
    // z, so a cut makes this value smaller by its depth.
    float GetTop() { return pDocument->GetGeometryObjectOfType(0x700)->boundBox.ptMax.z; }
    Math::Point GetLabelPlace()
    {
        Math::Point point;
        return pDocument->GetTexts().GetText(true).GetPlacementPoint(point);
    }
    void BuildAndGoToUpload()
    {
        // GoToStep() counts from 0, unlike GetStep(): 3 is the fourth step and 5 the upload. The
        // models are built here by the merger itself, without the button of the fifth step.
        Workflow::GetInstance()->GoToStep(3);
        Geometry::GeometryJobMerger merger(pDocument);
        merger.mergeAllObjects();
        ASSERT_EQ(merger.GetError().toStdString(), "");
        Workflow::GetInstance()->GoToStep(5);
    }
    void Upload(const QString& answer)
    {
        editor.WillAnswer("would like to upload work", answer);
        editor.Click("Upload the models of all steps");
    }
};

TEST_F(AlignerModelTabs, ACaseWithoutTeethStaysAtTheFirstStep)
{
    WriteCase({.nStages = 0, .bAttachments = false, .form = TeethForm::WholeJaws});
    Begin();
    // The button is off before a case is open, and has to stay off when the opened one has no
    // separate teeth.
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    Open("case.zev");
    editor.TakePicture("aligners_1_no_teeth");
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    // The missing video is told by its file name, and nothing may be handed to the desktop to
    // open.
    editor.WillAnswer("Velmora - Aligners.mp4", "OK");
    editor.Click("Show the tutorial video");
    EXPECT_TRUE(editor.HasAnsweredAll() && desktop.opened.isEmpty()) << "it isn't installed";
}

TEST_F(AlignerModelTabs, TheCutIsOneStepAndFollowsAPlaneThatWasMovedAfterIt)
{
    OpenPlan();
    // The height of the uncut base, from which the expected heights below are derived.
    const float fWhole = GetTop();
    PlacePlanes(1.5f);
    editor.TakePicture("aligners_2_planes");
    editor.Click("Cut with planes");
    // The second click must neither cut again nor add an undo step, for the single Undo() below
    // has to bring back the whole base.
    editor.Click("Cut with planes");
    EXPECT_NEAR(GetTop(), fWhole - 1.5, 0.2);
    EXPECT_FALSE(pDocument->bMergeCutMode);

    Undo();
    EXPECT_EQ(GetTop(), fWhole);
    EXPECT_TRUE(pDocument->bMergeCutMode);
    // The second step's own tab is asked. It must say nothing while the user is still there, and
    // mention the omission after the user has moved on without a cut.
    const auto isOmissionTold = [] {
        return Controller::TabsController::GetInstance()
            ->GetTab(Tabs::TabId::AlignersMerge)
            ->DescribeUnused()
            .contains("Step 2 hasn't cut the bases");
    };
    EXPECT_FALSE(isOmissionTold());
    Next();
    EXPECT_TRUE(isOmissionTold());
    Back();
    editor.Click("Cut with planes");
    const float fCut = GetTop();
    const auto getPlane = [this] { return pDocument->GetSections().upperMergePlane->centre; };
    const Math::Point plane = getPlane();
    // This makes two clicks, one for each jaw, so it takes two undos to get the planes back. The
    // cut must then count as done again, since it was made with just these planes.
    PlacePlanes(3);
    EXPECT_NE(getPlane(), plane);
    Undo();
    Undo();
    EXPECT_EQ(getPlane(), plane) << "with the cut that it has made";
    EXPECT_EQ(GetTop(), fCut);
    EXPECT_FALSE(pDocument->bMergeCutMode);
    // The third undo takes back the cut itself, and the redo must bring back both the shorter base
    // and the cleared flag.
    Undo();
    EXPECT_TRUE(pDocument->bMergeCutMode);
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_EQ(GetTop(), fCut);
    EXPECT_FALSE(pDocument->bMergeCutMode);
    // The depth is measured from the base as it is now, already 1.5 shorter, so the plane ends up
    // 2.5 below the whole height.
    PlacePlanes(1);
    EXPECT_TRUE(pDocument->bMergeCutMode);
    // Entering the step again doesn't make the cut that is due; it goes on waiting.
    Back();
    Next();
    EXPECT_TRUE(pDocument->bMergeCutMode);
    // Moving on cuts by itself here, because a plane was moved after a cut. Above, where the cut
    // had been undone, moving on left the base whole and only gave the hint.
    Next();
    EXPECT_NEAR(GetTop(), fWhole - 2.5, 0.3);
    EXPECT_FALSE(pDocument->bMergeCutMode);
}

TEST_F(AlignerModelTabs, TheGumStaysAtMovedTeethWhenAPlaneIsMovedAfterTheCut)
{
    OpenPlan();
    PlacePlanes(1.5f);
    editor.Click("Cut with planes");
    // One vertex that is drawn away from its own position is enough to show that the gum goes
    // along with the teeth.
    const auto follows = [this] {
        return std::ranges::any_of(pDocument->GetGeometryObjectOfType(0x700)->vecVertices,
                                   [](const auto& vertex) { return vertex.vDrawOffset.Length() > 0; });
    };
    Workflow::GetInstance()->GoToStep(3);
    // The teeth are put at the end of their way, so that the gum has something to follow.
    pDocument->GetAligners().SetStage(Aligners::WholeWay, false);
    ASSERT_TRUE(follows());
    Workflow::GetInstance()->GoToStep(1);
    EXPECT_FALSE(follows()) << "here they stand as they were scanned";
    PlacePlanes(1);
    // The second cut changes the gum while the teeth stand as scanned. The offsets must stay away
    // here and be there again, for the changed gum, as soon as the plan is shown.
    editor.Click("Cut with planes");
    EXPECT_FALSE(follows());
    Workflow::GetInstance()->GoToStep(3);
    EXPECT_TRUE(follows());
}

TEST_F(AlignerModelTabs, ALastMolarThatWasScannedByHalfIsToldBesideThePlanes)
{
    OpenHalfScanned(false);
    editor.TakePicture("aligners_2_half_tooth");
    EXPECT_TRUE(IsHalfToothTold());
}

TEST_F(AlignerModelTabs, ALastMolarThatWasScannedByHalfIsToldThoughItsJawStandsOnABase)
{
    // The bases are built on a scan that already ends within the tooth, and the notice must come
    // all the same.
    OpenHalfScanned(true);
    EXPECT_TRUE(IsHalfToothTold());
}

TEST_F(AlignerModelTabs, WhatIsProposedCanBeBuiltAndWhatCannotIsToldAtItsStep)
{
    // Up to the upload nothing is placed by hand: the proposed planes and labels have to go
    // through the merger without an error. After that each plane or label is spoilt in turn, and
    // the message has to come at the step where it can be mended.
    OpenPlan();
    const float fBase = GetTop();
    editor.Click("Cut with planes");
    editor.TakePicture("aligners_2_proposed");
    Next();
    editor.TakePicture("aligners_3_proposed");
    BuildAndGoToUpload();

    Workflow::GetInstance()->GoToStep(1);
    EXPECT_TRUE(editor.FindButton("Go to last step - Upload")->isEnabled());
    LookAt(true);
    // This point lies so near the teeth that the plane through it would meet the crowns of 11 and
    // 12. Moving the plane is enough to outdate the models, even before a cut is tried.
    RightClick({4, -25, 7});
    EXPECT_FALSE(editor.FindButton("Go to last step - Upload")->isEnabled()) << "it has the models of before";
    editor.WillAnswer("cut the crowns of these teeth: 11, 12", "OK");
    editor.Click("Cut with planes");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetTop(), fBase) << "else there is nothing nearer to the base that could be clicked";
    // Moving on tries the cut that is still due, so it meets the same refusal and the step stays
    // the second.
    editor.WillAnswer("cut the crowns of these teeth: 11, 12", "OK");
    Next();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(Workflow::GetInstance()->GetCurrentStepIndex(), 1u);
    // At z = 50 the plane lies beyond the base, with nothing to cut. That has a message of its
    // own, and the height must not change.
    pDocument->GetSections().PlaceMergeCutPlane(true, {0, 0, 50});
    const float fWhole = GetTop();
    editor.WillAnswer("The upper plane misses the gum", "OK");
    editor.Click("Cut with planes");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetTop(), fWhole);

    // A plane that does cut the base lets the user go on, so the next message can only come from
    // the label.
    pDocument->GetSections().PlaceMergeCutPlane(true, {0, 0, 15});
    Next();
    // 100 to the side is off the base altogether. The label is placed in the document directly,
    // not by a click in the view.
    pDocument->GetTexts().GetText(true).SetPlacement(Geometry::Text3D::GetBaseFrame(true),
                                                     GetLabelPlace() + Math::Vector(100, 0, 0), false);
    editor.WillAnswer("doesn't lie on the base", "OK");
    Next();
    EXPECT_TRUE(editor.HasAnsweredAll());

    // Little of the base is left behind the palate, more under the teeth.
    Workflow::GetInstance()->GoToStep(1);
    pDocument->GetSections().PlaceMergeCutPlane(true, {0, 0, 13.5f});
    Next();
    Next();
    Back();
    const Math::Point middle = pDocument->GetGeometryObjectOfType(0x700)->boundBox.GetCenter();
    // The label goes to the middle of the jaw, right where the base has become thin, so its
    // letters would reach through to the other side.
    pDocument->GetTexts().GetText(true).SetPlacement(Geometry::Text3D::GetBaseFrame(true),
                                                     {0, middle.y, GetTop()}, false);
    editor.WillAnswer("U00/00\" come through the base", "OK");
    Next();
    EXPECT_TRUE(editor.HasAnsweredAll());

    // The step's number would be cut off.
    Workflow::GetInstance()->GoToStep(2);
    Type("Each label begins with it", "Meyer-Ludenscheidt, Maximiliane Charlotte 2026/12345");
    // The long text is too much for either base, so moving on brings one message for each jaw, the
    // upper first.
    editor.WillAnswer("12345U00/00\" doesn't lie on the base", "OK");
    editor.WillAnswer("12345L00/00\" doesn't lie on the base", "OK");
    Next();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(Workflow::GetInstance()->GetCurrentStepIndex(), 2u) << "the next one has no way to mend it";
}

TEST_F(AlignerModelTabs, LabelsFollowTheFieldsAndStayWhereTheyWerePut)
{
    OpenPlan();
    pDocument->SetCaseName(L"2024 Nowak 12345");
    // Without a bar code the number is taken from the name of the case, and it must be the last
    // part of that name, not the year at its start.
    pDocument->sBarCode.clear();
    Next();
    EXPECT_EQ(Find<QLineEdit>("Each label begins with it").text(), "12345");
    const auto isTold = [this] {
        return editor.FindShown<QLabel>([](const QLabel& label) {
            return label.text().contains("from the name \"2024 Nowak 12345\"") &&
                   label.text().contains("type the patient's number.");
        }) != nullptr;
    };
    EXPECT_TRUE(isTold());
    editor.TakePicture("aligners_3_proposed_number");
    // Return confirms the proposal without changing it, and that alone has to make the hint go
    // away.
    QTest::keyClick(&Find<QLineEdit>("Each label begins with it"), Qt::Key_Return);
    EXPECT_FALSE(isTold()) << "it is the right one";
    editor.Activate();
    QTest::mouseClick(&Find<QLineEdit>("Each label begins with it"), Qt::LeftButton);
    QCoreApplication::processEvents();
    // The second code has to replace the first and not be added to it: 4712, not 47114712.
    for (const char* code : {"4711", "4712"}) {
        editor.Scan(code);
        EXPECT_EQ(Find<QLineEdit>("Each label begins with it").text(), code);
    }
    Type("Each label begins with it", "77");
    Type("Depth of the letters", "2");
    // The label consists of the typed number, U for the upper jaw, and the step and the last step
    // in two digits each. The depth is typed once and goes to the labels of both jaws.
    const Geometry::Text3DSettings upper = pDocument->GetTexts().GetText(true).GetSettings();
    EXPECT_EQ(upper.text, "77U00/00");
    EXPECT_EQ(upper.fDepth, 2);
    EXPECT_EQ(pDocument->GetTexts().GetText(false).GetSettings().fDepth, 2);

    LookAt(true);
    // The flag is set past the interface, so the button has to be updated by a call. Otherwise the
    // check after the click couldn't show that moving a label outdates the models.
    pDocument->GetAligners().bModelsBuilt = true;
    Workflow::GetInstance()->UpdateFinish();
    const Math::Point place = GetLabelPlace() + Math::Vector(5, 8, 0);
    RightClick(place);
    editor.TakePicture("aligners_3_labels");
    EXPECT_FALSE(CanFinish());
    // Entering the step again must not propose a new place for a label that was put somewhere by
    // hand.
    Back();
    Next();
    EXPECT_LT(GetLabelPlace().Distance(place), 0.6);

    // Unless they grow over the edge.
    Geometry::Text3D& text = pDocument->GetTexts().GetText(true);
    const Geometry::GeometryObject& gum = *pDocument->GetGeometryObjectOfType(0x700);
    // Only 6 are left between the label's place and the edge of the gum, so the longer number
    // reaches over it. While it is being typed less than nine tenths may lie on the gum; Return
    // then moves the label until it lies there whole.
    text.SetPlacement(Geometry::Text3D::GetBaseFrame(true),
                      {gum.boundBox.ptMax.x - 6, gum.boundBox.GetCenter().y, GetTop()}, false);
    Type("Each label begins with it", "2026-12345");
    ASSERT_LT(text.GetShareOn(gum), 0.9f);
    QTest::keyClick(&Find<QLineEdit>("Each label begins with it"), Qt::Key_Return);
    EXPECT_EQ(text.GetShareOn(gum), 1);
}

TEST_F(AlignerModelTabs, ATypedNumberDoesNotGoWithoutAQuestion)
{
    OpenPlan();
    Next();
    Type("Each label begins with it", "77");
    // The number counts as work that could be lost: "Remove" in the first step has to ask, and
    // after "No" the field must still read 77.
    Workflow::GetInstance()->GoToStep(0);
    editor.WillAnswer("Do You really want close this case?", "No");
    ClickText("Remove");
    Next();
    Next();
    EXPECT_EQ(Find<QLineEdit>("Each label begins with it").text(), "77");
}

TEST_F(AlignerModelTabs, ModelsArePagedThroughAndUploadedWholeOrNotAtAll)
{
    OpenPlan();
    PlacePlanes(1);
    editor.Click("Cut with planes");
    // Without a bar code the number is only a proposal, so the upload asks about it first, and
    // "Cancel" stops it there.
    pDocument->sBarCode.clear();
    Next();
    BuildAndGoToUpload();
    editor.WillAnswer("The labels begin with", "Cancel");
    editor.Click("Upload the models of all steps");
    EXPECT_TRUE(editor.HasAnsweredAll());
    Workflow::GetInstance()->GoToStep(2);
    Type("Each label begins with it", "4711");
    // The lower jaw loses its step 2 and keeps the models 0 and 1, while the upper one has 0 to 2.
    // Paging and the upload below are tested with these unequal numbers.
    pDocument->GetAligners().mapLowerStageNames.erase(2);
    BuildAndGoToUpload();
    // Emptied so that CanUndo() can show further down that paging and turning the models leave no
    // undo steps.
    History::HistoryStack::Instance()->Clear();

    using Codes = std::vector<uint32_t>;
    // A reference, so it follows the document through all the clicks below.
    const Codes& shown = pDocument->GetAligners().vPreviewCodes;
    editor.Click("Previous model");
    EXPECT_EQ(shown, (Codes{0x1D00, 0x13100}));
    const QImage first = editor.TakePicture("aligners_6_first");
    // From the first model this is one click more than there are further ones, and it must stop at
    // the last. The lower jaw stays at its model 1 when the upper shows 2.
    for (int i = 0; i < 3; ++i)
        editor.Click("Next model");
    EXPECT_EQ(shown, (Codes{0x1D02, 0x13101}));
    editor.TakePicture("aligners_6_last");
    // The first pair was drawn as well, but has been paged away. Its models must be marked for a
    // new upload again, so that buffers are held by the shown pair alone.
    for (const Geometry::GeometryObject* pModel : pDocument->vObjects) {
        if (!Aligners::IsStageModel(pModel->typeCode))
            continue;
        // Only what has been drawn has buffers.
        EXPECT_EQ(!pModel->renderDirty, std::ranges::count(shown, pModel->typeCode) == 1);
        EXPECT_FALSE(pModel->GetMesh() || pModel->sectionOrigin || pModel->sectionPartner);
    }
    // The teeth and gums are still in the document, but a click must not reach them through the
    // models.
    for (const Geometry::GeometryObject* pObject : pDocument->vObjects)
        EXPECT_EQ(Geometry::Geometry::IsPickable(*pObject),
                  std::ranges::count(shown, pObject->typeCode) == 1);
    editor.Click("Previous model");
    editor.Click("Previous model");
    // Not even the box of a selected tooth is seen.
    EXPECT_FALSE(pDocument->GetSelectedObject());
    // A selection is forced upon the document, and two steps back lead to the first pair again.
    // The view must then match the first picture pixel by pixel, which a drawn box would spoil.
    pDocument->parameters.bObjectSelected = true;
    pDocument->parameters.nSelectedObject = GetToothCode(21);
    const QRect view(editor.GetView()->mapTo(&editor.panel, {}), editor.GetView()->size());
    EXPECT_TRUE(editor.TakePicture("aligners_6_again").copy(view) == first.copy(view));
    EXPECT_GT(editor.GetLitHalves().first, 0.05);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    for (const uint32_t nDirection : {18, 19}) {
        editor.GetView()->SetViewDirection(nDirection);
        // Straight from outside, the floor of a letter is as bright as the base.
        editor.Drag(editor.GetView(), {40, 60}, {80, 110});
        editor.TakePicture(QString("aligners_6_base_%1").arg(nDirection));
    }

    Upload("Cancel");
    EXPECT_TRUE(GetUploads().isEmpty());
    // A file in the place of the folder keeps an administrator out too.
    uploads.removeRecursively();
    QFile obstacle(uploads.path());
    ASSERT_TRUE(obstacle.open(QIODevice::WriteOnly));
    editor.WillAnswer("would like to upload work", "Confirm");
    editor.WillAnswer("Error during file export", "OK");
    editor.Click("Upload the models of all steps");
    // The file has the name of the folder, so it must be gone before the folder can be made again.
    obstacle.remove();
    uploads.mkpath(uploads.path());
    Upload("Confirm");
    // The plan isn't in there, so the case doesn't close unasked.
    EXPECT_FALSE(FileControler::GetInstance()->IsUploaded());
    // This also removes the archive, so the empty folder at the end proves that nothing more was
    // sent.
    ExpectUpload("4711", 3, 2);

    // Models with the old label are not sent.
    Workflow::GetInstance()->GoToStep(2);
    // Leaving the upload step ends the preview, so no model is shown over the labels.
    EXPECT_TRUE(shown.empty());
    Type("Each label begins with it", "815");
    Workflow::GetInstance()->GoToStep(5);
    editor.WillAnswer("build them", "OK");
    editor.Click("Upload the models of all steps");
    EXPECT_TRUE(GetUploads().isEmpty());
}

TEST_F(AlignerModelTabs, AnUndoAtAnyStepOutdatesTheModels)
{
    OpenPlan();
    // Gives the undo something to take back that is older than the models. Without the row they no
    // longer fit the plan, and after the redo they fit again, so the flag has to go with the
    // history.
    pDocument->GetAligners().AddStageRow();
    BuildAndGoToUpload();
    editor.Click("Go to first step - Load Model(s)");
    EXPECT_TRUE(CanFinish());
    Undo();
    EXPECT_FALSE(CanFinish());
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_TRUE(CanFinish());
}

TEST_F(AlignerModelTabs, TheCutAndTheLabelsShowTheTeethAsTheyWereScanned)
{
    OpenPlan();
    const Geometry::GeometryObject& tooth = *pDocument->GetGeometryObjectOfType(GetToothCode(21));
    const auto getPlace = [&tooth] {
        Math::Matrix place;
        return Math::Point() * tooth.GetTransform(place);
    };
    const Math::Point scanned = getPlace();
    Workflow::GetInstance()->GoToStep(3);
    // The tooth stands at the end of its way when the plan is left. The second and third step have
    // to show it in its scanned place again, and the fourth has to move it back out.
    pDocument->GetAligners().SetStage(Aligners::WholeWay, false);
    ASSERT_GT(getPlace().Distance(scanned), 0.1);
    for (const int nStep : {1, 2}) {
        Workflow::GetInstance()->GoToStep(nStep);
        editor.TakePicture("aligners_after_plan_" + QString::number(nStep + 1));
        EXPECT_LT(getPlace().Distance(scanned), 1e-4) << nStep;
    }
    Workflow::GetInstance()->GoToStep(3);
    EXPECT_GT(getPlace().Distance(scanned), 0.1);
}

TEST_F(AlignerModelTabs, WhatCannotBeBuiltOrWrittenIsToldAndLosesNothing)
{
    OpenPlan();
    Workflow::GetInstance()->GoToStep(2);
    Workflow::GetInstance()->GoToStep(4);
    const auto table = ReadStageTables(editor.panel);
    // Runs an action that must fail and checks that nothing was lost by it: the step, the objects
    // and the table are as before, nothing was uploaded, and drawing is switched on again.
    const auto expectMessage = [&](const QString& text, const std::function<void()>& act) {
        SCOPED_TRACE(text.toStdString());
        // Copied anew for each action, as the document is changed on purpose between them.
        const auto objects = pDocument->vObjects;
        editor.WillAnswer(text, "OK");
        act();
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(GetStep(), 5u);
        EXPECT_FALSE(CanFinish());
        EXPECT_TRUE(pDocument->vObjects == objects);
        EXPECT_EQ(ReadStageTables(editor.panel), table);
        EXPECT_TRUE(GetUploads().isEmpty());
        EXPECT_TRUE(OpenGL::GLContext::Instance()->IsUpdatesEnabled());
    };
    // Not even an administrator can write there.
    editor.WillAnswer("Case name:", "Ok");
    expectMessage("could not be written", [&] { SaveWith("Save and generate PDF", "/proc/report"); });
    expectMessage("Error during saving", [&] { SaveWith("Save as ZEV", "/proc/copy"); });

    // The end of such a name is no extension.
    ASSERT_TRUE(WriteFile(Path(L"case.one.zev"), "another case"));
    // The question has to come for the name with its extension added. "case.one" would be free,
    // but "case.one.zev" is taken, and "No" must leave that file as it is.
    editor.WillAnswer("already exists", "No");
    SaveWith("Save as ZEV", "case.one");
    EXPECT_EQ(ReadFile(folder.filePath("case.one.zev")), "another case");
    EXPECT_FALSE(QFile::exists(folder.filePath("case.one")));
    editor.WillAnswer("Case name:", "Ok");
    SaveWith("Save and generate PDF", "case.one");
    EXPECT_TRUE(ReadFile(folder.filePath("case.one.pdf")).startsWith("%PDF"));
    const auto notes = editor.panel.findChildren<QLabel*>("writtenFiles");
    // More than one label has this name, so the one that can be seen is taken.
    const auto shown = std::ranges::find_if(notes, &QWidget::isVisible);
    ASSERT_NE(shown, notes.end());
    EXPECT_TRUE((*shown)->toolTip().endsWith("case.one.pdf"));

    pDocument->GetTexts().GetText(true).SetPlacement(Geometry::Text3D::GetBaseFrame(true),
                                                     GetLabelPlace() + Math::Vector(100, 0, 0), false);
    // Moving on from the fifth step sets off the building too, and it has to stop at a label that
    // lies beside the base.
    expectMessage("doesn't lie on the base", [&] { Next(); });
    pDocument->RemoveGeometryObjectOfType(0x10700, nullptr, false);
    expectMessage("The lower jaw has no gingiva", [&] { editor.Click("Build Aligners"); });
}

TEST_F(AlignerModelTabs, TheOtherModelOfTheStudyBringsItsOwnLimits)
{
    WriteCase({.nStages = 0},
              [](Geometry::Geometry& document) { document.parameters.fMaxMovePerStep = 0.4f; });
    Begin();
    Open("case.zev");
    auto& models = Find<QComboBox>(
        "The model of the case that is shown\nA is the scanned case, B the copy with separate teeth");
    // Model A has no separate teeth, so the way to the next step is closed while it is shown.
    QTest::keyClick(&models, Qt::Key_Up);
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    // pDocument is still model B, which isn't shown now. Its limit was 0.4 in the file, so a field
    // that reads 0.6 in the end got its value from B after the switch, not from an earlier state.
    pDocument->parameters.fMaxMovePerStep = 0.6f;
    QTest::keyClick(&models, Qt::Key_Down);
    Workflow::GetInstance()->GoToStep(3);
    EXPECT_EQ(Find<QDoubleSpinBox>("Maximal move per step [mm]").value(), 0.6);
}

TEST_F(AlignerModelTabs, AJawIsThereWhenItHasTeeth)
{
    WriteCase({.nStages = 0, .bAttachments = false}, [](Geometry::Geometry& document) {
        std::erase_if(document.vObjects, [](const auto& pObject) { return pObject->IsUpperJawObject(); });
    });
    Begin();
    Open("case.zev");
    EXPECT_EQ(Controller::ApplyToController::GetInstance()->GetAvailableJaws(), Controller::ApplyToMandible);
    // Five clicks lead from the first step to the sixth, and none may be held up by the missing
    // jaw. The preview then has a lower model and no upper one.
    for (int nStep = 2; nStep <= 6; ++nStep) {
        Next();
        editor.TakePicture(QString("aligners_%1_lower").arg(nStep));
    }
    EXPECT_EQ(GetStep(), 6u);
    EXPECT_EQ(pDocument->GetAligners().vPreviewCodes, std::vector<uint32_t>{0x13100});
}

TEST_F(AlignerModelTabs, TheConversionsTakeThePlaceOfTheirButtonUntilLogout)
{
    PlayedService service;
    // Two conversions are returned, and these are the two rows that the list must have.
    service.Return("deviceConversionLogShow", R"([{"type": 1}, {"type": 2}])");
    Begin();
    const QString download = "Download the cases of your account";
    const QWidget* pButton = editor.FindButton(download);
    // The list exists beside the button from the start; logging in and out only changes which of
    // them is seen.
    const auto* pList = pButton->parent()->findChild<Components::AccountConversionsWidget*>();
    // The second round shows that logging out leaves everything ready for another login.
    for (int i = 0; i < 2; ++i) {
        LogIn(download);
        ASSERT_TRUE(pList->isVisible() && !pButton->isVisible());
        EXPECT_EQ(pList->rowCount(), 2);
        editor.TakePicture("aligners_1_conversions");
        editor.Click("Forgets the password");
        EXPECT_TRUE(pButton->isVisible() && !pList->isVisible());
    }
}

} // namespace
