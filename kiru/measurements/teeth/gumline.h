#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <span>

namespace Kiru::Measurements
{

/// Whether the points that were marked on the gum line of a tooth lie on its crown: the surface folds inwards
/// along the gum line, so it is seen where that runs. The points go from the outer gum line over the crown to
/// the inner one, in the coordinates of the jaw's mesh. The size is that of the patient's teeth, where 1 is
/// usual.
bool IsGumLineOnCrown(const Mesh::BoxHierarchy& hierarchy, std::span<const Geometry::Vertex> vertices,
                      std::span<const Geometry::Face> faces, uint32_t nTooth,
                      std::span<const Math::Point> points, float fSize);

} // namespace Kiru::Measurements
