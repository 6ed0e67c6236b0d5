#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

namespace Kiru::Geometry
{

/// A block that stands on the plane, on the side to which it looks, and covers all of the box there: what a
/// model loses when it is cut. Clockwise, as every solid.
MeshArrays MakeSolidBeyond(const Math::Plane& plane, const Math::BoundingBox& box);

} // namespace Kiru::Geometry
