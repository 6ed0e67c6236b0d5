#pragma once

#include "kiru/geometry/meshrecords.h"
#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"

#include <span>

namespace Kiru::Geometry
{

/// A mesh whose faces end at a plane: those with the value AbovePlane lie on it or where its normal looks to,
/// the others on the other side. Faces that crossed it are still there, deleted.
struct PlaneSplit {
    static constexpr uint32_t AbovePlane = 10;
    static constexpr uint32_t BelowPlane = 11;

    /// In the frame of the plane: those of the mesh, then one for each edge that crossed it, which the parts
    /// on both sides share.
    std::vector<VertexWithAdditionalFlags> vertices;
    std::vector<FaceWithAdditionalFlags> faces;
    /// One for each face that crossed it, in the sense in which a clip plane wants them.
    std::vector<EdgeWithAdditionalFlags> cutEdges;
};

/// The matrix takes the vertices into the frame of the plane.
PlaneSplit SplitAtPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Math::Matrix& toPlane, const Math::Plane& plane);

} // namespace Kiru::Geometry
