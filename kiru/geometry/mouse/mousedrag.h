#pragma once

#include "kiru/math/matrix.h"

#include <cstdint>

namespace Kiru::Geometry
{

/// Where the mouse is in a view.
struct MousePlace {
    /// Device coordinates, with z = 0.
    const Math::Point& position;
    /// From the world to device coordinates.
    const Math::Matrix& view;
};

/// A press looks for something to take hold of in this order.
enum class DragRank {
    /// The points that the current tool edits; asked while the document's edit mode is on.
    EditPoint,
    /// Arrows, rings and points that are there whatever the tool; asked while handle picking is enabled.
    Handle,
    /// Always asked, just before the manipulator of the selected object.
    Manipulator,
};

/// Something that the left button can take hold of. A mouse that only passes over it makes one too and throws
/// it away, so nothing changes before Press.
class MouseDrag
{
public:
    virtual ~MouseDrag() = default;

    virtual void Press(const MousePlace& /*mouse*/) {}
    /// From is the position at the event before. With bNewStep, the move must leave one undo step before it
    /// changes anything, or change nothing; it is asked again until it has.
    virtual void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) = 0;
    virtual void Release() {}
};

} // namespace Kiru::Geometry
