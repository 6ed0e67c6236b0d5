#pragma once

#include "kiru/math/points.h"

#include <array>

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Geometry
{

/// Three coloured axes at a place in the scene, by which the user drags it.
class AxisGizmo
{
public:
    enum Axis : int { NoAxis = 0, XAxis = 1, YAxis = 2, ZAxis = 3 };

    /// Both are read at every call and outlive the gizmo.
    AxisGizmo(const Math::Matrix* pMatrix, const Math::Point* pPosition)
        : matrix(pMatrix), position(pPosition)
    {
    }

    void Draw(float alpha) const;
    /// The axis under a point of the screen, both in the coordinates that the view matrix leads to.
    int HitTest(const Math::Matrix& view, const Math::Point& point) const;

    const Math::Matrix* matrix;
    const Math::Point* position;
    bool visible = false;
    float size = 20.0f;

private:
    Math::Point GetCentre() const;
};

} // namespace Kiru::Geometry
