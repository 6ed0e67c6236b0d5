#include "velmora/components/files/agilefiledialog.h"

#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QGridLayout>
#include <QLabel>
#include <QRegularExpression>

namespace Kiru::Components
{

AgileFileDialog::AgileFileDialog(QWidget* pParent, int /*nMode*/) : FileBrowser(pParent)
{
    // No other file holds the brackets that the next steps work with.
    QStringList filters = nameFilters();
    setNameFilters(
        {filters.first().replace(QRegularExpression("\\(.*\\)"), "(*.zev *.qz7)"), filters.last()});
    if (const Controller::FileControler* pFiles = Controller::FileControler::GetInstance();
        pFiles->HasObjects()) {
        auto* pOpen = new QLabel(JawFilePanel::tr("File: ") + pFiles->GetCase().GetName(), this);
        pOpen->setObjectName("openCase");
        pOpen->setTextFormat(Qt::PlainText);
        auto* pGrid = qobject_cast<QGridLayout*>(layout());
        pGrid->addWidget(pOpen, pGrid->rowCount(), 0, 1, -1);
    }
    connect(this, &FileBrowser::FilePicked, this, [this](const QString& path) {
        Controller::FileControler* pFiles = Controller::FileControler::GetInstance();
        if (!Controller::MayCloseCase() || !pFiles->LoadFile(path.toStdWString())) {
            // The next step goes on with the case that is open.
            ForgetFile();
            return;
        }
        // A working copy is at its own step already.
        if (Controller::Workflow* pWorkflow = Controller::Workflow::GetInstance();
            pWorkflow->GetCurrentStepIndex() == 0)
            pWorkflow->Next();
        Controller::ViewsController::GetInstance()->UpdateViews();
    });
}

} // namespace Kiru::Components
