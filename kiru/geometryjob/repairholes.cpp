/*
 * Cuts away the faces at damaged edges and closes what is open after that. The loops that
 * SearchHoles finds, without those long enough to be the border, tell which open edges count.
 * After the removal the search runs again, because the openings have changed, and the filling
 * works on its result in object.holes.
 */
#include "kiru/geometryjob/repairholes.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/history/commands/meshcommand.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/edgetable.h"

#include <algorithm>
#include <set>

namespace Kiru::Geometry
{

namespace
{

using Edge = std::pair<uint32_t, uint32_t>;

/// It goes around most of the surface.
bool IsBorder(const GeometryObject& object, const std::list<uint32_t>& loop, double fSurface)
{
    // Compares diagonals: on a surface of 80, a loop of 50 exceeds 40 and is border, while one of
    // 12 is a hole.
    Math::BoundingBox box;
    box.Set(object.vecVertices[loop.front()].ptPosition);
    for (const uint32_t nVertex : loop)
        box.Extend(object.vecVertices[nVertex].ptPosition);
    return box.ptMin.Distance(box.ptMax) > fSurface / 2;
}

void FindHoles(GeometryObject& object, double fSurface)
{
    object.SearchHoles(false);
    std::erase_if(object.holes, [&](const auto& loop) { return IsBorder(object, loop, fSurface); });
    object.currentShownHole = -1;
}

// The lower number comes first, as in the lookup by nLow and nHigh: a loop 7, 3, 9 gives (3, 7)
// and (3, 9).
std::set<Edge> GetEdges(const std::vector<std::list<uint32_t>>& loops)
{
    std::set<Edge> edges;
    for (const std::list<uint32_t>& loop : loops) {
        for (auto next = std::next(loop.begin()); next != loop.end(); ++next)
            edges.insert(std::minmax(*std::prev(next), *next));
    }
    return edges;
}

double GetDiagonal(const GeometryObject& object)
{
    Math::BoundingBox box;
    box.Set(object.vecVertices.front().ptPosition);
    for (const Vertex& vertex : object.vecVertices)
        box.Extend(vertex.ptPosition);
    return box.ptMin.Distance(box.ptMax);
}

} // namespace

size_t RepairHoles(GeometryObject& object, History::HistorySet& set)
{
    if (object.vecFaces.empty())
        return 0;
    // Measured once, so that both searches tell border from hole by the same size.
    const double fSurface = GetDiagonal(object);
    FindHoles(object, fSurface);
    const std::set<Edge> holes = GetEdges(object.holes);
    std::vector<uint32_t> faces;
    const EdgeTable edges(object.vecFaces, object.GetVertexCount());
    const auto isWanted = [&](uint32_t nLow, uint32_t nHigh, std::span<const FaceSide> sides) {
        return sides.size() > 2 || (sides.size() == 1 && holes.contains({nLow, nHigh}));
    };
    edges.VisitEdges(isWanted, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        // At an open edge both are the same face. Where three meet, the middle one stays.
        faces.push_back(sides.front().GetFace());
        faces.push_back(sides.back().GetFace());
    });
    object.holes.clear();
    if (faces.empty())
        return 0;
    // Made while the mesh is still as it was, and after the last early return, so that no empty
    // step is recorded.
    set.Add(std::make_unique<History::Geometry::HistoryCommandMesh>(&set, &object));
    object.RemoveFaces(faces);
    FindHoles(object, fSurface);
    const size_t nHoles = object.holes.size();
    object.FillAllHoles();
    return nHoles;
}

} // namespace Kiru::Geometry
