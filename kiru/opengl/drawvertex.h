#pragma once

#include "kiru/math/points.h"

#include <GL/gl.h>

namespace Kiru::OpenGL
{

inline void DrawVertex(const Math::Point& p)
{
    glVertex3f(p.x, p.y, p.z);
}

} // namespace Kiru::OpenGL
