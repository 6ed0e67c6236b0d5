#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Hollows a closed model for printing: adds an inner surface at least fThickness inside the outer one and
/// less than a millimetre more, its faces marked as selected, and closes holes of three edges. Where the
/// model is too narrow for two walls, as below a crown, it comes in several parts; small ones are left out.
/// Normals are left to the caller.
///
/// False when the model stays as it was, since there is no room behind its walls or it is an open surface.
/// False too, with the reason in the log, for a thickness that isn't positive, a mesh without faces or a
/// model too large for the grid.
bool GenerateHollow(std::vector<Vertex>& vertices, std::vector<Face>& faces, float fThickness);

} // namespace Kiru::Geometry
