#pragma once

#include "kiru/contours/solids/contactzones.h"

namespace Kiru::Contours
{

/// Makes a closed gum of a lower jaw whose teeth are clipped: removes them and what is left between them,
/// bridges each gap and fills all holes. False when the result is no solid.
bool CloseLowerRemainder(WorkMesh& jaw, std::span<const OutlinedTooth> teeth, const ContourTable& contours);

} // namespace Kiru::Contours
