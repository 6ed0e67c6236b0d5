/*
 * Turns mouse positions into hits on points and lines and into movements in the scene. Hits are
 * tested in device coordinates, after Project has flattened the point. For dragging, the inverse
 * matrix leads back, and MouseRay gives MouseWay its start and its line of sight.
 */
#include "kiru/geometry/mouse/mouseway.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// How near the mouse must be to a point and to a line, in device coordinates.
constexpr float PointSlack = 0.01f;
constexpr float LineSlack = 0.03f;

} // namespace

Math::Point Project(const Math::Point& p, const Math::Matrix& view)
{
    Math::Point device = p * view;
    device.z = 0;
    return device;
}

bool IsOverPoint(const MousePlace& mouse, const Math::Point& p)
{
    return Project(p, mouse.view).Distance(mouse.position) < PointSlack;
}

bool IsOverSegment(const MousePlace& mouse, const Math::Point& from, const Math::Point& to)
{
    const Math::Point a = Project(from, mouse.view);
    const Math::Point b = Project(to, mouse.view);
    const float length = a.Distance(b);
    // The cross product is the length times the distance from the line, so nothing has to be
    // divided: at length 0.5 the limit is 0.015.
    return mouse.position.Distance(a) < length && mouse.position.Distance(b) < length &&
           std::abs((b - a).Cross(mouse.position - a).z) < LineSlack * length;
}

Math::Vector PickAxisHandle(const Math::Point& centre, const Math::Matrix& view, const Math::Point& cursor,
                            float fLength)
{
    for (const Math::Vector& axis : PointHandleAxes) {
        if (IsOverSegment({cursor, view}, centre, centre + axis * fLength))
            return axis;
    }
    return {};
}

MouseRay::MouseRay(const MousePlace& mouse)
{
    const Math::Matrix toScene = Inverse(mouse.view);
    origin = mouse.position * toScene;
    direction = GetUnit((mouse.position + Math::Point(0, 0, 0.5f)) * toScene - origin);
}

bool MouseRay::Cut(const Math::Point& onPlane, const Math::Vector& normal, Math::Point& out) const
{
    constexpr float Flattest = 1e-3f;
    const Math::Vector unit = GetUnit(normal);
    const float tilt = direction.Dot(unit);
    if (std::abs(tilt) < Flattest)
        return false;
    // The distance may be negative, so a plane behind the origin is cut too; out is written on
    // success only.
    out = origin + direction * ((onPlane - origin).Dot(unit) / tilt);
    return true;
}

MouseWay::MouseWay(const Math::Matrix& toDevice, const Math::Point& from, const Math::Point& to)
{
    const MouseRay begin(MousePlace{from, toDevice});
    way = to * Inverse(toDevice) - begin.origin;
    ray = begin.direction;
}

Math::Vector MouseWay::GetAlong(Math::Vector axis) const
{
    // An axis that is nearly seen from its end would run away.
    constexpr float Steepest = 0.05f;
    axis.Normalize();
    // The part of the axis across the line of sight. A point that moves t along the axis shows as
    // t * seen, so the quotient gives t back while seen.Dot(seen) is above Steepest.
    const Math::Vector seen = axis - ray * axis.Dot(ray);
    return axis * (way.Dot(seen) / std::max(seen.Dot(seen), Steepest));
}

} // namespace Kiru::Geometry
