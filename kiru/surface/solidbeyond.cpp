/*
 * Builds a box of eight corners and twelve triangles on the plane, around the foot of the
 * perpendicular from the middle of the given box.
 */
#include "kiru/surface/solidbeyond.h"

#include <array>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

MeshArrays MakeSolidBeyond(const Math::Plane& plane, const Math::BoundingBox& box)
{
    const Math::PointD centre(box.GetCenter());
    const double size = Math::PointD(box.ptMin).Distance(Math::PointD(box.ptMax));
    Math::VectorD up(plane.vNormal);
    up.Normalize();
    const Math::PointD foot = centre - up * plane.SignedDistance(Math::Point(centre));
    // Any direction in the plane will do.
    Math::VectorD u = up.Cross(std::abs(up.x) < 0.7 ? Math::VectorD(1, 0, 0) : Math::VectorD(0, 1, 0));
    u.Normalize();
    const Math::VectorD v = up.Cross(u);

    MeshArrays solid;
    // The given box reaches half its diagonal from its middle. If the plane cuts it, nothing of it
    // is farther than one diagonal from the plane or from the foot.
    for (const double height : {0.0, 2 * size}) {
        for (const auto& [a, b] : {std::pair(-1, -1), {1, -1}, {1, 1}, {-1, 1}})
            solid.vertices.emplace_back(Math::Point(foot + u * (a * size) + v * (b * size) + up * height));
    }
    // Corner k + 4 stands above corner k. The normals point into the block.
    constexpr std::array<uint32_t, 3> Triangles[] = {{0, 1, 2}, {0, 2, 3}, {4, 6, 5}, {4, 7, 6},
                                                     {0, 5, 1}, {0, 4, 5}, {1, 6, 2}, {1, 5, 6},
                                                     {2, 7, 3}, {2, 6, 7}, {3, 4, 0}, {3, 7, 4}};
    for (const auto& corners : Triangles)
        solid.faces.emplace_back().nVertices = corners;
    return solid;
}

} // namespace Kiru::Geometry
