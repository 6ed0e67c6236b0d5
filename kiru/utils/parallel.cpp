#include "kiru/utils/parallel.h"

#include <QSemaphore>
#include <QThreadPool>

#include <atomic>
#include <exception>
#include <memory>
#include <mutex>
#include <new>
#include <vector>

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

/// The loops that still have blocks to give away, and the threads that were called for them. One that comes
/// late, as all were busy, helps whoever needs it then.
class OpenWorks
{
public:
    void Add(const std::shared_ptr<SharedWork>& work, int nHelpers)
    {
        {
            const std::lock_guard lock(lock_);
            works_.push_back(work);
        }
        QThreadPool* pPool = QThreadPool::globalInstance();
        for (; nHelpers > 0 && nCalled_ < pPool->maxThreadCount(); --nHelpers) {
            ++nCalled_;
            try {
                pPool->start([this] {
                    --nCalled_;
                    while (const std::shared_ptr<SharedWork> next = FindLast())
                        next->Help();
                });
            } catch (const std::bad_alloc&) {
                // The caller does it alone. Left in the list, the work would outlive what it is done on.
                --nCalled_;
                return;
            }
        }
    }
    void Remove(const std::shared_ptr<SharedWork>& work)
    {
        const std::lock_guard lock(lock_);
        std::erase(works_, work);
    }

private:
    /// The innermost loops have the smallest blocks.
    std::shared_ptr<SharedWork> FindLast()
    {
        const std::lock_guard lock(lock_);
        const auto last = std::find_if(works_.rbegin(), works_.rend(), [](const auto& work) {
            return work->nNext.load(std::memory_order_relaxed) < work->nBlocks;
        });
        return last == works_.rend() ? nullptr : *last;
    }

    std::mutex lock_;
    std::vector<std::shared_ptr<SharedWork>> works_;
    std::atomic<int> nCalled_{0};
};

} // namespace

void RunBlocks(size_t nBlocks, void (*work)(const void*, size_t), const void* pContext)
{
    const size_t nThreads = std::min<size_t>(nBlocks, QThreadPool::globalInstance()->maxThreadCount());
    if (nThreads < 2) {
        for (size_t block = 0; block < nBlocks; ++block)
            work(pContext, block);
        return;
    }

    const auto shared = std::make_shared<SharedWork>();
    shared->work = work;
    shared->pContext = pContext;
    shared->nBlocks = nBlocks;
    // It outlives the threads, which may still look for work while the program ends.
    static OpenWorks& works = *new OpenWorks;
    works.Add(shared, static_cast<int>(nThreads) - 1);
    shared->Help();
    works.Remove(shared);
    shared->allDone.acquire();
    if (shared->exception)
        std::rethrow_exception(shared->exception);
}

} // namespace Kiru::Utils::Detail
