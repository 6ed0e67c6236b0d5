/*
 * Collects directed edges where a surface ends or is otherwise not whole, and chains them into
 * loops of vertices. The three public functions differ in which edges they pick: all flawed ones,
 * those with a single face, or the largest connected group of the latter. All of them hand their
 * edges to ChainEdges, which uses each edge once and puts chains that don't close among the loops
 * as well.
 */
#include "kiru/surface/repair/holeloops.h"

#include "kiru/mesh/edgesbyend.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <unordered_map>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

struct Edge {
    uint32_t nFrom;
    uint32_t nTo;
};

// A side is named by the corner where it starts, and side 2 leads back to corner 0.
Edge GetEdge(std::span<const Face> faces, FaceSide side)
{
    const auto& corners = faces[side.GetFace()].nVertices;
    return {corners[side.GetCorner()], corners[(side.GetCorner() + 1) % 3]};
}

/// The edges at which the surface isn't whole, as the corners of their faces run.
std::vector<Edge> GetOpenEdges(std::span<const Face> faces, uint32_t nVertices)
{
    std::vector<Edge> open;
    const auto isOpen = [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        const auto getNormal = [&](FaceSide side) { return faces[side.GetFace()].vNormal; };
        // An edge with two faces counts only if their normals are more than about 168 degrees
        // apart, as in a fold. One face, or three and more, is enough by itself.
        return sides.size() != 2 || getNormal(sides[0]).Dot(getNormal(sides[1])) < -0.98f;
    };
    EdgeTable(faces, nVertices).VisitEdges(isOpen, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        // An edge is added once for each of its faces, so a fold gives two entries, which run in
        // opposite directions if its faces agree.
        for (const FaceSide side : sides)
            open.push_back(GetEdge(faces, side));
    });
    return open;
}

/// Of the edges with one face, the largest number that hangs together.
std::vector<Edge> GetOuterEdges(std::span<const Face> faces, uint32_t nVertices)
{
    std::vector<Edge> edges;
    Utils::DisjointSets parts(nVertices);
    const auto take = [&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        edges.push_back(GetEdge(faces, sides[0]));
        parts.Join(low, high);
    };
    EdgeTable(faces, nVertices).VisitEdges(IsBorder, take);
    std::unordered_map<uint32_t, size_t> sizes;
    // Only now are all parts joined. Counting earlier would spread one part over several numbers.
    for (const Edge& edge : edges)
        ++sizes[parts.Find(edge.nFrom)];
    // The first of equals.
    uint32_t nLargest = 0;
    size_t size = 0;
    for (const Edge& edge : edges) {
        const uint32_t nPart = parts.Find(edge.nFrom);
        if (sizes[nPart] > size) {
            size = sizes[nPart];
            nLargest = nPart;
        }
    }
    std::erase_if(edges, [&](const Edge& edge) { return parts.Find(edge.nFrom) != nLargest; });
    return edges;
}

/// Adds the vertices of the loops, each as long as can be.
void ChainEdges(std::vector<Edge>&& edges, std::list<std::list<uint32_t>>& loops)
{
    // With a fixed order, where loops begin doesn't depend on the order in which the table visits
    // the edges.
    std::sort(edges.begin(), edges.end(), [](const Edge& a, const Edge& b) {
        return a.nFrom != b.nFrom ? a.nFrom < b.nFrom : a.nTo < b.nTo;
    });
    std::vector<bool> taken(edges.size());
    Mesh::EdgesByEnd starting(edges, &Edge::nFrom);
    Mesh::EdgesByEnd ending(edges, &Edge::nTo);
    // An edge must leave both indexes at once, or it could be found again from its other end.
    const auto take = [&](size_t edge) {
        taken[edge] = true;
        starting.Take(edge);
        ending.Take(edge);
    };
    for (size_t first = 0; first < edges.size(); ++first) {
        if (taken[first])
            continue;
        take(first);
        std::list<uint32_t>& loop = loops.emplace_back(std::list{edges[first].nFrom, edges[first].nTo});
        // The edge is marked as taken only after its vertex was added. From 1-2, the edges 2-3 and
        // 3-1 give 1, 2, 3, 1, and then nothing is left to start from 1.
        for (size_t next; (next = starting.Find(loop.back())) < edges.size(); take(next))
            loop.push_back(edges[next].nTo);
        // The first edge may lie in the middle of an open chain, so this goes on at its front: 1-2
        // is met before 3-1, and together they become 3, 1, 2.
        for (size_t next; (next = ending.Find(loop.front())) < edges.size(); take(next))
            loop.push_front(edges[next].nFrom);
        if (loop.front() != loop.back())
            Utils::Log("Found not closed hole");
    }
}

} // namespace

bool FindHoleLoops(std::span<const Face> faces, uint32_t nVertices, std::list<std::list<uint32_t>>& loops)
{
    std::vector<Edge> edges = GetOpenEdges(faces, nVertices);
    // Has to be read before the edges are moved away.
    const bool bWhole = edges.empty();
    ChainEdges(std::move(edges), loops);
    Utils::Log("Found %d holes", static_cast<int>(loops.size()));
    return bWhole;
}

std::list<std::list<uint32_t>> FindBorderLoops(std::span<const Face> faces, uint32_t nVertices)
{
    std::vector<Edge> edges;
    EdgeTable(faces, nVertices)
        .VisitEdges(IsBorder, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            edges.push_back(GetEdge(faces, sides[0]));
        });
    std::list<std::list<uint32_t>> loops;
    ChainEdges(std::move(edges), loops);
    return loops;
}

// The edges go through the loops so that they come out one after another. A closed loop 1, 2, 3, 1
// gives three edges. Each loop has at least two vertices, so there is always a second one to begin
// with.
std::vector<EdgeWithAdditionalFlags> FindOuterBorder(std::span<const Face> faces, uint32_t nVertices)
{
    std::list<std::list<uint32_t>> loops;
    ChainEdges(GetOuterEdges(faces, nVertices), loops);
    std::vector<EdgeWithAdditionalFlags> border;
    for (const std::list<uint32_t>& loop : loops) {
        for (auto next = std::next(loop.begin()); next != loop.end(); ++next)
            border.emplace_back(*std::prev(next), *next);
    }
    return border;
}

} // namespace Kiru::Geometry
