/*
 * Carries requests and questions from the case over to the shell's singleton controllers, so that
 * callers need only the ApplicationHooks interface. Plain forwards hand their arguments on
 * unchanged. A few methods do more: undo and redo first settle whether the aligner models still
 * count as built, a lost file is reported through the event loop, and the search for a model with
 * given jaws walks the study. The class has no data of its own; each call fetches its controller
 * afresh.
 */
#include "velmora/controller/shellhooks.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "velmora/components/historywidget.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/visibilitycontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QCoreApplication>

#include <algorithm>
#include <utility>

namespace Kiru::Controller
{

void ShellHooks::UpdateCurrentTab()
{
    TabsController::GetInstance()->UpdateCurrentTab();
}

void ShellHooks::AfterUndoRedo()
{
    // At whichever step: what was taken back may be part of the plan, the cut or the labels.
    if (const Geometry::Geometry* pDocument = FileControler::GetInstance()->GetGeometry()) {
        Aligners::CaseAligners& aligners = pDocument->GetAligners();
        // The models count as built only while the history stands at the very edit they were built
        // after. Undoing past that edit clears the flag, and redoing back to it sets it again
        // without a rebuild. This comes before the tabs are told, so they find the flag up to
        // date.
        aligners.bModelsBuilt = aligners.builtAfterEdit == History::HistoryStack::Instance()->GetLastEdit();
    }
    TabsController::GetInstance()->AfterUndoRedo();
}

void ShellHooks::UpdateViews()
{
    ViewsController::GetInstance()->UpdateViews();
}

void ShellHooks::GeometryPointAdded()
{
    TabsController::GetInstance()->GeometryPointAdded();
}

int ShellHooks::GetCurrentTabId() const
{
    const Tabs::TabPrototype* pTab = TabsController::GetInstance()->GetCurrentTab();
    // Without a current tab the answer is 0.
    return pTab ? pTab->GetTabId() : 0;
}

void ShellHooks::GoToStep(int nIndex)
{
    Workflow::GetInstance()->GoToStep(nIndex);
}

void ShellHooks::StepFileLost()
{
    // Queued, so TellOfLostFile runs from the event loop of qApp's thread and not inside the
    // caller's own work.
    QMetaObject::invokeMethod(qApp, &TellOfLostFile, Qt::QueuedConnection);
}

int ShellHooks::GetCurrentStepIndex() const
{
    return static_cast<int>(Workflow::GetInstance()->GetCurrentStepIndex());
}

uint32_t ShellHooks::GetWorkflowType() const
{
    return Workflow::GetInstance()->GetType();
}

void ShellHooks::SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                                      History::HistorySet* pSet)
{
    ViewsController::GetInstance()->SetCurrentViewCamera(target, angles, zoom, pSet);
}

void ShellHooks::SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet)
{
    ViewsController::GetInstance()->SetJawsVisibleInCurrentView(bMaxilla, bMandible, pSet);
}

bool ShellHooks::IsMaxillaApplied() const
{
    return ApplyToController::GetInstance()->IsMaxillaApplied();
}

bool ShellHooks::IsMandibleApplied() const
{
    return ApplyToController::GetInstance()->IsMandibleApplied();
}

// Names the first geometry that alone holds each jaw asked for; two models with one jaw each don't
// answer a request for both. With neither asked for, the first geometry matches. Without a study,
// or without a match, the string is empty.
std::wstring ShellHooks::GetModelWithJaws(bool bUpper, bool bLower) const
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
        const auto& objects = pStudy->GetGeometry(i)->vObjects;
        const auto hasJaw = [&objects](bool bOfUpper) {
            return std::ranges::any_of(objects, [bOfUpper](const Geometry::GeometryObjectRef& pObject) {
                return Geometry::IsJawModel(*pObject) && pObject->IsUpperJawObject() == bOfUpper;
            });
        };
        // A jaw that isn't asked for passes untested: with only bUpper set, a model of both jaws
        // is accepted too.
        if ((!bUpper || hasJaw(true)) && (!bLower || hasJaw(false)))
            return Components::HistoryWidget::GetModelName(i).toStdWString();
    }
    return {};
}

bool ShellHooks::IsVisible(int nCategory) const
{
    return VisibilityController::GetInstance()->IsVisible(nCategory);
}

} // namespace Kiru::Controller
