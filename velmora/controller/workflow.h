#pragma once

#include "velmora/controller/workflowsteps.h"

#include <QString>

#include <cstddef>
#include <vector>

namespace Kiru::Components
{
class StepDescriptionWidget;
class StepWidget;
} // namespace Kiru::Components

namespace Kiru::Controller
{

/// The workflow that runs: its steps and the current one.
class Workflow
{
public:
    static Workflow* GetInstance();

    WorkflowType GetType() const { return type_; }
    /// Builds nothing.
    void SetType(WorkflowType type) { type_ = type; }
    /// After Next from the last step it is the number of steps: no step is current then.
    size_t GetCurrentStepIndex() const { return nCurrentStep_; }
    size_t GetStepCount() const { return steps_.size(); }
    const std::vector<WorkflowStep>& GetSteps() const { return steps_; }
    /// The index of the first step with this tab, or the number of steps.
    size_t FindStep(int tabId) const;
    /// Null when no step is current.
    const WorkflowStep* GetCurrentStep() const;

    /// Off while a tab works for long or the steps run by themselves.
    bool IsEnabled() const { return bEnabled_; }
    void SetEnabled(bool bEnabled);
    /// The current tab says so when its step is complete.
    bool IsNextEnabled() const { return bNextEnabled_; }
    void SetNextEnabled(bool bEnabled);

    /// After a change of the case within a step.
    void UpdateFinish();

    /// The two widgets follow the workflow; null when they end.
    void SetStepDescriptionWidget(Components::StepDescriptionWidget* pWidget)
    {
        pStepDescriptionWidget_ = pWidget;
    }
    void SetStepWidget(Components::StepWidget* pWidget) { pStepWidget_ = pWidget; }
    Components::StepWidget* GetStepWidget() const { return pStepWidget_; }

    /// The steps of the type, none of them activated.
    void CreateSteps();
    /// Type, step and jaws as they were when the open case was saved.
    void CreateStepsFromStudy();
    /// The same for a case that was opened in this workflow. One that was saved in another begins with the
    /// step that is shown.
    void ReturnToSavedStep();
    /// The open case goes on in another workflow, from which undo leads back to this step.
    void ContinueAs(WorkflowType type, int nStep);
    void ClearSteps();

    // Undo comes back from all four, or it would take back the work of a step that isn't shown.
    void First();
    void Last();
    /// Next and Previous save the case automatically, once what they show is drawn.
    void Next();
    void Previous();
    void GoToStep(int nIndex);
    /// Shows the current step: tab, layout, camera and overlays.
    void ActivateCurrentStep();

    /// The current step's page of the online manual, in the browser. Without one, a window with all of the
    /// step's own help, for which the panel may be too low.
    void OpenManual() const;
    /// The hint of the controls that do so.
    static QString GetManualHint();

private:
    Workflow() = default;
    void ChooseAllJaws();
    void MoveTo(size_t nStep);
    void UpdateWidgets();

    WorkflowType type_ = WorkflowNone;
    size_t nCurrentStep_ = 0;
    std::vector<WorkflowStep> steps_;
    bool bEnabled_ = true;
    bool bNextEnabled_ = false;
    /// Showing a tab processes events, and one of them may activate another step.
    unsigned nActivations_ = 0;
    Components::StepDescriptionWidget* pStepDescriptionWidget_ = nullptr;
    Components::StepWidget* pStepWidget_ = nullptr;
};

} // namespace Kiru::Controller
