#pragma once

#include <cstddef>
#include <cstdint>
#include <numeric>
#include <utility>
#include <vector>

namespace Kiru::Utils
{

/// The numbers from 0 up, each a set of its own at first. A set goes by its lowest number.
class DisjointSets
{
public:
    explicit DisjointSets(size_t nCount) : parents_(nCount)
    {
        std::iota(parents_.begin(), parents_.end(), 0u);
    }

    uint32_t Find(uint32_t n)
    {
        while (parents_[n] != n)
            n = parents_[n] = parents_[parents_[n]];
        return n;
    }
    void Join(uint32_t a, uint32_t b)
    {
        a = Find(a);
        b = Find(b);
        if (a > b)
            std::swap(a, b);
        parents_[b] = a;
    }

private:
    std::vector<uint32_t> parents_;
};

} // namespace Kiru::Utils
