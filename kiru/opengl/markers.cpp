#include "kiru/opengl/markers.h"

#include <GL/glu.h>

#include <memory>

namespace Kiru::OpenGL
{

void DrawSphere(const Math::Point& centre, float fRadius)
{
    constexpr int Slices = 12;
    const std::unique_ptr<GLUquadric, decltype(&gluDeleteQuadric)> quadric(gluNewQuadric(),
                                                                           &gluDeleteQuadric);
    gluQuadricOrientation(quadric.get(), GLU_INSIDE);
    glPushMatrix();
    glTranslatef(centre.x, centre.y, centre.z);
    gluSphere(quadric.get(), fRadius, Slices, Slices);
    glPopMatrix();
}

} // namespace Kiru::OpenGL
