#include "kiru/geometry/object/meshcollision.h"

#include "kiru/geometry/object/renderable.h"
#include "kiru/math/matrix.h"
#include "kiru/mesh/boxhierarchy.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Box = Math::BoundingBoxD;
using Corners = std::array<Math::PointD, 3>;

struct Triangle {
    Corners corners;
    Box box;
};

std::vector<Triangle> GetTriangles(const Renderable& mesh, const Math::Matrix& place)
{
    std::vector<Math::PointD> points;
    points.reserve(mesh.vecVertices.size());
    for (const Vertex& vertex : mesh.vecVertices)
        points.push_back(Math::PointD(vertex.ptPosition) * place);
    std::vector<Triangle> triangles;
    triangles.reserve(mesh.vecFaces.size());
    for (const Face& face : mesh.vecFaces) {
        Triangle triangle;
        for (size_t i = 0; i < 3; ++i)
            triangle.corners[i] = points[face.nVertices[i]];
        triangle.box.Set(triangle.corners[0]);
        triangle.box.Extend(triangle.corners[1]);
        triangle.box.Extend(triangle.corners[2]);
        triangles.push_back(triangle);
    }
    return triangles;
}

Box GetBox(const Triangle* first, const Triangle* last)
{
    Box box = first->box;
    for (const Triangle* p = first; p != last; ++p)
        box.Extend(p->box);
    return box;
}

void KeepWithin(std::vector<Triangle>& triangles, const Box& box)
{
    std::erase_if(triangles, [&box](const Triangle& triangle) { return !triangle.box.Overlaps(box); });
}

/// An edge of the one goes through the other.
bool Pierces(const Corners& one, const Corners& other)
{
    const Math::VectorD normal = (other[1] - other[0]).Cross(other[2] - other[0]);
    for (size_t i = 0; i < 3; ++i) {
        const Math::PointD& from = one[i];
        const Math::PointD& to = one[(i + 1) % 3];
        const double fFrom = normal.Dot(from - other[0]);
        const double fTo = normal.Dot(to - other[0]);
        if (fFrom * fTo > 0 || std::abs(fFrom - fTo) < DBL_EPSILON)
            continue;
        const Math::PointD cut = from + (to - from) * (fFrom / (fFrom - fTo));
        bool bInside = true;
        for (size_t j = 0; j < 3; ++j)
            bInside &= normal.Cross(other[(j + 1) % 3] - other[j]).Dot(cut - other[j]) >= -DBL_EPSILON;
        if (bInside)
            return true;
    }
    return false;
}

/// In single precision, nowhere smaller than the box.
Math::BoundingBox Enclose(const Box& box)
{
    const auto below = [](double d) { return std::nextafter(static_cast<float>(d), -FLT_MAX); };
    const auto above = [](double d) { return std::nextafter(static_cast<float>(d), FLT_MAX); };
    return {{below(box.ptMin.x), below(box.ptMin.y), below(box.ptMin.z)},
            {above(box.ptMax.x), above(box.ptMax.y), above(box.ptMax.z)},
            0};
}

} // namespace

bool DoSurfacesMeet(const Renderable& a, const Math::Matrix& placeOfA, const Renderable& b,
                    const Math::Matrix& placeOfB)
{
    std::vector<Triangle> first = GetTriangles(a, placeOfA);
    std::vector<Triangle> second = GetTriangles(b, placeOfB);
    if (first.empty() || second.empty())
        return false;
    // Most of two jaws in bite is far from the other.
    KeepWithin(first, GetBox(second.data(), second.data() + second.size()));
    if (first.empty())
        return false;
    KeepWithin(second, GetBox(first.data(), first.data() + first.size()));
    std::vector<Math::BoundingBox> boxes;
    boxes.reserve(first.size());
    for (const Triangle& triangle : first)
        boxes.push_back(Enclose(triangle.box));
    const Mesh::BoxHierarchy hierarchy(boxes);
    return std::any_of(second.begin(), second.end(), [&](const Triangle& triangle) {
        const Math::BoundingBox region = Enclose(triangle.box);
        bool bMeets = false;
        hierarchy.Visit([&](const Math::BoundingBox& box) { return !bMeets && box.Overlaps(region); },
                        [&](uint32_t i) {
                            const Triangle& other = first[i];
                            bMeets = bMeets || (other.box.Overlaps(triangle.box) &&
                                                (Pierces(triangle.corners, other.corners) ||
                                                 Pierces(other.corners, triangle.corners)));
                        });
        return bMeets;
    });
}

} // namespace Kiru::Geometry
