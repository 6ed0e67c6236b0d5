#pragma once

#include <QLockFile>
#include <QNetworkAccessManager>
#include <QUrl>

#include <array>
#include <memory>

namespace Kiru::Utils
{
class ReplacingFile;
}

namespace Kiru::Update
{

class QuenmarUpdWindow;

/// Fetches the installer that the update server names and starts it when the editor has ended. Whether it is
/// a newer one, the editor has found out before. The window's timer takes it from step to step; after a
/// failure, which stands in the status line, there is no next step.
class Updater : public QObject
{
    Q_OBJECT

public:
    Updater(QuenmarUpdWindow& window, const QString& editorName);
    ~Updater() override;

    void CheckForUpdate();
    void StartDownload();
    void InstallWhenMainProgramClosed();

private:
    /// Null for an address that isn't one of HTTPS.
    QNetworkReply* Get(const QString& name);
    void GetFileVersionFinished(QNetworkReply& reply);
    void DownloadNewerVersion();
    void readyRead(QNetworkReply& reply);
    void downloadFinished(QNetworkReply& reply);
    void Announce(const QString& text);
    void Fail(const QString& text, const char* logLine);

    QuenmarUpdWindow& window_;
    QString editorName_;
    std::array<uint32_t, 4> version_{};
    qint64 nInstallerSize_ = 0;
    std::unique_ptr<Utils::ReplacingFile> pInstaller_;
    /// Every open editor starts an updater. One of them does the work, or several installers would run at
    /// once.
    QLockFile onlyOne_;
    bool bUntrusted_ = false;
    QNetworkAccessManager manager_;
};

} // namespace Kiru::Update
