/*
 * Turns each move of a drag handle into a change of one value, lets the fit refuse it, and takes
 * the bracket along. What must survive from one move to the next, such as the undo step still
 * owed, is kept in drag_, which the first move sets up and FinishDrag clears.
 */
#include "kiru/brackets/toothbracket.h"

#include <algorithm>
#include <utility>

namespace Kiru::Brackets
{

void ToothBracket::GlueToTooth(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen,
                               const Math::Point& previous, const Math::Point& current, bool bFirstMove,
                               bool bFollowMouse)
{
    if (!IsDraggable() || dragHandle == NoHandle || dragHandle == ArmHandle)
        return;
    if (bFirstMove) {
        drag_.bRecordPending = true;
        drag_.bRotating = dragHandle == AngulationHandle && !data.afterMode;
    }
    const bool bArrow = dragHandle == VerticalHandle || dragHandle == MesialDistalHandle;
    const float fWay =
        bArrow ? GetArrowWay(toScreen, previous, current) : TrackRing(pTooth, toScreen, current, bFirstMove);
    if (fWay == 0)
        return;

    // Serves twice: to restore the record when the move is refused, and as the state that the undo
    // step leads back to.
    const BracketData former = data;
    if (dragHandle == AngulationHandle)
        data.SetAngulation(data.GetAngulation() - fWay);
    else if (dragHandle == AxialHandle)
        data.SetValueAroundAxial(data.valueAroundAxial - fWay);
    else if (dragHandle == SagittalHandle)
        data.SetValueAroundSagittal(data.valueAroundSagittal + fWay);
    else if (!data.afterMode)
        MoveAlongArrow(fWay);
    else if (dragHandle == VerticalHandle)
        data.thirdOffset += std::clamp(fWay, -1.0f, 1.0f);
    else
        data.secondOffset += 3 * fWay;

    const bool bTips = dragHandle == AxialHandle || dragHandle == SagittalHandle;
    // Returning here leaves the pending record in place, so a refused first move doesn't use up
    // the undo step.
    if ((data.afterMode || bTips) && !RefitOrRestore(pTooth, former))
        return;
    if (std::exchange(drag_.bRecordPending, false))
        RecordFormerState(former);
    if (!bFollowMouse) {
        PlaceOnTooth(pTooth, true);
        // The torqued points were left behind by this quick placement; the flag makes FinishDrag
        // place the bracket in full.
        drag_.bPlacementPending = true;
    }
    NotifyOwner();
}

void ToothBracket::FinishDrag(Geometry::GeometryObject* pTooth)
{
    // Clears the whole drag state even when nothing is left to place.
    if (std::exchange(drag_, {}).bPlacementPending && IsDraggable())
        PlaceOnTooth(pTooth, false);
}

} // namespace Kiru::Brackets
