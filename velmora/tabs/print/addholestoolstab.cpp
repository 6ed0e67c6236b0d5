/*
 * Puts drain points on the models of the chosen jaws and cuts holes there. The points live in each
 * model's parameters.secondPoints, the radius and height in the HollowParameters that the hollow
 * step writes too. Placing and clearing both go through ReplaceHolePoints, which makes one undo
 * step of them, while cutting runs a GeometryJobHoles through ChangeModels. UpdateGUI derives the
 * state of the buttons from the points and from numbers not used yet.
 */
#include "velmora/tabs/print/addholestoolstab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"

#include <QBoxLayout>
#include <QDoubleSpinBox>
#include <QPushButton>

#include <algorithm>

namespace Kiru::Tabs
{

AddHolesToolsTab::AddHolesToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    using Tab = AddHolesToolsTab;
    const HollowParameters& parameters = *GetHollowParameters();
    AddJawChooser();
    pCut_ = CreateMainButton(tr("Cut holes"), tr("Cut Holes"), "cutholes");
    pRadius_ = CreateSpinBox(1, 5, parameters.fHoleRadius, 1, tr("Set Radius of holes"));
    pHeight_ = CreateSpinBox(1, 10, parameters.fHoleHeight, 1, tr("Set Depth of holes"));
    // Needs no member, as UpdateGUI never switches it: where nothing can be drained,
    // AutoHolePoints says so.
    QPushButton* pPlace = CreateButton(tr("Place holes\nautomatically"), tr("Arrange holes automatically"));
    pClear_ = CreateButton(tr("Clear\nholes"), tr("Remove Holes"));
    AddMainRow(pCut_, CreateFields(
                          {{tr("Radius"), pRadius_}, {tr("Height"), pHeight_}, {{}, pPlace}, {{}, pClear_}}));

    // Only a cut by the button is followed by this check, and only if it succeeded.
    // RunAutomatically returns the result of CreateHoles alone.
    connect(pCut_, &QPushButton::clicked, this, [this] {
        if (CreateHoles(false))
            AreModelsSound();
    });
    connect(pPlace, &QPushButton::clicked, this, &Tab::AutoHolePoints);
    connect(pClear_, &QPushButton::clicked, this, &Tab::ClearHolePoints);
    connect(pRadius_, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &Tab::RadiusChanged);
    connect(pHeight_, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &Tab::HeightChanged);
}

void AddHolesToolsTab::RunAfterShow()
{
    PrintTab::RunAfterShow();
    UpdateGUI();
}

void AddHolesToolsTab::FollowNumbers()
{
    HollowParameters& parameters = *GetHollowParameters();
    const auto drains = FindWorkDone<Geometry::DrainWork>();
    const auto hollow = FindWorkDone<Geometry::HollowWork>();
    FollowNumber(pRadius_, drains ? std::optional(drains->fRadius) : std::nullopt);
    // The last argument goes by the wall that was really hollowed, or by the stored height if no
    // hollow is found.
    FollowNumber(pHeight_, drains ? std::optional(drains->fHeight) : std::nullopt,
                 hollow ? GetHoleHeight(hollow->fWall) : parameters.fHoleHeight);
    // A wall that was typed since has changed it too.
    parameters.fHoleHeight = static_cast<float>(pHeight_->value());
}

bool AddHolesToolsTab::HasUnusedChange()
{
    // Points on a model that already has drains count as a change. Points on one that was never
    // drained do not.
    return std::ranges::any_of(GetDocument()->vObjects, [](const auto& pObject) {
        return Geometry::GeometryJob::IsApplied(*pObject) && !pObject->parameters.secondPoints.empty() &&
               Geometry::FindWork<Geometry::DrainWork>(*pObject);
    });
}

Geometry::StepLook AddHolesToolsTab::GetLook() const
{
    Geometry::StepLook look = GetCavityLook();
    look.nStepTool = Geometry::HolePointTool;
    return look;
}

bool AddHolesToolsTab::RunAutomatically()
{
    // With the setting off no job is started, and the result is false just as after a failed cut.
    return ApplicationSettings::GetInstance()->PrintingsAutoMode_CutHoles && CreateHoles(true);
}

void AddHolesToolsTab::UpdateGUI()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const bool bPoints =
        pDocument && std::ranges::any_of(pDocument->vObjects, [](const auto& pObject) {
            return Geometry::GeometryJob::IsApplied(*pObject) && !pObject->parameters.secondPoints.empty();
        });
    // A number not used yet is enough to cut again, even with no points left. Clearing needs
    // points.
    pCut_->setEnabled(bPoints || HasUnusedNumber());
    pClear_->setEnabled(bPoints);
}

bool AddHolesToolsTab::CreateHoles(bool bUnattended)
{
    Geometry::GeometryJobHoles job(GetDocument());
    job.bUnattended = bUnattended;
    return ChangeModels(job, tr("Creating holes..."));
}

std::vector<Geometry::GeometryObject*> AddHolesToolsTab::GetAppliedModels()
{
    // Stays empty without a document. The pointers do not own the models, so use them only while
    // the document keeps its objects.
    std::vector<Geometry::GeometryObject*> models;
    if (const Geometry::Geometry* pDocument = GetDocument())
        models.assign(pDocument->vObjects.begin(), pDocument->vObjects.end());
    std::erase_if(models, [](const auto* pModel) { return !Geometry::GeometryJob::IsApplied(*pModel); });
    return models;
}

// The models in toDrain must be among the applied ones, since only those have their state recorded
// and their old points cleared.
std::vector<const Geometry::GeometryObject*>
AddHolesToolsTab::ReplaceHolePoints(const std::vector<Geometry::GeometryObject*>& toDrain)
{
    auto pSet = std::make_unique<History::HistorySet>();
    // The state is recorded before the points go. The other way round, undo would bring back an
    // empty list.
    for (Geometry::GeometryObject* pModel : GetAppliedModels()) {
        pModel->RecordState(pSet.get());
        pModel->parameters.secondPoints.clear();
    }
    std::vector<const Geometry::GeometryObject*> closed;
    // A model for which no place is found is returned, and has lost its former points all the
    // same.
    std::ranges::copy_if(toDrain, std::back_inserter(closed), [](Geometry::GeometryObject* pModel) {
        return !Geometry::PlaceHolePoints(*pModel);
    });
    // Added once the new points are set, so a single undo takes back both the clearing and the
    // placing.
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    FollowCase();
    return closed;
}

void AddHolesToolsTab::ClearHolePoints()
{
    // As after a job: its button is switched off.
    setFocus();
    // With no model to drain, only the clearing is left.
    ReplaceHolePoints({});
}

bool AddHolesToolsTab::AutoHolePoints()
{
    std::vector<Geometry::GeometryObject*> hollow = GetAppliedModels();
    // The cavity is judged on what SeeBefore returns for the drain work, not on the model as it
    // stands.
    std::erase_if(hollow, [](const Geometry::GeometryObject* pModel) {
        return !Geometry::HasClosedCavity(Geometry::SeeBefore(*pModel, Geometry::DrainWork()));
    });
    if (hollow.empty()) {
        ReportRemark(tr("The models have no closed cavity, so they need no holes."));
        return false;
    }
    QStringList closed;
    // If one of two hollow models has no place, the other keeps its new points, but the result is
    // still false.
    for (const Geometry::GeometryObject* pClosed : ReplaceHolePoints(hollow))
        closed.append(Geometry::GetShownName(*pClosed));
    if (closed.isEmpty())
        return true;
    // The names A and B are joined to A", "B, and the quotes around %1 supply the outer two.
    ReportFailure(tr("\"%1\" has no place for such holes that would open its cavity and nothing else. Try "
                     "another radius or height.")
                      .arg(closed.join("\", \"")));
    return false;
}

void AddHolesToolsTab::HeightChanged(double value)
{
    // Unlike a new radius, a new height does not update the views.
    GetHollowParameters()->fHoleHeight = static_cast<float>(value);
    UpdateGUI();
}

void AddHolesToolsTab::RadiusChanged(double value)
{
    GetHollowParameters()->fHoleRadius = static_cast<float>(value);
    // The new number may be the one thing that enables the cut, so the buttons are looked at
    // again.
    UpdateGUI();
    UpdateViews();
}

} // namespace Kiru::Tabs
