#include <QSemaphore>
#include <linux/futex.h>
#include <sys/syscall.h>
#include <unistd.h>

#include <climits>

namespace
{

/// Set by those who wait for several at once.
constexpr quintptr ManyAreWanted = quintptr(1) << 63;

void Wake(const void* pWord, int nThreads)
{
    syscall(SYS_futex, pWord, FUTEX_WAKE_PRIVATE, nThreads, nullptr, nullptr, 0);
}

} // namespace

/// This takes the place of the one in Qt 5, also where Qt itself releases a semaphore. That one gives first
/// and clears a bit afterwards. Whoever waited may have gone on by then, and with him the semaphore: Qt has
/// its own on the stack, each time that several threads convert or scale a picture. On a busy machine the
/// program was ended for a frame that had been written over, or went on with a number that had lost its sign.
///
/// The lower half counts what is available, the upper half that and those who wait. Here all of it changes at
/// once, and what follows only names the address.
void QSemaphore::release(int n)
{
    const quintptr nGiven = quintptr(n) << 32 | quintptr(n);
    quintptr nBefore = u.loadRelaxed();
    while (!u.testAndSetRelease(nBefore, (nBefore + nGiven) & ~ManyAreWanted, nBefore)) {
    }
    if (nBefore >> 32 == 0)
        return;
    const auto* pHalves = reinterpret_cast<const quint32*>(&u);
    Wake(pHalves, n);
    Wake(pHalves + 1, INT_MAX);
}
