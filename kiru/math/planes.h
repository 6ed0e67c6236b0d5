#pragma once

#include "kiru/math/points.h"

#include <cmath>
#include <cstdint>

namespace Kiru::Math
{

enum PlaneSide { Below = 0, On = 1, Above = 2 };

/// The plane of the case objects, clip planes and hit tests: a·x + b·y + c·z + d = 0. Made from three points,
/// its normal looks to where they run clockwise, the opposite of GenericPlane: both are relied on.
struct Plane {
    double a = 0;
    double b = 0;
    double c = 0;
    double d = 0;
    Point ptOrigin;
    Point ptSecond;
    Vector vNormal;

    void SetFromPoints(const Point& p1, const Point& p2, const Point& p3);
    /// Keeps the length of (a, b, c) and the origin.
    void SetFromPointsUnnormalized(const Point& p1, const Point& p2, const Point& p3);
    void SetFromPointAndNormal(const Point& p, const Vector& n);
    void Set(double nA, double nB, double nC, double nD);

    double Evaluate(const Point& p) const;
    double SignedDistance(const Point& p) const;
    double Distance(const Point& p) const;
    PlaneSide GetSide(const Point& p, double eps) const;
    bool IsNotBelow(const Point& p, double eps) const;
    /// Where the line through q and p meets the plane; a parallel line gives a point 100000 times p - q away.
    void IntersectLine(Point& out, const Point& p, const Point& q) const;
    void ProjectPoint(Point& out, const Point& p) const;
    /// As IntersectLine, but only an exactly parallel line counts as parallel.
    void IntersectLineExact(float out[4], const Point& p, const Point& q) const;
    double SignedDistanceByProjection(const Point& p) const;
    bool IsNotBelowByProjection(const Point& p, double eps) const;
};

/// The plane of the mesh boolean and the tooth contours, with the orientation of Plane and its own scale.
struct PlaneD {
    double a = 0;
    double b = 0;
    double c = 0;
    double d = 0;
    VectorD vNormal;

    void SetFromPoints(const PointD& p1, const PointD& p2, const PointD& p3);
    void SetFromPointAndNormal(const PointD& p, const VectorD& n);

    double Evaluate(const PointD& p) const;
    double Distance(const PointD& p) const;
    PlaneSide GetSide(const PointD& p, double eps) const;
    bool IsNotBelow(const PointD& p, double eps) const;
    bool IsOn(const PointD& p, double eps) const;
    void IntersectLine(PointD& out, const PointD& p, const PointD& q) const;
    void ProjectPoint(PointD& out, const PointD& p) const;
};

/// The plane of the mesh algorithms, all in float. Made from three points, its normal follows the right-hand
/// rule.
template <typename Scalar>
struct GenericPlane {
    GenericPoint<3, Scalar> ptOrigin;
    GenericVector<3, Scalar> vNormal;
    Scalar a = 0;
    Scalar b = 0;
    Scalar c = 0;
    Scalar d = 0;

    GenericPlane() = default;
    GenericPlane(const GenericPoint<3, Scalar>& q1, const GenericPoint<3, Scalar>& q2,
                 const GenericPoint<3, Scalar>& q3)
        : GenericPlane(q1, (q2 - q1).Cross(q3 - q1))
    {
    }
    GenericPlane(const GenericPoint<3, Scalar>& p, const GenericVector<3, Scalar>& direction)
        : ptOrigin(p), vNormal(direction * (Scalar(1) / std::sqrt(direction.Dot(direction)))), a(vNormal.x),
          b(vNormal.y), c(vNormal.z), d(-vNormal.Dot(p))
    {
    }

    Scalar Evaluate(const GenericPoint<3, Scalar>& p) const { return a * p.x + b * p.y + c * p.z + d; }
};

/// An infinite line; the direction keeps its length.
struct LineD {
    PointD ptOrigin;
    VectorD vDirection;

    void SetFromPoints(const PointD& a, const PointD& b);
    double Distance(const PointD& p) const;
    /// False, and nothing written, for parallel lines.
    bool ClosestPoints(const LineD& other, PointD& c1, PointD& c2, double& s, double& t) const;
    /// 0 parallel, 1 too far apart, 2 met within the tolerance, with m in the middle.
    int Intersect(const LineD& other, PointD& m, double& s, double& t, double tolerance) const;
};

struct Triangle {
    Point ptCorners[3];
    uint32_t nVertices[3] = {0, 0, 0};
};

float TriangleArea(const Point& p1, const Point& p2, const Point& p3);

} // namespace Kiru::Math
