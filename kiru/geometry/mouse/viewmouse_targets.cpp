#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// How near the mouse must be to a point and to the shaft of a handle, in device coordinates.
constexpr float PointSlack = 0.01f;
constexpr float ShaftSlack = 0.03f;

/// Of the handles of a point in space, in millimetres.
constexpr float HandleLength = 21.5f;

/// The stage selector shows the teeth where the plan puts them.
constexpr uint32_t FullBlend = 1000;

Math::Point Project(const Math::Point& p, const Math::Matrix& view)
{
    Math::Point device = p * view;
    device.z = 0;
    return device;
}

/// The first of the three handles of a point that is under the mouse; a zero vector for none.
Math::Vector PickAxisHandle(const Math::Point& centre, const Math::Matrix& view, const Math::Point& mouse)
{
    const Math::Point a = Project(centre, view);
    for (const Math::Vector& axis : {Math::Vector(-1, 0, 0), Math::Vector(0, -1, 0), Math::Vector(0, 0, 1)}) {
        const Math::Point b = Project(centre + axis * HandleLength, view);
        const float length = a.Distance(b);
        if (mouse.Distance(a) < length && mouse.Distance(b) < length &&
            std::abs((b - a).Cross(mouse - a).z) < ShaftSlack * length)
            return axis;
    }
    return {};
}

} // namespace

ViewMouse::Target ViewMouse::Find(const Place& mouse) const
{
    Target target = FindEditedPoint(mouse);
    const GeometryParameters& state = document_.parameters;
    if (target.kind == Kind::Nothing)
        target = FindOfPart(DragRank::EditPoint, mouse);
    if (target.kind == Kind::Nothing)
        target = FindPoint(mouse, state.vModelPoints, Kind::ModelPoint);
    if (target.kind == Kind::Nothing)
        target = FindTargetPoint(mouse);
    if (target.kind == Kind::Nothing)
        target = FindPoint(mouse, state.vOrientationPoints, Kind::OrientationPoint);
    if (target.kind == Kind::Nothing)
        target = FindPointHandle(mouse);
    if (target.kind == Kind::Nothing)
        target = FindOfPart(DragRank::Handle, mouse);
    if (target.kind == Kind::Nothing)
        target = FindOfPart(DragRank::Manipulator, mouse);
    if (target.kind == Kind::Nothing)
        target = FindItem(mouse);
    return target;
}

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
            const int nPoint = Geometry::IsPickable(*pObject) ? (pObject.get()->*find)(x, y, view) : -1;
            if (nPoint >= 0)
                return {kind, static_cast<uint32_t>(nPoint), static_cast<uint32_t>(pObject->typeCode)};
        }
        return {};
    };
    switch (document_.parameters.nTool) {
    case FaceBrushTool:
        if (document_.pSelection->GetBrushType() == ContourBrush)
            return findOnObjects(&GeometryObject::FindContourPointAt, Kind::ContourPoint);
        if (Math::GeometryObjectPoint hit; document_.PickSurface(x, y, view, hit))
            return {Kind::BrushStroke};
        return {};
    case HolePointTool:
        return findOnObjects(&GeometryObject::FindSecondPointAt, Kind::HolePoint);
    case ObjectPointTool:
        return findOnObjects(&GeometryObject::FindObjectPointAt, Kind::ObjectPoint);
    case SelectObjectTool:
        return {};
    default:
        break;
    }
    const int nPoint =
        document_.bPlanePointsShown ? document_.parameters.planePoints.HitTestPlanePoint(x, y, view) : -1;
    return nPoint < 0 ? Target() : Target{Kind::PlanePoint, static_cast<uint32_t>(nPoint)};
}

ViewMouse::Target ViewMouse::FindPoint(const Place& mouse,
                                       const std::vector<Math::GeometryObjectPoint>& points, Kind kind) const
{
    for (uint32_t i = 0; i < points.size(); ++i) {
        const GeometryObject* pObject = document_.GetGeometryObjectOfType(points[i].nObjectId);
        Math::Point place;
        if (pObject && Geometry::IsPickable(*pObject) && document_.GetPointPosition(points[i], place) &&
            Project(place, mouse.view).Distance(mouse.position) < PointSlack)
            return {kind, i};
    }
    return {};
}

ViewMouse::Target ViewMouse::FindTargetPoint(const Place& mouse) const
{
    const std::vector<Math::Point>& points = document_.parameters.vTargetPoints;
    for (uint32_t i = 0; i < points.size(); ++i) {
        if (Project(points[i], mouse.view).Distance(mouse.position) < PointSlack)
            return {Kind::TargetPoint, i};
    }
    return {};
}

ViewMouse::Target ViewMouse::FindPointHandle(const Place& mouse) const
{
    const GeometryParameters& state = document_.parameters;
    Math::Matrix toDevice = mouse.view;
    toDevice.Multiply(state.documentMatrix);
    Target target;
    const auto find = [&](const Math::Point& p, Kind kind, uint32_t nIndex) {
        const Math::Vector axis = PickAxisHandle(p, toDevice, mouse.position);
        if (target.kind == Kind::Nothing && axis != Math::Vector())
            target = {kind, nIndex, 0, axis};
    };
    if (document_.HasWaferPoints()) {
        for (uint32_t i = 0; i < 3; ++i)
            find(state.vWaferPoints[i], Kind::WaferPoint, i);
    }
    if (document_.bCondylePointsShown) {
        find(state.ptFirstCondyle, Kind::CondylePoint, 0);
        find(state.ptSecondCondyle, Kind::CondylePoint, 1);
    }
    return target;
}

ViewMouse::Target ViewMouse::FindItem(const Place& mouse) const
{
    const auto& [position, view] = mouse;
    if (Moveable* pItem = document_.GetManipulatedItem()) {
        pItem->CalculateAxes();
        const Math::Matrix toDevice = document_.GetPickMatrix(view, *pItem);
        const uint32_t nHandle = pItem->IsAttachment()
                                     ? pItem->PickPlanarManipulatorHandle(toDevice, &position.x, true)
                                     : pItem->PickManipulatorHandle(toDevice, &position.x, true);
        if (nHandle != NoHandle)
            return {nHandle & AnyRing ? Kind::Ring : Kind::Shaft, nHandle};
    }

    const GeometryParameters& state = document_.parameters;
    const auto& keys = Utils::KeyboardModifiers::Instance();
    const bool bControl = keys.IsPressed(Qt::Key_Control);
    const Moveable* pSelected = document_.GetSelectedMoveable();
    Math::GeometryObjectPoint hit;
    if (bControl == keys.IsPressed(Qt::Key_Shift) || !pSelected || !document_.IsSegmentationFinished() ||
        document_.idTriple.nDocumentBlend != FullBlend || state.bBracketFrame || document_.bBracketsShown ||
        document_.bArchFormsShown || !document_.AreManipulatorsEnabled() ||
        !document_.PickSurface(position.x, position.y, view, hit))
        return {};
    // What hides the item keeps the mouse from it.
    const GeometryObject* pHit = document_.GetGeometryObjectOfType(hit.nObjectId);
    const auto* pRoot = static_cast<const Moveable*>(document_.GetRootGroup(pHit));
    if ((pHit != pSelected && pRoot != pSelected) || pHit->IsLocked() || (pRoot && pRoot->IsLocked()))
        return {};
    return {bControl ? Kind::ItemWithControl : Kind::ItemWithShift};
}

} // namespace Kiru::Geometry
