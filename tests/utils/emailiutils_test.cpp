#include "kiru/utils/network/emailiutils.h"
#include "tests/support/localserver.h"
#include "tests/support/messageboxes.h"

#include <QSignalSpy>
#include <QTest>
#include <gtest/gtest.h>

#include <utility>

using Kiru::Utils::EmailIUtils;

namespace
{

/// Answers every command kindly and remembers what it was told.
class MailServer : public QTcpServer
{
public:
    explicit MailServer(QByteArray greeting = "220 ready\r\n") : greeting_(std::move(greeting))
    {
        EXPECT_TRUE(listen(QHostAddress::LocalHost));
    }

    const Identity identity;
    QByteArray heard;

protected:
    void incomingConnection(qintptr nHandle) override
    {
        socket_.setSocketDescriptor(nHandle);
        socket_.setLocalCertificate(identity.certificate);
        socket_.setPrivateKey(identity.key);
        connect(&socket_, &QSslSocket::readyRead, this, [this] {
            while (socket_.canReadLine())
                Answer(socket_.readLine());
        });
        socket_.write(greeting_);
    }

private:
    void Answer(const QByteArray& line)
    {
        heard += line;
        if (bInMessage_ && line != ".\r\n")
            return;
        bInMessage_ = line == "DATA\r\n";
        if (line == "EHLO localhost\r\n") { // in two pieces
            socket_.write("250-localhost\r\n");
            QTimer::singleShot(20, &socket_, [this] { socket_.write("250 fine\r\n"); });
        } else if (line == "STARTTLS\r\n") {
            socket_.write("220 go ahead\r\n");
            socket_.flush();
            socket_.startServerEncryption();
        } else {
            static const QMap<QByteArray, QByteArray> answers = {
                {"AUTH LOGIN", "334 user"}, {"dXNlcg==", "334 password"}, {"cGFzc3dvcmQ=", "235 welcome"},
                {"DATA", "354 go ahead"},   {"QUIT", "221 bye"},
            };
            socket_.write(answers.value(line.trimmed(), "250 fine") + "\r\n");
        }
    }

    QByteArray greeting_;
    QSslSocket socket_;
    bool bInMessage_ = false;
};

/// What the client says of the outcome.
QByteArray SendTo(const MailServer& server)
{
    EmailIUtils client("user", "password", 30000);
    QSignalSpy status(&client, &EmailIUtils::status);
    EXPECT_TRUE(client.SendMessage("127.0.0.1", server.serverPort(), "lab@example.org", "help@example.org",
                                   "Subject: Jaw\n\nFirst\n.\nlast"));
    EXPECT_TRUE(status.wait(30000));
    const QByteArray outcome = status.value(0).value(0).toByteArray();
    if (outcome == "Message sent") {
        EXPECT_TRUE(QTest::qWaitFor([&] { return server.heard.endsWith("QUIT\r\n"); }, 30000));
    }
    return outcome;
}

TEST(EmailIUtilsTest, MessageArrivesWhole)
{
    MailServer server;
    const TrustScope trust(server.identity.certificate);
    EXPECT_EQ(SendTo(server), "Message sent");
    EXPECT_EQ(server.heard, "EHLO localhost\r\nSTARTTLS\r\nEHLO localhost\r\nAUTH LOGIN\r\n"
                            "dXNlcg==\r\ncGFzc3dvcmQ=\r\n"
                            "MAIL FROM:<lab@example.org>\r\nRCPT TO:<help@example.org>\r\nDATA\r\n"
                            "Subject: Jaw\r\n\r\nFirst\r\n..\r\nlast\r\n.\r\nQUIT\r\n");
}

TEST(EmailIUtilsTest, UntrustedServerNeverSeesThePassword)
{
    MailServer server;
    EXPECT_EQ(SendTo(server), "Failed to send message");
    EXPECT_EQ(server.heard, "EHLO localhost\r\nSTARTTLS\r\n");
}

TEST(EmailIUtilsTest, UnexpectedReplyIsShown)
{
    MessageBoxes boxes;
    MailServer server("554-busy\r\n554 try later\r\n");
    EXPECT_EQ(SendTo(server), "Failed to send message");
    EXPECT_EQ(boxes.texts.join(""), "Qt Simple SMTP client: Unexpected reply from SMTP server:\n\n"
                                    "554-busy\r\n554 try later\r\n");
    EXPECT_EQ(server.heard, "");
}

TEST(EmailIUtilsTest, AddressesCarryNoCommands)
{
    EmailIUtils client("user", "password", 5000);
    EXPECT_FALSE(client.SendMessage("127.0.0.1", 1, "lab@example.org", "a@b.org>\r\nRCPT TO:<c@d.org", ""));
}

} // namespace
