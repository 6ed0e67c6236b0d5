/*
 * Connects two jaw panels with the open case. A picked path goes to PickJawFile with the jaw of
 * its panel, and a click on Remove goes to TakeJawOut. The panels aren't switched by those
 * handlers: Update does that from what FileControler has, and Reset puts both back to their
 * browsers.
 */
#include "velmora/components/files/kirufiledialog.h"

#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"

#include <QDir>
#include <QFileInfo>
#include <QVBoxLayout>

namespace Kiru::Components
{

using Controller::FileControler;

namespace
{

/// Many scanners call the scans of every patient alike. Two from different folders may be of two patients.
QString NameScan(bool bUpper)
{
    // The folder is added only if both scans have a path and the folders differ. With the upper
    // scan in a folder called one and the lower in two, the upper name ends in (one).
    const Controller::OpenCase& open = FileControler::GetInstance()->GetCase();
    const QString name = open.GetName(bUpper);
    const QString path = open.GetScanPath(bUpper), other = open.GetScanPath(!bUpper);
    const QDir folder = QFileInfo(path).dir();
    return path.isEmpty() || other.isEmpty() || folder == QFileInfo(other).dir()
               ? name
               : name + " (" + folder.dirName() + ')';
}

} // namespace

KiruFileDialog::KiruFileDialog(QWidget* pParent)
    : QWidget(pParent), pMaxilla_(new JawFilePanel(tr("Maxilla"), true, false, this)),
      pMandible_(new JawFilePanel(tr("Mandible"), false, true, this))
{
    FileControler* pFiles = FileControler::GetInstance();
    for (JawFilePanel* pPanel : {pMaxilla_, pMandible_}) {
        const bool bUpper = pPanel == pMaxilla_;
        JawFilePanel* pOther = bUpper ? pMandible_ : pMaxilla_;
        // The pointers and the flag are captured by value, since the loop variables are gone when
        // a file is picked.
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
    // Registered last, when both panels exist and Update or Reset can be called.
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
    // Each jaw is decided on its own: a case with only an upper scan shows its model above a
    // browser.
    if (pFiles->HasMaxilla())
        pMaxilla_->ShowModel(NameScan(true));
    else
        pMaxilla_->ShowBrowser();
    if (pFiles->HasMandible())
        pMandible_->ShowModel(NameScan(false));
    else
        pMandible_->ShowBrowser();
}

void KiruFileDialog::ForgetFiles()
{
    pMaxilla_->ForgetFile();
    pMandible_->ForgetFile();
}

} // namespace Kiru::Components
