#pragma once

#include <cstdint>
#include <string>

/// The named colours of new objects, packed as 0x00BBGGRR, with their translated names.
namespace Kiru::Utils
{

inline constexpr uint32_t WhiteColorIndex = 21;

/// An index behind the last colour gives white and leaves the name as it was.
uint32_t GetColor(std::wstring& name, uint32_t nIndex);
/// Goes round all colours but white, so that objects made one after another look different.
uint32_t GetNextColor(std::wstring& name);

/// While the teeth are outlined, by tooth index; no two neighbours have the same.
uint32_t GetToothColor(uint32_t nTooth);

} // namespace Kiru::Utils
