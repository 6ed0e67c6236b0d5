/*
 * Measures the distance between two points along one fixed axis, after a first point has set up
 * the cut and the view for picking them. TakePoint does that setup and leaves storing the point to
 * the base. GetValue and Draw use only the second and third points for the distance, and both rely
 * on axis_ having length 1.
 */
#include "kiru/measurements/kinds/overlapmeasurements.h"

#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/showmiddle.h"
#include "kiru/measurements/figure.h"

#include <GL/gl.h>

namespace Kiru::Measurements
{

void OverlapMeasurement::NotifyKindOfChange() const
{
    pOwner->ObjectTransformChanged();
}

float OverlapMeasurement::GetValue() const
{
    // Only the part along the axis counts, without its sign: with axis (0, 0, 1), a difference of
    // (4, 1, -2.5) gives 2.5.
    return IsMeasurable() ? std::abs(axis_.Dot(GetPosition(2) - GetPosition(1))) : 0;
}

void OverlapMeasurement::TakePoint(uint32_t nIndex, const Math::GeometryObjectPoint& point,
                                   History::HistorySet& set)
{
    if (nIndex == 0 && pOwner) {
        const Math::Point place = GetWorldPosition(pOwner, point);
        // The three places span a plane across the world's x axis, through the picked point. The
        // cut, the view and the point all get the same set, so that they belong to one undo step.
        pOwner->GetSections().SectionByThreePoints(place, place + Math::Vector(0, 1, 0),
                                                   place + Math::Vector(0, 0, 1), &set);
        constexpr float Profile[] = {90, 180, -90};
        Geometry::ShowMiddle(*pOwner, Profile, 0.6f, &set);
    }
    Measurement::TakePoint(nIndex, point, set);
}

void OverlapMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    Figure figure;
    for (uint32_t i = 0; i < data.points.size(); ++i) {
        if (IsPointSet(i))
            figure.AddPoint(GetPosition(i));
    }
    const Math::Point level = GetPosition(1);
    if (IsPointSet(1) && IsPointSet(2)) {
        const Math::Point edge = GetPosition(2);
        // Takes away the edge's part along the axis, which leaves it level with the second point:
        // for the z axis, an edge at height 5 and a level of 2 give a foot at 2.
        const Math::Point foot = edge - axis_ * axis_.Dot(edge - level);
        figure.AddLine(edge, foot);
        figure.AddPoint(foot);
    }
    GetMeasurementPen(bHighlighted).Use(Translucent);
    // Lets the figure show through the models. The test is switched on again before the end plates
    // are drawn.
    glDisable(GL_DEPTH_TEST);
    figure.Draw();
    glEnable(GL_DEPTH_TEST);
    if (bHighlighted && IsPointSet(1))
        DrawEndPlates(level + axis_, level, false, true, 20);
}

} // namespace Kiru::Measurements
