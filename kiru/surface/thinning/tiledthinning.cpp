#include "kiru/surface/thinning/tiledthinning.h"

#include "kiru/surface/thinning/trianglethinning.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <bit>
#include <map>
#include <numeric>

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

/// Numbers the vertices of a tile in the order in which they are met. One table: a node for each vertex would
/// make all threads wait for each other's memory.
class TileNumbers
{
public:
    explicit TileNumbers(size_t nFaces) : slots_(std::bit_ceil(3 * nFaces + 1), Slot{None, 0}) {}

    /// Of the vertex, and whether it is new.
    std::pair<uint32_t, bool> Find(uint32_t v)
    {
        constexpr uint64_t Spread = 0x9E3779B97F4A7C15;
        for (size_t i = v * Spread >> 32 & (slots_.size() - 1);; i = (i + 1) & (slots_.size() - 1)) {
            if (slots_[i].nVertex == v)
                return {slots_[i].nNumber, false};
            if (slots_[i].nVertex == None) {
                slots_[i] = {v, nNext_};
                return {nNext_++, true};
            }
        }
    }

private:
    struct Slot {
        uint32_t nVertex;
        uint32_t nNumber;
    };
    std::vector<Slot> slots_;
    uint32_t nNext_ = 0;
};

/// What is left of these faces. Vertices that they share with others stay; the rest may move.
std::vector<Corners> ThinOutSome(BareMesh& mesh, const std::vector<uint32_t>& faces, float fShortest,
                                 float fFlat)
{
    MeshArrays tile;
    tile.faces.reserve(faces.size());
    tile.vertices.reserve(faces.size() * 2 / 3);
    std::vector<uint32_t> sources;
    TileNumbers numbers(faces.size());
    for (const uint32_t f : faces) {
        for (uint32_t& v : tile.faces.emplace_back().nVertices = mesh.faces[f]) {
            const auto [nNumber, bNew] = numbers.Find(v);
            if (bNew) {
                sources.push_back(v);
                tile.vertices.emplace_back(mesh.points[v]);
            }
            v = nNumber;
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

/// Those of each square, whose corners lie at so much of its side.
std::vector<std::vector<uint32_t>> SortIntoTiles(const BareMesh& mesh, float fTileSide, float fShift)
{
    using Place = std::pair<int, int>;
    std::map<Place, size_t> places;
    std::vector<std::vector<uint32_t>> tiles;
    auto last = places.end();
    for (uint32_t f = 0; f < mesh.faces.size(); ++f) {
        const Math::Point& p = mesh.points[mesh.faces[f][0]];
        const Place place(static_cast<int>(p.x / fTileSide + fShift),
                          static_cast<int>(p.y / fTileSide + fShift));
        if (last == places.end() || last->first != place) {
            last = places.try_emplace(place, tiles.size()).first;
            tiles.resize(places.size());
        }
        tiles[last->second].push_back(f);
    }
    return tiles;
}

} // namespace

BareMesh ThinOutInTiles(BareMesh mesh, float fShortest, float fFlat, float fTileSide)
{
    std::vector<std::vector<Corners>> done;
    // The seams between the tiles cross the middles of the next ones, and of those little is left.
    for (const float fShift : {0.0f, 0.5f}) {
        const std::vector<std::vector<uint32_t>> tiles = SortIntoTiles(mesh, fTileSide, fShift);
        std::vector<std::vector<Corners>> left(tiles.size());
        Utils::ForBlocks(tiles.size(), 1,
                         [&](size_t i, size_t) { left[i] = ThinOutSome(mesh, tiles[i], fShortest, fFlat); });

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
        for (std::vector<Corners>& faces : left) {
            std::ranges::copy_if(faces, std::back_inserter(mesh.faces), isAtSeam);
            std::erase_if(faces, isAtSeam);
            done.push_back(std::move(faces));
        }
    }
    std::vector<uint32_t> rest(mesh.faces.size());
    std::iota(rest.begin(), rest.end(), 0);
    done.push_back(ThinOutSome(mesh, rest, fShortest, fFlat));
    return Gather(mesh.points, done);
}

} // namespace Kiru::Geometry
