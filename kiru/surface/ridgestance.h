#pragma once

#include "kiru/surface/jawstance.h"
#include "kiru/surface/surfacesamples.h"

#include <optional>

namespace Kiru::Geometry
{

/// How a whole jaw stands that has no teeth, or too few to tell: its ridge lies around something lower, and
/// is open to the back. Nothing for a part of a jaw, and for what isn't open towards its base.
std::optional<JawStance> FindStanceOfRidge(const SurfaceSamples& samples);

} // namespace Kiru::Geometry
