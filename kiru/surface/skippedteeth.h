#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/surface/roundholes.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;
struct JawStance;

/// Where the scanner was led past a tooth: within the row there is nothing at all, as far as a tooth is wide.
/// A gap has a ridge there. Of each hole, the place and the vertices of its border are known. The cusps are
/// those that bite, and the samples are of the same surface.
std::vector<RoundHole> FindSkippedTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const Math::Point> samples, std::span<const Cusp> cusps,
                                        const Math::Vector& toRoots, const JawStance& stance);

} // namespace Kiru::Geometry
