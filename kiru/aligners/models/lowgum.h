#pragma once

#include "kiru/aligners/models/stagemerge.h"

namespace Kiru::Aligners
{

/// A scan may go on far up behind the last molars, and would keep the foil off them. What rises above the
/// teeth up to its end, where the wall begins, is pressed flat there; faces and vertices keep their numbers.
Geometry::GeometryObjectRef LowerGum(const StagePart& gum, std::span<const StagePart> teeth,
                                     const Math::Vector& toRoots);

} // namespace Kiru::Aligners
