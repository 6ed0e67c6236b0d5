/*
 * Numbers the connected parts of a mesh by a flood fill through the faces at each vertex and
 * counts their vertices. Removal waits until the parts are counted, since the limit can depend on
 * the largest.
 */
#include "kiru/mesh/removesmallobjects.h"

#include <algorithm>

namespace Kiru::Mesh
{

void RemoveSmallObjects(Mesh& mesh, int nMinVertices)
{
    constexpr int None = -1;
    std::vector<int> part(mesh.GetVertexCount(), None);
    std::vector<int> sizes;
    std::vector<int> open;
    for (int seed = 0; seed < mesh.GetVertexCount(); ++seed) {
        if (!mesh.IsVertexValid(seed) || part[seed] != None)
            continue;
        const int number = static_cast<int>(sizes.size());
        int size = 0;
        // Marked before it is pushed, so that no vertex is counted twice.
        part[seed] = number;
        open.push_back(seed);
        while (!open.empty()) {
            const int vertex = open.back();
            open.pop_back();
            ++size;
            for (int f : mesh.GetVertex(vertex).setFaces) {
                for (int corner : mesh.GetFace(f).nVertices) {
                    if (part[corner] == None) {
                        part[corner] = number;
                        open.push_back(corner);
                    }
                }
            }
        }
        sizes.push_back(size);
    }
    if (sizes.empty())
        return;

    // The comparison below is strict: for parts of 5, 9 and 9 vertices a negative limit becomes 9,
    // and only the 5 go.
    const int limit = nMinVertices >= 0 ? nMinVertices : *std::max_element(sizes.begin(), sizes.end());
    for (size_t v = 0; v < part.size(); ++v) {
        if (part[v] != None && sizes[part[v]] < limit)
            mesh.RemoveVertex(static_cast<int>(v));
    }
}

} // namespace Kiru::Mesh
