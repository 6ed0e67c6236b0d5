/*
 * Divides a surface along a closed path of points and returns the faces on the outer side. Faces
 * are joined into regions over all edges but those of the path, and the faces beside the path tell
 * which side a region is on. The result is empty if the path doesn't part the surface.
 */
#include "kiru/geometry/contourselection.h"

#include "kiru/geometry/edgetable.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <array>
#include <unordered_map>

namespace Kiru::Geometry
{

std::vector<uint32_t> FindFacesOutsideContour(std::span<const Face> faces, uint32_t nVertices,
                                              std::span<const uint32_t> path)
{
    std::unordered_map<uint64_t, bool> pathEdges;
    const auto getKey = [](uint32_t a, uint32_t b) { return static_cast<uint64_t>(a) << 32 | b; };
    std::vector<bool> onPath(nVertices);
    for (size_t i = 0; i < path.size(); ++i) {
        const uint32_t a = path[i], b = path[(i + 1) % path.size()];
        // The key has the smaller number first, the value keeps the direction: a step from 5 to 2
        // is stored under (2, 5) as false.
        pathEdges[getKey(std::min(a, b), std::max(a, b))] = a < b;
        onPath[a] = true;
    }

    // Faces hang together over every edge that isn't part of the path.
    Utils::DisjointSets regions(faces.size());
    std::array<std::vector<uint32_t>, 2> seeds;
    std::vector<uint32_t> borderFaces;
    EdgeTable(faces, nVertices).VisitEdges([&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        const auto pathEdge =
            onPath[low] && onPath[high] ? pathEdges.find(getKey(low, high)) : pathEdges.end();
        if (pathEdge != pathEdges.end()) {
            for (FaceSide side : sides) {
                const bool bUpwards = faces[side.GetFace()].nVertices[side.GetCorner()] == low;
                // Seeds 1 run along the edge in the direction of the path, seeds 0 against it.
                seeds[bUpwards == pathEdge->second].push_back(side.GetFace());
            }
            return;
        }
        for (FaceSide side : sides)
            regions.Join(sides[0].GetFace(), side.GetFace());
        if (sides.size() == 1)
            borderFaces.push_back(sides[0].GetFace());
    });

    if (seeds[0].empty() || seeds[1].empty())
        return {};

    // By region: bit 0 to the one side of the path, bit 1 to the other.
    std::vector<uint8_t> sidesOfRegion(faces.size());
    for (int i = 0; i < 2; ++i) {
        for (uint32_t f : seeds[i])
            sidesOfRegion[regions.Find(f)] |= 1 << i;
    }
    // A region with both bits holds a seed of either kind, so looking through one list is enough.
    for (uint32_t f : seeds[0]) {
        if (sidesOfRegion[regions.Find(f)] == 3)
            return {};
    }
    std::array<size_t, 4> borderOfSide{};
    for (uint32_t f : borderFaces)
        ++borderOfSide[sidesOfRegion[regions.Find(f)]];
    // The side with more open border edges is outside. Counts of 4 and 0 make side 2 the inside, 0
    // and 3 side 1; equal counts give 2, or 1 if both are 0.
    const uint8_t inside = borderOfSide[1] > 0 && borderOfSide[1] >= borderOfSide[2] ? 2 : 1;

    std::vector<uint32_t> outside;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        // Regions that don't touch the path have 0 here and go with the outside.
        if (sidesOfRegion[regions.Find(f)] != inside)
            outside.push_back(f);
    }
    return outside;
}

} // namespace Kiru::Geometry
