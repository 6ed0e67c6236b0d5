#pragma once

#include "kiru/aligners/models/stagemerge.h"

namespace Kiru::Aligners
{

/// The gum that a foil meets, trimmed as a technician does it: along a smooth line a few millimetres outside
/// the teeth. What rises again within it belongs to cheek, lip or tongue, and goes with all that hangs on the
/// rest by a thread. The teeth stand where they grew.
Geometry::GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Math::Vector& toRoots);

} // namespace Kiru::Aligners
