/*
 * Checks that TakeLock takes over a lock file nobody holds, though it names this very process, and
 * still refuses one that is held.
 */
#include "kiru/utils/ownerlock.h"

#include <QFile>
#include <QLockFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

namespace Kiru::Utils
{
namespace
{

TEST(OwnerLock, IsTakenFromAProgramThatHasCrashedThoughThisOneHasItsNumber)
{
    const QTemporaryDir folder;
    QLockFile held(folder.filePath("held.lock"));
    ASSERT_TRUE(held.tryLock(0));
    // The copy carries this process's number, yet no QLockFile holds it.
    ASSERT_TRUE(QFile::copy(folder.filePath("held.lock"), folder.filePath("left.lock")));
    QLockFile left(folder.filePath("left.lock")), second(folder.filePath("held.lock"));
    EXPECT_TRUE(TakeLock(left));
    EXPECT_FALSE(TakeLock(second));
}

} // namespace
} // namespace Kiru::Utils
