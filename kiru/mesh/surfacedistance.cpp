/*
 * Finds the face nearest to a point by a search through a hierarchy of bounding boxes. The
 * constructor copies the corners of the faces, so that a distance needs no look at the vertices,
 * and builds the hierarchy from one box per face. Find keeps the best squared distance so far,
 * beginning with the limit. Boxes that can't beat it are passed over, so a good hint saves work by
 * lowering it early.
 */
#include "kiru/mesh/surfacedistance.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

using Math::Point;
using Math::Vector;
using Triangle = std::array<Point, 3>;

float GetSquare(const Vector& v)
{
    return v.Dot(v);
}

/// Each side in turn may have the nearest point on its outer hand; if none has, it lies within.
float GetSquaredDistance(const Triangle& t, const Point& p)
{
    const Vector ab = t[1] - t[0], ac = t[2] - t[0], ap = p - t[0];
    const float abap = ab.Dot(ap), acap = ac.Dot(ap);
    if (abap <= 0 && acap <= 0)
        return GetSquare(ap);
    const Vector bp = p - t[1];
    const float abbp = ab.Dot(bp), acbp = ac.Dot(bp);
    if (abbp >= 0 && acbp <= abbp)
        return GetSquare(bp);
    // c, b and a are in proportion to the areas that the foot of p spans with the sides ab, ac and
    // bc. One below 0 means that p lies beyond that side.
    const float c = abap * acbp - abbp * acap;
    // With abap = 3 and abbp = -1 the foot lies 3 / (3 + 1), three quarters of the way from the
    // first corner to the second.
    if (c <= 0 && abap >= 0 && abbp <= 0)
        return GetSquare(ap - ab * (abap / (abap - abbp)));
    const Vector cp = p - t[2];
    const float abcp = ab.Dot(cp), accp = ac.Dot(cp);
    if (accp >= 0 && abcp <= accp)
        return GetSquare(cp);
    const float b = abcp * acap - abap * accp;
    if (b <= 0 && acap >= 0 && accp <= 0)
        return GetSquare(ap - ac * (acap / (acap - accp)));
    const float a = abbp * accp - abcp * acbp;
    const float towardsC = acbp - abbp, towardsB = abcp - accp;
    if (a <= 0 && towardsC >= 0 && towardsB >= 0)
        return GetSquare(bp - (t[2] - t[1]) * (towardsC / (towardsC + towardsB)));
    // Here the foot lies within. With a = 2, b = 1 and c = 1 it is a quarter of ab plus a quarter
    // of ac away from the first corner.
    const float sum = a + b + c;
    return GetSquare(ap - ab * (b / sum) - ac * (c / sum));
}

float GetSquaredDistance(const Math::BoundingBox& box, const Point& p)
{
    // An axis on which p lies between the sides adds 0. The result is a lower bound for all that
    // the box holds.
    return GetSquare({std::max({box.ptMin.x - p.x, p.x - box.ptMax.x, 0.0f}),
                      std::max({box.ptMin.y - p.y, p.y - box.ptMax.y, 0.0f}),
                      std::max({box.ptMin.z - p.z, p.z - box.ptMax.z, 0.0f})});
}

} // namespace

SurfaceDistance::SurfaceDistance(std::span<const Geometry::Vertex> vertices,
                                 std::span<const Geometry::Face> faces)
    : triangles_(faces.size())
{
    constexpr size_t BlockSize = 16384;
    Utils::WorkArray<Math::BoundingBox> boxes(faces.size());
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            for (int i = 0; i < 3; ++i)
                triangles_[f][i] = vertices[faces[f].nVertices[i]].ptPosition;
            boxes[f].Set(triangles_[f][0]);
            boxes[f].Extend(triangles_[f][1]);
            boxes[f].Extend(triangles_[f][2]);
        }
    });
    boxes_ = BoxHierarchy(boxes);
}

SurfaceDistance::Nearest SurfaceDistance::Find(const Point& p, float fLimit, int nHint,
                                               float fNearEnough) const
{
    const float enough = fNearEnough * fNearEnough;
    float best = fLimit * fLimit;
    int nearest = -1;
    // Only a strictly smaller distance counts: a face exactly at the limit isn't found, and of
    // equally near ones the first offered stays.
    const auto offer = [&](uint32_t f) {
        // Also false for what is not a number.
        if (const float square = GetSquaredDistance(triangles_[f], p); square < best) {
            best = square;
            nearest = static_cast<int>(f);
        }
    };
    if (nHint >= 0)
        offer(static_cast<uint32_t>(nHint));
    // Once best is down to enough, each further box is refused, which ends the search.
    boxes_.Visit(
        [&](const Math::BoundingBox& box) { return best > enough && GetSquaredDistance(box, p) < best; },
        offer);
    return {nearest < 0 ? fLimit : std::sqrt(best), nearest};
}

} // namespace Kiru::Mesh
