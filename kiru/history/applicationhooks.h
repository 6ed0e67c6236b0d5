#pragma once

#include "kiru/math/points.h"

#include <cstdint>
#include <string>

namespace Kiru
{

namespace History
{
class HistorySet;
}

/// What a step shows beside the models, and whether four views have all the same content or share it out.
enum OverlayCategory : int {
    SameContentOverlay = 0,
    BracketsOverlay = 1,
    SplitContentOverlay = 2,
    HolePointsOverlay = 3,
    TextsOverlay = 4,
    ContourPreviewOverlay = 5,
};

/// What the case asks of the shell around it. The editor installs its own at start; without one, as in tests,
/// nothing happens and the answers are those given here.
class ApplicationHooks
{
public:
    virtual ~ApplicationHooks() = default;

    /// Never null.
    static ApplicationHooks* Get();
    /// Null brings back the empty ones. The caller keeps the hooks alive.
    static void Install(ApplicationHooks* pHooks);

    // After an undo or redo, in this order.
    virtual void UpdateCurrentTab() {}
    virtual void AfterUndoRedo() {}
    virtual void UpdateViews() {}

    /// The case has taken a point that was picked in a view.
    virtual void GeometryPointAdded() {}
    /// 0 when no tab is shown.
    virtual int GetCurrentTabId() const { return 0; }

    virtual void GoToStep(int /*nIndex*/) {}
    virtual int GetCurrentStepIndex() const { return 0; }
    /// One that the case keeps of its steps couldn't be written. Jobs say so from their own threads.
    virtual void StepFileLost() {}
    /// The two that a model has to know, as GetWorkflowType tells them.
    static constexpr uint32_t DiagnosticModels = 3, PrintModels = 5;
    /// 0 when no workflow runs.
    virtual uint32_t GetWorkflowType() const { return 0; }

    virtual void SetCurrentViewCamera(const Math::Point& /*target*/, const float /*angles*/[3],
                                      float /*zoom*/, History::HistorySet* /*pSet*/)
    {
    }
    virtual void SetJawsVisibleInCurrentView(bool /*bMaxilla*/, bool /*bMandible*/,
                                             History::HistorySet* /*pSet*/)
    {
    }

    /// Whether the jaw chooser includes the jaw.
    virtual bool IsMaxillaApplied() const { return true; }
    virtual bool IsMandibleApplied() const { return true; }
    /// As the user finds it in the list of models: the first one of the case in which these jaws aren't cut
    /// into teeth. Empty without one.
    virtual std::wstring GetModelWithJaws(bool /*bUpper*/, bool /*bLower*/) const { return {}; }
    /// Whether an OverlayCategory is shown in the current step.
    virtual bool IsVisible(int /*nCategory*/) const { return false; }
};

} // namespace Kiru
