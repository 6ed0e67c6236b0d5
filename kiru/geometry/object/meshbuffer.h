#pragma once

#include "kiru/geometry/object/renderable.h"

#include <span>

namespace Kiru::Geometry
{

/// Reads a packed mesh: the number of vertices and their places, then the number of faces and their corners,
/// all of 32 bits. False, and nothing changed, when the bytes aren't enough for that or a face names a vertex
/// that isn't there.
bool ReadMeshBuffer(std::span<const unsigned char> bytes, Renderable& mesh);

} // namespace Kiru::Geometry
