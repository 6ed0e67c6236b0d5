#pragma once

#include "kiru/math/planes.h"
#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Gives a jaw an upright wall in the shape of GetBaseOutline, fScale in size, and joins the border of the
/// jaw to it with a skirt. The plane gives the height only. The upper jaw's base lies at +z, the lower one's
/// at -z, the back at +y. The jaw is an open surface, best cut flat at the back. The underside and the back
/// stay open for the hole filling; normals are left to the caller. A mesh without border stays as it is.
void GenerateBase(Mesh& mesh, bool bUpper, float fScale, const Math::GenericPlane<float>& plane,
                  float fDepth = 1);

} // namespace Kiru::Mesh
