/*
 * Opens a small OpenGL window for tests and reads single pixels back from the buffer they draw
 * into.
 */
#include "tests/support/glcanvas.h"

#include <QTest>

#include <array>
#include <ostream>

GLCanvas::GLCanvas(int width, int height)
{
    // With a frame, Windows makes no window this small.
    setWindowFlag(Qt::FramelessWindowHint);
    // Without the swap, a drawn picture stays in the buffer that GetPixel() reads.
    setAutoBufferSwap(false);
    resize(width, height);
    show();
    if (!isValid() || !QTest::qWaitForWindowExposed(this))
        qFatal("This test needs a display with OpenGL: run it through tests/support/with-display");
    makeCurrent();
    glViewport(0, 0, width, height);
}

QColor GLCanvas::GetPixel(int x, int y)
{
    std::array<GLubyte, 4> rgba{};
    // OpenGL counts rows from the bottom: at height 100, y = 0 reads row 99.
    glReadPixels(x, height() - 1 - y, 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, rgba.data());
    return {rgba[0], rgba[1], rgba[2]};
}

void PrintTo(const QColor& colour, std::ostream* out)
{
    *out << colour.name().toStdString();
}
