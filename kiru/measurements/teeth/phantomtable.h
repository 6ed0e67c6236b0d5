#pragma once

#include "kiru/math/points.h"

#include <cstdint>

namespace Kiru::Measurements
{

/// The points of the template that stands in for a missing tooth, in the template's own coordinates.
struct PhantomPoints {
    /// From the outer gum line across the tooth; a front tooth has three.
    Math::Point bracket[4];
    Math::Point width[2];
};

/// Null beyond the last tooth index.
const PhantomPoints* GetPhantomPoints(uint32_t nTooth);

} // namespace Kiru::Measurements
