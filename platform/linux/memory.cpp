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
    const auto nAddress = reinterpret_cast<uintptr_t>(pMemory);
    const uintptr_t nBegin = (nAddress + LargePage - 1) / LargePage * LargePage;
    const uintptr_t nEnd = (nAddress + nSize) / LargePage * LargePage;
    if (nBegin < nEnd)
        madvise(reinterpret_cast<void*>(nBegin), nEnd - nBegin, MADV_HUGEPAGE);
}

} // namespace Kiru::Platform

using namespace Kiru::Platform;

/// The tables of a mesh get whole large pages.
void* operator new(size_t nSize)
{
    void* pMemory = nullptr;
    if (nSize < 2 * LargePage) {
        pMemory = std::malloc(std::max<size_t>(nSize, 1));
    } else if (const size_t nRounded = (nSize + LargePage - 1) / LargePage * LargePage; nRounded >= nSize) {
        pMemory = std::aligned_alloc(LargePage, nRounded);
        PreferLargePages(pMemory, nRounded);
    }
    if (!pMemory)
        throw std::bad_alloc();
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
