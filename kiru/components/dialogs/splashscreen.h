#pragma once

#include <QSplashScreen>

namespace Kiru::Components
{

class ActivationServer;

/// The picture of the start. A click doesn't hide it, unless that was allowed.
class SplashScreen : public QSplashScreen
{
    Q_OBJECT

public:
    explicit SplashScreen(const QPixmap& pixmap, Qt::WindowFlags flags = {});

    void ShowMessage(const QString& message);
    void SetClosable(bool bClosable) { bClosable_ = bClosable; }
    /// Fetches the FTP account. When that fails, the reason stands here until the user clicks it away.
    bool Activate(ActivationServer& server);

signals:
    void SplashClosed();

protected:
    void mousePressEvent(QMouseEvent* pEvent) override;
    void drawContents(QPainter* pPainter) override;

private:
    bool bClosable_ = false;
};

} // namespace Kiru::Components
