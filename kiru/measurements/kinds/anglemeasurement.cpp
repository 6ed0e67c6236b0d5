/*
 * Measures the angle at the second of three points, both on the free projection and as it appears
 * on each shown grid plane, and draws it. GetValue and GetValues share GetAngleAtMiddle, so their
 * main results agree. GetText and Draw go through the same grid planes, so each angle listed for a
 * plane has its figure drawn there.
 */
#include "kiru/measurements/kinds/anglemeasurement.h"

#include "kiru/measurements/figure.h"
#include "kiru/measurements/gridplanes.h"

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

float GetAngleAtMiddle(std::span<const Math::Point> places)
{
    // Both arms start at the middle place, so the order of the outer two doesn't matter. At least
    // three places are needed.
    return GetAngle(places[0] - places[1], places[2] - places[1]);
}

// Works on its own copy, so a caller can reuse its places for the next plane.
std::vector<Math::Point> GetFeet(std::vector<Math::Point> places, const Math::Plane& plane)
{
    for (Math::Point& place : places)
        place = GetFootOnPlane(place, plane);
    return places;
}

} // namespace

float AngleMeasurement::GetValue() const
{
    return IsMeasurable() ? GetAngleAtMiddle(GetProjectedPositions(FreeProjection)) : 0;
}

float AngleMeasurement::GetValues(float& xy, float& yz, float& zx) const
{
    xy = yz = zx = 0;
    if (!IsMeasurable())
        return 0;
    // The grid angles are taken from places that already lie on the free projection, if there is
    // one. Arms (1, 0, 1) and (0, 1, 1) enclose 60 degrees in space, but 90 once their z is
    // dropped.
    const std::vector<Math::Point> places = GetProjectedPositions(FreeProjection);
    const GridPlanes planes = GetShownGridPlanes(pOwner);
    float* angles[] = {&xy, &yz, &zx};
    for (size_t i = 0; i < planes.size(); ++i) {
        if (planes[i])
            *angles[i] = GetAngleAtMiddle(GetFeet(places, *planes[i]));
    }
    return GetAngleAtMiddle(places);
}

std::wstring AngleMeasurement::GetText() const
{
    std::array<float, 3> angles;
    GetValues(angles[0], angles[1], angles[2]);
    return GetValueText() + ListGridAngles(GetShownGridPlanes(pOwner), angles);
}

Figure AngleMeasurement::GetFigure(std::span<const Math::Point> places,
                                   const std::optional<Math::Plane>& projection) const
{
    Figure figure;
    for (uint32_t i = 0; i < places.size(); ++i) {
        if (IsPointSet(i))
            figure.AddPoint(places[i], projection);
        // For the last point, i + 1 is past the end of places; IsPointSet has to say no there,
        // before places is read.
        if (IsPointSet(i) && IsPointSet(i + 1))
            figure.AddLine(places[i], places[i + 1]);
    }
    if (AreAllPointsSet()) {
        const Math::Point& vertex = places[1];
        // The mark across the angle stays within the shorter arm and is at most 3 from the vertex:
        // arms of 10 and 2 give 2.
        const float fRadius = std::min({places[0].Distance(vertex), places[2].Distance(vertex), 3.0f});
        figure.AddLine(vertex + Math::GetUnit(places[0] - vertex) * fRadius,
                       vertex + Math::GetUnit(places[2] - vertex) * fRadius);
    }
    return figure;
}

void AngleMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    // The arms are drawn between the points themselves; the free projection is only handed on to
    // AddPoint.
    const std::vector<Math::Point> places = GetProjectedPositions(NoProjection);
    GetFigure(places, GetProjection(FreeProjection)).DrawTwice(GetMeasurementPen(bHighlighted));
    for (const std::optional<Math::Plane>& plane : GetShownGridPlanes(pOwner)) {
        if (plane)
            GetFigure(GetFeet(places, *plane), {}).DrawTwice(GetMeasurementPen(false));
    }
}

} // namespace Kiru::Measurements
