/*
 * Sets the current OpenGL colour, either through the context's colour factors or, with
 * ApplyToGLDirect, exactly as stored.
 */
#include "kiru/math/colour.h"

#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>

namespace Kiru::Geometry
{

void Colour::ApplyToGL(OpenGL::GLContext* pContext, float alpha) const
{
    pContext->SetColor(r, g, b, alpha);
}

void Colour::ApplyToGLDirect(float alpha) const
{
    glColor4f(r, g, b, alpha);
}

} // namespace Kiru::Geometry
