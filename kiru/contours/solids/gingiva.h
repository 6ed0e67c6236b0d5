#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

#include <span>

namespace Kiru::Contours
{

/// The way in which the teeth of a jaw point if they stand upright. Where nobody has levelled the jaw, they
/// tell it themselves.
VectorD GetUp(std::span<const OutlinedTooth> teeth, const VectorD& upright);

/// What is left of a jaw without the cut faces and its flaps of cheek or tongue, closed: each tooth leaves a
/// socket, and an open scan gets a base. That is level: the direction is the one in which the teeth of a jaw
/// point that stands as it should. The teeth are all that were cut out of it. False when the result is no
/// solid.
bool MakeGingiva(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces,
                 std::span<const uint32_t> cutFaces, std::span<const uint32_t> flaps,
                 std::span<const OutlinedTooth> teeth, const VectorD& upright, Geometry::MeshArrays& gingiva);

/// Closes the back of a gum whose sockets are filled, and what other holes it has. False when some are left.
bool CloseBack(WorkMesh& gum, std::span<const OutlinedTooth> teeth);

} // namespace Kiru::Contours
