#pragma once

#include "kiru/mesh/mesh.h"

#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// Mesh::FindNearestVertex for each of the points, with one look over the mesh for all of them.
std::vector<int> FindNearestVertices(const Mesh& mesh, std::span<const Point> points);

} // namespace Kiru::Mesh
