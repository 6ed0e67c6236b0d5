#pragma once

#include <algorithm>
#include <cstddef>

namespace Kiru::Utils
{

namespace Detail
{
void RunBlocks(size_t nBlocks, void (*work)(const void* pContext, size_t nBlock), const void* pContext);
}

/// Cuts the numbers below nCount into blocks and calls work(begin, end) for each, on the shared thread pool
/// and on the calling thread, which returns when all are done. The blocks don't depend on the number of
/// threads. May be called from within itself; the first exception of a block reaches the caller.
template <typename Work>
void ForBlocks(size_t nCount, size_t nBlockSize, const Work& work)
{
    struct Context {
        size_t nCount;
        size_t nBlockSize;
        const Work& work;
    };
    const Context context{nCount, nBlockSize, work};
    Detail::RunBlocks((nCount + nBlockSize - 1) / nBlockSize,
                      [](const void* pContext, size_t nBlock) {
                          const auto& c = *static_cast<const Context*>(pContext);
                          const size_t begin = nBlock * c.nBlockSize;
                          c.work(begin, std::min(begin + c.nBlockSize, c.nCount));
                      },
                      &context);
}

} // namespace Kiru::Utils
