#pragma once

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cstdint>
#include <type_traits>
#include <vector>

namespace Kiru::Utils
{

/// Makes room for so many elements. The first touch of fresh memory takes longer than to fill it, so many
/// threads share it.
template <typename T>
void ReserveFresh(std::vector<T>& elements, size_t nCount)
{
    static_assert(std::is_trivially_copyable_v<T>);
    if (nCount <= elements.capacity())
        return;
    std::vector<T> larger;
    larger.reserve(nCount);
    // Large pages are touched by one thread each.
    constexpr size_t Page = 4096, LargePage = 512 * Page;
    const auto nBegin = reinterpret_cast<uintptr_t>(larger.data());
    const uintptr_t nFirst = nBegin / LargePage * LargePage, nEnd = nBegin + nCount * sizeof(T);
    ForBlocks(nEnd - nFirst, LargePage, [&](size_t begin, size_t end) {
        for (uintptr_t n = std::max(nFirst + begin, nBegin); n < nFirst + end; n += Page)
            *reinterpret_cast<volatile char*>(n) = 0;
    });
    larger.insert(larger.end(), elements.begin(), elements.end());
    elements.swap(larger);
}

} // namespace Kiru::Utils
