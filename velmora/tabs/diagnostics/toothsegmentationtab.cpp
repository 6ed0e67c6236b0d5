/*
 * Leads the user from traced contours to teeth that are cut out, on the set-up model of the case.
 * Showing the tab renews the model, traces the teeth that need it and opens a page; each page puts
 * contours, cones or brush into its own mode through BeginPage. The document holds the state, and
 * FollowDocument reads page and completeness back from it, so that undo and redo need no
 * bookkeeping here. The main button cuts the teeth out, or, once that is done, offers to bring the
 * contours back.
 */
#include "velmora/tabs/diagnostics/toothsegmentationtab.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "velmora/components/busynote.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/diagnostics/setupupdate.h"

#include <QBoxLayout>
#include <QMessageBox>
#include <QPushButton>
#include <QTabWidget>

#include <algorithm>

namespace Kiru::Tabs
{

using Components::MeasurementsDiagram;
using namespace Controller;

ToothSegmentationTab::ToothSegmentationTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pPages_(new QTabWidget(this)),
      pContourDiagram_(new MeasurementsDiagram(MeasurementsDiagram::Contours, this)),
      pConeDiagram_(new MeasurementsDiagram(MeasurementsDiagram::Cones, this))
{
    AddJawChooser();
    pPages_->addTab(pContourDiagram_, tr("Contour"));
    pPages_->addTab(CreateCutPage(), tr("Cut"));
    pPages_->addTab(pConeDiagram_, tr("Cones"));
    pPages_->setTabToolTip(ContourPage, tr("Correct the contours of the teeth"));
    pPages_->setTabToolTip(CutPage, tr("Part teeth that hang together"));
    pPages_->setTabToolTip(ConesPage,
                           tr("A cone closes each tooth that is cut out, in place of its root. Drag the axis "
                              "of the chosen tooth to tilt it."));
    // Connected only after the pages are in: the first addTab makes its page current and emits
    // currentChanged, and currentTabChanged would then run in a half-built tab.
    connect(pPages_, &QTabWidget::currentChanged, this, &ToothSegmentationTab::currentTabChanged);

    QPushButton* pSegment =
        CreateMainButton(tr("Segmentation"), tr("Cut every tooth out along its contour"), {}, 200);
    connect(pSegment, &QPushButton::clicked, this, &ToothSegmentationTab::DoSegmentation);
    auto* pRow = new QHBoxLayout;
    pRow->setSpacing(4);
    pRow->addWidget(pPages_, 1);
    pRow->addWidget(pSegment);
    GetColumn()->addLayout(pRow);
    pNotice_ = AddNotice();
}

QWidget* ToothSegmentationTab::CreateCutPage()
{
    QPushButton* pCut =
        CreateButton(tr("Cut"), tr("Cut through the model along the yellow contour"), "planes", 110);
    QPushButton* pClear = CreateButton(tr("Clear contour"), tr("Forget the yellow contour"));
    QPushButton* pSmall = CreateButton(tr("Remove\nsmall objects"), tr("Remove the parts that were cut off"));
    pCut->setFixedSize(200, 200);
    pClear->setFixedSize(100, 100);
    pSmall->setFixedSize(100, 100);
    connect(pCut, &QPushButton::clicked, this, &ToothSegmentationTab::DoCut);
    connect(pClear, &QPushButton::clicked, this, &ToothSegmentationTab::DoClearContour);
    connect(pSmall, &QPushButton::clicked, this, &ToothSegmentationTab::DoRemoveSmall);

    auto* pPage = new QWidget(this);
    auto* pRow = new QHBoxLayout(pPage);
    pRow->addStretch();
    pRow->addWidget(pCut);
    pRow->addLayout(CreateFields({{{}, pClear}, {{}, pSmall}}));
    pRow->addStretch();
    return pPage;
}

// The order counts: the set-up model is renewed and fetched before the base class shows the tab,
// and only then is the document prepared. A finished segmentation skips tracing and pages and goes
// straight to FollowDocument. BringContoursBack calls this too, so it must work on a tab that is
// already visible.
void ToothSegmentationTab::RunAfterShow()
{
    if (Studies::Study* pStudy = FileControler::GetInstance()->GetStudy()) {
        const Components::BusyNote note(tr("Preparing contours..."));
        UpdateSetupModel();
        pStudy->GetSetupGeometry(true);
    }
    ToolTab::RunAfterShow();
    if (Geometry::Geometry* pDocument = FindModel()) {
        Contours::CaseContours& contours = pDocument->GetContours();
        // Nothing of this can be undone.
        History::HistorySet dropped;
        pDocument->ShowAllObjects();
        if (!pDocument->IsSegmentationFinished()) {
            contours.nPointsToMove = 3;
            const Contours::ToothSet teeth = contours.TakeTeethToTrace();
            Geometry::GJ_Segmentation job(pDocument, teeth.any(), false, dropped, teeth);
            RunJob(job, tr("Preparing contours..."));
            // A cut that was begun goes on.
            const bool bCutting = std::ranges::any_of(pDocument->vObjects, [](const auto& pObject) {
                return !pObject->parameters.contourPoints.empty();
            });
            // Called directly, not by way of the tab signal, so that its changes land in the
            // dropped set and not on the undo stack.
            BeginPage(bCutting ? CutPage : ContourPage, dropped);
            pDocument->GetSelection()->TakeUp();
        }
    }
    FollowDocument();
}

// The counterpart of RunAfterShow: the selection that was taken up there is put away, and the jaw
// surfaces are released, before the base class hides the tab.
void ToothSegmentationTab::RunBeforeHide()
{
    if (Geometry::Geometry* pDocument = GetDocument()) {
        pDocument->GetSelection()->PutAway();
        pDocument->GetContours().ReleaseJawSurfaces();
    }
    ToolTab::RunBeforeHide();
}

Geometry::StepLook ToothSegmentationTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bContoursShown = true;
    look.nDisplayMode = Geometry::ContourDisplayMode;
    return look;
}

// Undo may lead across the end of the segmentation or to the mode of another page. So page and
// Next button are set from the document first, and then the teeth are coloured for the stage that
// was reached.
void ToothSegmentationTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    FollowDocument();
    DoRecalculate();
}

void ToothSegmentationTab::UpdateGUI()
{
    pContourDiagram_->UpdateComponents();
    pConeDiagram_->UpdateComponents();
    const QString obstacle = DescribeObstacle();
    ShowNotices(pNotice_, obstacle.isEmpty() ? QStringList() : QStringList(obstacle));
}

// Next opens only when the segmentation is finished, and the pages close at the same moment. The
// main button lies outside the pages and stays usable, as it is then the way back to the contours.
void ToothSegmentationTab::FollowDocument()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const bool bSegmented = pDocument && pDocument->IsSegmentationFinished();
    SetNextEnabled(bSegmented);
    pPages_->setEnabled(pDocument && !bSegmented);
    if (pDocument && !bSegmented) {
        // Without the blocker, setting the page would call currentTabChanged, which begins the
        // page anew and adds a set to the undo stack. After an undo that would be a step the user
        // never made.
        const QSignalBlocker blocker(pPages_);
        // The brush is asked first, since BeginPage switches it on for the cut page alone. Of the
        // other two pages the stage decides, with the contours as the fallback.
        pPages_->setCurrentIndex(pDocument->GetSelection()->IsBrushActive()                    ? CutPage
                                 : pDocument->GetSegmentationStage() == Contours::EditingCones ? ConesPage
                                                                                               : ContourPage);
    }
    UpdateGUI();
}

// Before the cones are edited the teeth are coloured by their contours; from that stage on the
// brush mode is switched off instead.
void ToothSegmentationTab::DoRecalculate()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // The cones show better on a plain jaw.
    if (pDocument->GetSegmentationStage() < Contours::EditingCones)
        pDocument->GetContours().ColourTeeth();
    else
        pDocument->DisableBrushMode();
    UpdateGUI();
    UpdateViews();
}

// Runs when the user changes the page. Unlike in RunAfterShow, the changes go onto the undo stack,
// so undo can return to the page before.
void ToothSegmentationTab::currentTabChanged(int nPage)
{
    if (!GetDocument())
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    BeginPage(nPage, *pSet);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

// Needs a document, which both callers check beforehand. What it changes in the contours is
// recorded in the set of the caller, who decides whether it can be undone.
void ToothSegmentationTab::BeginPage(int nPage, History::HistorySet& set)
{
    Geometry::Geometry& document = *GetDocument();
    Contours::CaseContours& contours = document.GetContours();
    Geometry::Selection& brush = *document.GetSelection();
    contours.SetSegmentationMode(nPage == ConesPage ? Contours::CorrectCones : Contours::CorrectContours,
                                 &set, true);
    // Switched off whichever page comes, so that it doesn't stay active when the user leaves the
    // cut page; that page switches it on again below.
    if (brush.IsBrushActive())
        brush.DisableBrush();
    // Numbers from 32 on are no tooth, and the first one, 0, takes their place.
    const uint32_t nTooth = document.parameters.nCurrentTooth < 32 ? document.parameters.nCurrentTooth : 0;
    // If the jaw of the tooth isn't there, the tooth at the same place in the other half of the
    // numbers is shown. Flipping the bit of 16 does this both ways: 5 becomes 21, and 21 becomes
    // 5.
    const uint32_t nShown = contours.FindJaw(nTooth < 16) ? nTooth : nTooth ^ 16;
    if (nPage == ContourPage) {
        contours.TurnToTooth(nShown, set);
    } else if (nPage == ConesPage) {
        contours.ChooseTooth(nShown, &set);
    } else {
        brush.SetBrushType(Geometry::ContourBrush);
        brush.EnableBrush();
    }
    DoRecalculate();
}

// Empty also without a document and after the segmentation, so an empty text alone doesn't mean
// that teeth can be cut now. DoSegmentation therefore checks both cases before it asks.
QString ToothSegmentationTab::DescribeObstacle()
{
    const Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument || pDocument->IsSegmentationFinished() || pDocument->GetContours().HasContour())
        return {};
    // All would become gum.
    return tr("No tooth has a contour, so none can be cut out.");
}

// One button for two tasks: on a finished model it goes to BringContoursBack, otherwise it cuts.
// The document is fetched only after BeginStep, because that may change which one is shown.
void ToothSegmentationTab::DoSegmentation()
{
    // The scans are never cut, whatever is shown.
    if (GetDocument() != FindModel())
        BeginStep();
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    if (pDocument->IsSegmentationFinished()) {
        BringContoursBack();
        return;
    }
    if (const QString obstacle = DescribeObstacle(); !obstacle.isEmpty()) {
        // In the panel of a small screen is no room for this.
        ReportFailure(obstacle + ' ' +
                      tr("Go back one step and mark the teeth, or straight to the last step to export the "
                         "case without separate teeth."));
        return;
    }
    // The workflow stays disabled while the teeth are cut, and is enabled again before success is
    // looked at, so a failure doesn't leave it locked.
    Workflow::GetInstance()->SetEnabled(false);
    // The same call as behind the button that clears the contour: a yellow contour that was begun
    // doesn't outlive the segmentation.
    pDocument->GetSelection()->TakeMarkedFaces(true, true);
    std::wstring message;
    const bool bDone = pDocument->GetContours().SegmentTeeth(message);
    Workflow::GetInstance()->SetEnabled(true);
    // Runs after a failure too. Next then stays closed and the pages stay open, because the
    // document isn't finished.
    FollowDocument();
    UpdateViews();
    // A message has two meanings: with a failure it is the reason, with a success it is a warning
    // about a result that stands.
    if (!bDone)
        ReportFailure(QString::fromStdWString(message));
    else if (!message.empty())
        QMessageBox::warning(window(), tr("Warning"), QString::fromStdWString(message));
}

// Returns without a word if the first geometry of the study is shown or if the model has no
// origin. If the teeth can't be cut anew, the user is told why and isn't asked at all.
void ToothSegmentationTab::BringContoursBack()
{
    const Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    const Geometry::Geometry* pSetup = study.GetGeometry(0) == GetDocument() ? nullptr : GetDocument();
    if (!pSetup || !pSetup->GetContours().origin)
        return;
    if (const QString obstacle = DescribeNoWayBack(); !obstacle.isEmpty()) {
        QMessageBox::information(window(), tr("Segmentation"), obstacle);
        return;
    }
    // No is the default, so pressing Enter keeps the teeth as they are.
    if (QMessageBox::question(
            window(), tr("Segmentation"),
            tr("The teeth are cut out already.\nDo you want their contours back, to correct "
               "them and cut the teeth out anew?"),
            QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    // The consent has to be noted before RunAfterShow, which goes through UpdateSetupModel, the
    // tracing and the choice of page once more.
    pSetup->GetContours().origin->bMayCutAgain = true;
    RunAfterShow();
    UpdateViews();
}

void ToothSegmentationTab::DoCut()
{
    if (GetDocument())
        GetDocument()->GetContours().CutConnectedObjectsBeforeSegmentation();
    UpdateGUI();
}

void ToothSegmentationTab::DoClearContour()
{
    if (GetDocument())
        GetDocument()->GetSelection()->TakeMarkedFaces(true, true);
    UpdateViews();
}

void ToothSegmentationTab::DoRemoveSmall()
{
    if (GetDocument())
        GetDocument()->RemoveSmallObjects(10000);
    DoRecalculate();
}

} // namespace Kiru::Tabs
