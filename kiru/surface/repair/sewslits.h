#pragma once

#include "kiru/math/meshrecords.h"

#include <functional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Where the scanner has missed a strip, two borders run side by side, and the surface behind the one goes on
/// in that behind the other. Returns the faces that close such slits, as long as a tooth is wide at least,
/// without normals. A slit is closed only where it lies at wanted places.
std::vector<Face> FindSeamsOfSlits(std::span<const Vertex> vertices, std::span<const Face> faces,
                                   const std::function<bool(const Math::Point&)>& isWanted);

} // namespace Kiru::Geometry
