#include "kiru/surface/surfacesamples.h"

#include "kiru/math/cellkeys.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/workarray.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdint>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

namespace
{

constexpr uint64_t NoCell = UINT64_MAX;

struct Sample {
    uint32_t nFirstFace;
    float fArea;
    Vector normal;
    Point place;
};

/// Half the cross product of its sides.
Vector GetNormal(std::span<const Vertex> vertices, const Face& face)
{
    const Point& a = vertices[face.nVertices[0]].ptPosition;
    return (vertices[face.nVertices[2]].ptPosition - a).Cross(vertices[face.nVertices[1]].ptPosition - a) *
           0.5f;
}

Point GetMiddle(std::span<const Vertex> vertices, const Face& face)
{
    const Point& a = vertices[face.nVertices[0]].ptPosition;
    return a + ((vertices[face.nVertices[1]].ptPosition - a) + (vertices[face.nVertices[2]].ptPosition - a)) *
                   (1 / 3.0f);
}

uint64_t FindCell(std::span<const Vertex> vertices, const Face& face)
{
    constexpr float SampleSize = 0.5f;
    // Beyond some kilometres it is no jaw.
    constexpr float Farthest = 1 << 19;
    const Point middle = GetMiddle(vertices, face);
    if (!(GetNormal(vertices, face).Length() > 0) ||
        !(std::abs(middle.x) < Farthest && std::abs(middle.y) < Farthest && std::abs(middle.z) < Farthest))
        return NoCell;
    uint64_t nCell = 0;
    for (const float f : {middle.x, middle.y, middle.z})
        nCell = nCell << 21 | static_cast<uint64_t>(std::floor(f / SampleSize) + Farthest * 2);
    return nCell;
}

} // namespace

SurfaceSamples TakeSurfaceSamples(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr size_t BlockSize = 16384, Parts = 8;
    Utils::WorkArray<uint64_t> cells(faces.size());
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f)
            cells[f] = FindCell(vertices, faces[f]);
    });
    // Each part has cells of its own, and meets their faces in order.
    auto found =
        Utils::CollectInBlocks<Sample>(Parts, 1, [&](size_t nPart, size_t, std::vector<Sample>& samples) {
            const auto isOwn = [nPart](uint64_t nCell) { return nCell % Parts == nPart && nCell != NoCell; };
            const size_t mask = std::bit_ceil(2 * std::ranges::count_if(cells, isOwn) + size_t{1}) - 1;
            constexpr uint32_t Free = UINT32_MAX;
            std::vector<uint32_t> table(mask + 1, Free);
            for (uint32_t f = 0; f < faces.size(); ++f) {
                if (!isOwn(cells[f]))
                    continue;
                size_t slot = Math::HashCell(static_cast<uint32_t>(cells[f]),
                                             static_cast<uint32_t>(cells[f] >> 32), 0) &
                              mask;
                while (table[slot] != Free && cells[samples[table[slot]].nFirstFace] != cells[f])
                    slot = (slot + 1) & mask;
                if (table[slot] == Free) {
                    table[slot] = static_cast<uint32_t>(samples.size());
                    samples.push_back({f, 0, {}, {}});
                }
                Sample& sample = samples[table[slot]];
                const Vector normal = GetNormal(vertices, faces[f]);
                const float fArea = normal.Length();
                sample.fArea += fArea;
                sample.normal += normal;
                sample.place =
                    sample.place + (GetMiddle(vertices, faces[f]) - sample.place) * (fArea / sample.fArea);
            }
        });
    std::ranges::sort(found, {}, &Sample::nFirstFace);
    SurfaceSamples samples;
    for (const Sample& sample : found) {
        samples.places.push_back(sample.place);
        samples.normals.push_back(sample.normal);
        samples.areas.push_back(sample.fArea);
    }
    return samples;
}

} // namespace Kiru::Geometry
