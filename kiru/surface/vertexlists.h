#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/utils/vertexconnections.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Lists the faces at each vertex, in their order; a face with two corners at a vertex is there twice. Takes
/// one empty list for each vertex. False when memory is short.
bool BuildVertexFaceLists(std::span<const Face> faces, std::vector<VertexConnections>& lists);
/// Lists the vertices that share a side of a face with each vertex, each once.
bool BuildVertexNeighbourLists(std::span<const Face> faces, std::vector<VertexConnections>& lists);

} // namespace Kiru::Geometry
