#pragma once

#include "kiru/math/matrix.h"
#include "kiru/measurements/teeth/markdoubts.h"

namespace Kiru::Geometry
{
struct Relief;
} // namespace Kiru::Geometry

namespace Kiru::Measurements
{

/// Those of a jaw that stands upright after the matrix, its front to the front. Without teeth, there are no
/// places and no extent.
CrownPlaces FindCrowns(const Geometry::Relief& relief, bool bUpper, const Math::Matrix& world);

} // namespace Kiru::Measurements
