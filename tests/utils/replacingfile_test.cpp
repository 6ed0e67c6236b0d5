/*
 * Checks that a file is replaced as a whole or not at all. ReplacingFile, written in pieces and
 * then committed, and ReplaceFile, which does it in one call, run with too little room;
 * ReplaceFile also meets a reader of the old file and a missing folder. The last test shows which
 * leftovers RemoveUnfinishedFiles deletes, by name and age.
 */
#include "kiru/utils/replacingfile.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/system.h"

#include <QDateTime>
#include <QDir>
#include <QSet>
#include <QTemporaryDir>
#include <QThread>
#include <gtest/gtest.h>

#include <thread>

namespace Kiru::Utils
{
namespace
{

TEST(ReplacingFile, OneByteTooLittleRoomLeavesTheOldFile)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("case");
    const auto read = [&] { return Kiru::Fixtures::ReadFile(path).toStdString(); };
    // The short one is all in the buffer at the end; of the long one, the last piece is.
    for (const size_t nSize : {100, 100100}) {
        ASSERT_TRUE(ReplaceFile(path.toStdWString(), std::string("old")));
        const auto write = [&](size_t nRoom) {
            // Declared before the file and so destroyed after it, which keeps the limit on while
            // the file cleans up.
            const Kiru::Fixtures::FullDisk disk(nRoom);
            ReplacingFile file(path);
            // With 100 this piece is empty and the next holds everything; with 100100 it has
            // 100000 bytes.
            file.Write(std::string(nSize - 100, 'x'));
            file.Write(std::string(100, 'x'));
            return file.Commit();
        };
        // With 99 bytes of room for 100, the lack shows only when the buffer is written out, so
        // the result of Commit has to tell.
        EXPECT_FALSE(write(nSize - 1));
        EXPECT_EQ(read(), "old");
        EXPECT_FALSE(write(nSize / 2));
        EXPECT_EQ(read(), "old");
        // The failed attempts may leave no temporary file behind.
        EXPECT_EQ(QDir(folder.path()).entryList(QDir::Files), QStringList("case"));
        // In one piece.
        const auto replace = [&](size_t nRoom) {
            const Kiru::Fixtures::FullDisk disk(nRoom);
            return ReplaceFile(path.toStdWString(), std::string(nSize, 'x'));
        };
        EXPECT_FALSE(replace(nSize - 1));
        EXPECT_EQ(read(), "old");
        // Exactly nSize bytes of room are enough, so one byte was all that was lacking above.
        EXPECT_TRUE(replace(nSize));
        EXPECT_TRUE(write(nSize));
        EXPECT_EQ(read(), std::string(nSize, 'x'));
    }
    EXPECT_FALSE(ReplaceFile(folder.filePath("no/such/folder").toStdWString(), std::string("new")));
}

TEST(ReplacingFile, WaitsForOneWhoOnlyLooksAtTheOldFile)
{
    // As a virus scanner does. On Windows, a file that is open can't be replaced.
    const QTemporaryDir folder;
    const QString path = folder.filePath("case");
    ASSERT_TRUE(ReplaceFile(path.toStdWString(), std::string("old")));
    QFile looking(path);
    ASSERT_TRUE(looking.open(QIODevice::ReadOnly));
    // On Windows ReplaceFile has to keep trying for these 300 ms; elsewhere an open file isn't in
    // the way.
    std::thread scanner([&] {
        QThread::msleep(300);
        looking.close();
    });
    EXPECT_TRUE(ReplaceFile(path.toStdWString(), std::string("new")));
    scanner.join();
    EXPECT_EQ(Kiru::Fixtures::ReadFile(path), "new");
}

TEST(ReplacingFile, OnlyWhatAKilledProgramHasLeftIsTakenAway)
{
    const QTemporaryDir folder;
    // A known extension, a dot and six letters of mixed case mark an unfinished file.
    const QStringList left{"case.zip.kXbQaT", "upper jaw.stl.GhijKl", "autosave.qz7.zzzzzZ"};
    // Each misses a condition: backup is an ordinary word in whatever case, kXbQaTu has seven
    // letters, photo has no extension before the six, and the new one is too young.
    const QStringList others{"case.zip",         "case.stl.backup", "jaw.stl.Backup", "old.stl.BACKUP",
                             "case.stl.kXbQaTu", "photo.kXbQaT",    "new.zip.kXbQaT"};
    for (const QString& name : left + others) {
        QFile file(folder.filePath(name));
        ASSERT_TRUE(file.open(QIODevice::WriteOnly));
        // Another editor may be writing the new one.
        if (name != "new.zip.kXbQaT")
            file.setFileTime(QDateTime::currentDateTime().addSecs(-3600), QFileDevice::FileModificationTime);
    }
    RemoveUnfinishedFiles(folder.path().toStdWString());
    const QStringList kept = QDir(folder.path()).entryList(QDir::Files);
    // Compared as sets, since entryList sorts the names and others isn't in that order.
    EXPECT_EQ(QSet(kept.begin(), kept.end()), QSet(others.begin(), others.end()));
}

} // namespace
} // namespace Kiru::Utils
