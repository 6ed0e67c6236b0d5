#pragma once

#include "kiru/service/traydialog.h"
#include "kiru/settings/applicationsettings.h"
#include "velmora_updater/updater.h"

#include <chrono>

class QLabel;
class QProgressBar;

namespace Kiru::Update
{

/// How far the update has come. It takes turns with its icon in the tray.
class QuenmarUpdWindow : public Service::TrayDialog
{
    Q_OBJECT

public:
    /// What the next tick of the timer does.
    enum State : int32_t {
        Waiting = 0,
        DownloadPending = 1,
        InstallPending = 2,
        ClosingPending = 3,
        CheckPending = 4
    };

    /// The installer starts when no program of this name runs any more.
    explicit QuenmarUpdWindow(std::chrono::milliseconds tick = std::chrono::seconds(5),
                              const std::wstring& editorName = ApplicationSettings::GetProductName());

    void SetStatusText(const QString& text);
    /// Without a tray the window comes instead.
    void ShowTrayMessage(const QString& text);
    void SetProgressRange(int nMinimum, int nMaximum);
    void SetProgressValue(int nValue);

    State state = CheckPending;

private:
    void ShowActionTriggered() override;
    void clickedSlot() override;
    void timerTimeoutSlot();

    QLabel* pStatus_;
    QProgressBar* pProgress_;
    Updater updater_;
};

} // namespace Kiru::Update
