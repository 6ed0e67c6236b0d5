/*
 * Prepares the surface of one operand by collapsing its short edges and closing its open borders.
 * Both work on the faces in the operand's own range and move corners through a table of
 * replacements, which leaves the old vertices in place but unused. Borders are found by counting
 * how often faces run through each edge in either direction. What is still open once equal points
 * are joined gets a fan of faces around a new middle vertex.
 */
#include "kiru/mesh/boolean/operandrepair.h"

#include "kiru/mesh/boolean/lists.h"
#include "kiru/mesh/pointgrid.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/disjointsets.h"

#include <atomic>
#include <cstdlib>
#include <numeric>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Utils::ForBlocks;
using Edge = std::pair<uint32_t, uint32_t>;

constexpr size_t BlockSize = 8192;

/// Moves the corners of the operand's faces to other vertices, which keeps a closed surface closed. Returns
/// how many faces lost a side by it.
size_t ReplaceVertices(WorkingMesh& mesh, const BooleanOperandData& operand,
                       const std::vector<uint32_t>& replacements)
{
    std::atomic<size_t> nLost{0};
    ForBlocks(operand.nFaceEnd - operand.nFirstFace, BlockSize, [&](size_t begin, size_t end) {
        size_t lost = 0;
        for (size_t f = operand.nFirstFace + begin; f < operand.nFirstFace + end; ++f) {
            Corners& c = mesh.faces[f];
            // Faces that had already lost a side are left alone, so nobody counts them twice.
            if (IsDegenerate(c))
                continue;
            // Looked up once and not followed further: a vertex that others are moved to must not
            // itself be moved in the same table. Both callers keep to that.
            for (uint32_t& v : c)
                v = replacements[v - operand.nFirstVertex];
            lost += IsDegenerate(c);
        }
        nLost += lost;
    });
    return nLost;
}

std::vector<Edge> FindShortEdges(const WorkingMesh& mesh, const BooleanOperandData& operand, double dLimit)
{
    std::vector<Edge> edges = Utils::CollectInBlocks<Edge>(
        operand.nFaceEnd - operand.nFirstFace, BlockSize,
        [&](size_t begin, size_t end, std::vector<Edge>& found) {
            for (size_t f = operand.nFirstFace + begin; f < operand.nFirstFace + end; ++f) {
                const Corners& c = mesh.faces[f];
                for (int k = 0; k < 3 && !IsDegenerate(c); ++k) {
                    const auto [a, b] = std::minmax(c[k], c[(k + 1) % 3]);
                    // An edge of exactly the limit stays.
                    if ((mesh.positions[a] - mesh.positions[b]).Length() < dLimit)
                        found.emplace_back(a, b);
                }
            }
        });
    // Two faces usually share an edge, which is listed once after this. The sorting also makes the
    // order, and with it the outcome of a collapse, independent of the threads.
    SortUnique(edges);
    return edges;
}

/// An edge that more faces run through in one direction than in the other, and how many more.
struct OpenEdge {
    uint32_t nFrom;
    uint32_t nTo;
    int nSurplus;
};

/// Spread over all bits, so that the edges of one vertex don't cancel out by chance.
uint64_t Scramble(uint64_t n)
{
    // Each step can be undone, so different vertices get different values, and two opposite edges
    // to different vertices can't cancel out.
    n = (n + 1) * 0x9E3779B97F4A7C15u;
    n = (n ^ n >> 32) * 0xD6E8FEB86659FD93u;
    return n ^ n >> 32;
}

std::vector<OpenEdge> FindOpenEdges(const WorkingMesh& mesh, const BooleanOperandData& operand)
{
    const uint32_t count = operand.nFaceEnd - operand.nFirstFace;
    const auto visitEdges = [&](size_t begin, size_t end, auto visit) {
        for (size_t f = operand.nFirstFace + begin; f < operand.nFirstFace + end; ++f) {
            const Corners& c = mesh.faces[f];
            // A face with two equal corners runs both ways through the one edge it has left, so
            // leaving it out changes no balance.
            for (int k = 0; k < 3 && !IsDegenerate(c); ++k)
                visit(c[k], c[(k + 1) % 3]);
        }
    };

    // The sum over the edges at their lower vertex is 0 unless one of them is open, so few are left to sort.
    std::vector<uint64_t> balances(operand.nVertexEnd - operand.nFirstVertex);
    ForBlocks(count, BlockSize, [&](size_t begin, size_t end) {
        visitEdges(begin, end, [&](uint32_t a, uint32_t b) {
            std::atomic_ref balance(balances[std::min(a, b) - operand.nFirstVertex]);
            // The value of the higher vertex is added in one direction and subtracted in the
            // other. Sides 3 to 7 and 7 to 3 add and subtract Scramble(7) at vertex 3, which
            // leaves 0 in any order, as unsigned numbers wrap around.
            balance.fetch_add(a < b ? Scramble(b) : -Scramble(a), std::memory_order_relaxed);
        });
    });
    using Side = std::pair<Edge, int>;
    std::vector<Side> sides = Utils::CollectInBlocks<Side>(
        count, BlockSize, [&](size_t begin, size_t end, std::vector<Side>& found) {
            visitEdges(begin, end, [&](uint32_t a, uint32_t b) {
                // Closed edges that share their lower vertex with an open one get in as well.
                // Their sum below is 0, so they drop out there.
                if (balances[std::min(a, b) - operand.nFirstVertex] != 0)
                    found.emplace_back(std::minmax(a, b), a < b ? 1 : -1);
            });
        });
    std::sort(sides.begin(), sides.end());

    std::vector<OpenEdge> open;
    for (size_t i = 0; i < sides.size();) {
        const Edge edge = sides[i].first;
        int surplus = 0;
        for (; i < sides.size() && sides[i].first == edge; ++i)
            surplus += sides[i].second;
        // Two sides 3 to 7 and one 7 to 3 leave a surplus of 1 from 3 to 7. A negative sum turns
        // the edge round, so that nSurplus is above 0 in each entry.
        if (surplus > 0)
            open.push_back({edge.first, edge.second, surplus});
        else if (surplus < 0)
            open.push_back({edge.second, edge.first, -surplus});
    }
    return open;
}

std::vector<uint32_t> GetVertices(const std::vector<OpenEdge>& edges)
{
    std::vector<uint32_t> vertices;
    for (const OpenEdge& edge : edges)
        vertices.insert(vertices.end(), {edge.nFrom, edge.nTo});
    SortUnique(vertices);
    return vertices;
}

/// Files that list each triangle with its own corners leave seams that only look like borders.
bool JoinEqualPoints(WorkingMesh& mesh, const BooleanOperandData& operand, const std::vector<OpenEdge>& edges)
{
    // Only vertices at open edges are compared. Equal points elsewhere stay apart, so parts of a
    // closed surface that merely touch aren't joined there.
    const std::vector<uint32_t> vertices = GetVertices(edges);
    std::vector<uint32_t> replacements(operand.nVertexEnd - operand.nFirstVertex);
    std::iota(replacements.begin(), replacements.end(), operand.nFirstVertex);
    PointGrid grid;
    grid.Reserve(vertices.size());
    bool bJoined = false;
    for (const uint32_t v : vertices) {
        const int same = grid.Find(mesh.positions[v]);
        if (same < 0) {
            grid.Insert(mesh.positions[v], static_cast<int>(v));
        } else {
            // Goes to a vertex that was put into the grid before and is never replaced itself. As
            // the vertices are sorted, it has a lower number.
            replacements[v - operand.nFirstVertex] = static_cast<uint32_t>(same);
            bJoined = true;
        }
    }
    if (bJoined)
        ReplaceVertices(mesh, operand, replacements);
    return bJoined;
}

/// The number of the border that each edge belongs to: edges that hang together are one border.
std::vector<uint32_t> NumberBorders(const std::vector<OpenEdge>& edges)
{
    const std::vector<uint32_t> vertices = GetVertices(edges);
    const auto getPlace = [&](uint32_t v) {
        return static_cast<uint32_t>(std::lower_bound(vertices.begin(), vertices.end(), v) -
                                     vertices.begin());
    };
    Utils::DisjointSets sets(vertices.size());
    for (const OpenEdge& edge : edges)
        sets.Join(getPlace(edge.nFrom), getPlace(edge.nTo));

    std::vector<uint32_t> borders, numbers(vertices.size(), UINT32_MAX);
    uint32_t count = 0;
    for (const OpenEdge& edge : edges) {
        // Both ends of an edge are in the same set, so one of them is enough. Borders are numbered
        // from 0 in the order in which their first edges come, which BridgeOpenBorders needs to
        // build its sums.
        uint32_t& number = numbers[sets.Find(getPlace(edge.nFrom))];
        if (number == UINT32_MAX)
            number = count++;
        borders.push_back(number);
    }
    return borders;
}

} // namespace

size_t CollapseShortEdges(WorkingMesh& mesh, const BooleanOperandData& operand, double dLimit)
{
    size_t lost = 0;
    for (;;) {
        // Searched anew each round, as moved corners change the lengths of other edges. The first
        // edge in the list always collapses, and at least one face loses a side with it, so the
        // rounds come to an end.
        const std::vector<Edge> edges = FindShortEdges(mesh, operand, dLimit);
        if (edges.empty())
            return lost;
        // A vertex that others have moved to stays where it is in this round: chains of short edges would
        // otherwise shrink to a point.
        std::vector<uint32_t> replacements(operand.nVertexEnd - operand.nFirstVertex);
        std::iota(replacements.begin(), replacements.end(), operand.nFirstVertex);
        std::vector<bool> settled(replacements.size());
        for (const auto& [a, b] : edges) {
            const uint32_t first = a - operand.nFirstVertex, second = b - operand.nFirstVertex;
            // With short edges 1-2, 2-3 and 3-4, vertex 2 moves to 1, the second edge is passed
            // over because 2 has moved, and 4 moves to 3. The next round looks at 1-3. Several
            // vertices may still move to the same one, which keeps its position.
            if (replacements[first] != a || settled[second])
                continue;
            replacements[second] = a;
            settled[first] = settled[second] = true;
        }
        lost += ReplaceVertices(mesh, operand, replacements);
    }
}

void BridgeOpenBorders(WorkingMesh& mesh, BooleanOperandData& operand)
{
    std::vector<OpenEdge> edges = FindOpenEdges(mesh, operand);
    // Joining changes the corners of faces, so the first list of edges no longer holds.
    if (JoinEqualPoints(mesh, operand, edges))
        edges = FindOpenEdges(mesh, operand);

    const std::vector<uint32_t> borders = NumberBorders(edges);
    std::vector<std::pair<Math::PointD, int>> sums;
    for (size_t i = 0; i < edges.size(); ++i) {
        // A number equal to the count of sums can only be the next new border.
        if (borders[i] == sums.size())
            sums.emplace_back();
        // Both ends of each edge count, so a border of four edges adds eight points. In a simple
        // loop each corner counts twice, which leaves the mean of the corners.
        sums[borders[i]].first +=
            Math::PointD(mesh.positions[edges[i].nFrom]) + Math::PointD(mesh.positions[edges[i].nTo]);
        sums[borders[i]].second += 2;
    }
    // The middle of border i gets the number nVertexEnd + i. This holds only if the operand's
    // vertices are the last in the mesh, and its new faces likewise have to follow directly on its
    // old ones.
    for (const auto& [sum, number] : sums)
        mesh.positions.emplace_back(sum / number);
    for (size_t i = 0; i < edges.size(); ++i) {
        // Runs through the open edge backwards, once for each surplus face, which brings it into
        // balance. The sides to the middle cancel out among themselves, since as many surplus
        // edges end at a vertex as start there.
        const Corners face{edges[i].nTo, edges[i].nFrom, operand.nVertexEnd + borders[i]};
        mesh.faces.insert(mesh.faces.end(), edges[i].nSurplus, face);
    }
    // Moved only now, because the faces above are numbered from the old end.
    operand.nVertexEnd = static_cast<uint32_t>(mesh.positions.size());
    operand.nFaceEnd = static_cast<uint32_t>(mesh.faces.size());
}

} // namespace Kiru::Mesh::Boolean
