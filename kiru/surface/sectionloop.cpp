#include "kiru/surface/sectionloop.h"

#include "kiru/math/edgekey.h"

#include <algorithm>
#include <cfloat>
#include <unordered_map>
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

/// The points in which edges cross the plane; the faces at an edge share its point.
class Crossings
{
public:
    Crossings(std::span<const Vertex> vertices, const Math::Plane& plane) : vertices_(vertices), plane_(plane)
    {
    }

    /// A vertex on the plane counts as above it.
    bool IsAbove(uint32_t v) const { return !(plane_.Evaluate(vertices_[v].ptPosition) < 0); }

    uint32_t GetPoint(uint32_t a, uint32_t b)
    {
        const auto [low, high] = std::minmax(a, b);
        const auto [entry, bNew] =
            numbers_.try_emplace(Math::GetEdgeKey(low, high), static_cast<uint32_t>(points.size()));
        if (bNew) {
            // The two lie on different sides: the point is always between them.
            const Math::Point &from = vertices_[low].ptPosition, &to = vertices_[high].ptPosition;
            const double dFrom = plane_.Evaluate(from), dTo = plane_.Evaluate(to);
            points.push_back(from + (to - from) * static_cast<float>(dFrom / (dFrom - dTo)));
        }
        return entry->second;
    }

    std::vector<Math::Point> points;

private:
    std::span<const Vertex> vertices_;
    const Math::Plane& plane_;
    std::unordered_map<uint64_t, uint32_t> numbers_;
};

/// The segments of neighbouring faces follow each other, end to beginning.
std::vector<Segment> CutFaces(std::span<const Face> faces, std::span<const uint32_t> region,
                              Crossings& crossings)
{
    std::vector<Segment> segments;
    for (uint32_t f : region) {
        const auto& corners = faces[f].nVertices;
        Segment segment{None, None};
        for (size_t i = 0; i < 3; ++i) {
            const uint32_t a = corners[i], b = corners[(i + 1) % 3];
            if (crossings.IsAbove(a) == crossings.IsAbove(b))
                continue;
            (crossings.IsAbove(b) ? segment.nFrom : segment.nTo) = crossings.GetPoint(a, b);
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
    Crossings crossings(vertices, plane);
    const std::vector<Segment> segments = CutFaces(faces, region, crossings);
    std::vector<uint32_t> segmentFrom(crossings.points.size(), None);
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
            const Math::Point& p = line.emplace_back(crossings.points[segments[i].nFrom]);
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
