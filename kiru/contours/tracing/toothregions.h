#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/tracing/jawsurface.h"

#include <span>
#include <vector>

namespace Kiru::Contours
{

/// Faces of a jaw, in ascending order.
using Region = std::vector<uint32_t>;

/// With fewer points a contour is still being clicked.
inline constexpr size_t FewestContourPoints = 5;

/// The faces that the contour of one of a jaw's teeth encloses. None when it closes no tooth off: it is open,
/// crosses itself or runs the wrong way round.
Region SelectFacesAboveContour(const JawSurface& jaw, std::span<const OutlinedTooth> teeth, size_t nTooth);
/// The same for each of them; a face within two contours goes to the nearer tooth. These faces are painted,
/// and these are cut out.
std::vector<Region> SelectToothRegions(const JawSurface& jaw, std::span<const OutlinedTooth> teeth);

} // namespace Kiru::Contours
