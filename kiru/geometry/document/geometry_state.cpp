/*
 * Decides from the tool, the display flags and the stage of the plan what the user may pick, drag
 * or see, and holds the small setters for that state. The queries read the shared parameters and
 * flags afresh at each call and store nothing. Parts of the case have a say as well: each can
 * refuse a pick, and one with handles is enough to turn on handle picking. Some setters tell the
 * observers and others just store the value, so callers of the latter must ask for the redraw.
 */
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

constexpr size_t PointsOfPlane = 3;
/// The stage selector shows the teeth where the plan puts them.
constexpr uint32_t FullBlend = 1000;

bool IsComparison(int code)
{
    return Types::GetFirstComparisonBegin() <= code && code <= Types::GetSecondComparisonEnd();
}

// Kinds run from 1 to 3, which makes kind - 1 a valid index into the three flags that
// IsAttachmentKindShown reads.
bool HasAttachmentKind(const GeometryObject& object)
{
    return object.IsAttachment() && object.parameters.attachmentType >= 1 &&
           object.parameters.attachmentType <= 3;
}

} // namespace

// Says whether a click may act with the current tool. The parts are asked first and one refusal
// settles it; then come the measurement tools as a range, and the rest one by one. A tool without
// a case of its own is allowed in the bracket view alone.
bool Geometry::IsInteractionAllowed() const
{
    const bool bPicksInBracketView =
        bBracketEditing && (parameters.bBracketEditingFirst || parameters.bBracketEditingSecond);
    const uint32_t nTool = parameters.nTool;
    if (!std::ranges::all_of(vParts_, [&](const auto& pPart) { return pPart->AllowsPick(nTool); }))
        return false;
    if (FirstMeasurementTool <= nTool && nTool <= LastMeasurementTool)
        return bMeasurementsShown;
    switch (nTool) {
    case OrientationPointsTool:
    case FirstCondyleTool:
    case SecondCondyleTool:
    case SplitObjectTool:
    case JawModelPointTool:
    case FaceBrushTool:
    case ObjectPointTool:
    case HolePointTool:
    case SelectObjectTool:
    case PlaceTextTool:
    case IdleTool:
        return true;
    case ReferencePointTool:
        return bMeasurementsShown;
    case MacroPointTool:
        return bReferencesShown;
    case GuideLineTool:
        return bMeasurementsShown || bReferencesShown;
    case OverbiteTool:
    case OverjetTool:
        return bMeasurementsShown || bToothMeasurementsShown;
    case ToothMeasurementTool:
        // The anatomical points are marked while the tooth measurements as such are not shown.
        return bToothMeasurementsShown || bPicksInBracketView;
    case SymmetryPointTool:
        return bToothMeasurementsShown;
    case ContourPointTool:
    case ToothContourTool:
        return bContoursShown;
    case RegionTool:
        return bRegionsShown;
    case ViewPointTool:
        return !parameters.vViewPoints.empty() || bPicksInBracketView;
    case ThreePointPlaneTool:
        // Takes clicks until the plane has its three points. From the third on, IsPickingEnabled
        // answers true for the same tool, so clicks pass from placing points to picking.
        return (bPlanePointsShown && parameters.planePoints.vPoints.size() < PointsOfPlane) ||
               bPicksInBracketView;
    default:
        return bPicksInBracketView;
    }
}

bool Geometry::IsPickingEnabled() const
{
    const uint32_t nTool = parameters.nTool;
    return (bPlanePointsShown && nTool == ThreePointPlaneTool &&
            parameters.planePoints.vPoints.size() >= PointsOfPlane) ||
           (FirstPictureTool <= nTool && nTool <= LastPictureTool) || bXRayShown || bBracketEditing;
}

// One shown kind of handle is enough. The picture planes and the parts are searched last, after
// the plain flags.
bool Geometry::IsHandlePickingEnabled() const
{
    return HasWaferPoints() || bCondylePointsShown || bRegionsShown || bArchFormsShown || bBracketsShown ||
           bPlanePointsShown || bXRayShown || bMotionsShown || IsSegmentationFinished() ||
           std::ranges::any_of(pPicturePlanes_->placed,
                               [](const auto& plane) { return plane.gizmo.visible; }) ||
           std::ranges::any_of(vParts_, &CasePart::HasHandles);
}

// Object, face brush and hole tools count as editing by themselves, while the others depend on
// what is shown.
bool Geometry::IsEditModeOn() const
{
    const uint32_t nTool = parameters.nTool;
    return bMeasurementsShown || bToothMeasurementsShown || bReferencesShown || bContoursShown ||
           bRegionsShown || bPlanePointsShown || nTool == ObjectPointTool || nTool == FaceBrushTool ||
           nTool == HolePointTool ||
           (bBracketEditing && (parameters.bBracketEditingFirst || parameters.bBracketEditingSecond));
}

// Two separate ranges of tool numbers count, so a tool added in between or renumbered changes the
// answer.
bool Geometry::IsPointTool() const
{
    constexpr uint32_t AngleTool = 10;
    const uint32_t nTool = parameters.nTool;
    return (OrientationPointsTool <= nTool && nTool <= SecondCondyleTool) ||
           (FirstMeasurementTool <= nTool && nTool <= AngleTool);
}

bool Geometry::IsDragging() const
{
    return pMouse->IsDragging();
}

bool Geometry::IsViewPointDragging() const
{
    return pMouse->IsDraggingOutline();
}

uint32_t Geometry::GetRingMask() const
{
    return pMouse->GetOutlineRing();
}

bool Geometry::IsAttachmentKindShown(const GeometryObject* pObject) const
{
    return pObject && HasAttachmentKind(*pObject) &&
           parameters.bAttachmentKindsShown[pObject->parameters.attachmentType - 1];
}

// Any one reason is enough: an attachment kind that is turned off, a hidden group or the stage
// preview. An attachment with a kind outside 1 to 3 is not affected by the kind flags.
bool Geometry::IsSwitchedOff(const GeometryObject& object) const
{
    return (HasAttachmentKind(object) && !IsAttachmentKindShown(&object)) || !object.IsGroupVisible() ||
           Aligners::IsHiddenByPreview(*this, object.typeCode) ||
           // It would cover the brackets that are to be picked.
           (bBracketsShown && GeometryObjectTypes::IsWafer(object.typeCode));
}

void Geometry::GlueAttachment(GeometryObject* /*pAttachment*/, GeometryObject* /*pTooth*/, bool, bool,
                              bool) const
{
    qCDebug(Utils::Trace) << "Geometry::GlueAttachment: gluing of attachments is not available";
}

bool Geometry::HasWaferPoints() const
{
    return parameters.vWaferPoints.size() >= PointsOfPlane;
}

// Wafer points have handles of their own, so the manipulators give way as soon as there are three
// of them.
bool Geometry::AreManipulatorsEnabled() const
{
    return bManipulatorsEnabled && !HasWaferPoints();
}

// An object is judged by IsObjectMoveable. A group is judged by its first member in list order,
// found through its outermost group, so the answer for a mixed group depends on the sorting. A
// group without objects can't be moved.
bool Geometry::IsSelectionMoveable() const
{
    if (parameters.bObjectSelected) {
        const GeometryObject* pObject = GetSelectedObject();
        return pObject && IsObjectMoveable(*pObject);
    }

    const GeometryGroup* pGroup = GetSelectedGroup();
    if (!pGroup)
        return false;
    for (const GeometryObjectRef& pObject : vObjects) {
        if (GetRootGroup(pObject) != pGroup)
            continue;
        // Moving teeth as a group needs the plan at full blend and is ruled out in stage mode,
        // unlike moving a single tooth.
        if (pObject->IsTooth() || pObject->IsAttachment())
            return !parameters.bBracketFrame && !bStageMode && !bStageLock &&
                   idTriple.nDocumentBlend == FullBlend;
        const int code = pObject->typeCode;
        return Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code) || IsComparison(code);
    }
    return false;
}

bool Geometry::IsObjectMoveable(const GeometryObject& object) const
{
    if (object.IsAttachment() || bStageLock)
        return false;
    const int code = object.typeCode;
    if (bStageMode) {
        if (!object.IsTooth())
            return false;
        // A negative current stage means that the jaws stand at different stages, so the tooth's
        // own jaw supplies the number.
        int nStage = nCurrentStage;
        if (nStage < 0)
            nStage = Types::IsLower(code) ? nLowerStage : nUpperStage;
        // The first and the last stage are the ends of the plan.
        if (nStage == 0 || nStage >= static_cast<int>(object.CountStagePositions()) - 1)
            return false;
    }
    // The upper jaw is what all others are placed against.
    if (!object.IsTooth())
        return Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code) ||
               (Types::IsClippedTeeth(code) && Types::IsLower(code)) || IsComparison(code);
    constexpr uint32_t ScannedPosition = 1;
    // Teeth stay put while both the initial and the current position are the scanned one, and
    // while the bracket frame is on.
    if ((initialPositionId == ScannedPosition && currentPositionId == ScannedPosition) ||
        parameters.bBracketFrame)
        return false;
    // Outside stage mode both blends must be at 1000; in between, the teeth are drawn on the way
    // from one position to another.
    return (idTriple.nDocumentBlend == FullBlend && idTriple.nSelectionBlend == FullBlend) || bStageMode;
}

// Neither key gives the plain manipulator and both together the other one. With a single key down
// both flags are false.
void Geometry::CtrlShiftChanged()
{
    const Utils::KeyboardModifiers& keys = Utils::KeyboardModifiers::Instance();
    const bool bControl = keys.IsPressed(Qt::Key_Control);
    const bool bShift = keys.IsPressed(Qt::Key_Shift);
    parameters.bPlainManipulator = !bControl && !bShift;
    parameters.bAltManipulator = bControl && bShift;
    ObjectTransformChanged();
}

// A value is written just where the gingiva exists, so callers must set both beforehand. The lower
// code is the upper one plus 0x10000, which is the jaw's 256 in the part above the low byte.
void Geometry::GetGingivaAlpha(float& lower, float& upper) const
{
    if (const GeometryObject* pGingiva = GetGeometryObjectOfType(0x10700))
        lower = pGingiva->parameters.colour.a;
    if (const GeometryObject* pGingiva = GetGeometryObjectOfType(0x700))
        upper = pGingiva->parameters.colour.a;
}

// Stores the flags without telling the observers, unlike SetWireframe.
void Geometry::SetVisibleJaws(bool bMaxilla, bool bMandible)
{
    bMaxillaShown = bMaxilla;
    bMandibleShown = bMandible;
}

void Geometry::SetVisibleGrid(bool bVisible)
{
    bGridShown = bVisible;
}

void Geometry::SetWireframe(bool bOn)
{
    bWireframe = bOn;
    ObjectAppearanceChanged();
}

// Without a set the change can't be undone. The command is made before the new stage is written.
void Geometry::SetSegmentationStage(uint32_t nStage, History::HistorySet* pSet)
{
    if (pSet)
        RecordParameters(pSet);
    parameters.nSegmentationStage = nStage;
}

// The two flags are kept opposite: marking objects for a new rendering cancels a pending colour
// refresh, and clearing the mark asks for one.
void Geometry::SetObjectsRenderDirty(bool bDirty)
{
    for (const GeometryObjectRef& pObject : vObjects) {
        pObject->renderDirty = bDirty;
        pObject->colourRefreshPending = !bDirty;
    }
}

// Teeth get the default colour as a whole. Jaw models and gingivae keep their tint and become
// opaque, clipped teeth become fully transparent, and anything else, attachments included, is left
// alone unless its code is one of these.
void Geometry::ResetObjectAppearance()
{
    for (const GeometryObjectRef& pObject : vObjects) {
        const int code = pObject->typeCode;
        Colour& colour = pObject->parameters.colour;
        if (pObject->IsTooth() && !pObject->IsAttachment())
            colour = Colour();
        else if (Types::IsUpperJawModel(code) || Types::IsUpperGingiva(code) ||
                 Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code))
            colour.a = 1.0f;
        else if (Types::IsClippedTeeth(code))
            colour.a = 0.0f;
    }
}

} // namespace Kiru::Geometry
