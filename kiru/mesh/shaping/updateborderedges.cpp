/*
 * Drops the edges that are no longer on the border, then appends those of the new faces. The faces
 * must be in the mesh already, since both steps ask it for its present state.
 */
#include "kiru/mesh/shaping/updateborderedges.h"

#include <algorithm>

namespace Kiru::Mesh
{

void UpdateBorderEdges(const Mesh& mesh, std::vector<BorderEdge>& edges, int nFirstNewFace)
{
    std::erase_if(edges,
                  [&mesh](const BorderEdge& edge) { return !mesh.IsBorderEdge(edge.nFrom, edge.nTo); });
    for (int face = nFirstNewFace; face < mesh.GetFaceCount(); ++face) {
        if (!mesh.IsFaceValid(face))
            continue;
        const auto& corners = mesh.GetFace(face).nVertices;
        for (int i = 0; i < 3; ++i) {
            const int from = corners[i], to = corners[(i + 1) % 3];
            if (mesh.IsBorderEdge(from, to))
                edges.push_back({from, to, face, -1});
        }
    }
}

} // namespace Kiru::Mesh
