/*
 * Turns the folds between neighbouring faces into one score for each vertex. Face areas first set
 * which faces are large enough to count, then each edge between two faces gives a signed angle to
 * both its ends, where these are averaged. The means are smoothed once over the mesh and scaled by
 * a bend that few vertices exceed, so scores are relative to the scan at hand.
 */
#include "kiru/surface/concavity.h"

#include "kiru/surface/edgetable.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

constexpr double ToDegrees = 180 / 3.1415;
/// The direction of smaller faces, in square millimetres, is mostly noise.
constexpr double SmallestFace = 0.01;

std::vector<double> GetFaceAreas(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<double> areas;
    areas.reserve(faces.size());
    for (const Face& face : faces) {
        const Math::Point& at = vertices[face.nVertices[1]].ptPosition;
        const Math::Vector doubled =
            (vertices[face.nVertices[0]].ptPosition - at).Cross(vertices[face.nVertices[2]].ptPosition - at);
        areas.push_back(doubled.Length() / 2);
    }
    return areas;
}

/// A scan can be so dense that all its faces are small.
double GetSmallestFace(const std::vector<double>& areas)
{
    double sum = 0;
    for (double area : areas)
        sum += area;
    // Half the mean at most, so some face always passes unless all areas are zero: a mean of 0.004
    // gives 0.002, a mean of 1 gives 0.01.
    return areas.empty() ? 0 : std::min(SmallestFace, sum / static_cast<double>(areas.size()) / 2);
}

/// In degrees, negative on ridges.
double GetEdgeAngle(std::span<const Vertex> vertices, const Face& first, const Face& second, uint32_t low,
                    uint32_t high)
{
    const auto opposite = std::find_if(second.nVertices.begin(), second.nVertices.end(),
                                       [low, high](uint32_t v) { return v != low && v != high; });
    // A face that repeats a corner may have none off the edge, and then counts as flat.
    if (opposite == second.nVertices.end())
        return 0;
    // Rounding can take the product of two unit normals just past 1, where acos gives NaN.
    const double cosine = std::clamp(first.vNormal.Dot(second.vNormal), -1.0f, 1.0f);
    const double angle = std::acos(cosine) * ToDegrees;
    // Normals look into the solid.
    const Math::VectorD toOpposite =
        Math::PointD(vertices[*opposite].ptPosition) - Math::PointD(vertices[low].ptPosition);
    // The second face leans towards the inside of the first on a ridge, and away from it in a
    // groove.
    return toOpposite.Dot(Math::VectorD(first.vNormal)) >= -DBL_EPSILON ? -angle : angle;
}

/// Each vertex by the mean of its faces' other corners.
void Smooth(std::span<const Face> faces, std::vector<double>& values)
{
    std::vector<double> sums(values.size());
    std::vector<uint32_t> counts(values.size());
    for (const Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        sums[a] += values[b] + values[c];
        sums[b] += values[a] + values[c];
        sums[c] += values[a] + values[b];
        for (uint32_t v : face.nVertices)
            counts[v] += 2;
    }
    // Written only after all sums are taken, so the order of faces doesn't matter. The mean is
    // added, not blended: 10 among 4s becomes 14. Scaling by the greatest bend evens that out.
    for (size_t v = 0; v < values.size(); ++v) {
        if (counts[v] != 0)
            values[v] += sums[v] / counts[v];
    }
}

/// A single fold of the scan doesn't count: measured against it, all else would be flat.
double GetGreatestBend(std::vector<double> values)
{
    if (values.empty())
        return 0;
    for (double& value : values)
        value = std::abs(value);
    const auto high = values.begin() + (std::ssize(values) - 1) * 999 / 1000;
    // From here on nothing after high is smaller, so the greatest is in that tail.
    std::nth_element(values.begin(), high, values.end());
    const double greatest = *std::max_element(high, values.end());
    // With 10 at high and a greatest of 90 this gives 20. Where nearly all is flat, high is 0 and
    // can't serve as a limit.
    return *high > 0 ? std::min(greatest, 2 * *high) : greatest;
}

} // namespace

std::vector<double> MeasureConcavity(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    const std::vector<double> areas = GetFaceAreas(vertices, faces);
    const double smallest = GetSmallestFace(areas);

    // The mean angle of the edges at each vertex, once for each face that counts.
    std::vector<double> values(vertices.size());
    std::vector<uint32_t> counts(vertices.size());
    const EdgeTable edges(faces, static_cast<uint32_t>(vertices.size()));
    edges.VisitEdges([&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        uint32_t nFaces = 0;
        for (FaceSide side : sides)
            nFaces += areas[side.GetFace()] > smallest;
        // Counted before the return below, so border edges pull the mean towards flat.
        counts[low] += nFaces;
        counts[high] += nFaces;
        if (sides.size() != 2 || nFaces == 0)
            return;
        const double angle =
            GetEdgeAngle(vertices, faces[sides[0].GetFace()], faces[sides[1].GetFace()], low, high);
        values[low] += nFaces * angle;
        values[high] += nFaces * angle;
    });
    for (size_t v = 0; v < values.size(); ++v) {
        if (counts[v] != 0)
            values[v] /= counts[v];
    }
    Smooth(faces, values);

    const double greatest = GetGreatestBend(values);
    for (double& value : values) {
        // Half the greatest bend already reaches either end, 0 or 1.
        value = greatest > 0 ? std::clamp(0.5 - value / greatest, 0.0, 1.0) : 0.5;
        // Ridges are stretched without a jump at 0.5: 0.6 becomes 1.2, and 1 becomes 6.
        if (value > 0.5)
            value += (value - 0.5) * 10 * value;
    }
    return values;
}

} // namespace Kiru::Geometry
