#include "kiru/mesh/cutbyplane.h"

#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Mesh
{

namespace
{

constexpr float Tolerance = 1e-4f;

/// The vertices along the cut: each place gives one, whichever face asks first.
class CutVertices
{
public:
    CutVertices(Mesh& cutMesh, const Math::GenericPlane<float>& cutPlane) : mesh(cutMesh), plane(cutPlane) {}

    /// Where the edge from a kept vertex to a removed one meets the plane.
    int Get(int kept, int removed)
    {
        const Point from = mesh.GetVertexPosition(kept);
        const Vector edge = mesh.GetVertexPosition(removed) - from;
        const float numerator = (plane.ptOrigin - from).Dot(plane.vNormal);
        const float denominator = edge.Dot(plane.vNormal);
        const float part = numerator / denominator;
        // A kept vertex may lie a little below the plane, where a flat edge would meet it far outside.
        if (!(part > 0))
            return Get(from, kept);
        if (part > 1)
            return Get(from + edge, -1);
        return Get({numerator * edge.x / denominator + from.x, numerator * edge.y / denominator + from.y,
                    numerator * edge.z / denominator + from.z},
                   -1);
    }

private:
    int Get(const Point& place, int vertexThere)
    {
        const int known = mapPlaces.Find(place);
        if (known >= 0)
            return vecVertices[known];
        mapPlaces.Insert(place, static_cast<int>(vecVertices.size()));
        vecVertices.push_back(vertexThere >= 0 ? vertexThere : mesh.AddVertex(place));
        return vecVertices.back();
    }

    Mesh& mesh;
    const Math::GenericPlane<float>& plane;
    PointGrid mapPlaces{Tolerance};
    /// In the order in which they came, which is also their number in the grid.
    std::vector<int> vecVertices;
};

void Cut(Mesh& mesh, const Math::GenericPlane<float>& plane, bool bOnlyMarked)
{
    qCDebug(Utils::Trace, "Cut by plane");
    std::vector<char> kept(mesh.GetVertexCount());
    for (int v = 0; v < mesh.GetVertexCount(); ++v)
        kept[v] = !(plane.Evaluate(mesh.GetVertex(v).ptPosition) < -Tolerance);

    CutVertices cut(mesh, plane);
    std::vector<int> removed;
    const int faces = mesh.GetFaceCount();
    for (int f = 0; f < faces; ++f) {
        if (!mesh.IsFaceValid(f) || (bOnlyMarked && !mesh.GetFace(f).bSelected))
            continue;
        auto corners = mesh.GetFace(f).nVertices;
        const int count = kept[corners[0]] + kept[corners[1]] + kept[corners[2]];
        if (count == 3)
            continue;
        removed.push_back(f);
        if (count == 0)
            continue;
        // The corner that stands alone comes first when it is kept, last when it is removed.
        while (kept[corners[0]] != 1 || kept[corners[2]] != 0 || kept[corners[1]] != (count == 2))
            std::rotate(corners.begin(), corners.begin() + 1, corners.end());
        const auto& [a, b, c] = corners;
        if (count == 1) {
            const int ab = cut.Get(a, b);
            mesh.AddFace(a, ab, cut.Get(a, c), true);
        } else {
            const int bc = cut.Get(b, c);
            mesh.AddQuad(a, b, bc, cut.Get(a, c), true);
        }
    }
    mesh.RemoveFaces(removed);
    mesh.RemoveUnusedVertices();
    qCDebug(Utils::Trace, "End cut by plane");
}

} // namespace

void CutByPlane(Mesh& mesh, const Math::GenericPlane<float>& plane)
{
    Cut(mesh, plane, false);
}

void CutMarkedFacesByPlane(Mesh& mesh, const Math::GenericPlane<float>& plane)
{
    Cut(mesh, plane, true);
}

} // namespace Kiru::Mesh
