/*
 * Divides a mesh at a plane into the faces above and below it. Each vertex is put on a side once,
 * so that all faces around it agree; a face with corners on both sides becomes one triangle on one
 * side and two on the other. EdgeCrossings numbers the crossed edges during that pass, and their
 * points are computed only afterwards, in the order of these numbers.
 */
#include "kiru/surface/cutting/planesplit.h"

#include "kiru/surface/cutting/edgecrossings.h"

#include <algorithm>
#include <limits>
#include <utility>

namespace Kiru::Geometry
{

PlaneSplit SplitAtPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Math::Matrix& toPlane, const Math::Plane& plane)
{
    std::vector<uint8_t> above(vertices.size());
    std::transform(vertices.begin(), vertices.end(), above.begin(), [&](const Vertex& vertex) {
        return plane.IsNotBelow(vertex.ptPosition * toPlane, std::numeric_limits<double>::epsilon());
    });

    // Memory that isn't written to costs nothing.
    PlaneSplit split;
    split.above.reserve(faces.size());
    split.below.reserve(faces.size());
    EdgeCrossings crossings;
    const auto nFirst = static_cast<uint32_t>(vertices.size());
    for (const Face& face : faces) {
        const auto& corners = face.nVertices;
        const bool sides[3] = {above[corners[0]] != 0, above[corners[1]] != 0, above[corners[2]] != 0};
        if (sides[0] == sides[1] && sides[1] == sides[2]) {
            (sides[0] ? split.above : split.below).push_back(face);
            continue;
        }
        // Finds the corner that has a side to itself: above, below, below gives 0, and below,
        // above, below gives 1.
        const int nAlone = sides[1] == sides[2] ? 0 : sides[2] == sides[0] ? 1 : 2;
        const bool bAbove = sides[nAlone];
        const uint32_t alone = corners[nAlone];
        const uint32_t next = corners[(nAlone + 1) % 3];
        const uint32_t previous = corners[(nAlone + 2) % 3];
        uint32_t q1 = crossings.GetNumber(alone, next);
        uint32_t q2 = crossings.GetNumber(alone, previous);
        // These numbers count from the first crossing, while corners of faces count on from the
        // vertices: with 100 vertices, crossing 3 is 3 here and 103 there. The swap keeps one
        // direction whichever side the lone corner is on.
        split.cutEdges.emplace_back(bAbove ? q1 : q2, bAbove ? q2 : q1);

        q1 += nFirst;
        q2 += nFirst;
        Face part = face;
        part.nVertices = {alone, q1, q2};
        (bAbove ? split.above : split.below).push_back(part);
        // The remaining four-sided piece, split from q1 to previous. Both halves keep the winding
        // of the face.
        for (const auto& rest : {std::array{q1, next, previous}, std::array{q1, previous, q2}}) {
            part.nVertices = rest;
            (bAbove ? split.below : split.above).push_back(part);
        }
    }
    for (const auto& [nLow, nHigh] : crossings.GetEdges()) {
        const Math::Point from = vertices[nLow].ptPosition * toPlane;
        const Math::Point to = vertices[nHigh].ptPosition * toPlane;
        const double fFrom = plane.Evaluate(from);
        // An edge that lies almost in the plane would else be left far behind.
        const double t = std::clamp(fFrom / (fFrom - plane.Evaluate(to)), 0.0, 1.0);
        split.crossings.emplace_back().vertex.ptPosition =
            Math::Point(Math::PointD(from) + (Math::PointD(to) - from) * t);
    }
    return split;
}

} // namespace Kiru::Geometry
