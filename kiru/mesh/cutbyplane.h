#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Removes what lies below the plane, the side away from its normal. The faces that it crosses are cut along
/// it; the cut stays open. Vertices within 1e-4 of the plane count as above. Faces made here have bSurface 1.
void CutByPlane(Mesh& mesh, const Math::GenericPlane<float>& plane);
/// The same for the faces with bSelected; the others stay whole.
void CutMarkedFacesByPlane(Mesh& mesh, const Math::GenericPlane<float>& plane);

} // namespace Kiru::Mesh
