#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/surfacesamples.h"

#include <span>

namespace Kiru::Contours
{

/// Closes the holes that teeth have left in a gum, which are those with one of these vertices. Where marked
/// teeth have left one hole together, it is parted from papilla to papilla, so that each has a socket.
void CloseSockets(Mesh::Mesh& mesh, std::span<const int> atCut, std::span<const OutlinedTooth> teeth);

/// Takes these points of a gum, within the rims, down until the sockets lie below the crowns that stood in
/// them: a tooth that has hardly come through is lower than the gum around it. Up is where the teeth point.
void LowerSockets(WorkMesh& gum, std::span<const uint32_t> sockets, std::span<const uint32_t> rims,
                  const Geometry::SurfaceSamples& crowns, const VectorD& up);

} // namespace Kiru::Contours
