#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Takes out what was scanned twice: parts of the surface that lie on a larger one nearly everywhere, without
/// hanging together with it. False when there are none.
bool DropSecondLayers(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
