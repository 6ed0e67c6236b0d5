/*
 * Starts at the lowest vertex and follows one neighbour after another until there is none left or
 * the next was visited. Then it turns the path round and goes on from the other side of the start.
 */
#include "kiru/mesh/vertexloop.h"

#include "kiru/mesh/mesh.h"

#include <algorithm>

namespace Kiru::Mesh
{

std::vector<int> OrderVertexLoop(const Mesh& mesh, const std::set<int>& vertices)
{
    if (vertices.empty())
        return {};
    std::vector<int> path{*vertices.begin()};
    std::set<int> visited{path.front()};
    const auto getNeighbours = [&](int v, int nExcept) {
        std::vector<int> neighbours = mesh.GetVertexNeighbours(v);
        std::erase_if(neighbours, [&](int other) { return other == nExcept || !vertices.contains(other); });
        return neighbours;
    };
    const auto walk = [&](int v) {
        for (;;) {
            // Asked before v is appended, while path.back() is still the vertex it was reached
            // from.
            const std::vector<int> next = getNeighbours(v, path.back());
            path.push_back(v);
            visited.insert(v);
            if (next.empty() || visited.contains(next.front()))
                return;
            v = next.front();
        }
    };
    const std::vector<int> starts = getNeighbours(path.front(), -1);
    if (!starts.empty())
        walk(starts[0]);
    if (starts.size() > 1) {
        std::ranges::reverse(path);
        // In a ring where the first walk gave 0 1 2 3, the path is now 3 2 1 0, and this step adds
        // the closing 3.
        walk(starts[1]);
    }
    return path;
}

} // namespace Kiru::Mesh
