/*
 * Measures the room between two objects along the line through the centres of their bounding
 * boxes. Both meshes are brought as loose triangles into a view along that line, and the area
 * where their borders overlap is scaled to fill a picture. FindHeightMaps makes a pair of height
 * maps from them, and the smallest difference between the two is the result. Heights are never
 * shifted against each other, so that this difference stays a distance.
 */
#include "kiru/geometry/object/penetrationdepth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/heightmaps.h"

#include <algorithm>
#include <limits>

namespace Kiru::Mesh
{

namespace
{

/// Rows and columns of the pictures that are compared.
constexpr int PictureSize = 512;
/// The least that the pictures show, in millimetres.
constexpr float SmallestPicture = 0.01f;

/// Looks from the second centre to the first, along z, from the middle between them.
Math::Matrix GetView(const Point& first, const Point& second)
{
    // This is the z axis of the view. Centres that coincide give no direction, so x is taken
    // instead.
    Vector f = first - second;
    if (f == Vector())
        f = {1, 0, 0};
    f.Normalize();
    Vector r = f.Cross({0, 0, 1});
    // A line close to the z axis leaves almost nothing of the cross product, and normalizing that
    // would give a useless axis. The y axis serves there.
    if (r.Length() < 1e-3)
        r = f.Cross({0, 1, 0});
    r.Normalize();
    const Vector t = r.Cross(f);

    Math::Matrix view;
    // The three axes become the rows of the turn, and the shift to the middle is applied before
    // it. Centres at z = 10 and z = 4 on one upright line have their middle at 7 and get the
    // heights 3 and -3.
    view.m = {r.x, t.x, f.x, 0, r.y, t.y, f.y, 0, r.z, t.z, f.z, 0, 0, 0, 0, 1};
    const Point middle = (first + second) * 0.5f;
    view.Translate(-middle.x, -middle.y, -middle.z);
    return view;
}

std::vector<Point> GetCorners(const Geometry::GeometryObject& object, Math::Matrix view,
                              const Math::Matrix& place)
{
    view.Multiply(place);
    std::vector<Point> vertices;
    vertices.reserve(object.vecVertices.size());
    // Each vertex is transformed once, however many faces share it; the corners are then copied
    // from here, three for each face and in the order of the faces.
    for (const Geometry::Vertex& vertex : object.vecVertices)
        vertices.push_back(vertex.ptPosition * view);
    std::vector<Point> corners;
    corners.reserve(3 * object.vecFaces.size());
    for (const Geometry::Face& face : object.vecFaces) {
        for (uint32_t v : face.nVertices)
            corners.push_back(vertices[v]);
    }
    return corners;
}

/// The borders of the triangles on all axes.
void FindBorders(const std::vector<Point>& corners, Point& low, Point& high)
{
    constexpr float infinity = std::numeric_limits<float>::infinity();
    // Without corners the borders stay inside out, low above high, and the caller then finds no
    // overlap.
    low = {infinity, infinity, infinity};
    high = -low;
    for (const Point& p : corners) {
        low = {std::min(low.x, p.x), std::min(low.y, p.y), std::min(low.z, p.z)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y), std::max(high.z, p.z)};
    }
}

} // namespace

float CalculatePenetrationDept(const Geometry::GeometryObject* pFirst,
                               const Geometry::GeometryObject* pSecond)
{
    Math::Matrix firstPlace, secondPlace;
    return CalculatePenetrationDept(pFirst, pFirst->GetTransform(firstPlace), pSecond,
                                    pSecond->GetTransform(secondPlace));
}

float CalculatePenetrationDept(const Geometry::GeometryObject* pFirst, const Math::Matrix& firstPlace,
                               const Geometry::GeometryObject* pSecond, const Math::Matrix& secondPlace)
{
    const Math::Matrix view = GetView(pFirst->CalculateTransformedBoundBox(firstPlace).GetCenter(),
                                      pSecond->CalculateTransformedBoundBox(secondPlace).GetCenter());
    HeightMapInput input;
    input.nSize = PictureSize;
    input.vecUpper = GetCorners(*pFirst, view, firstPlace);
    input.vecLower = GetCorners(*pSecond, view, secondPlace);

    // The pictures show the part where one lies behind the other.
    Point low, high, otherLow, otherHigh;
    FindBorders(input.vecUpper, low, high);
    FindBorders(input.vecLower, otherLow, otherHigh);
    const float left = std::max(low.x, otherLow.x), right = std::min(high.x, otherHigh.x);
    const float bottom = std::max(low.y, otherLow.y), top = std::min(high.y, otherHigh.y);
    // Objects that merely touch at the side count as passing by: borders of 0 to 5 and 5 to 9 give
    // left = right = 5.
    if (!(left < right && bottom < top))
        return HeightMaps::Nothing;
    // Only x and y are centred. An overlap from 2 to 6 is shifted by -4 and scaled by 2 / 4, so
    // that its borders come to -1 and 1.
    const Vector toMiddle(-(left + right) / 2, -(bottom + top) / 2, 0);
    for (auto* pCorners : {&input.vecUpper, &input.vecLower}) {
        for (Point& p : *pCorners)
            p += toMiddle;
    }
    // The greatest distance from the middle on either side. The added 1 keeps all heights within
    // -1 and 1 and avoids a division by zero: a depth of 9 gives the scale 0.1, and heights up to
    // 0.9.
    const float depth = std::max({-low.z, high.z, -otherLow.z, otherHigh.z});
    input.vScale = {2 / std::max(right - left, SmallestPicture), 2 / std::max(top - bottom, SmallestPicture),
                    1 / (depth + 1)};

    HeightMaps maps;
    if (!FindHeightMaps(input, maps))
        return std::numeric_limits<float>::quiet_NaN();
    float smallest = HeightMaps::Nothing;
    // An upper height of 1.2 over a lower one of 1.5 gives -0.3. Starting from Nothing, the result
    // can't be greater than that.
    for (size_t i = 0; i < maps.vecUpper.size(); ++i)
        smallest = std::min(smallest, maps.vecUpper[i] - maps.vecLower[i]);
    return smallest;
}

} // namespace Kiru::Mesh
