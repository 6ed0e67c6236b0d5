/*
 * Takes positions of the drawn scene through the OpenGL matrices that are current at the call and
 * hands the drawer device coordinates along with the text. The matrices are read back from OpenGL,
 * so both functions belong after the view has set its projection and model view.
 */
#include "kiru/opengl/screentext.h"

#include "kiru/math/matrix.h"

#include <GL/gl.h>

namespace Kiru::OpenGL
{

using namespace Math;

namespace
{

Matrix GetMatrix(GLenum name)
{
    Matrix matrix;
    glGetDoublev(name, matrix.m.data());
    return matrix;
}

} // namespace

void DrawTextLabel(const Point& position, const std::wstring& text, uint32_t nColour,
                   ScreenTextDrawer* pDrawer)
{
    if (!pDrawer)
        return;
    const Matrix modelView = GetMatrix(GL_MODELVIEW_MATRIX);
    const PointD eye = PointD(position) * modelView;
    // How long the diagonal of a cube of 0.8 mm is at this zoom.
    const double size = ((PointD(position) + PointD(0.8, 0.8, 0.8)) * modelView).Distance(eye);
    // The shift happens in eye space, so the label lies below the position however the model is
    // turned. Ten characters move it left by 0.1, and at scale 1 the size is 0.8 times the root of
    // 3, about 1.39.
    const PointD anchor = eye - PointD(0.01 * static_cast<double>(text.size()), size + 0.05, 0.1);
    const PointD device = anchor * GetMatrix(GL_PROJECTION_MATRIX);
    pDrawer->DrawTextAt(device.x, device.y, text, nColour);
}

void DrawSegmentLabel(const Point& a, const Point& b, const std::wstring& text, uint32_t nColour,
                      ScreenTextDrawer* pDrawer, int nSize, uint32_t nFlags)
{
    if (!pDrawer)
        return;
    Matrix toDevice = GetMatrix(GL_PROJECTION_MATRIX);
    toDevice.Multiply(GetMatrix(GL_MODELVIEW_MATRIX));
    const PointD from = PointD(a) * toDevice;
    const PointD to = PointD(b) * toDevice;
    pDrawer->DrawTextOverlay(from.x, from.y, to.x, to.y, text, nColour, nSize, nFlags);
}

} // namespace Kiru::OpenGL
