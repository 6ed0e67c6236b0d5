#include "platform/memory.h"

#include <sys/mman.h>

#include <algorithm>
#include <cstdint>
#include <cstdlib>
#include <new>

namespace Kiru::Platform
{

namespace
{

constexpr size_t LargePage = size_t(2) << 20;

}

void PreferLargePages(void* pMemory, size_t nSize)
{
    // What lies beside it in these pages takes no harm.
    const auto nAddress = reinterpret_cast<uintptr_t>(pMemory);
    const uintptr_t nBegin = nAddress / LargePage * LargePage;
    madvise(reinterpret_cast<void*>(nBegin), nAddress + nSize - nBegin, MADV_HUGEPAGE);
}

} // namespace Kiru::Platform

// The address sanitizer brings its own, which tells more.
#ifndef __has_feature
#define __has_feature(feature) 0
#endif
#if !__has_feature(address_sanitizer)

using namespace Kiru::Platform;

/// For the tables of a mesh.
void* operator new(size_t nSize)
{
    void* pMemory = std::malloc(std::max<size_t>(nSize, 1));
    if (!pMemory)
        throw std::bad_alloc();
    if (nSize >= 2 * LargePage)
        PreferLargePages(pMemory, nSize);
    return pMemory;
}

void operator delete(void* pMemory) noexcept
{
    std::free(pMemory);
}

void operator delete(void* pMemory, size_t) noexcept
{
    std::free(pMemory);
}

#endif
