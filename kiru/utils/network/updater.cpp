#include "kiru/utils/network/updater.h"

#include "kiru/utils/log.h"
#include "kiru/utils/network/replylimit.h"
#include "kiru/utils/version.h"
#include "platform/system.h"

#include <QMessageBox>
#include <QNetworkReply>
#include <QTimer>

#include <algorithm>

namespace Kiru::Utils
{

namespace
{

using VersionNumbers = std::remove_const_t<decltype(Version)>;

/// What is missing or not a number counts as 0.
VersionNumbers ParseVersion(const QString& line)
{
    VersionNumbers version{};
    const QStringList parts = line.split('.');
    for (int i = 0; i < std::min<int>(parts.size(), version.size()); ++i)
        version[i] = parts[i].toUInt();
    return version;
}

} // namespace

Updater::Updater(const QUrl& versionFile, std::chrono::milliseconds interval)
    : versionFile_(versionFile), interval_(interval)
{
    connect(&manager_, &QNetworkAccessManager::sslErrors, this, &Updater::onSslErrors);
}

void Updater::IsNeverVersionOnServer()
{
    QNetworkReply* pReply = manager_.get(QNetworkRequest(versionFile_));
    LimitReply(*pReply);
    connect(pReply, &QNetworkReply::finished, this, [this, pReply] { GetFileVersionFinished(pReply); });
}

void Updater::GetFileVersionFinished(QNetworkReply* pReply)
{
    pReply->deleteLater();
    if (pReply->error() != QNetworkReply::NoError)
        return;

    const QString line = QString::fromUtf8(pReply->readAll()).section('\n', 0, 0);
    if (ParseVersion(line) <= Version) {
        QTimer::singleShot(interval_, this, &Updater::IsNeverVersionOnServer);
        return;
    }

    if (!Platform::OpenProgram(Platform::GetCompanionPath("velmora_updater")))
        Log("Updater::GetFileVersionFinished the updater doesn't start");
    QMessageBox box(QMessageBox::Information, "New version", "Downloading: " + line, QMessageBox::Ok);
    box.setTextFormat(Qt::PlainText);
    box.exec();
}

void Updater::onSslErrors(QNetworkReply* pReply, const QList<QSslError>&)
{
    pReply->abort();
}

} // namespace Kiru::Utils
