#pragma once

#include "kiru/surface/crowns.h"

namespace Kiru::Geometry
{

/// For each sample of a scan whether it lies on a crown: it is nearer to a cusp than to where there is only
/// gum, along a surface on which ways through a groove are long, as through the gum line. That is found
/// within two millimetres at most teeth. The direction leads from the cusps to the roots.
std::vector<uint8_t> FindSamplesOfCrowns(const Relief& relief, std::span<const Cusp> cusps,
                                         const Math::Vector& toRoots);

} // namespace Kiru::Geometry
