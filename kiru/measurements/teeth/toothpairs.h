#pragma once

#include <cstdint>

namespace Kiru::Measurements
{

/// A measurement between two teeth, which go by their indices.
struct ToothPair {
    uint32_t nFirst;
    uint32_t nSecond;
    uint32_t id;

    bool Has(uint32_t nTooth) const { return nTooth == nFirst || nTooth == nSecond; }
};

/// Across an arch, from axis to axis.
inline constexpr ToothPair ArchWidths[] = {{3, 11, 49}, {5, 13, 48}, {19, 27, 50}, {21, 29, 51}};
/// These begin between the central incisors.
inline constexpr ToothPair ArchLengths[] = {{0, 8, 53}, {16, 24, 52}};

} // namespace Kiru::Measurements
