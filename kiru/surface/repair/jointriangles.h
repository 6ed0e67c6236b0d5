#pragma once

#include "kiru/math/meshrecords.h"

#include <vector>

namespace Kiru::Geometry
{

/// Some programs write each triangle for itself, or a scan in parts: corners miss those of their neighbours
/// by a hair, or a triangle runs the other way round, or is there twice, once for each of its sides. Such
/// corners and faces become one, and the faces run clockwise seen from outside, as far as their surface tells
/// where that is. A closed surface that touches itself along an edge comes apart there. False when there was
/// nothing to do; then all is as it was.
bool JoinTriangles(std::vector<Vertex>& vertices, std::vector<Face>& faces);

} // namespace Kiru::Geometry
