/*
 * Lists the corners of a box and fits one of its sides to a plane. Both GetCorners keep the box's
 * own numbering, and the side table in GetPlaneQuad counts on it, so corners moved by a matrix can
 * be passed there too.
 */
#include "kiru/math/boxcorners.h"

namespace Kiru::Math
{

std::array<Point, 8> GetCorners(const BoundingBox& box)
{
    float values[24];
    box.GetCorners(values);
    std::array<Point, 8> corners;
    for (size_t i = 0; i < corners.size(); ++i)
        corners[i] = {values[3 * i], values[3 * i + 1], values[3 * i + 2]};
    return corners;
}

std::array<Point, 8> GetCorners(const BoundingBox& box, const Matrix& place)
{
    std::array<Point, 8> corners = GetCorners(box);
    for (Point& corner : corners)
        corner = corner * place;
    return corners;
}

std::array<Point, 4> GetPlaneQuad(const Plane& plane, const std::array<Point, 8>& corners)
{
    constexpr struct {
        int plane[3];
        int corners[4];
    } Sides[] = {{{0, 1, 2}, {0, 1, 2, 3}}, {{6, 5, 4}, {6, 5, 4, 7}}, {{4, 1, 0}, {0, 1, 5, 4}},
                 {{6, 3, 2}, {2, 3, 7, 6}}, {{3, 4, 0}, {0, 3, 7, 4}}, {{5, 2, 1}, {1, 2, 6, 5}}};
    float fBest = -1;
    std::array<Point, 4> quad;
    for (const auto& side : Sides) {
        Plane face;
        face.SetFromPoints(corners[side.plane[0]], corners[side.plane[1]], corners[side.plane[2]]);
        const float fAlike = face.vNormal.Dot(plane.vNormal);
        // The negated test passes over a side whose likeness is not a number; on a tie the side
        // earlier in the table stays.
        if (!(fAlike > fBest))
            continue;
        fBest = fAlike;
        for (size_t i = 0; i < quad.size(); ++i) {
            const Point& corner = corners[side.corners[i]];
            // Each corner slides along the side's own normal, not the plane's.
            plane.IntersectLine(quad[i], corner + face.vNormal, corner);
        }
    }
    return quad;
}

} // namespace Kiru::Math
