/*
 * Keeps Next in line with the loaded jaws and offers only these jaws to the tools, each time the
 * step is shown or left.
 */
#include "velmora/tabs/importstltab.h"

#include "kiru/studies/study.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

namespace Kiru::Tabs
{

using namespace Controller;

ImportSTLTab::ImportSTLTab(QStackedWidget*, std::wstring title, int tabId)
    : TabPrototype(std::move(title), tabId)
{
}

void ImportSTLTab::RunAfterShow()
{
    // There may be no study yet. If there is one, the step begins at its first geometry, index 0.
    if (Studies::Study* pStudy = FileControler::GetInstance()->GetStudy())
        pStudy->SetCurrentGeometry(0);
    UpdateGUI();
}

void ImportSTLTab::RunBeforeHide()
{
    UpdateGUI();
}

void ImportSTLTab::UpdateGUI()
{
    const FileControler* pFiles = FileControler::GetInstance();
    const bool bMaxilla = pFiles->HasMaxilla();
    const bool bMandible = pFiles->HasMandible();
    if (pFiles->GetGeometry())
        ApplyToController::GetInstance()->SetAvailableJaws(bMaxilla, bMandible);
    // One jaw is enough to go on.
    Workflow::GetInstance()->SetNextEnabled(bMaxilla || bMandible);
}

} // namespace Kiru::Tabs
