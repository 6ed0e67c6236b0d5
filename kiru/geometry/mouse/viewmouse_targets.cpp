/*
 * Finds what a press of the mouse would take. Find runs a fixed row of tests, from edited points
 * to manipulators and at last the selected item itself, and the first one that answers wins. A
 * Target carries the kind with an index, an object, an axis or a drag object, whichever the later
 * moves need. The tests leave the drag state of ViewMouse alone, so Hover and Press can both use
 * them and agree on the result.
 */
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/mouse/viewoutline.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "kiru/zebris/casejawmotion.h"

namespace Kiru::Geometry
{

namespace
{

/// The stage selector shows the teeth where the plan puts them.
constexpr uint32_t FullBlend = 1000;

/// Moves one of the placed pictures along an axis of its gizmo.
class PictureDrag : public MouseDrag
{
public:
    // One component becomes 1 and the others 0: YAxis gives (0, 1, 0).
    PictureDrag(Geometry& document, OpenGL::BigImageWithMatrix& picture, int nAxis)
        : document_(document), picture_(picture),
          axis_(nAxis == AxisGizmo::XAxis, nAxis == AxisGizmo::YAxis, nAxis == AxisGizmo::ZAxis)
    {
    }

    // Moves the picture by the part of the mouse's step that runs along the axis; movement across
    // it has no effect.
    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        const Math::Vector way = MouseWay(mouse.view, from, mouse.position).GetAlong(axis_);
        picture_.Translate(way.x, way.y, way.z, bNewStep, &document_);
    }

private:
    Geometry& document_;
    // Refers to an element of the document's placed pictures, which has to stay in place until the
    // drag ends.
    OpenGL::BigImageWithMatrix& picture_;
    Math::Vector axis_;
};

} // namespace

// The order of the list is the order of precedence: where a model point covers a shaft of the
// manipulator, the point is taken. FindItem comes last because it takes hold anywhere on the item
// and would hide the handles in front of it.
ViewMouse::Target ViewMouse::Find(const Place& mouse) const
{
    // What comes first gets the mouse.
    for (const auto pTest :
         {&ViewMouse::EditPointHitTest, &ViewMouse::ModelPointHitTest, &ViewMouse::TargetPointHitTest,
          &ViewMouse::OrientationPointHitTest, &ViewMouse::FindOutline, &ViewMouse::HandleHitTest,
          &ViewMouse::ManipulatorHitTest}) {
        if (Target target = (this->*pTest)(mouse); target.kind != Kind::Nothing)
            return target;
    }
    return FindItem(mouse);
}

// Answers in edit mode alone, and not while the tool selects objects. The points of the current
// tool come before those that the parts offer.
ViewMouse::Target ViewMouse::EditPointHitTest(const Place& mouse) const
{
    if (!document_.IsEditModeOn() || document_.parameters.nTool == SelectObjectTool)
        return {};
    const Target target = FindEditedPoint(mouse);
    return target.kind != Kind::Nothing ? target : FindOfPart(DragRank::EditPoint, mouse);
}

ViewMouse::Target ViewMouse::ModelPointHitTest(const Place& mouse) const
{
    return FindPoint(mouse, document_.parameters.vModelPoints, Kind::ModelPoint);
}

ViewMouse::Target ViewMouse::OrientationPointHitTest(const Place& mouse) const
{
    return FindPoint(mouse, document_.parameters.vOrientationPoints, Kind::OrientationPoint);
}

// Handles of points come first, then those of the parts, then the gizmos of the pictures.
ViewMouse::Target ViewMouse::HandleHitTest(const Place& mouse) const
{
    if (!document_.IsHandlePickingEnabled())
        return {};
    Target target = FindPointHandle(mouse);
    if (target.kind == Kind::Nothing)
        target = FindOfPart(DragRank::Handle, mouse);
    return target.kind != Kind::Nothing ? target : FindPicturePlane(mouse);
}

ViewMouse::Target ViewMouse::ManipulatorHitTest(const Place& mouse) const
{
    const Target ofPart = FindOfPart(DragRank::Manipulator, mouse);
    Moveable* pItem = document_.GetManipulatedItem();
    if (ofPart.pDrag || !pItem)
        return ofPart;
    // The axes are brought up to date before the handles are tested against them.
    pItem->CalculateAxes();
    const Math::Matrix toDevice = document_.GetPickMatrix(mouse.view, *pItem);
    const uint32_t nHandle = pItem->IsAttachment()
                                 ? pItem->PickPlanarManipulatorHandle(toDevice, &mouse.position.x, true)
                                 : pItem->PickManipulatorHandle(toDevice, &mouse.position.x, true);
    // A bit of AnyRing in the handle tells a ring from a shaft. The whole handle is kept as
    // nIndex, since Press makes it the active handle.
    return nHandle == NoHandle ? Target() : Target{nHandle & AnyRing ? Kind::Ring : Kind::Shaft, nHandle};
}

// The first part that returns a drag gets the mouse. Its unique_ptr becomes the shared_ptr of the
// Target, so that a Target can be copied.
ViewMouse::Target ViewMouse::FindOfPart(DragRank rank, const Place& mouse) const
{
    for (const auto& pPart : document_.GetParts()) {
        if (std::unique_ptr<MouseDrag> pDrag = pPart->FindDrag(rank, mouse))
            return {.kind = Kind::OfPart, .pDrag = std::move(pDrag)};
    }
    return {};
}

ViewMouse::Target ViewMouse::FindEditedPoint(const Place& mouse) const
{
    const auto& [position, view] = mouse;
    const float x = position.x;
    const float y = position.y;
    const auto findOnObjects = [&](auto find, Kind kind) -> Target {
        for (const GeometryObjectRef& pObject : document_.vObjects) {
            // An object that can't be picked counts as -1, the same as no point found. Index 0 is
            // a valid point, hence the test for >= 0.
            const int nPoint = Geometry::IsPickable(*pObject) ? (pObject.get()->*find)(x, y, view) : -1;
            // The type code goes along as nObject, because DragSurfacePoint lets the point move on
            // that object alone.
            if (nPoint >= 0)
                return {kind, static_cast<uint32_t>(nPoint), static_cast<uint32_t>(pObject->typeCode)};
        }
        return {};
    };
    switch (document_.parameters.nTool) {
    case FaceBrushTool:
        // The contour brush drags points that exist already; the other types start a stroke
        // wherever the mouse is over a surface.
        if (document_.pSelection->GetBrushType() == ContourBrush)
            return findOnObjects(&GeometryObject::FindContourPointAt, Kind::ContourPoint);
        if (Math::GeometryObjectPoint hit; document_.PickSurface(x, y, view, hit))
            return {Kind::BrushStroke};
        return {};
    case HolePointTool:
        // With Control a press removes the point.
        if (Target removal = FindOfPart(DragRank::EditPoint, mouse); removal.pDrag)
            return removal;
        return findOnObjects(&GeometryObject::FindSecondPointAt, Kind::HolePoint);
    case ObjectPointTool:
        return findOnObjects(&GeometryObject::FindObjectPointAt, Kind::ObjectPoint);
    default:
        break;
    }
    // With the other tools a press can take a point of the plane, but only while these points are
    // shown.
    const int nPoint =
        document_.bPlanePointsShown ? document_.parameters.planePoints.HitTestPlanePoint(x, y, view) : -1;
    return nPoint < 0 ? Target() : Target{Kind::PlanePoint, static_cast<uint32_t>(nPoint)};
}

// Goes by index, so of two points under the mouse the lower one is taken. A point is passed over
// when its object is gone or can't be picked, or when its position can't be found.
ViewMouse::Target ViewMouse::FindPoint(const Place& mouse,
                                       const std::vector<Math::GeometryObjectPoint>& points, Kind kind) const
{
    for (uint32_t i = 0; i < points.size(); ++i) {
        const GeometryObject* pObject = document_.GetGeometryObjectOfType(points[i].nObjectId);
        Math::Point place;
        if (pObject && Geometry::IsPickable(*pObject) && document_.GetPointPosition(points[i], place) &&
            IsOverPoint(mouse, place))
            return {kind, i};
    }
    return {};
}

// These points belong to no object, so there is no test whether one can be picked.
ViewMouse::Target ViewMouse::TargetPointHitTest(const Place& mouse) const
{
    const std::vector<Math::Point>& points = document_.parameters.vTargetPoints;
    for (uint32_t i = 0; i < points.size(); ++i) {
        if (IsOverPoint(mouse, points[i]))
            return {Kind::TargetPoint, i};
    }
    return {};
}

ViewMouse::Target ViewMouse::FindOutline(const Place& mouse) const
{
    if (!document_.IsViewPointTool())
        return {};
    const OutlineHit hit = ViewPointHitTest(document_.parameters, mouse);
    if (hit.part == OutlineHit::Nothing)
        return {};
    // nIndex gets the mask of a ring and otherwise 0, because ViewMouse lights the ring with it.
    // Which corner was hit is known to the drag, which keeps the whole hit.
    return {.kind = Kind::Outline,
            .nIndex = hit.part == OutlineHit::OnRing ? hit.nIndex : 0,
            .pDrag = CreateOutlineDrag(document_, hit)};
}

ViewMouse::Target ViewMouse::FindPicturePlane(const Place& mouse) const
{
    for (OpenGL::BigImageWithMatrix& picture : document_.GetPicturePlanes().placed) {
        // An axis of 0 means that the gizmo was missed.
        if (const int nAxis = picture.gizmo.HitTest(mouse.view, mouse.position))
            return {.kind = Kind::OfPart, .pDrag = std::make_unique<PictureDrag>(document_, picture, nAxis)};
    }
    return {};
}

// Tests the handles of the wafer and condyle points and keeps the axis of the one that was hit.
// Wafer points come first.
ViewMouse::Target ViewMouse::FindPointHandle(const Place& mouse) const
{
    const GeometryParameters& state = document_.parameters;
    Target target;
    const auto find = [&](const Math::Point& p, Kind kind, uint32_t nIndex) {
        const Math::Vector axis = PickAxisHandle(p, mouse.view, mouse.position, PointHandleLength);
        // A zero vector stands for a miss. Once a target is set, later hits don't replace it.
        if (target.kind == Kind::Nothing && axis != Math::Vector())
            target = {kind, nIndex, 0, axis};
    };
    if (document_.HasWaferPoints()) {
        // Reads the first three points, so it counts on HasWaferPoints to be true when they exist.
        for (uint32_t i = 0; i < 3; ++i)
            find(state.vWaferPoints[i], Kind::WaferPoint, i);
    }
    if (document_.bCondylePointsShown) {
        find(state.ptFirstCondyle, Kind::CondylePoint, 0);
        find(state.ptSecondCondyle, Kind::CondylePoint, 1);
        // The incisal point can be taken only when there is a recording of the jaw's motion.
        if (document_.GetJawMotion().GetJawMotionRecording())
            find(state.ptIncisal, Kind::CondylePoint, 2);
    }
    return target;
}

// Takes the selected item by its own surface: with Control to move it, with Shift to turn it. The
// display, the plan and the locks must all allow it.
ViewMouse::Target ViewMouse::FindItem(const Place& mouse) const
{
    const auto& [position, view] = mouse;
    const GeometryParameters& state = document_.parameters;
    const auto& keys = Utils::KeyboardModifiers::Instance();
    const bool bControl = keys.IsPressed(Qt::Key_Control);
    const Moveable* pSelected = document_.GetSelectedMoveable();
    Math::GeometryObjectPoint hit;
    // Equal answers mean both keys or neither, and both cases are turned down. The pick stands
    // last, so it is made only when all else allows the drag.
    if (bControl == keys.IsPressed(Qt::Key_Shift) || !pSelected || !document_.IsSegmentationFinished() ||
        (document_.idTriple.nDocumentBlend != FullBlend && !document_.bStageMode) || state.bBracketFrame ||
        document_.bBracketsShown || document_.bArchFormsShown || !document_.AreManipulatorsEnabled() ||
        !document_.PickSurface(position.x, position.y, view, hit))
        return {};
    // A plan's stage can be shifted by hand, but its ends can't; a free turn would change the set-up.
    if (document_.bStageLock || (document_.bStageMode && (!bControl || !document_.IsSelectionMoveable())))
        return {};
    // What hides the item keeps the mouse from it.
    const GeometryObject* pHit = document_.GetGeometryObjectOfType(hit.nObjectId);
    const auto* pRoot = static_cast<const Moveable*>(document_.GetRootGroup(pHit));
    // The hit counts when it is the selected object or lies in the selected group, such as one
    // tooth of a group. A lock on either the object or its root group holds the item in place.
    if ((pHit != pSelected && pRoot != pSelected) || pHit->IsLocked() || (pRoot && pRoot->IsLocked()))
        return {};
    return {bControl ? Kind::ItemWithControl : Kind::ItemWithShift};
}

} // namespace Kiru::Geometry
