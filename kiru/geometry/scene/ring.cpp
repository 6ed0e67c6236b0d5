/*
 * Places points on a circle given by its centre and two directions, and turns a mouse position
 * back into an angle on it. The angles of GetAngle can go to GetTurn for the matrix and to
 * OGLDrawSector for the picture, as all of them count from the same zero direction towards the
 * quarter direction.
 */
#include "kiru/geometry/scene/ring.h"

#include "kiru/math/angles.h"
#include "kiru/math/planes.h"
#include "kiru/math/transforms.h"
#include "kiru/opengl/drawvertex.h"

#include <GL/gl.h>

#include <cmath>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// The sine of the tilt below which a ring is seen as a line.
constexpr float SeenAsLine = 0.2f;

} // namespace

Math::Point Ring::GetPoint(float angle, float radius) const
{
    const float radians = angle / Math::DegreesPerRadian;
    return centre + GetUnit(zero) * (radius * std::cos(radians)) +
           GetUnit(quarter) * (radius * std::sin(radians));
}

float Ring::GetAngle(const Math::Matrix& toDevice, const float mouse[2]) const
{
    const Math::Matrix toScene = Inverse(toDevice);
    // Two depths under the same mouse position, led back into the scene, give the line of sight.
    const Math::Point eye = Math::Point(mouse[0], mouse[1], -0.75f) * toScene;
    const Math::Point behind = Math::Point(mouse[0], mouse[1], -0.5f) * toScene;
    const Math::Vector ray = GetUnit(behind - eye);
    const Math::Vector normal = GetUnit(zero.Cross(quarter));
    const auto getAngle = [this](const Math::Vector& v) {
        return std::atan2(v.Dot(GetUnit(quarter)), v.Dot(GetUnit(zero))) * Math::DegreesPerRadian;
    };

    float angle;
    // The sine of the angle between the line of sight and the plane of the ring; the limit of 0.2
    // is about 11.5 degrees.
    const float tilt = ray.Dot(normal);
    if (std::abs(tilt) >= SeenAsLine) {
        Math::Plane plane;
        plane.SetFromPointAndNormal(centre, normal);
        Math::Point place;
        plane.IntersectLine(place, eye, behind);
        angle = getAngle(place - centre);
    } else {
        // The mouse would leap from one side of the ring to the other. It rolls the near side instead.
        const Math::Vector nearest = GetUnit(normal * tilt - ray);
        // How far the line of sight passes beside the centre, in the direction of growing angles.
        // The sight is perpendicular to that direction, so any point of it would do. A way of 10
        // on the radius of 20 is half a radian, about 28.6 degrees.
        const float way = (eye - centre).Dot(normal.Cross(nearest));
        angle = getAngle(nearest) + way / Radius * Math::DegreesPerRadian;
    }
    angle = std::fmod(angle, 360.0f);
    // The remainder keeps its sign, so -30 becomes 330.
    return angle < 0 ? angle + 360 : angle;
}

Math::Matrix Ring::GetTurn(float angle) const
{
    Math::Matrix toAxes;
    toAxes.SetRotationFromAxes(zero, zero.Cross(quarter));
    const Math::Matrix fromAxes = Inverse(toAxes);
    // The steps act on a point from the last to the first: centre to the origin, ring onto the
    // axes, turn about z, and all the way back.
    Math::Matrix turn = Translation(centre);
    turn.Multiply(fromAxes);
    turn.RotateZ(angle);
    turn.Multiply(toAxes);
    turn.Translate(-centre.x, -centre.y, -centre.z);
    return turn;
}

void Ring::OGLDraw() const
{
    constexpr float Chord = 10;
    glBegin(GL_LINE_LOOP);
    for (float angle = 0; angle < 360; angle += Chord) {
        const Math::Point p = GetPoint(angle);
        glVertex3fv(&p.x);
    }
    glEnd();
}

void Ring::OGLDrawSector(float from, float to, const Colour& colour, float alpha) const
{
    std::vector<Math::Point> outline{centre};
    for (float angle = from; angle < to; angle += 1)
        outline.push_back(GetPoint(angle));
    // Ends exactly at the angle asked for: 10 to 12.5 gives 10, 11, 12 and 12.5. A sector across
    // zero needs an end above 360, such as 350 to 370.
    outline.push_back(GetPoint(to));
    const auto draw = [&](GLenum mode, float opacity) {
        glColor4f(colour.r, colour.g, colour.b, opacity);
        OpenGL::DrawShape(mode, outline);
    };
    draw(GL_TRIANGLE_FAN, alpha / 2);
    draw(GL_LINE_LOOP, alpha);
}

} // namespace Kiru::Geometry
