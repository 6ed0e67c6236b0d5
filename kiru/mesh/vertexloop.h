#pragma once

#include <set>
#include <vector>

namespace Kiru::Mesh
{

class Mesh;

/// The vertices as a path along edges, grown both ways from the first of them. A ring ends where it begins.
std::vector<int> OrderVertexLoop(const Mesh& mesh, const std::set<int>& vertices);

} // namespace Kiru::Mesh
