/*
 * Declares the shell's implementation of ApplicationHooks, which installs itself when constructed
 * and withdraws when destroyed.
 */
#pragma once

#include "kiru/history/applicationhooks.h"

namespace Kiru::Controller
{

/// Answers the case through the shell's controllers. In place as long as it lives.
class ShellHooks : public ApplicationHooks
{
public:
    ShellHooks() { Install(this); }
    // Installs null whichever object was installed last, so two instances must not overlap: the
    // end of one would also withdraw the other.
    ~ShellHooks() override { Install(nullptr); }
    // A copy would not install itself, yet its destructor would still withdraw the original's
    // hooks.
    ShellHooks(const ShellHooks&) = delete;
    ShellHooks& operator=(const ShellHooks&) = delete;

    void UpdateCurrentTab() override;
    void AfterUndoRedo() override;
    void UpdateViews() override;
    void GeometryPointAdded() override;
    int GetCurrentTabId() const override;
    void GoToStep(int nIndex) override;
    void StepFileLost() override;
    int GetCurrentStepIndex() const override;
    uint32_t GetWorkflowType() const override;
    void SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                              History::HistorySet* pSet) override;
    void SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet) override;
    bool IsMaxillaApplied() const override;
    bool IsMandibleApplied() const override;
    std::wstring GetModelWithJaws(bool bUpper, bool bLower) const override;
    bool IsVisible(int nCategory) const override;
};

} // namespace Kiru::Controller
