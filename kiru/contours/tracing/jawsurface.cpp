/*
 * Turns a jaw's vertices and faces into what tracing reads: path weights, the faces at a vertex
 * and across a side, the length of the open border, and a box hierarchy for searches by place. The
 * constructor fills all of it, and the other public methods only read. The faces at the vertices
 * must be listed before neighbours can be looked up, and the neighbours known before the border
 * can be. Vertex and face numbers are used as indices without a range check.
 */
#include "kiru/contours/tracing/jawsurface.h"

#include "kiru/surface/concavity.h"
#include "kiru/surface/facesearch.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

/// Where the scan ends in a tooth its border stands in for the gum line. Were it free, paths would follow it
/// round the whole jaw.
constexpr float BorderWeight = 0.1f;
/// Of two ways through an even groove the shorter one has to be the cheaper.
constexpr float LeastWeight = 0.01f;
/// The gum line of a low crown can cross a ridge.
constexpr float GreatestWeight = 1;

} // namespace

JawSurface::JawSurface(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces)
{
    // The tasks may run side by side because no two of them write the same member; what needs
    // results of more than one waits until the call is over.
    Utils::ForBlocks(3, 1, [&](size_t nTask, size_t) {
        if (nTask == 0) {
            const std::vector<double> concavity = Geometry::MeasureConcavity(vertices, faces);
            // A measured 0.25 becomes 0.125; 0.04 would give 0.008 and is raised to 0.01.
            weights_.reserve(concavity.size());
            // Raised to a power, so that a long way in a groove is cheaper than a short one over the flat.
            for (double fWeight : concavity)
                weights_.push_back(
                    std::clamp(static_cast<float>(std::pow(fWeight, 1.5)), LeastWeight, GreatestWeight));
        } else if (nTask == 1) {
            hierarchy_ = Geometry::MakeFaceHierarchy(vertices, faces);
        } else {
            points_.reserve(vertices.size());
            for (const Geometry::Vertex& vertex : vertices)
                points_.push_back(vertex.ptPosition);
            corners_.reserve(faces.size());
            for (const Geometry::Face& face : faces)
                corners_.push_back(face.nVertices);
            Connect();
        }
    });
    // Needs both the weights and the neighbours. Lowering the first corner of an open side is
    // enough, as its other end is the first corner of the next side along the border.
    for (uint32_t f = 0; f < GetFaceCount(); ++f) {
        for (size_t i = 0; i < 3; ++i) {
            if (neighbours_[f][i] == NoIndex)
                weights_[corners_[f][i]] = std::min(weights_[corners_[f][i]], BorderWeight);
        }
        fBorder_ += GetBorderOf(f);
    }
}

void JawSurface::Connect()
{
    // The counts are shifted by two, so that after summing begins_[v + 1] is where the list of v
    // starts; filling moves it on to where the next list starts. For the faces 0 1 2 and 2 1 3 the
    // sums are 0 0 1 3 5 6, and after filling 0 1 3 5 6 6: vertex 1 has places 1 and 2.
    begins_.assign(points_.size() + 2, 0);
    for (const Corners& corners : corners_) {
        for (uint32_t v : corners)
            ++begins_[v + 2];
    }
    std::partial_sum(begins_.begin(), begins_.end(), begins_.begin());
    facesAt_.resize(3 * corners_.size());
    for (uint32_t f = 0; f < GetFaceCount(); ++f) {
        for (uint32_t v : corners_[f])
            facesAt_[begins_[v + 1]++] = f;
    }
    neighbours_.resize(corners_.size());
    Utils::ForBlocks(corners_.size(), 1 << 16, [this](size_t nBegin, size_t nEnd) {
        for (size_t f = nBegin; f < nEnd; ++f) {
            const auto& [a, b, c] = corners_[f];
            // A neighbour runs along the shared side the other way, so the ends are swapped.
            neighbours_[f] = {FindFaceByEdge(b, a), FindFaceByEdge(c, b), FindFaceByEdge(a, c)};
        }
    });
}

bool JawSurface::IsMadeOf(std::span<const Geometry::Vertex> vertices,
                          std::span<const Geometry::Face> faces) const
{
    const auto isSamePlace = [](const Math::Point& a, const Geometry::Vertex& b) {
        // Compares bits, so a coordinate that is not a number still equals itself.
        return std::memcmp(&a, &b.ptPosition, sizeof a) == 0;
    };
    return std::ranges::equal(points_, vertices, isSamePlace) &&
           std::ranges::equal(corners_, faces, {}, {}, &Geometry::Face::nVertices);
}

uint32_t JawSurface::FindFaceByEdge(uint32_t nFrom, uint32_t nTo) const
{
    for (uint32_t f : GetFacesAt(nFrom)) {
        const auto& [a, b, c] = corners_[f];
        // Takes the corner that follows nFrom in the face's own order. A face with a repeated
        // corner is passed over, so it is nobody's neighbour.
        if ((a == nFrom ? b : b == nFrom ? c : a) == nTo && a != b && b != c && c != a)
            return f;
    }
    return NoIndex;
}

double JawSurface::GetBorderOf(uint32_t f) const
{
    double fLength = 0;
    for (size_t i = 0; i < 3; ++i) {
        if (neighbours_[f][i] == NoIndex)
            fLength += GetPosition(corners_[f][i]).Distance(GetPosition(corners_[f][(i + 1) % 3]));
    }
    return fLength;
}

std::vector<uint32_t> JawSurface::FindFacesNear(const Ball& ball) const
{
    std::vector<uint32_t> faces;
    hierarchy_.Visit([&ball](const Math::BoundingBox& box) { return ball.Meets(box); },
                     [&faces](uint32_t f) { faces.push_back(f); });
    return faces;
}

uint32_t JawSurface::FindNearestFace(const PointD& p, double fDistance) const
{
    // Most points lie on the surface, where a small ball is enough.
    for (double fRadius : {std::min(0.01, fDistance), fDistance}) {
        // The ball shrinks with each hit, which rules out more boxes. A hit in the small ball ends
        // the search, since whatever lies outside it is farther.
        Ball ball{p, fRadius};
        uint32_t nNearest = NoIndex;
        hierarchy_.Visit([&ball](const Math::BoundingBox& box) { return ball.Meets(box); },
                         [&](uint32_t f) {
                             const PointD nearest = GetNearestPoint(GetTriangle(f), p);
                             if (ball.Contains(nearest)) {
                                 ball.fRadius = nearest.Distance(p);
                                 nNearest = f;
                             }
                         });
        if (nNearest != NoIndex)
            return nNearest;
    }
    return NoIndex;
}

uint32_t JawSurface::GetNearestCorner(uint32_t f, const PointD& p) const
{
    return std::ranges::min(corners_[f], {}, [&](uint32_t v) { return GetPosition(v).Distance(p); });
}

} // namespace Kiru::Contours
