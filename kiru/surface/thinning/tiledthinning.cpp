#include "kiru/surface/thinning/tiledthinning.h"

#include "kiru/surface/thinning/trianglethinning.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <map>
#include <mutex>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

constexpr uint32_t None = 0xFFFFFFFF;

using Corners = std::array<uint32_t, 3>;

/// Leaves these faces and their vertices.
BareMesh Gather(const std::vector<Math::Point>& points, const std::vector<std::vector<Corners>>& lists)
{
    BareMesh mesh;
    std::vector<uint32_t> numbers(points.size(), None);
    for (const std::vector<Corners>& faces : lists) {
        for (Corners face : faces) {
            for (uint32_t& v : face) {
                if (numbers[v] == None) {
                    numbers[v] = static_cast<uint32_t>(mesh.points.size());
                    mesh.points.push_back(points[v]);
                }
                v = numbers[v];
            }
            mesh.faces.push_back(face);
        }
    }
    return mesh;
}

/// What is left of these faces. Vertices that they share with others stay; the rest may move.
std::vector<Corners> ThinOutSome(BareMesh& mesh, const std::vector<uint32_t>& faces, float fShortest,
                                 float fFlat)
{
    MeshArrays tile;
    tile.faces.reserve(faces.size());
    tile.vertices.reserve(faces.size() * 2 / 3);
    std::vector<uint32_t> sources;
    std::unordered_map<uint32_t, uint32_t> numbers(faces.size());
    for (const uint32_t f : faces) {
        for (uint32_t& v : tile.faces.emplace_back().nVertices = mesh.faces[f]) {
            const auto [entry, bNew] = numbers.try_emplace(v, static_cast<uint32_t>(sources.size()));
            if (bNew) {
                sources.push_back(v);
                tile.vertices.emplace_back(mesh.points[v]);
            }
            v = entry->second;
        }
    }
    const std::vector<bool> kept = ThinOutTriangles(tile.vertices, tile.faces, fShortest, fFlat, nullptr);
    for (size_t v = 0; v < sources.size(); ++v) {
        // Other threads read the shared ones.
        Math::Point& position = mesh.points[sources[v]];
        if (position.Distance(tile.vertices[v].ptPosition) > 0)
            position = tile.vertices[v].ptPosition;
    }
    std::vector<Corners> left;
    for (size_t f = 0; f < kept.size(); ++f)
        if (kept[f])
            for (uint32_t& v : left.emplace_back(tile.faces[f].nVertices))
                v = sources[v];
    return left;
}

} // namespace

BareMesh ThinOutInTiles(BareMesh mesh, float fShortest, float fFlat, float fTileSide)
{
    using Place = std::pair<int, int>;
    std::map<Place, size_t> places;
    std::vector<std::vector<uint32_t>> tiles;
    auto last = places.end();
    for (uint32_t f = 0; f < mesh.faces.size(); ++f) {
        const Math::Point& p = mesh.points[mesh.faces[f][0]];
        const Place place(static_cast<int>(p.x / fTileSide), static_cast<int>(p.y / fTileSide));
        if (last == places.end() || last->first != place) {
            last = places.try_emplace(place, tiles.size()).first;
            tiles.resize(places.size());
        }
        tiles[last->second].push_back(f);
    }
    std::vector<std::vector<Corners>> left(tiles.size());
    {
        // A caller that found the pool busy with another mesh would do all its tiles alone: it waits instead.
        static std::mutex turn;
        const std::lock_guard lock(turn);
        Utils::ForBlocks(tiles.size(), 1,
                         [&](size_t i, size_t) { left[i] = ThinOutSome(mesh, tiles[i], fShortest, fFlat); });
    }

    // A second go at everything would take the surface twice as far from where it was.
    constexpr uint32_t Seam = None - 1;
    std::vector<uint32_t> owners(mesh.points.size(), None);
    for (uint32_t i = 0; i < left.size(); ++i)
        for (const Corners& face : left[i])
            for (const uint32_t v : face)
                owners[v] = owners[v] == None || owners[v] == i ? i : Seam;
    const auto isAtSeam = [&](const Corners& face) {
        return std::ranges::any_of(face, [&](uint32_t v) { return owners[v] == Seam; });
    };
    mesh.faces = std::vector<Corners>();
    std::vector<uint32_t> seams;
    for (std::vector<Corners>& faces : left) {
        for (const Corners& face : faces) {
            if (isAtSeam(face)) {
                seams.push_back(static_cast<uint32_t>(mesh.faces.size()));
                mesh.faces.push_back(face);
            }
        }
        std::erase_if(faces, isAtSeam);
    }
    left.push_back(ThinOutSome(mesh, seams, fShortest, fFlat));
    return Gather(mesh.points, left);
}

} // namespace Kiru::Geometry
