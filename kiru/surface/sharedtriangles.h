#pragma once

#include "kiru/math/meshrecords.h"

#include <span>

namespace Kiru::Geometry
{

/// Whether the second surface has so many triangles of the first that both were made of one scan, wherever
/// either was moved to and in whatever order they come. A mirror image has others.
bool ShareTriangles(std::span<const Vertex> vertices, std::span<const Face> faces,
                    std::span<const Vertex> otherVertices, std::span<const Face> otherFaces);

} // namespace Kiru::Geometry
