#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/borderloops.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;
struct JawStance;
struct ScanPlace;

/// A place in each half of the arch in which the scan ends above the gum lines of some teeth, along their
/// outer or their inner sides: a model gets walls there that nobody has seen. Where one half shows its gum
/// lines, those of the other one are as far down. The cusps are those that bite; the crowns go down to the
/// gum line.
std::vector<Math::Point> FindUnseenSides(std::span<const Vertex> vertices,
                                         std::span<const Mesh::BorderLoop> borders,
                                         std::span<const ScanPlace> crowns, std::span<const Cusp> cusps,
                                         const JawStance& stance);

} // namespace Kiru::Geometry
