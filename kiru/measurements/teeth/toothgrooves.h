#pragma once

#include <array>
#include <span>

namespace Kiru::Measurements
{

/// A piece of a groove in the surface of the crowns. Those between the teeth are the deepest.
struct Groove {
    /// In millimetres along the arch, from the middle of the front teeth to the patient's left.
    float fLength;
    float fDepth;
};

/// For each of 16 teeth, from the patient's right to the left, where its middle lies along the arch: between
/// two grooves, about as far from each other as the usual width of such a tooth. None is taken to be missing.
/// The widths are those of one side, from the front; beyond the ends of the row there are no crowns.
std::array<float, 16> FindTeethBetweenGrooves(std::span<const Groove> grooves,
                                              std::span<const float, 8> widths, float fRowBegin,
                                              float fRowEnd);

} // namespace Kiru::Measurements
