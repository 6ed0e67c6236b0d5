/*
 * Keeps the uploader thread supplied with an account and shows what it reports. A timer calls
 * KeepUploading() about once a second: it notices a changed service, asks for an account when the
 * thread has ended, and tells once why files wait. The uploader's signals fill the list, raise
 * balloons, and show or hide the window.
 */
#include "brvupload/uploadwindow.h"

#include "kiru/service/activationserver.h"
#include "kiru/service/ownauthority.h"
#include "kiru/settings/applicationsettings.h"

#include <QFileInfo>
#include <QListWidget>
#include <QTime>
#include <QTimer>
#include <QVBoxLayout>

namespace Kiru::Upload
{

// Half the pause is the longest wait of the uploader. With one minute its waits are 0.5, 1, 2, 4,
// 8, 16 and 30 seconds, so it gives up after about a minute of failures.
UploadWindow::UploadWindow(std::chrono::milliseconds pause)
    : TrayDialog({450, 250}, {-400, -300}), pause_(pause), pMessages_(new QListWidget(this)),
      uploader_(std::chrono::seconds(30), pause / 2)
{
    setWindowTitle("Velmora " + tr("upload"));
    pMessages_->setWordWrap(true);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pMessages_, 1000);
    AddHideButton(pLayout);

    connect(&uploader_, &Uploader::NewMessage, this, &UploadWindow::NewMessageSlot);
    connect(&uploader_, &Uploader::NewTrayMessage, this, &UploadWindow::NewTrayMessageSlot);
    connect(&uploader_, &Uploader::ShowWindow, this, &QWidget::show);
    connect(&uploader_, &Uploader::HideWindow, this, &UploadWindow::HideSlot);

    // Within the program's event loop, so that Exit is heard while the service is silent.
    QTimer::singleShot(0, this, &UploadWindow::KeepUploading);
}

void UploadWindow::KeepUploading()
{
    if (IsServiceNew()) {
        // Stop() also makes HasAccount() false, so the account of the former service isn't used
        // again when the new one is silent. wait() blocks the window until the thread has ended.
        uploader_.Stop();
        uploader_.wait();
        askAgain_.setRemainingTime(0);
    }
    if (!uploader_.isRunning() && askAgain_.hasExpired())
        AskForAccount();
    if (!uploader_.isRunning() && !bTold_ && !folder_.ListWaitingFiles().empty())
        TellWhyFilesWait();
    // Set anew only at the end, so that a slow request for an account doesn't let calls pile up.
    QTimer::singleShot(1000, this, &UploadWindow::KeepUploading);
}

bool UploadWindow::IsServiceNew()
{
    const QDateTime time = QFileInfo(ApplicationSettings::GetSettingsFilePath()).lastModified();
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    const auto before = pSettings->ProductionService;
    // When loading fails, settingsTime_ stays as it was, and the next call tries again.
    if (time == settingsTime_ || !pSettings->Load())
        return false;
    settingsTime_ = time;
    if (pSettings->ProductionService == before)
        return false;
    Service::TrustOwnAuthority();
    return true;
}

void UploadWindow::AskForAccount()
{
    QString reason;
    Components::ActivationServer server;
    // The lambda refers to the local reason. The connection ends with the server, which is
    // declared later and so destroyed first.
    connect(&server, &Components::ActivationServer::NewMessage, this,
            [&](const QString& message) { reason = message; });
    if (!server.IsSetUp())
        reason = tr("No production service is set up. Exported files stay in the folder \"upload\".");
    // A service that is silent now has no say about the account that it gave before.
    else if (server.Activate() || uploader_.HasAccount())
        uploader_.Restart();
    // A reason that stays the same is listed once, not after every pause.
    if (!reason.isEmpty() && reason != reason_)
        NewMessageSlot(reason);
    // Without a reason there is nothing to tell. A new reason has yet to be told, and an old one
    // keeps its state.
    bTold_ = reason.isEmpty() || (bTold_ && reason == reason_);
    reason_ = reason;
    askAgain_.setRemainingTime(pause_);
}

void UploadWindow::TellWhyFilesWait()
{
    bTold_ = true;
    QString text = reason_;
    if (Components::ActivationServer::IsSetUp()) {
        const QString consequence = tr("Exported files wait in the upload folder");
        NewMessageSlot(consequence);
        text += '\n' + consequence;
    }
    HasTray() ? NewTrayMessageSlot(text) : show();
}

void UploadWindow::NewMessageSlot(const QString& message)
{
    // Leaves 30 entries before the new one is added, so the list holds 31 at most.
    while (pMessages_->count() > 30)
        delete pMessages_->takeItem(0);
    pMessages_->addItem(QTime::currentTime().toString("HH:mm:ss ") + message);
    pMessages_->setCurrentRow(pMessages_->count() - 1);
}

void UploadWindow::NewTrayMessageSlot(const QString& message)
{
    ShowBalloon(tr("%1 upload").arg(QString::fromStdWString(ApplicationSettings::GetProductName())), message);
}

void UploadWindow::HideSlot()
{
    // Without a tray, nobody could come back for the reason why a file is still here.
    if (HasTray() || folder_.ListWaitingFiles().empty())
        hide();
}

} // namespace Kiru::Upload
