#pragma once

#include "kiru/math/matrix.h"

#include <algorithm>
#include <cmath>
#include <cstddef>

// What a file may ask of the editor. No real case comes near; beyond, memory runs out and products of
// coordinates stop being numbers.
namespace Kiru::Geometry
{

/// In millimetres.
inline constexpr double FarthestCoordinate = 1e6;
/// Of one scan, or of all objects of one case model.
inline constexpr size_t MostFaces = 20'000'000;
inline constexpr size_t MostObjects = 2000;
/// What zlib can make of one byte at most.
inline constexpr uint64_t MaximumExpansion = 1032;

/// False also for what isn't a number.
inline bool IsWithinReach(double value)
{
    return std::abs(value) <= FarthestCoordinate;
}

inline bool IsWithinReach(const Math::Point& p)
{
    return IsWithinReach(p.x) && IsWithinReach(p.y) && IsWithinReach(p.z);
}

inline bool IsWithinReach(const Math::Matrix& matrix)
{
    return std::ranges::all_of(matrix.m, [](double entry) { return IsWithinReach(entry); });
}

/// A matrix that a mesh can stand under: it has no perspective, which would send points to infinity, and
/// doesn't blow them up.
inline bool IsPlacement(const Math::Matrix& matrix)
{
    constexpr double LargestScale = 100;
    constexpr double Rounding = 1e-9;
    const auto& m = matrix.m;
    return IsWithinReach(matrix) &&
           std::all_of(&m[0], &m[12], [](double entry) { return std::abs(entry) <= LargestScale; }) &&
           std::abs(m[3]) + std::abs(m[7]) + std::abs(m[11]) < Rounding && std::abs(m[15] - 1) < 1e-3;
}

} // namespace Kiru::Geometry
