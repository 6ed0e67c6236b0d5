/*
 * Follows network replies to their end and turns them into signals. Follow records each reply in
 * requests_ with its kind; ReplyFinished takes the entry out and reads the body according to that
 * kind. Model files go another way: ReplyReadyRead writes them piece by piece to a ReplacingFile,
 * and FinishModelFile commits it when the download is whole. What the other answers bring is
 * stored before the signal goes out, so a receiver can fetch it with the getters.
 */
#include "kiru/utils/network/apiutils.h"

#include "kiru/utils/log.h"
#include "kiru/utils/network/replylimit.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/trace.h"

#include <QJsonDocument>
#include <QSslError>

namespace Kiru::Utils
{

// Defined here because the unique_ptr in requests_ needs the complete ReplacingFile to delete it,
// and the header just declares that class.
APIUtils::APIUtils() = default;
APIUtils::~APIUtils() = default;

void APIUtils::Follow(QNetworkReply* pReply, RequestKind kind, const QString& modelFileName)
{
    Request& request = requests_[pReply];
    request.kind = kind;
    connect(pReply, &QNetworkReply::finished, this, [this, pReply] { ReplyFinished(pReply); });
    connect(pReply, &QNetworkReply::errorOccurred, this, &APIUtils::ErrorReply);
    connect(pReply, &QNetworkReply::sslErrors, this, &APIUtils::SslErrorReply);
    if (kind != ModelFile) {
        LimitReply(*pReply);
        return;
    }

    bRangeSent_ = false;
    connect(pReply, &QNetworkReply::readyRead, this, &APIUtils::ReplyReadyRead);
    connect(pReply, &QNetworkReply::downloadProgress, this, &APIUtils::ReportedProgress);
    request.pModelFile = std::make_unique<ReplacingFile>(modelFileName);
    // The abort can bring ReplyFinished at once, which erases the entry: request must not be used
    // after it.
    if (!request.pModelFile->isOpen())
        pReply->abort();
}

void APIUtils::ReplyFinished(QNetworkReply* pReply)
{
    const auto found = requests_.find(pReply);
    if (found == requests_.end())
        return;
    // Taken out before the signals below, so a receiver may call Follow for a new request
    // meanwhile.
    const Request request = std::move(found->second);
    requests_.erase(found);
    pReply->deleteLater();
    if (request.kind == ModelFile) {
        FinishModelFile(pReply, *request.pModelFile);
        return;
    }

    // The service explains a refusal in the body, so an HTTP error is read like an answer.
    const QJsonDocument document = QJsonDocument::fromJson(pReply->readAll());
    // A body that is no JSON object, or none at all, gives an empty object here.
    const QJsonObject object = document.object();
    switch (request.kind) {
    case ServiceCheck:
        if (object.isEmpty())
            emit ServiceUnavailable();
        else if (!object.contains("token"))
            emit ServiceAvailable();
        break;
    case LogIn:
        if (object.contains("token")) {
            sToken_ = object["token"].toString();
            emit LogInSuccess();
        } else if (!object.isEmpty()) {
            emit LogInFailure(object["message"].toString());
        }
        break;
    case ModelList:
        modelList_ = document.array();
        emit ModelListAvaiable();
        break;
    case UserInformation:
        userInformation_ = object;
        if (object.isEmpty()) {
            emit UserInfoUnavailable();
        } else {
            // By way of an integer: written as a double, an id of 12345678 would become
            // 1.23457e+07.
            sUserId_ = QString::number(object["id"].toVariant().toLongLong());
            emit UserInfoAvailable();
        }
        break;
    case ModelFile:
        break;
    }
}

void APIUtils::FinishModelFile(QNetworkReply* pReply, ReplacingFile& file)
{
    if (pReply->error() == QNetworkReply::NoError) {
        file.write(pReply->readAll());
        // A connection that breaks off at the wrong moment counts as a good end for Qt.
        const QVariant length = pReply->header(QNetworkRequest::ContentLengthHeader);
        // Qt unpacks such a body, while the length in the header is that of the packed bytes, so
        // the two can't be compared.
        const bool bPacked = pReply->hasRawHeader("Content-Encoding");
        if (length.isValid() && !bPacked && file.pos() != length.toLongLong())
            Log("APIUtils::FinishModelFile %lld bytes of %lld", file.pos(), length.toLongLong());
        else if (file.Commit())
            emit ModelFileAvaiable(file.fileName());
    } else {
        Log("APIUtils::FinishModelFile %s", pReply->errorString().toUtf8().constData());
    }
    emit Finish();
}

// Connected for model files alone, so pModelFile is set in the entry it finds.
void APIUtils::ReplyReadyRead()
{
    auto* pReply = qobject_cast<QNetworkReply*>(sender());
    const auto found = requests_.find(pReply);
    if (found != requests_.end())
        found->second.pModelFile->write(pReply->readAll());
}

void APIUtils::ReportedProgress(qlonglong nReceived, qlonglong nTotal)
{
    if (nTotal <= 0) // the server didn't say how much will come
        return;
    // 300 of 1200 bytes give 25; the first such value also goes out as the start of the range.
    const qlonglong nPercent = nReceived * 100 / nTotal;
    if (!bRangeSent_)
        emit SetProgressRange(nPercent, 100);
    bRangeSent_ = true;
    emit SetProgress(nPercent);
}

void APIUtils::ErrorReply(QNetworkReply::NetworkError code)
{
    qCDebug(Trace) << "Error code = " << code;
}

// ignoreSslErrors isn't called, so the connection fails and the reply ends with an error in
// ReplyFinished.
void APIUtils::SslErrorReply(const QList<QSslError>& errors)
{
    qCDebug(Trace) << errors;
}

} // namespace Kiru::Utils
