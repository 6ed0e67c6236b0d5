/*
 * Grows, closes and selects sets of vertices by their neighbours in the mesh. Growing goes ring by
 * ring, from a front of the vertices added last. Closing grows a set and then strips its rim,
 * which fills small gaps. The selection grows rings around each vertex and compares their mean
 * height over its tangent plane with a threshold.
 */
#include "kiru/mesh/vertexrings.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <vector>

namespace Kiru::Mesh
{

std::unordered_set<int> GrowVertexRings(const Mesh& mesh, int nRings, std::span<const int> start)
{
    std::unordered_set<int> grown(start.begin(), start.end());
    std::vector<int> front(start.begin(), start.end());
    for (int ring = 0; ring < nRings && !front.empty(); ++ring) {
        std::vector<int> next;
        for (int v : front) {
            for (int neighbour : mesh.GetVertexNeighbours(v)) {
                // A neighbour already in the set isn't added to the front again, so no vertex is
                // expanded anew in a later ring.
                if (grown.insert(neighbour).second)
                    next.push_back(neighbour);
            }
        }
        front.swap(next);
    }
    return grown;
}

std::unordered_set<int> GrowVertexRings(const Mesh& mesh, int nRings, const std::unordered_set<int>& start)
{
    return GrowVertexRings(mesh, nRings, std::vector<int>(start.begin(), start.end()));
}

std::unordered_set<int> CloseVertexSet(const Mesh& mesh, int nGrow, int nShrink,
                                       const std::unordered_set<int>& set)
{
    std::unordered_set<int> closed = GrowVertexRings(mesh, nGrow, set);
    for (int ring = 0; ring < nShrink && !closed.empty(); ++ring) {
        // The rim is collected before it is erased: the test must see the set unchanged, or the
        // removal would run on inwards within one ring.
        std::vector<int> border;
        for (int v : closed) {
            const std::vector<int> neighbours = mesh.GetVertexNeighbours(v);
            // A vertex on the border of the mesh stays as long as its neighbours are in the set,
            // so nothing is stripped from that side.
            if (std::any_of(neighbours.begin(), neighbours.end(),
                            [&closed](int neighbour) { return !closed.contains(neighbour); }))
                border.push_back(v);
        }
        for (int v : border)
            closed.erase(v);
    }
    return closed;
}

// Positive where the surroundings rise to the side the normal points to, negative where they fall
// away.
std::pair<int, float> MeanRingOffset(const Mesh& mesh, int nRings, int v)
{
    Vector normal = mesh.GetVertex(v).vNormal;
    normal.Normalize();
    const Point at = mesh.GetVertexPosition(v);
    const std::unordered_set<int> around = GrowVertexRings(mesh, nRings, std::span(&v, 1));
    float sum = 0;
    for (int neighbour : around)
        sum += normal.Dot(mesh.GetVertexPosition(neighbour) - at);
    // The vertex itself is counted with height 0, so the divisor is at least 1. Three neighbours
    // at 0.3, 0.3 and 0.6 give 1.2 / 4 = 0.3.
    return {v, sum / static_cast<float>(around.size())};
}

std::unordered_set<int> FindVerticesAboveOffset(const Mesh& mesh, int nRings, float fThreshold,
                                                std::span<const int> vertices)
{
    // Bytes, as blocks may run at the same time and the packed bits of a vector of bool can't be
    // written independently. The set is filled afterwards, by one thread.
    std::vector<char> above(vertices.size());
    Utils::ForBlocks(vertices.size(), 1024, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            above[i] = MeanRingOffset(mesh, nRings, vertices[i]).second >= fThreshold;
    });
    std::unordered_set<int> found;
    for (size_t i = 0; i < vertices.size(); ++i) {
        if (above[i])
            found.insert(vertices[i]);
    }
    return found;
}

} // namespace Kiru::Mesh
