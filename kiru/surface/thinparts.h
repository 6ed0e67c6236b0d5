#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// A fin, a shred, a rod or a spike, thinner than a millimetre or so: it breaks off, or pricks.
struct ThinPart {
    /// In cubic millimetres, of what is farther than a millimetre from anything thicker.
    double fVolume = 0;
    Math::Point place;
};
/// The largest that stands free of these places: teeth may be as thin as they were scanned. For a closed
/// surface within the box.
ThinPart FindThinPart(std::span<const Vertex> vertices, std::span<const Face> faces,
                      const Math::BoundingBox& box, std::span<const Math::Point> scanned);

} // namespace Kiru::Geometry
