#include "kiru/surface/repair/dropthreads.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <ranges>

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

// In millimetres. The ragged border of a scan has shorter threads, and no scanner writes triangles as long.
constexpr float Shortest = 10;

/// A single triangle, or two, may span the jaw from one side of its border to the other. Others as long are
/// walls of plaster, where they stand side by side.
std::vector<uint32_t> FindStruts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                 const EdgeTable& edges)
{
    constexpr size_t MostFaces = 3;
    const auto isLong = [&](uint32_t a, uint32_t b) {
        return vertices[a].ptPosition.Distance(vertices[b].ptPosition) > Shortest;
    };
    std::vector<uint32_t> starts, struts;
    edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        if (isLong(a, b))
            starts.push_back(sides[0].GetFace());
    });
    for (const uint32_t nStart : starts) {
        std::vector<uint32_t> strut{nStart};
        for (size_t k = 0; k < strut.size() && strut.size() <= MostFaces; ++k) {
            const auto& corners = faces[strut[k]].nVertices;
            for (size_t i = 0; i < 3; ++i) {
                const uint32_t a = corners[i], b = corners[(i + 1) % 3];
                if (!isLong(a, b))
                    continue;
                for (const FaceSide side : edges.GetSides(a, b)) {
                    if (std::ranges::find(strut, side.GetFace()) == strut.end())
                        strut.push_back(side.GetFace());
                }
            }
        }
        if (strut.size() <= MostFaces)
            struts.insert(struts.end(), strut.begin(), strut.end());
    }
    std::ranges::sort(struts);
    const auto [first, last] = std::ranges::unique(struts);
    struts.erase(first, last);
    return struts;
}

bool DropStruts(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    const std::vector<uint32_t> struts =
        FindStruts(vertices, faces, EdgeTable(faces, static_cast<uint32_t>(vertices.size())));
    // Of all faces. A drawing has no others.
    constexpr size_t MostStruts = 1000;
    if (struts.empty() || struts.size() > faces.size() / MostStruts)
        return false;
    for (const uint32_t f : std::views::reverse(struts))
        faces.erase(faces.begin() + f);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

bool DropStrips(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // In millimetres.
    constexpr float Widest = 2;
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

} // namespace

bool DropThreads(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    const bool bStruts = DropStruts(vertices, faces);
    return DropStrips(vertices, faces) || bStruts;
}

} // namespace Kiru::Geometry
