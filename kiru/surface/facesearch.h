#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"

#include <functional>
#include <span>
#include <vector>

namespace Kiru::Math
{
struct Matrix;
}

/// Finding faces by their place. The hierarchy is the one that MakeFaceHierarchy has made of the same arrays.
namespace Kiru::Geometry
{

Mesh::BoxHierarchy MakeFaceHierarchy(std::span<const Vertex> vertices, std::span<const Face> faces);

/// Where a line of sight meets a mesh, in the coordinates of its vertices.
struct PickHit {
    Math::Point ptPosition;
    uint32_t nFace = 0;
};

/// Whether a point of the view may be hit; without a function, all may.
using PickFilter = std::function<bool(const Math::Point&)>;

/// The nearest face at (x, y) in the space that the matrix leads to, where less z is nearer. It has to be
/// nearer than the depth, which it sets, and accepted there. Of faces equally near, the first.
bool PickFace(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
              std::span<const Face> faces, float x, float y, const Math::Matrix& matrix, float& depth,
              PickHit& hit, const PickFilter& accept);

/// Those whose centroid lies within the radius, in ascending order.
std::vector<uint32_t> FindFacesAround(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
                                      std::span<const Face> faces, const Math::Point& centre, float fRadius);
/// Those with a corner within the radius, in ascending order.
std::vector<uint32_t> FindFacesWithCornerAround(const Mesh::BoxHierarchy& hierarchy,
                                                std::span<const Vertex> vertices, std::span<const Face> faces,
                                                const Math::Point& centre, float fRadius);

Math::Point GetCentroid(std::span<const Vertex> vertices, const Face& face);

} // namespace Kiru::Geometry
