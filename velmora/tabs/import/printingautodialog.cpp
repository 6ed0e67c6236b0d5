#include "velmora/tabs/import/printingautodialog.h"

#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/hintscontroller.h"

#include <QCheckBox>
#include <QDialogButtonBox>
#include <QGridLayout>
#include <QLabel>

namespace Kiru::Components
{

PrintingAutoDialog::PrintingAutoDialog(QWidget* pParent) : QDialog(pParent)
{
    setWindowTitle(tr("Auto mode configuration"));
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    const struct {
        int nStep;
        QString text;
        bool* pSetting;
    } choices[] = {
        {3, tr("Remove small objects"), &pSettings->PrintingsAutoMode_RemoveSmallObjects},
        {3, tr("Fill small holes"), &pSettings->PrintingsAutoMode_FillSmallHoles},
        {3, tr("Align edges"), &pSettings->PrintingsAutoMode_AlignEdges},
        {4, tr("Add forms"), &pSettings->PrintingsAutoMode_AddForms},
        {5, tr("Cut by planes"), &pSettings->PrintingsAutoMode_CutByPlanes},
        {6, tr("Create hollow"), &pSettings->PrintingsAutoMode_CreateHollow},
        {7, tr("Cut holes"), &pSettings->PrintingsAutoMode_CutHoles},
        {8, tr("Cut 3D text"), &pSettings->PrintingsAutoMode_Cut3DText},
        {9, tr("Upload models"), &pSettings->PrintingsAutoMode_UploadModel},
    };

    auto* pLayout = new QGridLayout(this);
    pLayout->setSizeConstraint(QLayout::SetFixedSize);
    pLayout->setColumnStretch(1, 1);
    pLayout->setHorizontalSpacing(16);
    pLayout->addWidget(
        new QLabel(tr("Auto does the steps that are ticked,\nand stops at the first one that isn't."), this),
        0, 0, 1, 2);
    int nLastStep = 0;
    for (const auto& choice : choices) {
        const int nRow = pLayout->rowCount();
        const QString step = tr("Step %1").arg(choice.nStep);
        if (std::exchange(nLastStep, choice.nStep) != choice.nStep)
            pLayout->addWidget(new QLabel(step, this), nRow, 0);
        auto* pBox = new QCheckBox(choice.text, this);
        pBox->setChecked(*choice.pSetting);
        Controller::HintsController::GetInstance()->AddHint(pBox, step + ": " + choice.text);
        pLayout->addWidget(pBox, nRow, 1);
        connect(this, &QDialog::accepted, pBox,
                [pBox, pSetting = choice.pSetting] { *pSetting = pBox->isChecked(); });
    }
    connect(this, &QDialog::accepted, this, [pSettings] { pSettings->Save(); });

    auto* pButtons = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel, this);
    pLayout->addWidget(pButtons, pLayout->rowCount(), 0, 1, 2);
    connect(pButtons, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(pButtons, &QDialogButtonBox::rejected, this, &QDialog::reject);
}

} // namespace Kiru::Components
