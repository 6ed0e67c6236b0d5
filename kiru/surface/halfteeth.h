#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;
struct Relief;

/// Where a scan ends in the middle of a tooth: its surface would go on there, level and with the relief of a
/// tooth. Whole teeth end where it goes down, and gum is smooth. Only the last tooth of each side is looked
/// at. The direction leads from the cusps to the roots, and the front is that of the arch.
std::vector<Math::Point> FindHalfTeeth(std::span<const Vertex> vertices,
                                       std::span<const Mesh::BorderLoop> borders, const Relief& relief,
                                       std::span<const Cusp> crowns, const Math::Vector& toRoots,
                                       const Math::Point& front);

} // namespace Kiru::Geometry
