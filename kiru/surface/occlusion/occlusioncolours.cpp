/*
 * Turns distances kept in the alpha of vertex colours into colours, and counts them on the way.
 * PaintOcclusion first has the face areas measured, then replaces each colour while it fills the
 * histogram, the record and a sum. Both steps run in blocks with a result for each, which are
 * added up in order afterwards. The distances are gone after one call, so it can't be repeated on
 * the same vertices.
 */
#include "kiru/surface/occlusion/occlusioncolours.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

constexpr size_t BlockSize = 16384;

/// Of the colour scale, in millimetres.
constexpr double ScaleBegin = -0.2, ScaleEnd = 1.2;
/// What a vertex that penetrates the other jaw adds to the sum.
constexpr double PenetrationPenalty = 5;

using ColourScale = std::array<Colour, 256>;

/// Between two neighbours of these colours lie five bands, so that heights can be read off like on a map.
ColourScale MakeColourScale()
{
    constexpr int KeyColours[][3] = {{0, 0, 255},   {0, 0, 0},      {233, 68, 9},    {247, 163, 0},
                                     {255, 234, 0}, {255, 255, 73}, {255, 255, 178}, {255, 255, 255}};
    constexpr int SegmentSize = 37, Bands = 5;
    ColourScale scale;
    for (int i = 0; i < static_cast<int>(scale.size()); ++i) {
        // The 7 segments of 37 entries would reach 259, so the last index, 255, still lies in
        // segment 6 and the colour after it exists.
        const auto& from = KeyColours[i / SegmentSize];
        const auto& to = KeyColours[i / SegmentSize + 1];
        // The inner division is one of integers and makes the bands: entry 50 is 13 into its
        // segment, 13 * 5 / 37 gives 1, and the part is 0.2.
        const double part = static_cast<double>(i % SegmentSize * Bands / SegmentSize) / Bands;
        const auto mix = [&](int channel) {
            return static_cast<float>((from[channel] + (to[channel] - from[channel]) * part) / 255);
        };
        scale[i] = {mix(0), mix(1), mix(2), 1};
    }
    return scale;
}

size_t GetRecordPlace(float fDistance)
{
    constexpr std::array Bounds{0.0, 0.2, 0.4, 0.6, 0.8, 1.0, 1.2, 1.4};
    // Counts the bounds that aren't above the distance: -0.1 gives 0, exactly 0 gives 1, 0.25
    // gives 2 and 1.5 gives 8.
    return std::upper_bound(Bounds.begin(), Bounds.end(), fDistance) - Bounds.begin();
}

/// What the blocks give, in their order, so that a sum doesn't depend on the threads.
template <typename Result, typename Work>
std::vector<Result> WorkInBlocks(size_t nCount, const Work& work)
{
    // Rounded up, so that 16385 items get two results. A block writes only to its own, which needs
    // no lock.
    std::vector<Result> results((nCount + BlockSize - 1) / BlockSize);
    Utils::ForBlocks(nCount, BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            work(i, results[begin / BlockSize]);
    });
    return results;
}

void MeasureAreas(std::span<const Vertex> vertices, std::span<const Face> faces, float fOffset,
                  OcclusionRecord& record)
{
    using Areas = decltype(record.fAreas);
    for (const Areas& areas : WorkInBlocks<Areas>(faces.size(), [&](size_t f, Areas&result) {
             const Vertex& a = vertices[faces[f].nVertices[0]];
             const Vertex& b = vertices[faces[f].nVertices[1]];
             const Vertex& c = vertices[faces[f].nVertices[2]];
             const float fMean = (a.colour.a + b.colour.a + c.colour.a) / 3 - fOffset;
             result[GetRecordPlace(fMean)] += static_cast<float>(
                 (b.ptPosition - a.ptPosition).Cross(c.ptPosition - a.ptPosition).Length() / 2);
         })) {
        for (size_t i = 0; i < areas.size(); ++i)
            record.fAreas[i] += areas[i];
    }
}

} // namespace

double PaintOcclusion(std::span<Vertex> vertices, std::span<const Face> faces, float fOffset,
                      OcclusionHistogram& histogram, OcclusionRecord& record)
{
    static const ColourScale scale = MakeColourScale();
    // This has to come before the painting, which overwrites the distances in alpha.
    MeasureAreas(vertices, faces, fOffset, record);

    struct Counts {
        OcclusionHistogram histogram{};
        decltype(OcclusionRecord::nVertices) nVertices{};
        double sum = 0;
    };
    double sum = 0;
    for (const Counts& counts : WorkInBlocks<Counts>(vertices.size(), [&](size_t v, Counts&result) {
             Colour& colour = vertices[v].colour;
             const float fDistance = colour.a - fOffset;
             // A distance of 0.25 goes to place 75. What lies outside is left out here but still
             // enters the record below.
             if (fDistance > -0.5 && fDistance < 1.5)
                 ++result.histogram[std::min(static_cast<size_t>((fDistance + 0.5) * 100),
                                             result.histogram.size() - 1)];
             ++result.nVertices[GetRecordPlace(fDistance)];
             // To the sum, -0.3 adds 5, -0.1 takes 0.1 away, and 2 adds only 1.2, so that distant
             // vertices don't outweigh the contacts.
             if (fDistance < ScaleBegin) {
                 colour = {0, 0, 1, 1};
                 result.sum += PenetrationPenalty;
             } else if (fDistance < ScaleEnd) {
                 // A distance of 0.5 gives entry 127.
                 colour =
                     scale[static_cast<size_t>((fDistance - ScaleBegin) * 255 / (ScaleEnd - ScaleBegin))];
                 result.sum += fDistance;
             } else {
                 colour = {};
                 result.sum += ScaleEnd;
             }
         })) {
        for (size_t i = 0; i < histogram.size(); ++i)
            histogram[i] += counts.histogram[i];
        for (size_t i = 0; i < record.nVertices.size(); ++i)
            record.nVertices[i] += counts.nVertices[i];
        sum += counts.sum;
    }
    return sum;
}

} // namespace Kiru::Geometry
