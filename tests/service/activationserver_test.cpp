#include "kiru/service/activationserver.h"
#include "kiru/service/sealing.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/playedservice.h"

#include <QDomDocument>
#include <gtest/gtest.h>

namespace Kiru::Components
{
namespace
{

using namespace std::chrono_literals;

constexpr char ListOperation[] = "deviceConversionLogShow";

class ServiceTest : public testing::Test
{
protected:
    ServiceTest()
    {
        UploadFtpHost = UploadFtpUser = UploadFtpPassword = "";
        QObject::connect(&client, &ActivationServer::NewMessage,
                         [this](const QString& text) { message = text.toStdString(); });
        QObject::connect(&client, &ActivationServer::ReceivedConversions,
                         [this](const auto& list) { lists.push_back(list); });
    }

    Fixtures::PlayedService service;
    ApplicationSettings::ServiceSetting& settings = ApplicationSettings::GetInstance()->ProductionService;
    ActivationServer client;
    std::string message;
    std::vector<std::vector<ModelConversionInfo>> lists;
};

TEST_F(ServiceTest, TheAccountComesForASealedRequest)
{
    service.GiveAccount("host:2121", "ab", "xyz");
    ASSERT_TRUE(client.Activate());
    EXPECT_EQ(UploadFtpHost + " " + UploadFtpUser + " " + UploadFtpPassword, "host:2121 ab xyz");
    EXPECT_TRUE(service.server.lastHeader.contains("text/xml;charset=utf-8"));
    EXPECT_EQ(service.server.lastBody.indexOf("<ftp><encryptedData>"), 222);

    const std::string id = ApplicationSettings::GetInstallationId();
    QByteArray firstSecret;
    EXPECT_EQ(service.OpenLastRequest(&firstSecret).toStdString(),
              "00" + std::to_string(id.size()) + id + "0000000000" + "09300000000" + "08Brisvane" + "00");

    // The same keys in the other form; a field may claim more than there is.
    settings.RequestKey.replace(".der", ".pem");
    settings.ReplyKey.replace(".der", ".pem");
    service.Return("ftp", service.SealAccount("99a whole block." + QByteArray(1, '\0')));
    ASSERT_TRUE(client.Activate());
    EXPECT_EQ(UploadFtpHost + "|" + UploadFtpUser + "|" + UploadFtpPassword, "a whole block.||");
    QByteArray secondSecret;
    service.OpenLastRequest(&secondSecret);
    EXPECT_NE(firstSecret, secondSecret);
}

TEST(Sealing, AFieldCountsCharactersNotBytes)
{
    EXPECT_EQ(Service::MakeField("Łódź"), "04Łódź");
    EXPECT_EQ(Service::MakeField(QString(120, 'x')), "99" + QByteArray(99, 'x'));
}

TEST_F(ServiceTest, ALongAccountIsReadWhole)
{
    service.Return("ftp", service.SealAccount("01h01u01p" + QByteArray(20000, '.')));
    EXPECT_TRUE(client.Activate());
    EXPECT_EQ(UploadFtpPassword, "p");
}

TEST_F(ServiceTest, EachFailureOfTheAccountHasItsMessage)
{
    const QByteArray sound =
        QByteArray::fromBase64(service.SealAccount("04host02ab03xyz and a second block"));
    const std::string serverError = "Server error. Contact with support center";
    const auto expect = [&](ActivationServer::Status status, const std::string& text) {
        EXPECT_FALSE(client.Activate());
        EXPECT_EQ(client.GetStatus(), status);
        EXPECT_EQ(std::exchange(message, {}), text);
        EXPECT_EQ(UploadFtpHost, "");
    };
    service.Return("ftp", "123456789");
    expect(ActivationServer::AccountRefused, "The service has refused the upload account");
    for (const QByteArray& value :
         {QByteArray("1234567890"), QByteArray(300, 'x').toBase64(), sound.chopped(8).toBase64()}) {
        service.Return("ftp", value);
        expect(ActivationServer::UnusableAnswer, serverError);
    }
    service.Answer("<html>%s%n");
    expect(ActivationServer::UnusableAnswer, serverError);
    service.Answer("");
    expect(ActivationServer::EmptyAnswer, "Error during connection to the server");
    service.Answer(QByteArray(40 << 20, ' '));
    expect(ActivationServer::EmptyAnswer, "Error during connection to the server");
    service.server.close();
    expect(ActivationServer::EmptyAnswer, "Error during connection to the server");
    EXPECT_TRUE(ActivationServer::HasKeys());
    settings.ReplyKey.clear();
    EXPECT_TRUE(ActivationServer::IsSetUp() && !ActivationServer::HasKeys());
    expect(ActivationServer::UnknownError,
           "No production service is set up: the settings name no usable keys");
}

TEST_F(ServiceTest, SilenceEndsAtTheLimit)
{
    service.server.bSilent = true;
    ActivationServer impatient(300ms);
    EXPECT_FALSE(impatient.Activate());
    EXPECT_EQ(impatient.GetStatus(), ActivationServer::UnknownError);
    EXPECT_FALSE(impatient.RequestConversionList("a", "b"));
}

TEST_F(ServiceTest, ThePasswordGoesToNobodyWhoIsNotKnown)
{
    const Identity stranger;
    HttpServer untrusted(&stranger), plain;
    service.server.redirects["/moved"] = plain.Url("/");
    for (const QUrl& url : {untrusted.Url("/"), plain.Url("/"), service.server.Url("/moved")}) {
        settings.ServiceUrl = url.toString();
        EXPECT_FALSE(client.RequestConversionList("a", "b"));
        EXPECT_EQ(client.GetStatus() == ActivationServer::Untrusted, url.path() == "/");
    }
    EXPECT_EQ(untrusted.nRequests + plain.nRequests, 0);
}

TEST_F(ServiceTest, ConversionsAreListedOnceForEachRequest)
{
    service.Return(ListOperation, R"([{"source_filename": "https://x.example/a.stl", "type": 2,
        "date": {"date": "2024-03-05 14:07:09.123456"}}, {}, "text", {"source_filename": ""}])");
    const QString password = "</password>&ż\"";
    ASSERT_TRUE(client.RequestConversionList("a@b.example", password));
    ASSERT_TRUE(client.RequestConversionList("a@b.example", password));
    ASSERT_EQ(lists.size(), 2u);
    ASSERT_EQ(lists[1].size(), 2u);
    EXPECT_EQ(lists[1][0].url, QUrl("https://x.example/a.stl"));
    EXPECT_EQ(lists[1][0].nType, 2);
    EXPECT_EQ(lists[1][0].date, QDateTime({2024, 3, 5}, {14, 7, 9}));
    EXPECT_EQ(lists[1][1].nType, 0);

    QDomDocument request;
    ASSERT_TRUE(request.setContent(service.server.lastBody));
    EXPECT_EQ(request.elementsByTagName("password").at(0).toElement().text(), password);
    EXPECT_EQ(request.elementsByTagName("software").at(0).toElement().text(), "Brisvane");

    service.server.successLine = "500 Broken";
    EXPECT_FALSE(client.RequestConversionList("a", "b"));
    EXPECT_EQ(client.GetStatus(), ActivationServer::UnusableAnswer);
    service.server.successLine = "200 OK";
    service.Return(ListOperation, R"({"error": "session expired"})");
    EXPECT_FALSE(client.RequestConversionList("a", "b"));
    EXPECT_EQ(client.GetStatus(), ActivationServer::UnusableAnswer);
    EXPECT_TRUE(lists.back().empty());
}

} // namespace
} // namespace Kiru::Components
