/*
 * Checks how the Updater asks a local server for a version, and when it starts the updater program
 * and tells the user. IsNeverVersionOnServer begins the checking, and the tests then wait in
 * WaitFor until requests, messages or a started program show. It asks again while the server has
 * nothing newer, and ends with a newer version or an error.
 */
#include "kiru/utils/network/updater.h"
#include "kiru/utils/version.h"
#include "tests/support/localserver.h"
#include "tests/support/messageboxes.h"

#include <QCoreApplication>
#include <QFile>
#include <QTemporaryDir>
#include <QTest>
#include <gtest/gtest.h>

using Kiru::Utils::Updater;
using Kiru::Utils::Version;

namespace
{

// Adds nLastPlus to the fourth number of the running version, so the cases hold for whatever
// version is built.
QString OwnVersion(int nLastPlus)
{
    return QString("%1.%2.%3.%4").arg(Version[0]).arg(Version[1]).arg(Version[2]).arg(Version[3] + nLastPlus);
}

// Processes events while it waits, and gives false if the condition doesn't hold within 30
// seconds.
bool WaitFor(const std::function<bool()>& isSo)
{
    return QTest::qWaitFor(isSo, 30000);
}

class UpdaterTest : public testing::Test
{
protected:
    UpdaterTest()
    {
        // Stands for the updater program, which lies beside the running one.
        QFile program(programName_);
        EXPECT_TRUE(program.open(QIODevice::WriteOnly));
        // When run, the script creates an empty file, by which a test sees that it was started.
        program.write("#!/bin/sh\n: >'" + QFile::encodeName(startedName_) + "'\n");
        program.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    }
    // The program lies outside folder_, so it has to be removed by hand.
    ~UpdaterTest() override { QFile::remove(programName_); }

    // Declared before startedName_, which is built from it.
    QTemporaryDir folder_;
    QString programName_ = QCoreApplication::applicationDirPath() + "/velmora_updater";
    QString startedName_ = folder_.filePath("started");
    MessageBoxes boxes_;
};

TEST_F(UpdaterTest, StartsTheUpdaterForANewerVersionOnly)
{
    struct Case {
        QString body;
        bool bNewer;
    };
    const Case cases[] = {
        {OwnVersion(1) + "\nhttp://elsewhere", true},
        {OwnVersion(1) + ".7\r\n", true},
        {QString("%1.%2").arg(Version[0]).arg(Version[1] + 1), true},
        {QString("%1").arg(Version[0] + 1), true},
        {OwnVersion(0) + "\r\n", false},
        {QString("%1.99.99.99").arg(Version[0] - 1), false},
        {"<html>" + OwnVersion(1), false},
        {"", false},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.body.toStdString());
        HttpServer server;
        server.bodies["/version.txt"] = one.body.toUtf8();
        // Both traces of the round before have to go, or this one would take them for its own.
        boxes_.texts.clear();
        QFile::remove(startedName_);

        Updater updater(server.Url("/version.txt"), std::chrono::milliseconds(20));
        updater.IsNeverVersionOnServer();
        if (one.bNewer) {
            EXPECT_TRUE(WaitFor([&] { return QFile::exists(startedName_) && !boxes_.texts.isEmpty(); }));
            EXPECT_EQ(boxes_.texts, QStringList("New version: Downloading: " + one.body.split('\n').first()));
            // Three intervals of 20 ms, in which further requests would have come.
            QTest::qWait(60);
            EXPECT_EQ(server.nRequests, 1) << "the checking ends";
        } else {
            EXPECT_TRUE(WaitFor([&] { return server.nRequests >= 3; })) << "it asks again";
            EXPECT_TRUE(boxes_.texts.isEmpty());
        }
    }
}

TEST_F(UpdaterTest, DownloadingIsOnlySaidWhenTheUpdaterRuns)
{
    // With nothing to start, the message has to say so instead of promising a download.
    QFile::remove(programName_);
    HttpServer server;
    server.bodies["/version.txt"] = "99.1";
    Updater updater(server.Url("/version.txt"));
    updater.IsNeverVersionOnServer();
    ASSERT_TRUE(WaitFor([&] { return !boxes_.texts.isEmpty(); }));
    EXPECT_EQ(boxes_.texts.join('|').toStdString(),
              "New version: There is a newer version, 99.1, but the program that installs it doesn't start.");
}

TEST_F(UpdaterTest, NumbersOfAnEarlierAnswerDontCount)
{
    HttpServer server;
    server.bodies["/version.txt"] = QString("%1.99.99.99").arg(Version[0] - 1).toUtf8();
    Updater updater(server.Url("/version.txt"), std::chrono::milliseconds(20));
    updater.IsNeverVersionOnServer();
    EXPECT_TRUE(WaitFor([&] { return server.nRequests >= 1; }));
    // Only the first number, equal to the own one. Had the 99s of the first answer been kept, this
    // would count as a newer version.
    server.bodies["/version.txt"] = QByteArray::number(Version[0]);
    // nBefore is fixed when the lambda is made, so this waits for two more requests, not for a
    // total of two.
    EXPECT_TRUE(WaitFor([&, nBefore = server.nRequests] { return server.nRequests >= nBefore + 2; }));
    EXPECT_TRUE(boxes_.texts.isEmpty());
}

TEST_F(UpdaterTest, ErrorsEndTheChecking)
{
    const Identity identity;
    // The first server has no such page; the second shows a certificate that isn't trusted yet.
    HttpServer missing, untrusted(&identity);
    untrusted.bodies["/version.txt"] = OwnVersion(1).toUtf8();
    Updater first(missing.Url("/version.txt"), std::chrono::milliseconds(20));
    Updater second(untrusted.Url("/version.txt"), std::chrono::milliseconds(20));
    first.IsNeverVersionOnServer();
    second.IsNeverVersionOnServer();
    EXPECT_TRUE(WaitFor([&] { return missing.nRequests > 0; }));
    // Ten intervals, enough for a second request if the checking went on.
    QTest::qWait(200);
    EXPECT_EQ(missing.nRequests, 1);
    // The connection fails at the certificate, before a request is sent.
    EXPECT_EQ(untrusted.nRequests, 0);
    EXPECT_TRUE(boxes_.texts.isEmpty());

    // The same server is fine for those who trust it.
    const TrustScope trust(identity.certificate);
    Updater third(untrusted.Url("/version.txt"));
    third.IsNeverVersionOnServer();
    EXPECT_TRUE(WaitFor([&] { return !boxes_.texts.isEmpty(); }));
}

} // namespace
