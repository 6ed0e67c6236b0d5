#pragma once

#include "kiru/geometry/object/geometryobject.h"

#include <span>
#include <vector>

namespace Kiru::Contours
{

/// The type codes of the teeth whose solids lack or cover a part of what the scan of their jaw shows. A
/// contour that runs across a crown leaves its neck to the gum, and the tooth's cone covers it there. The
/// lists have the teeth as they were cut out, and closed.
std::vector<int> FindTornCrowns(const Geometry::GeometryObject& jaw,
                                std::span<const Geometry::GeometryObjectRef> cutOut,
                                std::span<const Geometry::GeometryObjectRef> closed);

} // namespace Kiru::Contours
