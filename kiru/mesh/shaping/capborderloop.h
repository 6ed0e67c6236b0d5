#pragma once

#include "kiru/mesh/borderloops.h"

namespace Kiru::Mesh
{

/// Closes a border loop with up to five rings that bend in towards the centre, each with half the edges of
/// the one before, and a fan around the centre itself. The new faces wind as the surface does. Leaves the
/// innermost ring in the loop.
void CapBorderLoop(Mesh& mesh, BorderLoop& loop, const Point& centre);

} // namespace Kiru::Mesh
