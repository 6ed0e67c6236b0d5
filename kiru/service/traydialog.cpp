#include "kiru/service/traydialog.h"

#include <QApplication>
#include <QCloseEvent>
#include <QMenu>
#include <QPushButton>
#include <QScreen>
#include <QVBoxLayout>

namespace Kiru::Service
{

TrayDialog::TrayDialog(const QSize& size, const QPoint& offset)
    : trayIcon_(QIcon(":/resources/tray.png")), offset_(offset)
{
    setWindowModality(Qt::WindowModal);
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    setWindowIcon(trayIcon_.icon());
    // It comes by itself, while somebody types elsewhere.
    setAttribute(Qt::WA_ShowWithoutActivating);
    setFixedSize(size);

    auto* pMenu = new QMenu(this);
    pMenu->addAction(tr("Show"), this, &TrayDialog::ShowActionTriggered);
    pMenu->addAction(tr("Exit"), this, &TrayDialog::ExitActionTriggered);
    trayIcon_.setContextMenu(pMenu);
    // Later: the icon may go when the window comes, and after its signals Qt still works on it.
    connect(&trayIcon_, &QSystemTrayIcon::messageClicked, this, &TrayDialog::ShowActionTriggered,
            Qt::QueuedConnection);
    connect(&trayIcon_, &QSystemTrayIcon::activated, this, &TrayDialog::activatedSlot);
    trayIcon_.show();
}

void TrayDialog::showEvent(QShowEvent* pEvent)
{
    // Only now has the tray given the icon its place, and not every tray tells it.
    const QRect icon = trayIcon_.geometry();
    const QScreen* pScreen = icon.isValid() ? QGuiApplication::screenAt(icon.center()) : nullptr;
    if (pScreen && !testAttribute(Qt::WA_Moved)) {
        const QRect room = pScreen->availableGeometry();
        const QPoint corner = icon.bottomRight() + offset_;
        move(std::max(std::min(corner.x(), room.right() - width()), room.left()),
             std::max(std::min(corner.y(), room.bottom() - height()), room.top()));
    }
    QDialog::showEvent(pEvent);
}

void TrayDialog::AddHideButton(QVBoxLayout* pLayout)
{
    auto* pButton = new QPushButton(tr("Hide"), this);
    pButton->setToolTip(tr("The work goes on"));
    pButton->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
    connect(pButton, &QPushButton::clicked, this, &TrayDialog::clickedSlot);
    pLayout->addWidget(pButton, 0, Qt::AlignCenter);
}

void TrayDialog::ShowBalloon(const QString& title, const QString& text)
{
    trayIcon_.showMessage(title, text, QSystemTrayIcon::Information, 10000);
}

void TrayDialog::reject()
{
    HasTray() ? clickedSlot() : ExitActionTriggered();
}

void TrayDialog::closeEvent(QCloseEvent* pEvent)
{
    pEvent->ignore();
    reject();
}

void TrayDialog::ShowActionTriggered()
{
    // It may be open behind the editor.
    showNormal();
    raise();
    activateWindow();
}

void TrayDialog::ExitActionTriggered()
{
    hide();
    QApplication::quit();
}

void TrayDialog::activatedSlot(QSystemTrayIcon::ActivationReason reason)
{
    if (reason == QSystemTrayIcon::DoubleClick)
        QMetaObject::invokeMethod(this, &TrayDialog::ShowActionTriggered, Qt::QueuedConnection);
}

} // namespace Kiru::Service
