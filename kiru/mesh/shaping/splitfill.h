#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Closes a ring of border vertices, given against the order of the border edges and without a vertex twice,
/// from its border inwards. New points about fDistance off the border keep the triangles of a large hole from
/// becoming splinters; the distance grows with every turn around the hole. A slit is closed by faces without
/// area. False for fewer than three corners, and when a part had to stay open: the faces made by then are
/// left in the mesh.
bool SplitFill(Mesh& mesh, const std::vector<int>& ring, float fDistance);

} // namespace Kiru::Mesh
