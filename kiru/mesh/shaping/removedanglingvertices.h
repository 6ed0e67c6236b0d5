#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Removes every vertex with fewer than three faces, again and again until none is left: spikes and fringes
/// one triangle wide go. An evenly triangulated sheet goes whole, as each removal lays bare the next such
/// vertex, so callers keep what they can't do without.
void RemoveDanglingVertices(Mesh& mesh);

} // namespace Kiru::Mesh
