#pragma once

#include "kiru/math/points.h"

#include <cstdint>

namespace Kiru::Measurements
{

/// As Geometry::SetCurrentViewCamera takes it.
struct ToothView {
    Math::Point pan;
    float angles[3];
    float fZoom;
};

/// The view in which an anatomical point of a tooth is picked: the tooth in the middle with its width across
/// the screen, tilted to the outer gum line for point 0, and over the biting surface to the inner one for the
/// last. The ends of the width, in either order, and the middle of the jaw are in the world.
ToothView GetAnatomicalView(uint32_t nTooth, uint32_t nPoint, const Math::Point& firstEnd,
                            const Math::Point& secondEnd, const Math::Point& middleOfJaw);

} // namespace Kiru::Measurements
