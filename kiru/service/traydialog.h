#pragma once

#include <QDialog>
#include <QSystemTrayIcon>

class QVBoxLayout;

namespace Kiru::Service
{

/// The one small window of a companion program, with its icon in the tray. Closing it only hides it; on a
/// desktop without a tray, where nothing would bring it back, closing ends the program.
class TrayDialog : public QDialog
{
    Q_OBJECT

public:
    static bool HasTray() { return QSystemTrayIcon::isSystemTrayAvailable(); }
    /// Escape is the same as closing.
    void reject() override;

protected:
    /// The offset leads from the icon's lower right corner to the window's upper left one.
    TrayDialog(const QSize& size, const QPoint& offset);

    /// Below what the layout holds.
    void AddHideButton(QVBoxLayout* pLayout);
    void ShowBalloon(const QString& title, const QString& text);
    void showEvent(QShowEvent* pEvent) override;
    void closeEvent(QCloseEvent* pEvent) override;

    virtual void ShowActionTriggered();
    virtual void clickedSlot() { hide(); }
    void ExitActionTriggered();

    QSystemTrayIcon trayIcon_;

private:
    void activatedSlot(QSystemTrayIcon::ActivationReason reason);

    QPoint offset_;
};

} // namespace Kiru::Service
