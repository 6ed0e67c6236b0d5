#pragma once

#include "brvupload/uploader.h"
#include "kiru/service/traydialog.h"

#include <QDateTime>
#include <QDeadlineTimer>

class QListWidget;

namespace Kiru::Upload
{

/// The list of what the uploader has done. It comes while a file is sent, and when it is asked for.
class UploadWindow : public Service::TrayDialog
{
    Q_OBJECT

public:
    /// Fetches the FTP account as soon as events run, and begins to send when it has one. Without one it asks
    /// again after the pause, and at once when the settings name another service. One that has failed for
    /// about as long is fetched anew.
    explicit UploadWindow(std::chrono::milliseconds pause = std::chrono::minutes(1));

    void NewMessageSlot(const QString& message);

private:
    void NewTrayMessageSlot(const QString& message);
    void HideSlot();
    void KeepUploading();
    bool IsServiceNew();
    void AskForAccount();
    void TellWhyFilesWait();

    std::chrono::milliseconds pause_;
    QDeadlineTimer askAgain_{0};
    QDateTime settingsTime_;
    /// Why there is no account.
    QString reason_;
    bool bTold_ = false;
    QListWidget* pMessages_;
    UploadFolder folder_;
    Uploader uploader_;
};

} // namespace Kiru::Upload
