/*
 * Cuts a triangle mesh at a plane. SplitAtPlane takes the vertices into the plane's frame and
 * gives each a side; a face with corners on both sides is marked as deleted and replaced by three
 * new ones. Crossings supplies one new vertex for each cut edge, so that neighbouring faces meet
 * without a gap. New vertices and faces are appended, which keeps the indices of the old ones
 * valid.
 */
#include "kiru/geometry/planesplit.h"

#include <algorithm>
#include <limits>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

/// Where the edges cross the plane, one vertex for each.
class Crossings
{
public:
    Crossings(std::vector<VertexWithAdditionalFlags>& vertices, const Math::Plane& plane)
        : vertices_(vertices), plane_(plane)
    {
    }

    uint32_t Get(uint32_t a, uint32_t b)
    {
        // Two faces may name the ends of their common edge in opposite order. Sorting them gives
        // both the same key and thus the same vertex.
        if (a > b)
            std::swap(a, b);
        // The size is the index of the vertex that is appended below, so nothing else may be
        // appended in between.
        const auto [entry, bNew] =
            indices_.try_emplace(uint64_t{a} << 32 | b, static_cast<uint32_t>(vertices_.size()));
        if (bNew) {
            const Math::PointD from = vertices_[a].vertex.ptPosition;
            const Math::PointD to = vertices_[b].vertex.ptPosition;
            // The values have opposite signs on the two sides: 1 and -3 give t = 1 / 4, a quarter
            // of the way from a to b.
            const double fFrom = plane_.Evaluate(vertices_[a].vertex.ptPosition);
            const double fTo = plane_.Evaluate(vertices_[b].vertex.ptPosition);
            // An edge that lies almost in the plane would else be left far behind.
            const double t = std::clamp(fFrom / (fFrom - fTo), 0.0, 1.0);
            vertices_.emplace_back().vertex.ptPosition = Math::Point(from + (to - from) * t);
        }
        return entry->second;
    }

private:
    std::vector<VertexWithAdditionalFlags>& vertices_;
    const Math::Plane& plane_;
    std::unordered_map<uint64_t, uint32_t> indices_;
};

} // namespace

PlaneSplit SplitAtPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Math::Matrix& toPlane, const Math::Plane& plane)
{
    PlaneSplit split;
    split.vertices.resize(vertices.size());
    std::vector<bool> above(vertices.size());
    for (size_t i = 0; i < vertices.size(); ++i) {
        Vertex& vertex = split.vertices[i].vertex;
        vertex = vertices[i];
        vertex.ptPosition = vertex.ptPosition * toPlane;
        // Decided once for each vertex, so that all faces around it agree. A vertex on the plane
        // counts as above.
        above[i] = plane.IsNotBelow(vertex.ptPosition, std::numeric_limits<double>::epsilon());
    }
    split.faces.resize(faces.size());

    Crossings crossings(split.vertices, plane);
    for (size_t f = 0; f < faces.size(); ++f) {
        FaceWithAdditionalFlags& record = split.faces[f];
        record.face = faces[f];
        const std::array<uint32_t, 3> corners = faces[f].nVertices;
        const bool sides[3] = {above[corners[0]], above[corners[1]], above[corners[2]]};
        record.nValue = sides[0] ? PlaneSplit::AbovePlane : PlaneSplit::BelowPlane;
        if (sides[0] == sides[1] && sides[1] == sides[2])
            continue;

        // Must be set before the parts are added, because growing split.faces can leave record
        // dangling.
        record.bDeleted = true;
        // Finds the corner that has a side to itself: with above, below, above it is corner 1.
        const int nAlone = sides[1] == sides[2] ? 0 : sides[2] == sides[0] ? 1 : 2;
        const uint32_t alone = corners[nAlone];
        const uint32_t next = corners[(nAlone + 1) % 3];
        const uint32_t previous = corners[(nAlone + 2) % 3];
        const uint32_t q1 = crossings.Get(alone, next);
        const uint32_t q2 = crossings.Get(alone, previous);
        const bool bAbove = sides[nAlone];
        // The edge runs as it does in the part above the plane, whether that is the single
        // triangle or the pair.
        split.cutEdges.emplace_back(bAbove ? q1 : q2, bAbove ? q2 : q1);

        // Starts as a copy of the crossed face, so that the parts keep its other data. Their
        // corners follow its sense of rotation.
        FaceWithAdditionalFlags part;
        part.face = faces[f];
        const auto add = [&](bool bPartAbove, const std::array<uint32_t, 3>& partCorners) {
            part.nValue = bPartAbove ? PlaneSplit::AbovePlane : PlaneSplit::BelowPlane;
            part.face.nVertices = partCorners;
            split.faces.push_back(part);
        };
        add(bAbove, {alone, q1, q2});
        add(!bAbove, {q1, next, previous});
        add(!bAbove, {q1, previous, q2});
    }
    return split;
}

} // namespace Kiru::Geometry
