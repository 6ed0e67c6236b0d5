#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// A hole where the surface is so round that much of it would stand out of a flat filling, as at the edge of
/// a tooth. A round one follows the rim, and knows nothing of edges and cusps either.
struct RoundHole {
    Math::Point middle;
    /// Out of it, with the length 1.
    Math::Vector outwards;
    /// The mean cosine between that and the surface at its rim: 1 where the surface goes on flat.
    double fFlatness = 1;
    /// Its vertices; none where the scan ends in the middle of a tooth.
    std::vector<uint32_t> rim;
    /// For each of them, in cubic millimetres, what would stand out of the filling beside it.
    std::vector<double> bulges;
};
/// As much as a tooth lacks that a plane has cut.
inline constexpr double LeastBulge = 8;
struct Openings {
    /// Those that are as large as a tooth at most. The border of the scan isn't one.
    std::vector<RoundHole> roundHoles;
    /// All that are larger than a hole.
    std::vector<Mesh::BorderLoop> borders;
};
Openings FindOpenings(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
