#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// What would break off a solid in the hand.
struct LooseEnd {
    /// In cubic millimetres, of all that is joined with the largest part by thin necks or skins only. Nothing
    /// that is thin itself counts.
    double fVolume = 0;
    /// Within the largest part of it, about two to a millimetre.
    std::vector<Math::Point> places;
};
LooseEnd FindLooseEnd(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
