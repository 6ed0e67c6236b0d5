#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <span>

namespace Kiru::Geometry
{

/// The area of the surface inside a closed chain of points that lie on it, seen along the chain's mean
/// normal: only the side that the points are on, and of the faces under the chain only their share. The
/// hierarchy is that of MakeFaceHierarchy. 0 for a chain that surrounds nothing.
float GetEnclosedArea(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
                      std::span<const Face> faces, std::span<const Math::Point> chain);

} // namespace Kiru::Geometry
