#include "kiru/opengl/markers.h"

#include <GL/glu.h>

#include <memory>

namespace Kiru::OpenGL
{

void DrawSphere(const Math::Point& centre, float fRadius, int nSlices)
{
    const std::unique_ptr<GLUquadric, decltype(&gluDeleteQuadric)> quadric(gluNewQuadric(),
                                                                           &gluDeleteQuadric);
    gluQuadricOrientation(quadric.get(), GLU_INSIDE);
    glPushMatrix();
    glTranslatef(centre.x, centre.y, centre.z);
    gluSphere(quadric.get(), fRadius, nSlices, nSlices);
    glPopMatrix();
}

} // namespace Kiru::OpenGL
