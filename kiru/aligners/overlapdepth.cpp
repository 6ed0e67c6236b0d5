#include "kiru/aligners/overlapdepth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/meshcollision.h"
#include "kiru/geometry/object/penetrationdepth.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Aligners
{

namespace
{

using Math::Point;

constexpr int Size = Mesh::PenetrationPictureSize;
constexpr float Far = std::numeric_limits<float>::infinity();

struct Extent {
    Point low{Far, Far, Far};
    Point high{-Far, -Far, -Far};

    void Add(const Point& p)
    {
        low = {std::min(low.x, p.x), std::min(low.y, p.y), std::min(low.z, p.z)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y), std::max(high.z, p.z)};
    }
};

/// A tooth as seen along the line of the centres.
struct SeenTooth {
    SeenTooth(const Geometry::GeometryObject& tooth, const Math::Matrix& toView) : faces(tooth.vecFaces)
    {
        points.reserve(tooth.vecVertices.size());
        for (const Geometry::Vertex& vertex : tooth.vecVertices)
            extent.Add(points.emplace_back(vertex.ptPosition * toView));
    }

    std::span<const Geometry::Face> faces;
    std::vector<Point> points;
    Extent extent;
};

/// Calls visit(pixel, z) for each pixel that the triangle covers; the middles of pixels are whole numbers.
template <typename Visit>
void Rasterise(Point a, Point b, Point c, const Visit& visit)
{
    if (b.y < a.y)
        std::swap(a, b);
    if (c.y < b.y)
        std::swap(b, c);
    if (b.y < a.y)
        std::swap(a, b);
    if (!(a.y < c.y && c.y >= 0 && a.y <= Size - 1))
        return;
    const auto getFirst = [](float f) { return static_cast<int>(std::ceil(std::max(f, 0.0f))); };
    const auto getLast = [](float f) { return static_cast<int>(std::min(f, float{Size - 1})); };
    for (int nRow = getFirst(a.y), nLastRow = getLast(c.y); nRow <= nLastRow; ++nRow) {
        const auto y = static_cast<float>(nRow);
        const auto cross = [y](const Point& p, const Point& q) {
            return p + (q - p) * ((y - p.y) / (q.y - p.y));
        };
        Point left = cross(a, c), right = y < b.y || b.y == c.y ? cross(a, b) : cross(b, c);
        if (right.x < left.x)
            std::swap(left, right);
        if (!(left.x < right.x && right.x >= 0 && left.x <= Size - 1))
            continue;
        const float fSlope = (right.z - left.z) / (right.x - left.x);
        for (int x = getFirst(left.x), nLast = getLast(right.x); x <= nLast; ++x)
            visit(nRow * Size + x, left.z + fSlope * (static_cast<float>(x) - left.x));
    }
}

/// Of the triangles with a corner that is near enough to the other tooth.
template <typename IsNear, typename Visit>
void RasteriseNear(const SeenTooth& tooth, const IsNear& isNear, const Visit& visit)
{
    for (const Geometry::Face& face : tooth.faces) {
        const auto& [a, b, c] = face.nVertices;
        if (isNear(tooth.points[a].z) || isNear(tooth.points[b].z) || isNear(tooth.points[c].z))
            Rasterise(tooth.points[a], tooth.points[b], tooth.points[c], visit);
    }
}

/// The first lies above the second.
float FindDeepest(SeenTooth upper, SeenTooth lower)
{
    const Extent &u = upper.extent, &l = lower.extent;
    const float left = std::max(u.low.x, l.low.x), width = std::min(u.high.x, l.high.x) - left;
    const float bottom = std::max(u.low.y, l.low.y), height = std::min(u.high.y, l.high.y) - bottom;
    if (!(width > 0 && height > 0 && u.low.z < l.high.z))
        return 0;
    for (SeenTooth* pTooth : {&upper, &lower}) {
        for (Point& p : pTooth->points)
            p = {(p.x - left) * (Size / width) - 0.5f, (p.y - bottom) * (Size / height) - 0.5f, p.z};
    }
    std::vector<float> lowest(size_t{Size} * Size, Far);
    RasteriseNear(
        upper, [&](float z) { return z < l.high.z; },
        [&](int nPixel, float z) { lowest[nPixel] = std::min(lowest[nPixel], z); });
    float fDeepest = 0;
    RasteriseNear(
        lower, [&](float z) { return z > u.low.z; },
        [&](int nPixel, float z) { fDeepest = std::min(fDeepest, lowest[nPixel] - z); });
    return fDeepest;
}

} // namespace

float GetOverlapDepth(const Geometry::GeometryObject& first, const Math::Matrix& firstPlace,
                      const Geometry::GeometryObject& second, const Math::Matrix& secondPlace)
{
    const Math::Matrix view = Mesh::GetPenetrationView(first, firstPlace, second, secondPlace);
    const float fDepth =
        FindDeepest({first, Product(view, firstPlace)}, {second, Product(view, secondPlace)});
    // A tooth can reach round its neighbour without touching it.
    return fDepth < 0 && Geometry::DoSurfacesMeet(first, firstPlace, second, secondPlace) ? fDepth : 0;
}

} // namespace Kiru::Aligners
