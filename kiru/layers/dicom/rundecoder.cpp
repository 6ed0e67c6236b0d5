/*
 * Unpacks bytes into 16-bit samples: the outer loop expands runs and passes byte after byte to
 * take, which adds it to the last sample as a signed step or builds a whole sample after a jump
 * mark.
 */
#include "kiru/layers/dicom/rundecoder.h"

namespace Kiru::Layers
{

namespace
{

/// Before a count and a byte.
constexpr uint8_t RunMark = 0xA5;
/// Before a whole sample.
constexpr uint8_t JumpMark = 0x5A;

} // namespace

bool DecodeRuns(std::span<const uint8_t> bytes, size_t nMostSamples, std::vector<uint16_t>& samples)
{
    samples.clear();
    uint16_t nSample = 0;
    int nJumpBytes = 0;
    const auto take = [&](uint8_t nByte) {
        if (nJumpBytes > 0) {
            // The low byte comes first: after 34 and 12 the old value has been pushed out and the
            // sample is 0x1234.
            nSample = static_cast<uint16_t>(nSample >> 8 | nByte << 8);
            --nJumpBytes;
        } else if (nByte == JumpMark) {
            nJumpBytes = 2;
        } else {
            nSample = static_cast<uint16_t>(nSample + static_cast<int8_t>(nByte));
        }
        if (nJumpBytes == 0)
            samples.push_back(nSample);
    };

    for (size_t i = 0; i < bytes.size(); ++i) {
        int nCopies = 1;
        if (bytes[i] == RunMark) {
            if (bytes.size() - i < 3)
                return false;
            // The count tells the repeats beyond the first, so 255 means 256 copies.
            nCopies += bytes[i + 1];
            i += 2;
        }
        while (nCopies-- > 0)
            take(bytes[i]);
        // Tested after each run, so samples never grows more than one run beyond the limit.
        if (samples.size() / 2 * 2 > nMostSamples)
            return false;
    }
    samples.resize(samples.size() / 2 * 2);
    return nJumpBytes == 0;
}

} // namespace Kiru::Layers
