#include "velmora_updater/quenmarupdwindow.h"

#include <QLabel>
#include <QProgressBar>
#include <QTimer>
#include <QVBoxLayout>

namespace Kiru::Update
{

QuenmarUpdWindow::QuenmarUpdWindow(std::chrono::milliseconds tick, const std::wstring& editorName)
    : TrayDialog({350, 100}, {-300, -170}), pStatus_(new QLabel(tr("Checking for update..."), this)),
      pProgress_(new QProgressBar(this)), updater_(*this, QString::fromStdWString(editorName))
{
    setWindowTitle(tr("Velmora updater"));
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pStatus_, 132);
    pLayout->addWidget(pProgress_, 132);
    AddHideButton(pLayout);

    auto* pTimer = new QTimer(this);
    connect(pTimer, &QTimer::timeout, this, &QuenmarUpdWindow::timerTimeoutSlot);
    pTimer->start(tick);
}

void QuenmarUpdWindow::SetStatusText(const QString& text)
{
    pStatus_->setText(text);
}

void QuenmarUpdWindow::ShowTrayMessage(const QString& text)
{
    HasTray() ? ShowBalloon(tr("Velmora update"), text) : show();
}

void QuenmarUpdWindow::SetProgressRange(int nMinimum, int nMaximum)
{
    pProgress_->setRange(nMinimum, nMaximum);
}

void QuenmarUpdWindow::SetProgressValue(int nValue)
{
    pProgress_->setValue(nValue);
}

void QuenmarUpdWindow::ShowActionTriggered()
{
    TrayDialog::ShowActionTriggered();
    trayIcon_.hide();
}

void QuenmarUpdWindow::clickedSlot()
{
    trayIcon_.show();
    hide();
}

void QuenmarUpdWindow::timerTimeoutSlot()
{
    switch (state) {
    case CheckPending:
        state = Waiting;
        updater_.CheckForUpdate();
        break;
    case DownloadPending:
        state = Waiting;
        updater_.StartDownload();
        break;
    case InstallPending:
        updater_.InstallWhenMainProgramClosed();
        break;
    case ClosingPending:
        ExitActionTriggered();
        break;
    case Waiting:
        break;
    }
}

} // namespace Kiru::Update
