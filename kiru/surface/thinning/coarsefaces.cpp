#include "kiru/surface/thinning/coarsefaces.h"

#include "kiru/math/boundingbox.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Geometry
{

namespace
{

/// Along the longest side of the mesh.
constexpr float CellsPerSide = 128;
/// In millimetres: a tooth needs no more triangles than as a part of its jaw.
constexpr float SmallestCell = 0.3f;

/// Not every coordinate is a number.
size_t GetIndex(float cell)
{
    return cell > 0 ? static_cast<size_t>(std::min(cell, CellsPerSide)) : 0;
}

/// Space is divided into cubes; in each, the vertex nearest to the middle stands for all. For every vertex,
/// the one that stands for it.
std::vector<uint32_t> GetSubstitutes(std::span<const Vertex> vertices)
{
    Math::BoundingBox box;
    box.ptMin = box.ptMax = vertices.front().ptPosition;
    for (const Vertex& vertex : vertices)
        box.Extend(vertex.ptPosition);
    const Math::Vector size = box.ptMax - box.ptMin;
    const float longest = std::max({size.x, size.y, size.z});
    const float scale = longest > 0 ? std::min(CellsPerSide / longest, 1 / SmallestCell) : 0;
    const size_t nWidth = GetIndex(size.x * scale) + 1;
    const size_t nDepth = GetIndex(size.y * scale) + 1;

    struct Chosen {
        uint32_t nVertex = 0;
        float distance = FLT_MAX;
    };
    std::vector<Chosen> chosen(nWidth * nDepth * (GetIndex(size.z * scale) + 1));
    std::vector<uint32_t> substitutes(vertices.size());
    for (uint32_t v = 0; v < vertices.size(); ++v) {
        const Math::Point p = (vertices[v].ptPosition - box.ptMin) * scale;
        const size_t x = GetIndex(p.x);
        const size_t y = GetIndex(p.y);
        const size_t z = GetIndex(p.z);
        const size_t nCell = (z * nDepth + y) * nWidth + x;
        const Math::Point middle(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f,
                                 static_cast<float>(z) + 0.5f);
        const float distance = p.Distance(middle);
        if (distance < chosen[nCell].distance)
            chosen[nCell] = {v, distance};
        substitutes[v] = static_cast<uint32_t>(nCell);
    }
    for (uint32_t& substitute : substitutes)
        substitute = chosen[substitute].nVertex;
    return substitutes;
}

} // namespace

std::vector<uint32_t> GetCoarseCorners(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<uint32_t> corners;
    if (vertices.empty())
        return corners;
    const std::vector<uint32_t> substitutes = GetSubstitutes(vertices);
    for (const Face& face : faces) {
        const uint32_t a = substitutes[face.nVertices[0]];
        const uint32_t b = substitutes[face.nVertices[1]];
        const uint32_t c = substitutes[face.nVertices[2]];
        if (a != b && b != c && c != a)
            corners.insert(corners.end(), {a, b, c});
    }
    return corners;
}

} // namespace Kiru::Geometry
