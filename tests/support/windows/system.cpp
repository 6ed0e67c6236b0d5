#include "tests/support/system.h"

#include <QDir>
#include <QGLWidget>
#include <QPainter>
#include <QStandardPaths>

#include <cstdio>
#include <cstdlib>
#include <stdexcept>

namespace Kiru::Fixtures
{

void LeaveTheDesktop(const QString&)
{
    // Here the user's folders can't be moved for one program.
    const QDir documents(QStandardPaths::writableLocation(QStandardPaths::DocumentsLocation) + "/Velmora");
    if (documents.exists()) {
        std::fprintf(stderr, "The tests would remove files from %s\n", qPrintable(documents.path()));
        std::exit(1);
    }
}

void TellCallChainsOnCrash() {}

QImage GrabScreen(QWidget& window)
{
    // Wine doesn't copy what OpenGL draws in a child window to the screen.
    QImage picture = window.grab().toImage();
    QPainter painter(&picture);
    for (auto* pView : window.findChildren<QGLWidget*>()) {
        if (pView->isVisible())
            painter.drawImage(pView->mapTo(&window, QPoint()), pView->grabFrameBuffer());
    }
    return picture;
}

void Freeze(qint64)
{
    throw std::logic_error("no program is frozen here");
}

FullDisk::FullDisk(quint64)
{
    throw std::logic_error("no disk gets full here");
}

FullDisk::~FullDisk() = default;

} // namespace Kiru::Fixtures
