#include "kiru/utils/parallel.h"

#include <QSemaphore>
#include <QThreadPool>

#include <atomic>
#include <exception>
#include <memory>

namespace Kiru::Utils::Detail
{

namespace
{

/// Outlives the call: a helper that the pool starts late finds no block left and touches nothing else.
struct SharedWork {
    void (*work)(const void*, size_t);
    const void* pContext;
    size_t nBlocks;
    std::atomic<size_t> nNext{0};
    std::atomic<size_t> nDone{0};
    std::atomic<bool> bFailed{false};
    // Not the wait of an atomic, which one of our compilers now and then never wakes.
    QSemaphore allDone;
    std::exception_ptr exception;

    void Help()
    {
        for (size_t block; (block = nNext.fetch_add(1, std::memory_order_relaxed)) < nBlocks;) {
            try {
                if (!bFailed.load(std::memory_order_relaxed))
                    work(pContext, block);
            } catch (...) {
                if (!bFailed.exchange(true))
                    exception = std::current_exception();
            }
            if (nDone.fetch_add(1, std::memory_order_acq_rel) + 1 == nBlocks)
                allDone.release();
        }
    }
};

} // namespace

void RunBlocks(size_t nBlocks, void (*work)(const void*, size_t), const void* pContext)
{
    QThreadPool* pPool = QThreadPool::globalInstance();
    const size_t helpers = std::min<size_t>(nBlocks, pPool->maxThreadCount());
    if (helpers < 2) {
        for (size_t block = 0; block < nBlocks; ++block)
            work(pContext, block);
        return;
    }

    const auto shared = std::make_shared<SharedWork>();
    shared->work = work;
    shared->pContext = pContext;
    shared->nBlocks = nBlocks;
    // A busy pool refuses; then the calling thread does more of the work itself.
    for (size_t i = 1; i < helpers && pPool->tryStart([shared] { shared->Help(); }); ++i) {
    }
    shared->Help();
    shared->allDone.acquire();
    if (shared->exception)
        std::rethrow_exception(shared->exception);
}

} // namespace Kiru::Utils::Detail
