#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Hollows a closed model for printing: adds an inner surface at least fThickness inside the outer one and
/// less than a millimetre more, its faces marked as selected, and closes holes of three edges. Where the
/// model is too narrow for two walls, as below a crown, it comes in several parts; small ones are left out.
/// Normals are left to the caller. False when the model stays solid, since there is no room behind its walls
/// or it is an open surface. False too, with the reason in the log and the mesh as it was, for a thickness
/// that isn't positive, a mesh without faces or a model too large for the grid.
bool GenerateHollow(Mesh& mesh, float fThickness);

} // namespace Kiru::Mesh
