#pragma once

#include <algorithm>
#include <atomic>
#include <bit>
#include <cstddef>
#include <cstdint>
#include <vector>

namespace Kiru::Geometry
{

/// Some cubes of a grid, by their numbers, in bits: 64 of them are worked on at a time. Those at the sides of
/// the grid have to stay empty, as the next number is that of a cube far away.
class CubeSet
{
public:
    explicit CubeSet(size_t nCubes = 0) : words_(nCubes / WordSize + 1) {}

    bool Has(size_t nCube) const { return words_[nCube / WordSize] >> nCube % WordSize & 1; }
    /// Several threads may do so at once.
    void Add(size_t nCube)
    {
        const std::atomic_ref word(words_[nCube / WordSize]);
        const uint64_t bit = uint64_t{1} << nCube % WordSize;
        if (!(word.load(std::memory_order_relaxed) & bit))
            word.fetch_or(bit, std::memory_order_relaxed);
    }
    /// Those from one number to below the other.
    void AddRow(size_t nBegin, size_t nEnd)
    {
        while (nBegin < nEnd) {
            const size_t nNext = std::min(nEnd, (nBegin / WordSize + 1) * WordSize);
            words_[nBegin / WordSize] |= AllBits >> (WordSize - (nNext - nBegin)) << nBegin % WordSize;
            nBegin = nNext;
        }
    }
    /// Adds the cubes so many numbers before and after those that are in it.
    void Spread(size_t nStep)
    {
        const CubeSet before = *this;
        for (size_t i = 0; i < words_.size(); ++i)
            words_[i] |= before.GetEarlier(i, nStep) | before.GetLater(i, nStep);
    }
    /// Keeps those that have one of the others so many numbers before and after them.
    void KeepAmong(const CubeSet& others, size_t nStep)
    {
        for (size_t i = 0; i < words_.size(); ++i)
            words_[i] &= others.GetEarlier(i, nStep) & others.GetLater(i, nStep);
    }
    /// Calls visit(begin, end) for each row of them without a gap, in order.
    template <typename Visitor>
    void VisitRows(const Visitor& visit) const
    {
        const size_t nEnd = words_.size() * WordSize;
        for (size_t begin = Find(0, 0); begin < nEnd;) {
            const size_t end = Find(begin, AllBits);
            visit(begin, end);
            begin = Find(end, 0);
        }
    }

private:
    static constexpr size_t WordSize = 64;
    static constexpr uint64_t AllBits = ~uint64_t{0};

    /// What stands so many numbers before the cubes of this word.
    uint64_t GetEarlier(size_t nWord, size_t nStep) const
    {
        const size_t nWords = nStep / WordSize, nBits = nStep % WordSize;
        const auto get = [&](size_t nBack) { return nWord >= nBack ? words_[nWord - nBack] : 0; };
        return nBits == 0 ? get(nWords) : get(nWords) << nBits | get(nWords + 1) >> (WordSize - nBits);
    }
    uint64_t GetLater(size_t nWord, size_t nStep) const
    {
        const size_t nWords = nStep / WordSize, nBits = nStep % WordSize;
        const auto get = [&](size_t nOn) { return nWord + nOn < words_.size() ? words_[nWord + nOn] : 0; };
        return nBits == 0 ? get(nWords) : get(nWords) >> nBits | get(nWords + 1) << (WordSize - nBits);
    }
    /// The first number from here on that is in the set, or with all bits turned round the first that isn't.
    size_t Find(size_t nFrom, uint64_t nTurned) const
    {
        size_t nWord = nFrom / WordSize;
        if (nWord >= words_.size())
            return words_.size() * WordSize;
        uint64_t bits = (words_[nWord] ^ nTurned) & AllBits << nFrom % WordSize;
        while (bits == 0 && ++nWord < words_.size())
            bits = words_[nWord] ^ nTurned;
        return bits == 0 ? words_.size() * WordSize : nWord * WordSize + std::countr_zero(bits);
    }

    std::vector<uint64_t> words_;
};

} // namespace Kiru::Geometry
