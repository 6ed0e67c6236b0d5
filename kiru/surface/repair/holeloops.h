#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <list>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Adds the loops of the edges at which the surface ends, folds back on itself or has more than two faces. A
/// loop follows the corners of its faces; a closed one ends with its first vertex. Needs the normals of the
/// faces. True when there is no such edge.
bool FindHoleLoops(std::span<const Face> faces, uint32_t nVertices, std::list<std::list<uint32_t>>& loops);
/// The same where the surface ends, and nowhere else. Needs no normals.
std::list<std::list<uint32_t>> FindBorderLoops(std::span<const Face> faces, uint32_t nVertices);
/// The longest border of the surface, edge after edge as the corners of its faces run.
std::vector<EdgeWithAdditionalFlags> FindOuterBorder(std::span<const Face> faces, uint32_t nVertices);

} // namespace Kiru::Geometry
