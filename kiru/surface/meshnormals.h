#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Sets the normals of all faces, by the right hand, and those of all vertices: the mean of their faces, each
/// by its area, without those that don't want to be counted. What has no direction gets the normal 0.
void CalculateMeshNormals(std::span<Vertex> vertices, std::span<Face> faces);

} // namespace Kiru::Geometry
