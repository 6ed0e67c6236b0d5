#pragma once

#include "kiru/utils/parallel.h"

#include <vector>

namespace Kiru::Utils
{

/// Calls work(begin, end, list) for blocks of the numbers below nCount, on many threads. What they add to
/// their lists is joined in the order of the blocks, so the result is always the same.
template <typename T, typename Work>
std::vector<T> CollectInBlocks(size_t nCount, size_t nBlockSize, const Work& work)
{
    std::vector<std::vector<T>> lists((nCount + nBlockSize - 1) / nBlockSize);
    ForBlocks(nCount, nBlockSize,
              [&](size_t begin, size_t end) { work(begin, end, lists[begin / nBlockSize]); });
    size_t nAll = 0;
    for (const std::vector<T>& list : lists)
        nAll += list.size();
    std::vector<T> joined;
    joined.reserve(nAll);
    for (const std::vector<T>& list : lists)
        joined.insert(joined.end(), list.begin(), list.end());
    return joined;
}

} // namespace Kiru::Utils
