/*
 * Projects cusps onto a plane across the direction to the roots and tests whether places fall
 * within their convex hull.
 */
#include "kiru/surface/archhull.h"

#include "kiru/surface/crowns.h"

#include <cmath>

namespace Kiru::Geometry
{

using Math::Vector;

// A toRoots along x crossed with the x axis would give 0, so from 0.7 on the y axis is taken.
ArchHull::ArchHull(std::span<const Cusp> cusps, const Vector& toRoots)
    : u_(Math::GetUnit(toRoots.Cross(std::abs(toRoots.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)))),
      v_(toRoots.Cross(u_))
{
    std::vector<Math::FlatPlace> places;
    for (const Cusp& cusp : cusps)
        places.push_back(Project(cusp.place));
    for (const uint32_t i : Math::FindConvexHull(places))
        corners_.push_back(places[i]);
}

bool ArchHull::Contains(const Math::Point& p) const
{
    const Math::FlatPlace place = Project(p);
    for (size_t i = 0; i < corners_.size(); ++i) {
        if (Math::GetSide(corners_[i], corners_[(i + 1) % corners_.size()], place) < 0)
            return false;
    }
    // Two corners or fewer enclose nothing.
    return corners_.size() > 2;
}

} // namespace Kiru::Geometry
