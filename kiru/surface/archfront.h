#pragma once

#include "kiru/math/points.h"

#include <optional>
#include <span>

namespace Kiru::Geometry
{

/// Angles around z, in radians.
struct ArchFront {
    /// From -y.
    double fAngle;
    /// By how much that may be off.
    double fUncertainty;
    /// How much worse any other side fits.
    double fLead;
};

/// Where the front teeth of a jaw, or of any part of it, look, told by the bend of the row and by its teeth,
/// which get broader to the back. The cusps are those of the row; z leads out of the teeth. Nothing for too
/// few of them.
std::optional<ArchFront> FindFront(std::span<const Math::Point> cusps, std::span<const Math::Point> surface);

} // namespace Kiru::Geometry
