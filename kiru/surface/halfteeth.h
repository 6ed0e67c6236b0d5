#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct JawStance;
struct Relief;

/// Where a scan ends in the middle of its last tooth, on either side: its border runs up one side of the
/// crown, over its relief and down the other side. Behind a whole tooth it stays farther down, and gum is
/// smooth. The front of the arch has to be certain.
std::vector<Math::Point> FindHalfTeeth(std::span<const Vertex> vertices,
                                       std::span<const Mesh::BorderLoop> borders, const Relief& relief,
                                       const JawStance& stance, bool bUpper);

} // namespace Kiru::Geometry
