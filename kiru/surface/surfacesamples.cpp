/*
 * Turns a mesh into area-weighted samples, one for each half-millimetre cell in which the middle
 * of a usable bit of surface lies. Triangles first become bits, and each bit gets the number of
 * its cell. Eight parts then gather the bits in hash tables of their own, and the samples are put
 * in the order of their first bits.
 */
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
    uint32_t nFirstBit;
    float fArea;
    Vector normal;
    Point place;
};

struct Bit {
    Point middle;
    /// Out of the solid, as long as the area.
    Vector normal;
};

/// The middle of a long and slim triangle says nothing of what is at its ends, so it is cut into strips.
void AddBits(std::span<const Vertex> vertices, const Face& face, std::vector<Bit>& bits)
{
    // In millimetres. No neck of a tooth has longer ones, but the walls of plaster do.
    constexpr float Longest = 2, LongestOfTeeth = 6;
    // To its width.
    constexpr float LeastLength = 2.5f;
    std::array<Point, 3> corners;
    std::ranges::transform(face.nVertices, corners.begin(),
                           [&](uint32_t v) { return vertices[v].ptPosition; });
    const auto& [a, b, c] = corners;
    // Half the cross product is as long as the area, and points outward if the corners run
    // clockwise seen from outside.
    const Vector normal = (c - a).Cross(b - a) * 0.5f;
    const std::array sides{(b - a).Length(), (c - b).Length(), (a - c).Length()};
    const auto longest = std::ranges::max_element(sides);
    // The longest side times the width is twice the area. With a side of 5 mm, a width of 1 gives
    // 25 against 12.5 and the triangle is cut; a width of 3 gives 25 against 37.5 and it stays
    // whole.
    if (!(*longest > Longest && *longest < LongestOfTeeth) ||
        *longest * *longest < LeastLength * 2 * normal.Length()) {
        bits.push_back({a + ((b - a) + (c - a)) * (1 / 3.0f), normal});
        return;
    }
    // Makes the longest side run from a to b: these names refer into the array and follow the
    // rotation.
    std::ranges::rotate(corners, corners.begin() + (longest - sides.begin()));
    const float fStrips = std::ceil(*longest / Longest);
    // Each strip is a triangle from a piece of that side to c. A side of 5 mm gives three, with
    // middles at 1/9, 3/9 and 5/9 of b - a, plus a third of c - a.
    for (float f = 0.5f; f < fStrips; ++f)
        bits.push_back({a + ((b - a) * (2 * f / fStrips) + (c - a)) * (1 / 3.0f), normal / fStrips});
}

uint64_t FindCell(const Bit& bit)
{
    constexpr float SampleSize = 0.5f;
    // Beyond some kilometres it is no jaw.
    constexpr float Farthest = 1 << 19;
    const Point& middle = bit.middle;
    if (!(bit.normal.Length() > 0) ||
        !(std::abs(middle.x) < Farthest && std::abs(middle.y) < Farthest && std::abs(middle.z) < Farthest))
        return NoCell;
    uint64_t nCell = 0;
    // Rounding down keeps the cells equally wide across zero, and the shift makes each number fit
    // 21 bits: 1.3 becomes 2 + 1048576. Three of them leave the top bit clear, so no cell equals
    // NoCell.
    for (const float f : {middle.x, middle.y, middle.z})
        nCell = nCell << 21 | static_cast<uint64_t>(std::floor(f / SampleSize) + Farthest * 2);
    return nCell;
}

} // namespace

SurfaceSamples TakeSurfaceSamples(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr size_t BlockSize = 16384, Parts = 8;
    const auto bits = Utils::CollectInBlocks<Bit>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Bit>& bitsOfBlock) {
            bitsOfBlock.reserve(end - begin);
            for (size_t f = begin; f < end; ++f)
                AddBits(vertices, faces[f], bitsOfBlock);
        });
    Utils::WorkArray<uint64_t> cells(bits.size());
    Utils::ForBlocks(bits.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            cells[i] = FindCell(bits[i]);
    });
    // Each part has cells of its own, and meets their bits in order.
    auto found =
        Utils::CollectInBlocks<Sample>(Parts, 1, [&](size_t nPart, size_t, std::vector<Sample>& samples) {
            // NoCell leaves a remainder of 7, so without the second test the last part would
            // gather the bits without a cell.
            const auto isOwn = [nPart](uint64_t nCell) { return nCell % Parts == nPart && nCell != NoCell; };
            // There are more than twice as many slots as bits, so the search below must end: 4
            // bits give 16 slots.
            const size_t mask = std::bit_ceil(2 * std::ranges::count_if(cells, isOwn) + size_t{1}) - 1;
            constexpr uint32_t Free = UINT32_MAX;
            std::vector<uint32_t> table(mask + 1, Free);
            for (uint32_t i = 0; i < bits.size(); ++i) {
                if (!isOwn(cells[i]))
                    continue;
                size_t slot = Math::HashCell(static_cast<uint32_t>(cells[i]),
                                             static_cast<uint32_t>(cells[i] >> 32), 0) &
                              mask;
                while (table[slot] != Free && cells[samples[table[slot]].nFirstBit] != cells[i])
                    slot = (slot + 1) & mask;
                if (table[slot] == Free) {
                    table[slot] = static_cast<uint32_t>(samples.size());
                    samples.push_back({i, 0, {}, {}});
                }
                Sample& sample = samples[table[slot]];
                const auto& [middle, normal] = bits[i];
                const float fArea = normal.Length();
                sample.fArea += fArea;
                sample.normal += normal;
                // The area already includes this bit, so the first one puts the place on its own
                // middle. After an area of 1, one of 3 moves it three quarters of the way.
                sample.place = sample.place + (middle - sample.place) * (fArea / sample.fArea);
            }
        });
    // A bit belongs to one cell only, so no two samples tie and the parts leave no trace in the
    // order.
    std::ranges::sort(found, {}, &Sample::nFirstBit);
    SurfaceSamples samples;
    for (const Sample& sample : found) {
        samples.places.push_back(sample.place);
        samples.normals.push_back(sample.normal);
        samples.areas.push_back(sample.fArea);
    }
    return samples;
}

} // namespace Kiru::Geometry
