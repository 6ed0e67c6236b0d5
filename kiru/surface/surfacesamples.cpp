#include "kiru/surface/surfacesamples.h"

#include <cmath>
#include <cstdint>
#include <unordered_map>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

SurfaceSamples TakeSurfaceSamples(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr float SampleSize = 0.5f;
    SurfaceSamples samples;
    std::unordered_map<uint64_t, uint32_t> cells;
    for (const Face& face : faces) {
        const Point &a = vertices[face.nVertices[0]].ptPosition, &b = vertices[face.nVertices[1]].ptPosition,
                    &c = vertices[face.nVertices[2]].ptPosition;
        const Vector normal = (c - a).Cross(b - a) * 0.5f;
        const float fArea = normal.Length();
        const Point middle = a + ((b - a) + (c - a)) * (1 / 3.0f);
        // Beyond some kilometres it is no jaw.
        constexpr float Farthest = 1 << 19;
        if (!(fArea > 0) || !(std::abs(middle.x) < Farthest && std::abs(middle.y) < Farthest &&
                              std::abs(middle.z) < Farthest))
            continue;
        uint64_t nCell = 0;
        for (const float f : {middle.x, middle.y, middle.z})
            nCell = nCell << 21 | static_cast<uint64_t>(std::floor(f / SampleSize) + Farthest * 2);
        const auto [place, bNew] = cells.try_emplace(nCell, static_cast<uint32_t>(samples.areas.size()));
        if (bNew) {
            samples.places.emplace_back();
            samples.normals.emplace_back();
            samples.areas.push_back(0);
        }
        const uint32_t i = place->second;
        samples.areas[i] += fArea;
        samples.normals[i] += normal;
        samples.places[i] = samples.places[i] + (middle - samples.places[i]) * (fArea / samples.areas[i]);
    }
    return samples;
}

} // namespace Kiru::Geometry
