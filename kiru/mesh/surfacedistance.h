#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/mesh/mesh.h"

#include <array>
#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// Tells how far places are from the surface of a mesh, as it is now.
class SurfaceDistance
{
public:
    explicit SurfaceDistance(const Mesh& mesh);
    SurfaceDistance(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces);

    struct Nearest {
        float fDistance;
        /// A number that makes the search around it quick, or -1 when nothing is nearer than the limit.
        int nFace = -1;
    };
    /// The limit itself when nothing is nearer. The search begins at the face that was found for a place
    /// close by.
    Nearest Find(const Point& p, float fLimit, int nHint = -1) const;

private:
    void BuildBoxes();

    std::vector<std::array<Point, 3>> triangles_;
    BoxHierarchy boxes_;
};

} // namespace Kiru::Mesh
