/*
 * Holds what measurements of all kinds share: their picked points, and how these are changed,
 * undone, announced and read. An edit that can be undone is recorded before it touches the data,
 * since undo needs the state from before. A click runs through AddPoint, which asks FindNextPoint
 * for the place and has TakePoint store it; a kind can replace both. Values and drawing start from
 * the stored points, which GetPosition turns into world positions.
 */
#include "kiru/measurements/measurement.h"

#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/figure.h"
#include "kiru/measurements/kinds/planemeasurements.h"
#include "kiru/measurements/pickeditem.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>

namespace Kiru::Measurements
{

Measurement::Measurement(Geometry::Geometry* pDocument, size_t nPoints, uint32_t nMode, std::wstring name)
    : pOwner(pDocument), nProjectionMode(nMode)
{
    data.name = std::move(name);
    data.points.resize(nPoints);
}

// The copy starts a reference count of its own, as the count belongs to the object and not to its
// contents.
Measurement::Measurement(const Measurement& other)
    : RefCounted(), data(other.data), pOwner(other.pOwner), nProjectionMode(other.nProjectionMode)
{
}

std::wstring Measurement::FormatValue(const wchar_t* unit) const
{
    return StringUtils::NumberToWString(GetValue(), 2) + L" " + unit + L". " + data.name;
}

std::wstring Measurement::GetValueText() const
{
    return FormatValue(L"mm");
}

std::span<PlaneReference> Measurement::GetPlanes()
{
    return {};
}

void Measurement::Record(History::HistorySet* pSet)
{
    using History::Measurements::HistoryCommandMeasurement;
    History::Record(pSet, std::make_unique<HistoryCommandMeasurement>(pSet, pOwner, this));
}

// pOwner is used without a test, as NotifyChanged has already returned when there is none.
void Measurement::NotifyKindOfChange() const
{
    pOwner->ObjectAppearanceChanged();
}

void Measurement::NotifyChanged() const
{
    if (!pOwner)
        return;
    pOwner->ObjectRedraw();
    pOwner->ObjectChanged();
    NotifyKindOfChange();
}

void Measurement::SetName(const std::wstring& name)
{
    Rename(*this, pOwner, name);
}

void Measurement::SetVisible(bool bVisible)
{
    if (Show(*this, bVisible))
        NotifyChanged();
}

void Measurement::Disable(History::HistorySet* pSet)
{
    if (data.disabled)
        return;
    Record(pSet);
    data.disabled = true;
    // Wipes the positions too, whereas ClearPoints only takes away the marks.
    std::ranges::fill(data.points, MeasuredPoint());
    NotifyChanged();
}

// True also without any points, and then AreNoPointsSet is true as well.
bool Measurement::AreAllPointsSet() const
{
    return std::ranges::all_of(data.points, &MeasuredPoint::picked);
}

bool Measurement::AreNoPointsSet() const
{
    return std::ranges::none_of(data.points, &MeasuredPoint::picked);
}

bool Measurement::GetWorldPoint(uint32_t nIndex, Math::Point& out) const
{
    if (!pOwner || !IsPointSet(nIndex))
        return false;
    out = GetPosition(nIndex);
    return true;
}

bool Measurement::GetLocalPoint(uint32_t nIndex, Math::Point& out) const
{
    if (!pOwner || !IsPointSet(nIndex))
        return false;
    out = data.points[nIndex].point.ptPosition;
    return true;
}

void Measurement::GetPoint(Math::GeometryObjectPoint& out, uint32_t nIndex, bool& bSet) const
{
    // A point that ClearPoints has unset still gives its old position, so a caller has to look at
    // bSet.
    out = nIndex < data.points.size() ? data.points[nIndex].point : Math::GeometryObjectPoint();
    bSet = IsPointSet(nIndex);
}

uint32_t Measurement::Pick(float x, float y, const Math::Matrix& view, bool bWithHistory)
{
    if (!pOwner || !data.visible)
        return NoPoint;
    const uint32_t nPoint = FindUnderMouse(pOwner, data.points, x, y, view);
    // Recorded before the drag moves anything; the moves can then go through SetPointNoHistory and
    // are undone together.
    if (nPoint != NoPoint && bWithHistory)
        Record(nullptr);
    return nPoint;
}

void Measurement::SetPoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, bool bWithHistory)
{
    // An index out of range must not leave an undo step in which nothing changed.
    if (bWithHistory && nIndex < data.points.size())
        Record(nullptr);
    SetPointNoHistory(nIndex, point);
}

void Measurement::SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point)
{
    if (nIndex >= data.points.size())
        return;
    data.points[nIndex] = {point, true};
    data.visible = true;
    NotifyChanged();
}

uint32_t Measurement::FindNextPoint() const
{
    // With the marks set, missing, set this gives 1; with all three set it gives 0, and TakePoint
    // then starts over.
    const auto missing = std::ranges::find(data.points, false, &MeasuredPoint::picked);
    return missing == data.points.end() ? 0 : static_cast<uint32_t>(missing - data.points.begin());
}

void Measurement::TakePoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, History::HistorySet&)
{
    // Place 0 is a new beginning: a fourth click on a kind of three points leaves only the new
    // first one picked.
    if (nIndex == 0) {
        for (MeasuredPoint& other : data.points)
            other.picked = false;
    }
    data.points[nIndex] = {point, true};
    data.disabled = false;
}

bool Measurement::AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet)
{
    // Asked before anything is recorded, so a refused point leaves no undo step.
    const uint32_t nIndex = FindNextPoint();
    if (nIndex == NoPoint)
        return false;
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet& set = pSet ? *pSet : *pOwnSet;
    Record(&set);
    TakePoint(nIndex, point, set);
    data.visible = true;
    if (pOwnSet) {
        // The set goes onto the stack only now, since TakePoint is given it too and may add to it.
        // From here on the reference to it must not be used.
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
        NotifyChanged();
    } else if (pOwner) {
        pOwner->ObjectRedraw();
    }
    return true;
}

void Measurement::ClearPoints(History::HistorySet* pSet)
{
    Record(pSet);
    for (MeasuredPoint& point : data.points)
        point.picked = false;
    NotifyChanged();
}

void Measurement::RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet)
{
    RemapPoints(*this, nLowerJawCode, nUpperJawCode, pSet);
}

std::optional<Math::Plane> Measurement::GetProjection(uint32_t nMode) const
{
    const CustomPlane* pPlane = pOwner ? pOwner->GetMeasurements().GetProjectionPlane(nMode) : nullptr;
    Math::Plane plane;
    // A custom plane that exists but has no usable normal counts as none, and the points then stay
    // where they are.
    if (pPlane && IsPlane(pPlane->GetPlane(plane)))
        return plane;
    return {};
}

std::vector<Math::Point> Measurement::GetProjectedPositions(uint32_t nMode) const
{
    const std::optional<Math::Plane> projection = GetProjection(nMode);
    std::vector<Math::Point> places;
    // One position for each point, set or not, so that the indices match those of the data.
    for (size_t i = 0; i < data.points.size(); ++i)
        places.push_back(projection ? GetFootOnPlane(GetPosition(i), *projection) : GetPosition(i));
    return places;
}

bool Measurement::IsDrawn() const
{
    return pOwner && data.visible && IsAnyShown(pOwner, data.points);
}

Figure Measurement::GetChain(uint32_t nMode) const
{
    const std::optional<Math::Plane> projection = GetProjection(nMode);
    Figure figure;
    for (uint32_t i = 0; i < data.points.size(); ++i) {
        if (!IsPointSet(i))
            continue;
        figure.AddPoint(GetPosition(i), projection);
        // False past the last point, so no line begins there. With points 0, 1 and 3 set there are
        // three points and one line, from 0 to 1.
        if (IsPointSet(i + 1))
            figure.AddLine(GetPosition(i), GetPosition(i + 1));
    }
    return figure;
}

} // namespace Kiru::Measurements
