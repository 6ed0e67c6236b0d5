#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/planes.h"

#include <array>
#include <cfloat>
#include <cstdint>

/// The small geometry that contours, cones and cuts share.
namespace Kiru::Contours
{

using Math::PlaneD;
using Math::PointD;
using Math::VectorD;

/// For a vertex or a face.
inline constexpr uint32_t NoIndex = 0xFFFFFFFF;
using Corners = std::array<uint32_t, 3>;
using Triangle = std::array<PointD, 3>;

/// Its normal looks to where the points run clockwise: out of the solid, for the corners of a face.
PlaneD MakePlane(const PointD& a, const PointD& b, const PointD& c);
/// The normal gets the length 1.
PlaneD MakePlane(const PointD& through, const VectorD& normal);
inline bool IsBelow(const PlaneD& plane, const PointD& p)
{
    return !plane.IsNotBelow(p, DBL_EPSILON);
}
inline bool AreSeparated(const PlaneD& plane, const PointD& a, const PointD& b)
{
    return IsBelow(plane, a) != IsBelow(plane, b);
}
PointD GetFoot(const PlaneD& plane, const PointD& p);
PointD GetCrossing(const PlaneD& plane, const PointD& a, const PointD& b);

/// Looks out of the solid and is twice as long as the triangle is large.
inline VectorD GetAreaNormal(const Triangle& t)
{
    return (t[2] - t[0]).Cross(t[1] - t[0]);
}
inline double GetArea(const Triangle& t)
{
    return GetAreaNormal(t).Length() / 2;
}
/// Seen along the triangle's normal, the point lies in it or on its border.
bool IsOverTriangle(const Triangle& t, const PointD& p);
PointD GetNearestPoint(const Triangle& t, const PointD& p);
/// The line from a to b goes through the triangle; touching its plane isn't enough.
bool IsPierced(const Triangle& t, const PointD& a, const PointD& b);
Math::BoundingBox GetBox(const Triangle& t);

struct Ball {
    PointD ptCentre;
    double fRadius = 0;

    bool Contains(const PointD& p) const { return (p - ptCentre).LengthSquared() < fRadius * fRadius; }
    bool Meets(const Math::BoundingBox& box) const
    {
        const PointD low(box.ptMin), high(box.ptMax);
        return Contains({std::clamp(ptCentre.x, low.x, high.x), std::clamp(ptCentre.y, low.y, high.y),
                         std::clamp(ptCentre.z, low.z, high.z)});
    }
};

} // namespace Kiru::Contours
