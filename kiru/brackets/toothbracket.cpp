/*
 * Changes the picked points and flags of a bracket and makes the changes undoable. A history step
 * takes the data as it stands when the step is made, so recording has to come before the change.
 * The owner is told last, when the data is complete.
 */
#include "kiru/brackets/toothbracket.h"

#include "kiru/brackets/bracketcommand.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/wafer/casewafer.h"

#include <utility>

namespace Kiru::Brackets
{

void ToothBracket::RecordState(History::HistorySet* pSet)
{
    if (pSet)
        RecordStep(pSet);
}

void ToothBracket::RecordStep(History::HistorySet* pSet)
{
    using Command = History::Brackets::HistoryCommandBracketSettings;
    History::Record(pSet, std::make_unique<Command>(pSet, shared_from_this()));
}

void ToothBracket::RecordFormerState(BracketData former)
{
    // The step must see the old data, so that is swapped in while it is made and the changed data
    // is put back afterwards.
    std::swap(data, former);
    RecordStep(nullptr);
    std::swap(data, former);
}

void ToothBracket::NotifyOwner() const
{
    if (!pOwner)
        return;
    pOwner->ObjectRedraw();
    pOwner->ObjectAppearanceChanged();
    pOwner->ObjectChanged();
}

void ToothBracket::AddToothMeasurementPoint(const Math::GeometryObjectPoint& point)
{
    data.SetToothMeasurementPoint(point, data.nextToothMeasurementPoint);
    data.nextToothMeasurementPoint = data.nextToothMeasurementPoint == 0 ? 1 : 0;
}

bool ToothBracket::AddBracketPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet)
{
    RecordStep(pSet);
    data.SetBracketObjectPoint(point, data.nextBracketPoint);
    // On a front tooth the third call brings the counter to 3, which completes the round and
    // starts the next at 0. The result true speaks of the round, not of whether the update worked.
    if (++data.nextBracketPoint < CountBracketPoints())
        return false;
    data.nextBracketPoint = 0;
    UpdateFromBracketPoints();
    return true;
}

bool ToothBracket::UpdateFromBracketPoints()
{
    return IsFrontTooth() ? data.UpdateFromThreeBracketPoints() : data.UpdateFromFourBracketPoints();
}

void ToothBracket::ResetBracketPoints()
{
    RecordStep(nullptr);
    for (uint32_t i = 0; i < 4; ++i)
        data.ClearBracketObjectPoint({}, i);
    data.UpdateFromFourBracketPoints();
    data.nextBracketPoint = 0;
}

void ToothBracket::SetAccepted(bool bAccepted, History::HistorySet* pSet)
{
    auto pOwnSet = std::make_unique<History::HistorySet>();
    // The bracket's step and the removal of the wafer go into one set, so that a single undo takes
    // back both.
    History::HistorySet& set = pSet ? *pSet : *pOwnSet;
    RecordStep(&set);
    if (std::exchange(data.accepted, bAccepted) != bAccepted && pOwner)
        pOwner->GetWafer().RemoveWafer(!IsLowerJaw(), set);
    data.UpdateHandles();
    if (pSet)
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    if (!pOwner)
        return;
    pOwner->ObjectTransformChanged();
    NotifyOwner();
}

void ToothBracket::SetBracketSet(bool bSet, History::HistorySet* pSet, bool bPush)
{
    // With neither a set nor bPush the flag changes silently, leaving no undo step.
    if (pSet || bPush)
        RecordStep(pSet);
    data.bracketSet = bSet;
    if (bPush)
        NotifyOwner();
}

} // namespace Kiru::Brackets
