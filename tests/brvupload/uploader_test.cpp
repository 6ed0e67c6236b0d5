/*
 * Drives the uploader against a played account service and an FTP server whose files the tests can
 * read directly. It runs as a separate program, as an Uploader inside the test process, or behind
 * an UploadWindow. Tests drop files into the upload folder and judge by what is left there, what
 * lies on the server, which commands arrived and which lines were reported. A file leaving the
 * local folder is the usual sign that its transfer is complete. UploadFile called directly works
 * with the global account set by the fixture, while a started uploader asks the service.
 */
#include "brvupload/uploadwindow.h"
#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/playedservice.h"

#include <QApplication>
#include <QListWidget>
#include <QMenu>
#include <QRegularExpression>
#include <QScreen>
#include <QTest>
#include <gmock/gmock.h>

#include <ctime>
#include <filesystem>
#include <random>

namespace Kiru::Upload
{
namespace
{

using namespace Fixtures;
using namespace std::chrono_literals;

// The size is also the seed, so equal sizes give equal bytes in each run. Files that must differ
// in content therefore need different sizes or another source.
QByteArray MakeNoise(int nSize)
{
    std::mt19937 random(nSize);
    QByteArray bytes(nSize, '\0');
    std::generate(bytes.begin(), bytes.end(), [&] { return static_cast<char>(random()); });
    return bytes;
}

// Polls for up to a minute and returns as soon as the condition holds. The event loop runs
// meanwhile, which lets queued signals reach the test's lambdas and the window repaint.
bool WaitFor(const std::function<bool()>& isSo)
{
    return QTest::qWaitFor(isSo, 60000);
}

// One string makes a failed comparison readable, and an empty list becomes "", so comparing with
// "" means that there is nothing.
std::string Join(const QStringList& lines)
{
    return lines.join("; ").toStdString();
}

class UploaderTest : public testing::Test
{
protected:
    // The account is given twice: through the service for uploaders that are started, and in the
    // globals for tests that call UploadFile themselves. Each test sets the globals anew, so a
    // password spoilt by one does not reach the next.
    UploaderTest()
    {
        service.GiveAccount(ftp.GetHost(), "lab", "secret");
        Components::UploadFtpHost = ftp.GetHost().toStdString();
        Components::UploadFtpUser = "lab";
        Components::UploadFtpPassword = "secret";
    }
    // The upload folder lies outside the fixture, so files left in it would be waiting for the
    // next test's uploader.
    ~UploaderTest() override { folder.removeRecursively(); }

    // Subfolders are left out and the names come sorted, so the joined list can be compared as one
    // string.
    QStringList GetLocalFiles() const { return QDir(folder.path()).entryList(QDir::Files); }
    // The files on the server outlive a restart, and the account is not given again, so the tests
    // count on an unchanged host. Limits that are not named return to their defaults; Restart({})
    // thus lifts an earlier slowdown.
    void Restart(const FtpLimits& limits)
    {
        ftp.Kill();
        ftp.Start(limits);
    }
    void SlowDownServer() { Restart({.nBytesPerSecond = 500'000}); }
    // A missing file has size 0 as well, so this waits through both its absence and its creation.
    // A new QFileInfo is made for each look because an existing one may keep the size it has read.
    bool WaitForFirstBytes(const QString& name) const
    {
        return WaitFor([&] { return QFileInfo(ftp.GetPath(name)).size() > 0; });
    }
    /// What the list says about one try.
    std::string Try(const QString& name, std::chrono::milliseconds patience = 30s) const
    {
        // A new uploader for each try remembers nothing of earlier ones.
        Uploader uploader(patience);
        QStringList lines;
        // Without a context object the lambda runs directly in the thread that emits. UploadFile
        // is called in this thread, so the lines are complete when it returns, with no event loop
        // needed.
        QObject::connect(&uploader, &Uploader::NewMessage, [&](const QString& line) { lines << line; });
        uploader.UploadFile(folder.filePath(name).toStdWString());
        // The first line comes before the outcome and is dropped, so a failure can be compared as
        // a single text.
        return Join(lines.mid(1));
    }

    PlayedService service;
    FtpServer ftp;
    // The path is read once, when the fixture is built. It goes on naming the first folder even if
    // HOME changes later in a test.
    QDir folder{QString::fromStdWString(ApplicationSettings::GetUploadPath())};
    const QString program = RunningProgram::GetOwn("brvupload");
};

TEST_F(UploaderTest, TheProgramSendsTheThreeKindsInTheirOrderAndIsAlone)
{
    const QByteArray container = MakeNoise(300'000);
    WriteFile(folder.filePath("a.zip"), "zip\r\n\n");
    WriteFile(folder.filePath("a.b ż.qz7"), "");
    WriteFile(folder.filePath("case 12, upper.stlx"), container);
    // A plain .stl is not for the server. It has to stay, which is why one remaining local file
    // marks the end of the work.
    WriteFile(folder.filePath("case 12, upper.stl"), "for the printer");
    WriteFile(ftp.GetPath("a.zip"), "an older one");

    RunningProgram first(program);
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().size() == 1; }));
    EXPECT_EQ(Join(GetLocalFiles()), "case 12, upper.stl");
    // Dots, spaces and commas in the stem become underscores: "case 12, upper" turns into
    // "case_12__upper". The stem with a letter outside ASCII gets a further underscore and eight
    // characters, which keep such names apart.
    EXPECT_EQ(Join(ftp.GetFiles()), "a.zip; a_b___c77885e2.qz7; case_12__upper.stlx");
    EXPECT_TRUE(ReadFile(ftp.GetPath("case_12__upper.stlx")) == container);
    EXPECT_EQ(ReadFile(ftp.GetPath("a.zip")), "zip\r\n\n");
    const QStringList commands = ftp.TakeCommands();
    EXPECT_EQ(Join(commands.filter("RNTO")), "RNTO case_12__upper.stlx; RNTO a_b___c77885e2.qz7; RNTO a.zip");
    // Each file takes six commands, so the first twelve belong to the two earlier files. The
    // content travels as a.upload, and the older a.zip is deleted just before the rename, so a
    // broken transfer does not cost the server its old file.
    EXPECT_EQ(Join(commands.mid(12)),
              "USER lab; DELE a.upload; STOR a.upload; DELE a.zip; RNFR a.upload; RNTO a.zip");

    RunningProgram second(program);
    ASSERT_TRUE(second.waitForFinished());
    // The second program gives up because the first is running. The single request counted below
    // shows that one fetched account served three files and that the second program asked for
    // none.
    EXPECT_EQ(second.exitCode(), 255);
    EXPECT_EQ(first.state(), QProcess::Running);
    EXPECT_EQ(service.server.nRequests, 1);
}

TEST_F(UploaderTest, WhoeverIsKilledInMidTransferTheNextStartSendsTheFile)
{
    const QByteArray content = MakeNoise(10'000'000);
    for (const bool bServerDies : {true, false}) {
        SCOPED_TRACE(bServerDies);
        // The first round leaves a finished a.zip on the server, which would spoil the list of
        // files expected in the second.
        QFile::remove(ftp.GetPath("a.zip"));
        WriteFile(folder.filePath("a.zip"), content);
        SlowDownServer();
        {
            // The block ends the life of this program before the next one starts; otherwise the
            // next could be turned away as a second instance.
            RunningProgram uploader(program);
            ASSERT_TRUE(WaitForFirstBytes("a.upload"));
            bServerDies ? ftp.Kill() : uploader.Kill();
            QTest::qWait(700);
            // The uploader has to survive the death of its server, so it runs on in the first
            // round and is gone in the second.
            EXPECT_EQ(uploader.state() == QProcess::Running, bServerDies);
        }
        EXPECT_EQ(Join(GetLocalFiles()), "a.zip");
        // The torn transfer stays under its temporary name. The next start deletes it before
        // storing again, so the result is not joined to the old half.
        EXPECT_EQ(Join(ftp.GetFiles()), "a.upload");

        Restart({});
        const RunningProgram next(program);
        ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
        EXPECT_EQ(Join(ftp.GetFiles()), "a.zip");
        EXPECT_TRUE(ReadFile(ftp.GetPath("a.zip")) == content);
    }
}

// VmHWM is the peak of resident memory and does not fall again, so reading it after the transfer
// still shows what was needed during it. Holding 200 MB would add about 195,000 kB, far above the
// 50,000 allowed.
TEST_F(UploaderTest, ALargeFileIsNotHeldInMemory)
{
    RunningProgram uploader(program);
    const auto send = [&](qint64 nSize) {
        // The file gets its full size under a name the uploader does not look for, and the rename
        // then shows it complete in one step.
        QFile file(folder.filePath("growing"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.resize(nSize) &&
                    file.rename(folder.filePath("a.zip")));
        EXPECT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
        EXPECT_EQ(QFileInfo(ftp.GetPath("a.zip")).size(), nSize);
        const QString status = ReadFile(QString("/proc/%1/status").arg(uploader.processId()));
        return QRegularExpression("VmHWM:\\s*(\\d+) kB").match(status).captured(1).toInt();
    };
    // One byte sent first brings the cost of connecting and sending into the baseline, leaving the
    // size of the file as the difference.
    const int nBefore = send(1);
    // An unreadable status gives 0, and the comparison below would then say nothing.
    ASSERT_GT(nBefore, 0);
    EXPECT_LT(send(200'000'000) - nBefore, 50'000);
}

TEST_F(UploaderTest, EachFailureHasItsOwnLineAndKeepsTheFile)
{
    WriteFile(folder.filePath("a.zip"), "content");
    // A folder under the temporary name stops the storing, and one under the final name stops the
    // rename. Both end in the same line.
    for (const char* inTheWay : {"a.upload", "a.zip"}) {
        QDir().mkdir(ftp.GetPath(inTheWay));
        EXPECT_EQ(Try("a.zip"), "File upload error");
        QDir().rmdir(ftp.GetPath(inTheWay));
    }
    // The wrong password can stay for the cases below, since a frozen or dead server fails before
    // the login is reached.
    Components::UploadFtpPassword = "wrong";
    EXPECT_EQ(Try("a.zip"), "Server login error");
    ftp.Freeze();
    EXPECT_EQ(Try("a.zip", 200ms), "Server connection error (timeout)");
    ftp.Kill();
    EXPECT_EQ(Try("a.zip"), "Server connection error");
    EXPECT_EQ(Join(GetLocalFiles()), "a.zip");
}

TEST_F(UploaderTest, AFileGoesOnlyWhenItHasArrivedWhole)
{
    WriteFile(folder.filePath("a.zip"), MakeNoise(300'000));
    WriteFile(ftp.GetPath("a.zip"), "an older one");
    for (const bool bOld : {false, true}) {
        SCOPED_TRACE(bOld);
        // The server passes on 190,000 of the 300,000 bytes. The shortfall has to be noticed
        // before the old a.zip is deleted, and the partial a.upload has to go, in both settings of
        // bOld.
        Restart({.nRelayedBytes = 190'000, .bOld = bOld});
        EXPECT_EQ(Try("a.zip"), "Only a part of the file has arrived");
        EXPECT_EQ(Join(GetLocalFiles()), "a.zip");
        EXPECT_EQ(Join(ftp.GetFiles()), "a.zip");
        EXPECT_EQ(ReadFile(ftp.GetPath("a.zip")), "an older one");
    }
    // With bOld but no loss, the same file must pass, so the check for completeness may not refuse
    // whole files on such a server.
    Restart({.bOld = true});
    Uploader uploader;
    uploader.start();
    EXPECT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
}

TEST_F(UploaderTest, AFileThatIsTooBigForTheServerHoldsUpNoOther)
{
    // The file of 3,000,000 bytes can not fit, while the other two need 900,000 together. They fit
    // as long as the failed tries give their room back.
    Restart({.nRoom = 1'000'000});
    WriteFile(folder.filePath("a.stlx"), MakeNoise(3'000'000));
    WriteFile(folder.filePath("b.stlx"), MakeNoise(500'000));
    Uploader uploader;
    uploader.start();
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().size() == 1; }));
    // The new file is there before the wait begins, so the list holds two names until c.zip has
    // gone, and the wait can not succeed on the earlier state.
    WriteFile(folder.filePath("c.zip"), MakeNoise(400'000));
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().size() == 1; }));
    EXPECT_EQ(Join(GetLocalFiles()), "a.stlx");
    // It is tried again and again, but leaves nothing behind.
    EXPECT_TRUE(WaitFor([&] { return Join(ftp.GetFiles()) == "b.stlx; c.zip"; }));
}

TEST_F(UploaderTest, ThousandsOfOldFilesAreReadOnceUntilSomethingChanges)
{
    for (int i = 0; i < 5000; ++i)
        EXPECT_TRUE(QFile(folder.filePath(QString("case %1.stl").arg(i))).open(QIODevice::WriteOnly));
    namespace fs = std::filesystem;
    // Creating the files has just changed the folder's own time. Set back by an hour, it looks
    // long unchanged, and the file written later gives it a clearly different time.
    fs::last_write_time(folder.path().toStdString(), fs::file_time_type::clock::now() - 1h);
    UploadFolder waiting;
    const auto measure = [&](int nLooks) {
        // This counts processor time of the process, so delays caused by other programs do not
        // disturb the comparison.
        const std::clock_t nBefore = std::clock();
        for (int i = 0; i < nLooks; ++i)
            EXPECT_TRUE(waiting.ListWaitingFiles().empty());
        return std::clock() - nBefore;
    };
    const std::clock_t nFirst = measure(1);
    // Ten later looks together have to cost less than the first one, which rules out reading the
    // folder each time.
    EXPECT_LT(measure(10), nFirst);
    WriteFile(folder.filePath("a.zip"), "content");
    EXPECT_EQ(waiting.ListWaitingFiles().size(), 1);
}

TEST_F(UploaderTest, DocumentsMayMoveMeanwhile)
{
    const QByteArray before = qgetenv("HOME");
    // Declared before the uploader, so the uploader is destroyed before this folder is removed.
    const QTemporaryDir home;
    Uploader uploader;
    uploader.start();
    WriteFile(folder.filePath("a.zip"), "here");
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
    // From here to the restoring line the checks are EXPECTs, since a failed ASSERT would return
    // and leave the changed HOME to later tests.
    qputenv("HOME", home.path().toUtf8());
    const QDir moved(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    EXPECT_NE(moved, folder);
    WriteFile(moved.filePath("b.zip"), "there");
    EXPECT_TRUE(WaitFor([&] { return moved.entryList(QDir::Files).isEmpty(); }));
    EXPECT_EQ(Join(ftp.GetFiles()), "a.zip; b.zip");
    qputenv("HOME", before);
}

TEST_F(UploaderTest, AStalledTransferEndsAtItsLimitOrWhenTheUploaderStops)
{
    WriteFile(folder.filePath("a.zip"), QByteArray(30'000'000, 'x'));
    for (const bool bStop : {false, true}) {
        // A leftover a.upload would satisfy the wait for the first bytes before this round had
        // sent anything.
        QFile::remove(ftp.GetPath("a.upload"));
        SlowDownServer();
        // With the limit of 100 s, an end within the 20 s allowed below can come from Stop alone.
        // With 2 s, the limit has to report itself first.
        Uploader uploader(bStop ? 100s : 2s);
        QStringList lines;
        // The uploader works in its own thread. Naming it as context brings the call into the
        // thread the object lives in, this one, so the list is not touched from two threads.
        QObject::connect(&uploader, &Uploader::NewMessage, &uploader,
                         [&](const QString& line) { lines << line; });
        uploader.start();
        ASSERT_TRUE(WaitForFirstBytes("a.upload"));
        ftp.Freeze();
        if (!bStop) {
            EXPECT_TRUE(WaitFor([&] { return lines.contains("Put file error (timeout)"); }));
        }
        uploader.Stop();
        EXPECT_TRUE(uploader.wait(20000));
        EXPECT_EQ(Join(GetLocalFiles()), "a.zip");
    }
}

TEST_F(UploaderTest, AFileThatChangesUnderWayIsSentAgain)
{
    SlowDownServer();
    // The server takes the first megabyte at full speed, and then pauses.
    const QByteArray first = MakeNoise(1'500'000);
    // First a short file takes the place of the one being sent, then the same bytes grow at the
    // end. In the second case what was already sent is still right, but it is not the whole.
    for (const bool bReplaced : {true, false}) {
        WriteFile(folder.filePath("a.zip"), first);
        Uploader uploader;
        uploader.start();
        ASSERT_TRUE(WaitForFirstBytes("a.upload"));
        const QByteArray second = bReplaced ? "the new one" : first + "the rest";
        WriteFile(folder.filePath("a.zip"), second);
        ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
        EXPECT_TRUE(ReadFile(ftp.GetPath("a.zip")) == second) << bReplaced;
    }
}

TEST_F(UploaderTest, AFileThatCanNotBeTakenAwayIsSentOnce)
{
    WriteFile(folder.filePath("a.zip"), "content");
    // On Linux, removing a file needs write permission for its folder, not for the file. Without
    // it, a.zip can be read and sent but not removed.
    const auto permit = [this](bool bWrite) {
        constexpr auto Read = QFile::ReadOwner | QFile::ExeOwner;
        QFile::setPermissions(folder.path(), bWrite ? Read | QFile::WriteOwner : Read);
    };
    permit(false);
    // A trial file shows whether the permissions bind this user. They are given back before
    // skipping, so that the fixture can clear the folder.
    if (QFile(folder.filePath("b")).open(QIODevice::WriteOnly)) {
        permit(true);
        GTEST_SKIP() << "root may write anywhere";
    }
    Uploader uploader;
    const std::wstring path = folder.filePath("a.zip").toStdWString();
    // False although the file has arrived, because it is still in the folder. The uploader
    // remembers the transfer, so this same object has to be used for the calls that follow.
    EXPECT_FALSE(uploader.UploadFile(path));
    EXPECT_EQ(Join(ftp.TakeCommands().filter("STOR")), "STOR a.upload");
    EXPECT_FALSE(uploader.UploadFile(path));
    permit(true);
    // The removal is made up for without a new transfer, as the empty list of commands below
    // confirms.
    EXPECT_TRUE(uploader.UploadFile(path));
    EXPECT_EQ(Join(GetLocalFiles()), "");
    EXPECT_EQ(Join(ftp.TakeCommands()), "");

    // A later export under this name is another file.
    WriteFile(folder.filePath("a.zip"), "the next one");
    EXPECT_TRUE(uploader.UploadFile(path));
    EXPECT_EQ(ReadFile(ftp.GetPath("a.zip")), "the next one");
}

TEST_F(UploaderTest, TwoThatShareTheFolderLoseNoFile)
{
    constexpr int Count = 12;
    for (int i = 0; i < Count; ++i)
        WriteFile(folder.filePath(QString("case %1.zip").arg(i)), MakeNoise(50'000));
    Uploader first, second;
    first.start();
    second.start();
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
    EXPECT_EQ(ftp.GetFiles().filter(".zip").size(), Count);
    // As many STOR commands as files means that neither uploader sent again what the other had
    // taken.
    EXPECT_EQ(ftp.TakeCommands().filter("STOR").size(), Count);
}

TEST_F(UploaderTest, AFileThatSomebodyStillWritesWaits)
{
    const QByteArray content = MakeNoise(300'000);
    QFile file(folder.filePath("a.zip"));
    // Flushing puts a third of the content on disk while the file stays open, so its size alone
    // would make it look ready.
    ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(content.left(100'000)) && file.flush());
    WriteFile(folder.filePath("b.zip"), "whole");
    Uploader uploader;
    uploader.start();
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().size() == 1; }));
    // Time for further looks at the folder, in which a.zip must still be left alone.
    QTest::qWait(1500);
    EXPECT_EQ(Join(ftp.GetFiles()), "b.zip");
    file.write(content.mid(100'000));
    file.close();
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
    EXPECT_TRUE(ReadFile(ftp.GetPath("a.zip")) == content);
}

TEST_F(UploaderTest, JawsWithForeignNamesStayApart)
{
    // Both stems consist of two characters that turn into underscores, so without the added
    // characters one jaw would overwrite the other.
    WriteFile(folder.filePath("上颌.stlx"), "upper");
    WriteFile(folder.filePath("下颌.stlx"), "lower");
    Uploader uploader;
    uploader.start();
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
    QSet<QByteArray> contents;
    for (const QString& name : ftp.GetFiles()) {
        EXPECT_TRUE(QRegularExpression("^[0-9A-Za-z_]+\\.stlx$").match(name).hasMatch());
        contents << ReadFile(ftp.GetPath(name));
    }
    // A set is compared because the order on the server depends on the added characters.
    EXPECT_EQ(contents, (QSet<QByteArray>{"upper", "lower"}));
}

TEST_F(UploaderTest, WithTheServerDownPausesGrowAndTheWindowComesOnce)
{
    ftp.Kill();
    WriteFile(folder.filePath("a.zip"), "content");
    Uploader uploader;
    int nShown = 0;
    int nTries = 0;
    QObject::connect(&uploader, &Uploader::ShowWindow, &uploader, [&] { ++nShown; });
    QObject::connect(&uploader, &Uploader::NewMessage, &uploader,
                     [&](const QString& line) { nTries += line.startsWith("Found"); });
    QElapsedTimer time;
    time.start();
    uploader.start();
    ASSERT_TRUE(WaitFor([&] { return nTries == 3; }));
    // Three tries have two pauses between them, which must add up to more than three seconds.
    EXPECT_GT(time.elapsed(), 3000);
    EXPECT_EQ(nShown, 1);
}

TEST_F(UploaderTest, AServiceThatComesBackIsFound)
{
    service.Answer("");
    WriteFile(folder.filePath("a.zip"), "content");
    UploadWindow window(300ms);
    ASSERT_TRUE(WaitFor([&] { return window.isVisible(); }));
    const auto* pList = window.findChild<QListWidget*>();
    EXPECT_TRUE(pList->item(0)->text().endsWith("Error during connection to the server"));
    // More requests go out while the list stays at two entries, so a repeated failure is not
    // written again.
    ASSERT_TRUE(WaitFor([&] { return service.server.nRequests > 2; }));
    EXPECT_EQ(pList->count(), 2) << "it says so once";
    // An account refused at login makes the window ask the service again, which is how the right
    // password gets through below.
    service.GiveAccount(ftp.GetHost(), "lab", "old password");
    ASSERT_TRUE(WaitFor([&] { return pList->currentItem()->text().endsWith("Server login error"); }));
    service.GiveAccount(ftp.GetHost(), "lab", "secret");
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty() && !window.isVisible(); }));
}

TEST_F(UploaderTest, AnAccountThatHasMovedToAnotherServerIsFetchedAnew)
{
    const FtpServer other;
    ftp.Kill();
    WriteFile(folder.filePath("a.zip"), "content");
    UploadWindow window(1s);
    const auto* pList = window.findChild<QListWidget*>();
    ASSERT_TRUE(
        WaitFor([&] { return !pList->findItems("Server connection error", Qt::MatchEndsWith).isEmpty(); }));
    // While the service is silent, the old one is tried on.
    service.Answer("");
    ASSERT_TRUE(WaitFor([&] {
        return pList->findItems("Server connection error", Qt::MatchEndsWith).size() > 2 &&
               !pList->findItems("Error during connection", Qt::MatchContains).isEmpty();
    }));
    service.GiveAccount(other.GetHost(), "lab", "secret");
    ASSERT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
    EXPECT_EQ(Join(other.GetFiles()), "a.zip");
}

TEST_F(UploaderTest, TheProgramFindsAServiceThatIsSetUpLater)
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    // The setting is emptied and saved because the program is another process and reads it from
    // disk. The old value is kept to be put back.
    const auto whole = std::exchange(pSettings->ProductionService, {});
    pSettings->Save();
    WriteFile(folder.filePath("a.zip"), "content");
    const RunningProgram uploader(program);
    QTest::qWait(2500);
    EXPECT_EQ(service.server.nRequests, 0);
    pSettings->ProductionService = whole;
    pSettings->Save();
    EXPECT_TRUE(WaitFor([&] { return GetLocalFiles().isEmpty(); }));
}

TEST_F(UploaderTest, ShowBringsTheWindowBeforeTheEditors)
{
    UploadWindow window;
    window.show();
    QWidget editor;
    // The editor covers the whole screen, so the window is certainly behind it until it is raised.
    editor.setGeometry(window.screen()->geometry());
    editor.show();
    editor.raise();
    // Tells whether the first widget is what one sees at the centre of the second. Passing the
    // window twice asks whether it is itself in front.
    const auto isInFront = [](const QWidget& widget, const QWidget& other) {
        return WaitFor([&] { return QApplication::topLevelAt(other.frameGeometry().center()) == &widget; });
    };
    ASSERT_TRUE(isInFront(editor, window));
    window.findChild<QMenu*>()->actions().first()->trigger();
    EXPECT_TRUE(isInFront(window, window));
}

TEST_F(UploaderTest, WithoutATrayTheWindowComesForAFileThatCanNotGo)
{
    qApp->setStyleSheet(ReadFile(":/dark.qss"));
    ApplicationSettings::GetInstance()->ProductionService = {};
    ApplicationSettings::GetInstance()->Save();
    UploadWindow window;
    const auto* pList = window.findChild<QListWidget*>();
    ASSERT_TRUE(WaitFor([&] { return pList->count() == 1; }));
    EXPECT_TRUE(pList->item(0)->text().contains("No production service is set up"));
    // The missing service is listed at once, but the window stays hidden until a file is waiting.
    EXPECT_FALSE(window.isVisible());
    WriteFile(folder.filePath("a.stlx"), "content");
    EXPECT_TRUE(WaitFor([&] { return window.isVisible(); }));
    KeepPicture(window, "uploader");

    // More lines than the list keeps: the oldest have to go, and the newest stays current.
    for (int i = 0; i < 40; ++i)
        window.NewMessageSlot(QString::number(i));
    EXPECT_EQ(pList->count(), 31);
    EXPECT_TRUE(pList->currentItem()->text().endsWith(" 39"));
    // The application outlives this test, so its style has to be reset.
    qApp->setStyleSheet({});
}

} // namespace
} // namespace Kiru::Upload
