/*
 * Finds which triangles of two placed meshes cut each other. Both meshes are moved into common
 * coordinates in double precision, then triangles far from the other mesh are dropped. A box
 * hierarchy over what is left of the first mesh gives candidates for each triangle of the second,
 * and an exact test of edges against triangles decides. Both public functions share this path; one
 * of them stops early.
 */
#include "kiru/geometry/object/meshcollision.h"

#include "kiru/geometry/object/renderable.h"
#include "kiru/math/matrix.h"
#include "kiru/mesh/boxhierarchy.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <span>

namespace Kiru::Geometry
{

namespace
{

using Box = Math::BoundingBoxD;
using Corners = std::array<Math::PointD, 3>;

struct Triangle {
    Corners corners;
    Box box;
    // The number in the whole mesh, as the position in the filtered list differs from it.
    uint32_t nFace = 0;
};

std::vector<Math::PointD> GetPoints(const Renderable& mesh, const Math::Matrix& place)
{
    std::vector<Math::PointD> points;
    points.reserve(mesh.vecVertices.size());
    for (const Vertex& vertex : mesh.vecVertices)
        points.push_back(Math::PointD(vertex.ptPosition) * place);
    return points;
}

Box GetBox(std::span<const Math::PointD> points)
{
    Box box;
    // There must be at least one point; FindPairs returns early for a mesh without vertices.
    box.Set(points.front());
    for (const Math::PointD& p : points)
        box.Extend(p);
    return box;
}

/// Those that reach into the region.
std::vector<Triangle> GetTriangles(const Renderable& mesh, const std::vector<Math::PointD>& points,
                                   const Box& region)
{
    std::vector<Triangle> triangles;
    for (uint32_t f = 0; f < mesh.vecFaces.size(); ++f) {
        const auto& [a, b, c] = mesh.vecFaces[f].nVertices;
        if (!region.IntersectsTriangleBounds(points[a], points[b], points[c]))
            continue;
        const Corners corners{points[a], points[b], points[c]};
        triangles.push_back({corners, GetBox(corners), f});
    }
    return triangles;
}

/// An edge of the one goes through the other.
bool Pierces(const Corners& one, const Corners& other)
{
    const Math::VectorD normal = (other[1] - other[0]).Cross(other[2] - other[0]);
    for (size_t i = 0; i < 3; ++i) {
        const Math::PointD& from = one[i];
        const Math::PointD& to = one[(i + 1) % 3];
        const double fFrom = normal.Dot(from - other[0]);
        const double fTo = normal.Dot(to - other[0]);
        // Both ends lie on the same side, or the edge runs along the plane. An end right on the
        // plane gives a product of 0 and goes on, so touching counts. Triangles in one plane find
        // nothing here.
        if (fFrom * fTo > 0 || std::abs(fFrom - fTo) < DBL_EPSILON)
            continue;
        // The distances are scaled by the normal's length, which cancels in the fraction: with 3
        // and -1 the cut lies 3/4 of the way along.
        const Math::PointD cut = from + (to - from) * (fFrom / (fFrom - fTo));
        bool bInside = true;
        // The cut must be on the inner side of all three edges. The normal comes from the same
        // corners, so the winding doesn't matter; the tolerance lets in cuts right on an edge.
        for (size_t j = 0; j < 3; ++j)
            bInside &= normal.Cross(other[(j + 1) % 3] - other[j]).Dot(cut - other[j]) >= -DBL_EPSILON;
        if (bInside)
            return true;
    }
    return false;
}

/// In single precision, nowhere smaller than the box.
Math::BoundingBox Enclose(const Box& box)
{
    // The cast rounds to the nearest float, which may lie inside the box: 0.1 becomes slightly
    // more than 0.1. One step outwards makes up for that.
    const auto below = [](double d) { return std::nextafter(static_cast<float>(d), -FLT_MAX); };
    const auto above = [](double d) { return std::nextafter(static_cast<float>(d), FLT_MAX); };
    return {{below(box.ptMin.x), below(box.ptMin.y), below(box.ptMin.z)},
            {above(box.ptMax.x), above(box.ptMax.y), above(box.ptMax.z)},
            0};
}

std::vector<FacePair> FindPairs(const Renderable& a, const Math::Matrix& placeOfA, const Renderable& b,
                                const Math::Matrix& placeOfB, bool bOneIsEnough)
{
    const std::vector<Math::PointD> pointsOfA = GetPoints(a, placeOfA), pointsOfB = GetPoints(b, placeOfB);
    if (pointsOfA.empty() || pointsOfB.empty())
        return {};
    // Most of two jaws in bite is far from the other.
    const std::vector<Triangle> first = GetTriangles(a, pointsOfA, GetBox(pointsOfB));
    if (first.empty())
        return {};
    std::vector<Math::BoundingBox> boxes;
    boxes.reserve(first.size());
    Box around = first.front().box;
    for (const Triangle& triangle : first) {
        boxes.push_back(Enclose(triangle.box));
        around.Extend(triangle.box);
    }
    // Its indices are those of the boxes, which were added in the order of the first list, so they
    // serve for that list too.
    const Mesh::BoxHierarchy hierarchy(boxes);
    std::vector<FacePair> pairs;
    for (const Triangle& triangle : GetTriangles(b, pointsOfB, around)) {
        const Math::BoundingBox region = Enclose(triangle.box);
        hierarchy.Visit(
            [&](const Math::BoundingBox& box) { return box.Overlaps(region); },
            [&](uint32_t i) {
                const Triangle& other = first[i];
                // The enclosing boxes are a little too large, so the exact ones are compared
                // first. Both directions are needed, as the edges of one triangle may go through
                // the other without the reverse being so.
                if (other.box.Overlaps(triangle.box) &&
                    (Pierces(triangle.corners, other.corners) || Pierces(other.corners, triangle.corners)))
                    pairs.emplace_back(other.nFace, triangle.nFace);
            });
        // Checked only after a whole triangle of the second mesh, so there may be more than one
        // pair by then; DoSurfacesMeet asks only whether there are any.
        if (bOneIsEnough && !pairs.empty())
            break;
    }
    return pairs;
}

} // namespace

bool DoSurfacesMeet(const Renderable& a, const Math::Matrix& placeOfA, const Renderable& b,
                    const Math::Matrix& placeOfB)
{
    return !FindPairs(a, placeOfA, b, placeOfB, true).empty();
}

std::vector<FacePair> CalculateCollisions(const Renderable& a, const Math::Matrix& placeOfA,
                                          const Renderable& b, const Math::Matrix& placeOfB)
{
    return FindPairs(a, placeOfA, b, placeOfB, false);
}

} // namespace Kiru::Geometry
