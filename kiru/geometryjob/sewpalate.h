#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// The faces that close the slits in the palate of an upper jaw, without normals. A slit may part some of the
/// palate from the rest, but none lies between teeth.
std::vector<Face> FindSeamsOfPalate(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// False when there was no slit.
bool SewPalate(GeometryObject& jaw);

} // namespace Kiru::Geometry
