/*
 * Talks to the production service by SOAP over HTTPS. Activate sends a sealed description of the
 * installation and takes an upload account from the reply; RequestConversionList asks for a user's
 * conversions and emits them. Both build an envelope, send it through Post, which blocks in a
 * local event loop, and pick the texts out of the answer with FindReturns. The outcome is kept in
 * status_: Post sets it when there is no usable reply, otherwise the reading method does.
 */
#include "kiru/service/activationserver.h"

#include "kiru/service/sealing.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/network/replylimit.h"
#include "kiru/utils/xmldepth.h"

#include <QDomDocument>
#include <QEventLoop>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QNetworkReply>
#include <QTimer>

#include <memory>

namespace Kiru::Components
{

// ReadAccount fills these three together from a reply that could be opened. A refused or unusable
// reply leaves them as they were.
std::string UploadFtpHost;
std::string UploadFtpUser;
std::string UploadFtpPassword;

namespace
{

constexpr char EnvelopeBegin[] = R"(<?xml version="1.0" encoding="utf-8"?>)"
                                 R"(<soap:Envelope xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance")"
                                 R"( xmlns:xsd="http://www.w3.org/2001/XMLSchema")"
                                 R"( xmlns:soap="http://schemas.xmlsoap.org/soap/envelope/">)";
// Closes the body too, though EnvelopeBegin doesn't open it: each request adds the opening tag
// itself.
constexpr char EnvelopeEnd[] = "</soap:Body></soap:Envelope>";

const ApplicationSettings::ServiceSetting& GetService()
{
    return ApplicationSettings::GetInstance()->ProductionService;
}

// Content goes in unescaped because it may consist of elements, so callers have to escape text
// from the user beforehand.
QByteArray MakeElement(const QByteArray& name, const QByteArray& content)
{
    return "<" + name + ">" + content + "</" + name + ">";
}

// The values are told apart by their order alone, so adding or moving one changes the format. The
// version is packed with fixed widths: 1, 2, 34 becomes 100020034.
QByteArray DescribeInstallation()
{
    const auto& version = ApplicationSettings::nVersion;
    QStringList values;
    values << "" << QString::fromStdString(ApplicationSettings::GetInstallationId()) << ""
           << ""
           << ""
           << ""
           << "" << QString::asprintf("%01u%04u%04u", version[0], version[1], version[2])
           << QString::fromStdWString(ApplicationSettings::GetProductKeyName()) << "";
    QByteArray payload;
    for (const QString& value : values)
        payload += Service::MakeField(value);
    return payload;
}

/// What each response of this name returns.
QStringList FindReturns(const QByteArray& body, const QString& responseName)
{
    QDomDocument document;
    // Parsing a deeply nested document could exhaust the stack. When it is skipped, the document
    // stays empty, the check of the envelope fails and the list comes back empty.
    if (!Utils::IsNestedTooDeeply(body))
        document.setContent(QString::fromUtf8(body));
    const QDomElement envelope = document.documentElement();
    QStringList texts;
    // Names are compared with their prefixes as written, since the document is parsed without
    // namespace processing. An envelope with another prefix yields nothing.
    if (envelope.tagName() != "SOAP-ENV:Envelope")
        return texts;
    for (QDomElement content = envelope.firstChildElement("SOAP-ENV:Body"); !content.isNull();
         content = content.nextSiblingElement("SOAP-ENV:Body")) {
        for (QDomElement response = content.firstChildElement(responseName); !response.isNull();
             response = response.nextSiblingElement(responseName)) {
            if (const QDomElement value = response.firstChildElement("return"); !value.isNull())
                texts << value.text();
        }
    }
    return texts;
}

std::vector<ModelConversionInfo> ParseConversions(const QJsonArray& entries)
{
    std::vector<ModelConversionInfo> conversions;
    for (const QJsonValue& entry : entries) {
        if (entry.toObject().isEmpty())
            continue;
        // It comes with microseconds, which Qt doesn't read.
        const QString date = entry["date"]["date"].toString();
        // "2020-01-02 03:04:05.123456" is cut at the point and read as 03:04:05. A missing type
        // becomes 0, and a date that can't be read becomes an invalid QDateTime.
        conversions.push_back({QUrl(entry["source_filename"].toString()), entry["type"].toInt(),
                               QDateTime::fromString(date.section('.', 0, 0), "yyyy-MM-dd hh:mm:ss")});
    }
    return conversions;
}

} // namespace

ActivationServer::ActivationServer(std::chrono::milliseconds patience) : patience_(patience) {}

QString ActivationServer::GetUntrustedText()
{
    return tr("The server can't prove who it is. Nothing was sent to it.");
}

// Returns nothing after setting status_ to the reason. With a reply, status_ is left alone, and
// the caller must set it from the contents.
std::optional<ActivationServer::Reply> ActivationServer::Post(const QByteArray& body, const char* timeoutLine)
{
    QNetworkRequest request{QUrl(GetService().ServiceUrl)};
    // Checked before anything is sent, because the bodies can hold a user's password.
    if (request.url().scheme() != "https") {
        Utils::Log("ActivationServer::Post the address of the service is not one of HTTPS");
        status_ = Untrusted;
        return std::nullopt;
    }
    request.setHeader(QNetworkRequest::ContentTypeHeader, "text/xml;charset=utf-8");
    // A redirect isn't followed, so the body doesn't go on to another address.
    request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);

    QEventLoop loop;
    QList<QSslError> sslErrors;
    // A reply that is too late goes with its connection.
    const std::unique_ptr<QNetworkReply> pReply(manager_.post(request, body));
    Utils::LimitReply(*pReply);
    // The handler only collects the errors. Unless they are explicitly ignored, Qt breaks off the
    // connection.
    connect(pReply.get(), &QNetworkReply::sslErrors, &loop, [&](const auto& errors) { sslErrors = errors; });
    connect(pReply.get(), &QNetworkReply::finished, &loop, &QEventLoop::quit);
    // The loop is the timer's context, so a shot that is still pending when the reply comes early
    // is dropped with the loop.
    QTimer::singleShot(patience_, &loop, &QEventLoop::quit);
    loop.exec();

    // Asked first, since a reply with such errors finishes too and would otherwise pass for an
    // empty answer.
    if (!sslErrors.isEmpty()) {
        Utils::Log("ActivationServer::Post %s", qUtf8Printable(sslErrors.first().errorString()));
        status_ = Untrusted;
        emit SslErrors(sslErrors);
        return std::nullopt;
    }
    if (!pReply->isFinished()) {
        Utils::Log("%s", timeoutLine);
        status_ = UnknownError;
        return std::nullopt;
    }
    // A reply that failed may be closed already and can't be read then. Without an HTTP status the
    // attribute converts to 0, which counts as not OK.
    Reply reply{pReply->isOpen() ? pReply->readAll() : QByteArray(),
                pReply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt() == 200};
    // A body is handed on whatever the HTTP status, and bHttpOk leaves the judgement to the
    // reader.
    if (!reply.body.isEmpty())
        return reply;
    status_ = EmptyAnswer;
    return std::nullopt;
}

// True as soon as one of the settings differs from its default. Whether the keys can be used is
// for HasKeys to say.
bool ActivationServer::IsSetUp()
{
    static const ApplicationSettings::ServiceSetting defaults;
    return !GetService().RequestKey.isEmpty() || !GetService().ReplyKey.isEmpty() ||
           GetService().ServiceUrl != defaults.ServiceUrl;
}

bool ActivationServer::HasKeys()
{
    return Service::ReadRsaKey(GetService().RequestKey) && Service::ReadRsaKey(GetService().ReplyKey);
}

bool ActivationServer::Activate()
{
    const QByteArray request =
        Service::SealRequest(DescribeInstallation(), Service::ReadRsaKey(GetService().RequestKey));
    // An empty request means that sealing failed. The reply key is checked before sending as well,
    // since without it the answer couldn't be opened.
    if (request.isEmpty() || !Service::ReadRsaKey(GetService().ReplyKey)) {
        status_ = UnknownError;
        emit NewMessage(tr("No production service is set up: the settings name no usable keys"));
        return false;
    }
    const std::optional<Reply> reply = Post(
        EnvelopeBegin + ("\t\t\t\t<soap:Body>" + MakeElement("ftp", MakeElement("encryptedData", request))) +
            EnvelopeEnd,
        "ActivationServer::Activate: Activation server timeout reached");
    // Without a reply, the switch below reports the status that Post has set.
    if (reply)
        status_ = ReadAccount(*reply);
    switch (status_) {
    case Answered:
        return true;
    case EmptyAnswer:
        emit NewMessage(tr("Error during connection to the server"));
        break;
    case AccountRefused:
        emit NewMessage(tr("The service has refused the upload account"));
        break;
    case Untrusted:
        emit NewMessage(GetUntrustedText());
        break;
    // This includes a timeout and an answer that couldn't be used.
    default:
        emit NewMessage(tr("Server error. Contact with support center"));
    }
    return false;
}

// A return of at most 9 characters counts as a refusal. Longer ones are tried in turn, and the
// first that opens with the reply key supplies the account.
ActivationServer::Status ActivationServer::ReadAccount(const Reply& reply) const
{
    constexpr int LongestRefusal = 9;
    const Service::RsaKey key = Service::ReadRsaKey(GetService().ReplyKey);
    for (const QString& text : FindReturns(reply.body, "ns1:ftpResponse")) {
        if (text.size() <= LongestRefusal)
            return AccountRefused;
        if (std::optional<QByteArray> fields = Service::OpenReply(text.toLatin1(), key)) {
            // TakeField gets the same remaining bytes each time, so the order of these pointers
            // must match the order of the fields in the reply.
            for (std::string* pValue : {&UploadFtpHost, &UploadFtpUser, &UploadFtpPassword})
                *pValue = Service::TakeField(*fields).toStdString();
            return Answered;
        }
    }
    Utils::Log("Server response %s", reply.body.constData());
    return UnusableAnswer;
}

bool ActivationServer::RequestConversionList(const QString& email, const QString& password)
{
    const QString software = QString::fromStdWString(ApplicationSettings::GetProductKeyName());
    // Escaping keeps a character such as < in a password from being read as the start of a tag.
    const QByteArray question = MakeElement("email", email.toHtmlEscaped().toUtf8()) +
                                MakeElement("password", password.toHtmlEscaped().toUtf8()) +
                                MakeElement("software", software.toUtf8());
    const std::optional<Reply> reply =
        Post(EnvelopeBegin + ("<soap:Body>" + MakeElement("deviceConversionLogShow", question)) + EnvelopeEnd,
             "ActivationServer::RequestConversionList: Server connection timeout reached");
    if (reply)
        ReadConversions(*reply);
    return status_ == Answered;
}

// The first return is either a bare number, which is an error code, or a JSON array of
// conversions. So -1 gives WrongPassword, 0 UnknownUser and 5 UnknownError, each with an empty
// list emitted. Without any return no signal is sent.
void ActivationServer::ReadConversions(const Reply& reply)
{
    const QStringList texts = FindReturns(reply.body, "ns1:deviceConversionLogShowResponse");
    if (texts.isEmpty()) {
        Utils::Log("Server response %s", reply.body.constData());
        status_ = UnusableAnswer;
        return;
    }
    bool bError = false;
    const int nError = texts.first().toInt(&bError);
    if (bError) {
        status_ = nError == -1 ? WrongPassword : nError == 0 ? UnknownUser : UnknownError;
        emit ReceivedConversions({});
        return;
    }
    const QJsonDocument answer = QJsonDocument::fromJson(texts.first().toUtf8());
    // An array that came with another HTTP status is still emitted, but the request counts as
    // failed. Text that isn't an array gives an empty list.
    status_ = reply.bHttpOk && answer.isArray() ? Answered : UnusableAnswer;
    emit ReceivedConversions(ParseConversions(answer.array()));
}

} // namespace Kiru::Components
