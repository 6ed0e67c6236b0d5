/*
 * Finds what lies under a position in the view, either a face of the object or one of its marked
 * points. Face searches share one box hierarchy over the vertex and face arrays, built at the
 * first need and then reused. Point searches do without it: they bring the stored points into the
 * view and compare x and y.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/math/matrix.h"
#include "kiru/surface/facesearch.h"
#include "kiru/utils/log.h"

#include <new>

namespace Kiru::Geometry
{

const Mesh::BoxHierarchy& GeometryObject::GetFaceHierarchy()
try {
    const std::lock_guard lock(faceHierarchyLock);
    if (!faceHierarchy)
        faceHierarchy = std::make_unique<Mesh::BoxHierarchy>(MakeFaceHierarchy(vecVertices, vecFaces));
    return *faceHierarchy;
} catch (const std::bad_alloc&) {
    // The hierarchy is still unset here, so the next call tries to build it again; this call works
    // with an empty one.
    Utils::Log("GeometryObject::GetFaceHierarchy Memory error");
    static const Mesh::BoxHierarchy Nothing;
    return Nothing;
}

void GeometryObject::PreparePicking()
{
    // meshLock is taken before the faceHierarchyLock of GetFaceHierarchy. Code that needs both
    // must keep this order, or two threads can block each other.
    const std::lock_guard lock(meshLock);
    GetFaceHierarchy();
}

bool GeometryObject::Pick(float x, float y, float* pDepth, const Math::Matrix& viewMatrix,
                          Math::GeometryObjectPoint* pOut,
                          const std::function<bool(const Math::Point&)>& accept)
{
    if (!IsVisible())
        return false;
    Math::Matrix transform, matrix = viewMatrix;
    // Multiplied in last, the transform of the object acts on its points first and the view after
    // it.
    matrix.Multiply(GetTransform(transform));
    PickHit hit;
    if (!PickFace(GetFaceHierarchy(), vecVertices, vecFaces, x, y, matrix, *pDepth, hit, accept))
        return false;
    *pOut = {hit.ptPosition, static_cast<uint32_t>(typeCode), hit.nFace};
    return true;
}

std::vector<uint32_t> GeometryObject::FindFacesAround(const Math::Point& centre, float fRadius)
{
    return Kiru::Geometry::FindFacesAround(GetFaceHierarchy(), vecVertices, vecFaces, centre, fRadius);
}

int GeometryObject::FindPointAt(std::span<const Math::GeometryObjectPoint> points, float x, float y,
                                const Math::Matrix& view, float fTolerance) const
{
    if (!IsVisible())
        return -1;
    Math::Matrix world, matrix = view;
    matrix.Multiply(GetWorldMatrix(world));
    // The first point in list order within the tolerance wins, even if a later one is nearer, and
    // depth plays no part.
    for (size_t i = 0; i < points.size(); ++i) {
        const Math::Point p = points[i].ptPosition * matrix;
        if (Math::Point(p.x, p.y, 0).Distance({x, y, 0}) < fTolerance)
            return static_cast<int>(i);
    }
    return -1;
}

int GeometryObject::FindContourPointAt(float x, float y, const Math::Matrix& view) const
{
    return FindPointAt(parameters.contourPoints, x, y, view, 0.03f);
}

int GeometryObject::FindSecondPointAt(float x, float y, const Math::Matrix& view) const
{
    return FindPointAt(parameters.secondPoints, x, y, view, 0.05f);
}

int GeometryObject::FindObjectPointAt(float x, float y, const Math::Matrix& view) const
{
    return FindPointAt(parameters.objectPoints, x, y, view, 0.01f);
}

} // namespace Kiru::Geometry
