#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"

#include <cstdint>
#include <span>

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

/// What measurements, planes and guides do alike with the points that are picked for them. A point is kept in
/// the coordinates of its object, so it goes wherever the object goes.
namespace Kiru::Measurements
{

inline constexpr uint32_t NoPoint = 0xFFFFFFFF;

struct MeasuredPoint {
    Math::GeometryObjectPoint point;
    bool picked = false;
};

/// The object of this code. A tooth that isn't cut out yet is a part of its jaw. Null when there is none.
Geometry::GeometryObject* FindCarrier(const Geometry::Geometry* pDocument, uint32_t code);
/// Without a document or an object, the position as it is stored.
Math::Point GetWorldPosition(const Geometry::Geometry* pDocument, const Math::GeometryObjectPoint& point);
/// A point on no object always is; one whose object has gone never.
bool IsShown(const Geometry::Geometry* pDocument, const Math::GeometryObjectPoint& point);
/// The same place, as a point of that object.
Math::GeometryObjectPoint GetPointOn(const Geometry::GeometryObject& object,
                                     const Math::GeometryObjectPoint& point);
/// The view leads from the world to device coordinates.
bool IsUnderMouse(const Math::Point& place, float x, float y, const Math::Matrix& view);

/// These two look only at the points that are picked and shown.
bool IsAnyShown(const Geometry::Geometry* pDocument, std::span<const MeasuredPoint> points);
/// The first one, or NoPoint.
uint32_t FindUnderMouse(const Geometry::Geometry* pDocument, std::span<const MeasuredPoint> points, float x,
                        float y, const Math::Matrix& view);

/// A point on no object lies in neither jaw.
bool LiesInJaws(const Math::GeometryObjectPoint& point, bool bUpper, bool bLower);
/// The point goes over to the object that stands for its jaw now.
void RemapObjectId(Math::GeometryObjectPoint& point, uint32_t nLowerJawCode, uint32_t nUpperJawCode);

/// False for one that was never set, or made from points on a line.
bool IsPlane(const Math::Plane& plane);
Math::Point GetFootOnPlane(const Math::Point& p, const Math::Plane& plane);
/// The line runs through a and b; when they coincide, that is the foot.
Math::Point GetFootOnLine(const Math::Point& p, const Math::Point& a, const Math::Point& b);
/// In radians, also for a cosine that rounding has pushed beyond 1 or -1.
double ClampedAcos(double x);
/// In degrees; 90 when one of them has no length.
float GetAngle(const Math::Vector& u, const Math::Vector& v);

} // namespace Kiru::Measurements
