#pragma once

#include <algorithm>
#include <cstdint>

namespace Kiru::Math
{

/// The same for both directions of an edge; keys sort by the lower vertex first.
constexpr uint64_t GetEdgeKey(uint32_t a, uint32_t b)
{
    return uint64_t{std::min(a, b)} << 32 | std::max(a, b);
}

} // namespace Kiru::Math
