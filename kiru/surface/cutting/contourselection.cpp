#include "kiru/surface/cutting/contourselection.h"

#include "kiru/math/edgekey.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <cstdlib>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

/// The edges of a path, each with how often it is passed from its lower to its higher vertex, less the times
/// of the other direction: where the path comes back the same way it encloses nothing.
class PathEdges
{
public:
    PathEdges(std::span<const uint32_t> path, uint32_t nVertices) : onPath_(nVertices)
    {
        for (size_t i = 0; i < path.size(); ++i) {
            const uint32_t a = path[i], b = path[(i + 1) % path.size()];
            passes_[Math::GetEdgeKey(a, b)] += a < b ? 1 : -1;
            onPath_[a] = true;
        }
    }

    int CountPasses(uint32_t low, uint32_t high) const
    {
        if (!onPath_[low] || !onPath_[high])
            return 0;
        const auto found = passes_.find(Math::GetEdgeKey(low, high));
        return found == passes_.end() ? 0 : found->second;
    }

private:
    std::unordered_map<uint64_t, int> passes_;
    std::vector<bool> onPath_;
};

/// Between a face that winds as the path runs and one that winds against it.
struct Crossing {
    uint32_t nAlong;
    uint32_t nAgainst;
    int nPasses;
};

/// How often the path goes around each region, counted from the outer one. Empty when that has no answer: the
/// path doesn't divide the surface.
std::unordered_map<uint32_t, int> CountTurns(const std::vector<Crossing>& crossings, uint32_t nOuter)
{
    std::unordered_map<uint32_t, std::vector<std::pair<uint32_t, int>>> neighbours;
    for (const auto& [nAlong, nAgainst, nPasses] : crossings) {
        neighbours[nAlong].emplace_back(nAgainst, -nPasses);
        neighbours[nAgainst].emplace_back(nAlong, nPasses);
    }
    std::unordered_map<uint32_t, int> turns{{nOuter, 0}};
    std::vector<uint32_t> open{nOuter};
    while (!open.empty()) {
        const uint32_t nRegion = open.back();
        open.pop_back();
        for (const auto& [nNeighbour, nDifference] : neighbours[nRegion]) {
            const int nTurns = turns[nRegion] + nDifference;
            const auto [entry, bNew] = turns.try_emplace(nNeighbour, nTurns);
            if (bNew)
                open.push_back(nNeighbour);
            else if (entry->second != nTurns)
                return {};
        }
    }
    return turns;
}

} // namespace

std::vector<uint32_t> FindFacesOutsideContour(std::span<const Face> faces, uint32_t nVertices,
                                              std::span<const uint32_t> path)
{
    // Faces hang together over every edge that isn't part of the path.
    Utils::DisjointSets regions(faces.size());
    std::vector<Crossing> crossings;
    std::vector<uint32_t> borderFaces;
    const PathEdges pathEdges(path, nVertices);
    EdgeTable(faces, nVertices).VisitEdges([&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        const int nPasses = pathEdges.CountPasses(low, high);
        if (nPasses == 0) {
            for (FaceSide side : sides)
                regions.Join(sides[0].GetFace(), side.GetFace());
            if (sides.size() == 1)
                borderFaces.push_back(sides[0].GetFace());
            return;
        }
        const auto isAlong = [&](FaceSide side) {
            return (faces[side.GetFace()].nVertices[side.GetCorner()] == low) == (nPasses > 0);
        };
        const auto along = std::ranges::find_if(sides, isAlong);
        const auto against = std::ranges::find_if_not(sides, isAlong);
        if (along != sides.end() && against != sides.end())
            crossings.push_back({along->GetFace(), against->GetFace(), std::abs(nPasses)});
    });
    if (crossings.empty())
        return {};

    std::unordered_map<uint32_t, size_t> borders;
    for (uint32_t f : borderFaces)
        ++borders[regions.Find(f)];
    for (auto& [nAlong, nAgainst, nPasses] : crossings) {
        nAlong = regions.Find(nAlong);
        nAgainst = regions.Find(nAgainst);
    }
    uint32_t nOuter = crossings[0].nAgainst;
    for (const Crossing& crossing : crossings) {
        for (uint32_t nRegion : {crossing.nAgainst, crossing.nAlong}) {
            if (borders[nRegion] > borders[nOuter])
                nOuter = nRegion;
        }
    }
    if (borders[nOuter] == 0)
        nOuter = crossings[0].nAlong;

    const std::unordered_map<uint32_t, int> turns = CountTurns(crossings, nOuter);
    std::vector<uint32_t> outside;
    for (uint32_t f = 0; f < faces.size() && !turns.empty(); ++f) {
        const auto found = turns.find(regions.Find(f));
        if (found == turns.end() || found->second == 0)
            outside.push_back(f);
    }
    return outside;
}

} // namespace Kiru::Geometry
