/*
 * Finds concave vertices, widens them into bands and thins these to lines, whose loose ends can
 * then be joined along the mesh. Thinning decides vertex by vertex, from how often the ring of
 * neighbours enters and leaves the set. A set of vertices can also serve as the barrier at which a
 * region grown from seeds stops.
 */
#include "kiru/mesh/separationlines.h"

#include "kiru/mesh/findshortestpath.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/mesh/vertexrings.h"

#include <algorithm>
#include <array>

namespace Kiru::Mesh
{

namespace
{

/// In an order that doesn't depend on the library.
std::vector<int> GetSorted(const VertexSet& set)
{
    std::vector<int> vertices(set.begin(), set.end());
    std::ranges::sort(vertices);
    return vertices;
}

size_t CountNeighboursIn(const std::vector<int>& neighbours, const VertexSet& set)
{
    return std::ranges::count_if(neighbours, [&](int n) { return set.contains(n); });
}

} // namespace

VertexSet GrowRegion(const Mesh& mesh, std::span<const int> seeds, const VertexSet& barrier)
{
    // The barrier is asked only about neighbours: a seed on it stays in the region and grows from
    // there.
    VertexSet region(seeds.begin(), seeds.end());
    std::vector<int> work(seeds.begin(), seeds.end());
    for (size_t i = 0; i < work.size(); ++i) {
        for (const int n : mesh.GetVertexNeighbours(work[i])) {
            if (!barrier.contains(n) && region.insert(n).second)
                work.push_back(n);
        }
    }
    return region;
}

VertexSet GrowRegionFrom(const Mesh& mesh, int nSeed, const VertexSet& barrier)
{
    return GrowRegion(mesh, {&nSeed, 1}, barrier);
}

int CountRingTransitions(const Mesh& mesh, int v, const VertexSet& set)
{
    if (mesh.IsBorderVertex(v))
        return 0;
    // Each face has one edge of the way.
    int nTransitions = 0;
    for (const int f : mesh.GetVertex(v).setFaces) {
        const std::array<int, 3>& corners = mesh.GetFace(f).nVertices;
        const auto i = std::ranges::find(corners, v) - corners.begin();
        // On a closed ring the count is even: 2 for a single run of neighbours in the set, 4 for
        // two runs with gaps between them.
        nTransitions += set.contains(corners[(i + 1) % 3]) != set.contains(corners[(i + 2) % 3]);
    }
    return nTransitions;
}

void ThinRegionBorder(const Mesh& mesh, VertexSet& set)
{
    constexpr int MostPasses = 20;
    for (int pass = 0; pass < MostPasses; ++pass) {
        std::vector<int> border = GetSorted(set);
        std::erase_if(border, [&](int v) {
            const std::vector<int> neighbours = mesh.GetVertexNeighbours(v);
            return CountNeighboursIn(neighbours, set) == neighbours.size();
        });
        // One after the other: both sides of a thin band may not go at once.
        const size_t nBefore = set.size();
        for (const int v : border) {
            // Counted on the set as it is now, with the earlier ones gone. At 0 or 2 a vertex
            // goes; from 4 on it stays, as it joins separate runs of neighbours.
            if (CountRingTransitions(mesh, v, set) <= 3)
                set.erase(v);
        }
        if (set.size() == nBefore)
            return;
    }
}

VertexSet ThinRegionBorderOf(const Mesh& mesh, VertexSet set)
{
    ThinRegionBorder(mesh, set);
    return set;
}

VertexSet FindSeparationLines(const Mesh& mesh, float fThreshold)
{
    constexpr int Rings = 2;
    std::vector<int> concave = mesh.GetValidVertices();
    const VertexSet others = FindVerticesAboveOffset(mesh, Rings, fThreshold, concave);
    std::erase_if(concave, [&](int v) { return others.contains(v); });
    // Widened first, so that patches a few vertices apart can become one band before the thinning.
    return ThinRegionBorderOf(mesh, GrowVertexRings(mesh, Rings, concave));
}

void CloseLineGaps(const Mesh& mesh, VertexSet& lines, float fWidest)
{
    std::vector<int> ends = GetSorted(lines);
    // An end has exactly one neighbour in the lines; a vertex on its own has none and doesn't
    // count. The ends are settled before any path is added.
    std::erase_if(ends, [&](int v) { return CountNeighboursIn(mesh.GetVertexNeighbours(v), lines) != 1; });
    std::vector<Point> places;
    for (const int v : ends)
        places.push_back(mesh.GetVertexPosition(v));
    const VertexCells cells(places, fWidest);
    for (size_t i = 0; i < ends.size(); ++i) {
        cells.VisitNear(places[i], fWidest, [&](uint32_t begin, uint32_t end) {
            for (uint32_t k = begin; k < end; ++k) {
                const uint32_t other = cells.GetOrder()[k];
                // The cells give only candidates, so the distance is measured here. The order test
                // takes each pair once, and no end with itself.
                if (other >= i || places[i].Distance(places[other]) > fWidest)
                    continue;
                const std::vector<int> path = FindShortestPath(mesh, ends[other], ends[i]);
                lines.insert(path.begin(), path.end());
            }
        });
    }
}

} // namespace Kiru::Mesh
