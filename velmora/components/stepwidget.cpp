/*
 * Steers the user through the steps of the workflow, by buttons and by keys, and shows the place
 * and the help of the current step. The workflow holds the state; Update reads it and switches the
 * buttons to match. Keys reach the same slots as the buttons, so the slots for moving between
 * steps ask again whether their button is on. Further keys check and repair the meshes, where
 * repairs go as one set to the history. Saving a copy runs in two parts, the second when the file
 * dialog is accepted.
 */
#include "velmora/components/stepwidget.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/components/controls/createicon.h"
#include "kiru/components/dialogs/filedialog.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/repairholes.h"
#include "kiru/history/historystack.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "velmora/components/files/completepath.h"
#include "velmora/components/helpwindow.h"
#include "velmora/components/hintlabel.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/mainpanelcontroller.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/import/printingautodialog.h"
#include "velmora/tabs/tooltab.h"

#include <QHBoxLayout>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QShortcut>

#include <new>

namespace Kiru::Components
{

using namespace Controller;

namespace
{

constexpr QSize IconSize(55, 55);

/// False when none were shown.
bool HideOpenEdges(const Geometry::Geometry& geometry)
{
    // The result makes the keys for checking work as switches: edges in sight are only hidden, and
    // the caller starts a new check or repair only on false. Every object is cleared, so no edges
    // stay behind on a later one.
    bool bShown = false;
    for (const Geometry::GeometryObjectRef& pObject : geometry.vObjects) {
        bShown |= !pObject->openEdges.empty();
        pObject->openEdges.clear();
    }
    if (bShown)
        ViewsController::GetInstance()->UpdateViews();
    return bShown;
}

/// What the last step sends off. Where a step before it makes that, the parts that it is made of won't do.
bool HasModels(WorkflowType type, const Geometry::Geometry& geometry)
{
    // Limits that wait for their steps would seem to be those of the models.
    if (type == WorkflowAligners)
        return geometry.GetAligners().bModelsBuilt && !geometry.GetAligners().bOtherLimitsTyped;
    // Workflows other than these two have no condition here, so for them the last step depends on
    // the other tests in UpdateFinish.
    return type != WorkflowThermal || Geometry::GeometryJobThermalBrackets::HasThermalModel(geometry);
}

/// Fills the holes of every mesh.
class RepairJob : public Utils::ThreadJob
{
public:
    // Both are kept by reference, so geometry and set must live until the job has run.
    RepairJob(const Geometry::Geometry& geometry, History::HistorySet& set) : geometry_(geometry), set_(set)
    {
        wsDescription = StepWidget::tr("Holes Searching...").toStdWString();
    }

    void DoThreadJob() override
    {
        // Changes are gathered in the set for undo, and the counts of all objects are added up: 2
        // holes in one and 3 in another give 5.
        for (const Geometry::GeometryObjectRef& pObject : geometry_.vObjects) {
            // Clipped teeth are open.
            if (pObject->typeCode != 0x600 && pObject->typeCode != 0x10600)
                nHoles += Geometry::RepairHoles(*pObject, set_);
        }
    }

    // Read by the caller once the job is done.
    size_t nHoles = 0;

private:
    const Geometry::Geometry& geometry_;
    History::HistorySet& set_;
};

} // namespace

StepWidget::StepWidget(QWidget* pWorkspace)
    : pStep_(new QLabel(tr("Step %1 of %2").arg(1).arg(20), this)), pHelpArea_(new QWidget(this)),
      pHelpText_(new HintLabel(this)), pHelpWindow_(new HelpWindow(this))
{
    // The widget must be able to hold the keyboard itself, since SetButtonEnabled parks it here
    // while a button is off.
    setFocusPolicy(Qt::StrongFocus);
    // The arrows point the way of their keys, also where texts run from right to left.
    setLayoutDirection(Qt::LeftToRight);

    pHome_ = AddButton("home", tr("Go to home"), &StepWidget::HomeClicked);
    pBegin_ = AddButton("begin", tr("Go to first step - Load Model(s)"), &StepWidget::BeginClicked);
    pPrev_ = AddButton("left", tr("Go to previous step"), &StepWidget::PrevClicked);
    pNext_ = AddButton("right", tr("Go to next step"), &StepWidget::NextClicked);
    pAuto_ = AddButton("auto", tr("Run automatically steps"), &StepWidget::AutoClicked);
    pFinish_ = AddButton("finish", tr("Go to last step - Upload"), &StepWidget::FinishClicked);
    pHelp_ = AddButton("help", Workflow::GetManualHint(), &StepWidget::HelpClicked);
    pHelp_->setText(tr("HELP"));

    pStep_->setAlignment(Qt::AlignCenter);
    pHelpText_->setReadOnly(true);
    pHelpText_->setStyleSheet("color: #b1b1b1; background-color: #323232; border: 0px;");

    // Ignoring the height that the help asks for, with one pixel as the minimum, lets a low window
    // squeeze this area instead of the steps. The event filter then hides what no longer fits.
    pHelpArea_->setSizePolicy(QSizePolicy::Preferred, QSizePolicy::Ignored);
    pHelpArea_->setMinimumHeight(1);
    // The filter uses the help text and the help button, so both must have been made before.
    pHelpArea_->installEventFilter(this);
    auto* pHelpRow = new QHBoxLayout(pHelpArea_);
    pHelpRow->setContentsMargins(0, 0, 0, 0);
    pHelpRow->addWidget(pHelpText_);
    pHelpRow->addWidget(pHelp_, 0, Qt::AlignTop);
    auto* pSteps = new QHBoxLayout;
    pSteps->setSpacing(2);
    for (QPushButton* pButton : {pHome_, pBegin_, pPrev_})
        pSteps->addWidget(pButton);
    pSteps->addWidget(pStep_, 5000);
    for (QPushButton* pButton : {pNext_, pAuto_, pFinish_})
        pSteps->addWidget(pButton);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pHelpArea_, 1);
    pLayout->addLayout(pSteps);

    // The workspace is the parent, so the keys work throughout its window, not only with the
    // keyboard in this widget. They also come through while a button is off.
    const auto addShortcut = [&](const QKeySequence& keys, void (StepWidget::*slot)()) {
        connect(new QShortcut(keys, pWorkspace), &QShortcut::activated, this, slot);
    };
    addShortcut(Qt::Key_Left, &StepWidget::PrevClicked);
    addShortcut(Qt::Key_Right, &StepWidget::NextClicked);
    addShortcut(Qt::Key_QuoteLeft, &StepWidget::NextClicked);
    addShortcut(Qt::Key_W, &StepWidget::Wireframe);
    addShortcut(Qt::Key_Q, &StepWidget::CheckMesh);
    addShortcut(Qt::Key_T, &StepWidget::CheckMeshAndRepair);
    addShortcut(Qt::Key_H, &StepWidget::ShowNextHole);
    addShortcut(Qt::Key_F, &StepWidget::FillShownHole);
    addShortcut(tr("Ctrl+S", "Save"), &StepWidget::SaveWorkingCopy);
    addShortcut(tr("Ctrl+O", "Save"), &StepWidget::BeginClicked);

    // Comes last, since Update needs the labels and buttons from above.
    Workflow::GetInstance()->SetStepWidget(this);
}

StepWidget::~StepWidget()
{
    // The workflow must not keep a pointer to a widget that is gone.
    Workflow::GetInstance()->SetStepWidget(nullptr);
}

QPushButton* StepWidget::AddButton(const QString& icon, const QString& hint, void (StepWidget::*slot)())
{
    auto* pButton = new QPushButton(CreateIcon(":/resources/" + icon + ".png"), {}, this);
    pButton->setIconSize(IconSize);
    connect(pButton, &QPushButton::clicked, this, slot);
    HintsController::GetInstance()->AddHint(pButton, hint);
    return pButton;
}

bool StepWidget::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    // On a low screen a tall step may need the room. The button above the steps has the whole help.
    if (pWatched == pHelpArea_ && pEvent->type() == QEvent::Resize) {
        // Text and button are judged apart: at a height of 45 the text shows, at 39 it is hidden,
        // while the button needs the height of its own size hint.
        constexpr int TwoLines = 40;
        pHelp_->setVisible(pHelpArea_->height() >= pHelp_->sizeHint().height());
        pHelpText_->setVisible(pHelpArea_->height() >= TwoLines);
    }
    // Behind a box that waits for an answer it couldn't be closed.
    if (pWatched == pRepairNote_ &&
        (pEvent->type() == QEvent::WindowBlocked || pEvent->type() == QEvent::WindowUnblocked))
        pRepairNote_->setVisible(pEvent->type() == QEvent::WindowUnblocked);
    // The events are only watched; they still reach the area and the note.
    return QWidget::eventFilter(pWatched, pEvent);
}

void StepWidget::Update()
{
    const Workflow* pWorkflow = Workflow::GetInstance();
    const WorkflowStep* pStep = pWorkflow->GetCurrentStep();
    const size_t nCurrent = pWorkflow->GetCurrentStepIndex();
    const size_t nCount = pWorkflow->GetStepCount();
    if (pStep) {
        // The index counts from 0 and the text from 1: index 2 of 9 steps reads "Step 3 of 9".
        const QString place = tr("Step %1 of %2").arg(nCurrent + 1).arg(nCount);
        // A changed place means another step, and the note on a repair belongs to the former one.
        // An update within the same step leaves it open.
        if (pStep_->text() != place)
            delete pRepairNote_;
        pStep_->setText(place);
        pHelpText_->setHtml(QString::fromStdWString(pStep->help));
        pHelpText_->Fit();
        // An open help window follows the step; a closed one is not opened by this.
        if (pHelpWindow_->isVisible())
            ShowWholeHelp();
    }

    const bool bEnabled = pWorkflow->IsEnabled();
    // With no steps at all, nCount - 1 wraps round to the largest value and bLast is false. Next
    // and Auto therefore ask for pStep as well.
    const bool bLast = nCurrent == nCount - 1;
    const bool bNext = pWorkflow->IsNextEnabled() && pStep && !bLast && bEnabled;
    SetButtonEnabled(pHome_, bEnabled);
    SetButtonEnabled(pBegin_, nCurrent != 0 && bEnabled);
    SetButtonEnabled(pPrev_, nCurrent != 0 && bEnabled);
    SetButtonEnabled(pNext_, bNext);
    UpdateFinish();
    // Also before the step's work is done: that is what it is for.
    SetButtonEnabled(pAuto_, pStep && pStep->automatic && !bLast && bEnabled &&
                                 ApplicationSettings::GetInstance()->PrintingsAutoMode &&
                                 FileControler::GetInstance()->HasObjects());
}

void StepWidget::SetButtonEnabled(QPushButton* pButton, bool bEnabled)
{
    // Or the keyboard would go to the next button that is on: from "Next" to "last step".
    if (!bEnabled && window()->focusWidget() == pButton) {
        // The keyboard has to move before the button goes off, because Qt passes it on at that
        // moment. It returns only if it is still parked here: whoever has clicked into a field
        // meanwhile keeps it there.
        pWaiting_ = pButton;
        setFocus();
    }
    pButton->setEnabled(bEnabled);
    if (bEnabled && pButton == pWaiting_ && window()->focusWidget() == this)
        pButton->setFocus();
}

// Asks for everything anew and takes nothing from Update, so it can also run alone. HasObjects
// must stand before HasModels, which gets the geometry by reference and cannot take a null one.
void StepWidget::UpdateFinish()
{
    const Workflow* pWorkflow = Workflow::GetInstance();
    // Without a case, no step but the first is of any use.
    SetButtonEnabled(pFinish_,
                     pWorkflow->GetCurrentStepIndex() + 1 != pWorkflow->GetStepCount() &&
                         pWorkflow->IsEnabled() && FileControler::GetInstance()->HasObjects() &&
                         HasModels(pWorkflow->GetType(), *FileControler::GetInstance()->GetGeometry()));
}

void StepWidget::ShowWholeHelp()
{
    // The caller must make sure that there is a current step, as Update does.
    const WorkflowStep& step = *Workflow::GetInstance()->GetCurrentStep();
    pHelpWindow_->SetHelp(QString::fromStdWString(step.title), QString::fromStdWString(step.help));
    pHelpWindow_->show();
}

void StepWidget::NextClicked()
{
    // The tab finishes first and the button is asked afterwards, so whatever finishing changes
    // about it counts. If the tab refuses, the step stays.
    if (!TabsController::GetInstance()->FinishCurrentTab() || !pNext_->isEnabled())
        return;
    // Jaw drags are applied while their step is still the current one.
    if (Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry())
        pGeometry->ApplyJawDrags();
    Workflow::GetInstance()->Next();
}

void StepWidget::PrevClicked()
{
    if (pPrev_->isEnabled())
        Workflow::GetInstance()->Previous();
}

void StepWidget::HomeClicked()
{
    FileControler* pFiles = FileControler::GetInstance();
    // Read at the start, so that it tells how things stood at the click, before the question and
    // the change of screen.
    const bool bNextBegun = HasNextPatientBegun();
    if (pFiles->HasObjects() && !ConfirmClosing())
        return;
    delete pRepairNote_;
    MainPanelController::GetInstance()->SetScreen(Enums::StartScreen);
    // A new study here would replace the one that has already been begun for the next patient.
    if (!bNextBegun)
        pFiles->NewStudy();
}

void StepWidget::BeginClicked()
{
    if (pBegin_->isEnabled())
        Workflow::GetInstance()->First();
}

void StepWidget::FinishClicked()
{
    if (pFinish_->isEnabled())
        Workflow::GetInstance()->Last();
}

void StepWidget::AutoClicked()
{
    Workflow* pWorkflow = Workflow::GetInstance();
    // The dialog counts steps from 1, the workflow from 0.
    const auto nStep = static_cast<int>(pWorkflow->GetCurrentStepIndex()) + 1;
    // It would stop at once, and the user wouldn't know why.
    if (!PrintingAutoDialog::IsStepTicked(nStep) &&
        (PrintingAutoDialog(this).exec() != QDialog::Accepted || !PrintingAutoDialog::IsStepTicked(nStep)))
        return;
    // Keeps the step buttons off during the run, as Update asks IsEnabled for them.
    pWorkflow->SetEnabled(false);
    const ProgressFactory::JobRow row;
    // Each round does the work of the current tab and then moves on; the first tab that returns
    // false ends the run, and its step stays current. Next is called on the workflow directly,
    // because NextClicked would stop at the disabled button.
    while (TabsController::GetInstance()->RunAutomatically())
        pWorkflow->Next();
    pWorkflow->SetEnabled(true);
}

void StepWidget::HelpClicked()
{
    Workflow::GetInstance()->OpenManual();
}

void StepWidget::Wireframe()
{
    if (Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry()) {
        pGeometry->SetWireframe(!pGeometry->IsWireframe());
        ViewsController::GetInstance()->UpdateViews();
    }
}

void StepWidget::CheckMesh()
{
    Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    // HasObjects comes first and guards the pointer behind it. If open edges are in sight, the key
    // only hides them; pressed once more, it checks.
    if (FileControler::GetInstance()->HasObjects() && !HideOpenEdges(*pGeometry))
        pGeometry->CheckMeshes();
}

void StepWidget::CheckMeshAndRepair()
{
    const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    // As with CheckMesh, edges in sight are hidden first, and the next press repairs.
    if (!pGeometry || HideOpenEdges(*pGeometry))
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    RepairJob job(*pGeometry, *pSet);
    try {
        ProgressFactory::GetModalProgress()->Execute(&job);
    } catch (const std::bad_alloc&) {
        // The set is executed here and not given to the history, so a repair that failed leaves no
        // step for Undo.
        pSet->Execute();
        QMessageBox::critical(this, Tabs::ToolTab::tr("Error"),
                              Tabs::ToolTab::tr("There is not enough memory."));
        return;
    }
    // Must be asked before the set is moved into the history, after which pSet is null.
    const bool bChanged = !pSet->IsEmpty();
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ViewsController::GetInstance()->UpdateViews();
    TellOfRepair(bChanged, job.nHoles);
}

void StepWidget::TellOfRepair(bool bChanged, size_t nHoles)
{
    // Whoever missed a field with his keys reads it later, and goes on typing until then.
    delete pRepairNote_;
    auto* pNote = new QMessageBox(
        QMessageBox::Information, tr("Repair"),
        bChanged ? tr("The key T has repaired the models. Holes filled: %1. Undo takes it back.").arg(nHoles)
                 : tr("The key T fills the holes of the models. There are none."),
        QMessageBox::Ok, this);
    // Without this the note would take the keyboard from the field in which the user is typing.
    pNote->setAttribute(Qt::WA_ShowWithoutActivating);
    // Closing destroys the note while pRepairNote_ may still be deleted elsewhere, so that member
    // has to become null by itself.
    pNote->setAttribute(Qt::WA_DeleteOnClose);
    pNote->setModal(false);
    // Lets eventFilter hide the note while another box blocks it, and show it again afterwards.
    pNote->installEventFilter(this);
    pNote->show();
    pRepairNote_ = pNote;
}

void StepWidget::ShowNextHole()
{
    if (Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry())
        pGeometry->ShowNextHole();
}

void StepWidget::FillShownHole()
{
    if (Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry())
        pGeometry->FillShownHole();
}

void StepWidget::SaveWorkingCopy()
{
    if (!FileControler::GetInstance()->HasObjects()) {
        QMessageBox::information(this, tr("Save model file as"), tr("There is no case to save."));
        return;
    }
    // The dialog is made once and used again. The connection belongs in here too, or a second use
    // would run SaveWorkingCopyStep2 twice.
    if (!pWorkingCopyDialog_) {
        pWorkingCopyDialog_ = new FileDialog(this);
        pWorkingCopyDialog_->resize(900, 560);
        connect(pWorkingCopyDialog_, &QFileDialog::accepted, this, &StepWidget::SaveWorkingCopyStep2);
    }
    pWorkingCopyDialog_->setWindowTitle(tr("Save model file as"));
    pWorkingCopyDialog_->setAcceptMode(QFileDialog::AcceptSave);
    pWorkingCopyDialog_->setFileMode(QFileDialog::AnyFile);
    pWorkingCopyDialog_->setNameFilter(tr("Model file (*.qz7)"));
    pWorkingCopyDialog_->setDefaultSuffix("qz7");
    pWorkingCopyDialog_->setDirectory(QString::fromStdWString(ApplicationSettings::GetModelsPath()));
    const QString own = FileControler::GetInstance()->GetCase().GetOwnCopyPath();
    // An own copy that still exists on disk is offered again, else a new name. This comes after
    // setDirectory, since selecting a full path also changes the folder.
    pWorkingCopyDialog_->selectFile(QFileInfo::exists(own) ? own : ProposeFileName(tr("_working_copy.qz7")));
    // Returns at once; the saving itself starts when the dialog is accepted.
    pWorkingCopyDialog_->open();
}

void StepWidget::SaveWorkingCopyStep2()
{
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    // An empty selection gives an empty string here, and an empty path ends the saving without a
    // message.
    const QString path =
        CompletePath(this, tr("Save model file as"), pWorkingCopyDialog_->selectedFiles().value(0), ".qz7");
    if (path.isEmpty() || !pStudy)
        return;
    // A text here names what the file would lack. The user has to choose Save in spite of it; any
    // other answer leaves the study untouched.
    const QString loss = QString::fromStdWString(pStudy->GetSaveObstacle());
    if (!loss.isEmpty() && QMessageBox::warning(this, tr("Save model file as"), loss,
                                                QMessageBox::Save | QMessageBox::Cancel) != QMessageBox::Save)
        return;
    // Pending input of the tab has to be in the study before it is written. It waits until the
    // user has agreed, so that cancelling applies nothing.
    TabsController::GetInstance()->ApplyPending();
    // The path is set first, as Save is called without one.
    pStudy->SetModelFilePath(path.toStdWString(), ProgressFactory::GetModalProgress(), true);
    if (!SaveWithNames(*pStudy, [=] { return pStudy->Save(); })) {
        QMessageBox::critical(this, tr("Saving error"), tr("Error during saving model file"));
        return;
    }
    // Only a file that lacks nothing makes the case count as saved. After a save with losses the
    // case is not marked, and the automatic saving is told so by false.
    if (loss.isEmpty())
        FileControler::GetInstance()->GetCase().SetSaved();
    RenewAutoSave(loss.isEmpty());
}

} // namespace Kiru::Components
