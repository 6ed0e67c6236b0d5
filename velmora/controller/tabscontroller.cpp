/*
 * Forwards calls to the tab that the container shows at that moment. The container pointer is the
 * only state: each call looks the tab up afresh, so no tab pointer is kept here between calls.
 * SetCurrentTab shows a tab and then refreshes it, while UpdateAlignerTabs hands the limits of the
 * current document to one tab by its id, shown or not.
 */
#include "velmora/controller/tabscontroller.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "velmora/components/tabscontainer.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/aligners/alignersgeneratortab.h"
#include "velmora/tabs/tabid.h"
#include "velmora/tabs/tabprototype.h"

#include <QCoreApplication>

namespace Kiru::Controller
{

TabsController* TabsController::GetInstance()
{
    static TabsController controller;
    return &controller;
}

Tabs::TabPrototype* TabsController::GetTab(int tabId) const
{
    return pContainer_ ? pContainer_->GetTab(tabId) : nullptr;
}

Tabs::TabPrototype* TabsController::GetCurrentTab() const
{
    return pContainer_ ? pContainer_->GetCurrentTab() : nullptr;
}

void TabsController::SetCurrentTab(int tabId)
{
    if (!pContainer_)
        return;
    pContainer_->ShowTab(tabId);
    // A click or a key waits until the step is complete.
    QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
    // Looks the current tab up again instead of using tabId, since the events just processed may
    // have shown another one.
    UpdateCurrentTab();
}

void TabsController::UpdateCurrentTab()
{
    if (Tabs::TabPrototype* pTab = GetCurrentTab()) {
        pTab->UpdateGUI();
        pTab->ShowUnused();
    }
}

void TabsController::UpdateAlignerTabs()
{
    Geometry::Geometry* pDocument = FileControler::GetInstance()->GetGeometry();
    if (!pDocument)
        return;
    Aligners::CaseAligners& aligners = pDocument->GetAligners();
    aligners.bStagesCalculated = aligners.HasPlan();
    aligners.OutdateModels();
    const Geometry::GeometryParameters& limits = pDocument->parameters;
    // The cast gives null for a missing tab as well as for one of another class. The aligners
    // above are brought up to date either way.
    if (auto* pTab = dynamic_cast<Tabs::AlignersGeneratorTab*>(GetTab(Tabs::TabId::AlignersGenerator)))
        pTab->SetTabParameters(limits.fMaxMovePerStep, limits.fMaxRotationPerStep, limits.fMaxStripping);
}

bool TabsController::FinishCurrentTab()
{
    Tabs::TabPrototype* pTab = GetCurrentTab();
    // No tab counts as finished, so an empty page holds nobody back. RunAutomatically answers
    // false there, as nothing has run.
    return !pTab || pTab->FinishStep();
}

bool TabsController::RunAutomatically()
{
    Tabs::TabPrototype* pTab = GetCurrentTab();
    return pTab && pTab->RunAutomatically();
}

void TabsController::ApplyPending()
{
    if (Tabs::TabPrototype* pTab = GetCurrentTab())
        pTab->ApplyPending();
}

void TabsController::AfterUndoRedo()
{
    if (Tabs::TabPrototype* pTab = GetCurrentTab())
        pTab->AfterUndoRedo();
}

void TabsController::GeometryPointAdded()
{
    if (Tabs::TabPrototype* pTab = GetCurrentTab())
        pTab->GeometryPointAdded();
}

} // namespace Kiru::Controller
