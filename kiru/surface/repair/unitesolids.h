#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// The teeth of a set-up that were cut out of one scan meet in corners and edges, and would pass for one
/// solid. Gives each its own vertices. False when there are none.
bool PartRows(std::vector<Vertex>& vertices, std::vector<Face>& faces);

/// Other programs save attachments, brackets, crowns and scan bodies as solids that stick in the jaw, or
/// stand before it with a gap for the glue. They become one surface with it, as they would be in a scan of
/// the mouth. False when there are none.
bool UniteSolids(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
