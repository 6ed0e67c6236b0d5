#pragma once

#include "kiru/math/points.h"

#include <span>

namespace Kiru::Geometry
{

struct Cusp;
struct Relief;

/// Whether one look at the teeth shows all of the surface around them. Their necks are narrower than their
/// crowns, and no patient's teeth are parallel: such a scanner has looked from there alone, and walls or
/// nothing stand in place of what it didn't see. The cusps are those that bite, and the direction leads from
/// them to the roots.
bool IsSeenFromAbove(const Relief& relief, std::span<const Cusp> cusps, const Math::Vector& toRoots);

} // namespace Kiru::Geometry
