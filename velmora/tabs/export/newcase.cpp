#include "velmora/tabs/export/newcase.h"

#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"

#include <QCoreApplication>
#include <QMessageBox>

namespace Kiru::Tabs
{

using namespace Controller;

void BeginNewCase(QWidget* pParent)
{
    FileControler* pFiles = FileControler::GetInstance();
    if (!HasNextPatientBegun()) {
        if (pFiles->HasObjects() && !pFiles->IsUploaded() &&
            QMessageBox::question(pParent, QCoreApplication::translate("Upload", "New case"),
                                  QCoreApplication::translate("Upload",
                                                              "Do you want create new case without uploading "
                                                              "current? All progess will be lost!"),
                                  QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
            return;
        pFiles->ResetCase();
    }
    Workflow::GetInstance()->CreateSteps();
    Workflow::GetInstance()->ActivateCurrentStep();
    TabsController::GetInstance()->UpdateCurrentTab();
}

} // namespace Kiru::Tabs
