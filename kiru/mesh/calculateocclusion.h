#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/mesh/mesh.h"

#include <functional>
#include <span>
#include <vector>

namespace Kiru::Mesh
{

using MeshGroup = std::vector<std::reference_wrapper<Mesh>>;

/// Colours the vertices of both jaws by how far they lie above or below the other one, along z, and returns
/// the smallest gap: negative where the jaws penetrate each other, 1e6 without vertices. Those without faces
/// don't count, and are white. Uses the OpenGL
/// context that is current on this thread, or the processor where there is none that serves. Not a number,
/// and nothing coloured, when the graphics card refuses the shaders.
float CalculateOcclusionOnGroup(const MeshGroup& upper, const MeshGroup& lower);

/// The arrays of an object, and what leads from them to the frame in which the jaws are compared.
struct PlacedSurface {
    std::span<Geometry::Vertex> vertices;
    std::span<const Geometry::Face> faces;
    Math::Matrix place;
};

/// The same without topology meshes.
float CalculateOcclusionOnSurfaces(std::span<const PlacedSurface> upper,
                                   std::span<const PlacedSurface> lower);

} // namespace Kiru::Mesh
