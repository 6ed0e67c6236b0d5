#pragma once

#include "kiru/mesh/boolean/selection.h"

#include <functional>
#include <span>
#include <vector>

namespace Kiru::Mesh::Boolean
{

/// Where a closed surface touches itself in a point or along an edge, each sheet gets points of its own, a
/// little beside the old ones. Only the marked points are looked at. Returns the new ones, numbered after the
/// marks.
std::vector<Math::Point> PartSheets(std::span<ResultFace> faces, std::span<const uint8_t> marks,
                                    const std::function<Math::Point(uint32_t)>& getPoint);

} // namespace Kiru::Mesh::Boolean
