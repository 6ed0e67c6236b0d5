/*
 * Empties the case and starts the workflow from its first preparations again. The user is asked
 * only if there are objects that weren't uploaded, and a refusal leaves everything as it was.
 */
#include "velmora/tabs/export/newcase.h"

#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"

namespace Kiru::Tabs
{

using namespace Controller;

void BeginNewCase()
{
    FileControler* pFiles = FileControler::GetInstance();
    // If the next patient has begun already, neither question nor reset takes place, and only the
    // steps are made anew.
    if (!HasNextPatientBegun()) {
        if (pFiles->HasObjects() && !pFiles->IsUploaded() && !ConfirmClosing())
            return;
        pFiles->ResetCase();
    }
    Workflow::GetInstance()->CreateSteps();
    Workflow::GetInstance()->ActivateCurrentStep();
    TabsController::GetInstance()->UpdateCurrentTab();
}

} // namespace Kiru::Tabs
