/*
 * Small plane, triangle and box geometry. The triangle functions work with the unnormalised normal
 * from GetAreaNormal and divide by its squared length where a true distance is needed.
 * IsOverTriangle is the shared test: GetNearestPoint uses it to choose between the face and its
 * edges, IsPierced to check the crossing.
 */
#include "kiru/contours/spatial.h"

namespace Kiru::Contours
{

PlaneD MakePlane(const PointD& a, const PointD& b, const PointD& c)
{
    return MakePlane(a, GetAreaNormal({a, b, c}));
}

PlaneD MakePlane(const PointD& through, const VectorD& normal)
{
    PlaneD plane;
    plane.SetFromPointAndNormal(through, Math::GetUnit(normal));
    return plane;
}

PointD GetFoot(const PlaneD& plane, const PointD& p)
{
    return p - plane.vNormal * plane.Evaluate(p);
}

PointD GetCrossing(const PlaneD& plane, const PointD& a, const PointD& b)
{
    PointD crossing;
    plane.IntersectLine(crossing, a, b);
    return crossing;
}

bool IsOverTriangle(const Triangle& t, const PointD& p)
{
    const VectorD normal = GetAreaNormal(t);
    const double fSize = normal.LengthSquared();
    for (size_t i = 0; i < 3; ++i) {
        // Both sides grow with the square of the area, so the tolerance is a share of the triangle
        // and not a fixed length.
        if (GetAreaNormal({t[i], t[(i + 1) % 3], p}).Dot(normal) < -1e-9 * fSize)
            return false;
    }
    // A triangle without area passes every test above as 0 < 0, so it is turned down here.
    return fSize > 0;
}

PointD GetNearestPoint(const Triangle& t, const PointD& p)
{
    if (IsOverTriangle(t, p)) {
        const VectorD normal = GetAreaNormal(t);
        return p - normal * (normal.Dot(p - t[0]) / normal.LengthSquared());
    }
    PointD nearest = t[0];
    for (size_t i = 0; i < 3; ++i) {
        const VectorD edge = t[(i + 1) % 3] - t[i];
        // Would divide by zero. Its corners are still covered by the other edges or by t[0].
        if (edge.LengthSquared() == 0)
            continue;
        const PointD foot = t[i] + edge * std::clamp(edge.Dot(p - t[i]) / edge.LengthSquared(), 0.0, 1.0);
        if ((foot - p).LengthSquared() < (nearest - p).LengthSquared())
            nearest = foot;
    }
    return nearest;
}

bool IsPierced(const Triangle& t, const PointD& a, const PointD& b)
{
    const VectorD normal = GetAreaNormal(t);
    const double fA = normal.Dot(a - t[0]), fB = normal.Dot(b - t[0]);
    // Opposite signs keep fA - fB from being 0. With fA = 3 and fB = -1 the crossing lies 3/4 of
    // the way from a to b.
    return fA * fB < 0 && IsOverTriangle(t, a + (b - a) * (fA / (fA - fB)));
}

Math::BoundingBox GetBox(const Triangle& t)
{
    Math::BoundingBox box;
    box.Set(Math::Point(t[0]));
    box.Extend(Math::Point(t[1]));
    box.Extend(Math::Point(t[2]));
    return box;
}

} // namespace Kiru::Contours
