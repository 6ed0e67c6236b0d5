#pragma once

#include <sys/mman.h>

#include <cstddef>
#include <cstdlib>
#include <new>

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
        constexpr size_t page = size_t(2) << 20;
        const size_t bytes = n * sizeof(T);
        if (bytes < 2 * page)
            return static_cast<T*>(::operator new(bytes));
        const size_t rounded = (bytes + page - 1) / page * page;
        void* memory = std::aligned_alloc(page, rounded);
        if (!memory)
            throw std::bad_alloc();
        madvise(memory, rounded, MADV_HUGEPAGE);
        return static_cast<T*>(memory);
    }
    void deallocate(T* memory, size_t n)
    {
        if (n * sizeof(T) < (size_t(4) << 20))
            ::operator delete(memory);
        else
            std::free(memory);
    }

    friend bool operator==(const LargeTableAllocator&, const LargeTableAllocator&) { return true; }
};

} // namespace Kiru::Mesh
