#include "velmora/components/files/kirufiledialog.h"

#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"

#include <QVBoxLayout>

namespace Kiru::Components
{

using Controller::FileControler;

KiruFileDialog::KiruFileDialog(QWidget* pParent)
    : QWidget(pParent), pMaxilla_(new JawFilePanel(tr("Maxilla"), true, false, this)),
      pMandible_(new JawFilePanel(tr("Mandible"), false, true, this))
{
    FileControler* pFiles = FileControler::GetInstance();
    for (JawFilePanel* pPanel : {pMaxilla_, pMandible_}) {
        const bool bUpper = pPanel == pMaxilla_;
        JawFilePanel* pOther = bUpper ? pMandible_ : pMaxilla_;
        connect(pPanel, &JawFilePanel::FilePicked, this, [pPanel, pOther, bUpper](const QString& path) {
            if (!Controller::PickJawFile(path.toStdWString(), bUpper))
                pPanel->ForgetFile();
            // The list that is left waits for the other scan, once there is a barcode.
            else if (!FileControler::GetInstance()->GetCase().GetBarcode().isEmpty())
                pOther->FocusBrowser();
        });
    }
    connect(pMaxilla_, &JawFilePanel::RemoveClicked, this, [] { Controller::TakeJawOut(true); });
    connect(pMandible_, &JawFilePanel::RemoveClicked, this, [] { Controller::TakeJawOut(false); });

    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pMaxilla_, 1);
    pLayout->addWidget(pMandible_, 1);
    pFiles->SetFileDialog(this);
}

void KiruFileDialog::Reset()
{
    pMaxilla_->ShowBrowser();
    pMandible_->ShowBrowser();
    Controller::ApplyToController::GetInstance()->ClearAvailableJaws();
}

void KiruFileDialog::Update()
{
    const FileControler* pFiles = FileControler::GetInstance();
    if (pFiles->HasMaxilla())
        pMaxilla_->ShowModel(pFiles->GetMaxillaName());
    else
        pMaxilla_->ShowBrowser();
    if (pFiles->HasMandible())
        pMandible_->ShowModel(pFiles->GetMandibleName());
    else
        pMandible_->ShowBrowser();
}

void KiruFileDialog::ForgetFiles()
{
    pMaxilla_->ForgetFile();
    pMandible_->ForgetFile();
}

} // namespace Kiru::Components
