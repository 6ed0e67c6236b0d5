#pragma once

#include "kiru/mesh/boolean/selection.h"

#include <span>
#include <vector>

namespace Kiru::Mesh::Boolean
{

/// Where a surface is folded flat on itself, with nothing between its faces, all that is flat there gets one
/// filling. What bounds it stays.
void FillFlatPlaces(std::span<const Math::Point> points, std::vector<ResultFace>& faces);

} // namespace Kiru::Mesh::Boolean
