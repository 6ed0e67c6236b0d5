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
    /// The first rise from the inside of the arch. Beyond it there may be cheek, or nothing at all.
    Ridge,
    /// It falls off steeply all around, as the post of an implant does.
    Post,
    /// It lies deep below something else, as the cells in a base do, so it doesn't rise at all.
    Covered,
    /// Cheek or lip: the valley between it and the teeth is deeper than any between teeth.
    Beyond,
    /// The rim of an impression, or the table that a model stood on: the jaw begins far inside of it.
    Outside,
};

inline bool IsForeign(Rise rise)
{
    return rise == Rise::Beyond || rise == Rise::Outside;
}

/// For each sample of a scan, but not where one is known already. The direction leads from the cusps to the
/// roots, and the back is at +y.
std::vector<Rise> FindRises(const SurfaceSamples& samples, const Math::Vector& toRoots,
                            std::span<const uint8_t> isKnown);

} // namespace Kiru::Geometry
