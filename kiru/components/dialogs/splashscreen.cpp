/*
 * Shows the start picture with a message on it and runs the activation, whose messages appear as
 * they arrive. After a failure Activate() waits in a loop of its own until a click closes the
 * picture.
 */
#include "kiru/components/dialogs/splashscreen.h"

#include "kiru/service/activationserver.h"

#include <QEventLoop>
#include <QPainter>

namespace Kiru::Components
{

SplashScreen::SplashScreen(const QPixmap& pixmap, Qt::WindowFlags flags) : QSplashScreen(pixmap, flags) {}

void SplashScreen::ShowMessage(const QString& message)
{
    showMessage(message, Qt::AlignHCenter | Qt::AlignBottom, QColor(168, 176, 229));
}

bool SplashScreen::Activate(ActivationServer& server)
{
    QEventLoop loop;
    // With the loop as context, the connection ends when this function returns.
    connect(&server, &ActivationServer::NewMessage, &loop,
            [this](const QString& text) { ShowMessage(text); });
    if (server.Activate())
        return true;
    // Needed before the loop runs: mousePressEvent() would otherwise ignore the click that ends
    // it.
    SetClosable(true);
    connect(this, &SplashScreen::SplashClosed, &loop, &QEventLoop::quit);
    loop.exec();
    return false;
}

void SplashScreen::mousePressEvent(QMouseEvent*)
{
    if (!bClosable_)
        return;
    close();
    emit SplashClosed();
}

void SplashScreen::drawContents(QPainter* pPainter)
{
    constexpr int Margin = 21;
    // The painter works in logical pixels, the pixmap's size is in device pixels.
    const QSize size = pixmap().size() / pixmap().devicePixelRatio();
    // A picture 400 high with a font 20 high puts the text at 342.
    const int nTop = static_cast<int>((size.height() - fontMetrics().height()) * 0.9);
    const int nHeight = static_cast<int>(size.height() * 0.9 + Margin);
    pPainter->setPen(QColor(108, 108, 108));
    pPainter->setFont(font());
    pPainter->drawText(QRect(Margin, nTop, size.width() - Margin, nHeight), 0, message());
}

} // namespace Kiru::Components
