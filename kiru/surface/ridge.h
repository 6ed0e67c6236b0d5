#pragma once

#include "kiru/surface/surfacesamples.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// What rises from a jaw, with teeth or without.
enum class Rise : uint8_t {
    None,
    /// Lower ground lies on two sides of it, as beside a ridge. That is so neither in a palate nor where
    /// cheek comes up to the border.
    Ridge,
    /// It falls off steeply all around, as the post of an implant does.
    Post,
};

/// For each sample of a scan, but not where one is known already. The direction leads from the cusps to the
/// roots.
std::vector<Rise> FindRises(const SurfaceSamples& samples, const Math::Vector& toRoots,
                            std::span<const uint8_t> isKnown);

} // namespace Kiru::Geometry
