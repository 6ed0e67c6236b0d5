#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// How the surface bends at each vertex: 0 in the deepest grooves, 0.5 where it is flat, and from there up to
/// 6 on the sharpest ridges, so that the shortest paths by it follow the grooves between teeth and gum. Needs
/// the normals of the faces. Faces run clockwise seen from outside.
std::vector<double> MeasureConcavity(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
