/*
 * Fetches an image in the background and leaves the outcome in two flags. Download clears them,
 * and replyReceived sets them when the reply ends, be it whole, failed or cut off by LimitReply;
 * IsLoaded means something once IsDone is true.
 */
#include "kiru/utils/network/imagedownloader.h"

#include "kiru/utils/log.h"
#include "kiru/utils/network/replylimit.h"

#include <QImage>
#include <QNetworkReply>
#include <QSslError>

namespace Kiru::Utils
{

ImageDownloader::ImageDownloader(QImage* pImage) : pImage_(pImage)
{
    connect(&manager_, &QNetworkAccessManager::finished, this, &ImageDownloader::replyReceived);
    connect(&manager_, &QNetworkAccessManager::sslErrors, this, &ImageDownloader::sslErrors);
}

void ImageDownloader::Download(const QUrl& url)
{
    bLoaded_ = bDone_ = false;
    LimitReply(*manager_.get(QNetworkRequest(url)));
}

void ImageDownloader::replyReceived(QNetworkReply* pReply)
{
    // Without an image to fill, or after an error, the body isn't even read.
    bLoaded_ =
        pImage_ && pReply->error() == QNetworkReply::NoError && pImage_->loadFromData(pReply->readAll());
    bDone_ = true;
    pReply->deleteLater();
}

void ImageDownloader::sslErrors(QNetworkReply*, const QList<QSslError>& errors)
{
    QString text = "Image download errors: ";
    for (const QSslError& error : errors)
        text += '\n' + error.errorString();
    Log("%s", text.toUtf8().constData());
    // The download counts as failed from here on; replyReceived still follows and comes to the
    // same result.
    bLoaded_ = false;
    bDone_ = true;
}

} // namespace Kiru::Utils
