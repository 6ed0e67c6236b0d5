#pragma once

#include "kiru/geometry/mouse/mousedrag.h"

#include <array>

// From the mouse to the scene and back, for all that can be dragged.
namespace Kiru::Geometry
{

/// Where a view shows the point, in device coordinates with z = 0.
Math::Point Project(const Math::Point& p, const Math::Matrix& view);
bool IsOverPoint(const MousePlace& mouse, const Math::Point& p);
/// Between the two ends; a segment that is seen from its end has no length to hit.
bool IsOverSegment(const MousePlace& mouse, const Math::Point& from, const Math::Point& to);

/// The handles by which a point in space is dragged: to the patient's left, to the front and up.
inline constexpr std::array<Math::Vector, 3> PointHandleAxes{{{-1, 0, 0}, {0, -1, 0}, {0, 0, 1}}};
inline constexpr float PointHandleLength = 21.5f;
/// The direction of the first of them that is under the cursor; a zero vector for none.
Math::Vector PickAxisHandle(const Math::Point& centre, const Math::Matrix& view, const Math::Point& cursor,
                            float fLength);

/// The line of sight through the mouse.
struct MouseRay {
    explicit MouseRay(const MousePlace& mouse);
    MouseRay(const Math::Point& from, const Math::Vector& along) : origin(from), direction(GetUnit(along)) {}

    /// False for a plane that is seen as a line.
    bool Cut(const Math::Point& onPlane, const Math::Vector& normal, Math::Point& out) const;

    Math::Point origin;
    /// Of length 1, away from the viewer.
    Math::Vector direction;
};

/// The way of the mouse, in the frame from which the matrix leads to device coordinates.
struct MouseWay {
    MouseWay(const Math::Matrix& toDevice, const Math::Point& from, const Math::Point& to);

    /// What a point on the axis has to do to stay under the mouse.
    Math::Vector GetAlong(Math::Vector axis) const;

    Math::Vector way;
    Math::Vector ray;
};

} // namespace Kiru::Geometry
