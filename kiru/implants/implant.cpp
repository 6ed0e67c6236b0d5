/*
 * Builds an implant's meshes from its profiles, places it, picks it and records its state for
 * undo. Generate has to succeed before the boxes and the pivot fit the profiles. Changes are
 * reported to the owning document through the Notify methods, which do nothing for an implant
 * without one.
 */
#include "kiru/implants/implant.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/keyboardmodifiers.h"

namespace Kiru::Implants
{

using HistoryCommandImplant = History::StateCommand<&Implant::parameters, std::shared_ptr<Implant>>;

bool GetShiftOrCtrlPressed()
{
    const Utils::KeyboardModifiers& keys = Utils::KeyboardModifiers::Instance();
    return keys.IsPressed(Qt::Key_Shift) || keys.IsPressed(Qt::Key_Control);
}

ImplantDisplay Implant::GetDisplay() const
{
    // These three flags are the ones that default to true, so a new flag with that default has to
    // be turned off here too.
    return owner ? owner->GetImplants().display
                 : ImplantDisplay{.bBody = false, .bAngledPart = false, .bSleeve = false};
}

bool Implant::Generate()
{
    // All profiles are checked before anything is changed, so an unsound one leaves the implant as
    // it was.
    for (uint32_t nId = 0; nId < LayerCount; ++nId)
        if (!model.GetLayer(nId)->IsProfileSound())
            return false;
    const ImplantDisplay display = GetDisplay();
    model.GenerateSafetyZones(ApplicationSettings::GetInstance()->GetSafetyZoneSize(),
                              display.fSleeveDiameter, display.fSleeveHeight);
    for (uint32_t nId = 0; nId < LayerCount; ++nId)
        if (!model.GetLayer(nId)->GenerateMesh())
            return false;

    // Starting from the body's box gives Extend a real box to grow; taking the body again in the
    // loop changes nothing.
    allLayersBox = bodyBox = model.GetLayer(BodyLayer)->boundingBox;
    for (uint32_t nId = 0; nId < LayerCount; ++nId)
        allLayersBox.Extend(model.GetLayer(nId)->boundingBox);
    Math::Matrix transform;
    // The centre is in the implant's own frame and the transform takes it to the document's. This
    // overwrites the pivot, so a caller with a pivot of its own has to set it afterwards.
    parameters.pivotPoints[parameters.pivotIndex] = allLayersBox.GetCenter() * GetTransform(transform);
    CalculateAxes();
    return true;
}

void Implant::SetMatrix(const Math::Matrix& matrix, bool bRecord)
{
    // The set closes with this block, before the matrix changes, so it holds the old state.
    if (bRecord) {
        History::CommandsSet scope(true);
        RecordState(&scope);
    }
    Math::Matrix before;
    Math::Point& pivot = parameters.pivotPoints[parameters.pivotIndex];
    // Takes the pivot back through the old transform and out through the new one, so it must run
    // before parameters.SetMatrix. A shift by 5 along x takes a pivot at (1, 2, 3) to (6, 2, 3).
    pivot = pivot * Product(matrix, Inverse(GetTransform(before)));
    parameters.SetMatrix(matrix);
    NotifyTransformChanged();
    NotifyChanged();
}

double Implant::GetBodyLength(bool bOnlyWhenShown) const
{
    return bOnlyWhenShown && !GetDisplay().bBody ? 0 : model.GetLayer(BodyLayer)->GetLength();
}

std::array<Math::Point, 3> Implant::GetSectionFrame(float fDegrees) const
{
    Math::Matrix place;
    GetTransform(place);
    // The body reaches down from its top depth: with a depth of 1 and a length of 10 its middle is
    // at z = -6. The turn about z that follows moves only the third point, as the other two lie on
    // the axis.
    place.Translate(0, 0,
                    -static_cast<float>(model.GetLayer(BodyLayer)->dTopDepth + GetBodyLength(false) / 2));
    place.RotateZ(fDegrees);
    return {Math::Point() * place, Math::Point(0, 0, 1) * place, Math::Point(1, 0, 0) * place};
}

bool Implant::Pick(float x, float y, const Math::Matrix& toDevice, float& fDepth, Geometry::PickHit& hit,
                   const Geometry::PickFilter& accept)
{
    if (!IsVisible())
        return false;
    const ImplantDisplay display = GetDisplay();
    const std::pair<bool, ImplantMesh*> meshes[] = {
        {display.bBody, model.GetLayer(BodyLayer)->GetStoredMeshObject()},
        {display.bBody, model.GetLayer(BodyLayer)},
        {display.bAngledPart, model.GetLayer(AngledLayer)},
        {display.bSleeveShell, model.GetLayer(ShellLayer)},
        {display.bSleeveOutline, model.GetLayer(OutlineLayer)}};
    Math::Matrix transform;
    const Math::Matrix fromImplant = Product(toDevice, GetTransform(transform));
    // The first mesh that is hit ends the search, so the order of the table matters. A body
    // without a stored mesh gives a null entry, which is skipped.
    for (const auto& [bShown, pMesh] : meshes)
        if (bShown && pMesh && pMesh->Pick(x, y, fromImplant, fDepth, hit, accept))
            return true;
    return false;
}

void Implant::NotifyTransformChanged()
{
    if (owner)
        owner->ObjectTransformChanged();
}

void Implant::NotifyStateChanged()
{
    if (owner)
        owner->ObjectStateChanged();
}

void Implant::NotifyAppearanceChanged()
{
    if (owner)
        owner->ObjectAppearanceChanged();
}

void Implant::NotifyChanged()
{
    if (owner)
        owner->ObjectChanged();
}

void Implant::NotifyRedraw()
{
    if (owner)
        owner->ObjectRedraw();
}

void Implant::RecordState(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<HistoryCommandImplant>(pSet, owner, shared_from_this()));
}

bool Implant::AreHandlesActive() const
{
    return IsVisible() && GetShiftOrCtrlPressed();
}

// Fixed lengths in the implant's own frame, whatever its size; A cross B points along C.
void Implant::CalculateAxes()
{
    axisA = {0, 0, 20};
    axisB = {-20, 0, 0};
    axisC = {0, -20, 0};
}

} // namespace Kiru::Implants
