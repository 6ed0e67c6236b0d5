/*
 * Draws up to three crossing grids of lines in a frame of their own and hands out the planes of
 * that frame. Placement and plane switches are copied from the settings at construction, while the
 * colour is read at each draw. GetFrame builds the matrix for both drawing and planes, so the two
 * agree.
 */
#include "kiru/geometry/scene/grid.h"

#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"

#include <GL/gl.h>

namespace Kiru::Geometry
{

namespace
{

/// The lines of one plane, along the axes u and v.
void DrawPlane(const Colour& colour, const Math::Vector& u, const Math::Vector& v)
{
    constexpr float HalfSize = 150.0f;
    constexpr int Cells = 30;
    const auto drawLine = [](const Math::Vector& along, const Math::Vector& across, float position) {
        // The two ends are the pair of vertices that GL_LINES takes for one line.
        for (const float end : {-HalfSize, HalfSize}) {
            const Math::Point p = along * end + across * position;
            OpenGL::DrawVertex(p);
        }
    };
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    glBegin(GL_LINES);
    pContext->SetColor(colour.r, colour.g, colour.b, 0.8f);
    // The middle lines get the higher alpha here; the loop below draws them once more at i = 15.
    drawLine(u, v, 0.0f);
    drawLine(v, u, 0.0f);
    pContext->SetColor(colour.r, colour.g, colour.b, 0.4f);
    for (int i = 0; i <= Cells; ++i) {
        // Steps of 10: i = 0 gives -150, 15 gives 0 and 30 gives 150. Both borders are included,
        // hence <= and 31 lines each way.
        const float position = static_cast<float>(i) * 2.0f * HalfSize / Cells - HalfSize;
        drawLine(u, v, position);
        drawLine(v, u, position);
    }
    glEnd();
}

} // namespace

Grid::Grid(Geometry* pDocument) : pOwner(pDocument)
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    fPosition[0] = pSettings->GetXPosGrid();
    fPosition[1] = pSettings->GetYPosGrid();
    fPosition[2] = pSettings->GetZPosGrid();
    fRotation[0] = pSettings->GetXRotGrid();
    fRotation[1] = pSettings->GetYRotGrid();
    fRotation[2] = pSettings->GetZRotGrid();
    bFirstPlane = pSettings->GetGridXY();
    bSecondPlane = pSettings->GetGridYZ();
    bThirdPlane = pSettings->GetGridZX();
}

void Grid::OGLDraw() const
{
    const Math::Vector x(1, 0, 0);
    const Math::Vector y(0, 1, 0);
    const Math::Vector z(0, 0, 1);
    const Colour colour = ApplicationSettings::GetInstance()->GetColor(1);
    // Only the matrix is put back at the end. Lighting stays off and the line width stays 1 for
    // whatever is drawn next.
    glDisable(GL_LIGHTING);
    glLineWidth(1.0f);
    glPushMatrix();
    glMultMatrixd(GetFrame().m.data());
    if (bThirdPlane)
        DrawPlane(colour, x, y);
    if (bFirstPlane)
        DrawPlane(colour, x, z);
    if (bSecondPlane)
        DrawPlane(colour, y, z);
    glPopMatrix();
}

Math::Matrix Grid::GetFrame() const
{
    Math::Matrix frame;
    // The last factor acts on a point first: it is turned about z, then y, then x, and moved last.
    frame.Translate(fPosition[0], fPosition[1], fPosition[2]);
    frame.RotateX(fRotation[0]);
    frame.RotateY(fRotation[1]);
    frame.RotateZ(fRotation[2]);
    return frame;
}

// The plane through the frame's origin along its x and z axes, whether or not a grid is shown
// there. At position (0, 0, 5) without rotation the points are (1, 0, 5), (0, 0, 5) and (0, 0, 6),
// so the plane is y = 0.
Math::Plane& Grid::GetPlaneXZ(Math::Plane& out) const
{
    const Math::Matrix frame = GetFrame();
    out.SetFromPoints(Math::Point(1, 0, 0) * frame, Math::Point() * frame, Math::Point(0, 0, 1) * frame);
    return out;
}

Math::Plane& Grid::GetPlaneYZ(Math::Plane& out) const
{
    const Math::Matrix frame = GetFrame();
    out.SetFromPoints(Math::Point(0, 1, 0) * frame, Math::Point() * frame, Math::Point(0, 0, 1) * frame);
    return out;
}

Math::Plane& Grid::GetPlaneXY(Math::Plane& out) const
{
    const Math::Matrix frame = GetFrame();
    // For an unrotated frame at (0, 0, 5) these points give the plane z = 5.
    out.SetFromPoints(Math::Point(0, 1, 0) * frame, Math::Point() * frame, Math::Point(1, 0, 0) * frame);
    return out;
}

} // namespace Kiru::Geometry
