/*
 * Builds planes from points, normals or coefficients, tells on which side and how far away a point
 * lies, and finds where lines meet planes or each other. The templates at the top do the
 * arithmetic in double for both Plane and PlaneD; results for Plane are narrowed to float at the
 * end. Distances divide by the length of (a, b, c), so they hold for planes whose coefficients
 * aren't of unit length, while Evaluate gives the raw value, scaled by that length.
 */
#include "kiru/math/planes.h"

#include <algorithm>

namespace Kiru::Math
{

namespace
{

/// How far along a line that never meets the plane its "intersection" lies, in lengths of the segment: far
/// away, but finite.
constexpr double FarAway = 100000.0;

template <typename AnyPlane>
VectorD Coefficients(const AnyPlane& plane)
{
    return {plane.a, plane.b, plane.c};
}

// Chooses d so that the given point evaluates to 0: n = (0, 0, 2) through (0, 0, 3) gives d = -6.
template <typename AnyPlane>
void SetCoefficients(AnyPlane& plane, const VectorD& n, const PointD& through)
{
    plane.a = n.x;
    plane.b = n.y;
    plane.c = n.z;
    plane.d = -n.Dot(through);
}

// The later corner comes first in the product, which turns the normal against the right-hand rule:
// (0, 0, 0), (1, 0, 0), (0, 1, 0) give (0, 0, -1).
VectorD ClockwiseNormal(const PointD& p1, const PointD& p2, const PointD& p3)
{
    return (p3 - p1).Cross(p2 - p1);
}

/// Gives (a, b, c) unit length. Points on one line make every coefficient NaN, and then every point is On.
void ScaleToUnitNormal(Plane& plane)
{
    plane.vNormal = Vector(Coefficients(plane));
    // The factor is rounded to float, so (a, b, c) has unit length only to about float precision.
    // For a zero normal it is infinite, and 0 times infinity is NaN.
    const double scale = static_cast<float>(1.0 / plane.vNormal.Length());
    plane.vNormal.Normalize();
    plane.a *= scale;
    plane.b *= scale;
    plane.c *= scale;
    plane.d *= scale;
}

template <typename AnyPlane>
double EvaluateAt(const AnyPlane& plane, const PointD& p)
{
    return Coefficients(plane).Dot(p) + plane.d;
}

template <typename AnyPlane>
double DistanceAt(const AnyPlane& plane, const PointD& p)
{
    return EvaluateAt(plane, p) / Coefficients(plane).Length();
}

// A distance of exactly eps, on either side, is still On. NaN fails both comparisons and ends
// there too.
PlaneSide SideOf(double distance, double eps)
{
    if (-eps > distance)
        return Below;
    return distance > eps ? Above : On;
}

template <typename AnyPlane>
PointD MeetLine(const AnyPlane& plane, const PointD& p, const PointD& q)
{
    const VectorD along = p - q;
    const double slope = Coefficients(plane).Dot(along);
    const double rest = -EvaluateAt(plane, q);
    // A point q + along * k lies in the plane when slope * k = rest. For the plane z = 0 with c =
    // 1, p at z = 3 and q at z = -1, slope is 4 and rest is 1, so k = 0.25 and z = -1 + 4 * 0.25 =
    // 0.
    if (std::abs(slope) > DBL_EPSILON)
        return q + along * (rest / slope);
    // With q below the plane the point lies far off in the direction of p, otherwise in the
    // opposite one.
    return q + along * (rest > 0 ? FarAway : -FarAway);
}

Point MeetLineExact(const Plane& plane, const PointD& p, const PointD& q)
{
    const VectorD along = p - q;
    const double slope = Coefficients(plane).Dot(along);
    const double rest = -EvaluateAt(plane, q);
    // With a slope of exactly 0 there is nothing to divide by and rest itself is the factor, so a
    // line within the plane gives q.
    return Point(q + along * (slope != 0.0 ? rest / slope : rest));
}

} // namespace

void Plane::SetFromPoints(const Point& p1, const Point& p2, const Point& p3)
{
    SetCoefficients(*this, ClockwiseNormal(p1, p2, p3), p1);
    ptOrigin = p1;
    ScaleToUnitNormal(*this);
}

// The length that (a, b, c) keeps is twice the area of the triangle, and Evaluate is larger than
// the distance by that factor. Only vNormal is made unit length.
void Plane::SetFromPointsUnnormalized(const Point& p1, const Point& p2, const Point& p3)
{
    SetCoefficients(*this, ClockwiseNormal(p1, p2, p3), p1);
    vNormal = Vector(Coefficients(*this));
    vNormal.Normalize();
}

void Plane::SetFromPointAndNormal(const Point& p, const Vector& n)
{
    SetCoefficients(*this, n, p);
    ptOrigin = p;
    ScaleToUnitNormal(*this);
}

// Takes the coefficients unscaled and leaves ptOrigin as it was.
void Plane::Set(double nA, double nB, double nC, double nD)
{
    a = nA;
    b = nB;
    c = nC;
    d = nD;
    vNormal = Vector(Coefficients(*this));
    vNormal.Normalize();
}

double Plane::Evaluate(const Point& p) const
{
    return EvaluateAt(*this, p);
}

double Plane::SignedDistance(const Point& p) const
{
    return DistanceAt(*this, p);
}

double Plane::Distance(const Point& p) const
{
    return std::abs(DistanceAt(*this, p));
}

PlaneSide Plane::GetSide(const Point& p, double eps) const
{
    return SideOf(DistanceAt(*this, p), eps);
}

bool Plane::IsNotBelow(const Point& p, double eps) const
{
    return GetSide(p, eps) != Below;
}

void Plane::IntersectLine(Point& out, const Point& p, const Point& q) const
{
    out = Point(MeetLine(*this, p, q));
}

void Plane::ProjectPoint(Point& out, const Point& p) const
{
    // The second point only gives the line its direction, along the normal, so the meeting point
    // is the foot of the perpendicular from p.
    out = Point(MeetLine(*this, p, PointD(p) + vNormal));
}

void Plane::IntersectLineExact(float out[4], const Point& p, const Point& q) const
{
    const Point meeting = MeetLineExact(*this, p, q);
    out[0] = meeting.x;
    out[1] = meeting.y;
    out[2] = meeting.z;
    out[3] = 1.0f;
}

double Plane::SignedDistanceByProjection(const Point& p) const
{
    // The foot is rounded to float before the distance is taken, so the result can differ slightly
    // from SignedDistance. A length has no sign; Evaluate supplies it.
    const double distance = p.Distance(MeetLineExact(*this, p, PointD(p) + vNormal));
    return Evaluate(p) > -DBL_EPSILON ? distance : -distance;
}

bool Plane::IsNotBelowByProjection(const Point& p, double eps) const
{
    return SignedDistanceByProjection(p) >= -eps;
}

void PlaneD::SetFromPoints(const PointD& p1, const PointD& p2, const PointD& p3)
{
    SetFromPointAndNormal(p1, ClockwiseNormal(p1, p2, p3));
}

// Unlike Plane, keeps the length of n in (a, b, c): with p = (0, 0, 3) and n = (0, 0, 2), a point
// at z = 5 evaluates to 4, but its Distance is 2.
void PlaneD::SetFromPointAndNormal(const PointD& p, const VectorD& n)
{
    SetCoefficients(*this, n, p);
    vNormal = n;
    vNormal.Normalize();
}

double PlaneD::Evaluate(const PointD& p) const
{
    return EvaluateAt(*this, p);
}

double PlaneD::Distance(const PointD& p) const
{
    return std::abs(DistanceAt(*this, p));
}

PlaneSide PlaneD::GetSide(const PointD& p, double eps) const
{
    return SideOf(DistanceAt(*this, p), eps);
}

bool PlaneD::IsNotBelow(const PointD& p, double eps) const
{
    return GetSide(p, eps) != Below;
}

bool PlaneD::IsOn(const PointD& p, double eps) const
{
    return GetSide(p, eps) == On;
}

void PlaneD::IntersectLine(PointD& out, const PointD& p, const PointD& q) const
{
    out = MeetLine(*this, p, q);
}

void PlaneD::ProjectPoint(PointD& out, const PointD& p) const
{
    out = MeetLine(*this, p, p + vNormal);
}

// Parameters along the line count from b: 0 is b and 1 is a.
void LineD::SetFromPoints(const PointD& a, const PointD& b)
{
    ptOrigin = b;
    vDirection = a - b;
}

double LineD::Distance(const PointD& p) const
{
    // The cross product is the area of a parallelogram on the direction; divided by that base it
    // leaves the height. A line made from two equal points gives NaN.
    return vDirection.Cross(p - ptOrigin).Length() / vDirection.Length();
}

bool LineD::ClosestPoints(const LineD& other, PointD& c1, PointD& c2, double& s, double& t) const
{
    const VectorD& u = vDirection;
    const VectorD& v = other.vDirection;
    const double uu = u.Dot(u);
    const double uv = u.Dot(v);
    const double vv = v.Dot(v);
    // This is the squared length of u × v, so it vanishes for parallel lines and also when either
    // direction is zero.
    const double denominator = vv * uu - uv * uv;
    if (std::abs(denominator) <= FLT_EPSILON)
        return false;

    const VectorD w = ptOrigin - other.ptOrigin;
    const double uw = u.Dot(w);
    const double vw = v.Dot(w);
    // For the x axis with u = (1, 0, 0) from the origin, and v = (0, 1, 0) from (2, -3, 5), uw is
    // -2 and vw is 3. Then s = 2 and t = 3, giving the points (2, 0, 0) and (2, 0, 5).
    s = (vw * uv - uw * vv) / denominator;
    t = (vw * uu - uw * uv) / denominator;
    c1 = ptOrigin + u * s;
    c2 = other.ptOrigin + v * t;
    return true;
}

int LineD::Intersect(const LineD& other, PointD& m, double& s, double& t, double tolerance) const
{
    // Cleared first, so m is the origin unless the result is 2. The parameters s and t are also
    // set when the result is 1, but not when it is 0.
    m = PointD();
    PointD c1;
    PointD c2;
    if (!ClosestPoints(other, c1, c2, s, t))
        return 0;
    if (c1.Distance(c2) >= tolerance)
        return 1;
    m = (c1 + c2) * 0.5;
    return 2;
}

// Heron's formula: sides 3, 4 and 5 give s = 6, a product of 36 and an area of 6.
float TriangleArea(const Point& p1, const Point& p2, const Point& p3)
{
    const float a = p1.Distance(p2);
    const float b = p2.Distance(p3);
    const float c = p3.Distance(p1);
    const float s = (b + a + c) * 0.5f;
    // Rounding takes the product of a sliver below zero.
    return std::sqrt(std::max(0.0f, (s - a) * s * (s - b) * (s - c)));
}

} // namespace Kiru::Math
