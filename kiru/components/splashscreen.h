#pragma once

#include <QSplashScreen>

namespace Kiru::Components
{

/// The picture of the start. A click doesn't hide it, unless that was allowed.
class SplashScreen : public QSplashScreen
{
    Q_OBJECT

public:
    explicit SplashScreen(const QPixmap& pixmap, Qt::WindowFlags flags = {});

    void ShowMessage(const QString& message);
    void SetClosable(bool bClosable) { bClosable_ = bClosable; }

signals:
    void SplashClosed();

protected:
    void mousePressEvent(QMouseEvent* pEvent) override;
    void drawContents(QPainter* pPainter) override;

private:
    bool bClosable_ = false;
};

} // namespace Kiru::Components
