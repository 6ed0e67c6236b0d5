#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Divides the box of a mesh into a grid of boxes, those into smaller ones, and so on, where there is enough
/// to divide. A vertex is in the lists of one box. So is a face that lies in a smallest box as a whole;
/// others are in each smaller box that they touch, and in the one around these.
Math::BoxTree BuildBoxGrid(const Math::BoundingBox& box, std::span<const Vertex> vertices,
                           std::span<const Face> faces);

} // namespace Kiru::Geometry
