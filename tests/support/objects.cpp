#include "tests/support/objects.h"

using namespace Kiru;

Geometry::GeometryObjectRef MakeObject(const Fixtures::Surface& surface, Geometry::Geometry* pDocument)
{
    std::vector<Math::Point> corners;
    for (const auto& face : surface.faces) {
        for (int v : face)
            corners.push_back(surface.points[v]);
    }
    auto pObject = Utils::MakeRef<Geometry::GeometryObject>(pDocument);
    pObject->SetTriangles(corners);
    pObject->CalculateAxes();
    return pObject;
}

Fixtures::Surface GetSurface(const Geometry::GeometryObject& object)
{
    Fixtures::Surface surface;
    for (const Geometry::Vertex& vertex : object.vecVertices)
        surface.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : object.vecFaces) {
        const auto& [a, b, c] = face.nVertices;
        surface.faces.push_back({static_cast<int>(a), static_cast<int>(b), static_cast<int>(c)});
    }
    return surface;
}
