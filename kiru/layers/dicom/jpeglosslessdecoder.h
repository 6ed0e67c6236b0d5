#pragma once

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Layers
{

/// One stream of the lossless process of ITU-T T.81 with Huffman codes: one component, no restart intervals.
class JpegLosslessDecoder
{
public:
    /// The bytes must stay until Decode has returned.
    void SetInput(std::span<const uint8_t> bytes) { input_ = bytes; }
    /// A stream with another number of samples is then refused before it takes memory.
    void SetSampleCount(size_t nCount) { nSampleCount_ = nCount; }
    /// False for any other process, and for a stream that is damaged or cut off.
    bool Decode();

    /// Line after line.
    std::vector<uint16_t> output;

private:
    std::span<const uint8_t> input_;
    size_t nSampleCount_ = 0;
};

} // namespace Kiru::Layers
