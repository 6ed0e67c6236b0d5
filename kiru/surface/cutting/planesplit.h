#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

#include <span>

namespace Kiru::Geometry
{

/// The faces of a mesh on both sides of a plane, where those that crossed it end now.
struct PlaneSplit {
    /// Their corners are the vertices of the mesh and, numbered on from these, the crossings.
    std::vector<Face> above;
    std::vector<Face> below;
    /// One for each edge that crossed the plane, in its frame. Both sides share them.
    std::vector<VertexWithAdditionalFlags> crossings;
    /// From crossing to crossing, one for each face that was cut, in the sense that a clip plane wants.
    std::vector<EdgeWithAdditionalFlags> cutEdges;
};

/// The matrix takes the vertices into the frame of the plane. What lies on the plane counts as above it.
PlaneSplit SplitAtPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Math::Matrix& toPlane, const Math::Plane& plane);

} // namespace Kiru::Geometry
