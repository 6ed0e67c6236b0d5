#pragma once

#include "kiru/surface/edgetable.h"

#include <vector>

namespace Kiru::Geometry
{

/// In square millimetres, of a molar with its roots, or a wire along the whole arch. What covers teeth or the
/// palate is larger.
inline constexpr double LargestTooth = 1000;

/// Other programs close the teeth of a set-up below, and leave their sockets in the gum open. Takes these
/// undersides off, so that the crowns can be joined with the gum. False when there are none. The edges
/// are those of these faces, of which none may be there twice.
bool OpenTeeth(std::vector<Vertex>& vertices, std::vector<Face>& faces, const EdgeTable& edges);
/// The teeth of a set-up that were cut out of one scan meet in corners and edges, and would pass for one
/// solid. Gives each its own vertices. False when there are none.
bool PartRows(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
