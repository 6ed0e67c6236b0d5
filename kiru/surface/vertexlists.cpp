/*
 * Builds the lists in two passes over the faces, one to count the room each needs and one to fill
 * it. Until the memory is there nCount is the size to ask for, then it restarts at 0 as the next
 * place to write.
 */
#include "kiru/surface/vertexlists.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Makes room for so many values for each corner of a face.
bool Allocate(std::span<const Face> faces, uint32_t nPerCorner, std::vector<VertexConnections>& lists)
{
    for (const Face& face : faces) {
        for (uint32_t v : face.nVertices)
            lists[v].nCount += nPerCorner;
    }
    bool bAllocated = true;
    for (VertexConnections& list : lists) {
        // After a failure no more is allocated, but the counts still go back to 0.
        bAllocated = bAllocated && list.MemoryAlloc();
        list.nCount = 0;
    }
    return bAllocated;
}

} // namespace

bool BuildVertexFaceLists(std::span<const Face> faces, std::vector<VertexConnections>& lists)
{
    if (!Allocate(faces, 1, lists))
        return false;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        for (uint32_t v : faces[f].nVertices)
            lists[v].begin()[lists[v].nCount++] = f;
    }
    return true;
}

bool BuildVertexNeighbourLists(std::span<const Face> faces, std::vector<VertexConnections>& lists)
{
    // Shared sides leave room over: six faces closed around a vertex reserve 12 places and fill 6.
    if (!Allocate(faces, 2, lists))
        return false;
    for (const Face& face : faces) {
        for (uint32_t v : face.nVertices) {
            VertexConnections& list = lists[v];
            for (uint32_t neighbour : face.nVertices) {
                if (neighbour != v && std::find(list.begin(), list.end(), neighbour) == list.end())
                    list.begin()[list.nCount++] = neighbour;
            }
        }
    }
    return true;
}

} // namespace Kiru::Geometry
