#pragma once

#include "kiru/surface/lastlook.h"

namespace Kiru::Geometry
{

/// The crowns of side teeth that the model doesn't hold: neither below them nor beside that, as far as half a
/// tooth, does it go on down to its lowest end or to one of the planes that it was cut by. Air on the way
/// doesn't count in a hollow one. Nor does what stands out from a tooth, as brackets do.
std::vector<ScanPlace> FindHangingTeeth(const ScanRecord& scan, std::span<const Vertex> vertices,
                                        std::span<const Face> faces, const Math::BoundingBox& box,
                                        std::span<const Math::Plane> cuts, bool bHollow);

} // namespace Kiru::Geometry
