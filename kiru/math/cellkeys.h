#pragma once

#include <cstddef>
#include <cstdint>
#include <vector>

/// One number for the three of a cell in space.
namespace Kiru::Math
{

/// For hash tables.
constexpr size_t HashCell(uint32_t x, uint32_t y, uint32_t z)
{
    uint64_t hash = x * 0x9E3779B97F4A7C15u + y * 0xC2B2AE3D27D4EB4Fu + z * 0x165667B19E3779F9u;
    hash = (hash ^ hash >> 32) * 0xD6E8FEB86659FD93u;
    return hash ^ hash >> 32;
}

/// Where the cell lies on a curve through space that leaves no neighbourhood before it has filled it. Ten
/// bits of each number count.
constexpr uint32_t GetPlaceOnCurve(uint32_t x, uint32_t y, uint32_t z)
{
    const auto spread = [](uint32_t n) {
        n = (n | n << 16) & 0x030000FF;
        n = (n | n << 8) & 0x0300F00F;
        n = (n | n << 4) & 0x030C30C3;
        return (n | n << 2) & 0x09249249;
    };
    return spread(x) | spread(y) << 1 | spread(z) << 2;
}

struct PlaceOnCurve {
    uint32_t nPlace;
    uint32_t nItem;
};
void SortAlongCurve(std::vector<PlaceOnCurve>& items);

} // namespace Kiru::Math
