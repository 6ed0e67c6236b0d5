/*
 * Puts a picture over a whole view without a texture, and shrinks pictures to a size that the
 * driver accepts as a texture. Both need a current context. DrawOverView leaves its matrices,
 * states and pixel zoom behind, so later drawing has to set its own.
 */
#include "kiru/opengl/plainpicture.h"

#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>
#include <QImage>

#include <bit>

namespace Kiru::OpenGL
{

void DrawOverView(const QImage& picture)
{
    const QImage pixels = picture.convertToFormat(QImage::Format_RGBA8888_Premultiplied);
    for (const GLenum matrix : {GL_PROJECTION, GL_MODELVIEW}) {
        glMatrixMode(matrix);
        glLoadIdentity();
    }
    for (const GLenum state : {GL_DEPTH_TEST, GL_LIGHTING, GL_TEXTURE_2D, GL_ALPHA_TEST, GL_SCISSOR_TEST})
        glDisable(state);
    glEnable(GL_BLEND);
    // The colours are already multiplied by alpha, hence GL_ONE: half transparent white is stored
    // as 128, 128, 128, 128 and is added to about half of the background.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    // From the upper left corner downwards.
    glRasterPos2i(-1, 1);
    glPixelZoom(1, -1);
    glDrawPixels(pixels.width(), pixels.height(), GL_RGBA, GL_UNSIGNED_BYTE, pixels.constBits());
}

QImage FitTexture(const QImage& picture)
{
    GLint nLimit = 0;
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &nLimit);
    // Limits each side by itself, so the proportions can change.
    QSize size = picture.size().boundedTo({nLimit, nLimit});
    int nMajor = 0;
    int nMinor = 0;
    GLContext::Instance()->GetVersion(nMajor, nMinor);
    // Before OpenGL 2.0 the sides must be powers of two. Rounding down keeps them within the
    // limit: 300 x 200 becomes 256 x 128.
    if (nMajor < 2)
        size = {static_cast<int>(std::bit_floor(static_cast<unsigned>(size.width()))),
                static_cast<int>(std::bit_floor(static_cast<unsigned>(size.height())))};
    // Smooth scaling may return another pixel format, so the original one is restored.
    return size == picture.size() ? picture
                                  : picture.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation)
                                        .convertToFormat(picture.format());
}

} // namespace Kiru::OpenGL
