#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/tracing/jawsurface.h"

namespace Kiru::Contours
{

/// The contour of a marked tooth along its gum line; empty when none is found.
Chain TraceFromSeeds(const JawSurface& jaw, const ToothPoints& tooth);
/// The contour along the grooves through these points, which may run round the tooth either way; empty when
/// none is found.
Chain TraceThroughPoints(const JawSurface& jaw, const Chain& controls);

/// From the root to the crown. By the bracket points where there are some, else through the middle of the
/// contour, the way the surface looks there.
std::array<Math::Point, 2> FindToothAxis(const JawSurface& jaw, const Chain& contour,
                                         const ToothPoints& tooth);

} // namespace Kiru::Contours
