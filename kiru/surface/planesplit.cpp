/*
 * Cuts a mesh in two along a plane. Each vertex is first given a side; a face with all corners on
 * one side is passed on unchanged, and any other is divided into a triangle on one side and two on
 * the other. The crossings come out in the frame that the matrix leads to, while the given
 * vertices stay in their own. New faces number the crossings after those vertices, but the cut
 * edges number them from 0.
 */
#include "kiru/surface/planesplit.h"

#include "kiru/math/edgekey.h"

#include <algorithm>
#include <limits>
#include <unordered_map>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Where the edges cross the plane, one vertex for each.
class Crossings
{
public:
    Crossings(std::span<const Vertex> vertices, const Math::Matrix& toPlane, const Math::Plane& plane)
        : vertices_(vertices), toPlane_(toPlane), plane_(plane)
    {
    }

    /// Numbered from 0.
    uint32_t Get(uint32_t a, uint32_t b)
    {
        // Faces that share an edge may name its ends in either order. Sorted, they lead to the
        // same entry and so to one common vertex; otherwise the halves would come apart along the
        // cut.
        if (a > b)
            std::swap(a, b);
        const auto [entry, bNew] =
            numbers_.try_emplace(Math::GetEdgeKey(a, b), static_cast<uint32_t>(crossings.size()));
        if (bNew) {
            const Math::Point from = vertices_[a].ptPosition * toPlane_;
            const Math::Point to = vertices_[b].ptPosition * toPlane_;
            // With 1 at the first end and -3 at the other, t is 1 / (1 + 3) = 0.25, a quarter of
            // the way along.
            const double fFrom = plane_.Evaluate(from);
            // An edge that lies almost in the plane would else be left far behind.
            const double t = std::clamp(fFrom / (fFrom - plane_.Evaluate(to)), 0.0, 1.0);
            crossings.emplace_back().vertex.ptPosition =
                Math::Point(Math::PointD(from) + (Math::PointD(to) - from) * t);
        }
        return entry->second;
    }

    std::vector<VertexWithAdditionalFlags> crossings;

private:
    std::span<const Vertex> vertices_;
    // Both are only referred to and must outlive this object.
    const Math::Matrix& toPlane_;
    const Math::Plane& plane_;
    std::unordered_map<uint64_t, uint32_t> numbers_;
};

} // namespace

PlaneSplit SplitAtPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Math::Matrix& toPlane, const Math::Plane& plane)
{
    // Decided once for each vertex, so that all faces around it agree on its side.
    std::vector<uint8_t> above(vertices.size());
    std::transform(vertices.begin(), vertices.end(), above.begin(), [&](const Vertex& vertex) {
        return plane.IsNotBelow(vertex.ptPosition * toPlane, std::numeric_limits<double>::epsilon());
    });

    // Memory that isn't written to costs nothing.
    PlaneSplit split;
    split.above.reserve(faces.size());
    split.below.reserve(faces.size());
    Crossings crossings(vertices, toPlane, plane);
    const auto nFirst = static_cast<uint32_t>(vertices.size());
    for (const Face& face : faces) {
        const auto& corners = face.nVertices;
        const bool sides[3] = {above[corners[0]] != 0, above[corners[1]] != 0, above[corners[2]] != 0};
        if (sides[0] == sides[1] && sides[1] == sides[2]) {
            (sides[0] ? split.above : split.below).push_back(face);
            continue;
        }
        // If the corners are above, below, above, then corner 1 is alone, the next is 2 and the
        // previous 0. This keeps the order around the face, and with it the direction it looks in.
        const int nAlone = sides[1] == sides[2] ? 0 : sides[2] == sides[0] ? 1 : 2;
        const bool bAbove = sides[nAlone];
        const uint32_t alone = corners[nAlone];
        const uint32_t next = corners[(nAlone + 1) % 3];
        const uint32_t previous = corners[(nAlone + 2) % 3];
        uint32_t q1 = crossings.Get(alone, next);
        uint32_t q2 = crossings.Get(alone, previous);
        // Runs as the new face above the plane does: from q1 to q2 in the single triangle if that
        // is above, else from q2 to q1 in the second of the other two.
        split.cutEdges.emplace_back(bAbove ? q1 : q2, bAbove ? q2 : q1);

        q1 += nFirst;
        q2 += nFirst;
        // The copy keeps whatever else the face holds; only its corners change.
        Face part = face;
        part.nVertices = {alone, q1, q2};
        (bAbove ? split.above : split.below).push_back(part);
        // What remains has the corners q1, next, previous and q2, and is divided from q1 to
        // previous.
        for (const auto& rest : {std::array{q1, next, previous}, std::array{q1, previous, q2}}) {
            part.nVertices = rest;
            (bAbove ? split.below : split.above).push_back(part);
        }
    }
    split.crossings = std::move(crossings.crossings);
    return split;
}

} // namespace Kiru::Geometry
