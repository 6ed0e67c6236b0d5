#pragma once

#include "kiru/aligners/models/stagemerge.h"

namespace Kiru::Aligners
{

/// The gum that a foil meets: from the margins of the teeth it goes down, or on for a while, and then down to
/// the base. What rises again there belongs to cheek, lip or tongue, or goes on far up behind the last
/// molars, and is cut off, with all that hangs on the rest by a thread. The teeth stand where they grew.
Geometry::GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Math::Vector& toRoots);

} // namespace Kiru::Aligners
