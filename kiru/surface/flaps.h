#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;
struct Relief;
struct SurfaceSamples;

/// The faces of cheek, lip or tongue that was scanned with a jaw: all that rises from the lowest place beside
/// the jaw to an end of the scan above the teeth, or to one beyond a valley deeper than any between teeth,
/// and what hangs beside the jaw farther out than gum reaches, however it leans. The walls that a plaster
/// model has below it go too, and so does the table that it stood on or the rim of an impression, far outside
/// the teeth. The direction leads from the cusps to the roots, upright to the bite: FindWayToRoots.
std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const SurfaceSamples& samples, std::span<const Cusp> cusps,
                                       const Math::Vector& toRoots);
/// The same of a jaw as it was scanned. Without any teeth nobody knows how high the bite is, so only what
/// lies far outside its ridge goes.
std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const Relief& relief, bool bUpper);

} // namespace Kiru::Geometry
