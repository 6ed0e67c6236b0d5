#pragma once

#include "kiru/math/planes.h"

#include <array>
#include <optional>
#include <string>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Measurements
{

/// The planes that the texts call XY, YZ and ZX, as far as they are shown.
using GridPlanes = std::array<std::optional<Math::Plane>, 3>;

GridPlanes GetShownGridPlanes(const Geometry::Geometry* pDocument);
/// A line with its angle for each plane that is shown.
std::wstring ListGridAngles(const GridPlanes& planes, const std::array<float, 3>& angles);

} // namespace Kiru::Measurements
