/*
 * Turns picked points into world positions, tells which of them are shown or under the mouse,
 * moves them to other objects, and does the geometry of planes, lines and angles. The matrix and
 * the visibility that count for a point are those of the object that FindCarrier gives. The
 * functions keep nothing between calls. Feet on a plane come out right only for a normal of length
 * 1, which IsPlane tests roughly.
 */
#include "kiru/measurements/pickedpoints.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"

#include <algorithm>
#include <numbers>

namespace Kiru::Measurements
{

namespace
{

using Types = Geometry::GeometryObjectTypes;

} // namespace

Geometry::GeometryObject* FindCarrier(const Geometry::Geometry* pDocument, uint32_t code)
{
    if (!pDocument || code == Types::NoObject)
        return nullptr;
    if (Geometry::GeometryObject* pObject = pDocument->GetGeometryObjectOfType(code))
        return pObject;
    return pDocument->GetToothObjectByIndex(pDocument->GetToothSlot(code));
}

Math::Point GetWorldPosition(const Geometry::Geometry* pDocument, const Math::GeometryObjectPoint& point)
{
    const Geometry::GeometryObject* pObject = FindCarrier(pDocument, point.nObjectId);
    Math::Matrix world;
    return pObject ? point.ptPosition * pObject->GetWorldMatrix(world) : point.ptPosition;
}

bool IsShown(const Geometry::Geometry* pDocument, const Math::GeometryObjectPoint& point)
{
    if (!pDocument || point.nObjectId == Types::NoObject)
        return true;
    const Geometry::GeometryObject* pObject = FindCarrier(pDocument, point.nObjectId);
    return pObject && pObject->IsVisible();
}

Math::GeometryObjectPoint GetPointOn(const Geometry::GeometryObject& object,
                                     const Math::GeometryObjectPoint& point)
{
    const auto code = static_cast<uint32_t>(object.typeCode);
    if (point.nObjectId == code)
        return point;
    Math::Matrix world;
    // Out to the world with the old object's matrix, and back in with the inverse of the new
    // one's. If the new object is shifted by 10 along x, a place at x = 12 in the world is stored
    // as 2. The face index belonged to the other object, so it goes back to 0.
    return {GetWorldPosition(object.owner, point) * Inverse(object.GetWorldMatrix(world)), code, 0};
}

bool IsUnderMouse(const Math::Point& place, float x, float y, const Math::Matrix& view)
{
    return Geometry::IsOverPoint({Math::Point(x, y, 0), view}, place);
}

bool IsAnyShown(const Geometry::Geometry* pDocument, std::span<const MeasuredPoint> points)
{
    return std::ranges::any_of(points, [pDocument](const MeasuredPoint& measured) {
        return measured.picked && IsShown(pDocument, measured.point);
    });
}

uint32_t FindUnderMouse(const Geometry::Geometry* pDocument, std::span<const MeasuredPoint> points, float x,
                        float y, const Math::Matrix& view)
{
    // When two points overlap on the screen, the lower index wins.
    for (uint32_t i = 0; i < points.size(); ++i) {
        const auto& [point, bPicked] = points[i];
        if (bPicked && IsShown(pDocument, point) &&
            IsUnderMouse(GetWorldPosition(pDocument, point), x, y, view))
            return i;
    }
    return NoPoint;
}

bool LiesInJaws(const Math::GeometryObjectPoint& point, bool bUpper, bool bLower)
{
    const auto code = static_cast<int>(point.nObjectId);
    return point.nObjectId != Types::NoObject &&
           ((bUpper && Types::IsUpper(code)) || (bLower && Types::IsLower(code)));
}

void RemapObjectId(Math::GeometryObjectPoint& point, uint32_t nLowerJawCode, uint32_t nUpperJawCode)
{
    // Only the code changes and the position stays as stored, so the place is kept only if both
    // objects have the same world matrix.
    if (LiesInJaws(point, true, false))
        point.nObjectId = nUpperJawCode;
    else if (LiesInJaws(point, false, true))
        point.nObjectId = nLowerJawCode;
    point.nFaceIndex = 0;
}

bool IsPlane(const Math::Plane& plane)
{
    // A unit normal gives 1 and an empty one 0, so 0.5 parts them in spite of rounding.
    return plane.vNormal.LengthSquared() > 0.5 && std::isfinite(plane.SignedDistance({}));
}

Math::Point GetFootOnPlane(const Math::Point& p, const Math::Plane& plane)
{
    return p - plane.vNormal * static_cast<float>(plane.SignedDistance(p));
}

Math::Point GetFootOnLine(const Math::Point& p, const Math::Point& a, const Math::Point& b)
{
    // With a at 0 and b at 2 on the x axis, p = (5, 3, 0) has its foot at (5, 0, 0): the line
    // doesn't end at b.
    const Math::Vector along = GetUnit(b - a);
    return a + along * along.Dot(p - a);
}

double ClampedAcos(double x)
{
    return std::acos(std::clamp(x, -1.0, 1.0));
}

float GetAngle(const Math::Vector& u, const Math::Vector& v)
{
    // A vector without length gives the cosine 0, and so the 90 degrees.
    const double cosine = GetUnit(Math::VectorD(u)).Dot(GetUnit(Math::VectorD(v)));
    return static_cast<float>(ClampedAcos(cosine) * 180 / std::numbers::pi);
}

} // namespace Kiru::Measurements
