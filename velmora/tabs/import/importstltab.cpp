/*
 * Runs the step in which a case gets its scans and its barcode, and guards the folder that the
 * barcode names. What is typed goes from the field into the open case, and ShowBarcode brings the
 * case's value back, so the case holds the valid one. Before the step can be finished, HasBarcode
 * asks for a barcode and ClaimFolder settles whether files of another case may be replaced; only
 * then are the raw scans written. Codes from a scanner come in through TakeScannedCode and end in
 * the same field. The buttons beside it change settings or open dialogs, and UpdateGUI matches
 * them to the jaws, the login and the kind of workflow.
 */
#include "velmora/tabs/import/importstltab.h"

#include "kiru/components/controls/createicon.h"
#include "kiru/components/dialogs/aboutdialog.h"
#include "kiru/components/dialogs/accountconversionswidget.h"
#include "kiru/components/dialogs/accountdialog.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora/components/codefield.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/import/printingautodialog.h"
#include "velmora/tabs/tabid.h"
#include "velmora/tabs/tutorial.h"

#include <QApplication>
#include <QBoxLayout>
#include <QDir>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QShortcut>
#include <QStackedLayout>

#include <algorithm>

namespace Kiru::Tabs
{

using namespace Controller;

namespace
{

QString GetAutoPicture(bool bOn)
{
    return bOn ? "AutoOn" : "AutoOff";
}

} // namespace

ImportSTLTab::ImportSTLTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pBarcode_(new Components::CodeField(this)),
      pAccount_(new QStackedLayout)
{
    using Tab = ImportSTLTab;
    pBarcode_->setObjectName("barcode");
    AddHint(pBarcode_, tr("Barcode of the case"));
    GetColumn()->addLayout(CreateFields({{tr("Barcode"), pBarcode_}}));
    // The case has it however the step is left.
    connect(pBarcode_, &QLineEdit::textChanged, this, [this](const QString& text) {
        // Text that looks like a shortcut isn't stored while it is typed. Return stores it all the
        // same, in the next connection.
        if (!IsShortcut(text))
            FileControler::GetInstance()->GetCase().SetBarcode(text);
    });
    connect(pBarcode_, &QLineEdit::returnPressed, this, [this] {
        FileControler::GetInstance()->GetCase().SetBarcode(pBarcode_->text());
        HasNextPatientBegun();
    });
    // Qt emits returnPressed before editingFinished, so a code ended with Return is in the case by
    // now and stays. Shortcut letters left without Return are replaced by the barcode of the case.
    connect(pBarcode_, &QLineEdit::editingFinished, this, &Tab::ShowBarcode);

    QPushButton* pCloud = CreateButton({}, tr("Access to Conversions"), "download");
    pCloud->setIconSize({320, 200});
    pConversions_ = new Components::AccountConversionsWidget(this);
    // The order counts: UpdateGUI shows index 0, this button, when logged out and index 1, the
    // conversions, when logged in.
    pAccount_->addWidget(pCloud);
    pAccount_->addWidget(pConversions_);
    connect(pCloud, &QPushButton::clicked, this, &Tab::CloudClicked);
    connect(pConversions_, &Components::AccountConversionsWidget::Logout, this, &Tab::Logout);

    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    auto* pButtons = new QVBoxLayout;
    const auto add = [&](const QString& text, const QString& hint, const QString& picture,
                         void (Tab::*slot)()) {
        QPushButton* pButton = CreateButton(text, hint, picture);
        pButtons->addWidget(pButton);
        connect(pButton, &QPushButton::clicked, this, slot);
        return pButton;
    };
    add(tr("About"), tr("About"), "about", &Tab::AboutClicked);
    pHints_ = add({}, tr("Hints On/Off"), "bulb", &Tab::HintClicked);
    pAuto_ = add(tr("Auto"), tr("Auto mode On/Off"), GetAutoPicture(settings.PrintingsAutoMode),
                 &Tab::AutoClicked);
    pConfig_ = add(tr("Cfg"), tr("Auto mode configuration"), "config", &Tab::ConfigClicked);
    add(tr("Video"), tr("Video Tutorial"), "video", &Tab::VideoClicked);
    // setChecked doesn't emit clicked, so setting the initial states here doesn't run the slots
    // connected above.
    pHints_->setCheckable(true);
    pHints_->setChecked(settings.ShowToolTips);
    pAuto_->setCheckable(true);
    pAuto_->setChecked(settings.PrintingsAutoMode);

    auto* pRow = new QHBoxLayout;
    GetColumn()->addLayout(pRow);
    pRow->addLayout(pAccount_, 1);
    pRow->addLayout(pButtons);
}

// The answer is true only with a barcode in the case and, if the import tab is found, a claimed
// folder. Each other way out returns false, and the caller has to stop.
bool ImportSTLTab::HasBarcode(QWidget* pParent)
{
    if (HasNextPatientBegun()) {
        Workflow::GetInstance()->GoToStep(0);
        return false;
    }
    // Null if the tab isn't there or is of another class. Then there is no folder to claim from
    // here, and the barcode alone decides.
    auto* pTab = dynamic_cast<ImportSTLTab*>(TabsController::GetInstance()->GetTab(TabId::ImportSTL));
    if (FileControler::GetInstance()->GetCase().GetBarcode().isEmpty())
        QMessageBox::warning(pParent, tr("Error"), tr("Please set barcode first!"));
    else if (!pTab || pTab->ClaimFolder(true))
        return true;
    if (Workflow::GetInstance()->GetCurrentStepIndex() > 0)
        Workflow::GetInstance()->First();
    // RunAfterShow puts the keyboard into the field only when that is empty. A barcode that was
    // refused is still in it, so it is focused here and selected, and the next one typed replaces
    // it.
    if (pTab) {
        pTab->pBarcode_->setFocus();
        pTab->pBarcode_->selectAll();
    }
    return false;
}

bool ImportSTLTab::FinishStep()
{
    // The key of Next asks also while its button is off.
    if (!FileControler::GetInstance()->HasObjects())
        return false;
    // This comes before anything is written, because it can ask about the folder, and a No there
    // must leave the files alone.
    if (!HasBarcode(this))
        return false;
    OpenCase& open = FileControler::GetInstance()->GetCase();
    open.DeleteStepFilesOfFormerJaws();
    // Index 0 is the upper jaw, hence !bUpper below. With {true, false} only the upper scan is
    // written as "raw".
    const std::array<bool, 2> newScans = open.TakeNewScans();
    for (const bool bUpper : {true, false}) {
        if (newScans[!bUpper])
            WriteSnapshot(L"raw", bUpper, true);
    }
    return true;
}

// A claim that was made is kept, so the user is asked no second time for it. Without a barcode no
// new claim is made. Otherwise the folder is free, is where a scan came from, holds the same
// scans, or is given up by the user; in any other case the claim is taken back.
bool ImportSTLTab::ClaimFolder(bool bAsk)
{
    OpenCase& open = FileControler::GetInstance()->GetCase();
    if (open.IsFolderClaimed() || open.GetBarcode().isEmpty())
        return open.IsFolderClaimed();
    // Set for now. The early return below leaves it so, and the second call replaces it with the
    // real answer.
    open.ClaimFolder(true);
    QDir folder(QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath()));
    const QStringList files = open.ListForeignFiles(folder);
    // A jaw without a scan has an empty path, which mustn't be compared with the folder as if it
    // named one.
    const auto isFromThere = [&](bool bUpper) {
        const QString& path = open.GetScanPath(bUpper);
        return !path.isEmpty() && QFileInfo(path).absoluteDir() == folder;
    };
    if (files.isEmpty())
        open.TakeFolder(folder.path());
    // If a scan was opened from this very folder, its files are the user's own source: the claim
    // stands, and nothing is removed.
    if (files.isEmpty() || isFromThere(true) || isFromThere(false))
        return true;
    // The conditions are tried from left to right. Equal scans need no question; without bAsk the
    // result is false before a box can open. No is the default button, so pressing Return at once
    // deletes nothing.
    open.ClaimFolder(
        open.AreFilesOfSameScans(folder) ||
        (bAsk && QMessageBox::question(
                     this, FileControler::tr("Barcode"),
                     FileControler::tr("There are files of a case with this barcode already:\n%1\nDo "
                                       "you want to replace them?")
                         .arg(QDir::toNativeSeparators(folder.path())),
                     QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes));
    if (open.IsFolderClaimed()) {
        // Also those of a jaw that the new case doesn't have.
        for (const QString& file : files)
            folder.remove(file);
        open.TakeFolder(folder.path());
    }
    return open.IsFolderClaimed();
}

void ImportSTLTab::RunAfterShow()
{
    BeginStep();
    UpdateGUI();
    // A scanner of barcodes types at once, wherever the keyboard is.
    if (pBarcode_->text().isEmpty())
        pBarcode_->setFocus();
}

// Leaving mustn't be held up by a question, so the claim is only tried. If files of another case
// are in the way it stays open, and HasBarcode asks later.
void ImportSTLTab::RunBeforeHide()
{
    ClaimFolder(false);
    FileControler::GetInstance()->GetCase().DeleteStepFilesOfFormerJaws();
    EndStep();
    UpdateGUI();
}

void ImportSTLTab::UpdateGUI()
{
    const FileControler* pFiles = FileControler::GetInstance();
    const bool bMaxilla = pFiles->HasMaxilla();
    const bool bMandible = pFiles->HasMandible();
    if (pFiles->GetGeometry())
        ApplyToController::GetInstance()->SetAvailableJaws(bMaxilla, bMandible);
    SetNextEnabled(bMaxilla || bMandible);
    ShowBarcode();

    // The dialog is kept after it has closed, because it knows whether the user is logged in and
    // which conversions there are. Null means logged out.
    const bool bLoggedIn = pAccountDialog_ && pAccountDialog_->IsLoggedIn();
    if (bLoggedIn)
        pConversions_->setConversions(pAccountDialog_->GetConversions());
    pAccount_->setCurrentIndex(bLoggedIn ? 1 : 0);

    const bool bHasAuto = Workflow::GetInstance()->GetType() != WorkflowDiagnostics;
    pAuto_->setVisible(bHasAuto);
    pConfig_->setVisible(bHasAuto);
}

// It has to be the very first step: HasBarcode and TakeScannedCode go to step 0 to reach the
// field.
bool ImportSTLTab::IsInWorkflow()
{
    return Workflow::GetInstance()->FindStep(TabId::ImportSTL) == 0;
}

void ImportSTLTab::TakeScannedCode(const QString& code)
{
    Workflow* pWorkflow = Workflow::GetInstance();
    const QWidget* pSteps = pWorkflow->GetStepWidget();
    // Without visible steps no work has been chosen yet, and the barcode is taken although there
    // is no field to show it.
    const bool bStartScreen = !pSteps || !pSteps->isVisible();
    if (code.isEmpty() || (!bStartScreen && !IsInWorkflow())) {
        QMessageBox box(QMessageBox::Information, FileControler::tr("Barcode"),
                        code.isEmpty() ? tr("A barcode was scanned while a window came or went, and wasn't "
                                            "read whole. Please scan it once more.")
                                       : tr("The barcode \"%1\" was scanned, but there is no field for it in "
                                            "this work.")
                                             .arg(code),
                        QMessageBox::Ok, QApplication::activeWindow());
        // A scanned code is put into the message as it was read; characters such as < must not be
        // taken for markup.
        box.setTextFormat(Qt::PlainText);
        box.exec();
        return;
    }
    // The work that is chosen there takes it along.
    if (bStartScreen) {
        TakeNewBarcode(code);
        return;
    }
    // Its files go into another folder, which this step looks at.
    if (TakeNewBarcode(code) && pWorkflow->GetCurrentStepIndex() > 0)
        FileControler::GetInstance()->HasObjects() ? pWorkflow->First() : pWorkflow->GoToStep(0);
    // Looked up only after the step may have changed. If another tab is current, the cast gives
    // null and the keyboard stays where it is. Selecting the text lets the next scan replace it.
    if (auto* pTab = dynamic_cast<ImportSTLTab*>(TabsController::GetInstance()->GetCurrentTab())) {
        pTab->ShowBarcode();
        pTab->pBarcode_->setFocus();
        pTab->pBarcode_->selectAll();
    }
}

// True if the text is one character repeated, in either case, and that key is a shortcut in this
// window. "r" and "rR" pass the first test, as the count equals the size; "R1" fails with 1 of 2.
bool ImportSTLTab::IsShortcut(const QString& text) const
{
    // It may be pressed again when nothing seems to happen.
    if (text.isEmpty() || text.count(text.front(), Qt::CaseInsensitive) < text.size())
        return false;
    // For letters and digits Qt's key codes equal the code of the upper-case character, so "r"
    // becomes 0x52, which is Qt::Key_R.
    const QKeySequence key(text.front().toUpper().unicode());
    return std::ranges::any_of(window()->findChildren<QShortcut*>(),
                               [&](const QShortcut* pKey) { return pKey->key() == key; });
}

void ImportSTLTab::ShowBarcode()
{
    const QString barcode = FileControler::GetInstance()->GetCase().GetBarcode();
    // Outer spaces don't count as a difference. Otherwise the text would be set anew, and the
    // cursor moved, for a space alone.
    if (barcode == pBarcode_->text().trimmed())
        return;
    // Without this, setText would emit textChanged, and the connection in the constructor would
    // write the value back into the case.
    const QSignalBlocker silence(pBarcode_);
    pBarcode_->setText(barcode);
}

void ImportSTLTab::AboutClicked()
{
    Components::AboutDialog(this).exec();
}

void ImportSTLTab::HintClicked()
{
    // The button has toggled by the time clicked arrives, so isChecked is already the new state.
    // The same goes for AutoClicked.
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->ShowToolTips = pHints_->isChecked();
    pSettings->Save();
    if (pSettings->ShowToolTips)
        HintsController::GetInstance()->ShowHints();
    else
        HintsController::GetInstance()->HideHints();
}

void ImportSTLTab::AutoClicked()
{
    ApplicationSettings::GetInstance()->PrintingsAutoMode = pAuto_->isChecked();
    pAuto_->setIcon(Components::CreateIcon(":/resources/" + GetAutoPicture(pAuto_->isChecked()) + ".png"));
    Workflow::GetInstance()->ActivateCurrentStep();
}

void ImportSTLTab::ConfigClicked()
{
    Components::PrintingAutoDialog(this).exec();
}

void ImportSTLTab::VideoClicked()
{
    const WorkflowType type = Workflow::GetInstance()->GetType();
    if (type == WorkflowDiagnostics || type == WorkflowPrintModels)
        ShowTutorial(this, type == WorkflowDiagnostics ? "Diagnostics" : "Print Models");
}

void ImportSTLTab::CloudClicked()
{
    // Each click begins with a new dialog, and so without the former login. Deleting null on the
    // first click does nothing.
    delete pAccountDialog_;
    pAccountDialog_ = new Components::AccountDialog(this);
    pAccountDialog_->setModal(true);
    pAccountDialog_->exec();
    UpdateGUI();
}

void ImportSTLTab::Logout()
{
    // The pointer is null before the dialog is destroyed, so UpdateGUI finds nobody logged in and
    // shows the button again.
    delete std::exchange(pAccountDialog_, nullptr);
    UpdateGUI();
}

} // namespace Kiru::Tabs
