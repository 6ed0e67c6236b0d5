#pragma once

#include "kiru/math/planes.h"

#include <optional>
#include <vector>

namespace Kiru::Geometry
{
struct Face;
struct Vertex;
} // namespace Kiru::Geometry

namespace Kiru::Mesh
{
class BoxHierarchy;
}

namespace Kiru::Brackets
{

/// The faces around a crown: those with a corner nearer to the centre than the radius, and none below the
/// floor. None at first.
struct FaceRegion {
    Math::Point centre;
    float fRadius = 0;
    /// Without one, every corner is above it.
    std::optional<Math::Plane> floor;
};

struct RayHit {
    Math::Point point;
    /// Negative when the face lies behind the origin.
    float fDistance = 0;
};

/// A region of the mesh of a tooth or a jaw. The hierarchy is that of these faces.
struct ToothSurface {
    const Geometry::Vertex* pVertices;
    const Geometry::Face* pFaces;
    const Mesh::BoxHierarchy& hierarchy;
    FaceRegion region;

    /// Those with corners on both sides of the plane, in ascending order.
    std::vector<uint32_t> FindFacesCutBy(const Math::Plane& plane) const;
    /// Of the faces by which the line enters the solid, the nearest before or behind the origin. The
    /// direction has the length 1.
    std::optional<RayHit> CastRay(const Math::Point& origin, const Math::Vector& direction) const;
    /// The mean normal, into the solid, of what lies around the point and faces the direction; what is nearer
    /// counts more. It changes smoothly with the point. (0, 0, 0) where nothing is.
    Math::Vector GetMeanNormal(const Math::Point& centre, float fRadius, const Math::Vector& direction) const;
};

} // namespace Kiru::Brackets
