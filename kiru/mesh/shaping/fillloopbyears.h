#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Closes the hole inside a ring of border vertices, given in the order of the border edges, by cutting off
/// convex corners. A corner that opens wider than fFactor mean edge lengths gets a new vertex instead, so
/// that the triangles stay about as long as the border's edges. The normals of the faces around the hole must
/// be current. Leaves in the ring what couldn't be closed, at least two vertices; always true.
bool FillLoopByEars(Mesh& mesh, std::vector<int>& loop, float fFactor);

} // namespace Kiru::Mesh
