#include "velmora/components/files/agilefiledialog.h"

#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

namespace Kiru::Components
{

AgileFileDialog::AgileFileDialog(QWidget* pParent, int /*nMode*/) : FileBrowser(pParent)
{
    connect(this, &FileBrowser::FilePicked, this, [](const QString& path) {
        Controller::FileControler* pFiles = Controller::FileControler::GetInstance();
        if (!Controller::MayCloseCase() || !pFiles->LoadFile(path.toStdWString()))
            return;
        // A working copy is at its own step already.
        if (Controller::Workflow* pWorkflow = Controller::Workflow::GetInstance();
            pWorkflow->GetCurrentStepIndex() == 0)
            pWorkflow->Next();
        Controller::ViewsController::GetInstance()->UpdateViews();
    });
}

} // namespace Kiru::Components
