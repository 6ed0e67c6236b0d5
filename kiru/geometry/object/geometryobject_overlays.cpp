#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/glcontext.h"

#include <GL/glu.h>

#include <memory>

namespace Kiru::Geometry
{

namespace
{

constexpr Colour Red(1, 0, 0, 1);

/// A case with a preview of its contours has no room for large points.
constexpr int ContourPreviewCategory = 5;

/// Plain lines that lie on a surface, and points in it.
class OverlayState
{
public:
    explicit OverlayState(float lineWidth)
    {
        glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_VIEWPORT_BIT | GL_CURRENT_BIT);
        glDisable(GL_LIGHTING);
        glLineWidth(lineWidth);
        // A little nearer than the faces whose edges they follow.
        glDepthRange(0, 0.9995);
        OpenGL::GLContext::Instance()->SetColor(Red.r, Red.g, Red.b, Red.a);
    }
    ~OverlayState() { glPopAttrib(); }
    OverlayState(const OverlayState&) = delete;
    OverlayState& operator=(const OverlayState&) = delete;
};

void DrawSpheres(const std::vector<Math::GeometryObjectPoint>& points, float radius)
{
    constexpr int Slices = 10;
    const std::unique_ptr<GLUquadric, decltype(&gluDeleteQuadric)> quadric(gluNewQuadric(),
                                                                           &gluDeleteQuadric);
    gluQuadricOrientation(quadric.get(), GLU_INSIDE);
    for (const Math::GeometryObjectPoint& point : points) {
        glPushMatrix();
        glTranslatef(point.ptPosition.x, point.ptPosition.y, point.ptPosition.z);
        gluSphere(quadric.get(), radius, Slices, Slices);
        glPopMatrix();
    }
}

/// Through the vertices that are there.
template <typename Loop>
void DrawPath(const std::vector<Vertex>& vertices, const Loop& path)
{
    glBegin(GL_LINE_STRIP);
    for (const uint32_t v : path) {
        if (v < vertices.size())
            glVertex3fv(&vertices[v].ptPosition.x);
    }
    glEnd();
}

} // namespace

void GeometryObject::OGLDrawContour() const
{
    if (parameters.contourPoints.empty())
        return;
    const OverlayState state(3);
    const bool bPreview = ApplicationHooks::Get()->IsVisible(ContourPreviewCategory);
    DrawSpheres(parameters.contourPoints, bPreview ? 0.1f : 0.35f);
    DrawPath(vecVertices, parameters.contourPath);
    glBegin(GL_LINE_LOOP);
    for (const Math::Point& p : contourPreview)
        glVertex3fv(&p.x);
    glEnd();
}

void GeometryObject::OGLDrawCurrentHole() const
{
    if (currentShownHole < 0 || currentShownHole >= static_cast<int>(holes.size()))
        return;
    const OverlayState state(3.5f);
    DrawPath(vecVertices, holes[static_cast<size_t>(currentShownHole)]);
}

void GeometryObject::OGLDrawSecondPoints() const
{
    if (!IsVisible())
        return;
    const OverlayState state(1);
    DrawSpheres(parameters.secondPoints, Tabs::GetHollowParameters()->fHoleRadius);
}

void GeometryObject::OGLDrawRotationSector() const
{
    const std::vector<Math::GeometryObjectPoint>& points = parameters.jawModelPoints[0];
    if (!rotating || points.size() < 4)
        return;
    const Ring ring{GetPivot(), points[1].ptPosition - points[0].ptPosition,
                    points[3].ptPosition - points[1].ptPosition};
    ring.OGLDrawSector(startAngle, currentAngle, Components::GetSagittalAxis().colour, 0.5f);
}

} // namespace Kiru::Geometry
