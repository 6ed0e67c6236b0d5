/*
 * Blends a tooth between two placements by giving it a frame in each, then moving the frame's
 * origin along a line and turning its axes by spherical interpolation, each by its own share.
 */
#include "kiru/geometry/scene/toothpose.h"

#include "kiru/math/quaternion.h"
#include "kiru/math/transforms.h"

#include <cmath>

namespace Kiru::Geometry
{

namespace
{

struct Frame {
    Math::Point ptOrigin;
    Math::Matrix rotation;
};

Frame GetFrame(const Math::Matrix& placement, const Math::Point axis[2])
{
    Math::Vector along = axis[1] - axis[0];
    along.Normalize();
    // Chosen in the tooth's own coordinates, so both placements get the same direction of the
    // tooth. The other axis steps in when the first is nearly parallel, where the product would
    // vanish.
    const Math::Vector across =
        along.Cross(std::abs(along.x) < 0.9f ? Math::Vector(1, 0, 0) : Math::Vector(0, 1, 0));
    const Math::Point origin = axis[0] * placement;
    Frame frame{origin, {}};
    frame.rotation.SetRotationFromAxes(axis[1] * placement - origin, (axis[0] + across) * placement - origin);
    return frame;
}

Math::Quaternion GetOrientation(const Math::Matrix& rotation)
{
    Math::Quaternion orientation(0, 0, 0, 1);
    orientation.SetFromMatrix(rotation);
    return orientation;
}

} // namespace

Math::Matrix GetToothMovement(const Math::Matrix& from, const Math::Matrix& to, const Math::Point axis[2],
                              float fMoved, float fTurned)
{
    if (axis[0] == axis[1])
        return {};
    const Frame start = GetFrame(from, axis);
    const Frame end = GetFrame(to, axis);
    Math::Matrix turned;
    Math::Quaternion::Slerp(GetOrientation(start.rotation), GetOrientation(end.rotation), fTurned)
        .ToMatrix(turned);
    // The frame's rotation leads from the scene to the axes, and the way back is needed here. With
    // nothing turned it cancels the start rotation below, which leaves a pure shift.
    turned.Invert();

    const Math::Point place = start.ptOrigin + (end.ptOrigin - start.ptOrigin) * fMoved;
    Math::Matrix movement = Translation(place);
    movement.Multiply(turned);
    movement.Multiply(start.rotation);
    movement.Translate(-start.ptOrigin.x, -start.ptOrigin.y, -start.ptOrigin.z);
    return movement;
}

} // namespace Kiru::Geometry
