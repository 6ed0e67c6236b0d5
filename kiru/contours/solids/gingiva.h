#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Contours
{

/// What is left of a jaw without the cut faces, closed: each tooth leaves a socket, and the back of an open
/// scan is closed. The teeth are all that were cut out of it. False when the result is no solid.
bool MakeGingiva(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces,
                 std::span<const uint32_t> cutFaces, std::span<const OutlinedTooth> teeth,
                 Geometry::MeshArrays& gingiva);

} // namespace Kiru::Contours
