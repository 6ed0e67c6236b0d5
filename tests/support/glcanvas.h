#pragma once

#include <QColor>
#include <QGLWidget>

#include <iosfwd>

/// A view with nothing in it but what a test draws. Its context is current once it is shown.
class GLCanvas : public QGLWidget
{
public:
    explicit GLCanvas(int width = 100, int height = 100);

    /// A pixel of the drawing buffer, from the top left corner.
    QColor GetPixel(int x, int y);

    int nPaints = 0;
    QSize lastResize;

protected:
    void paintGL() override { ++nPaints; }
    void resizeGL(int width, int height) override { lastResize = {width, height}; }
};

/// For the messages of failed tests.
void PrintTo(const QColor& colour, std::ostream* out);
