/*
 * Collects points along the line where gum meets the walls or the drawn base of a model.
 * FindPlasterEdge takes them from two sources, as the relief tells: from the mesh, where faces of
 * the base meet others, and from the relief's samples, where one in a wall lies close to one
 * outside. The second list is appended to the first as it is, so the points have no order along
 * the edge.
 */
#include "kiru/surface/plasteredge.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/drawnbase.h"

#include <array>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;

std::vector<Point> FindEdgeOfDrawnBase(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    const std::vector<uint8_t> inBase = FindDrawnBase(vertices, faces).faces;
    // Slot 0 is for a face outside the base, slot 1 for one inside. A vertex with both lies on the
    // edge.
    std::vector<std::array<bool, 2>> isAt(vertices.size());
    for (size_t f = 0; f < inBase.size(); ++f) {
        for (const uint32_t v : faces[f].nVertices)
            isAt[v][inBase[f] != 0] = true;
    }
    std::vector<Point> edge;
    for (size_t v = 0; v < isAt.size(); ++v) {
        if (isAt[v][false] && isAt[v][true])
            edge.push_back(vertices[v].ptPosition);
    }
    return edge;
}

/// What lies in a wall, right beside the gum.
std::vector<Point> FindEdgeOfWalls(const Relief& relief)
{
    // In millimetres.
    constexpr float Beside = 1.5f;
    std::vector<Point> gum, edge;
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        if (!relief.bends[i].bInWall)
            gum.push_back(relief.samples.places[i]);
    }
    const Mesh::VertexCells cells(gum, Beside);
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        // It stays false for samples outside the walls, so the edge is made of the wall's samples
        // alone.
        bool bBesideGum = false;
        if (relief.bends[i].bInWall)
            cells.VisitWithin(relief.samples.places[i], Beside,
                              [&](uint32_t, const Math::Vector&) { bBesideGum = true; });
        if (bBesideGum)
            edge.push_back(relief.samples.places[i]);
    }
    return edge;
}

} // namespace

std::vector<Point> FindPlasterEdge(const Relief& relief, std::span<const Vertex> vertices,
                                   std::span<const Face> faces)
{
    std::vector<Point> edge;
    if (relief.bOnDrawnBase)
        edge = FindEdgeOfDrawnBase(vertices, faces);
    if (relief.block) {
        const std::vector<Point> walls = FindEdgeOfWalls(relief);
        edge.insert(edge.end(), walls.begin(), walls.end());
    }
    return edge;
}

} // namespace Kiru::Geometry
