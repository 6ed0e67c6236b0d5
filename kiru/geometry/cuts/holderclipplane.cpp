/*
 * Works out the corners and plane of a quad and draws it. The corners come from centre, size and
 * angles by way of Span, or straight from a segment. A change to centre, size or angles shows only
 * after one of the updates has run.
 */
#include "kiru/geometry/cuts/holderclipplane.h"

#include "kiru/math/angles.h"
#include "kiru/opengl/drawvertex.h"

#include <GL/gl.h>

#include <cmath>

namespace Kiru::Geometry
{

namespace
{

float Cos(float degrees)
{
    return static_cast<float>(std::cos(Math::ToRadians(degrees)));
}

float Sin(float degrees)
{
    return static_cast<float>(std::sin(Math::ToRadians(degrees)));
}

} // namespace

void HolderClipPlane::Span(const Math::Vector& across)
{
    const Math::Vector u = Math::Vector(0, Cos(angles[0]), Sin(angles[0])) * size;
    const Math::Vector v = across * size;
    corners = {centre + u + v, centre + u - v, centre - u - v, centre - u + v};
    plane.SetFromPoints(corners[0], corners[1], corners[2]);
}

void HolderClipPlane::UpdateCorners()
{
    // With both angles 0 and size 1, the first corner is centre + (1, 1, 0). The edges meet at
    // right angles only while one of the two sines is 0.
    Span({Cos(angles[1]), 0, Sin(angles[1])});
}

void HolderClipPlane::UpdateCornersXY()
{
    Span({Cos(angles[2]), Sin(angles[2]), 0});
}

void HolderClipPlane::Cover(const Math::Point& point, float fSize)
{
    // Needs the plane as it was last set; UpdateCorners then makes it anew from the first two
    // angles.
    plane.ProjectPoint(centre, point);
    size = fSize;
    UpdateCorners();
}

void HolderClipPlane::SetFromSegment(const Math::Point& a, const Math::Point& b, float fHeight)
{
    const Math::Vector up(0, 0, fHeight);
    corners = {b, a, a + up, b + up};
    // One unit up instead of the height, so that the plane of a very low quad doesn't rest on a
    // tiny distance.
    plane.SetFromPoints(b, a, a + Math::GetUnit(up));
}

void HolderClipPlane::OGLDraw() const
{
    // A state that is changed below without its bit here would outlast glPopAttrib.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_POLYGON_BIT | GL_CURRENT_BIT |
                 GL_LIGHTING_BIT | GL_LINE_BIT);
    glDisable(GL_LIGHTING);
    glDisable(GL_CULL_FACE);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    glDepthMask(GL_FALSE);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    glLineWidth(2);
    // Seen from its edge, only the outline is left of it.
    for (const GLenum mode : {GL_QUADS, GL_LINE_LOOP}) {
        glColor4f(colour.r, colour.g, colour.b, mode == GL_QUADS ? colour.a : 1.0f);
        OpenGL::DrawShape(mode, corners);
    }
    glPopAttrib();
}

} // namespace Kiru::Geometry
