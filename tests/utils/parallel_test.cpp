/*
 * Checks ForBlocks, which splits the numbers below a count into blocks and hands each block to a
 * function as a begin and an end. The tests cover calls within calls, help from the global thread
 * pool and an exception thrown in one block.
 */
#include "kiru/utils/parallel.h"

#include <QSemaphore>
#include <QThread>
#include <QThreadPool>
#include <gtest/gtest.h>

#include <atomic>
#include <numeric>
#include <stdexcept>
#include <vector>

namespace Kiru::Utils
{
namespace
{

TEST(ForBlocks, VisitsEachNumberOnceAlsoFromWithin)
{
    std::vector<int> visits(1000);
    ForBlocks(10, 1, [&](size_t outer, size_t) {
        // Outer 3 with i 5 counts in visits[305], so no two blocks share an element and plain ints
        // will do.
        ForBlocks(100, 7, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i)
                ++visits[outer * 100 + i];
        });
    });
    EXPECT_EQ(visits, std::vector<int>(1000, 1));
    ForBlocks(0, 5, [](size_t, size_t) { FAIL(); });
}

TEST(ForBlocks, GetsHelpWhenBusyThreadsAreDone)
{
    QThreadPool& pool = *QThreadPool::globalInstance();
    if (pool.maxThreadCount() < 2)
        GTEST_SKIP() << "There is one thread";
    QSemaphore busy, end, helped;
    for (int i = 0; i < pool.maxThreadCount(); ++i) {
        // These jobs hold all threads of the pool until end is released, so ForBlocks starts
        // without help.
        pool.start([&] {
            busy.release();
            end.acquire();
        });
    }
    busy.acquire(pool.maxThreadCount());
    const auto* pCaller = QThread::currentThread();
    bool bHelped = false;
    ForBlocks(2, 1, [&](size_t, size_t) {
        if (QThread::currentThread() != pCaller) {
            helped.release();
            return;
        }
        // The caller's block frees the pool and then waits up to 30 seconds, so another thread
        // must take the other block meanwhile.
        end.release(pool.maxThreadCount());
        bHelped = helped.tryAcquire(1, 30000);
    });
    // The jobs use semaphores on this stack, so they must be over before it goes.
    pool.waitForDone();
    EXPECT_TRUE(bHelped);
}

TEST(ForBlocks, ExceptionReachesTheCaller)
{
    std::atomic<int> running{0};
    EXPECT_THROW(ForBlocks(1000, 1,
                           [&](size_t begin, size_t) {
                               ++running;
                               --running;
                               if (begin == 500)
                                   throw std::runtime_error("no memory");
                           }),
                 std::runtime_error);
    EXPECT_EQ(running, 0);
}

} // namespace
} // namespace Kiru::Utils
