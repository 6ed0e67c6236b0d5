#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QNetworkReply>
#include <QObject>

#include <map>
#include <memory>

namespace Kiru::Utils
{

class ReplacingFile;

/// Handles the answers of the laboratory's web service. The caller sends the requests and hands the replies
/// over; after LogInSuccess and UserInfoAvailable it takes from here what it keeps.
class APIUtils : public QObject
{
    Q_OBJECT

public:
    enum RequestKind { ServiceCheck, LogIn, ModelList, ModelFile, UserInformation };

    APIUtils();
    ~APIUtils() override;

    /// Takes charge of the reply of a request just sent. A model file appears under its name once it is
    /// whole.
    void Follow(QNetworkReply* pReply, RequestKind kind, const QString& modelFileName = {});

    const QString& GetToken() const { return sToken_; }
    const QString& GetUserId() const { return sUserId_; }
    const QJsonObject& GetUserInformation() const { return userInformation_; }
    const QJsonArray& GetModelList() const { return modelList_; }

signals:
    void LogInSuccess();
    void LogInFailure(const QString& message);
    void ModelListAvaiable();
    void ModelFileAvaiable(const QString& fileName);
    void ServiceAvailable();
    void ServiceUnavailable();
    void UserInfoAvailable();
    void UserInfoUnavailable();
    void SetProgress(qlonglong nPercent);
    void SetProgressRange(qlonglong nPercent, qlonglong nMaximum);
    /// A download has ended, with or without a file.
    void Finish();

private slots:
    void ReportedProgress(qlonglong nReceived, qlonglong nTotal);
    void ReplyFinished(QNetworkReply* pReply);
    void ErrorReply(QNetworkReply::NetworkError code);
    void SslErrorReply(const QList<QSslError>& errors);
    void ReplyReadyRead();

private:
    struct Request {
        RequestKind kind;
        std::unique_ptr<ReplacingFile> pModelFile;
    };

    void FinishModelFile(QNetworkReply* pReply, ReplacingFile& file);

    std::map<QNetworkReply*, Request> requests_;
    bool bRangeSent_ = false;
    QString sToken_;
    QString sUserId_;
    QJsonObject userInformation_;
    QJsonArray modelList_;
};

} // namespace Kiru::Utils
