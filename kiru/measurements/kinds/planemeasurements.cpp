/*
 * Measures a point against a custom plane, and two custom planes against each other. Both kinds
 * hold their planes through PlaneReference, whose Refresh copies the present place of a plane into
 * worldPlane while the plane is in the case and otherwise keeps the last copy. Values and drawings
 * therefore refresh first and read worldPlane afterwards.
 */
#include "kiru/measurements/kinds/planemeasurements.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/math/boxcorners.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/figure.h"

#include <GL/gl.h>

namespace Kiru::Measurements
{

bool PlaneReference::IsInCase(const Geometry::Geometry* pDocument) const
{
    return pDocument && pDocument->GetMeasurements().IsCustomPlaneUsed(pPlane);
}

const Math::Plane& PlaneReference::Refresh(const Geometry::Geometry* pDocument) const
{
    if (IsInCase(pDocument)) {
        // Emptied first, so that no earlier place is left over if GetPlane sets nothing. The
        // member is mutable because values are asked of const measurements.
        worldPlane = {};
        pPlane->GetPlane(worldPlane);
    }
    return worldPlane;
}

PointToPlaneMeasurement::PointToPlaneMeasurement(Geometry::Geometry* pDocument, std::wstring name,
                                                 CustomPlane* pPlane)
    : MeasurementKind(pDocument, 1, NoProjection, std::move(name)), plane{pPlane, {}}
{
    // Gives a plane that isn't in the case a place to start from, since Refresh would leave
    // worldPlane empty for it.
    if (pPlane)
        pPlane->GetPlane(plane.worldPlane);
}

void PointToPlaneMeasurement::NotifyKindOfChange() const
{
    pOwner->ObjectTransformChanged();
}

float PointToPlaneMeasurement::GetValue() const
{
    const Math::Plane& world = plane.Refresh(pOwner);
    return IsPointSet(0) && IsPlane(world) ? static_cast<float>(world.Distance(GetPosition(0))) : 0;
}

void PointToPlaneMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    const Math::Plane& world = plane.Refresh(pOwner);
    const Math::Point place = GetPosition(0);
    // Without a plane the foot falls on the point, and the line has no length.
    const Math::Point foot = IsPlane(world) ? GetFootOnPlane(place, world) : place;
    Figure figure;
    figure.AddPoint(place);
    figure.AddLine(place, foot);
    const Pen pen = GetMeasurementPen(bHighlighted);
    figure.DrawTwice(pen);
    // A piece of a plane that isn't drawn shows where the distance ends.
    if (!plane.IsInCase(pOwner) || !plane.pPlane->IsVisible()) {
        pen.Use(Translucent);
        DrawEndPlates(place, foot, false, true, 20);
    }
}

void PlaneToPlaneMeasurement::NotifyKindOfChange() const
{
    pOwner->ObjectTransformChanged();
}

void PlaneToPlaneMeasurement::Disable(History::HistorySet*)
{
    // A repeated call announces nothing. The set isn't used, so this is no undo step.
    if (data.disabled)
        return;
    data.disabled = true;
    NotifyChanged();
}

bool PlaneToPlaneMeasurement::RefreshPlanes() const
{
    // Kept in a variable so that the second plane is refreshed even when the first is missing; a
    // single && of both calls would skip it and leave its old place.
    const bool bFirst = IsPlane(planes[0].Refresh(pOwner));
    return IsPlane(planes[1].Refresh(pOwner)) && bFirst;
}

float PlaneToPlaneMeasurement::GetValue() const
{
    if (!RefreshPlanes())
        return 0;
    const float fAngle = GetAngle(planes[0].worldPlane.vNormal, planes[1].worldPlane.vNormal);
    // A normal may point to either side of its plane, so 130 degrees between the normals means 50
    // between the planes.
    return fAngle > 90 ? 180 - fAngle : fAngle;
}

void PlaneToPlaneMeasurement::Draw(bool bHighlighted) const
{
    // The refresh comes last in the test but before all drawing, which reads worldPlane directly.
    if (!data.visible || !pOwner || !RefreshPlanes())
        return;
    Math::BoundingBox box;
    pOwner->GetBoundingBox(box).Scale(0.5f);
    const Pen pen = GetMeasurementPen(bHighlighted);
    pen.Use(Translucent);
    for (const PlaneReference& reference : planes) {
        // Planes in the case aren't drawn here, whether they are visible or not.
        if (!reference.IsInCase(pOwner))
            DrawQuad(GetPlaneQuad(reference.worldPlane, GetCorners(box)));
    }

    // The two normals, from the middle of the first plane.
    constexpr float Arm = 10;
    constexpr float Chord = 3;
    const Math::Plane& first = planes[0].worldPlane;
    const std::array<Math::Point, 4> quad = GetPlaneQuad(first, GetCorners(box));
    const Math::Point middle = (quad[0] + quad[1] + quad[2] + quad[3]) / 4;
    Math::Vector toSecond = GetFootOnPlane(middle, planes[1].worldPlane) - middle;
    // Planes that are nearly parallel or far apart could give a very long line: 250 is cut to 10,
    // while 80 stays as it is.
    if (toSecond.Length() > 100)
        toSecond = Math::GetUnit(toSecond) * Arm;
    // Turned to the side on which the second plane lies, so that the two arms never enclose more
    // than 90 degrees.
    const Math::Vector offFirst = first.vNormal.Dot(toSecond) >= 0 ? first.vNormal : -first.vNormal;
    Figure marker;
    marker.AddLine(middle, middle + toSecond);
    marker.AddLine(middle, middle + offFirst * Arm);
    // Joins the arms at 3 from the middle, to mark the angle.
    marker.AddLine(middle + Math::GetUnit(toSecond) * Chord, middle + offFirst * Chord);
    marker.DrawTwice(pen);
}

} // namespace Kiru::Measurements
