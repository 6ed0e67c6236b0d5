#pragma once

#include "kiru/math/meshrecords.h"

#include <list>

namespace Kiru::Geometry
{

/// Cuts a flat polygon into triangles, ear by ear, and adds each of them twice: reversed, then as the ring
/// runs. The ring holds the numbers of the points, clockwise seen from where the normal looks to; the normal
/// comes back with the length 1. True when all is covered and the ring empty; else the ring keeps what
/// is left.
bool TriangulatePolygon(const std::vector<Math::Point>& points, std::list<uint32_t>& ring,
                        std::vector<Face>& faces, Math::Vector& normal);
/// The reversed triangles have the value 10, the others 11.
bool TriangulatePolygon(const std::vector<VertexWithAdditionalFlags>& vertices, std::list<uint32_t>& ring,
                        std::vector<FaceWithAdditionalFlags>& faces, Math::Vector& normal);

} // namespace Kiru::Geometry
