/*
 * Draws points, lines and other shapes in immediate mode, with the current colour and matrix.
 * DrawShape brackets the vertices itself, so it can't be called between glBegin and glEnd.
 */
#pragma once

#include "kiru/math/points.h"

#include <GL/gl.h>

#include <array>
#include <span>

namespace Kiru::OpenGL
{

inline void DrawVertex(const Math::Point& p)
{
    glVertex3f(p.x, p.y, p.z);
}

/// The mode is that of glBegin.
inline void DrawShape(GLenum mode, std::span<const Math::Point> points)
{
    glBegin(mode);
    for (const Math::Point& p : points)
        DrawVertex(p);
    glEnd();
}

inline void DrawLine(const Math::Point& from, const Math::Point& to)
{
    DrawShape(GL_LINES, std::array{from, to});
}

} // namespace Kiru::OpenGL
