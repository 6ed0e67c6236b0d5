#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// Whether an edge joins the two vertices, in either direction. New faces there would fold the surface onto
/// itself.
inline bool AreNeighbours(const Mesh& mesh, int a, int b)
{
    return mesh.FindFaceByEdge(a, b) >= 0 || mesh.FindFaceByEdge(b, a) >= 0;
}

} // namespace Kiru::Mesh
