#include "velmora/tabs/bonding/modelgenerationthermaltab.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"

#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

ModelGenerationThermalTab::ModelGenerationThermalTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId)
{
    QPushButton* pCreate =
        CreateMainButton(tr("Create thermal model"), tr("Unite each jaw with its brackets"), "form");
    connect(pCreate, &QPushButton::clicked, this, &ModelGenerationThermalTab::CreateThermalModel);
    GetColumn()->addWidget(pCreate);
}

void ModelGenerationThermalTab::RunAfterShow()
{
    BondingTab::RunAfterShow();
    SelectAllJaws();
}

void ModelGenerationThermalTab::CreateThermalModel()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    pDocument->SetProgress(ProgressFactory::GetModalProgress());
    std::wstring failure;
    if (!Brackets::ThermalBracketJob(*pDocument, failure))
        ReportFailure(QString::fromStdWString(failure));
    UpdateGUI();
    UpdateViews();
    SetNextEnabled(true);
}

} // namespace Kiru::Tabs
