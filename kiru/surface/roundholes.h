#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// A hole where the surface is so uneven that it would leave a flat filling far, as at the edge of a tooth or
/// where it bites. A round one follows the rim, and knows nothing of edges, cusps and pits either.
struct RoundHole {
    Math::Point middle;
    /// Out of it, with the length 1.
    Math::Vector outwards;
    /// The mean cosine between that and the surface at its rim: 1 where the surface goes on flat.
    double fFlatness = 1;
    /// Its vertices.
    std::vector<uint32_t> rim;
    /// In millimetres, how far the surface would leave the filling. A round one may be off by half of that.
    double fRelief = 0;
    /// How much of the relief falls off from the rim, as around the top of a tooth. In a valley it rises.
    double fFalling = 1;
};
struct Openings {
    /// Those that are as large as a tooth at most. The border of the scan isn't one.
    std::vector<RoundHole> roundHoles;
    /// All that are larger than a hole.
    std::vector<Mesh::BorderLoop> borders;
};
Openings FindOpenings(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
