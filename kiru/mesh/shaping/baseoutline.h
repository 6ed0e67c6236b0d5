#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// The outline of a jaw's base for a size of 1, at z = 0: from one back end around the front, at the lowest
/// y, to the other, clockwise seen from the teeth. Its ends lie at y = 0.3; it is as deep for both jaws. What
/// a short jaw leaves of its usual depth is a share.
std::vector<Point> GetBaseOutline(bool bUpper, float fDepth = 1);

} // namespace Kiru::Mesh
