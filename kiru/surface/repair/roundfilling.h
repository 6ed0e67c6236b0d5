#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Lets the surface go on across its holes as it bends beside them. They were closed with the faces from that
/// one on, which have no vertices within the hole yet; where it is nearly flat, or would rise further than
/// the hole is wide, they stay as they are. Normals are left to the caller.
void RoundFilling(std::vector<Vertex>& vertices, std::vector<Face>& faces, size_t nFirstFace);

} // namespace Kiru::Geometry
