#include "kiru/utils/network/apiutils.h"
#include "tests/support/localserver.h"

#include <QFile>
#include <QNetworkAccessManager>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <gtest/gtest.h>

using Kiru::Utils::APIUtils;

namespace
{

/// The names of the signals sent, each with its text argument.
class APIUtilsTest : public testing::Test
{
protected:
    APIUtilsTest()
    {
        const auto note = [this](const char* name) { return [this, name] { log_ << name; }; };
        const auto noteText = [this](const char* name) {
            return [this, name](const QString& text) { log_ << QString(name) + ' ' + text; };
        };
        QObject::connect(&client_, &APIUtils::LogInSuccess, note("LogInSuccess"));
        QObject::connect(&client_, &APIUtils::LogInFailure, noteText("LogInFailure"));
        QObject::connect(&client_, &APIUtils::ModelListAvaiable, note("ModelListAvaiable"));
        QObject::connect(&client_, &APIUtils::ModelFileAvaiable, noteText("ModelFileAvaiable"));
        QObject::connect(&client_, &APIUtils::ServiceAvailable, note("ServiceAvailable"));
        QObject::connect(&client_, &APIUtils::ServiceUnavailable, note("ServiceUnavailable"));
        QObject::connect(&client_, &APIUtils::UserInfoAvailable, note("UserInfoAvailable"));
        QObject::connect(&client_, &APIUtils::UserInfoUnavailable, note("UserInfoUnavailable"));
        QObject::connect(&client_, &APIUtils::Finish, note("Finish"));
    }

    /// The signals that one answer brings.
    QString Ask(APIUtils::RequestKind kind, const QString& path, const QString& fileName = {})
    {
        log_.clear();
        QNetworkReply* pReply = manager_.get(QNetworkRequest(server_.Url(path)));
        client_.Follow(pReply, kind, fileName);
        QSignalSpy gone(pReply, &QObject::destroyed);
        EXPECT_TRUE(gone.count() || gone.wait());
        return log_.join(", ");
    }

    HttpServer server_;
    QNetworkAccessManager manager_;
    APIUtils client_;

private:
    QStringList log_;
};

TEST_F(APIUtilsTest, AnswersBecomeSignals)
{
    struct Case {
        APIUtils::RequestKind kind;
        const char* body;
        const char* signalNames;
    };
    const Case cases[] = {
        {APIUtils::ServiceCheck, "{\"version\": 2}", "ServiceAvailable"},
        {APIUtils::ServiceCheck, "{\"token\": 2}", ""},
        {APIUtils::ServiceCheck, "<html>", "ServiceUnavailable"},
        {APIUtils::LogIn, "{\"message\": \"wrong password\"}", "LogInFailure wrong password"},
        {APIUtils::LogIn, "{\"message\": \"hello\", \"token\": \"a1\"}", "LogInSuccess"},
        {APIUtils::LogIn, "", ""},
        {APIUtils::ModelList, "[{}, {}]", "ModelListAvaiable"},
        {APIUtils::UserInformation, "{}", "UserInfoUnavailable"},
        {APIUtils::UserInformation, "{\"id\": 5000000000}", "UserInfoAvailable"},
    };
    for (const Case& one : cases) {
        server_.bodies["/api"] = one.body;
        EXPECT_EQ(Ask(one.kind, "/api"), one.signalNames) << one.body;
    }
    EXPECT_EQ(client_.GetToken(), "a1");
    EXPECT_EQ(client_.GetModelList().size(), 2);
    EXPECT_EQ(client_.GetUserId(), "5000000000");
}

TEST_F(APIUtilsTest, ModelFileAppearsOnlyWhole)
{
    const QTemporaryDir folder;
    const QString name = folder.filePath("jaw.stl");
    QSignalSpy range(&client_, &APIUtils::SetProgressRange), progress(&client_, &APIUtils::SetProgress);
    server_.bodies["/jaw"] = QByteArray(1'000'000, 'x');

    server_.nMissing = 1000;
    EXPECT_EQ(Ask(APIUtils::ModelFile, "/jaw", name), "Finish");
    EXPECT_EQ(Ask(APIUtils::ModelFile, "/missing", name), "Finish");
    EXPECT_EQ(Ask(APIUtils::ModelFile, "/jaw", folder.filePath("missing/jaw.stl")), "Finish");
    EXPECT_FALSE(QFile::exists(name));

    server_.nMissing = 0;
    range.clear();
    EXPECT_EQ(Ask(APIUtils::ModelFile, "/jaw", name), "ModelFileAvaiable " + name + ", Finish");
    EXPECT_EQ(QFile(name).size(), 1'000'000);
    EXPECT_EQ(range.size(), 1);
    EXPECT_EQ(progress.last().first().toInt(), 100);
}

} // namespace
