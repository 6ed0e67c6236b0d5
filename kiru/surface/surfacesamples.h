#pragma once

#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Bits of a surface, of half a millimetre: the same for a dense and a coarse mesh.
struct SurfaceSamples {
    std::vector<Math::Point> places;
    /// Out of the solid, as long as the area.
    std::vector<Math::Vector> normals;
    /// In square millimetres.
    std::vector<float> areas;
};

SurfaceSamples TakeSurfaceSamples(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
