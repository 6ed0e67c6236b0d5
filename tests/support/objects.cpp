/*
 * Turns the plain surfaces of the tests into mesh objects and back, puts objects into documents,
 * and picks points on a scan by its open edges and its height.
 */
#include "tests/support/objects.h"

#include "kiru/geometry/document/geometry.h"

#include <algorithm>
#include <cmath>

using namespace Kiru;

Geometry::GeometryObjectRef MakeObject(const Fixtures::Surface& surface, Geometry::Geometry* pDocument)
{
    // Points shared by faces are repeated, as the object takes bare corners: four triangles give
    // twelve.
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

// The returned pointer holds no reference, so it is good only while something else, such as the
// document, keeps the object.
Geometry::GeometryObject* AddObject(Geometry::Geometry& document, int code, const Fixtures::Surface& surface)
{
    const auto pObject = MakeObject(surface, &document);
    pObject->SetType(code);
    document.AddObject(pObject);
    return pObject;
}

Geometry::GeometryObject* AddObject(Geometry::Geometry& document, int code)
{
    const auto pObject = Utils::MakeRef<Geometry::GeometryObject>(&document);
    pObject->SetType(code);
    document.AddObject(pObject);
    return pObject;
}

std::vector<int> GetTypeCodes(const Geometry::Geometry& document)
{
    std::vector<int> codes;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects)
        codes.push_back(pObject->typeCode);
    return codes;
}

// The vertices keep their order, so the indices of the faces fit without a change.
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

void PickFormPoints(Geometry::GeometryObject& scan)
{
    const bool bUpper = scan.IsUpperJawObject();
    std::list<std::list<uint32_t>> loops;
    scan.FindHoles(loops);
    // The start values lie on the wrong sides, so that the first edge point within them replaces
    // both. The points of all holes compete; without a hole the start values remain.
    Math::Point left(1000, 0, 0), right(-1000, 0, 0);
    for (const std::list<uint32_t>& loop : loops) {
        for (const uint32_t v : loop) {
            const Math::Point& p = scan.vecVertices[v].ptPosition;
            if (p.x < left.x)
                left = p;
            if (p.x > right.x)
                right = p;
        }
    }
    Math::Point teeth(0, 0, bUpper ? 1000.0f : -1000.0f);
    for (const Geometry::Vertex& vertex : scan.vecVertices) {
        const Math::Point& p = vertex.ptPosition;
        // Only vertices less than 1 from the middle count: ends at -30 and 34 give 2, so x must
        // lie between 1 and 3. The lowest of them wins on an upper jaw, the highest on a lower
        // one.
        if (std::abs(p.x - (left.x + right.x) / 2) < 1 && (bUpper ? p.z < teeth.z : p.z > teeth.z))
            teeth = p;
    }
    // The order of the points depends on the jaw: an upper one begins with the smallest x, a lower
    // one with the largest.
    if (!bUpper)
        std::swap(left, right);
    scan.parameters.objectPoints.clear();
    for (const Math::Point& p : {left, right, teeth})
        scan.parameters.objectPoints.push_back({p, static_cast<uint32_t>(scan.typeCode), 0});
}
