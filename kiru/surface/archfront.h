#pragma once

#include "kiru/math/points.h"

#include <span>

namespace Kiru::Geometry
{

/// Where the front teeth of a jaw, or of any part of it, look, told by the bend of the row and by its teeth,
/// which get broader to the back: a level vector, as long as the answer is certain, up to 1. The cusps are
/// those of the row; z leads out of the teeth. 0 for too few of them.
Math::Vector FindFront(std::span<const Math::Point> cusps, std::span<const Math::Point> surface);
struct ArchFit {
    Math::Vector front;
    /// How badly the row fits on any arch: that of a jaw has less than 4, and most have 1.
    double fMisfit = 0;
};
/// The same told by the bend of a toothless ridge alone.
ArchFit FindFrontOfRidge(std::span<const Math::Point> crest);

} // namespace Kiru::Geometry
