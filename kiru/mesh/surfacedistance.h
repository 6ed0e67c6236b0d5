#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/utils/workarray.h"

#include <array>
#include <span>

namespace Kiru::Mesh
{

/// Tells how far places are from a surface.
class SurfaceDistance
{
public:
    SurfaceDistance(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces);

    struct Nearest {
        float fDistance;
        /// A number that makes the search around it quick, or -1 when nothing is nearer than the limit.
        int nFace = -1;
    };
    /// The limit itself when nothing is nearer. The search begins at the face that was found for a place
    /// close by, and ends with any face that is near enough.
    Nearest Find(const Math::Point& p, float fLimit, int nHint = -1, float fNearEnough = 0) const;

private:
    Utils::WorkArray<std::array<Math::Point, 3>> triangles_;
    BoxHierarchy boxes_;
};

} // namespace Kiru::Mesh
