#pragma once

#include "kiru/service/modelconversioninfo.h"

#include <QNetworkAccessManager>
#include <QSslError>

#include <chrono>
#include <optional>
#include <string>
#include <vector>

namespace Kiru::Components
{

/// The FTP account that Activate has fetched, in UTF-8. It is never stored.
extern std::string UploadFtpHost;
extern std::string UploadFtpUser;
extern std::string UploadFtpPassword;

/// The client of the web service, which speaks SOAP over HTTPS at the address in the settings. Its calls wait
/// for the answer, while the events of the GUI thread go on.
class ActivationServer : public QObject
{
    Q_OBJECT

public:
    enum Status : int32_t {
        Answered = 0,
        EmptyAnswer = 2,
        AccountRefused = 3,
        UnusableAnswer = 7,
        /// None came in time, or an error number that means nothing to us.
        UnknownError = 8,
        UnknownUser = 9,
        WrongPassword = 10,
        /// The server can't prove who it is; nothing was sent to it.
        Untrusted = 11,
    };

    explicit ActivationServer(std::chrono::milliseconds patience = std::chrono::seconds(30));

    /// Whether the settings name a service at all. Most users have none: their files stay where they are.
    static bool IsSetUp();
    /// Whether they also name the keys without which nothing is sent to it.
    static bool HasKeys();
    /// Fetches the FTP account. When it can't, NewMessage says why.
    bool Activate();
    /// ReceivedConversions follows whenever the service has understood the question.
    bool RequestConversionList(const QString& email, const QString& password);
    Status GetStatus() const { return status_; }
    static QString GetUntrustedText();

signals:
    void NewMessage(const QString& message);
    void ReceivedConversions(const std::vector<Kiru::Components::ModelConversionInfo>& conversions);
    void SslErrors(const QList<QSslError>& errors);

private:
    struct Reply {
        QByteArray body;
        bool bHttpOk = false;
    };

    /// Without a reply that has a body, the status says why.
    std::optional<Reply> Post(const QByteArray& body, const char* timeoutLine);
    Status ReadAccount(const Reply& reply) const;
    void ReadConversions(const Reply& reply);

    QNetworkAccessManager manager_;
    std::chrono::milliseconds patience_;
    Status status_ = UnknownError;
};

} // namespace Kiru::Components
