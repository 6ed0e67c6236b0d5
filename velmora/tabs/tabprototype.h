#pragma once

#include <QString>

#include <string>
#include <utility>

namespace Kiru::Tabs
{

/// How the workflow, the undo history and the case talk to the work tab that is shown. A tab is a QWidget
/// that derives from this as well; the tab container owns it.
class TabPrototype
{
public:
    TabPrototype(std::wstring title, int tabId) : title_(std::move(title)), nTabId_(tabId) {}

    const std::wstring& GetTitle() const { return title_; }
    int GetTabId() const { return nTabId_; }

    /// Next was pressed; false stays on the step, and the tab has said why.
    virtual bool FinishStep() { return true; }
    virtual void RunAfterShow() = 0;
    virtual void RunBeforeHide() = 0;
    /// Another tab takes its place. The same one is hidden and shown too, as when other jaws are chosen.
    virtual void Leave() {}
    virtual void AfterUndoRedo() {}
    /// Before an undo: what was entered and not applied yet goes, and that was all. False without any.
    virtual bool DropPending() { return false; }
    /// Before the case is saved or closed: what was entered and not applied yet belongs to it.
    virtual void ApplyPending() {}
    /// Does the work of the step unattended; true when the workflow may go on.
    virtual bool RunAutomatically() { return false; }
    virtual void GeometryPointAdded() {}
    /// The case changed: the controls follow.
    virtual void UpdateGUI() {}
    /// What was changed in the step since its models were made, and isn't in them; in the user's words, and
    /// empty for nothing. Also of a step that isn't shown.
    virtual QString DescribeUnused() { return {}; }
    /// After each UpdateGUI.
    virtual void ShowUnused() {}

protected:
    ~TabPrototype() = default;

private:
    std::wstring title_;
    int nTabId_;
};

} // namespace Kiru::Tabs
