/*
 * Measures how far one point lies from a line, which is either another measurement of the case or
 * goes through two points of its own. Both kinds drop a foot on the line and draw the way to it.
 * The first looks its line up by nReferenceId each time it is asked, so it follows that line and
 * gives 0 while the line can't be found or lacks a point.
 */
#include "kiru/measurements/kinds/linemeasurements.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/figure.h"
#include "kiru/settings/applicationsettings.h"

namespace Kiru::Measurements
{

void PointToPTPMeasurement::NotifyKindOfChange() const
{
    pOwner->ObjectTransformChanged();
}

std::optional<Math::Point> PointToPTPMeasurement::GetFoot() const
{
    // Found, not made: this is asked while the standard measurements are gone through.
    const PointToPointMeasurement* pLine =
        IsMeasurable() ? pOwner->GetMeasurements().FindDistance(nReferenceId) : nullptr;
    Math::Point a, b;
    if (!pLine || !pLine->GetWorldPoint(0, a) || !pLine->GetWorldPoint(1, b))
        return {};
    return GetFootOnLine(GetPosition(0), a, b);
}

float PointToPTPMeasurement::GetValue() const
{
    const std::optional<Math::Point> foot = GetFoot();
    if (!foot)
        return 0;
    const Math::Vector way = GetPosition(0) - *foot;
    // The foot is found in space, but the height is left out of the length: a way of (3, 4, 12)
    // counts as 5, not 13.
    return std::hypot(way.x, way.y);
}

void PointToPTPMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    const Pen pen = GetMeasurementPen(bHighlighted);
    GetChain(NoProjection).DrawTwice(pen);
    const std::optional<Math::Point> foot = GetFoot();
    if (!foot)
        return;
    const Math::Point place = GetPosition(0);
    // Straight above or below the foot, at the height of the point. The side from the point to
    // here is therefore as long as the value, and the third side shows the height left out.
    const Math::Point level(foot->x, foot->y, place.z);
    Figure triangle;
    triangle.AddLine(place, *foot);
    triangle.AddLine(place, level);
    triangle.AddLine(*foot, level);
    // Figure::Draw is given no pen, so the pen has to be put to use before it.
    pen.Use(1);
    triangle.Draw();
}

uint32_t PointToLineMeasurement::FindNextPoint() const
{
    // No point is asked for when only the second is missing; all other cases are left to the base.
    return IsPointSet(0) && !IsPointSet(1) && IsPointSet(2) ? NoPoint : Measurement::FindNextPoint();
}

float PointToLineMeasurement::GetValue() const
{
    // GetFoot reads all three points, so it may only be asked once they are there.
    return IsMeasurable() ? GetPosition(2).Distance(GetFoot()) : 0;
}

void PointToLineMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    Figure figure;
    // An unfinished measurement shows what it has: single points first, then the line, and the way
    // to the foot once all are set.
    for (uint32_t i = 0; i < data.points.size(); ++i) {
        if (IsPointSet(i))
            figure.AddPoint(GetPosition(i));
    }
    if (IsPointSet(0) && IsPointSet(1))
        figure.AddLine(GetPosition(0), GetPosition(1));
    if (AreAllPointsSet()) {
        figure.AddLine(GetPosition(2), GetFoot());
        figure.AddPoint(GetFoot());
    }
    const Pen pen = GetMeasurementPen(bHighlighted);
    figure.DrawTwice(pen);
    if (bHighlighted && AreAllPointsSet() &&
        ApplicationSettings::GetInstance()->DisplayPlanesAtTheEndOfTheMeasurements) {
        pen.Use(Translucent);
        DrawEndPlates(GetPosition(0), GetPosition(1), true, true, 5);
    }
}

} // namespace Kiru::Measurements
