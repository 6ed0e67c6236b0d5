/*
 * Plays the update from the version file to the start of the installer, with a local server and
 * small shell scripts as installers. A script writes its name into the file started, so that file
 * tells whether an installer ran and which one. Some tests use the window in this process, others
 * start the real program and watch its files and its log. The fixture puts an old installer in
 * place beforehand, which must not run in its stead.
 */
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/installerfile.h"
#include "tests/support/playedservice.h"
#include "velmora_updater/quenmarupdwindow.h"

#include <QLabel>
#include <QTest>
#include <QTimer>
#include <gtest/gtest.h>

namespace Kiru::Update
{
namespace
{

using namespace Fixtures;
using namespace std::chrono_literals;

constexpr char VersionPath[] = "/velmora/version.txt";
// The server looks bodies up by this exact path, double slash included. Version 5.2.1 appears in
// the name as 5_2_1_0.
constexpr char InstallerPath[] = "/velmora//Velmora_Install5_2_1_0_x64.exe";

// Returns as soon as the condition holds; the two minutes are only the limit for a slow machine.
bool WaitFor(const std::function<bool()>& isSo)
{
    return QTest::qWaitFor(isSo, 120000);
}

class UpdateTest : public testing::Test
{
protected:
    UpdateTest()
    {
        Offer(service.server);
        // What an earlier run has left must never be started.
        upgrade.mkpath(".");
        WriteFile(upgrade.filePath("Velmorainstall.exe"), older);
        WriteFile(upgrade.filePath("Velmorainstall.full"), "stale");
    }
    ~UpdateTest() override { upgrade.removeRecursively(); }

    // The script prints the given name into started, so its content is "new" after the right
    // installer and "old" after the leftover.
    QByteArray MakeInstaller(const QByteArray& name) const
    {
        return "#!/bin/sh\nprintf " + name + " >'" + started.toLocal8Bit() + "'\n";
    }
    void Offer(HttpServer& server) const
    {
        // The first line is the version, the second the size of the installer in bytes. What
        // follows must be ignored.
        server.bodies[VersionPath] = "5.2.1\r\n" + QByteArray::number(installer.size()) + "\r\nmore";
        server.bodies[InstallerPath] = installer;
    }
    QString ReadLog() const
    {
        const QDir logs(QString::fromStdWString(ApplicationSettings::GetLogsPath()));
        QString text;
        for (const QString& name : logs.entryList({"Log*.log"}))
            text += ReadFile(logs.filePath(name));
        return text;
    }
    /// A program of this name that does nothing.
    RunningProgram StartEditor(const QString& name) const
    {
        // The updater knows an editor by the name of its program, so a copy of sleep under that
        // name will do. It runs for ten minutes unless it is ended before.
        EXPECT_TRUE(QFile::copy("/bin/sleep", folder.filePath(name)));
        return RunningProgram(folder.filePath(name), {"600"});
    }
    /// The status line when nothing more is going to happen.
    std::string RunToFailure() const
    {
        QuenmarUpdWindow window(10ms, ownEditor.toStdWString());
        const auto* pStatus = window.findChild<QLabel*>();
        // The state alone doesn't tell that the work is over: a status line that ends in dots
        // still announces something.
        EXPECT_TRUE(WaitFor(
            [&] { return window.state == QuenmarUpdWindow::Waiting && !pStatus->text().endsWith("..."); }));
        EXPECT_TRUE(window.isVisible()) << "there is no tray";
        KeepPicture(window, "updater");
        // Five times the 10 ms given to the window, so a wrongly started installer has time to
        // leave its mark.
        QTest::qWait(50);
        EXPECT_FALSE(QFile::exists(started));
        return pStatus->text().toStdString();
    }

    PlayedService service;
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    QDir upgrade{QString::fromStdWString(ApplicationSettings::GetApplicationDataPath()) + "upgrade"};
    // The order of these members matters: this path is made from upgrade, and MakeInstaller reads
    // it for the two scripts below.
    const QString started = upgrade.filePath("started");
    const QByteArray installer = MakeInstaller("new");
    const QByteArray older = MakeInstaller("old");
    const QString program = RunningProgram::GetOwn("velmora_updater");
    const QTemporaryDir folder;
    /// Others may work with a real one meanwhile.
    const QString ownEditor = "ed" + QString::number(QCoreApplication::applicationPid());
};

TEST_F(UpdateTest, TheProgramWaitsForAnyEditor)
{
    const RunningProgram editor = StartEditor("VELMORA.EXE");
    const RunningProgram updater(program);
    // The file holds the old script at first, so equal content means that the download is
    // complete.
    ASSERT_TRUE(WaitFor([&] { return ReadFile(upgrade.filePath("Velmorainstall.exe")) == installer; }));
    QTest::qWait(6000);
    EXPECT_FALSE(QFile::exists(started));
    EXPECT_EQ(updater.state(), QProcess::Running);
}

TEST_F(UpdateTest, TheInstallerStartsWhenTheEditorHasEnded)
{
    auto pWindow = std::make_unique<QuenmarUpdWindow>(10ms, ownEditor.toStdWString());
    // The name differs from the one the window was given in its capitals and its ending, and must
    // still be recognised.
    RunningProgram editor = StartEditor(ownEditor.toUpper() + ".EXE");
    ASSERT_TRUE(WaitFor([&] { return pWindow->state == QuenmarUpdWindow::InstallPending; }));
    QTest::qWait(100);
    EXPECT_FALSE(QFile::exists(started));
    {
        // A second window finds the installer already waiting, so it must close after one request
        // and not load the file again.
        const int nRequests = service.server.nRequests;
        const QuenmarUpdWindow second(10ms, ownEditor.toStdWString());
        EXPECT_TRUE(WaitFor([&] { return second.state == QuenmarUpdWindow::ClosingPending; }));
        EXPECT_EQ(service.server.nRequests, nRequests + 1) << "it only asks for the version";
    }

    // Another editor tidies up at its start.
    RemoveUsedInstaller();
    EXPECT_TRUE(upgrade.exists("Velmorainstall.exe"));

    editor.Kill();
    QTimer patience;
    // Exit code 1 tells this time limit from the regular end by the window, which gives 0.
    QObject::connect(&patience, &QTimer::timeout, [] { QCoreApplication::exit(1); });
    patience.start(2min);
    EXPECT_EQ(QCoreApplication::exec(), 0) << "the window ends the program";
    EXPECT_TRUE(WaitFor([&] { return ReadFile(started) == "new"; }));
    EXPECT_FALSE(upgrade.exists("Velmorainstall.full"));
    pWindow.reset();
    // The same call kept the installer while it was still waiting; after its start it has to
    // delete it.
    RemoveUsedInstaller();
    EXPECT_FALSE(upgrade.exists("Velmorainstall.exe"));
}

TEST_F(UpdateTest, TheProgramStartsNothingFromAStrangerOrFromAShortDownload)
{
    // The announced size stays as it was, so the file arrives one byte short.
    service.server.bodies[InstallerPath].chop(1);
    const RunningProgram cutShort(program);
    ASSERT_TRUE(WaitFor([&] { return ReadLog().count('\n') == 1; }));

    const Identity stranger;
    HttpServer untrusted(&stranger);
    Offer(untrusted);
    pSettings->ProductionService.UpdateUrl = untrusted.Url("/velmora/").toString();
    // The program is a process of its own and learns the new address from the saved settings.
    pSettings->Save();
    const RunningProgram misled(program);

    ASSERT_TRUE(WaitFor([&] { return ReadLog().count('\n') == 2; }));
    EXPECT_TRUE(ReadLog().contains(QRegExp("(^|\n)\\d\\d:\\d\\d:\\d\\d Eror while downloading file\n")));
    QTest::qWait(5500);
    // The connection must break off at the identity of the server, before a request is sent.
    EXPECT_EQ(untrusted.nRequests, 0);
    EXPECT_FALSE(QFile::exists(started));
    EXPECT_EQ(ReadFile(upgrade.filePath("Velmorainstall.exe")), older);
}

TEST_F(UpdateTest, EachFailureStandsInTheStatusLine)
{
    HttpServer& server = service.server;
    // An empty file, a version without a size, and a size below something that is no version.
    for (const char* versionFile : {"", "5.2.1", "<html>\n12"}) {
        server.bodies[VersionPath] = versionFile;
        EXPECT_EQ(RunToFailure(), "The update server names no installer");
    }
    // 40 << 20 are 41943040 bytes, far too many for a version file. It has to count as a failed
    // request.
    server.bodies[VersionPath] = QByteArray(40 << 20, '\n');
    EXPECT_EQ(RunToFailure(), "The update server can't be reached");
    server.bodies.clear();
    EXPECT_EQ(RunToFailure(), "The update server can't be reached");

    Offer(server);
    server.bodies[InstallerPath] += "more than announced";
    EXPECT_EQ(RunToFailure(), "The download has failed");
    // A server without an identity: a redirect to it must not get round the check of the first
    // one.
    HttpServer plain;
    Offer(plain);
    server.redirects[InstallerPath] = plain.Url(InstallerPath);
    EXPECT_EQ(RunToFailure(), "The download has failed");
    EXPECT_EQ(ReadFile(upgrade.filePath("Velmorainstall.exe")), older);
    server.redirects.clear();

    // The script is padded to the announced size, so it passes the check of the length and fails
    // at its start.
    server.bodies[InstallerPath] = QByteArray("#!/no/such/shell").leftJustified(installer.size(), '\n');
    EXPECT_EQ(RunToFailure(), "The installer doesn't start");
    upgrade.remove("Velmorainstall.exe");
    // A folder under the name of the installer keeps the new file from being put there.
    upgrade.mkdir("Velmorainstall.exe");
    EXPECT_EQ(RunToFailure(), "The new version can't be saved");

    pSettings->ProductionService.UpdateUrl = plain.Url("/velmora/").toString();
    EXPECT_EQ(RunToFailure(), "The update server can't prove who it is");
    EXPECT_EQ(plain.nRequests, 0);
}

TEST_F(UpdateTest, TheIconOutlivesItsOwnClick)
{
    struct Window : QuenmarUpdWindow {
        using QuenmarUpdWindow::trayIcon_;
    } window;
    ASSERT_TRUE(window.trayIcon_.isVisible());
    // The signal is sent by hand and its slots run before emit returns. The icon may therefore be
    // hidden only later, from the event loop.
    emit window.trayIcon_.messageClicked();
    EXPECT_TRUE(window.trayIcon_.isVisible()) << "Qt goes on with it";
    EXPECT_TRUE(WaitFor([&] { return window.isVisible() && !window.trayIcon_.isVisible(); }));
}

} // namespace
} // namespace Kiru::Update
