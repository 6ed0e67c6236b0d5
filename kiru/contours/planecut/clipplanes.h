#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

namespace Kiru::Contours
{

/// Cuts the faces of a jaw exactly along a contour: each of its segments with a plane that stands on the
/// surface, turned about the segment where its cut wouldn't join the neighbours'. The contour's points name
/// faces of the mesh, and the area holds the faces around the tooth. Returns the points of the cut as a
/// closed line of edges; none when a segment finds no plane, and then the faces cut so far stay cut.
Ring ClipToothByToothContour(WorkMesh& mesh, const Chain& contour, std::span<const uint32_t> area);

} // namespace Kiru::Contours
