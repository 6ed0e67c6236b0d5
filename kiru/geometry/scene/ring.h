#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

namespace Kiru::Geometry
{

/// A circle about which something is turned with the mouse. Its angles are degrees.
struct Ring {
    static constexpr float Radius = 20;

    Math::Point centre;
    /// Perpendicular directions, to the angles 0 and 90.
    Math::Vector zero;
    Math::Vector quarter;

    Math::Point GetPoint(float angle, float radius = Radius) const;
    /// Where on the ring the mouse is, from 0 to 360. The matrix leads to the mouse's device coordinates.
    float GetAngle(const Math::Matrix& toDevice, const float mouse[2]) const;
    /// Turns the angle 0 to the given one.
    Math::Matrix GetTurn(float angle) const;

    void OGLDraw() const;
    /// The fan between two angles.
    void OGLDrawSector(float from, float to, const Colour& colour, float alpha) const;
};

} // namespace Kiru::Geometry
