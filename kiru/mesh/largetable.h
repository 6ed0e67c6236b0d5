#pragma once

#include <sys/mman.h>

#include <cstddef>
#include <cstdint>
#include <cstdlib>
#include <new>
#include <vector>

namespace Kiru::Mesh
{

/// For tables that grow to many megabytes: asks the system for pages of 2 MB. Filling a fresh table then
/// costs a tenth of the time, which otherwise goes into one page fault for every 4 KB.
template <typename T>
struct LargeTableAllocator {
    using value_type = T;

    LargeTableAllocator() = default;
    template <typename U>
    LargeTableAllocator(const LargeTableAllocator<U>&)
    {
    }

    T* allocate(size_t n)
    {
        const size_t bytes = n * sizeof(T);
        if (bytes < WorthLargePages)
            return static_cast<T*>(::operator new(bytes));
        const size_t rounded = (bytes + LargePage - 1) / LargePage * LargePage;
        void* memory = std::aligned_alloc(LargePage, rounded);
        if (!memory)
            throw std::bad_alloc();
        madvise(memory, rounded, MADV_HUGEPAGE);
        return static_cast<T*>(memory);
    }
    void deallocate(T* memory, size_t n)
    {
        if (n * sizeof(T) < WorthLargePages)
            ::operator delete(memory);
        else
            std::free(memory);
    }

    friend bool operator==(const LargeTableAllocator&, const LargeTableAllocator&) { return true; }

private:
    static constexpr size_t LargePage = size_t(2) << 20;
    static constexpr size_t WorthLargePages = 2 * LargePage;
};

/// The same for a plain vector that is about to be filled, where it holds whole pages of this size.
template <typename T>
void ReserveLarge(std::vector<T>& table, size_t n)
{
    constexpr uintptr_t page = uintptr_t(2) << 20;
    table.reserve(n);
    const auto begin = (reinterpret_cast<uintptr_t>(table.data()) + page - 1) / page * page;
    const auto end = reinterpret_cast<uintptr_t>(table.data() + n) / page * page;
    if (begin < end)
        madvise(reinterpret_cast<void*>(begin), end - begin, MADV_HUGEPAGE);
}

} // namespace Kiru::Mesh
