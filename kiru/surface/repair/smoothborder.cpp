#include "kiru/surface/repair/smoothborder.h"

#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/edgetable.h"

#include <algorithm>

namespace Kiru::Geometry
{

bool SmoothScanBorder(std::vector<Vertex>& vertices, std::vector<Face>& faces, int nIterations)
{
    const auto getStart = [&faces](FaceSide side) {
        return faces[side.GetFace()].nVertices[side.GetCorner()];
    };
    std::vector<FaceSide> border;
    std::vector<bool> onBorder(vertices.size());
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges([&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
            if (sides.size() == 2 && getStart(sides[0]) != getStart(sides[1]))
                return;
            for (const FaceSide side : sides) {
                if (std::ranges::any_of(sides,
                                        [&](FaceSide other) { return getStart(other) != getStart(side); }))
                    continue;
                border.push_back(side);
                onBorder[low] = onBorder[high] = true;
            }
        });
    if (border.empty())
        return false;
    std::ranges::sort(border, {}, [](FaceSide side) { return std::pair(side.GetFace(), side.GetCorner()); });

    // With all its faces, each vertex of a border is there as in the whole mesh.
    Mesh::Mesh patch;
    std::vector<int> numbers(vertices.size(), -1);
    std::vector<uint32_t> patchVertices;
    std::vector<Mesh::BorderEdge> edges;
    auto next = border.begin();
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& corners = faces[f].nVertices;
        if (std::ranges::none_of(corners, [&](uint32_t v) { return onBorder[v]; }))
            continue;
        for (const uint32_t v : corners) {
            if (numbers[v] >= 0)
                continue;
            numbers[v] = patch.AddVertex(vertices[v].ptPosition);
            if (numbers[v] == static_cast<int>(patchVertices.size()))
                patchVertices.push_back(v);
        }
        const int face = patch.AddFace(numbers[corners[0]], numbers[corners[1]], numbers[corners[2]], false);
        for (; next != border.end() && next->GetFace() == f; ++next) {
            if (face >= 0)
                edges.push_back({numbers[corners[next->GetCorner()]],
                                 numbers[corners[(next->GetCorner() + 1) % 3]], face});
        }
    }

    const int nGiven = patch.GetFaceCount();
    Mesh::SmoothBorderEdges(patch, std::move(edges), nIterations, true);
    for (size_t v = 0; v < vertices.size(); ++v) {
        if (numbers[v] >= 0)
            vertices[v].ptPosition = patch.GetVertexPosition(numbers[v]);
    }
    for (int f = nGiven; f < patch.GetFaceCount(); ++f) {
        Face& face = faces.emplace_back();
        for (int corner = 0; corner < 3; ++corner)
            face.nVertices[corner] = patchVertices[patch.GetFace(f).nVertices[corner]];
    }
    return true;
}

} // namespace Kiru::Geometry
