/*
 * Turns mouse events into changes of the selected item, the picked points, the brush and the
 * selection. Press asks Find what lies under the mouse and keeps it in target_, Move sends the way
 * since last_ to the handler for that kind of target, and Release ends the drag. nCommand_ names
 * the undo step of the drag, so that its many moves are undone as one. Clicks go first to the
 * parts of the case and then to the selection, and Hover runs the same Find to light what a press
 * would take.
 */
#include "kiru/geometry/mouse/viewmouse.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/history/historystack.h"
#include "kiru/math/angles.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "kiru/wafer/casewafer.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// What a unit of the wheel does to the item that is held.
constexpr float MillimetresPerUnit = 0.005f;
// A notch of 120 units thus shifts an item by 120 * 0.005 = 0.6 mm along a shaft, or turns it by
// 120 * 0.05 = 6 degrees on a ring.
constexpr float DegreesPerUnit = 0.05f;

/// A stroke of the brush has a dab at least this often, in device coordinates.
constexpr float DabDistance = 0.02f;

/// Teeth can be picked together. False when the selection or the object is something else.
bool AddToSelection(Geometry& document, GeometryObject* pClicked)
{
    // Null is no tooth here, so an empty selection or an unknown clicked object ends in false.
    const auto isTooth = [](const GeometryObject* p) { return p && p->IsTooth() && !p->IsAttachment(); };
    GeometryObject* pSelected = document.GetSelectedObject();
    for (GeometryObject* pObject : document.vObjects) {
        // With a group selected there may be no single selected object, so the first tooth of that
        // group stands in for it. IsInGroup is needed because a tooth without a root group would
        // otherwise equal a selection without a group, null against null.
        if (!pSelected && isTooth(pObject) && pObject->IsInGroup() &&
            document.GetRootGroup(pObject) == document.GetSelectedGroup())
            pSelected = pObject;
    }
    if (!isTooth(pSelected) || !isTooth(pClicked))
        return false;
    document.CreateSelectionGroup(pClicked, pSelected);
    return true;
}

/// Unless they are asked for, the teeth keep the colours that they have.
void MarkCollisions(Geometry& document)
{
    Brackets::CaseBrackets& brackets = document.GetBrackets();
    if (!brackets.bCollisionDetection)
        return;
    // A selected group is tested as a whole by its id; the single object is tested when there is
    // no group.
    if (const GeometryGroup* pGroup = document.GetSelectedGroup())
        brackets.DetectCollisionsOfGroup(pGroup->parameters.id);
    else
        brackets.DetectCollisionsOfObject(document.GetSelectedObject());
}

} // namespace

// Ends a drag that is still open before it looks for a new target, so a lost release can't leave
// two drags mixed up. The position is kept in last_, from which the first Move measures its way.
bool ViewMouse::Press(const Math::Point& place, const Math::Matrix& view)
{
    Release();
    const Place mouse{place, view};
    target_ = Find(mouse);
    if (!IsDragging())
        return false;
    last_ = place;
    LightHandle(NoHandle);
    // For the outline nIndex is the mask of a ring, or 0 when a corner, the middle or the depth is
    // held.
    nOutlineRing_ = IsDraggingOutline() ? target_.nIndex : 0;
    if (target_.kind == Kind::Shaft || target_.kind == Kind::Ring) {
        // Drawn like one under the mouse.
        document_.GetSelectedMoveable()->activeHandle = target_.nIndex;
        MarkCollisions(document_);
    } else if (target_.kind == Kind::BrushStroke) {
        if (document_.pSelection->GetBrushMode() == PaintMode)
            document_.pSelection->TakeMarkedFaces(true, true);
        // last_ already equals the place of the press, so the way is zero and Brush sets a single
        // dab here.
        Brush(mouse);
    } else if (target_.pDrag) {
        target_.pDrag->Press(mouse);
    }
    document_.ObjectRedraw();
    return true;
}

// Handlers get the step from last_ to the new place, not the whole way since the press. With
// nothing held it does nothing.
void ViewMouse::Move(const Math::Point& place, const Math::Matrix& view)
{
    const Place mouse{place, view};
    switch (target_.kind) {
    case Kind::Nothing:
        return;
    case Kind::OfPart:
    case Kind::Outline:
        DragOfPart(mouse);
        break;
    case Kind::BrushStroke:
        Brush(mouse);
        break;
    case Kind::Shaft:
    case Kind::Ring:
    case Kind::ItemWithControl:
    case Kind::ItemWithShift:
        DragItem(mouse);
        MarkCollisions(document_);
        break;
    case Kind::TargetPoint:
    case Kind::WaferPoint:
    case Kind::CondylePoint:
        DragSpacePoint(mouse);
        break;
    // The kinds left over are the points that lie on a surface, from ContourPoint to PlanePoint.
    default:
        DragSurfacePoint(mouse);
    }
    // This comes after the handlers, since they read last_ as the start of their step.
    last_ = place;
}

// The order matters: the kind of target is looked at before target_ is cleared, and IsNewStep is
// asked before nCommand_ goes back to 0. Calling it with nothing held has no effect, which lets
// Press and Hover call it freely.
void ViewMouse::Release()
{
    if (!IsDragging())
        return;
    const bool bItem = target_.kind == Kind::Shaft || target_.kind == Kind::Ring ||
                       target_.kind == Kind::ItemWithControl || target_.kind == Kind::ItemWithShift;
    if (target_.kind == Kind::BrushStroke)
        document_.ClearBrushSelection();
    // target_ is empty before the drag hears of its end, so IsDragging is already false during
    // that call.
    if (const auto pDrag = std::exchange(target_, {}).pDrag)
        pDrag->Release();
    // FinishToothDrag is asked only when the drag's own step is on top of the history. If it
    // refuses, that step is undone, and redo is cleared so that the refused move can't be brought
    // back. Without the test of IsNewStep, a drag that recorded nothing would undo an earlier
    // step.
    if (bItem && !IsNewStep() && !document_.GetAligners().FinishToothDrag(document_.GetSelectedObject())) {
        History::HistoryStack::Instance()->Undo();
        History::HistoryStack::Instance()->ClearRedo();
    }
    nCommand_ = 0;
    document_.parameters.nReadoutMode = NoReadout;
    for (const GeometryObjectRef& pObject : document_.vObjects)
        pObject->StopManipulation();
    for (const auto& pGroup : document_.vGroups)
        pGroup->StopManipulation();
    if (bItem)
        document_.UpdateShownOcclusion();
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
    document_.ObjectRedraw();
}

// Works while a shaft or ring of the selected item is held by the mouse. In a stage the turns of
// the wheel join the step of the drag; elsewhere every call adds a step of its own.
bool ViewMouse::Wheel(int nUnits)
{
    Moveable* pItem = document_.GetSelectedMoveable();
    if (!pItem || (target_.kind != Kind::Shaft && target_.kind != Kind::Ring))
        return false;
    // In a stage the wheel is part of the drag, whose end plans the rest of the tooth's way.
    if (document_.bStageMode && IsNewStep()) {
        // The state is recorded before the item moves, so that an undo leads back to where it
        // stood.
        auto pStep = std::make_unique<History::HistorySet>();
        pItem->RecordState(pStep.get());
        BeginItemStep(*pItem, std::move(pStep));
    }
    const auto units = static_cast<float>(nUnits);
    auto pSet = std::make_unique<History::HistorySet>();
    if (target_.kind == Kind::Ring) {
        pItem->RotateActiveRing(units * DegreesPerUnit, pSet.get(), pItem->IsAttachment());
    } else {
        // The axis is brought to length 1, so that the distance depends on the units alone: 240
        // units give 1.2 mm on any shaft.
        Math::Vector axis = pItem->GetHandleAxis(target_.nIndex);
        axis.Normalize();
        pItem->Translate(axis * (units * MillimetresPerUnit), true, pSet.get(), pItem->IsAttachment());
    }
    // One step for a group and all its members.
    if (!document_.bStageMode)
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    MarkCollisions(document_);
    return true;
}

// Asks the parts in their order and stops at the first that answers true, so later parts don't
// hear of the event. pAnswer chooses which kind of click is passed on.
bool ViewMouse::AskParts(bool (CasePart::*pAnswer)(const MousePlace&), const Place& mouse) const
{
    return std::ranges::any_of(document_.GetParts(),
                               [&](const auto& pPart) { return (*pPart.*pAnswer)(mouse); });
}

// Parts come first, and a part that takes the click leaves the selection as it was. With Control a
// tooth joins the selected teeth; if that can't be done, the hit object is selected as by a plain
// click.
void ViewMouse::Click(const Math::Point& place, const Math::Matrix& view)
{
    if (AskParts(&CasePart::Click, {place, view}) || !document_.IsSelecting())
        return;
    Math::GeometryObjectPoint hit;
    const bool bHit = document_.PickSurface(place.x, place.y, view, hit);
    if (Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Control)) {
        if (bHit && AddToSelection(document_, document_.GetGeometryObjectOfType(hit.nObjectId)))
            return;
    } else {
        // Done before the new selection is made, and also for a click that hits nothing.
        document_.DissolveSelectionGroup();
    }
    if (bHit) {
        // The tab that has asked for a selection hears of it, whichever button made it.
        if (document_.parameters.nTool == SelectObjectTool)
            document_.AddGeometryPoint(hit, view);
        else
            document_.SelectGeometryObject(hit.nObjectId);
        return;
    }
    // The group may just have been dissolved, so there may be no selected item left to let go.
    if (!document_.GetSelectedMoveable())
        return;
    // Choosing the selected item again lets it go.
    bool bIsObject;
    uint32_t nId;
    document_.GetSelectedObjectCode(bIsObject, nId);
    // Passes the code of what is selected already, as filled in by the call above.
    document_.SelectItem(nId, bIsObject, nullptr);
}

void ViewMouse::DoubleClick(const Math::Point& place, const Math::Matrix& view)
{
    AskParts(&CasePart::DoubleClick, {place, view});
}

bool ViewMouse::RightClick(const Math::Point& place, const Math::Matrix& view)
{
    return AskParts(&CasePart::RightClick, {place, view});
}

// Closes the contour by one more touch of the brush at the hit point. The brush must be active and
// of the contour type, and the mouse must be over a surface.
void ViewMouse::DoubleRightClick(const Math::Point& place, const Math::Matrix& view)
{
    if (AskParts(&CasePart::DoubleRightClick, {place, view}))
        return;
    Selection& brush = *document_.pSelection;
    Math::GeometryObjectPoint hit;
    if (!brush.IsBrushActive() || brush.GetBrushType() != ContourBrush ||
        !document_.PickSurface(place.x, place.y, view, hit))
        return;
    // The request is up for this one touch; left standing, it would also apply to the next.
    brush.SetCloseRequest(true);
    brush.BrushAt(hit);
    brush.SetCloseRequest(false);
}

bool ViewMouse::Hover(const Math::Point& place, const Math::Matrix& view)
{
    // The release may have gone elsewhere.
    Release();
    const Target target = Find({place, view});
    const bool bHandle = target.kind == Kind::Shaft || target.kind == Kind::Ring;
    LightHandle(bHandle ? target.nIndex : NoHandle);
    const uint32_t nRing = target.kind == Kind::Outline ? target.nIndex : 0;
    // exchange gives back the former ring, so the view is drawn again only when the ring changes.
    if (std::exchange(nOutlineRing_, nRing) != nRing)
        document_.ObjectRedraw();
    return target.kind != Kind::Nothing || document_.GetAligners().ArchHoverTest(place.x, place.y, view);
}

// Hover calls this at every movement of the mouse, so an unchanged handle returns early without a
// redraw.
void ViewMouse::LightHandle(uint32_t nHandle)
{
    if (nHandle == document_.nHoveredHandle)
        return;
    document_.nHoveredHandle = nHandle;
    document_.ObjectRedraw();
}

void ViewMouse::Brush(const Place& mouse)
{
    // A quick hand leaves no gaps.
    const Math::Point way = mouse.position - last_;
    // A way of 0.05 gives 1 + 2 = 3 dabs at 1/3, 2/3 and the end, about 0.017 apart. The 1 also
    // keeps the division below from dividing by zero when the mouse stood still.
    const int nDabs = 1 + static_cast<int>(way.Length() / DabDistance);
    // Starts at 1 because the dab at last_ was set by the event before. Dabs that miss the surface
    // are left out, and the stroke goes on after them.
    for (int i = 1; i <= nDabs; ++i) {
        const Math::Point dab = last_ + way * (static_cast<float>(i) / static_cast<float>(nDabs));
        Math::GeometryObjectPoint hit;
        if (document_.PickSurface(dab.x, dab.y, mouse.view, hit))
            document_.pSelection->BrushAt(hit);
    }
}

// True while nothing is recorded, and again when the recorded command is no longer in the top set
// of the history.
bool ViewMouse::IsNewStep() const
{
    // After an undo in the middle of a drag, the rest is a step of its own.
    return nCommand_ == 0 || !History::HistoryStack::Instance()->TopSetContainsCommand(nCommand_);
}

void ViewMouse::DragOfPart(const Place& mouse)
{
    const History::HistoryStack* pHistory = History::HistoryStack::Instance();
    const bool bNewStep = IsNewStep();
    const uint32_t nBefore = pHistory->GetTopCommandId();
    target_.pDrag->Move(mouse, last_, bNewStep);
    // A drag may refuse a move and record nothing. The top id then stays the same, nCommand_ is
    // left alone and the next move counts as the first again.
    if (bNewStep && pHistory->GetTopCommandId() != nBefore)
        nCommand_ = pHistory->GetTopCommandId();
    document_.ObjectRedraw();
}

void ViewMouse::DragItem(const Place& mouse)
{
    Moveable* pItem = document_.GetSelectedMoveable();
    if (!pItem)
        return;
    // Taken anew at each move, since the item may have moved since the last one.
    const Math::Matrix toDevice = document_.GetPickMatrix(mouse.view, *pItem);
    const float* pFrom = &last_.x;
    const float* pTo = &mouse.position.x;
    const MouseWay way(toDevice, last_, mouse.position);
    const bool bAttachment = pItem->IsAttachment();
    const bool bFirst = IsNewStep();
    auto pSet = std::make_unique<History::HistorySet>();
    constexpr float NoAngles[3] = {0, 0, 0};
    // Must come before the item moves, because it keeps the place from which the readout starts.
    if (bFirst)
        StartReadout(*pItem);

    // An item is taken where the mouse was pressed, however far it has gone since.
    switch (target_.kind) {
    case Kind::Shaft:
        // The first move makes two calls: one at the old place takes hold and fills the set for
        // undo, the next goes to the new place. Later moves need the second call alone.
        if (bFirst)
            pItem->DragTranslate(toDevice, pFrom, {}, true, pSet.get(), bAttachment);
        pItem->DragTranslate(toDevice, pTo, way.GetAlong(pItem->GetHandleAxis(pItem->activeHandle)), false,
                             nullptr, bAttachment);
        break;
    case Kind::Ring:
        if (bFirst)
            pItem->DragRotate(toDevice, pFrom, true, NoAngles, true, pSet.get(), bAttachment);
        pItem->DragRotate(toDevice, pTo, true, NoAngles, false, nullptr, bAttachment);
        break;
    case Kind::ItemWithControl:
        pItem->Translate(way.way, bFirst, pSet.get(), bAttachment);
        break;
    default:
        if (pItem == document_.GetSelectedGroup()) {
            if (bFirst)
                pItem->DragRotateInViewPlane(toDevice, pFrom, true, pSet.get());
            pItem->DragRotateInViewPlane(toDevice, pTo, false, nullptr);
        } else {
            // The near side follows the mouse.
            const Math::Vector turn = way.way.Cross(way.ray) * (Math::DegreesPerRadian / Ring::Radius);
            const float angles[3] = {turn.x, turn.y, turn.z};
            pItem->Rotate(angles, bFirst, pSet.get(), bAttachment);
        }
    }
    if (bFirst)
        BeginItemStep(*pItem, std::move(pSet));
}

// Puts the first move's set on the history and remembers its id for IsNewStep. An empty set is
// dropped and nCommand_ stays, so the next move tries again.
void ViewMouse::BeginItemStep(const Moveable& item, std::unique_ptr<History::HistorySet> pSet)
{
    if (pSet->IsEmpty())
        return;
    // The distances of a tooth to its neighbours change when it is let go.
    if (item.IsTooth())
        document_.RecordParameters(pSet.get());
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    // Read after AddSet, when the command on top is the drag's own.
    nCommand_ = History::HistoryStack::Instance()->GetTopCommandId();
}

// Keeps the angles and the position at the start for a drag with a modifier key; shafts and rings
// get no readout. Release resets the mode.
void ViewMouse::StartReadout(Moveable& item)
{
    if (target_.kind != Kind::ItemWithControl && target_.kind != Kind::ItemWithShift)
        return;
    // The item's transform times the document's matrix, so the start values are those of the item
    // as placed by the document.
    Math::Matrix place;
    item.GetTransform(place);
    place.Multiply(document_.parameters.documentMatrix);
    float values[3];
    place.GetEulerAngles(values);
    item.startEulerAngles = {values[0], values[1], values[2]};
    place.GetTranslation(values);
    item.startTranslation = {values[0], values[1], values[2]};
    item.moving = true;
    document_.parameters.nReadoutMode = target_.kind == Kind::ItemWithControl ? MoveReadout : TurnReadout;
}

// Puts the held point where the mouse meets a surface. Off the surface the point stays where it
// was last, and nothing is recorded.
void ViewMouse::DragSurfacePoint(const Place& mouse)
{
    Math::GeometryObjectPoint hit;
    if (!document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit))
        return;
    // An object keeps its own points to itself.
    const bool bOfCase = target_.kind >= Kind::ModelPoint;
    if (!bOfCase && hit.nObjectId != target_.nObject)
        return;
    GeometryObject* pObject = document_.GetGeometryObjectOfType(hit.nObjectId);
    if (IsNewStep()) {
        // Recorded before the point changes, in the place that keeps it: the case's parameters or
        // the object's state.
        bOfCase ? document_.RecordParameters(nullptr) : pObject->RecordState(nullptr);
        nCommand_ = History::HistoryStack::Instance()->GetTopCommandId();
    }

    GeometryParameters& state = document_.parameters;
    const auto nIndex = static_cast<int>(target_.nIndex);
    // An undo may have taken the point.
    const auto set = [&](std::vector<Math::GeometryObjectPoint>& points) {
        if (target_.nIndex < points.size())
            points[target_.nIndex] = hit;
    };
    Math::Point place;
    switch (target_.kind) {
    case Kind::ContourPoint:
        pObject->SetContourPoint(nIndex, hit);
        break;
    case Kind::HolePoint:
        pObject->SetSecondPoint(nIndex, hit);
        break;
    case Kind::ObjectPoint:
        pObject->SetObjectPoint(nIndex, hit);
        break;
    case Kind::ModelPoint:
        set(state.vModelPoints);
        break;
    case Kind::OrientationPoint:
        set(state.vOrientationPoints);
        break;
    default:
        // A plane point is kept as a position in space, so the hit is turned into one first.
        if (target_.nIndex < state.planePoints.vPoints.size() && document_.GetPointPosition(hit, place))
            state.planePoints.MovePlanePoint(nIndex, place);
    }
    document_.ObjectRedraw();
}

// Adds the step of this move to a point in space. Condyle and wafer points slide along the axis of
// the handle that was taken; a target point has no axis and follows the whole way of the mouse.
void ViewMouse::DragSpacePoint(const Place& mouse)
{
    GeometryParameters& state = document_.parameters;
    if (IsNewStep()) {
        document_.RecordParameters(nullptr);
        nCommand_ = History::HistoryStack::Instance()->GetTopCommandId();
    }
    const Math::Vector way = MouseWay(mouse.view, last_, mouse.position).GetAlong(target_.axis);
    // The order of the array must match the indices that FindPointHandle gives: 0 and 1 for the
    // condyles, 2 for the incisal point.
    if (target_.kind == Kind::CondylePoint)
        *std::array{&state.ptFirstCondyle, &state.ptSecondCondyle, &state.ptIncisal}[target_.nIndex] += way;
    else if (target_.kind == Kind::WaferPoint && target_.nIndex < state.vWaferPoints.size())
        state.vWaferPoints[target_.nIndex] += way;
    else if (target_.kind == Kind::TargetPoint && target_.nIndex < state.vTargetPoints.size())
        state.vTargetPoints[target_.nIndex] += MouseWay(mouse.view, last_, mouse.position).way;
    // The outline of the wafer is worked out again at every move, after the point has its new
    // place.
    if (target_.kind == Kind::WaferPoint)
        document_.GetWafer().CalculateWaferOutline();
    document_.ObjectRedraw();
}

} // namespace Kiru::Geometry
