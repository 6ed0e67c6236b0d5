#include "kiru/geometryjob/geometryjobplanecut.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/measurements/customplane.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/log.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A box that stands on the plane, on the side to which it looks, and covers all of the object there.
GeometryObjectRef MakeSolidBeyond(const GeometryObject& object, const Math::Plane& plane)
{
    const Math::PointD centre(object.boundBox.GetCenter());
    const double size = Math::PointD(object.boundBox.ptMin).Distance(Math::PointD(object.boundBox.ptMax));
    Math::VectorD up(plane.vNormal);
    up.Normalize();
    const Math::PointD foot = centre - up * plane.SignedDistance(Math::Point(centre));
    // Any direction in the plane will do.
    Math::VectorD u = up.Cross(std::abs(up.x) < 0.7 ? Math::VectorD(1, 0, 0) : Math::VectorD(0, 1, 0));
    u.Normalize();
    const Math::VectorD v = up.Cross(u);

    auto pSolid = Utils::MakeRef<GeometryObject>(object.owner);
    for (const double height : {0.0, 2 * size}) {
        for (const auto& [a, b] : {std::pair(-1, -1), {1, -1}, {1, 1}, {-1, 1}})
            pSolid->vecVertices.emplace_back(
                Math::Point(foot + u * (a * size) + v * (b * size) + up * height));
    }
    constexpr std::array<uint32_t, 3> Triangles[] = {{0, 1, 2}, {0, 2, 3}, {4, 6, 5}, {4, 7, 6},
                                                     {0, 5, 1}, {0, 4, 5}, {1, 6, 2}, {1, 5, 6},
                                                     {2, 7, 3}, {2, 6, 7}, {3, 4, 0}, {3, 7, 4}};
    for (const auto& corners : Triangles)
        pSolid->vecFaces.emplace_back().nVertices = corners;
    return pSolid;
}

/// Loose parts that lie wholly beyond the plane were not cut, so they are still there. Marks their faces;
/// empty when there are none.
std::vector<bool> FindPartsBeyond(const GeometryObject& object, const Math::Plane& plane)
{
    const std::vector<Vertex>& vertices = object.vecVertices;
    if (std::none_of(vertices.begin(), vertices.end(),
                     [&](const Vertex& v) { return plane.Evaluate(v.ptPosition) > OnCutPlane; }))
        return {};
    const std::vector<uint32_t> parts = NumberParts(object.vecFaces, object.GetVertexCount());
    std::vector<bool> kept(parts.size());
    for (size_t f = 0; f < parts.size(); ++f) {
        for (const uint32_t v : object.vecFaces[f].nVertices) {
            if (plane.Evaluate(vertices[v].ptPosition) < -OnCutPlane)
                kept[parts[f]] = true;
        }
    }
    std::vector<bool> beyond(parts.size());
    for (size_t f = 0; f < parts.size(); ++f)
        beyond[f] = !kept[parts[f]];
    return beyond;
}

} // namespace

GeometryJobPlaneCut::GeometryJobPlaneCut(Geometry* pDocument, bool bRed, bool bBlue, bool bGreen)
    : GeometryJob(pDocument), bRedPlane(bRed), bBluePlane(bBlue), bGreenPlane(bGreen)
{
}

void GeometryJobPlaneCut::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    ReplaceObjects(
        [this](const GeometryObject& object) {
            return bRedPlane || (object.IsLowerJawObject() ? bGreenPlane : bBluePlane);
        },
        [this](const GeometryObjectRef& pObject) { return CutByAll(pObject); });
    bResult = pGeometry && IsSucceeded();
    qCDebug(Utils::Trace) << "Cut in" << Utils::GetTickCount() - start;
}

/// The object itself when there is nothing to cut, null on failure.
GeometryObjectRef GeometryJobPlaneCut::CutByAll(const GeometryObjectRef& pSource)
{
    const bool bSidePlane = pSource->IsLowerJawObject() ? bGreenPlane : bBluePlane;
    UpdateCutPlanes(*pSource);
    GeometryObjectRef pObject = pSource;
    for (const auto& [bWanted, pPlane] :
         {std::pair(bRedPlane, pSource->redCutPlane), {bSidePlane, pSource->sideCutPlane}}) {
        if (!bWanted || !pObject)
            continue;
        const std::optional<Math::Plane> plane = GetPlaneInObject(*pPlane, *pSource);
        pObject = plane ? Cut(pObject, *plane) : GeometryObjectRef();
    }
    pObject = KeepSolid(pObject, *pSource);
    if (pObject && pObject != pSource) {
        pObject->redCutPlane = pSource->redCutPlane;
        pObject->sideCutPlane = pSource->sideCutPlane;
    }
    return pObject;
}

GeometryObjectRef GeometryJobPlaneCut::Cut(const GeometryObjectRef& pObject, const Math::Plane& plane) const
{
    bool bAbove = false, bBelow = false;
    for (const Vertex& vertex : pObject->vecVertices) {
        const double distance = plane.Evaluate(vertex.ptPosition);
        bAbove |= distance > OnCutPlane;
        bBelow |= distance < -OnCutPlane;
    }
    if (!bAbove || !bBelow)
        return pObject;
    GeometryObjectRef pResult = Subtract(*pObject, *MakeSolidBeyond(*pObject, plane));
    if (!pResult) {
        Utils::Log("GeometryJobPlaneCut::Cut Nothing is left of %ls", pObject->parameters.name.c_str());
        return {};
    }
    const std::vector<bool> beyond = FindPartsBeyond(*pResult, plane);
    if (std::find(beyond.begin(), beyond.end(), false) == beyond.end())
        return pResult;
    GeometryObjectRef pRest = pResult->CreateObjectFromFaceMask(beyond, false);
    if (pRest)
        TakeOverState(*pRest, *pObject);
    return pRest;
}

} // namespace Kiru::Geometry
