/*
 * Draws three coloured axes with arrowheads as OpenGL lines and tells which of them lies under a
 * point on the screen. Draw and HitTest both start from GetCentre and use the same size, so that
 * the axis shafts are hit where they are seen. When the gizmo isn't visible, nothing is drawn or
 * hit.
 */
#include "kiru/geometry/scene/axisgizmo.h"

#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/drawvertex.h"

#include <GL/gl.h>

#include <numbers>

namespace Kiru::Geometry
{

namespace
{

constexpr int ArrowheadSteps = 10;

/// A cone of lines at the end of an axis.
void DrawArrowhead(const Math::Point& end, const Math::Vector& axis, const Math::Vector& side)
{
    const Math::Vector across = side.Cross(axis);
    // A point on a circle of radius 0.5 around the end of the axis. Ten steps put the points 36
    // degrees apart, and step 10 closes the circle.
    const auto rim = [&](int nStep) {
        const float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(nStep) / ArrowheadSteps;
        return end + (across * std::sin(angle) + side * std::cos(angle)) * 0.5f;
    };
    const Math::Point tip = end + axis * 2.0f;
    for (int i = 0; i < ArrowheadSteps; ++i) {
        const Math::Point q1 = rim(i);
        const Math::Point q2 = rim(i + 1);
        // GL_LINES takes the points in pairs: q2 to q1, end to q1, and q2 to the tip. Changing
        // their order would draw other lines.
        for (const Math::Point& p : {q2, q1, end, q1, q2, tip})
            OpenGL::DrawVertex(p);
    }
}

} // namespace

Math::Point AxisGizmo::GetCentre() const
{
    // Both pointers must be set before the gizmo is drawn or tested while visible.
    return *position * *matrix;
}

void AxisGizmo::Draw(float alpha) const
{
    if (!visible)
        return;
    const Math::Vector x(1, 0, 0);
    const Math::Vector y(0, 1, 0);
    const Math::Vector z(0, 0, 1);
    // Each side has to be at right angles to its axis, since the arrowhead's circle is spanned by
    // it and their cross product.
    const struct {
        const Colour& colour;
        const Math::Vector& axis;
        const Math::Vector& side;
    } axes[] = {{Components::GetAxialAxis().colour, z, y},
                {Components::GetSagittalAxis().colour, x, z},
                {Components::GetCoronalAxis().colour, y, z}};

    const Math::Point centre = GetCentre();
    glBegin(GL_LINES);
    for (const auto& [colour, axis, side] : axes) {
        colour.ApplyToGLDirect(alpha);
        const Math::Point end = centre + axis * size;
        OpenGL::DrawVertex(centre);
        OpenGL::DrawVertex(end);
        DrawArrowhead(end, axis, side);
    }
    glEnd();
}

int AxisGizmo::HitTest(const Math::Matrix& view, const Math::Point& point) const
{
    if (!visible)
        return NoAxis;
    // The depth is dropped here and in onScreen, so that only distances across the screen count.
    const Math::Point picked(point.x, point.y, 0);
    const Math::Point centre = GetCentre();
    const auto onScreen = [&view](const Math::Point& p) {
        const Math::Point projected = p * view;
        return Math::Point(projected.x, projected.y, 0);
    };
    const auto isHit = [&](const Math::Vector& axis) {
        const Math::Point start = onScreen(centre);
        const Math::Point end = onScreen(centre + axis * size);
        const float length = start.Distance(end);
        // An axis that looks straight at the viewer has no length to hit.
        if (length == 0.0f)
            return false;
        // The plane contains the projected axis and the direction of view, so the distance to it
        // is the distance to the axis line on the screen.
        Math::Plane plane;
        plane.SetFromPoints(end, start, start + Math::Vector(0, 0, 1));
        // The line has no ends, so the point must also be nearer to both ends than the length:
        // with a length of 1, a point 1.2 from the start misses.
        return plane.Distance(picked) < 0.03 && end.Distance(picked) < length &&
               start.Distance(picked) < length;
    };
    // Where axes overlap on the screen, x goes before y and y before z.
    if (isHit({1, 0, 0}))
        return XAxis;
    if (isHit({0, 1, 0}))
        return YAxis;
    return isHit({0, 0, 1}) ? ZAxis : NoAxis;
}

} // namespace Kiru::Geometry
