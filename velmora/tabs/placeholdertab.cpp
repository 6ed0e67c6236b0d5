/*
 * Switches Next on whenever the tab is shown, so that the user can go past this empty step.
 */
#include "velmora/tabs/placeholdertab.h"

#include "velmora/controller/workflow.h"

namespace Kiru::Tabs
{

PlaceholderTab::PlaceholderTab(QStackedWidget*, std::wstring title, int tabId)
    : TabPrototype(std::move(title), tabId)
{
}

void PlaceholderTab::RunAfterShow()
{
    Controller::Workflow::GetInstance()->SetNextEnabled(true);
}

} // namespace Kiru::Tabs
