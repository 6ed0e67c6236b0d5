#include "kiru/surface/tubemesh.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

constexpr uint32_t RingSize = 18;
/// More rings than any tube of a case needs; a radius from a damaged file would else fill the memory.
constexpr double MostSamples = 100000;

/// The way along the curve at b, on the way from a to c, as long as the handle there; none on a straight
/// line.
Vector GetHandle(const Point& a, const Point& b, const Point& c, float fLength)
{
    const Vector in = b - a;
    const Vector out = c - b;
    const Vector normal = GetUnit(in.Cross(out));
    const Vector across = GetUnit(GetUnit(in.Cross(normal)) + GetUnit(out.Cross(normal)));
    return GetUnit(normal.Cross(across)) * fLength;
}

/// Points on the curve, about a radius apart, and its end.
std::vector<Point> SampleCurve(std::span<const Point> points, float fRadius)
{
    const size_t nSegments = points.size() - 1;
    std::vector<int> counts;
    double fTotal = 0;
    for (size_t i = 0; i < nSegments; ++i) {
        const double fSteps = points[i + 1].Distance(points[i]) / double{fRadius} + 0.5;
        fTotal += fSteps;
        if (!(fTotal <= MostSamples))
            return {};
        counts.push_back(std::max(static_cast<int>(fSteps), nSegments == 1 ? 2 : 1));
    }

    std::vector<Point> samples;
    for (size_t i = 0; i < nSegments; ++i) {
        const Point& from = points[i];
        const Point& to = points[i + 1];
        const float fHandle = 0.4f * to.Distance(from);
        const Point leave = i == 0 ? from : from + GetHandle(points[i - 1], from, to, fHandle);
        const Point arrive = i + 1 == nSegments ? to : to - GetHandle(from, to, points[i + 2], fHandle);
        for (int j = 0; j < counts[i]; ++j) {
            const float t = static_cast<float>(j) / static_cast<float>(counts[i]);
            const float s = 1 - t;
            samples.push_back(from * (s * s * s) + leave * (3 * t * s * s) + arrive * (3 * t * t * s) +
                              to * (t * t * t));
        }
    }
    samples.push_back(points.back());
    return samples;
}

/// The axes of a ring: along the tube, and two across it.
struct Frame {
    Vector along;
    Vector v;
    Vector u;
};

Frame GetFirstFrame(const Vector& along)
{
    const auto across = [&along](const Vector& axis) { return axis - along * along.Dot(axis); };
    const bool bUpright = along.z > along.x && along.z > along.y;
    Vector v = across(bUpright ? Vector(1, 0, 0) : Vector(0, 0, 1));
    // Straight down, the upright axis shows no direction.
    if (v.Length() < 1e-3)
        v = across({1, 0, 0});
    v.Normalize();
    return {along, v, GetUnit(along.Cross(v))};
}

/// Turned by no more than the bend, so that the tube doesn't twist.
Frame GetNextFrame(const Frame& last, const Vector& along)
{
    const Vector normal = GetUnit(last.v.Cross(last.along));
    const Vector flat = along - normal * normal.Dot(along);
    const Vector v = flat.Length() < 1e-6 ? last.v : GetUnit(GetUnit(flat).Cross(normal));
    return {along, v, GetUnit(along.Cross(v))};
}

class TubeBuilder
{
public:
    /// Joined to the ring before it.
    void AddRing(const Point& centre, const Frame& frame, float fRadius)
    {
        constexpr float DegreesToRadians = 3.1415f / 180;
        const auto nFirst = static_cast<uint32_t>(mesh.vertices.size());
        for (uint32_t q = 0; q < RingSize; ++q) {
            const float angle = static_cast<float>(q * 360 / RingSize) * DegreesToRadians;
            mesh.vertices.emplace_back(centre + frame.v * (fRadius * std::cos(angle)) +
                                       frame.u * (fRadius * std::sin(angle)));
        }
        if (nFirst == 1)
            return;
        const uint32_t nBefore = nFirst - RingSize;
        for (uint32_t q = 0; q < RingSize; ++q) {
            const uint32_t next = (q + 1) % RingSize;
            AddFace(nBefore + q, nFirst + q, nBefore + next, FaceInVertexNormals);
            AddFace(nBefore + next, nFirst + q, nFirst + next, FaceInVertexNormals);
        }
    }

    void AddFace(uint32_t a, uint32_t b, uint32_t c, uint8_t nFlags)
    {
        Face& face = mesh.faces.emplace_back();
        face.nVertices = {a, b, c};
        face.nFlags = nFlags;
    }

    MeshArrays mesh;
};

} // namespace

MeshArrays MakeTube(std::span<const Point> points, float fRadius)
{
    // A place that was picked twice gives no direction.
    std::vector<Point> path;
    for (const Point& p : points)
        if (path.empty() || p.Distance(path.back()) > 0)
            path.push_back(p);
    if (path.size() < 2 || !(fRadius > 0))
        return {};
    const std::vector<Point> samples = SampleCurve(path, fRadius);
    if (samples.empty())
        return {};

    TubeBuilder tube;
    tube.mesh.vertices.emplace_back(samples.front());
    Frame frame;
    const size_t nRings = samples.size() - 1;
    for (size_t i = 0; i + 1 < nRings; ++i) {
        const Vector along = GetUnit(samples[i + 1] - samples[i]);
        frame = i == 0 ? GetFirstFrame(along) : GetNextFrame(frame, along);
        tube.AddRing(samples[i], frame, fRadius);
    }
    // The last sample is too near to the end for a ring of its own.
    tube.AddRing(samples.back(), frame, fRadius);

    const auto nEnd = static_cast<uint32_t>(tube.mesh.vertices.size());
    tube.mesh.vertices.emplace_back(samples.back());
    for (uint32_t q = 0; q < RingSize; ++q) {
        const uint32_t next = (q + 1) % RingSize;
        tube.AddFace(0, q + 1, next + 1, 0);
        tube.AddFace(nEnd, nEnd - RingSize + next, nEnd - RingSize + q, 0);
    }
    return std::move(tube.mesh);
}

} // namespace Kiru::Geometry
