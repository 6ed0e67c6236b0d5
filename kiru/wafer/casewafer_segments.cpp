/*
 * Turns the measured width points of teeth into geometry for cutting a run of teeth out of the
 * arch. Both methods fetch a tooth's two points in world space, turn them to run the same way
 * along the arch, and only then combine them, since directions and facing ends mean nothing before
 * that. One yields a clip plane for each end of a segment, the other a middle point and direction
 * between two teeth.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/utils/log.h"
#include "kiru/wafer/casewafer.h"

#include <optional>
#include <utility>

namespace Kiru::Wafer
{

namespace
{

using Math::Point;
using Math::Vector;

/// The width points of a tooth in the world, in the order of the arch.
struct Width {
    Point first;
    Point second;

    Vector GetDirection() const { return GetUnit(second - first); }
    Point GetMiddle() const { return (first + second) * 0.5f; }
    /// The marks of a tooth that lies across may run the other way.
    void RunAlong(const Vector& arch)
    {
        // A negative dot means the points run against the arch: with arch (1,0), first (3,0) and
        // second (1,0) it is -2, so they swap. Zero leaves them as they are.
        if (arch.Dot(second - first) < 0)
            std::swap(first, second);
    }
};

// Empty when the slot has no bracket, no measurement points or no tooth object; only the last case
// is logged. Callers must test the result before use.
std::optional<Width> GetWidth(const Geometry::Geometry& document, uint32_t nSlot)
{
    const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(nSlot);
    if (!pBracket || !pBracket->HasToothMeasurementPoints())
        return {};
    const Geometry::GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
    if (!pTooth) {
        Utils::Log("CaseWafer: object of bracket %u not found", nSlot);
        return {};
    }
    Math::Matrix world;
    Width width;
    Brackets::CaseBrackets::GetOrderedToothPoints(pTooth->GetWorldMatrix(world), pBracket, width.first,
                                                  width.second);
    return width;
}

// Adding unit vectors gives both teeth equal weight whatever their widths: (1,0) and (0,1) give
// about (0.71,0.71). Opposed directions would cancel out, so call RunAlong on both first.
Vector GetDirectionBetween(const Width& a, const Width& b)
{
    return GetUnit(a.GetDirection() + b.GetDirection());
}

} // namespace

bool CaseWafer::GetBracketsSegmentClipPlanes(uint32_t nStartSlot, uint32_t nEndSlot,
                                             const Math::Plane& reference, Math::ClipPlane& endPlane,
                                             Math::ClipPlane& startPlane) const
{
    auto start = GetWidth(document_, nStartSlot), end = GetWidth(document_, nEndSlot);
    // Both end teeth are required, and the planes stay untouched on failure; a missing neighbour
    // is tolerated below.
    if (!start || !end)
        return false;
    auto before =
        document_.GetPreviousToothIndexAlongArch(nStartSlot) ? GetWidth(document_, nStartSlot) : std::nullopt;
    auto after =
        document_.GetNextToothIndexAlongArch(nEndSlot) ? GetWidth(document_, nEndSlot) : std::nullopt;
    const Vector toStart = before ? start->GetMiddle() - before->GetMiddle() : Vector();
    const Vector fromEnd = after ? after->GetMiddle() - end->GetMiddle() : Vector();
    // The middles don't change when points swap, so this can be computed before RunAlong. If both
    // slots are the same, the centre term is zero and the neighbours supply the direction.
    const Vector along = toStart + (end->GetMiddle() - start->GetMiddle()) + fromEnd;
    start->RunAlong(along);
    end->RunAlong(along);
    if (before)
        before->RunAlong(toStart);
    if (after)
        after->RunAlong(fromEnd);

    const Vector up = reference.vNormal;
    // With a neighbour, the cut goes halfway between the facing points, e.g. 4 and 5 give 4.5;
    // without one, it goes through the tooth's own outer point.
    const Point first = before ? (before->second + start->first) * 0.5f : start->first;
    const Point last = after ? (end->second + after->first) * 0.5f : end->second;
    const Vector startSide = GetDirectionBetween(before.value_or(*start), *start).Cross(up);
    Vector endSide = GetDirectionBetween(*end, after.value_or(*end)).Cross(up);
    startPlane.SetPoints(first, first - startSide, first - startSide + up);
    // The far end must not lie below the start plane. If it does, the side vector is reversed, and
    // endSide with it, so that the two planes keep their mirrored orientation.
    if (!startPlane.GetPlane().IsNotBelow(last, DBL_EPSILON)) {
        startPlane.SetPoints(first, first + startSide, first + startSide + up);
        endSide = -endSide;
    }
    endPlane.SetPoints(last, last + endSide, last + endSide + up);
    constexpr float HalfGap = 0.25f;
    // Shifted last, so that the side test above works on the unshifted plane.
    startPlane.Offset(HalfGap);
    endPlane.Offset(HalfGap);
    return true;
}

bool CaseWafer::GetBracketsSegmentMiddlePointAndPlane(uint32_t nSlotA, uint32_t nSlotB, Point& middle,
                                                      Vector& direction, bool bFirstFacing) const
{
    auto a = GetWidth(document_, nSlotA), b = GetWidth(document_, nSlotB);
    if (!a || !b) {
        Utils::Log("CaseWafer::GetBracketsSegmentMiddlePointAndPlane brackets not found");
        return false;
    }
    const Vector along = b->GetMiddle() - a->GetMiddle();
    a->RunAlong(along);
    b->RunAlong(along);
    direction = GetDirectionBetween(*a, *b);
    // For a from 0 to 2 and b from 3 to 7, the outer points give 3.5 and the facing points, used
    // when the flag is false, give 2.5.
    middle = (bFirstFacing ? a->first + b->second : a->second + b->first) * 0.5f;
    return true;
}

} // namespace Kiru::Wafer
