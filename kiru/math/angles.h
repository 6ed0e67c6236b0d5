/*
 * Converts between degrees and radians: 180 degrees are pi radians.
 */
#pragma once

#include <numbers>

namespace Kiru::Math
{

inline constexpr float DegreesPerRadian = 180 / std::numbers::pi_v<float>;

constexpr double ToRadians(double degrees)
{
    return degrees * std::numbers::pi / 180;
}

} // namespace Kiru::Math
