/*
 * Keeps a guide line through two points, draws it, measures its tilt against the shown grid planes
 * and finds what lies under the mouse. What editing changes sits in data. AddPoint records that
 * state first, then alters it and has NotifyChanged tell the owner. Drawing and picking share
 * IsDrawn and GetEnds, so the line can be hit along the same stretch that is shown.
 */
#include "kiru/measurements/guideline.h"

#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/figure.h"
#include "kiru/measurements/gridplanes.h"
#include "kiru/measurements/pickeditem.h"

#include <algorithm>

namespace Kiru::Measurements
{

void GuideLine::GetGridAngles(float& xy, float& yz, float& zx) const
{
    xy = yz = zx = 0;
    if (!AreBothPointsSet())
        return;
    const GridPlanes planes = GetShownGridPlanes(pOwner);
    const Math::Vector along = GetPosition(0) - GetPosition(1);
    // Same order as the grid planes, since both are read with one index.
    float* angles[] = {&xy, &yz, &zx};
    for (size_t i = 0; i < planes.size(); ++i) {
        // The angle to a plane is what the angle to its normal lacks of 90, on either side: 120 to
        // the normal gives 30 to the plane. A plane that isn't shown leaves its 0.
        if (planes[i])
            *angles[i] = std::abs(90 - GetAngle(along, planes[i]->vNormal));
    }
}

std::wstring GuideLine::GetText() const
{
    std::array<float, 3> angles;
    GetGridAngles(angles[0], angles[1], angles[2]);
    return data.name + ListGridAngles(GetShownGridPlanes(pOwner), angles);
}

void GuideLine::Record(History::HistorySet* pSet)
{
    using History::Measurements::HistoryCommandGuideLine;
    History::Record(pSet, std::make_unique<HistoryCommandGuideLine>(pSet, pOwner, this));
}

void GuideLine::NotifyChanged() const
{
    if (!pOwner)
        return;
    pOwner->ObjectRedraw();
    pOwner->ObjectChanged();
    pOwner->ObjectTransformChanged();
}

void GuideLine::SetName(const std::wstring& name)
{
    Rename(*this, pOwner, name);
}

void GuideLine::SetVisible(bool bVisible)
{
    if (Show(*this, bVisible))
        NotifyChanged();
}

bool GuideLine::AddPoint(const Math::GeometryObjectPoint& point)
{
    // Has to come before data changes, so that undo gets the old points.
    Record(nullptr);
    // Decided before the second point is cleared. With only the first point picked, the new one
    // becomes the second; with both picked, it becomes the first and the old second is dropped.
    const bool bSecond = data.points[0].picked && !data.points[1].picked;
    data.points[1].picked = false;
    SetPointNoHistory(bSecond ? 1 : 0, point);
    return true;
}

void GuideLine::SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point)
{
    if (nIndex >= data.points.size())
        return;
    data.points[nIndex] = {point, true};
    data.visible = true;
    NotifyChanged();
}

void GuideLine::RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet)
{
    RemapPoints(*this, nLowerJawCode, nUpperJawCode, pSet);
}

bool GuideLine::IsDrawn() const
{
    return pOwner && data.visible && IsAnyShown(pOwner, data.points);
}

std::array<Math::Point, 2> GuideLine::GetEnds() const
{
    constexpr float Beyond = 50;
    // Points at 0 and 10 on an axis give ends at -50 and 60.
    const Math::Vector extension = GetUnit(GetPosition(1) - GetPosition(0)) * Beyond;
    return {GetPosition(0) - extension, GetPosition(1) + extension};
}

uint32_t GuideLine::Pick(float x, float y, const Math::Matrix& view, bool bWithHistory)
{
    if (!IsDrawn())
        return NoPoint;
    const uint32_t nPoint = FindUnderMouse(pOwner, data.points, x, y, view);
    // Recorded before the caller can move the point, because SetPointNoHistory records nothing.
    if (nPoint != NoPoint && bWithHistory)
        Record(nullptr);
    return nPoint;
}

bool GuideLine::PickOnLine(float x, float y, float& depth, const Math::Matrix& view,
                           Math::GeometryObjectPoint& out) const
{
    constexpr float Slack = 0.02f;
    if (!IsDrawn() || !AreBothPointsSet())
        return false;
    const auto [first, second] = GetEnds();
    const Math::Point from = first * view;
    const Math::Vector way = second * view - from;
    const Math::Vector seen(way.x, way.y, 0);
    const Math::Vector toMouse(x - from.x, y - from.y, 0);
    // Not a number for a line that is seen from its end.
    const float t = toMouse.Dot(seen) / seen.Dot(seen);
    // The range is tested in the negated form because comparisons with a NaN are false, so a NaN
    // is turned away here too.
    if (!(t >= 0 && t <= 1) || toMouse.Distance(seen * t) >= Slack)
        return false;
    const Math::Point hit = from + way * t;
    // Smaller is nearer. The caller must pass in a depth to beat; it stays untouched unless the
    // line wins.
    if (depth <= hit.z)
        return false;
    depth = hit.z;
    out = {hit * Inverse(view), Geometry::GeometryObjectTypes::NoObject, 0};
    return true;
}

void GuideLine::Draw() const
{
    if (!IsDrawn())
        return;
    Figure figure;
    if (AreBothPointsSet())
        figure.AddLine(GetEnds()[0], GetEnds()[1]);
    for (size_t i = 0; i < data.points.size(); ++i) {
        if (data.points[i].picked)
            figure.AddPoint(GetPosition(i));
    }
    figure.DrawTwice({{0, 1, 0, 1}, 2});
}

} // namespace Kiru::Measurements
