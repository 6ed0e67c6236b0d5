#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// The solid came with its print supports: close to its floor there are only legs, with or without a plate
/// below them, and its base hangs above. Takes the solid's box.
bool StandsOnStilts(std::span<const Vertex> vertices, std::span<const Face> faces,
                    const Math::BoundingBox& box, bool bUpper);

} // namespace Kiru::Geometry
