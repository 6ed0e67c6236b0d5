#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Where a scanner took a flash of light for a place, a single vertex stands out of its neighbours like a
/// needle. Such vertices go back among them. False when there are none.
bool FlattenSpikes(std::span<Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
