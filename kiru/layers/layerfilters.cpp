/*
 * Filters that work on the samples of a slice, and projections of the whole volume onto one. The
 * range and sharpen filters write from a source to an output of the same size. The projections
 * share Project, which takes a rule, Maximum or Mean, as its template argument: it joins samples
 * into 64-bit values and finishes them once a row is complete.
 */
#include "kiru/layers/layerfilters.h"

#include "kiru/layers/layercontainer.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Layers
{

namespace
{

// A rule for Project. Join adds one sample to a running value, JoinRow reduces a whole row, and
// Finish makes the result. Project starts from 0, so 0 must leave the outcome of Join unchanged.
struct Maximum {
    static uint64_t Join(uint64_t a, uint16_t b) { return std::max<uint64_t>(a, b); }
    static uint64_t JoinRow(const uint16_t* pRow, size_t nCount)
    {
        uint16_t nHighest = 0;
#pragma omp simd reduction(max : nHighest)
        for (size_t x = 0; x < nCount; ++x)
            nHighest = pRow[x] > nHighest ? pRow[x] : nHighest;
        return nHighest;
    }
    static uint64_t Finish(uint64_t nJoined, uint32_t)
    {
        return nJoined;
    }
};

struct Mean {
    static uint64_t Join(uint64_t a, uint16_t b) { return a + b; }
    static uint64_t JoinRow(const uint16_t* pRow, size_t nCount)
    {
        uint64_t nSum = 0;
        // So many fit into 32 bits, which are summed up twice as fast.
        for (size_t nBegin = 0; nBegin < nCount; nBegin += 65536) {
            // The largest possible part is 65536 * 65535 = 4294901760, just below the limit of 32
            // bits.
            const size_t nEnd = std::min(nBegin + 65536, nCount);
            uint32_t nPart = 0;
#pragma omp simd reduction(+ : nPart)
            for (size_t x = nBegin; x < nEnd; ++x)
                nPart += pRow[x];
            nSum += nPart;
        }
        return nSum;
    }
    static uint64_t Finish(uint64_t nJoined, uint32_t nCount)
    {
        // Rounds down: a sum of 7 over 2 samples gives 3.
        return nJoined / std::max(nCount, 1u);
    }
};

/// Reads the volume once, row by row, whatever the axis.
template <typename Rule>
bool Project(const LayerContainer* pVolume, uint32_t nAxis, Layer& output)
{
    uint32_t nWidth = 0, nHeight = 0, nBits = 0, nCount = 0;
    if (!pVolume || !pVolume->GetCrossLayerSize(nAxis, nWidth, nHeight, nBits, nCount, false, 0) ||
        !output.Resize(nWidth, nHeight, nBits))
        return false;
    const auto getRow = [&](size_t y, size_t z) { return pVolume->GetLayer(static_cast<int>(z))->GetRow(y); };
    Utils::ForBlocks(nHeight, 4, [&](size_t nBegin, size_t nEnd) {
        std::vector<uint64_t> joined;
        for (size_t nRow = nBegin; nRow < nEnd; ++nRow) {
            joined.assign(nWidth, 0);
            // Across x, a row of the volume collapses into one output pixel. On the other axes
            // whole rows are joined pixel by pixel, so memory is read along x in either case.
            if (nAxis == AcrossX) {
                for (size_t y = 0; y < nWidth; ++y)
                    joined[y] = Rule::JoinRow(getRow(y, nRow), nCount);
            } else {
                for (size_t i = 0; i < nCount; ++i) {
                    const uint16_t* pRow = nAxis == AcrossY ? getRow(i, nRow) : getRow(nRow, i);
                    std::transform(joined.begin(), joined.end(), pRow, joined.begin(), Rule::Join);
                }
            }
            for (size_t x = 0; x < nWidth; ++x)
                output.GetRow(nRow)[x] = static_cast<uint16_t>(Rule::Finish(joined[x], nCount));
        }
    });
    return true;
}

} // namespace

bool LayerFilterRange::AddRange(uint16_t nLow, uint16_t nHigh)
{
    if (nHigh < nLow)
        return false;
    // The first range sets the low end outright, because the initial 0 would otherwise win. After
    // 100 to 200 and 50 to 60 the ends are 50 and 200, while 61 to 99 stay refused.
    nLow_ = accepted_.any() ? std::min(nLow_, nLow) : nLow;
    nHigh_ = std::max(nHigh_, nHigh);
    // The counter is wider than the samples: with 16 bits it would wrap at 65535 and the loop
    // would not end.
    for (size_t nValue = nLow; nValue <= nHigh; ++nValue)
        accepted_[nValue] = true;
    return true;
}

bool LayerFilterRange::ApplyToMask(const Layer& source, LayerMask& mask)
{
    if (source.nWidth != mask.nWidth || source.nHeight != mask.nHeight)
        return false;
    mask.Clear();
    const std::span samples = source.GetSamples();
    for (size_t i = 0; i < samples.size(); ++i)
        if (accepted_[samples[i]])
            mask.pBits[i / 8] |= 1 << i % 8;
    return true;
}

bool LayerFilterRange::Apply(const Layer& source, Layer& output)
{
    if (!source.HasSizeOf(output))
        return false;
    std::ranges::transform(source.GetSamples(), output.pSamples.get(), [this](uint16_t s) {
        // With the range 100 to 200, a sample of 300 becomes 100, or 200 with clamping. A sample
        // of 50 becomes 100 either way.
        return accepted_[s] ? s : bClamp_ && s > nHigh_ ? nHigh_ : nLow_;
    });
    // These are the ends of the ranges, not the extremes found in the samples.
    output.nMin = nLow_;
    output.nMax = nHigh_;
    return true;
}

bool LayerFilterSharpen::SetFactor(uint8_t nFactor)
{
    // Any value is taken; Apply treats those outside 2 to 5 like 1.
    nFactor_ = nFactor;
    return true;
}

bool LayerFilterSharpen::Apply(const Layer& source, Layer& output)
{
    if (!source.HasSizeOf(output) || &source == &output)
        return false;
    // Each neighbour weighs minus one part in so many. In whole numbers an even area stays exactly as it is.
    const int nParts = nFactor_ == 2 ? 6 : nFactor_ == 3 ? 4 : nFactor_ == 4 ? 2 : nFactor_ == 5 ? 1 : 8;
    std::ranges::copy(source.GetSamples(), output.pSamples.get());
    // Adding to y instead of subtracting from the height keeps a height of 0 from wrapping around.
    for (size_t y = 1; y + 1 < source.nHeight; ++y) {
        for (size_t x = 1; x + 1 < source.nWidth; ++x) {
            int nAll = 0;
            for (const uint16_t* pRow : {source.GetRow(y - 1), source.GetRow(y), source.GetRow(y + 1)})
                nAll += pRow[x - 1] + pRow[x] + pRow[x + 1];
            // nAll includes the centre, hence 9 and not 8. A centre of 110 among neighbours of 100
            // becomes (17 * 110 - 910) / 8 = 120 with 8 parts, and 190 with 1 part.
            const int nValue = ((nParts + 9) * source.GetRow(y)[x] - nAll) / nParts;
            output.GetRow(y)[x] = static_cast<uint16_t>(std::clamp(nValue, 0, 65535));
        }
    }
    return true;
}

bool LayerFilterDICOMBuffer::Apply(Layer& layer)
{
    if (!samples_.data() || samples_.size() != layer.GetSamples().size())
        return false;
    std::ranges::copy(samples_, layer.pSamples.get());
    layer.Refresh(true);
    return true;
}

void LayerFilterMIP::SetSource(const LayerContainer* pSource, uint32_t nAxis)
{
    // Only the pointer is kept, so the volume must live until Apply. With null the spacings stay
    // as they were and Apply returns false.
    pSource_ = pSource;
    nAxis_ = nAxis;
    if (pSource)
        pSource->GetVoxelSizeForAxis(nAxis, fColumnSpacing, fRowSpacing, fSectionSpacing);
}

bool LayerFilterMIPMax::Apply(Layer& layer)
{
    return Project<Maximum>(pSource_, nAxis_, layer);
}

bool LayerFilterMIPAverage::Apply(Layer& layer)
{
    return Project<Mean>(pSource_, nAxis_, layer);
}

} // namespace Kiru::Layers
