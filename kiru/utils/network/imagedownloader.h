#pragma once

#include <QList>
#include <QNetworkAccessManager>
#include <QObject>

class QImage;
class QNetworkReply;
class QSslError;
class QUrl;

namespace Kiru::Utils
{

/// Loads an image from the network. The answer has arrived once it is done.
class ImageDownloader : public QObject
{
    Q_OBJECT

public:
    /// The image has to live as long as the download.
    explicit ImageDownloader(QImage* pImage);

    void Download(const QUrl& url);
    bool IsDone() const { return bDone_; }
    bool IsLoaded() const { return bLoaded_; }

private slots:
    void replyReceived(QNetworkReply* pReply);
    void sslErrors(QNetworkReply* pReply, const QList<QSslError>& errors);

private:
    QNetworkAccessManager manager_;
    QImage* pImage_;
    bool bLoaded_ = false;
    bool bDone_ = false;
};

} // namespace Kiru::Utils
