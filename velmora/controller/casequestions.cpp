/*
 * Asks the user before a case is ended, given another barcode or robbed of a jaw, and leaves the
 * change itself to FileControler. What is asked depends on the state in OpenCase: work not
 * uploaded, work not saved, a barcode that came after the upload, a jaw that had a scan. The
 * questions build on each other: PickJawFile goes through MayCloseCase for a case file and
 * HasNextPatientBegun for other files, and MayCloseCase may end in ConfirmClosing. When
 * HasNextPatientBegun returns true the old case is already destroyed, so a reference from GetCase
 * must be fetched anew.
 */
#include "velmora/controller/casequestions.h"

#include "kiru/geometry/files/importers/importer.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"

#include <QApplication>
#include <QDir>
#include <QMessageBox>
#include <QPushButton>
#include <QTimer>

#include <chrono>
#include <utility>

namespace Kiru::Controller
{

namespace
{

bool HasUnsentWork()
{
    const OpenCase& open = FileControler::GetInstance()->GetCase();
    return open.HasWork() && !open.IsUploaded();
}

// Narrower than HasUnsentWork: work that is saved but not uploaded can be closed without a
// warning, while TakeJawOut still asks about it.
bool IsWorkAtStake()
{
    return HasUnsentWork() && !FileControler::GetInstance()->GetCase().IsSaved();
}

/// Whether the case is to have it. With bCancel, the question may be left unanswered.
QMessageBox::StandardButton AskForNextPatient(const QString& barcode, bool bCancel)
{
    QMessageBox box(
        QMessageBox::Question, FileControler::tr("Barcode"),
        FileControler::tr("The barcode \"%1\" isn't the one that this case had.\nIs it that of the next "
                          "patient? \"Yes\" begins a new case with it, \"No\" gives it to this case.")
            .arg(barcode),
        QMessageBox::Yes | QMessageBox::No, QApplication::activeWindow());
    if (bCancel)
        box.addButton(QMessageBox::Cancel);
    // The barcode is foreign text; as rich text, characters like "<" in it could be taken for
    // markup.
    box.setTextFormat(Qt::PlainText);
    // Somebody may be typing, and a barcode may be scanned once more. A space or a Return is no answer.
    for (QAbstractButton* pButton : box.buttons())
        qobject_cast<QPushButton*>(pButton)->setAutoDefault(false);
    // The box itself holds the focus, because a space would press a button that has it.
    box.setFocusPolicy(Qt::StrongFocus);
    box.setFocus();
    if (bCancel)
        QWidget::setTabOrder(&box, box.button(QMessageBox::Cancel));
    // Escape means Cancel where that button exists, else No, the one button left with a rejecting
    // role.
    return static_cast<QMessageBox::StandardButton>(box.exec());
}

// Tries again through the event loop every 150 ms until MaySpeakUp allows a dialog. The lambda
// holds its own copy of the text, so the caller's may be gone by then.
void TellWhenFree(const QString& text)
{
    using namespace std::chrono_literals;
    if (!MaySpeakUp())
        return QTimer::singleShot(150ms, qApp, [text] { TellWhenFree(text); });
    QMessageBox::critical(QApplication::activeWindow(),
                          QCoreApplication::translate("Kiru::Tabs::ToolTab", "Error"), text);
}

} // namespace

bool HasNextPatientBegun()
{
    FileControler* pFiles = FileControler::GetInstance();
    OpenCase& open = pFiles->GetCase();
    // A copy, because BeginCase destroys the case behind "open" and the new one needs the barcode.
    const QString barcode = open.GetBarcode();
    if (!open.IsVolumeOfAnotherBarcode() && !(open.HasObjects() && open.HasBarcodeSinceUpload()))
        return false;
    // No Cancel here: the barcode already stands in the case, so the answer has to settle whose it
    // is.
    if (AskForNextPatient(barcode, false) != QMessageBox::Yes) {
        // And nobody asks again.
        open.KeepBarcode();
        return false;
    }
    pFiles->BeginCase(barcode);
    return true;
}

bool TakeNewBarcode(const QString& barcode)
{
    FileControler* pFiles = FileControler::GetInstance();
    OpenCase& open = pFiles->GetCase();
    if (barcode == open.GetBarcode())
        return false;
    // A case without a barcode, or with neither objects nor a volume, takes the new one without a
    // question.
    if ((pFiles->HasObjects() || !open.GetVolumePath().isEmpty()) && !open.GetBarcode().isEmpty()) {
        const auto answer = AskForNextPatient(barcode, true);
        if (answer == QMessageBox::Yes) {
            // If he declines to close, the scanned barcode is dropped and the case keeps its own.
            // After BeginCase "open" refers to a destroyed case, so only bBegins is used from
            // there.
            const bool bBegins = open.HasBarcodeSinceUpload() || !IsWorkAtStake() || ConfirmClosing();
            if (bBegins)
                pFiles->BeginCase(barcode);
            return bBegins;
        }
        if (answer != QMessageBox::No)
            return false;
    }
    open.SetBarcode(barcode);
    open.KeepBarcode();
    return true;
}

bool MayCloseCase()
{
    TabsController::GetInstance()->ApplyPending();
    // The order counts: a Yes in HasNextPatientBegun has already put a new case in place, so
    // nothing is left to confirm. After a No, ConfirmClosing still asks.
    return !IsWorkAtStake() || HasNextPatientBegun() || ConfirmClosing();
}

// Asks even if nothing is at stake and then leaves out the warning; callers who want silence in
// that case test IsWorkAtStake first. No is the default button.
bool ConfirmClosing()
{
    TabsController::GetInstance()->ApplyPending();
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
    // HasNextPatientBegun comes first, so that after a Yes the scan joins the new empty case and
    // the last test asks that one. Files that no importer takes pass through LoadJaw to LoadFile.
    if ((!OpenCase::IsCaseFile(path) && HasNextPatientBegun()) || !Geometry::Importers::CanImport(path) ||
        !pFiles->GetCase().MayNextScanBeAnothers(bUpper))
        return pFiles->LoadJaw(path, bUpper);
    const QString question =
        pFiles->GetCase().HadScan(bUpper)
            ? FileControler::tr("Is this the scan of another patient?\n\"Yes\" begins a new case. "
                                "\"No\" keeps this case, but not what "
                                "was done on the earlier scan of this jaw.")
            : FileControler::tr("Is this the scan of another patient?\n\"Yes\" begins a new case. "
                                "\"No\" adds it to this case.");
    switch (QMessageBox::question(QApplication::activeWindow(), FileControler::tr("Another scan"), question,
                                  QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel,
                                  QMessageBox::Cancel)) {
    case QMessageBox::Yes:
        // Agreeing here loses nothing if the scan can't be read: LoadFirstScan exchanges the case
        // after a successful read.
        return (!IsWorkAtStake() || ConfirmClosing()) && pFiles->LoadFirstScan(path, bUpper);
    case QMessageBox::No:
        return pFiles->LoadJaw(path, bUpper);
    default:
        return false;
    }
}

void TakeJawOut(bool bUpper)
{
    // The whole case has gone with its jaws, so there is nothing to remove.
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

bool MaySpeakUp()
{
    // FileControler switches the updates off while it reads or exchanges a case, which keeps
    // messages out of that time too.
    return !QApplication::activeModalWidget() && !QApplication::activePopupWidget() &&
           OpenGL::GLContext::Instance()->IsUpdatesEnabled() && Workflow::GetInstance()->IsEnabled();
}

void TellOfLostFile()
{
    // The flag is set before the message is shown, so further failures while it waits don't queue
    // another one.
    if (std::exchange(FileControler::GetInstance()->GetCase().bFileLost, true))
        return;
    TellWhenFree(QCoreApplication::translate("Kiru::Tabs::ExportPrintingsTab", "Error during file export") +
                 "\n" +
                 QDir::toNativeSeparators(
                     QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath())));
}

} // namespace Kiru::Controller
