#include "kiru/mesh/shaping/removedanglingvertices.h"

namespace Kiru::Mesh
{

void RemoveDanglingVertices(Mesh& mesh)
{
    // What is left doesn't depend on the order, so only the neighbours of what goes are looked at again.
    std::vector<int> waiting;
    const auto isDangling = [&mesh](int v) {
        return mesh.IsVertexValid(v) && mesh.GetVertex(v).setFaces.size() < 3;
    };
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (isDangling(v))
            waiting.push_back(v);
    }
    while (!waiting.empty()) {
        const int vertex = waiting.back();
        waiting.pop_back();
        if (!isDangling(vertex))
            continue;
        const std::vector<int> neighbours = mesh.GetVertexNeighbours(vertex);
        mesh.RemoveVertex(vertex);
        for (const int neighbour : neighbours) {
            if (isDangling(neighbour))
                waiting.push_back(neighbour);
        }
    }
}

} // namespace Kiru::Mesh
