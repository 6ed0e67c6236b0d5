#include "velmora/controller/casequestions.h"

#include "kiru/geometry/files/importers/importer.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/filecontroler.h"

#include <QApplication>
#include <QMessageBox>
#include <QPushButton>

namespace Kiru::Controller
{

namespace
{

bool HasUnsentWork()
{
    const OpenCase& open = FileControler::GetInstance()->GetCase();
    return open.HasWork() && !open.IsUploaded();
}

bool IsWorkAtStake()
{
    return HasUnsentWork() && !FileControler::GetInstance()->GetCase().IsSaved();
}

} // namespace

bool HasNextPatientBegun()
{
    FileControler* pFiles = FileControler::GetInstance();
    const QString barcode = pFiles->GetCase().GetBarcode();
    if (!pFiles->HasObjects() || !pFiles->GetCase().HasBarcodeSinceUpload())
        return false;
    QMessageBox box(
        QMessageBox::Question, FileControler::tr("Barcode"),
        FileControler::tr("The barcode \"%1\" was typed after this case was uploaded.\nIs it that "
                          "of the next patient? \"Yes\" begins a new case with it.")
            .arg(barcode),
        QMessageBox::Yes | QMessageBox::No, QApplication::activeWindow());
    box.setTextFormat(Qt::PlainText);
    // A barcode may be scanned once more. The Return behind it is no answer.
    for (const auto answer : {QMessageBox::Yes, QMessageBox::No})
        qobject_cast<QPushButton*>(box.button(answer))->setAutoDefault(false);
    if (box.exec() != QMessageBox::Yes) {
        // Nobody asks again.
        pFiles->GetCase().KeepPatient();
        return false;
    }
    pFiles->BeginCase(barcode);
    return true;
}

bool MayCloseCase()
{
    return !IsWorkAtStake() || HasNextPatientBegun() || ConfirmClosing();
}

bool ConfirmClosing()
{
    QString text = Components::StepWidget::tr("Do You really want close this case?");
    if (IsWorkAtStake())
        text += "\n" + FileControler::tr(
                           "What was done on it will be lost, but for what is in a working copy (Ctrl+S).");
    return QMessageBox::question(QApplication::activeWindow(), Components::StepWidget::tr("Close case?"),
                                 text, QMessageBox::Yes | QMessageBox::No,
                                 QMessageBox::No) == QMessageBox::Yes;
}

bool PickJawFile(const std::wstring& path, bool bUpper)
{
    FileControler* pFiles = FileControler::GetInstance();
    if (OpenCase::IsCaseFile(path) && !MayCloseCase())
        return false;
    if (!Geometry::Importers::CanImport(path) || HasNextPatientBegun() ||
        !pFiles->GetCase().RestsOnScan(bUpper))
        return pFiles->LoadJaw(path, bUpper);
    switch (QMessageBox::question(
        QApplication::activeWindow(), FileControler::tr("Another scan"),
        FileControler::tr("Is this the scan of another patient?\n\"Yes\" begins a new case. "
                          "\"No\" keeps this case, but not what "
                          "was done on the earlier scan of this jaw."),
        QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, QMessageBox::Cancel)) {
    case QMessageBox::Yes:
        return (!IsWorkAtStake() || ConfirmClosing()) && pFiles->LoadFirstScan(path, bUpper);
    case QMessageBox::No:
        return pFiles->LoadJaw(path, bUpper);
    default:
        return false;
    }
}

void TakeJawOut(bool bUpper)
{
    if (HasNextPatientBegun())
        return;
    if (!HasUnsentWork() ||
        QMessageBox::question(
            QApplication::activeWindow(), FileControler::tr("Remove"),
            FileControler::tr(
                "What was done on this jaw goes with it, and can't be brought back.\nDo you want "
                "to remove it?"),
            QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes)
        FileControler::GetInstance()->RemoveJaw(bUpper);
}

} // namespace Kiru::Controller
