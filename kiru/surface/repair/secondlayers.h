#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Makes one layer of what was scanned twice: parts of the surface that lie on the largest one nearly
/// everywhere, without hanging together with it. The outer one counts. False when there are none.
bool DropSecondLayers(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
