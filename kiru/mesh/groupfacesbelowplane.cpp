/*
 * Marks the faces with a corner below a plane and gathers them into groups, clearing each wanted
 * flag as its face is taken, so that no face lands in two groups.
 */
#include "kiru/mesh/groupfacesbelowplane.h"

#include <algorithm>

namespace Kiru::Mesh
{

std::vector<std::vector<int>> GroupFaces(const Mesh& mesh, std::vector<uint8_t> wanted)
{
    std::vector<std::vector<int>> groups;
    for (int first = 0; first < mesh.GetFaceCount(); ++first) {
        if (!wanted[first])
            continue;
        std::vector<int>& group = groups.emplace_back();
        const auto take = [&](int f) {
            wanted[f] = false;
            group.push_back(f);
        };
        take(first);
        // The group is also the queue: take appends to it during the walk, hence the index, which
        // stays valid when the vector grows.
        for (size_t i = 0; i < group.size(); ++i) {
            const auto corners = mesh.GetFace(group[i]).nVertices;
            for (int side = 0; side < 3; ++side) {
                // The neighbour runs the shared edge the other way: for corners 4, 7, 9 the first
                // side asks with 7, 4.
                const int neighbour = mesh.FindFaceByEdge(corners[(side + 1) % 3], corners[side]);
                if (neighbour >= 0 && wanted[neighbour])
                    take(neighbour);
            }
        }
    }
    return groups;
}

std::vector<std::vector<int>> GroupFacesBelowPlane(Mesh& mesh, const Math::GenericPlane<float>& plane)
{
    constexpr float tolerance = 0.0001f;
    std::vector<uint8_t> below(mesh.GetVertexCount());
    for (int v = 0; v < mesh.GetVertexCount(); ++v)
        below[v] = plane.Evaluate(mesh.GetVertex(v).ptPosition) < -tolerance;
    std::vector<uint8_t> wanted(mesh.GetFaceCount());
    for (int f = 0; f < mesh.GetFaceCount(); ++f) {
        const auto& corners = mesh.GetFace(f).nVertices;
        // The validity check comes first, so the corners of an invalid face are never looked up in
        // below.
        wanted[f] = mesh.IsFaceValid(f) && (below[corners[0]] || below[corners[1]] || below[corners[2]]);
        if (wanted[f])
            mesh.GetFace(f).bSelected = 1;
    }
    return GroupFaces(mesh, std::move(wanted));
}

} // namespace Kiru::Mesh
