#pragma once

#include "kiru/brackets/bracketdata.h"
#include "kiru/math/planes.h"

#include <cmath>

/// What all geometry of brackets computes with.
namespace Kiru::Brackets
{

/// Stored angles were always turned into poses with this value, so it stays.
inline constexpr double RoughPi = 3.1415;

/// u, turned towards v by so many degrees.
inline Math::Vector Turn(const Math::Vector& u, const Math::Vector& v, double fDegrees)
{
    const double fRadians = fDegrees * RoughPi / 180;
    return u * static_cast<float>(std::cos(fRadians)) + v * static_cast<float>(std::sin(fRadians));
}

inline Math::Vector GetNormal(const Math::Point& p, const Math::Point& q, const Math::Point& r)
{
    return GetUnit((r - p).Cross(q - p));
}

inline Math::Plane GetPlane(const Math::Point& p, const Math::Point& q, const Math::Point& r)
{
    Math::Plane plane;
    plane.SetFromPoints(p, q, r);
    return plane;
}

inline Math::Plane GetPlane(const Math::Point& p, const Math::Vector& normal)
{
    Math::Plane plane;
    plane.SetFromPointAndNormal(p, GetUnit(normal));
    return plane;
}

inline Math::Point GetFoot(const Math::Plane& plane, const Math::Point& p)
{
    Math::Point foot;
    plane.ProjectPoint(foot, p);
    return foot;
}

/// The positions of the catalogue points, or of the torqued ones.
using Pose = std::array<Math::Point, 4>;

inline Pose GetPose(const ObjectPoints<4>& points)
{
    return {points[0].ptPosition, points[1].ptPosition, points[2].ptPosition, points[3].ptPosition};
}

inline void SetPose(ObjectPoints<4>& points, const Pose& pose)
{
    for (size_t i = 0; i < 4; ++i)
        points[i] = {pose[i]};
}

/// Into the tooth.
inline Math::Vector GetBaseNormal(const Pose& pose)
{
    return GetNormal(pose[3], pose[1], pose[0]);
}

} // namespace Kiru::Brackets
