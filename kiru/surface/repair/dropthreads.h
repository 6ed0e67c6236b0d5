#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Takes out the narrow strips that reach far out of a scan, as of floss or of a thread of spittle, or lead
/// from one place of its border to another, as the edge of the tongue may, and the stray triangles far beside
/// it or across it. A base would be made for them as well. False when there are none.
bool DropThreads(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
