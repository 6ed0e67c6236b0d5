#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Other programs save attachments, brackets, crowns and scan bodies as solids that stick in the jaw, or
/// stand before it with a gap for the glue. They become one surface with it, as they would be in a scan of
/// the mouth. False when there are none.
bool UniteSolids(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
