/*
 * Gives vectors an allocator that takes blocks of 4 MiB and more from the platform's large pages
 * and smaller ones from operator new. It has no state, so the size of a block alone decides which
 * way it came and which way it goes back.
 */
#pragma once

#include "platform/memory.h"

#include <cstddef>
#include <new>
#include <vector>

namespace Kiru::Mesh
{

/// For tables that grow to many megabytes.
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
        void* memory = Platform::AllocateLargePages(bytes);
        if (!memory)
            throw std::bad_alloc();
        return static_cast<T*>(memory);
    }
    void deallocate(T* memory, size_t n)
    {
        // Has to be the same test as in allocate; n is the count given there.
        if (n * sizeof(T) < WorthLargePages)
            ::operator delete(memory);
        else
            Platform::FreeLargePages(memory);
    }

    friend bool operator==(const LargeTableAllocator&, const LargeTableAllocator&) { return true; }

private:
    static constexpr size_t WorthLargePages = size_t(4) << 20;
};

/// The same for a plain vector that is about to be filled.
template <typename T>
void ReserveLarge(std::vector<T>& table, size_t n)
{
    table.reserve(n);
    // Only after the reserve, as the block has to exist before it can be named.
    Platform::PreferLargePages(table.data(), n * sizeof(T));
}

} // namespace Kiru::Mesh
