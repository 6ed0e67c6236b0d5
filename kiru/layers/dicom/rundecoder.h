#pragma once

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Layers
{

/// No byte of the private element (07A1,100A) stands for more samples.
constexpr uint64_t MostSamplesOfRunByte = 86;

/// The samples of that element: runs of bytes, which are steps from one sample to the next. An odd last one
/// is dropped. False when the bytes end inside a run or a jump, or hold more than so many samples.
bool DecodeRuns(std::span<const uint8_t> bytes, size_t nMostSamples, std::vector<uint16_t>& samples);

} // namespace Kiru::Layers
