#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Relief;

/// Where the gum of a plaster model ends and its walls begin, or those of a drawn base, in places a few
/// tenths of a millimetre apart. None for the scan of a mouth. The mesh is that of the relief.
std::vector<Math::Point> FindPlasterEdge(const Relief& relief, std::span<const Vertex> vertices,
                                         std::span<const Face> faces);

} // namespace Kiru::Geometry
