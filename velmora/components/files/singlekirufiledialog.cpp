/*
 * Holds a single panel whose view shows both jaws, for work that needs just one model. The picked
 * file goes to PickJawFile as the upper jaw, which is why Update asks for the name of the maxilla.
 * Remove resets the whole case instead of taking out one jaw.
 */
#include "velmora/components/files/singlekirufiledialog.h"

#include "kiru/components/layouts/oneviewwidget.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"

#include <QVBoxLayout>

namespace Kiru::Components
{

using Controller::FileControler;

SingleKiruFileDialog::SingleKiruFileDialog(QWidget* pParent)
    : QWidget(pParent), pPanel_(new JawFilePanel(tr("Model"), true, true, this))
{
    FileControler* pFiles = FileControler::GetInstance();
    connect(pPanel_, &JawFilePanel::FilePicked, this, [this](const QString& path) {
        if (!Controller::PickJawFile(path.toStdWString(), true))
            ForgetFile();
    });
    connect(pPanel_, &JawFilePanel::RemoveClicked, this, [pFiles] {
        // The reset drops the whole case, so MayCloseCase has to agree first. The tab is updated
        // only after the reset.
        if (!Controller::MayCloseCase())
            return;
        pFiles->ResetCase();
        Controller::TabsController::GetInstance()->UpdateCurrentTab();
    });

    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pPanel_);
    pFiles->SetSingleFileDialog(this);
}

void SingleKiruFileDialog::Reset()
{
    pPanel_->ShowBrowser();
    Controller::ApplyToController::GetInstance()->ClearAvailableJaws();
}

void SingleKiruFileDialog::Update()
{
    const FileControler* pFiles = FileControler::GetInstance();
    if (pFiles->HasObjects())
        pPanel_->ShowModel(pFiles->GetMaxillaName());
    else
        pPanel_->ShowBrowser();
}

void SingleKiruFileDialog::ForgetFile()
{
    pPanel_->ForgetFile();
}

BaseViewWidget* SingleKiruFileDialog::GetView() const
{
    // Converting to the base class needs the full type of the view, and so the include of
    // oneviewwidget.h.
    return pPanel_->GetView();
}

} // namespace Kiru::Components
