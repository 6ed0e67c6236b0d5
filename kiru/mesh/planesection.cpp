/*
 * Cuts a mesh with a plane into loose segments, and such segments with a second plane into points.
 * Both steps first sort points into above, below and on the plane, and calculate a crossing only
 * for ends on opposite sides. The segments come in the order of the faces and aren't joined to
 * lines.
 */
#include "kiru/mesh/planesection.h"

#include <algorithm>

namespace Kiru::Mesh
{

namespace
{

constexpr float Tolerance = 1e-4f;

int GetSide(const Math::GenericPlane<float>& plane, const Point& p)
{
    const float value = plane.Evaluate(p);
    // Gives 1, 0 or -1: a value of 0.0002 is above, 0.00005 counts as on the plane.
    return (value > Tolerance) - (value < -Tolerance);
}

/// For ends on different sides. Neighbouring faces get the same point when they name the ends in one order.
Point IntersectEdge(const Math::GenericPlane<float>& plane, const Point& from, const Point& to)
{
    const Vector edge = to - from;
    // The change of the plane's value along the edge, not zero for ends on different sides. From 3
    // to -1 it is -4, and the part is -3 / -4 = 0.75. The clamp keeps rounding from leaving the
    // edge.
    const double slope = static_cast<double>(plane.a * edge.x) + plane.b * edge.y + plane.c * edge.z;
    const double part = std::clamp(-plane.Evaluate(from) / slope, 0.0, 1.0);
    return {static_cast<float>(from.x + part * edge.x), static_cast<float>(from.y + part * edge.y),
            static_cast<float>(from.z + part * edge.z)};
}

} // namespace

std::vector<SectionSegment> CalculatePlaneSection(Mesh& mesh, const Math::GenericPlane<float>& plane)
{
    // Found once for each vertex, so that all faces at it agree. The mesh keeps the sides in
    // nMark, over whatever mark was there.
    std::vector<int> sides(mesh.GetVertexCount());
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (mesh.GetVertex(v).bDeleted)
            continue;
        sides[v] = GetSide(plane, mesh.GetVertex(v).ptPosition);
        mesh.GetVertex(v).nMark = sides[v];
    }

    std::vector<SectionSegment> section;
    for (int f = 0; f < mesh.GetFaceCount(); ++f) {
        const Face& face = mesh.GetFace(f);
        if (face.bDeleted)
            continue;
        const auto& corners = face.nVertices;
        const int side[3] = {sides[corners[0]], sides[corners[1]], sides[corners[2]]};
        if (side[0] == side[1] && side[1] == side[2] && side[0] != 0)
            continue;
        const auto at = [&](int corner) { return mesh.GetVertexPosition(corners[corner % 3]); };

        const auto onPlane = std::count(side, side + 3, 0);
        if (onPlane >= 2) {
            // With one corner off the plane, the segment is the edge opposite to it, which starts
            // at the corner after it.
            const int first = side[0] != 0 ? 1 : side[1] != 0 ? 2 : 0;
            section.push_back({at(first), at(first + 1)});
        } else if (onPlane == 1) {
            const int on = side[0] == 0 ? 0 : side[1] == 0 ? 1 : 2;
            const int next = (on + 1) % 3, last = (on + 2) % 3;
            // With both other corners on one side the plane only touches the face, and nothing is
            // added.
            if (side[next] > side[last])
                section.push_back({at(on), IntersectEdge(plane, at(next), at(last))});
            else if (side[next] < side[last])
                section.push_back({at(on), IntersectEdge(plane, at(last), at(next))});
        } else {
            // Sides 1, 1, -1 give corner 2; the plane crosses the two edges that meet there.
            const int alone = side[0] == side[1] ? 2 : side[1] == side[2] ? 0 : 1;
            section.push_back({IntersectEdge(plane, at(alone == 0 ? 1 : 0), at(alone)),
                               IntersectEdge(plane, at(alone == 2 ? 1 : 2), at(alone))});
        }
    }
    return section;
}

std::vector<Point> IntersectSectionWithPlane(const std::vector<SectionSegment>& section,
                                             const Math::GenericPlane<float>& plane)
{
    std::vector<Point> points;
    for (const auto& [first, second] : section) {
        const int side = GetSide(plane, first), otherSide = GetSide(plane, second);
        // Also passes over a segment that lies in the plane. Where two segments meet on the plane,
        // each can give that point.
        if (side == otherSide)
            continue;
        if (side == 0)
            points.push_back(first);
        else if (otherSide == 0)
            points.push_back(second);
        else
            points.push_back(side > 0 ? IntersectEdge(plane, first, second)
                                      : IntersectEdge(plane, second, first));
    }
    return points;
}

} // namespace Kiru::Mesh
