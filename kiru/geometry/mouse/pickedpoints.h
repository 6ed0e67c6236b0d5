#pragma once

namespace Kiru::Geometry
{

class Geometry;

/// The points that the document's own tools have picked, with their handles: all that the mouse can drag of
/// them. The view's own matrix is on the modelview stack.
void OGLDrawPickedPoints(const Geometry& document);

} // namespace Kiru::Geometry
