/*
 * Fetches a small text file over the network, takes a version from its first line and compares it
 * with the built-in one. One call sets off a chain: an answer that isn't newer schedules the next
 * request, and every other outcome ends the chain. A newer version starts a separate program and
 * opens a message.
 */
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

Updater::Updater(const QUrl& versionFile, std::chrono::milliseconds interval, QWidget* pWindow)
    : versionFile_(versionFile), interval_(interval), pWindow_(pWindow)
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
    // This runs inside a signal of the reply, which must not be destroyed under it. It stays
    // readable until the event loop deletes it.
    pReply->deleteLater();
    if (pReply->error() != QNetworkReply::NoError)
        return;

    // An empty answer gives an empty line, which parses as zeros and so counts as not newer.
    const QString line = QString::fromUtf8(pReply->readAll()).section('\n', 0, 0);
    if (ParseVersion(line) <= Version) {
        // The pause begins when an answer has come, so slow answers don't pile up requests.
        QTimer::singleShot(interval_, this, &Updater::IsNeverVersionOnServer);
        return;
    }

    const bool bStarted = Platform::OpenProgram(Platform::GetCompanionPath("velmora_updater"));
    // It comes at any time, so nothing waits for its end: neither a job nor the end of the program.
    auto* pBox = new QMessageBox(bStarted ? QMessageBox::Information : QMessageBox::Warning, "New version",
                                 "Downloading: " + line, QMessageBox::Ok, pWindow_);
    if (bStarted) {
        pBox->setInformativeText(tr("It will be installed when you have closed Velmora."));
    } else {
        Log("Updater::GetFileVersionFinished the updater doesn't start");
        pBox->setText(tr("There is a newer version, %1, but the program that installs it doesn't start.")
                          .arg(line.trimmed()));
    }
    pBox->setAttribute(Qt::WA_DeleteOnClose);
    pBox->setAttribute(Qt::WA_QuitOnClose, false);
    // The line comes from the network, so any tags in it are shown as letters.
    pBox->setTextFormat(Qt::PlainText);
    pBox->open();
}

void Updater::onSslErrors(QNetworkReply* pReply, const QList<QSslError>&)
{
    // An aborted reply still finishes, with an error, so GetFileVersionFinished frees it and the
    // checking ends.
    pReply->abort();
}

} // namespace Kiru::Utils
