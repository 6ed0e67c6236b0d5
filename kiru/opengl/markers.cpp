/*
 * Draws marks in the scene: balls at points and the frame of a selection. Both work in the current
 * matrix and put back what they change of it or of the enabled states.
 */
#include "kiru/opengl/markers.h"

#include "kiru/opengl/glcontext.h"

#include <GL/glu.h>

#include <memory>

namespace Kiru::OpenGL
{

void DrawSphere(const Math::Point& centre, float fRadius, int nSlices)
{
    const std::unique_ptr<GLUquadric, decltype(&gluDeleteQuadric)> quadric(gluNewQuadric(),
                                                                           &gluDeleteQuadric);
    // Makes the normals point to the centre, which decides how the ball is lit.
    gluQuadricOrientation(quadric.get(), GLU_INSIDE);
    glPushMatrix();
    glTranslatef(centre.x, centre.y, centre.z);
    gluSphere(quadric.get(), fRadius, nSlices, nSlices);
    glPopMatrix();
}

void DrawSelectionBox(const Math::BoundingBox& box)
{
    std::array<float, 24> corners;
    box.GetCorners(corners.data());
    // Brings lighting and line width back at the end. The current colour isn't among the saved
    // states, so it stays green.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT);
    glDisable(GL_LIGHTING);
    glLineWidth(1);
    GLContext::Instance()->SetColor(0.4f, 0.7f, 0.4f, 1.0f);
    glBegin(GL_LINES);
    for (int i = 0; i < 4; ++i) {
        // The first four corners go round one face and the other four lie opposite them. Each pass
        // draws an edge of both faces and the one between: for i = 3 these are 3-0, 7-4 and 3-7,
        // twelve in all.
        const int next = (i + 1) % 4;
        for (int corner : {i, next, 4 + i, 4 + next, i, 4 + i})
            glVertex3fv(&corners[3 * corner]);
    }
    glEnd();
    glPopAttrib();
}

} // namespace Kiru::OpenGL
