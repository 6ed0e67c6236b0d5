#pragma once

#include <array>
#include <cstdint>

/// What the programs call themselves. Constants, so that the log and the settings don't need each other.
namespace Kiru::Utils
{

inline constexpr std::array<uint32_t, 4> Version{3, 0, 0, 14};
inline constexpr wchar_t ProductName[] = L"Velmora";
inline constexpr wchar_t ProductKeyName[] = L"Brisvane";

} // namespace Kiru::Utils
