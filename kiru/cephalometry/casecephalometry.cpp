/*
 * Turns mouse actions on the X-ray of a case into edits of its tracing. FindDrag and RightClick
 * both fetch the tracing of the current picture and cut the mouse ray with the plane x = 0; a
 * place beside the picture starts nothing. A drag carries a change function, which it calls on its
 * moves with the places before and now, while a right click edits at once by the chosen tool. The
 * tracing records its own undo steps, except that PlaceLandmark gathers two changes into one.
 */
#include "kiru/cephalometry/casecephalometry.h"

#include "kiru/cephalometry/cephalometry.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <algorithm>
#include <numbers>

namespace Kiru::Cephalometry
{

using Geometry::MousePlace;
using Math::Point;

namespace
{

constexpr float PickReach = 1;
constexpr float RemovalReach = 0.5f;

bool CutPicturePlane(const MousePlace& mouse, Point& out)
{
    if (!Geometry::MouseRay(mouse).Cut({}, {1, 0, 0}, out))
        return false;
    // The cut can leave a small rounding error in x, but points of a tracing must lie exactly in
    // the plane.
    out.x = 0;
    return true;
}

/// Something of a tracing that follows the mouse in the plane of the picture.
class TracingDrag : public Geometry::MouseDrag
{
public:
    using Change = std::function<void(Cephalometry&, const Point& from, const Point& to, bool bRecord)>;

    // Sharing ownership keeps the tracing alive until the drag ends, even if its picture goes. The
    // tracing must be held by a shared pointer already, or shared_from_this throws.
    TracingDrag(CaseCephalometry& part, Cephalometry& tracing, Change change)
        : part_(part), pTracing_(tracing.shared_from_this()), change_(std::move(change))
    {
    }

    void Move(const MousePlace& mouse, const Point& from, bool bNewStep) override
    {
        Point before, now;
        // Both places are cut with the present view, so a change of view adds no movement of its
        // own. If either ray misses the plane, this move is dropped.
        if (CutPicturePlane({from, mouse.view}, before) && CutPicturePlane(mouse, now))
            change_(*pTracing_, before, now, bNewStep);
    }
    void Release() override { part_.EndCephalometryContourEdit(); }

private:
    CaseCephalometry& part_;
    std::shared_ptr<Cephalometry> pTracing_;
    Change change_;
};

/// The landmark, contour point or end of a help line at this place; empty for none.
TracingDrag::Change FindPointDrag(const Cephalometry& traced, const MousePlace& mouse, const Point& place)
{
    // The first landmark within reach wins, not the nearest. Landmarks go before contour points,
    // and those before the ends of help lines, whichever is closer. Constructed landmarks and
    // those resting on the model can't be dragged here.
    for (int32_t i = 0; i < std::ssize(traced.points); ++i) {
        const CephalometryPoint& point = traced.points[i];
        if (point.bVisible && point.bPlaced && point.nConstruction == CephalometryPoint::ByUser &&
            !(point.bOnModel && point.modelPoint) &&
            (place.IsNear(point.position, Cephalometry::PointRadius) || IsOverPoint(mouse, point.position)))
            return [i](Cephalometry& tracing, const Point&, const Point& to, bool bRecord) {
                tracing.SetPointPosition(i, to, nullptr, bRecord);
            };
    }
    int32_t nList = 0, nPoint = 0;
    // The indices found are copied into the function, and the tracing checks them again on each
    // move.
    if (traced.FindNearestSoftTissuePoint(place, PickReach, nList, nPoint))
        return [=](Cephalometry& tracing, const Point&, const Point& to, bool bRecord) {
            tracing.MoveSoftTissuePoint(to, nList, nPoint, bRecord);
        };
    if (traced.FindNearestHelpLinePoint(place, PickReach, nList, nPoint))
        return [=](Cephalometry& tracing, const Point&, const Point& to, bool bRecord) {
            tracing.MoveHelpLinePoint(to, nList, nPoint, bRecord);
        };
    return {};
}

void MoveContour(Cephalometry& tracing, const Point& from, const Point& to, bool bRecord)
{
    Math::Matrix move;
    // The shift is added to what the contour's matrix already holds, so the two places must span
    // one step of the mouse and not the whole drag.
    move.Translate(0, to.y - from.y, to.z - from.z);
    tracing.TransformCurrentSoftTissue(move, SoftTissueContour::Moving, bRecord);
}

void TurnContour(Cephalometry& tracing, const Point& from, const Point& to, bool bRecord)
{
    if (!tracing.HasCurrentSoftTissue())
        return;
    const Point centre = tracing.softTissues[tracing.flags.nCurrentSoftTissue].centre;
    const Math::Vector a = from - centre, b = to - centre;
    // In the plane x = 0 the cross product has only an x component, so atan2 gives the signed
    // angle, whatever the distance of the mouse from the centre. From (0, 1, 0) to (0, 0, 1)
    // around the origin it is atan2(1, 0), which is 90 degrees.
    const float fDegrees = std::atan2(a.Cross(b).x, a.Dot(b)) * 180 / std::numbers::pi_v<float>;
    tracing.TransformCurrentSoftTissue(GetTurnAround(centre, fDegrees), SoftTissueContour::Turning, bRecord);
}

void PlaceLandmark(Cephalometry& tracing, const Point& point)
{
    const int32_t nIndex = tracing.GetCurrentPointIndex();
    if (nIndex < 0 || nIndex >= std::ssize(tracing.points))
        return;
    // One set for both calls, so that a single undo takes back the landmark and the step to the
    // next. GoToNextPoint goes on from the current index and must come second.
    auto pSet = std::make_unique<History::HistorySet>();
    tracing.SetPointPosition(nIndex, point, pSet.get(), true);
    tracing.GoToNextPoint(pSet.get(), true);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

} // namespace

Cephalometry* CaseCephalometry::GetCurrentXRayTracing() const
{
    const Images::InternalImage* pXRay = document_.GetPictures().GetCurrentXRay();
    if (!pXRay || !pXRay->pCephalometry)
        return nullptr;
    // Undo commands are built with this pointer too, so it must be set before any edit.
    pXRay->pCephalometry->pGeometry = &document_;
    return pXRay->pCephalometry.get();
}

void CaseCephalometry::EndCephalometryContourEdit()
{
    if (Cephalometry* pTracing = GetCurrentXRayTracing())
        pTracing->ClearSoftTissueState();
}

void CaseCephalometry::OGLDraw(const Geometry::JawMotionTransform&)
{
    if (const Cephalometry* pTracing = document_.bXRayShown ? GetCurrentXRayTracing() : nullptr)
        pTracing->Draw({}, false, true, true, true);
}

bool CaseCephalometry::PickPicture(const MousePlace& mouse, Point& out) const
{
    std::array<Point, 4> corners;
    if (!document_.GetPictures().GetXRayCorners(corners) || !CutPicturePlane(mouse, out))
        return false;
    // Projects the place on a side that starts at corners[0]. Comparing with the square of the
    // side saves a division: a side of 200 allows 0 to 40000, and its middle gives 20000. This
    // needs a rectangle in which corners 1 and 2 are the neighbours of corner 0. A place outside
    // has still been written to out.
    const auto isWithin = [&](const Math::Vector& side) {
        const float fAlong = side.Dot(out - corners[0]);
        return fAlong >= 0 && fAlong <= side.Dot(side);
    };
    return isWithin(corners[1] - corners[0]) && isWithin(corners[2] - corners[0]);
}

std::unique_ptr<Geometry::MouseDrag> CaseCephalometry::ImageContourHitTest(Cephalometry& tracing,
                                                                           const Point& point)
{
    if (!document_.IsPictureTool() || !tracing.HasCurrentSoftTissue())
        return nullptr;
    // The ring is hit between 6 and 8 from the centre, the middle within 1, so the two can't be
    // confused, and the space between them hits nothing.
    if (tracing.IsOnCurrentSoftTissueRing(point))
        return std::make_unique<TracingDrag>(*this, tracing, TurnContour);
    if (point.IsNear(tracing.softTissues[tracing.flags.nCurrentSoftTissue].centre, PickReach))
        return std::make_unique<TracingDrag>(*this, tracing, MoveContour);
    return nullptr;
}

std::unique_ptr<Geometry::MouseDrag> CaseCephalometry::FindDrag(Geometry::DragRank rank,
                                                                const MousePlace& mouse)
{
    Cephalometry* pTracing = document_.bXRayShown ? GetCurrentXRayTracing() : nullptr;
    Point point;
    // The manipulator rank gets the ring and middle of the current contour, the other ranks get
    // points, and EditPoint gets nothing.
    if (rank == Geometry::DragRank::EditPoint || !pTracing || !PickPicture(mouse, point))
        return nullptr;
    if (rank == Geometry::DragRank::Manipulator)
        return ImageContourHitTest(*pTracing, point);
    TracingDrag::Change change = FindPointDrag(*pTracing, mouse, point);
    return change ? std::make_unique<TracingDrag>(*this, *pTracing, std::move(change)) : nullptr;
}

bool CaseCephalometry::RightClick(const MousePlace& mouse)
{
    const uint32_t nTool = document_.parameters.nTool;
    // This range relies on the four tools having consecutive numbers, with these two at its ends.
    Cephalometry* pTracing =
        nTool >= HelpLineTool && nTool <= LandmarkTool ? GetCurrentXRayTracing() : nullptr;
    Point point;
    if (!pTracing || !PickPicture(mouse, point))
        return false;
    const bool bControl = Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Control);
    int32_t nContour = 0, nPoint = 0;
    if (nTool == HelpLineTool)
        pTracing->AddHelpLinePoint(point);
    else if (nTool == LandmarkTool)
        PlaceLandmark(*pTracing, point);
    else if (nTool == RemoveSoftTissueTool)
        pTracing->RemoveSoftTissue(point, RemovalReach, bControl);
    else if (!bSelectingContour)
        pTracing->AddSoftTissuePoint(point, bControl);
    else if (pTracing->FindNearestSoftTissuePoint(point, PickReach, nContour, nPoint))
        pTracing->SetCurrentSoftTissue(nContour);
    // The click counts as used even if the tool found nothing to change.
    return true;
}

} // namespace Kiru::Cephalometry
