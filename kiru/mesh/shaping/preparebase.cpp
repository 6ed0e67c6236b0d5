#include "kiru/mesh/shaping/preparebase.h"

#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/groupfacesbelowplane.h"
#include "kiru/mesh/planesection.h"
#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Mesh
{

namespace
{

constexpr float Margin = 0.001f;

/// The rearmost vertex of an outer quarter of the jaw that the base plane leaves.
std::optional<Point> FindArchEnd(const Mesh& mesh, bool bUpper, float fSide, float fQuarter,
                                 const Math::GenericPlane<float>& base)
{
    std::optional<Point> end;
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        const Vertex& vertex = mesh.GetVertex(v);
        const Point& p = vertex.ptPosition;
        if (vertex.bDeleted || (p.x - fQuarter) * fSide <= Margin || base.Evaluate(p) <= Margin)
            continue;
        if (!end || p.y > end->y || (p.y == end->y && (bUpper ? p.z < end->z : p.z > end->z)))
            end = p;
    }
    return end;
}

bool LiesBetween(const Mesh& mesh, const std::vector<int>& faces, float fLeft, float fRight)
{
    return std::ranges::all_of(faces, [&](int f) {
        return std::ranges::all_of(mesh.GetFace(f).nVertices, [&](int v) {
            const float x = mesh.GetVertex(v).ptPosition.x;
            return fLeft - Margin <= x && x <= fRight + Margin;
        });
    });
}

} // namespace

std::optional<ArchEnds> CutUpJaw(Mesh& mesh, bool bUpper, const Math::GenericPlane<float>& base,
                                 const Math::GenericPlane<float>& back)
{
    const auto [low, high] = GetMeshBounds(mesh);
    const float fMiddle = (low.x + high.x) / 2;
    const std::optional<Point> left = FindArchEnd(mesh, bUpper, -1, (low.x + fMiddle) / 2, base);
    const std::optional<Point> right = FindArchEnd(mesh, bUpper, 1, (high.x + fMiddle) / 2, base);

    std::optional<ArchEnds> ends;
    if (left && right && back.Evaluate(*left) < -Margin && back.Evaluate(*right) < -Margin) {
        Math::Matrix slant;
        slant.RotateX(bUpper ? 30 : -30);
        ends = {*left, *right, *left + Point(0, 0, 5) * slant};
        CutByPlane(mesh, {ends->ptLeft, ends->ptRight, ends->ptTop});
    }

    for (int f = 0; f < mesh.GetFaceCount(); ++f)
        mesh.GetFace(f).bSelected = 0;
    const std::vector<std::vector<int>> groups = GroupFacesBelowPlane(mesh, base);
    qCDebug(Utils::Trace) << "Groups below the base plane:" << groups.size();
    for (const std::vector<int>& group : groups) {
        if (!left || !right || !LiesBetween(mesh, group, left->x, right->x))
            continue;
        qCDebug(Utils::Trace) << "Faces kept within the arch:" << group.size();
        for (const int f : group)
            mesh.GetFace(f).bSelected = 0;
    }
    CutMarkedFacesByPlane(mesh, base);
    return ends;
}

bool ExtrudeJaw(Mesh& mesh, bool bUpper)
{
    constexpr int Steps = 10;
    // Walls that kept the rags of the border would fold over.
    constexpr int SmoothingPasses = 25;
    std::optional<Point> left, right;
    for (const BorderEdge& edge : mesh.GetBorderEdges()) {
        const Point p = mesh.GetVertexPosition(edge.nFrom);
        if (p.x > 0.0001f) {
            if (!right || p.x > right->x)
                right = p;
        } else if (!left || p.x < left->x) {
            left = p;
        }
    }
    if (!left || !right)
        return false;

    // The edge of the middle incisors says where the front is.
    std::optional<Point> front;
    for (const SectionSegment& segment :
         CalculatePlaneSection(mesh, {(*left + *right) * 0.5f, Vector(1, 0, 0)})) {
        if (!front || (bUpper ? segment.ptFirst.z < front->z : segment.ptFirst.z > front->z))
            front = segment.ptFirst;
    }
    if (!front)
        return false;
    return IntraoralExtrude(mesh, bUpper, bUpper ? *right : *left, bUpper ? *left : *right,
                            mesh.GetVertexPosition(mesh.FindNearestVertex(*front)), Steps, false, 0, false,
                            false, SmoothingPasses);
}

} // namespace Kiru::Mesh
