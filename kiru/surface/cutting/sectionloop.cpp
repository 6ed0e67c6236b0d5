#include "kiru/surface/cutting/sectionloop.h"

#include "kiru/surface/cutting/edgecrossings.h"

#include <algorithm>
#include <cfloat>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr uint32_t None = 0xFFFFFFFF;

/// What the plane cuts out of a face, from one crossed edge to another.
struct Segment {
    uint32_t nFrom;
    uint32_t nTo;
};

/// The segments of neighbouring faces follow each other, end to beginning.
std::vector<Segment> CutFaces(std::span<const Vertex> vertices, std::span<const Face> faces,
                              std::span<const uint32_t> region, const Math::Plane& plane,
                              EdgeCrossings& crossings)
{
    // A vertex on the plane counts as above it.
    const auto isAbove = [&](uint32_t v) { return !(plane.Evaluate(vertices[v].ptPosition) < 0); };
    std::vector<Segment> segments;
    for (uint32_t f : region) {
        const auto& corners = faces[f].nVertices;
        Segment segment{None, None};
        for (size_t i = 0; i < 3; ++i) {
            const uint32_t a = corners[i], b = corners[(i + 1) % 3];
            if (isAbove(a) == isAbove(b))
                continue;
            (isAbove(b) ? segment.nFrom : segment.nTo) = crossings.GetNumber(a, b);
        }
        if (segment.nFrom != None)
            segments.push_back(segment);
    }
    return segments;
}

} // namespace

std::vector<Math::Point> FindSectionLoop(std::span<const Vertex> vertices, std::span<const Face> faces,
                                         std::span<const uint32_t> region, const Math::Plane& plane,
                                         const Math::Point& nearest)
{
    EdgeCrossings crossings;
    const std::vector<Segment> segments = CutFaces(vertices, faces, region, plane, crossings);
    std::vector<Math::Point> points;
    for (const auto& [nLow, nHigh] : crossings.GetEdges()) {
        // The two lie on different sides: the point is always between them.
        const Math::Point &from = vertices[nLow].ptPosition, &to = vertices[nHigh].ptPosition;
        const double dFrom = plane.Evaluate(from), dTo = plane.Evaluate(to);
        points.push_back(from + (to - from) * static_cast<float>(dFrom / (dFrom - dTo)));
    }
    std::vector<uint32_t> segmentFrom(points.size(), None);
    for (uint32_t i = 0; i < segments.size(); ++i)
        segmentFrom[segments[i].nFrom] = i;

    std::vector<Math::Point> best;
    // Of two lines equally near, the one that reaches further to the front.
    std::pair<float, float> bestPlace(FLT_MAX, FLT_MAX);
    std::vector<bool> used(segments.size());
    for (uint32_t nFirst = 0; nFirst < segments.size(); ++nFirst) {
        std::vector<Math::Point> line;
        std::pair<float, float> place(FLT_MAX, FLT_MAX);
        uint32_t nEnd = None;
        for (uint32_t i = nFirst; i != None && !used[i]; i = segmentFrom[nEnd]) {
            used[i] = true;
            nEnd = segments[i].nTo;
            const Math::Point& p = line.emplace_back(points[segments[i].nFrom]);
            place.first = std::min(place.first, p.Distance(nearest));
            place.second = std::min(place.second, p.y);
        }
        if (nEnd == segments[nFirst].nFrom && place < bestPlace) {
            best.swap(line);
            bestPlace = place;
        }
    }
    return best;
}

} // namespace Kiru::Geometry
