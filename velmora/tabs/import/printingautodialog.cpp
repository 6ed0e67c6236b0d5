/*
 * Lets the user tick which parts of the automatic work are done, and answers for a step whether
 * any part of it is ticked. One table drives both: each row joins a step number, a text and the
 * setting it stands for. The dialog builds a box from each row, and only OK carries the ticks back
 * into the settings and saves them.
 */
#include "velmora/tabs/import/printingautodialog.h"

#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/hintscontroller.h"

#include <QCheckBox>
#include <QDialogButtonBox>
#include <QGridLayout>
#include <QLabel>

#include <algorithm>

namespace Kiru::Components
{

namespace
{

// Rows of one step must stand together, since the dialog writes the step's name only where the
// number changes. The texts are merely marked for translation here; tr() looks them up when the
// dialog is built. The pointers to members let a new choice work with a new row alone.
constexpr struct {
    int nStep;
    const char* text;
    bool GeneralSettings::*pSetting;
} Choices[] = {
    {3, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Remove small objects"),
     &GeneralSettings::PrintingsAutoMode_RemoveSmallObjects},
    {3, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Fill small holes"),
     &GeneralSettings::PrintingsAutoMode_FillSmallHoles},
    {3, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Align edges"),
     &GeneralSettings::PrintingsAutoMode_AlignEdges},
    {4, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Add forms"),
     &GeneralSettings::PrintingsAutoMode_AddForms},
    {5, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Cut by planes"),
     &GeneralSettings::PrintingsAutoMode_CutByPlanes},
    {6, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Create hollow"),
     &GeneralSettings::PrintingsAutoMode_CreateHollow},
    {7, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Cut holes"),
     &GeneralSettings::PrintingsAutoMode_CutHoles},
    {8, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Cut 3D text"),
     &GeneralSettings::PrintingsAutoMode_Cut3DText},
    {9, QT_TRANSLATE_NOOP("Kiru::Components::PrintingAutoDialog", "Upload models"),
     &GeneralSettings::PrintingsAutoMode_UploadModel},
};

} // namespace

// One ticked row is enough: step 3 has three, and is ticked if any of them is. A step without a
// row, such as 1 or 2, gives false.
bool PrintingAutoDialog::IsStepTicked(int nStep)
{
    return std::ranges::any_of(Choices, [nStep](const auto& choice) {
        return choice.nStep == nStep && ApplicationSettings::GetInstance()->*choice.pSetting;
    });
}

PrintingAutoDialog::PrintingAutoDialog(QWidget* pParent) : QDialog(pParent)
{
    setWindowTitle(tr("Auto mode configuration"));
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    auto* pLayout = new QGridLayout(this);
    pLayout->setSizeConstraint(QLayout::SetFixedSize);
    pLayout->setColumnStretch(1, 1);
    pLayout->setHorizontalSpacing(16);
    auto* pExplanation =
        new QLabel(tr("Auto does the steps that are ticked,\nand stops at the first one that isn't."), this);
    // The title has to find room beside the window's icon and buttons.
    pExplanation->setMinimumWidth(pExplanation->fontMetrics().horizontalAdvance(windowTitle()) + 140);
    pLayout->addWidget(pExplanation, 0, 0, 1, 2);
    int nLastStep = 0;
    for (const auto& choice : Choices) {
        // Read once before anything is added, because the label and the box share the row. The
        // explanation fills row 0, so the first choice gets row 1.
        const int nRow = pLayout->rowCount();
        const QString step = tr("Step %1").arg(choice.nStep);
        // For steps 3, 3, 3, 4 the label is written at the first 3 and at the 4. The 0 at the
        // start differs from each step, so the first row has its label too.
        if (std::exchange(nLastStep, choice.nStep) != choice.nStep)
            pLayout->addWidget(new QLabel(step, this), nRow, 0);
        auto* pBox = new QCheckBox(tr(choice.text), this);
        pBox->setChecked(pSettings->*choice.pSetting);
        Controller::HintsController::GetInstance()->AddHint(pBox, step + ": " + pBox->text());
        pLayout->addWidget(pBox, nRow, 1);
        connect(this, &QDialog::accepted, pBox,
                [=, pSetting = choice.pSetting] { pSettings->*pSetting = pBox->isChecked(); });
    }
    // Connected after the boxes, and Qt calls slots in the order of connection: the ticks are in
    // the settings before they are saved. Cancel emits rejected, so nothing changes.
    connect(this, &QDialog::accepted, this, [pSettings] { pSettings->Save(); });

    auto* pButtons = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel, this);
    pLayout->addWidget(pButtons, pLayout->rowCount(), 0, 1, 2);
    connect(pButtons, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(pButtons, &QDialogButtonBox::rejected, this, &QDialog::reject);
}

} // namespace Kiru::Components
