#pragma once

#include <cstdint>

/// The numbers by which jaws and teeth are known; GeometryObjectTypes says what a type code is made of.
namespace Kiru::Geometry
{

/// A tooth's index counts the upper ones first.
inline constexpr uint32_t TeethOfJaw = 16;
inline constexpr uint32_t ToothCount = 2 * TeethOfJaw;

constexpr uint32_t GetJawCode(bool bUpper)
{
    return bUpper ? 0 : 0x10000;
}

constexpr uint32_t GetGingivaCode(bool bUpper)
{
    return GetJawCode(bUpper) | 0x700;
}

/// 11 to 48, for the tooth indices 0 to 31.
constexpr uint32_t GetFdiNumber(uint32_t nTooth)
{
    return nTooth / 8 * 10 + nTooth % 8 + 11;
}

/// The other way round.
constexpr uint32_t GetIndexOfFdiNumber(uint32_t nFdiNumber)
{
    return (nFdiNumber / 10 - 1) * 8 + nFdiNumber % 10 - 1;
}

} // namespace Kiru::Geometry
