#pragma once

namespace Kiru::Components
{
class TabsContainer;
}

namespace Kiru::Tabs
{
class TabPrototype;
}

namespace Kiru::Controller
{

/// The way to the work tab that is shown. Without tabs its operations do nothing.
class TabsController
{
public:
    static TabsController* GetInstance();

    /// The container registers itself, and null when it ends.
    void SetTabsContainer(Components::TabsContainer* pContainer) { pContainer_ = pContainer; }

    /// Null for an id without a tab.
    Tabs::TabPrototype* GetTab(int tabId) const;
    /// Null on the empty page.
    Tabs::TabPrototype* GetCurrentTab() const;
    /// Processes events between showing and refreshing the tab, so that its page is laid out by then.
    void SetCurrentTab(int tabId);
    void UpdateCurrentTab();
    /// Another case model has become the current one: the tabs of the aligners forget the last.
    void UpdateAlignerTabs();
    /// True when the current tab lets the user go on; also without a tab.
    bool FinishCurrentTab();
    bool RunAutomatically();
    void ApplyPending();
    void AfterUndoRedo();
    void GeometryPointAdded();

private:
    TabsController() = default;

    Components::TabsContainer* pContainer_ = nullptr;
};

} // namespace Kiru::Controller
