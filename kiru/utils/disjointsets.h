#pragma once

#include <atomic>
#include <cstddef>
#include <cstdint>
#include <numeric>
#include <utility>
#include <vector>

namespace Kiru::Utils
{

/// The numbers from 0 up, each a set of its own at first. A set goes by its lowest number. Several threads
/// may join sets at once.
class DisjointSets
{
public:
    explicit DisjointSets(size_t nCount) : parents_(nCount)
    {
        std::iota(parents_.begin(), parents_.end(), 0u);
    }

    uint32_t Find(uint32_t n)
    {
        for (;;) {
            const uint32_t parent = Load(n);
            if (parent == n)
                return n;
            const uint32_t next = Load(parent);
            if (next != parent)
                std::atomic_ref(parents_[n]).store(next, std::memory_order_relaxed);
            n = next;
        }
    }
    void Join(uint32_t a, uint32_t b)
    {
        for (;;) {
            a = Find(a);
            b = Find(b);
            if (a == b)
                return;
            if (a > b)
                std::swap(a, b);
            uint32_t expected = b;
            if (std::atomic_ref(parents_[b]).compare_exchange_strong(expected, a, std::memory_order_relaxed))
                return;
        }
    }

private:
    uint32_t Load(uint32_t n) { return std::atomic_ref(parents_[n]).load(std::memory_order_relaxed); }

    std::vector<uint32_t> parents_;
};

} // namespace Kiru::Utils
