/*
 * Presses down the raised parts of a gum scan that are connected with its wall, and leaves the
 * rest in place. Each gum vertex is measured against the nearest tooth tip, seen along toRoots;
 * raised vertices that share a face are joined into groups, and a group moves if a face of the
 * wall has its highest vertex in it. With no raised vertex the input mesh itself is returned, not
 * a copy.
 */
#include "kiru/aligners/models/lowgum.h"

#include "kiru/aligners/models/stagerims.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>

namespace Kiru::Aligners
{

using Geometry::GeometryObjectRef;
using Math::Point;

GeometryObjectRef LowerGum(const StagePart& gum, std::span<const StagePart> teeth,
                           const Math::Vector& toRoots)
{
    // In millimetres. A jaw is curved.
    constexpr float AboveTeeth = 2, Slope = 0.1f;
    // Of its height. Without any, its sides would lie in each other.
    constexpr float Left = 0.05f;
    // Drops the part along toRoots, which works only while toRoots has length 1.
    const auto flatten = [&toRoots](const Point& p) { return p - toRoots * toRoots.Dot(p); };
    std::vector<Point> tips;
    std::vector<float> heights;
    for (const StagePart& tooth : teeth) {
        const std::vector<Point> places = PlaceVertices(*tooth.pMesh, tooth.place);
        if (tooth.bAttachment || places.empty())
            continue;
        const auto getDepth = [&toRoots](const Point& p) { return toRoots.Dot(p); };
        const Point tip = *std::ranges::min_element(places, {}, getDepth);
        tips.push_back(flatten(tip));
        heights.push_back(-getDepth(tip));
    }
    const Mesh::VertexCells cells(tips);
    const std::vector<Point> places = PlaceVertices(*gum.pMesh, gum.place);
    std::vector<float> above(places.size());
    for (size_t v = 0; v < places.size() && !tips.empty(); ++v) {
        const Point below = flatten(places[v]);
        const int nNearest = cells.FindNearest(below);
        // A vertex 10 higher than the nearest tip and 20 beside it is 10 - 2 - 2 = 6 above the
        // limit; 5.7 of that are pressed away, and 0.3 stay.
        above[v] = -toRoots.Dot(places[v]) - heights[nNearest] - AboveTeeth -
                   Slope * static_cast<float>(tips[nNearest].Distance(below));
    }
    if (std::ranges::none_of(above, [](float f) { return f > 0; }))
        return gum.pMesh;

    // A tooth that is left in the gum has scan all around it.
    Utils::DisjointSets parts(places.size());
    std::vector<uint32_t> atWall;
    for (const Geometry::Face& face : gum.pMesh->vecFaces) {
        const uint32_t nHighest =
            *std::ranges::max_element(face.nVertices, {}, [&above](uint32_t v) { return above[v]; });
        for (const uint32_t v : face.nVertices) {
            if (above[v] > 0)
                parts.Join(nHighest, v);
        }
        if (above[nHighest] > 0 && !(face.nFlags & Geometry::FaceInVertexNormals))
            atWall.push_back(nHighest);
    }
    // The joining must be finished here: Find names one vertex for a whole group, and a later Join
    // could change it.
    std::vector<uint8_t> isPressed(places.size());
    for (const uint32_t v : atWall)
        isPressed[parts.Find(v)] = true;

    const auto pLowered = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pLowered->vecVertices = gum.pMesh->vecVertices;
    pLowered->vecFaces = gum.pMesh->vecFaces;
    pLowered->AssignName(gum.pMesh->parameters.name);
    // The places are in the world, but the vertices of the copy are in the gum's own coordinates.
    const Math::Matrix toGum = Math::Inverse(gum.place);
    for (uint32_t v = 0; v < places.size(); ++v) {
        if (above[v] > 0 && isPressed[parts.Find(v)])
            pLowered->vecVertices[v].ptPosition = (places[v] + toRoots * (above[v] * (1 - Left))) * toGum;
    }
    return pLowered;
}

} // namespace Kiru::Aligners
