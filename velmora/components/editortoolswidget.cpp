/*
 * Builds the start screen, on which one of five workflows is chosen and started, and offers the
 * cases that an earlier run left behind. choices_ ties each workflow to its button and picture:
 * UpdateButtons draws the pictures from the checked states, and ProceedClicked looks for the
 * checked one, sets up its workflow and goes to the workspace. CheckIfAutoSave asks about one left
 * case after another and hands an accepted one to Recover, which loads it and goes to the
 * workspace as well. autosaveFile_ has to hold a file by the end of that, either the recovered one
 * or a free one.
 */
#include "velmora/components/editortoolswidget.h"

#include "kiru/components/controls/createicon.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/studies/study.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "velmora/components/descriptionlabel.h"
#include "velmora/components/pushbutton.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/mainpanelcontroller.h"
#include "velmora/controller/workflow.h"

#include <QButtonGroup>
#include <QCoreApplication>
#include <QDateTime>
#include <QDir>
#include <QFileInfo>
#include <QGridLayout>
#include <QLocale>
#include <QLockFile>
#include <QMessageBox>
#include <QShortcut>
#include <QTimer>

#include <algorithm>
#include <chrono>

namespace Kiru::Components
{

using namespace Controller;
using namespace std::chrono_literals;

namespace
{

// Keeps the message box from growing with the number of files: of seven other cases, five are
// named and dots stand for the rest.
constexpr int MostNamed = 5;

/// Whose it is, and of when.
QString DescribeCase(const std::wstring& autosave)
{
    const Geometry::CaseNames names = Geometry::ReadCaseNames(autosave);
    // The barcode goes in even when it is empty, because the loop below needs a first word to
    // compare with. Empty words are taken out at the end.
    QStringList words(QString::fromStdWString(names.barcode));
    for (const std::wstring& jaw : {names.maxilla, names.mandible}) {
        QString name = QString::fromStdWString(jaw);
        // With the barcode 123, a jaw called 123_upper is listed as upper. One called just 123
        // stays whole here and goes later as a duplicate.
        if (!names.barcode.empty() && name.startsWith(words.first() + '_'))
            name.remove(0, words.first().size() + 1);
        words << name;
    }
    const QDateTime time = QFileInfo(QString::fromStdWString(autosave)).lastModified();
    words << QLocale::system().toString(time, QLocale::ShortFormat);
    // A null string equals an empty one, so a missing barcode or jaw leaves no stray comma in the
    // joined text.
    words.removeAll({});
    words.removeDuplicates();
    return words.join(", ");
}

} // namespace

EditorToolsWidget::EditorToolsWidget(const QString& imagePath, QWidget* pParent)
    : BackgroundWidget(imagePath, pParent)
{
    PushButton* pPrintModels = AddChoice(WorkflowPrintModels, "printings");
    PushButton* pDiagnostics = AddChoice(WorkflowDiagnostics, "zev");
    PushButton* pIpa = AddChoice(WorkflowIpa, "ipa");
    PushButton* pThermal = AddChoice(WorkflowThermal, "thermoform");
    PushButton* pAligners = AddChoice(WorkflowAligners, "aligner");
    // A button group is exclusive unless told otherwise: checking one choice unchecks the others,
    // so ProceedClicked never has to decide between two.
    auto* pGroup = new QButtonGroup(this);
    for (const Choice& choice : choices_)
        pGroup->addButton(choice.pButton);

    auto* pChoices = new QGridLayout;
    pChoices->setAlignment(Qt::AlignCenter);
    pChoices->setHorizontalSpacing(0);
    // The buttons share row 0, while their texts alternate between rows 1 and 2, so that
    // neighbouring texts don't run into each other. The line break in a title is meant for the
    // label only, and the accessible name gets a blank instead.
    const auto place = [&](PushButton* pButton, int nColumn, int nRow, const QString& title,
                           const QString& description) {
        pChoices->addWidget(pButton, 0, nColumn, Qt::AlignCenter);
        pChoices->addWidget(new DescriptionLabel(title, description, this), nRow, nColumn);
        pButton->setAccessibleName(QString(title).replace('\n', ' '));
        HintsController::GetInstance()->AddHint(pButton, description);
    };
    place(pPrintModels, 1, 1, tr("Working models\nfor 3D printing"),
          tr("Working model creation: from raw scan file to ready to 3D printing model."));
    place(pDiagnostics, 2, 2, tr("Diagnostic\nmodels"),
          tr("Orthodontic model ZEV-Ortho standard creation: from working model to full "
             "diagnostics-ready data."));
    place(pIpa, 3, 1, tr("Indirect bonding\nwith the IPA splint"),
          tr("Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic "
             "model."));
    place(pThermal, 4, 2, tr("Indirect bonding\nby thermoforming"),
          tr("Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho "
             "diagnostic model."));
    place(pAligners, 5, 1, tr("Aligner\nplanning"),
          tr("Stages of aligner treatment's planning, working models creation for 3D printing based on "
             "ZEV-Ortho diagnostic model."));

    pProceed_ = AddPictureButton("button_start", {384, 64}, tr("Start the chosen work"));
    pProceed_->setEnabled(false);
    connect(pProceed_, &QPushButton::clicked, this, &EditorToolsWidget::ProceedClicked);
    QPushButton* pClose = AddPictureButton("close", {64, 64}, tr("End the program"));
    connect(pClose, &QPushButton::clicked, this, &EditorToolsWidget::CloseClicked);
    // Qt has a key of its own for the Enter of the number pad, so each of the two needs a
    // shortcut.
    for (const int nKey : {Qt::Key_Return, Qt::Key_Enter})
        connect(new QShortcut(nKey, this), &QShortcut::activated, this, [this, pClose] {
            // Where the keyboard is counts, also for a work that isn't chosen yet.
            if (pClose->hasFocus())
                return pClose->click();
            // click() checks the focused choice and unchecks the last one before it returns, so
            // the start below already goes by the new choice.
            for (const Choice& choice : choices_)
                if (choice.pButton->hasFocus())
                    choice.pButton->click();
            pProceed_->click();
        });

    auto* pClosePart = new QHBoxLayout;
    pClosePart->addWidget(new BackgroundWidget(":/resources/transparent.png", this));
    // Only their pictures are seen: what looks like the background isn't part of them.
    pClosePart->addWidget(pClose, 0, Qt::AlignCenter);
    auto* pBottom = new QHBoxLayout;
    pBottom->addWidget(pProceed_, 0, Qt::AlignCenter);
    pBottom->addLayout(pClosePart);
    auto* pLayout = new QVBoxLayout(this);
    // Small screens have no room for it.
    pLayout->addItem(new QSpacerItem(0, 100, QSizePolicy::Minimum, QSizePolicy::Maximum));
    pLayout->addLayout(pChoices);
    pLayout->addLayout(pBottom);

    pPrintModels->setChecked(true);
    // setChecked() doesn't emit clicked(), to which UpdateButtons is connected, so the first
    // pictures have to be drawn by hand. This must come after pProceed_ is made, since
    // UpdateButtons enables it.
    UpdateButtons();
}

// The button is made without its picture. UpdateButtons finds it through choices_ and sets the one
// that fits its state.
PushButton* EditorToolsWidget::AddChoice(uint32_t workflow, const QString& icon)
{
    // Five of them have room on a screen of 1280 pixels.
    constexpr int Size = 250;
    auto* pButton = new PushButton(static_cast<int>(workflow), {}, this);
    pButton->setFixedSize(Size, Size);
    // Leaves a margin of 9 pixels on each side: 250 - 18 gives a circle 232 pixels wide. Clicks in
    // the corners outside it don't reach the button.
    pButton->setMask(QRegion(9, 9, Size - 18, Size - 18, QRegion::Ellipse));
    pButton->setCheckable(true);
    connect(pButton, &QPushButton::clicked, this, &EditorToolsWidget::UpdateButtons);
    choices_.push_back({workflow, icon, pButton});
    return pButton;
}

QPushButton* EditorToolsWidget::AddPictureButton(const QString& icon, const QSize& size, const QString& hint)
{
    auto* pButton = new QPushButton(CreateIcon(":/resources/" + icon + ".png"), {}, this);
    pButton->setIconSize(size);
    pButton->setStyleSheet("QPushButton { background-color: rgba(0,0,0,0%); border: 0px; }");
    // There is no text on the button, so a screen reader would have nothing to say without this.
    pButton->setAccessibleName(hint);
    HintsController::GetInstance()->AddHint(pButton, hint);
    return pButton;
}

void EditorToolsWidget::UpdateButtons()
{
    for (const Choice& choice : choices_) {
        // A choice with the icon ipa needs two resources, ipa.png and ipa_checked.png.
        const QString suffix = choice.pButton->isChecked() ? "_checked.png" : ".png";
        choice.pButton->setIcon(CreateIcon(":/resources/" + choice.icon + suffix));
    }
    pProceed_->setEnabled(std::any_of(choices_.begin(), choices_.end(),
                                      [](const Choice& choice) { return choice.pButton->isChecked(); }));
}

void EditorToolsWidget::ProceedClicked()
{
    const auto chosen = std::find_if(choices_.begin(), choices_.end(),
                                     [](const Choice& choice) { return choice.pButton->isChecked(); });
    if (chosen == choices_.end())
        return;
    // That of the next patient may have been typed before the house was pressed.
    const QString barcode = FileControler::GetInstance()->GetCase().GetBarcode();
    // The barcode has to be copied before the reset and put back after it, into the case that is
    // open then.
    FileControler::GetInstance()->ResetCase();
    FileControler::GetInstance()->GetCase().SetBarcode(barcode);
    Workflow* pWorkflow = Workflow::GetInstance();
    // The type goes in first, as CreateSteps takes no argument that would name it. The screen
    // changes last, when the current step is active.
    pWorkflow->SetType(static_cast<WorkflowType>(chosen->workflow));
    pWorkflow->CreateSteps();
    pWorkflow->ActivateCurrentStep();
    MainPanelController::GetInstance()->SetScreen(Enums::Workspace);
}

void EditorToolsWidget::CloseClicked()
{
    QCoreApplication::quit();
}

void EditorToolsWidget::CheckIfAutoSave()
{
    std::vector<LockedAutoSave> files = FindCasesLeftBehind();
    // All cases are described before the first question, so that each question can also name those
    // still to come. The loop then takes one description from the front for each file, which keeps
    // both lists in step.
    QStringList cases;
    for (const LockedAutoSave& file : files)
        cases << DescribeCase(file.path);
    for (LockedAutoSave& file : files) {
        QString text =
            file.bOfCrash
                ? tr("Sorry for last program crash. We secure Your work in autosave file. Do You want "
                     "recover it?\n"
                     "Click \" Yes \" if You want load it and proceed work.\n"
                     "Click \" No  \" if You want delete it.")
                : tr("The case that was open when the program ended has been saved. Do you want to go on "
                     "with it?\n\"No\" deletes it.");
        text += "\n" + tr("Esc keeps it for the next start.") + "\n\n" + cases.takeFirst();
        // Whoever says Yes wouldn't hear of them.
        if (!cases.isEmpty())
            text += "\n\n" + tr("Other unfinished cases:") + "\n" + cases.mid(0, MostNamed).join('\n') +
                    (cases.size() > MostNamed ? "\n..." : "");
        QMessageBox question(QMessageBox::Question, tr("Autosave exist"), text,
                             QMessageBox::Yes | QMessageBox::No, this);
        // The text holds names from the files, and a sign such as < in them could otherwise be
        // read as markup.
        question.setTextFormat(Qt::PlainText);
        // Esc would press No.
        QPushButton* pLater = question.addButton(QMessageBox::Cancel);
        // It stays hidden, as it is there only for Esc and the close button of the box to press.
        // The clicked button is then neither Yes nor No, and the file is left alone.
        pLater->hide();
        question.setEscapeButton(pLater);
        question.exec();
        if (question.clickedButton() == question.button(QMessageBox::No)) {
            Utils::RemoveFile(file.path);
        } else if (question.clickedButton() == question.button(QMessageBox::Yes)) {
            // Recover needs the path after the file has been moved into autosaveFile_, and a moved
            // string may be empty.
            const std::wstring path = file.path;
            autosaveFile_.Take(std::move(file));
            // A recovered case ends the questions: the files not yet asked about stay for another
            // start, and autosaveFile_ keeps the one just taken. After a failure the loop goes on
            // with the next file.
            if (Recover(path))
                return;
        }
    }
    // The next case must not take the place of one that is kept.
    autosaveFile_.TakeFree();
}

bool EditorToolsWidget::Recover(const std::wstring& autosave)
{
    FileControler* pFiles = FileControler::GetInstance();
    if (!pFiles->LoadCaseFile(autosave)) {
        // Under its name the next automatic save would write over it.
        const std::wstring kept =
            Utils::GetDirectory(autosave) +
            QDateTime::currentDateTime().toString("'autosave_'yyyyMMdd_HHmmss'.qz7'").toStdWString();
        // The result decides which path the message shows: the new one, or the old one when the
        // file couldn't be renamed.
        const bool bKept = Utils::RenameFile(autosave, kept);
        if (!bKept)
            Utils::Log("EditorToolsWidget::Recover the autosave can't be renamed");
        QMessageBox::critical(
            this, tr("Loading error"),
            tr("The autosave file can't be loaded. It is kept as\n%1")
                .arg(QDir::toNativeSeparators(QString::fromStdWString(bKept ? kept : autosave))));
        return false;
    }

    MainPanelController::GetInstance()->SetScreen(Enums::Workspace);
    // Checks the button that belongs to the loaded study, so that the start screen agrees with the
    // open case. Without a match the earlier choice stays.
    for (const Choice& choice : choices_)
        if (choice.workflow == pFiles->GetStudy()->m_nWorkflowType)
            choice.pButton->setChecked(true);
    UpdateButtons();
    // ProceedClicked sets a type and makes new steps for it. Here they come from the study that
    // was just loaded.
    Workflow::GetInstance()->CreateStepsFromStudy();
    // Once more, when the workspace has its size.
    QTimer::singleShot(100ms, this, [pFiles] {
        // A job that was started meanwhile has the case and the GL context.
        if (!OpenGL::GLContext::Instance()->IsUpdatesEnabled())
            return;
        Workflow::GetInstance()->ActivateCurrentStep();
        // No model file holds a CT.
        if (const QString& volume = pFiles->GetCase().GetVolumePath(); !volume.isEmpty())
            pFiles->LoadVolume(volume.toStdWString());
    });
    // True says only that the case file was read. A CT is loaded later, by the timer above.
    return true;
}

} // namespace Kiru::Components
