#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// All that lies on a plane or on the side of its normal, which may have any length.
struct HalfSpace {
    Math::Point origin;
    Math::Vector normal;

    HalfSpace operator-() const { return {origin, -normal}; }
    float GetHeight(const Math::Point& p) const { return normal.Dot(p - origin); }
};

/// Among the vertices in all of some half-spaces, the one that stands out.
struct LandmarkSearch {
    std::vector<HalfSpace> bounds;
    /// The vertex has to lie in this one too.
    HalfSpace level;
    /// The one nearest to the line along the level's normal, instead of the one highest above the level.
    bool bNearestToAxis = false;
};

/// For each search its vertex, of equal ones the first, or nothing. All in one pass.
std::vector<std::optional<Math::Point>> FindLandmarks(std::span<const Vertex> vertices,
                                                      std::span<const LandmarkSearch> searches);

} // namespace Kiru::Geometry
