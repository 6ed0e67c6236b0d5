#pragma once

#include "kiru/mesh/mesh.h"

#include <functional>
#include <vector>

namespace Kiru::Mesh
{

using MeshGroup = std::vector<std::reference_wrapper<Mesh>>;

/// Colours the vertices of both jaws by how far they lie above or below the other one, along z, and returns
/// the smallest gap: negative where the jaws penetrate each other, 1e6 without vertices. Uses the OpenGL
/// context that is current on this thread, or the processor where there is none that serves. Not a number,
/// and nothing coloured, when the graphics card refuses the shaders.
float CalculateOcclusionOnGroup(const MeshGroup& upper, const MeshGroup& lower);

} // namespace Kiru::Mesh
