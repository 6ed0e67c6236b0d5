#pragma once

#include <QWidget>

#include <map>

namespace Kiru::Tabs
{
class TabPrototype;
}

namespace Kiru::Components
{

/// Owns the work tabs and shows one of them, or an empty page.
class TabsContainer : public QWidget
{
    Q_OBJECT

public:
    explicit TabsContainer(QWidget* pWorkspace);
    ~TabsContainer() override;

    /// Tells the tab that it leaves even when the page stays, which it does for an id without a tab.
    void ShowTab(int tabId);
    /// Null for an id without a tab.
    Tabs::TabPrototype* GetTab(int tabId) const;
    /// Null on the empty page.
    Tabs::TabPrototype* GetCurrentTab() const;

private:
    void ShowPage(QWidget* pPage);

    /// No stacked widget: that is as high as its highest page.
    QWidget* pShown_;
    QWidget* pEmpty_;
    std::map<int, Tabs::TabPrototype*> tabs_;
};

} // namespace Kiru::Components
