#include "velmora_updater/updater.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/installerfile.h"
#include "kiru/utils/log.h"
#include "kiru/utils/network/replylimit.h"
#include "kiru/utils/ownerlock.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "platform/system.h"
#include "velmora_updater/quenmarupdwindow.h"

#include <QLabel>
#include <QNetworkReply>

namespace Kiru::Update
{

namespace
{

/// Bytes don't fit the numbers of a progress bar.
constexpr int ProgressSteps = 1000;

bool IsWhole(const QNetworkReply& reply)
{
    return reply.error() == QNetworkReply::NoError &&
           reply.attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt() == 200;
}

} // namespace

Updater::Updater(QuenmarUpdWindow& window, const QString& editorName)
    : window_(window), editorName_(editorName), onlyOne_(QString::fromStdWString(GetUpdaterLockPath()))
{
    manager_.setRedirectPolicy(QNetworkRequest::NoLessSafeRedirectPolicy);
    manager_.setTransferTimeout();
    manager_.setAutoDeleteReplies(true);
    connect(&manager_, &QNetworkAccessManager::sslErrors, this, [this] { bUntrusted_ = true; });
}

Updater::~Updater()
{
    // A download that ends now has nobody to report to.
    for (QNetworkReply* pReply : manager_.findChildren<QNetworkReply*>())
        pReply->disconnect(this);
}

QNetworkReply* Updater::Get(const QString& name)
{
    QString folder = ApplicationSettings::GetInstance()->ProductionService.UpdateUrl;
    if (!folder.endsWith('/'))
        folder += '/';
    const QUrl url(folder + name);
    if (url.scheme() == "https")
        return manager_.get(QNetworkRequest(url));
    bUntrusted_ = true;
    Fail({}, "The address of the updates is not one of HTTPS");
    return nullptr;
}

void Updater::Announce(const QString& text)
{
    window_.SetStatusText(text);
    window_.ShowTrayMessage(text);
}

void Updater::Fail(const QString& text, const char* logLine)
{
    Utils::Log("%s", logLine);
    pInstaller_.reset();
    onlyOne_.unlock();
    window_.state = QuenmarUpdWindow::Waiting;
    Announce(bUntrusted_ ? QLabel::tr("The update server can't prove who it is") : text);
}

void Updater::CheckForUpdate()
{
    if (QNetworkReply* pReply = Get("version.txt")) {
        Utils::LimitReply(*pReply);
        connect(pReply, &QNetworkReply::finished, this, [this, pReply] { GetFileVersionFinished(*pReply); });
    }
}

void Updater::GetFileVersionFinished(QNetworkReply& reply)
{
    if (!IsWhole(reply)) {
        Fail(QLabel::tr("The update server can't be reached"), "Error while reading the version file");
        return;
    }
    const QStringList lines = QString::fromUtf8(reply.readAll()).split('\n');
    const QStringList numbers = lines.first().split('.');
    for (size_t i = 0; i < version_.size(); ++i)
        version_[i] = numbers.value(static_cast<int>(i)).toUInt();
    nInstallerSize_ = lines.value(1).toUInt();
    if (version_ == decltype(version_){} || nInstallerSize_ == 0) {
        Fail(QLabel::tr("The update server names no installer"),
             "The version file has no version or no size");
        return;
    }
    window_.SetProgressRange(0, ProgressSteps);
    window_.state = QuenmarUpdWindow::DownloadPending;
}

void Updater::StartDownload()
{
    Utils::MakePath(GetUpgradeFolder());
    if (!Utils::TakeLock(onlyOne_) && onlyOne_.error() == QLockFile::LockFailedError) {
        window_.state = QuenmarUpdWindow::ClosingPending;
        return;
    }
    Utils::RemoveFile(GetUpgradeFolder() + L"Velmorainstall.full");
    DownloadNewerVersion();
}

void Updater::DownloadNewerVersion()
{
    pInstaller_ = std::make_unique<Utils::ReplacingFile>(GetInstallerPath());
    if (!pInstaller_->isOpen()) {
        Fail(QLabel::tr("The new version can't be saved"), "Can not write file");
        return;
    }
    Announce(QLabel::tr("Downloading new version..."));
    QString name = "/Velmora_Install%1_%2_%3_%4_x64.exe";
    for (const uint32_t nNumber : version_)
        name = name.arg(nNumber);
    if (QNetworkReply* pReply = Get(name)) {
        connect(pReply, &QNetworkReply::readyRead, this, [this, pReply] { readyRead(*pReply); });
        connect(pReply, &QNetworkReply::finished, this, [this, pReply] { downloadFinished(*pReply); });
    }
}

void Updater::readyRead(QNetworkReply& reply)
{
    if (!pInstaller_)
        return;
    const QByteArray piece = reply.readAll();
    if (pInstaller_->write(piece) != piece.size() || pInstaller_->pos() > nInstallerSize_) {
        reply.abort();
        return;
    }
    window_.SetProgressValue(static_cast<int>(ProgressSteps * pInstaller_->pos() / nInstallerSize_));
}

void Updater::downloadFinished(QNetworkReply& reply)
{
    const bool bWritten = pInstaller_->error() == QFileDevice::NoError;
    if (bWritten && (!IsWhole(reply) || pInstaller_->pos() != nInstallerSize_)) {
        Fail(QLabel::tr("The download has failed"), "Eror while downloading file");
    } else if (!pInstaller_->Commit()) {
        Fail(QLabel::tr("The new version can't be saved"), "Can not write file");
    } else {
        pInstaller_.reset();
        Announce(QLabel::tr("New version downloaded!"));
        window_.state = QuenmarUpdWindow::InstallPending;
    }
}

void Updater::InstallWhenMainProgramClosed()
{
    if (Platform::IsProgramRunning(editorName_)) {
        window_.SetStatusText(QLabel::tr("Waiting for end of Taveth work"));
        return;
    }
    Announce(QLabel::tr("Installing new version..."));
    if (Platform::OpenProgram(QString::fromStdWString(GetInstallerPath())))
        window_.state = QuenmarUpdWindow::ClosingPending;
    else
        Fail(QLabel::tr("The installer doesn't start"), "Can not start the installer");
}

} // namespace Kiru::Update
