#pragma once

#include "kiru/math/points.h"

#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// Flaps of cheek or tongue in the bite would become towers of a model, and it couldn't be closed. The scan
/// is open and has been mended, and is so again. Returns where they were, for Relief::SetFlaps.
std::vector<Math::Point> CutOffFlaps(GeometryObject& object);

} // namespace Kiru::Geometry
