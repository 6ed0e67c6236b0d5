#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The closed line in which a plane meets some faces of a mesh, from one crossed edge to the next, without
/// the first point again at its end. Of several lines the one that comes nearest to the point; empty when
/// there is none.
std::vector<Math::Point> FindSectionLoop(std::span<const Vertex> vertices, std::span<const Face> faces,
                                         std::span<const uint32_t> region, const Math::Plane& plane,
                                         const Math::Point& nearest);

} // namespace Kiru::Geometry
