#pragma once

#include "kiru/math/points.h"

namespace Kiru::Geometry
{

class Geometry;

/// The points that the document's own tools have picked, with their handles: all that the mouse can drag of
/// them. The view's own matrix is on the modelview stack.
void OGLDrawPickedPoints(const Geometry& document);
/// The three lines by which a point of the world is dragged. Leaves the lighting on.
void OGLDrawPointHandles(const Math::Point& point, float fLength);

} // namespace Kiru::Geometry
