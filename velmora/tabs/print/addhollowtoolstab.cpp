/*
 * Takes the wall thickness and runs the job that hollows the models, by the button or in the
 * automatic run. The thickness is stored in HollowParameters as soon as it changes, together with
 * a hole height derived from it, so the step that drills the drains starts from a height that goes
 * with the wall.
 */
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
    pThickness_ = CreateSpinBox(1, 5, GetHollowParameters()->fThickness, 1, tr("Set Thickness"));
    AddMainRow(pCreate, CreateFields({{tr("Thickness"), pThickness_}}));
    // The lambda drops the bool that clicked() sends, which would otherwise arrive as bUnattended.
    connect(pCreate, &QPushButton::clicked, this, [this] { CreateHollow(); });
    connect(pThickness_, qOverload<double>(&QDoubleSpinBox::valueChanged), this,
            &AddHollowToolsTab::ThicknessChanged);
    pCreate->setFocus();
}

void AddHollowToolsTab::FollowNumbers()
{
    const auto hollow = FindWorkDone<Geometry::HollowWork>();
    // Without a finished hollow there is no wall to compare with, hence the empty optional.
    FollowNumber(pThickness_, hollow ? std::optional(hollow->fWall) : std::nullopt);
}

Geometry::StepLook AddHollowToolsTab::GetLook() const
{
    return GetCavityLook();
}

bool AddHollowToolsTab::RunAutomatically()
{
    return ApplicationSettings::GetInstance()->PrintingsAutoMode_CreateHollow && CreateHollow(true);
}

bool AddHollowToolsTab::CreateHollow(bool bUnattended)
{
    Geometry::GeometryJobHollow job(GetDocument());
    job.bUnattended = bUnattended;
    return ChangeModels(job, tr("Creating hollow..."));
}

void AddHollowToolsTab::ThicknessChanged(double value)
{
    HollowParameters& parameters = *GetHollowParameters();
    parameters.fThickness = static_cast<float>(value);
    // Overwrites a height that was typed in the drain step before.
    parameters.fHoleHeight = GetHoleHeight(parameters.fThickness);
}

} // namespace Kiru::Tabs
