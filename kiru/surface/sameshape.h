#pragma once

namespace Kiru::Geometry
{

struct Relief;

/// Whether one jaw or its mirror image lies on the other when it is turned and moved so, whatever triangles
/// each of them has. The two jaws of a patient never do. Without teeth nobody knows how to lay them on each
/// other.
bool HaveSameShape(const Relief& first, const Relief& second);

} // namespace Kiru::Geometry
