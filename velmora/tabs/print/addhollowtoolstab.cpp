#include "velmora/tabs/print/addhollowtoolstab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"

#include <QBoxLayout>
#include <QDoubleSpinBox>
#include <QPushButton>

namespace Kiru::Tabs
{

AddHollowToolsTab::AddHollowToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    AddJawChooser();
    QPushButton* pCreate = CreateMainButton(tr("Create hollow"), tr("Create Hollow model(s)"), "hollow");
    QDoubleSpinBox* pThickness =
        CreateSpinBox(1, 5, GetHollowParameters()->fThickness, 1, tr("Set Thickness"));
    AddMainRow(pCreate, CreateFields({{tr("Thickness"), pThickness}}));
    connect(pCreate, &QPushButton::clicked, this, &AddHollowToolsTab::CreateHollow);
    connect(pThickness, qOverload<double>(&QDoubleSpinBox::valueChanged), this,
            &AddHollowToolsTab::ThicknessChanged);
    pCreate->setFocus();
}

Geometry::StepLook AddHollowToolsTab::GetLook() const
{
    return GetCavityLook();
}

bool AddHollowToolsTab::RunAutomatically()
{
    return ApplicationSettings::GetInstance()->PrintingsAutoMode_CreateHollow && CreateHollow();
}

bool AddHollowToolsTab::CreateHollow()
{
    Geometry::GeometryJobHollow job(GetDocument());
    return ChangeModels(job, tr("Creating hollow..."));
}

void AddHollowToolsTab::ThicknessChanged(double value)
{
    // The drains have to get through the wall.
    HollowParameters& parameters = *GetHollowParameters();
    parameters.fThickness = static_cast<float>(value);
    parameters.fHoleHeight = static_cast<float>(value + 1.5);
}

} // namespace Kiru::Tabs
