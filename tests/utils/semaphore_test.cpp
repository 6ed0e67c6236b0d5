/*
 * Checks that release on a QSemaphore leaves the object alone once a waiter can have taken what it
 * gave. Two threads take turns through nTurn: 1 means the semaphore is built, 2 that it is gone
 * and its place overwritten, 3 that the place was compared.
 */
#include <QSemaphore>
#include <gtest/gtest.h>

#include <array>
#include <atomic>
#include <new>
#include <thread>

namespace
{

/// As on a stack: whoever has got what he waited for returns, and something else comes to lie there.
TEST(Semaphore, IsLeftAloneOnceItHasGivenWhatItHas)
{
    constexpr int Rounds = 50000;
    using Place = std::array<unsigned char, sizeof(QSemaphore)>;
    alignas(QSemaphore) Place place;
    Place next;
    next.fill(0xff);
    std::atomic<int> nTurn = 0;
    const auto waitFor = [&](int n) {
        while (nTurn != n)
            std::this_thread::yield();
    };
    std::thread waiter([&] {
        for (int i = 0; i < Rounds; ++i) {
            auto* pSemaphore = new (place.data()) QSemaphore(1);
            nTurn = 1;
            // Spins instead of sleeping, so that the object can be destroyed while release is
            // still running in the other thread.
            while (!pSemaphore->tryAcquire(2)) {
            }
            pSemaphore->~QSemaphore();
            place = next;
            nTurn = 2;
            waitFor(3);
        }
    });
    int nSpoiled = 0;
    for (int i = 0; i < Rounds; ++i) {
        waitFor(1);
        std::launder(reinterpret_cast<QSemaphore*>(place.data()))->release();
        waitFor(2);
        // release has returned by now, so a write it made after the overwriting shows as a byte
        // other than 0xff.
        nSpoiled += place != next;
        nTurn = 3;
    }
    waiter.join();
    EXPECT_EQ(nSpoiled, 0);
}

} // namespace
