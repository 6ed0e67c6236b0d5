/*
 * Finds shortest chains of edges with an A* search that begins at the goal, so that the parents
 * lead from the start forwards and the path needs no reversal. Reach enters a vertex or improves
 * its way; Append closes the most promising entry until that is the start. One PathSearch serves
 * several legs in turn, as Reset undoes just what the last leg has reached.
 */
#include "kiru/mesh/findshortestpath.h"

#include <queue>

#include <bit>
#include <functional>

namespace Kiru::Mesh
{

namespace
{

/// Searches from the goal to the start, always at the vertex whose way through looks shortest.
class PathSearch
{
public:
    explicit PathSearch(const Mesh& searchedMesh)
        : mesh(searchedMesh), vecRecordOf(searchedMesh.GetVertexCount(), None)
    {
    }

    /// Appends the path without its last vertex.
    bool Append(std::vector<int>& path, int from, int to)
    {
        if (!mesh.IsVertexValid(from) || !mesh.IsVertexValid(to))
            return false;
        Reset();
        Reach(to, to, 0, from);
        while (!queueOpen.empty()) {
            // The lower half holds the inverted record number; the cast drops the estimate above
            // it.
            const size_t current = ~static_cast<uint32_t>(queueOpen.top());
            queueOpen.pop();
            if (vecRecords[current].bClosed)
                continue;
            vecRecords[current].bClosed = true;
            const int vertex = vecRecords[current].nVertex;
            if (vertex == from) {
                for (int v = from; v != to; v = vecRecords[vecRecordOf[v]].nParent)
                    path.push_back(v);
                // The loop above adds nothing when both ends are the same, so the vertex is added
                // here.
                if (from == to)
                    path.push_back(from);
                return true;
            }
            const float cost = vecRecords[current].fCost;
            for (int f : mesh.GetVertex(vertex).setFaces) {
                for (int neighbour : mesh.GetFace(f).nVertices) {
                    if (neighbour != vertex)
                        Reach(neighbour, vertex, cost + mesh.GetVertexDistance(vertex, neighbour), from);
                }
            }
        }
        return false;
    }

private:
    static constexpr int None = -1;

    struct Record {
        int nVertex;
        int nParent;
        float fCost;
        bool bClosed;
    };

    void Reset()
    {
        // Runs before the records are cleared, as they alone tell which entries to undo; after a
        // short leg on a large mesh this costs little.
        for (const Record& record : vecRecords)
            vecRecordOf[record.nVertex] = None;
        vecRecords.clear();
        queueOpen = {};
    }

    void Reach(int vertex, int parent, float cost, int from)
    {
        if (vecRecordOf[vertex] == None) {
            vecRecordOf[vertex] = static_cast<int>(vecRecords.size());
            vecRecords.push_back({vertex, parent, cost, false});
        } else {
            Record& record = vecRecords[vecRecordOf[vertex]];
            // A closed vertex stays as it is, and an equal cost isn't entered again.
            if (record.bClosed || !(record.fCost > cost))
                return;
            record.nParent = parent;
            record.fCost = cost;
        }
        // The bits of positive floats are in the order of their values. Of equal estimates the vertex that
        // was reached last is the first.
        const float estimate = cost + mesh.GetVertexDistance(vertex, from);
        // The record number is inverted so that later ones sort first: of records 3 and 5 with one
        // estimate, 5 comes out before 3.
        queueOpen.push(static_cast<uint64_t>(std::bit_cast<uint32_t>(estimate)) << 32 |
                       ~static_cast<uint32_t>(vecRecordOf[vertex]));
    }

    const Mesh& mesh;
    std::vector<int> vecRecordOf;
    std::vector<Record> vecRecords;
    /// A vertex with a better way is entered again; its older entry comes later and finds it closed.
    std::priority_queue<uint64_t, std::vector<uint64_t>, std::greater<>> queueOpen;
};

} // namespace

std::vector<int> FindShortestPath(const Mesh& mesh, int from, int to)
{
    std::vector<int> path;
    if (PathSearch(mesh).Append(path, from, to))
        path.push_back(to);
    return path;
}

std::vector<int> FindPathThroughVertices(const Mesh& mesh, std::span<const int> vertices, bool bClosed)
{
    std::vector<int> path;
    if (vertices.empty() || !mesh.IsVertexValid(vertices.front()))
        return path;
    PathSearch search(mesh);
    // Each leg leaves out its last vertex, since the next one begins with it: the legs 1-4-2 and
    // 2-5-3 give 1, 4 and 2, 5, and the 3 is added below when the path stays open.
    for (size_t i = 1; i < vertices.size(); ++i) {
        if (!search.Append(path, vertices[i - 1], vertices[i]))
            return {};
    }
    if (!bClosed)
        path.push_back(vertices.back());
    else if (!search.Append(path, vertices.back(), vertices.front()))
        return {};
    return path;
}

} // namespace Kiru::Mesh
