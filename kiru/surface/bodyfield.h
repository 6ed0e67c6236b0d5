#pragma once

#include "kiru/math/boundingbox.h"

#include <array>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Around some places, how far it is to the nearest: looked up, however many they are.
class BodyField
{
public:
    BodyField() = default;
    BodyField(std::span<const Math::Point> places, float fFarthest);

    bool IsEmpty() const { return ways_.empty(); }
    /// To within a tenth of a millimetre, but no more than the farthest.
    float GetWay(const Math::Point& place) const;

private:
    /// In millimetres.
    static constexpr float Cell = 0.75f;

    size_t Find(int x, int y, int z) const
    {
        return (static_cast<size_t>(x) * nCorners_[1] + y) * nCorners_[2] + z;
    }

    Math::Point first_;
    std::array<int, 3> nCorners_{};
    std::vector<float> ways_;
    float fFarthest_ = 0;
};

} // namespace Kiru::Geometry
