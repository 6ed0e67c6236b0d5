/*
 * Sums the area normals of the faces at each chain edge, blends them with those of the edges
 * beside it, and crosses the result with the chain's direction.
 */
#include "kiru/contours/solids/borderframes.h"

namespace Kiru::Contours
{

std::vector<BorderFrame> ComputeBorderFrames(const WorkMesh& mesh, std::span<const uint32_t> chain)
{
    if (chain.size() < 3)
        return {};
    const size_t n = chain.size() - 1;
    std::vector<BorderFrame> frames(n);
    for (size_t i = 0; i < n; ++i) {
        const std::vector<uint32_t> faces = mesh.GetFacesAt(chain.subspan(i, 2));
        if (faces.empty())
            return {};
        for (uint32_t f : faces)
            frames[i].vNormal += GetAreaNormal(mesh.GetTriangle(f));
        frames[i].vNormal.Normalize();
    }
    for (size_t i = 0; i < n; ++i) {
        // Works in place: the normal before is already blended, the one after isn't yet.
        VectorD& normal = frames[i].vNormal;
        if (i > 0)
            normal += frames[i - 1].vNormal;
        if (i + 1 < n)
            normal += frames[i + 1].vNormal;
        normal.Normalize();
        // The direction spans two edges, except at the start. With five edges, edge 1 goes from
        // point 1 to 3, and edge 4 from 3 to 5.
        const size_t nFrom = std::min(i, n - 2), nTo = i == 0 ? 1 : nFrom + 2;
        frames[i].vInwards = Math::GetUnit(normal.Cross(mesh[chain[nTo]] - mesh[chain[nFrom]]));
    }
    return frames;
}

} // namespace Kiru::Contours
