#pragma once

#include "kiru/contours/tracing/toothregions.h"

namespace Kiru::Contours
{

/// The contour of that tooth runs across its crown: what the tooth's marks say is a part of it lies in none
/// of the regions, which SelectToothRegions has found.
bool IsCrownDivided(const JawSurface& jaw, std::span<const OutlinedTooth> teeth,
                    std::span<const Region> regions, size_t nTooth);

} // namespace Kiru::Contours
