/*
 * Measures and draws the distance between two points in the projection mode given at construction.
 * Draw builds on DrawWithoutEndPlates, which callers can also use alone, and adds the plates only
 * to a highlighted, complete measurement when the setting asks for them. The setters differ in
 * what they record and announce, so a caller has to choose by that.
 */
#include "kiru/measurements/kinds/pointtopointmeasurement.h"

#include "kiru/measurements/figure.h"
#include "kiru/settings/applicationsettings.h"

namespace Kiru::Measurements
{

float PointToPointMeasurement::GetValue() const
{
    if (!IsMeasurable())
        return 0;
    const std::vector<Math::Point> ends = GetProjectedPositions(nProjectionMode);
    return ends[0].Distance(ends[1]);
}

void PointToPointMeasurement::DrawWithoutEndPlates(bool bHighlighted) const
{
    if (IsDrawn())
        GetChain(nProjectionMode).DrawTwice(GetMeasurementPen(bHighlighted));
}

void PointToPointMeasurement::Draw(bool bHighlighted) const
{
    DrawWithoutEndPlates(bHighlighted);
    // Asked again because DrawWithoutEndPlates doesn't tell whether it drew.
    if (!bHighlighted || !IsDrawn() || !AreBothPointsSet() ||
        !ApplicationSettings::GetInstance()->DisplayPlanesAtTheEndOfTheMeasurements)
        return;
    GetMeasurementPen(true).Use(Translucent);
    DrawEndPlates(GetPosition(0), GetPosition(1), true, true, 5);
}

void PointToPointMeasurement::SetPoints(const Math::GeometryObjectPoint& first,
                                        const Math::GeometryObjectPoint& second)
{
    // Replaces the whole list, so it also works when the points were cleared before.
    data.points = {{first, true}, {second, true}};
    data.visible = true;
    data.disabled = false;
}

void PointToPointMeasurement::SetObjectIds(uint32_t nFirstCode, uint32_t nSecondCode,
                                           History::HistorySet* pSet)
{
    // Without a set, Record would make an undo step of its own. It comes before the change, to
    // keep the old codes.
    if (pSet)
        Record(pSet);
    data.points[0].point = {data.points[0].point.ptPosition, nFirstCode, 0};
    data.points[1].point = {data.points[1].point.ptPosition, nSecondCode, 0};
}

void PointToPointMeasurement::ResetPoints()
{
    if (data.disabled)
        return;
    // Two unpicked points remain rather than an empty list, so that the indexes 0 and 1 stay
    // valid.
    data.points.assign(2, {});
    NotifyChanged();
}

} // namespace Kiru::Measurements
