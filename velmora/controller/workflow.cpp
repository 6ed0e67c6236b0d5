/*
 * Keeps the steps of one workflow and the index of the current one, and brings tab, overlays and
 * views in line with it. CreateSteps builds the list for the type; MoveTo, GoToStep and
 * CreateStepsFromStudy then set the index and end in ActivateCurrentStep. MoveTo records a history
 * command for a change of step and posts an autosave, the other two do neither. The order of type,
 * steps, index and activation has to be kept, as each builds on the one before.
 */
#include "velmora/controller/workflow.h"

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyproductionstep.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "velmora/components/stepdescriptionwidget.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/visibilitycontroller.h"
#include "velmora/tabs/tabid.h"

#include <QCoreApplication>
#include <QDesktopServices>
#include <QUrl>

#include <algorithm>
#include <utility>

namespace Kiru::Controller
{

namespace
{

/// A step's number alone would lead into another workflow.
class WorkflowChange : public History::HistoryCommand
{
public:
    WorkflowChange() : HistoryCommand(nullptr) {}

    void Apply() override
    {
        Workflow* pWorkflow = Workflow::GetInstance();
        // Swaps the stored workflow and step with the live ones, so applying the command once more
        // leads back. GoToStep comes last because CreateSteps sets the index to 0, and the stored
        // number only fits the list of its own type.
        const WorkflowType type = std::exchange(type_, pWorkflow->GetType());
        const size_t nStep = std::exchange(nStep_, pWorkflow->GetCurrentStepIndex());
        pWorkflow->SetType(type);
        pWorkflow->CreateSteps();
        pWorkflow->GoToStep(static_cast<int>(nStep));
    }
    bool IsEdit() const override { return false; }

private:
    // Both are read when the command is made, so it has to be created before the workflow changes.
    WorkflowType type_ = Workflow::GetInstance()->GetType();
    size_t nStep_ = Workflow::GetInstance()->GetCurrentStepIndex();
};

} // namespace

Workflow* Workflow::GetInstance()
{
    static Workflow workflow;
    return &workflow;
}

const WorkflowStep* Workflow::GetCurrentStep() const
{
    return nCurrentStep_ < steps_.size() ? &steps_[nCurrentStep_] : nullptr;
}

size_t Workflow::FindStep(int tabId) const
{
    // Gives steps_.size() if no step has the tab, and the first one if several do.
    return static_cast<size_t>(std::ranges::find(steps_, tabId, &WorkflowStep::tabId) - steps_.begin());
}

void Workflow::SetEnabled(bool bEnabled)
{
    bEnabled_ = bEnabled;
    UpdateWidgets();
}

void Workflow::SetNextEnabled(bool bEnabled)
{
    bNextEnabled_ = bEnabled;
    UpdateWidgets();
}

void Workflow::UpdateFinish()
{
    // Lighter than UpdateWidgets, as ViewsController::UpdateViews comes here each time it runs.
    if (pStepWidget_)
        pStepWidget_->UpdateFinish();
}

void Workflow::UpdateWidgets()
{
    if (pStepDescriptionWidget_)
        pStepDescriptionWidget_->Update();
    if (pStepWidget_)
        pStepWidget_->Update();
}

void Workflow::ClearSteps()
{
    // The index keeps its value, yet GetCurrentStep gives null, as no index is below a size of 0.
    steps_.clear();
}

void Workflow::CreateSteps()
{
    // An index into the old list means nothing in the new one. Callers that want another step set
    // it afterwards.
    nCurrentStep_ = 0;
    steps_ = MakeSteps(type_);
}

void Workflow::CreateStepsFromStudy()
{
    const FileControler* pFiles = FileControler::GetInstance();
    const Studies::Study* pStudy = pFiles->GetStudy();
    if (!pStudy)
        return;
    // A jaw that is cut into teeth and gum is a jaw still.
    if (pStudy->GetCurrentGeometry())
        ApplyToController::GetInstance()->SetAvailableJaws(pFiles->HasMaxilla(), pFiles->HasMandible());

    type_ = static_cast<WorkflowType>(pStudy->m_nWorkflowType);
    CreateSteps();
    const int32_t nStep = pStudy->m_nWorkflowStep;
    // A saved number outside the list, such as -1, or 9 with eight steps, leaves the 0 from
    // CreateSteps. For the aligners a saved 7 of eight steps passes here and is then taken back to
    // 6.
    if (nStep >= 0 && static_cast<size_t>(nStep) < steps_.size())
        nCurrentStep_ = static_cast<size_t>(nStep);
    // The last step of the aligners shows the models of the plan, which an opened case has yet to build.
    if (type_ == WorkflowAligners && nCurrentStep_ > 0 && nCurrentStep_ == steps_.size() - 1)
        --nCurrentStep_;
    ActivateCurrentStep();

    if (type_ == WorkflowAligners && pStudy->GetCurrentGeometry())
        pStudy->GetCurrentGeometry()->GetSections().ResetMergeCutPlanes();
}

void Workflow::ReturnToSavedStep()
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    // A saved step 0, or a study of another type, leaves the current steps alone.
    if (pStudy && pStudy->m_nWorkflowType == type_ && pStudy->m_nWorkflowStep > 0)
        CreateStepsFromStudy();
}

void Workflow::ContinueAs(WorkflowType type, int nStep)
{
    // Comes before the study and type_ change, because the command remembers the workflow that is
    // being left.
    History::HistoryStack::Instance()->AddCommand(std::make_unique<WorkflowChange>());
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    // The new place goes through the study, so nStep passes the same range test as a saved one.
    pStudy->m_nWorkflowType = type;
    pStudy->m_nWorkflowStep = nStep;
    CreateStepsFromStudy();
    PostAutoSave();
}

void Workflow::ChooseAllJaws()
{
    // What one step was applied to is no choice for the next, which may have no buttons to change it.
    ApplyToController* pJaws = ApplyToController::GetInstance();
    pJaws->SelectJaws(pJaws->GetAvailableJaws(), false);
}

void Workflow::MoveTo(size_t nStep)
{
    // Needs the old index, so it stands before the assignment. Moving to the same step adds no
    // command but still activates the step again.
    if (nStep != nCurrentStep_)
        History::HistoryStack::Instance()->AddCommand(std::make_unique<History::HistoryProductionStep>(
            nullptr, static_cast<uint32_t>(nCurrentStep_), static_cast<uint32_t>(nStep)));
    nCurrentStep_ = nStep;
    // Comes before the activation, which picks its view by the selected jaws.
    ChooseAllJaws();
    ActivateCurrentStep();
    PostAutoSave();
}

void Workflow::First()
{
    MoveTo(0);
}

void Workflow::Last()
{
    MoveTo(steps_.size() - 1);
}

void Workflow::Next()
{
    // May go one past the last step: with five steps, 4 leads to 5 and 5 stays 5. GetCurrentStep
    // is null there, so the activation updates the widgets and leaves the tab as it is.
    MoveTo(std::min(nCurrentStep_ + 1, steps_.size()));
}

void Workflow::Previous()
{
    // The comparison subtracts 1 or 0. At step 0 a plain minus 1 would wrap round to a huge
    // unsigned index.
    MoveTo(nCurrentStep_ - (nCurrentStep_ > 0));
}

void Workflow::GoToStep(int nIndex)
{
    // An index outside the steps keeps the current one, which is activated again all the same.
    if (nIndex >= 0 && static_cast<size_t>(nIndex) < steps_.size())
        nCurrentStep_ = static_cast<size_t>(nIndex);
    ChooseAllJaws();
    ActivateCurrentStep();
}

void Workflow::ActivateCurrentStep()
{
    UpdateWidgets();
    if (!GetCurrentStep())
        return;
    // A copy, because showing the tab processes events, and these may rebuild steps_ while this
    // call still needs the step.
    const WorkflowStep step = *GetCurrentStep();
    const unsigned nActivation = ++nActivations_;

    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    pContext->SetUpdatesEnabled(false);
    // A step without a tab doesn't keep the one before it, which may be of another workflow.
    const bool bHasTab = TabsController::GetInstance()->GetTab(step.tabId) != nullptr;
    TabsController::GetInstance()->SetCurrentTab(bHasTab ? step.tabId : Tabs::TabId::Empty);
    // Another activation has started and ended during those events, and has turned the updates on
    // again. This older one must stop, or it would put its overlays and view over the newer step:
    // activation 5 that finds the counter at 6 leaves here.
    if (nActivation != nActivations_)
        return;
    // Nobody else says that a step without a tab is complete.
    if (!bHasTab)
        SetNextEnabled(FileControler::GetInstance()->HasObjects());
    // SetVisibleCategories only adds, so without Clear the overlays of the previous step would
    // stay visible.
    VisibilityController::GetInstance()->Clear();
    VisibilityController::GetInstance()->SetVisibleCategories(step.visibleCategories);
    FileControler::GetInstance()->UpdateObjectLists();
    pContext->SetUpdatesEnabled(true);

    ViewsController* pViews = ViewsController::GetInstance();
    const auto show = [pViews](const WorkflowStep::JawView& jaw) {
        pViews->SetView(jaw.view);
        // Whichever was clicked last: the smaller ones show the jaw from their own sides.
        if (const Components::BaseViewWidget* pLayout = pViews->GetViewWidget(jaw.view))
            pLayout->GetViews().front()->SetViewDirection(jaw.direction);
    };
    switch (ApplyToController::GetInstance()->GetSelectedJaws()) {
    case ApplyToMaxilla:
        show(step.maxilla);
        break;
    case ApplyToMandible:
        show(step.mandible);
        break;
    default:
        pViews->SetView(step.bothJawsView);
    }
    // Has to follow SetView, since it tests which layout is current.
    pViews->ApplyVisibleCategories(step.visibleCategories);
}

void Workflow::OpenManual() const
{
    const WorkflowStep* pStep = GetCurrentStep();
    const QString& manual = ApplicationSettings::GetInstance()->ProductionService.ManualUrl;
    // Address and page are joined without a separator, so one of them has to bring it. If either
    // is empty, the step widget shows its own help instead.
    if (pStep && !manual.isEmpty() && !pStep->manualPage.empty())
        QDesktopServices::openUrl(QUrl(manual + QString::fromStdWString(pStep->manualPage)));
    else if (pStep && pStepWidget_)
        pStepWidget_->ShowWholeHelp();
}

QString Workflow::GetManualHint()
{
    // The macro only marks the text for the translation tools and yields it unchanged. The
    // translation happens below and has to name the same context.
    const char* const hint =
        ApplicationSettings::GetInstance()->ProductionService.ManualUrl.isEmpty()
            ? QT_TRANSLATE_NOOP("Kiru::Components::StepWidget", "Show the whole help of this step")
            : QT_TRANSLATE_NOOP("Kiru::Components::StepWidget", "Open the manual at this step");
    return QCoreApplication::translate("Kiru::Components::StepWidget", hint);
}

} // namespace Kiru::Controller
