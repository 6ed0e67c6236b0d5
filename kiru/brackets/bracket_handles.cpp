/*
 * Follows the mouse on a bracket's handles: which one lies under the cursor, and how far a move
 * takes it. PickHandle keeps the hit in dragHandle, and the functions that follow a drag choose
 * their arrow or ring by it. For an arrow, GetArrowWay measures the move and MoveAlongArrow adds
 * it to the stored position. For a ring, TrackRing gives the degrees turned and keeps its state in
 * drag_ from the first move on.
 */
#include "kiru/brackets/bracket.h"
#include "kiru/brackets/bracketdrawing.h"
#include "kiru/brackets/directions.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <algorithm>

namespace Kiru::Brackets
{

namespace
{

using Geometry::Project;
using Math::Point;

constexpr float RingRadius = 5;
// In device coordinates.
constexpr float ArrowSlack = 0.03f;
constexpr float RingSlack = 0.02f;

bool PickSegment(const Math::Matrix& toScreen, const Point& from, const Point& to, const Point& cursor,
                 float fSlack, float* pDepth)
{
    const Point a = Project(from, toScreen), b = Project(to, toScreen);
    const float fLength = a.Distance(b);
    // The cross product over the length is the cursor's distance from the line, and being no
    // farther than the length from either end keeps it between them. A segment seen end on has
    // length 0 and fails the strict comparison, so the division below never meets a zero.
    if (!(std::abs((b - a).Cross(cursor - a).z) < fSlack * fLength) || a.Distance(cursor) > fLength ||
        b.Distance(cursor) > fLength)
        return false;
    if (pDepth)
        *pDepth = ((from + (to - from) * ((cursor - a).Dot(b - a) / (fLength * fLength))) * toScreen).z;
    return true;
}

} // namespace

Point Bracket::Ring::GetPoint(float fDegrees) const
{
    return centre + Turn(v, u, fDegrees);
}

std::optional<Bracket::Ring> Bracket::GetRing(Handle handle) const
{
    const Pose pose = GetPose(data.torquedPoints);
    const Math::Vector up = GetUnit(pose[1] - pose[3]), inward = GetBaseNormal(pose);
    if (!data.IsHandleShown(handle) || inward == Math::Vector())
        return {};
    switch (handle) {
    case SagittalHandle:
        return Ring{pose[1], GetUnit(pose[1] - pose[2]) * RingRadius, inward * RingRadius};
    case AxialHandle:
        return Ring{pose[1], up * RingRadius, inward * -RingRadius};
    case AngulationHandle:
        return Ring{pose[1], up * RingRadius, GetUnit(pose[0] - pose[1]) * RingRadius};
    default:
        break;
    }
    if (handle != ArmHandle || !GetFitOptions().bArticulated)
        return {};
    // It runs through the end of the arm.
    const auto fRadius = static_cast<float>(data.bracketNumber == 0 ? 25 : data.bracketNumber);
    return Ring{pose[1], up * fRadius, GetUnit(pose[0] - pose[1]) * fRadius};
}

Handle Bracket::PickHandle(const Math::Matrix& toScreen, const Point& cursor, float* pDepth)
{
    if (!data.bracketSet || !HasToothMeasurementPoints())
        return NoHandle;
    dragHandle = NoHandle;
    if (section.walk.empty())
        return NoHandle;
    const auto& [anchor, side, edge] = data.guidePoints;
    // Arrows go before rings and the first hit wins, whatever its depth. Each arrow runs from the
    // tip's mirror image about the anchor to the end of its head.
    for (const auto& [handle, tip] : {std::pair(VerticalHandle, edge), {MesialDistalHandle, side}}) {
        if (data.IsHandleShown(handle) &&
            PickSegment(toScreen, anchor * 2.0f - tip, tip + GetUnit(tip - anchor) * ArrowHead, cursor,
                        ArrowSlack, pDepth))
            return dragHandle = handle;
    }
    for (const Handle handle : {AngulationHandle, SagittalHandle, AxialHandle, ArmHandle}) {
        const std::optional<Ring> ring = GetRing(handle);
        // A ring is tried as 36 chords of 10 degrees; without a ring the loop ends at once.
        for (float fAngle = 0; ring && fAngle < 360; fAngle += 10) {
            if (PickSegment(toScreen, ring->GetPoint(fAngle), ring->GetPoint(fAngle + 10), cursor, RingSlack,
                            pDepth))
                return dragHandle = handle;
        }
    }
    return NoHandle;
}

float Bracket::GetDragAngle(const Math::Matrix& toScreen, const Point& centre, Math::Vector a, Math::Vector b,
                            Point& cursor)
{
    a.Normalize();
    b.Normalize();
    const Math::Matrix toScene = Inverse(toScreen);
    // Two depths under the same cursor give the line of sight; where it meets the ring's plane
    // replaces the cursor.
    const Point first = Point(cursor.x, cursor.y, -0.75f) * toScene;
    const Point second = Point(cursor.x, cursor.y, -0.5f) * toScene;
    GetPlane(centre, centre + a, centre + b).IntersectLine(cursor, first, second);
    const Math::Vector way = GetUnit(cursor - centre);
    // Rounding can take the product past 1, where acos has no result. Along b the function returns
    // 90 - 90 = 0, along a 180 - 90 = 90, against b 270 - 90 = 180 and against a 0 - 90 = -90.
    const auto fAngle = static_cast<float>(std::acos(std::clamp(way.Dot(-a), -1.0f, 1.0f)) * 180 / RoughPi);
    return (way.Dot(b) < 0 ? 360 - fAngle : fAngle) - 90;
}

bool Bracket::IsOnWire() const
{
    return pOwner && pOwner->parameters.bBracketFrame && pOwner->IsSegmentationFinished();
}

float Bracket::GetArrowWay(const Math::Matrix& toScreen, const Point& previous, const Point& current) const
{
    const Point& anchor = data.guidePoints[0];
    const Point& tip = data.guidePoints[dragHandle == VerticalHandle ? 2 : 1];
    float fWay = (current - previous).Dot(GetUnit(Project(anchor, toScreen) - Project(tip, toScreen)));
    // Turns the way on screen into one on the tooth: if an arrow 10 long shows as 0.2, a move of
    // 0.01 counts as 0.5. The lower limit keeps an arrow seen end on from dividing by zero.
    if (dragHandle == VerticalHandle)
        fWay *= anchor.Distance(tip) / std::max((anchor * toScreen).Distance(tip * toScreen), 1e-6f);
    if (Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Shift))
        fWay /= 20;
    return IsOnWire() ? -fWay : fWay;
}

void Bracket::MoveAlongArrow(float fWay)
{
    if (dragHandle == VerticalHandle) {
        // One that found no place starts from where its arrows are.
        const bool bReached = data.edgeArcLength > 0 && data.edgeArcLength <= section.fMaxArcLength;
        const float fFrom = bReached ? data.edgeArcLength : section.fMaxArcLength / 2;
        // With a limit of 9 and no length yet, a way of 0.5 gives 4.5 + 0.5 = 5. The setter holds
        // the lower end at 1.
        data.SetEdgeArcLength(std::min(fFrom + fWay, section.fMaxArcLength));
    } else {
        const float fFrom = data.mesialDistalFraction == 0 ? 0.5f : data.mesialDistalFraction;
        data.SetMesialDistalFraction(fFrom + (GetFitOptions().bLingual ? -fWay : fWay));
    }
}

float Bracket::TrackRing(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen, Point cursor,
                         bool bFirstMove)
{
    // On the wire the tooth turns with the drag, so the ring is followed in the world.
    Math::Matrix world;
    if (dragHandle == AngulationHandle && pTooth && pOwner && pOwner->parameters.bBracketFrame)
        pTooth->GetWorldMatrix(world);
    // Taken on the first move only, so that the bracket's own turning doesn't shift the ring that
    // later angles are measured on.
    if (const std::optional<Ring> ring = bFirstMove ? GetRing(dragHandle) : std::nullopt) {
        const Point centre = ring->centre * world;
        drag_.ring = {centre, (ring->centre + ring->u) * world - centre,
                      (ring->centre + ring->v) * world - centre};
    }
    const Ring& ring = drag_.ring;
    const float fAngle = GetDragAngle(Product(toScreen, Inverse(world)), ring.centre, ring.u, ring.v, cursor);
    if (!std::isfinite(fAngle))
        return 0;
    if (bFirstMove)
        drag_.fStartAngle = drag_.fCurrentAngle = fAngle;
    // The angle jumps between 270 and -90, and the remainder takes the short way: from 265 to -85
    // is -350, which becomes 10.
    const float fSwept = std::remainder(fAngle - drag_.fCurrentAngle, 360.0f);
    drag_.fCurrentAngle += fSwept;
    return IsOnWire() && dragHandle != ArmHandle ? -fSwept : fSwept;
}

} // namespace Kiru::Brackets
