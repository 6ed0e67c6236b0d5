/*
 * Sets the display switches of a case document and sends the signals that make views follow.
 * Setters that go through Change stay silent when the value is already set; others store and
 * signal regardless. TellOfOverlays sends a transform signal and TellOfLook an appearance signal,
 * each followed by ObjectChanged. SetCurrentTooth also records history, in the caller's set or in
 * one of its own.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

// True only when the switch flips: the exchange stores the new value and returns the old one, so
// on over on gives false.
bool Change(bool& bSwitch, bool bOn)
{
    return std::exchange(bSwitch, bOn) != bOn;
}

void TellOfOverlays(Geometry& document)
{
    document.ObjectTransformChanged();
    document.ObjectChanged();
}

void TellOfLook(Geometry& document)
{
    document.ObjectAppearanceChanged();
    document.ObjectChanged();
}

} // namespace

void Geometry::SetLook(const StepLook& look)
{
    // Compared before the assignment below overwrites the old values. A difference in either one
    // makes the teeth placement be calculated anew; other parts of the look don't.
    const bool bTeethMove = bStageMode != look.bStageMode || bTeethAsScanned != look.bTeethAsScanned;
    static_cast<StepLook&>(*this) = look;
    if (bTeethMove)
        GetAligners().CalculateTeethPlacement(true, true, nullptr, false);
    TellOfOverlays(*this);
    TellOfLook(*this);
}

void Geometry::SetContourEditing(bool bOn)
{
    bContourEditing = bOn;
    if (!bOn) {
        for (const GeometryObjectRef& pObject : vObjects)
            pObject->ClearContour();
    }
    TellOfOverlays(*this);
}

void Geometry::SetMergeCutMode(bool bOn)
{
    if (Change(bMergeCutMode, bOn))
        TellOfOverlays(*this);
}

void Geometry::SetStageView(bool bOn)
{
    bStageMode = bOn;
    ObjectTransformChanged();
}

void Geometry::SetBoneThicknessShown(bool bShown)
{
    if (Change(bBoneThicknessShown, bShown))
        TellOfLook(*this);
}

void Geometry::SetSectionShown(bool bShown)
{
    bSectionShown = bShown;
    TellOfOverlays(*this);
}

void Geometry::EnableDragEditing()
{
    bManipulatorsEnabled = true;
    TellOfLook(*this);
}

void Geometry::SetStepInteractionValue(uint32_t nValue)
{
    nStepInteractionValue = nValue;
    ObjectRedraw();
    TellOfLook(*this);
}

void Geometry::SetMeasurementModes(bool bMeasurements, bool bGuidesAndPlanes)
{
    // Kept in a variable so that both switches are stored. With both calls in one condition, a
    // change of the first would skip the second.
    const bool bFirstChanged = Change(bMeasurementsShown, bMeasurements);
    if (Change(bReferencesShown, bGuidesAndPlanes) || bFirstChanged)
        TellOfLook(*this);
}

void Geometry::SetRegionNotesMode(bool bOn)
{
    if (!Change(bRegionsShown, bOn))
        return;
    SetObjectsRenderDirty(true);
    TellOfLook(*this);
}

void Geometry::ShowToothContours(bool bShown)
{
    if (Change(bContoursShown, bShown))
        TellOfOverlays(*this);
}

void Geometry::SetAnalysisMode(bool bOn)
{
    if (Change(bToothMeasurementsShown, bOn))
        TellOfOverlays(*this);
}

void Geometry::SetArticulatorMode(bool bOn)
{
    if (Change(bCondylePointsShown, bOn))
        TellOfOverlays(*this);
}

bool Geometry::HasSegmentationDisplay() const
{
    // That of the diagnostic models, and one that is no more.
    const uint32_t nWorkflow = ApplicationHooks::Get()->GetWorkflowType();
    return nWorkflow != 2 && nWorkflow != 3 &&
           std::ranges::find(bTeethMoveable, true) != bTeethMoveable.end();
}

// With a set from the caller, this only adds its records there and leaves the history stack and
// the look signal to the caller. Without one, it makes a set, puts it on the stack and tells of
// the look.
void Geometry::SetCurrentTooth(uint32_t nTooth, History::HistorySet* pSet)
{
    constexpr uint32_t TeethClipped = 4;
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    ResetSection(pRecord, true);
    // Recorded before the tooth, the tool and the contour tooth change, so that undo finds the old
    // values.
    RecordParameters(pRecord);
    parameters.nCurrentTooth = nTooth;
    if (parameters.nSegmentationStage >= TeethClipped) {
        SetTool(NoTool, pRecord);
        parameters.nContourTooth = GeometryObjectTypes::NoTooth;
    }
    // A number of ToothCount or above leaves the visible jaws as they are. Otherwise exactly one
    // jaw is shown, the one that has the tooth.
    if (nTooth < ToothCount)
        SetJawsVisibleInCurrentView(nTooth < TeethOfJaw, nTooth >= TeethOfJaw, pRecord);
    if (!pOwnSet)
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    TellOfLook(*this);
}

} // namespace Kiru::Geometry
