/*
 * Turns the mouse events of a drag into small matrices that move, turn or stretch an item or shift
 * its pivots. The first event of DragTranslate and DragRotate grabs a handle through
 * StartManipulation and records the old state; later events rely on activeHandle and on the
 * counters set then. Each event applies only what has changed since the one before, which for
 * turns TrackAngle works out. DragScale and RotateActiveRing grab nothing themselves and need a
 * handle that is already held.
 */
#include "kiru/geometry/scene/moveable.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/math/transforms.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A drag by this many millimetres doubles the size.
constexpr float DoublingDistance = 20;
// Bounds for each of the three sizes in secondMatrix; DragScale drops a step that would leave
// them.
constexpr float SmallestScale = 0.2f;
constexpr float LargestScale = 5;

// Returns a reference so that the caller can add to the sum in place. Whatever is neither ShaftA
// nor ShaftB counts as C, so check for a shaft first.
float& GetTravel(MoveableParameters& parameters, uint32_t nShaft)
{
    return nShaft == ShaftA   ? parameters.axisTravelA
           : nShaft == ShaftB ? parameters.axisTravelB
                              : parameters.axisTravelC;
}

/// The part of a way that runs along the axis of a shaft.
float GetAxisDistance(const Math::Vector& axis, const Math::Vector& way)
{
    return way.Dot(GetUnit(axis));
}

/// In the plane of the screen, from right to up.
Ring GetViewRing(const Math::Point& centre, const Math::Matrix& toDevice)
{
    const Math::Matrix toScene = Inverse(toDevice);
    const Math::Point middle = Math::Point() * toScene;
    const Math::Vector right = GetUnit(Math::Point(1, 0, 0) * toScene - middle);
    const Math::Vector up = GetUnit(Math::Point(0, 1, 0) * toScene - middle);
    // The double cross product keeps only the part of up that is square to right, since the two
    // need not be square after the inverse projection. With right (1, 0, 0) and up (0.6, 0.8, 0)
    // it gives (0, 0.8, 0).
    return {centre, right, right.Cross(up).Cross(right)};
}

/// Stretches along an axis through the centre.
Math::Matrix GetStretch(const Math::Point& centre, const Math::Vector& axis, float factor)
{
    // Any direction but that of the axis itself tells what is across it.
    Math::Matrix toAxis;
    // Makes the axis the z direction, so that the scaling below can act on z alone. Read from the
    // last factor to the first: shift the centre to the origin, turn, stretch, turn back, shift
    // back. With factor 2, a point 5 mm along the axis from the centre ends at 10 mm, and its
    // distance from the axis stays.
    toAxis.SetRotationFromAxes(GetPerpendicular(axis), axis);
    const Math::Matrix fromAxis = Inverse(toAxis);
    Math::Matrix stretch = Translation(centre);
    stretch.Multiply(fromAxis);
    stretch.Scale(1, 1, factor);
    stretch.Multiply(toAxis);
    stretch.Translate(-centre.x, -centre.y, -centre.z);
    return stretch;
}

} // namespace

void Moveable::DragTranslate(const Math::Matrix& toDevice, const float mouse[2], const Math::Vector& delta,
                             bool bFirst, History::HistorySet* pSet, bool bAttachment)
{
    if (IsLocked())
        return;
    if (bFirst) {
        // Even with rotation disallowed this can grab RingA, when Control and Shift are held. The
        // test for AnyShaft below then leaves the item in place.
        StartManipulation(toDevice, mouse, false);
        // Must come before the move, or undo would return to a state that is already changed.
        RecordAll(pSet, bAttachment);
        moving = true;
        dragDistance = 0;
    }
    if (activeHandle & AnyShaft) {
        const Math::Vector axis = GetHandleAxis(activeHandle);
        const float distance = GetAxisDistance(axis, delta);
        dragDistance += distance;
        if (!bFirst) {
            // The cast is unchecked, so whatever ForEach visits has to be a Moveable.
            const auto travel = [&](Item3D* pItem) {
                GetTravel(*static_cast<Moveable*>(pItem)->GetParameters(), activeHandle) += distance;
            };
            bAttachment ? travel(this) : ForEach(travel);
        }
        const Math::Matrix move = Translation(GetUnit(axis) * distance);
        bAttachment ? MoveOnTooth(move) : Move(move, Target::ShownMatrix);
    }
    NotifyRedraw();
}

// The mouse angle is measured on a ring that stands still during the drag. On the live axes, which
// follow the item, the ring would turn along with what it measures. The pairs of axes must match
// those in GetRing, or the drawn sector would not lie on its ring.
Ring Moveable::GetGrabbedRing() const
{
    const MoveableParameters& own = *GetParameters();
    switch (activeHandle) {
    case RingB:
        return {GetPivot(), own.ringAxisC, own.ringAxisA};
    case RingC:
        return {GetPivot(), own.ringAxisA, -own.ringAxisB};
    default:
        return {GetPivot(), own.ringAxisC, own.ringAxisB};
    }
}

// Keeps currentAngle within a full turn upwards from startAngle, so that passing 0 makes no jump.
// Grabbed at 350, an event at 10 counts as 370 and returns 20; a next one at 5 counts as 365 and
// returns -5. Going back past the start, to 345, returns 340, which is the same turn as -20.
float Moveable::TrackAngle(float angle, bool bFirst)
{
    if (bFirst) {
        startAngle = currentAngle = angle;
        sweptAngle = 0;
        rotating = true;
        return 0;
    }
    currentAngle = angle < startAngle ? angle + 360 : angle;
    const float turned = currentAngle - startAngle - sweptAngle;
    sweptAngle += turned;
    return turned;
}

float Moveable::DragRotate(const Math::Matrix& toDevice, const float mouse[2], bool bAllowRotation,
                           const float shaftAngles[3], bool bFirst, History::HistorySet* pSet,
                           bool bAttachment)
{
    if (IsLocked())
        return 0;
    if (bFirst) {
        StartManipulation(toDevice, mouse, bAllowRotation);
        MoveableParameters& own = *GetParameters();
        // GetGrabbedRing reads these copies for the rest of the drag, so they are taken just once,
        // at the grab.
        own.ringAxisA = axisA;
        own.ringAxisB = axisB;
        own.ringAxisC = axisC;
        RecordAll(pSet, bAttachment);
    }
    float turned = 0;
    Math::Matrix turn;
    if (activeHandle & AnyRing) {
        const Ring ring = GetGrabbedRing();
        turned = TrackAngle(ring.GetAngle(toDevice, mouse), bFirst);
        turn = ring.GetTurn(turned);
    } else if (activeHandle & AnyShaft) {
        const float angle = activeHandle == ShaftB   ? -shaftAngles[0]
                            : activeHandle == ShaftC ? -shaftAngles[1]
                                                     : shaftAngles[2];
        // A turn about a shaft has no mouse angle to start from, so it is counted from 0. The
        // angles are then summed in currentAngle for the text, and the return value stays 0.
        if (bFirst)
            TrackAngle(0, true);
        currentAngle += angle;
        // C × A gives the turn the same sense as RingB, which runs from C to A, whichever way
        // axisB points.
        const Math::Vector axis = activeHandle == ShaftB ? axisC.Cross(axisA) : GetHandleAxis(activeHandle);
        const Math::Vector& across = activeHandle == ShaftA ? axisC : axisA;
        turn = Ring{GetPivot(), across, axis.Cross(across)}.GetTurn(angle);
    }
    bAttachment ? MoveOnTooth(turn) : Move(turn, Target::ShownMatrix);
    NotifyRedraw();
    return turned;
}

void Moveable::RotateActiveRing(float angle, History::HistorySet* pSet, bool bAttachment)
{
    RecordAll(pSet, bAttachment);
    if (activeHandle & AnyRing) {
        // Uses the axes as they are now, not the copies from the grab, because the angle is given
        // and not measured from the mouse.
        const Math::Matrix turn = GetRing(activeHandle).GetTurn(angle);
        bAttachment ? MoveOnTooth(turn) : Move(turn, Target::ShownMatrix);
    }
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

void Moveable::RotateInViewPlane(const Math::Matrix& toDevice, float angle, bool bRecord,
                                 History::HistorySet* pSet)
{
    if (IsLocked())
        return;
    if (bRecord)
        RecordAll(pSet, false);
    // Changes OwnMatrix, whereas the drags by handles change ShownMatrix.
    Move(GetViewRing(GetPivot(), toDevice).GetTurn(angle), Target::OwnMatrix);
    NotifyRedraw();
}

void Moveable::DragRotateInViewPlane(const Math::Matrix& toDevice, const float mouse[2], bool bFirst,
                                     History::HistorySet* pSet)
{
    if (IsLocked())
        return;
    const Ring ring = GetViewRing(GetPivot(), toDevice);
    // The first event returns 0, so it only sets the start and, as bFirst is passed on as bRecord,
    // records the state. The ring depends on the view and not on the item's axes, so it needs no
    // copy from the grab.
    const float turned = TrackAngle(ring.GetAngle(toDevice, mouse), bFirst);
    RotateInViewPlane(toDevice, turned, bFirst, pSet);
}

void Moveable::DragPivotPoints(const Math::Matrix& toDevice, const float mouse[2], const Math::Vector& delta,
                               bool bFirst)
{
    if (bFirst) {
        StartManipulation(toDevice, mouse, false);
        RecordState(nullptr);
        NotifyChanged();
        moving = true;
        dragDistance = 0;
    }
    const Math::Vector axis = GetHandleAxis(activeHandle);
    const float distance = GetAxisDistance(axis, delta);
    dragDistance += distance;
    const Math::Vector way = GetUnit(axis) * distance;
    Math::Matrix carrier;
    GetCarrierMatrix(carrier);
    // The way is in the document's frame but the pivots may stand in that of the jaw. The product
    // takes a pivot into the document, shifts it there and takes it back. Without a carrier it is
    // the plain shift.
    Math::Matrix move = carrier;
    move.Invert();
    move.Translate(way.x, way.y, way.z);
    move.Multiply(carrier);
    MovePivots(move);
    NotifyAppearanceChanged();
    NotifyRedraw();
}

void Moveable::DragScale(const Math::Vector& delta, bool bRecord, History::HistorySet* pSet, bool bAttachment)
{
    if (IsLocked())
        return;
    const Math::Vector axis = GetHandleAxis(activeHandle);
    // A step of 5 mm along the axis gives 1.25. A step back of 20 mm or more gives 0 or less,
    // which would flatten or mirror the item, and is ignored below.
    const float factor = 1 + GetAxisDistance(axis, delta) / DoublingDistance;
    if (bRecord)
        RecordAll(pSet, bAttachment);
    // The stretch is built once, about this item's pivot, so that all visited items grow from the
    // same centre.
    const auto scale = [&, stretch = GetStretch(GetPivot(), axis, factor)](Item3D* pItem) {
        auto* pVisited = static_cast<Moveable*>(pItem);
        MoveableParameters& own = *pVisited->GetParameters();
        // The second matrix acts in the item's own frame.
        Math::Matrix place;
        if (bAttachment) {
            GetParentMatrix(place);
        } else {
            pVisited->GetCarrierMatrix(place);
            place.Multiply(own.matrix);
        }
        // Solves place × new second = stretch × place × old second, so that the stretch acts in
        // the document's frame while matrix stays untouched.
        Math::Matrix scaled = place;
        scaled.Invert();
        scaled.Multiply(stretch);
        scaled.Multiply(place);
        scaled.Multiply(own.secondMatrix);
        float sizes[3];
        scaled.GetScale(&sizes[0], &sizes[1], &sizes[2]);
        // Each item is judged alone and keeps its old size if any direction leaves the bounds. At
        // size 4, a factor of 1.5 would give 6, so it stays at 4.
        const auto [smallest, largest] = std::ranges::minmax(sizes);
        if (smallest >= SmallestScale && largest <= LargestScale)
            own.secondMatrix = scaled;
    };
    if ((activeHandle & AnyShaft) && factor > 0)
        bAttachment ? scale(this) : ForEach(scale);
    NotifyRedraw();
}

} // namespace Kiru::Geometry
