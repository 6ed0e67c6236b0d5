#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Removes each connected part with fewer vertices than the limit; a negative limit leaves only the largest
/// part, or several of that size. A limit above the size of the largest removes the whole mesh: whoever wants
/// to keep that part has to see to it.
void RemoveSmallObjects(Mesh& mesh, int nMinVertices);

} // namespace Kiru::Mesh
