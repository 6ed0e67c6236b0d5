/*
 * Sorts vectors in place: a long one in blocks on several threads that are then merged, a plain
 * one on the calling thread with its duplicates dropped.
 */
#pragma once

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <vector>

namespace Kiru::Mesh::Boolean
{

/// On many threads: parts of the list first, then they are merged two by two.
template <typename T, typename Less>
void Sort(std::vector<T>& values, const Less& isLess)
{
    constexpr size_t Parts = 8, SmallestPart = 512;
    size_t part = std::max((values.size() + Parts - 1) / Parts, SmallestPart);
    Utils::ForBlocks(values.size(), part, [&](size_t begin, size_t end) {
        std::sort(values.begin() + begin, values.begin() + end, isLess);
    });
    // 10,000 values make eight parts of 1250, merged in three rounds to 2500, 5000 and 10,000. A
    // last block without a second half stays as it is, since min makes that half an empty range.
    for (; part < values.size(); part *= 2) {
        Utils::ForBlocks(values.size(), 2 * part, [&](size_t begin, size_t end) {
            std::inplace_merge(values.begin() + begin, values.begin() + std::min(begin + part, end),
                               values.begin() + end, isLess);
        });
    }
}

template <typename T>
void SortUnique(std::vector<T>& values)
{
    std::sort(values.begin(), values.end());
    values.erase(std::unique(values.begin(), values.end()), values.end());
}

} // namespace Kiru::Mesh::Boolean
