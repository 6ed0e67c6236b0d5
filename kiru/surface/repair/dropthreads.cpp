#include "kiru/surface/repair/dropthreads.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

constexpr size_t BlockSize = 16384;

/// For each vertex whether one of these is so near.
std::vector<uint8_t> FindVerticesNear(std::span<const Vertex> vertices, const std::vector<uint8_t>& isMeant,
                                      float fReach)
{
    std::vector<Math::Point> places;
    for (size_t v = 0; v < vertices.size(); ++v) {
        if (isMeant[v])
            places.push_back(vertices[v].ptPosition);
    }
    const Mesh::VertexCells cells(places);
    std::vector<uint8_t> isNear = isMeant;
    Utils::ForBlocks(vertices.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Math::Point& p = vertices[v].ptPosition;
            if (!isNear[v])
                cells.VisitNear(p, fReach, [&](uint32_t from, uint32_t to) {
                    for (; !isNear[v] && from < to; ++from)
                        isNear[v] = cells.GetPoints()[from].Distance(p) < fReach;
                });
        }
    });
    return isNear;
}

} // namespace

bool DropThreads(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // In millimetres. The ragged border of a scan has shorter ones.
    constexpr float Widest = 2, Shortest = 10;
    // Of all faces. Where more seem to be threads, the surface itself is in shreds.
    constexpr size_t MostThreads = 20;
    std::vector<uint8_t> isAtBorder(vertices.size());
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
            isAtBorder[a] = isAtBorder[b] = true;
        });
    if (std::ranges::count(isAtBorder, true) == 0)
        return false;
    std::vector<uint8_t> isWide = FindVerticesNear(vertices, isAtBorder, Widest / 2);
    for (uint8_t& bWide : isWide)
        bWide = !bWide;
    const std::vector<uint8_t> isBeside = FindVerticesNear(vertices, isWide, Widest);
    const auto isNarrow = [&](const Face& face) {
        return std::ranges::none_of(face.nVertices, [&](uint32_t v) { return isBeside[v]; });
    };
    std::vector<Face> strips;
    std::ranges::copy_if(faces, std::back_inserter(strips), isNarrow);
    if (strips.empty() || strips.size() > faces.size() / MostThreads)
        return false;
    const std::vector<uint8_t> isInReach = FindVerticesNear(vertices, isWide, Shortest);
    const std::vector<uint32_t> numbers = NumberParts(strips, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isThread(std::ranges::max(numbers) + size_t{1});
    for (size_t f = 0; f < strips.size(); ++f)
        isThread[numbers[f]] |=
            std::ranges::any_of(strips[f].nVertices, [&](uint32_t v) { return !isInReach[v]; });
    if (std::ranges::count(isThread, true) == 0)
        return false;
    size_t nStrip = 0, nKept = 0;
    for (const Face& face : faces) {
        if (!isNarrow(face) || !isThread[numbers[nStrip++]])
            faces[nKept++] = face;
    }
    faces.resize(nKept);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
