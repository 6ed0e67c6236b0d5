/*
 * Finds the edges where the surface ends, leaves out those of a drawn base, and smooths the rest
 * on a small patch cut from around them. The patch has its own numbering, so the border edges are
 * translated into it beforehand, and the moved places and added faces are translated back
 * afterwards.
 */
#include "kiru/surface/repair/smoothborder.h"

#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/borderpatch.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/edgetable.h"

#include <algorithm>

namespace Kiru::Geometry
{

bool SmoothScanBorder(std::vector<Vertex>& vertices, std::vector<Face>& faces, int nIterations)
{
    const auto getStart = [&faces](FaceSide side) {
        return faces[side.GetFace()].nVertices[side.GetCorner()];
    };
    const auto isOpen = [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        return sides.size() != 2 || getStart(sides[0]) == getStart(sides[1]);
    };
    std::vector<FaceSide> border;
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(isOpen, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            // A side counts only if all sides of its edge start at the same vertex. A lone side
            // does, and so do two faces that run the same way along it; of three sides with one
            // running against the others, none is taken.
            for (const FaceSide side : sides) {
                if (std::ranges::any_of(sides,
                                        [&](FaceSide other) { return getStart(other) != getStart(side); }))
                    continue;
                border.push_back(side);
            }
        });
    // What was drawn is as it should be, and known by that.
    const std::vector<uint8_t> inBase =
        border.empty() ? std::vector<uint8_t>() : FindDrawnBase(vertices, faces).faces;
    std::erase_if(border, [&](FaceSide side) { return !inBase.empty() && inBase[side.GetFace()]; });
    if (border.empty())
        return false;
    std::vector<bool> onBorder(vertices.size());
    for (const FaceSide side : border) {
        const auto& corners = faces[side.GetFace()].nVertices;
        onBorder[corners[side.GetCorner()]] = onBorder[corners[(side.GetCorner() + 1) % 3]] = true;
    }
    // The walk below goes through border and patch faces together in one pass, which needs both in
    // ascending order of faces. Border sides whose face isn't in the patch are passed over.
    std::ranges::sort(border, {}, [](FaceSide side) { return std::pair(side.GetFace(), side.GetCorner()); });

    BorderPatch patch(vertices, faces, onBorder);
    std::vector<Mesh::BorderEdge> edges;
    auto next = border.begin();
    for (size_t i = 0; i < patch.faces.size(); ++i) {
        const auto& corners = faces[patch.faces[i]].nVertices;
        for (; next != border.end() && next->GetFace() <= patch.faces[i]; ++next) {
            if (next->GetFace() == patch.faces[i])
                edges.push_back({patch.numbers[corners[next->GetCorner()]],
                                 patch.numbers[corners[(next->GetCorner() + 1) % 3]], static_cast<int>(i)});
        }
    }

    const int nGiven = patch.mesh.GetFaceCount();
    Mesh::SmoothBorderEdges(patch.mesh, std::move(edges), nIterations, true);
    for (size_t v = 0; v < vertices.size(); ++v) {
        if (patch.numbers[v] >= 0)
            vertices[v].ptPosition = patch.mesh.GetVertexPosition(patch.numbers[v]);
    }
    // Faces from nGiven on were added by the smoothing. Their corners are numbers of the patch and
    // must go through patch.vertices to fit the whole mesh.
    for (int f = nGiven; f < patch.mesh.GetFaceCount(); ++f) {
        Face& face = faces.emplace_back();
        for (int corner = 0; corner < 3; ++corner)
            face.nVertices[corner] = patch.vertices[patch.mesh.GetFace(f).nVertices[corner]];
    }
    return true;
}

} // namespace Kiru::Geometry
