/*
 * Cuts a triangle along a plane and keeps what isn't below it. Corners are classified first, then
 * each edge whose ends differ gets a cut point, whose index comes from the shared map, and the
 * kept part is put together in the original winding.
 */
#include "kiru/math/triangleclipping.h"

namespace Kiru::Math
{

namespace
{

struct Corner {
    Point ptPosition;
    uint32_t nVertex = 0;
};

Triangle MakeTriangle(const Corner& a, const Corner& b, const Corner& c)
{
    return {{a.ptPosition, b.ptPosition, c.ptPosition}, {a.nVertex, b.nVertex, c.nVertex}};
}

uint32_t VertexOnEdge(EdgeVertexMap& map, uint32_t a, uint32_t b)
{
    const auto [entry, isNew] = map.mapEdges[a].try_emplace(b, map.nNextIndex);
    // Stored from both ends, since a neighbour usually runs along the edge the other way. Adding
    // to a std::map leaves entry valid.
    if (isNew)
        map.mapEdges[b][a] = map.nNextIndex++;
    return entry->second;
}

} // namespace

std::vector<Triangle> SplitTriangleByPlane(const Triangle& t, const Plane& plane, EdgeVertexMap& map)
{
    bool kept[3];
    int keptCount = 0;
    for (int k = 0; k < 3; ++k) {
        kept[k] = plane.IsNotBelow(t.ptCorners[k], DBL_EPSILON);
        keptCount += kept[k];
    }
    if (keptCount == 0)
        return {};
    if (keptCount == 3)
        return {t};

    Corner cuts[3]; // on the edge from corner k to the next
    for (int k = 0; k < 3; ++k) {
        const int next = (k + 1) % 3;
        if (kept[k] == kept[next])
            continue;
        plane.IntersectLine(cuts[k].ptPosition, t.ptCorners[k], t.ptCorners[next]);
        cuts[k].nVertex = VertexOnEdge(map, t.nVertices[k], t.nVertices[next]);
    }

    // The corner that stands alone on its side.
    const bool alone = keptCount == 1;
    // With corners 0 and 2 kept, alone is false and j is 1; the triangles are (cut 1, corner 2,
    // corner 0) and (corner 0, cut 0, cut 1).
    const int j = kept[0] == alone ? 0 : kept[1] == alone ? 1 : 2;
    const auto corner = [&t](int k) { return Corner{t.ptCorners[k % 3], t.nVertices[k % 3]}; };
    const Corner& cutBefore = cuts[(j + 2) % 3];
    if (alone)
        return {MakeTriangle(cutBefore, corner(j), cuts[j])};
    return {MakeTriangle(cuts[j], corner(j + 1), corner(j + 2)),
            MakeTriangle(corner(j + 2), cutBefore, cuts[j])};
}

} // namespace Kiru::Math
