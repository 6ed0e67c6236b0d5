#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Cuts letters out of a flat side of a solid, or adds them to it. It looks closely at nothing but the faces
/// around them, however many there are elsewhere. False, and nothing has changed, where the side isn't flat
/// or ends beside a letter: then the whole has to be cut.
bool EngraveFlatSide(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                     std::span<const Vertex> letterVertices, std::span<const Face> letterFaces,
                     bool bSubtract);

} // namespace Kiru::Geometry
