#pragma once

#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Layers
{

/// A slice as its file places it: x to the patient's left, y to the back, z up.
struct SlicePlace {
    Math::Point ptPosition;
    int32_t nNumber = 0;
};

struct SliceOrder {
    /// Of the slices, along the normal. The copy of a slice, with its position and its number, is left out.
    std::vector<size_t> vIndices;
    /// Between slices; 0 when their positions don't differ, so that their numbers had to give the order.
    double dDistance = 0;
};

/// Only the way along the normal counts. False unless the slices are evenly spaced.
bool OrderSlices(std::span<const SlicePlace> slices, const Math::Vector& vNormal, SliceOrder& order);

/// How a stack of frames lies in the volume, whose x runs to the patient's left, y to the back and z down. A
/// tilted stack keeps its own grid, each axis named after the nearest one.
class StackLayout
{
public:
    /// The axes of the stack.
    enum Axis { AlongRow, DownColumn, AlongNormal };

    /// False for directions that aren't of length 1 and perpendicular.
    bool SetDirections(const Math::Vector& vRow, const Math::Vector& vColumn);
    void SetSize(uint32_t nColumns, uint32_t nRows, uint32_t nFrames) { size_ = {nColumns, nRows, nFrames}; }

    /// 0 for x, 1 for y, 2 for z.
    int GetVolumeAxis(Axis axis) const { return volumeAxes_[axis]; }
    bool IsReversed(Axis axis) const { return reversed_[axis]; }
    /// Three values by the axes of the stack, put in the order of those of the volume.
    template <typename T>
    std::array<T, 3> ToVolume(const std::array<T, 3>& values) const
    {
        std::array<T, 3> turned{};
        for (int axis = 0; axis < 3; ++axis)
            turned[volumeAxes_[axis]] = values[axis];
        return turned;
    }
    std::array<uint32_t, 3> GetVolumeSize() const { return ToVolume(size_); }

    /// Copies the frame at this place along the normal into the slices of the volume.
    void PlaceFrame(std::span<const uint16_t> frame, uint32_t nPlace,
                    std::span<uint16_t* const> slices) const;

private:
    std::array<int, 3> volumeAxes_{0, 1, 2};
    std::array<bool, 3> reversed_{};
    std::array<uint32_t, 3> size_{};
};

} // namespace Kiru::Layers
