#pragma once

#include "kiru/surface/roundholes.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

class ArchCrest;
struct Cusp;

/// Where a border of the scan runs along the crown of a tooth, of which it has only one side. Of each, the
/// place and the vertices of the border are known. The cusps are those that bite, the direction leads
/// from them to the roots, and the front is that of the arch.
std::vector<RoundHole> FindMissingSides(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const Mesh::BorderLoop> borders,
                                        std::span<const Cusp> crowns, std::span<const Cusp> cusps,
                                        const Math::Vector& toRoots, const Math::Point& front,
                                        const ArchCrest& crest);

} // namespace Kiru::Geometry
