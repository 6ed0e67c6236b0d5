#include "kiru/geometryjob/geometryjobplanecut.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/measurements/customplane.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/solidbeyond.h"
#include "kiru/utils/log.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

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
            return (bRedPlane || (object.IsLowerJawObject() ? bGreenPlane : bBluePlane)) &&
                   !(bSpareHollow && IsHollow(object));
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
    auto pBeyond = Utils::MakeRef<GeometryObject>(pObject->owner);
    MeshArrays beyond = MakeSolidBeyond(plane, pObject->boundBox);
    pBeyond->vecVertices = std::move(beyond.vertices);
    pBeyond->vecFaces = std::move(beyond.faces);
    GeometryObjectRef pResult = Subtract(*pObject, *pBeyond);
    if (!pResult) {
        Utils::Log("GeometryJobPlaneCut::Cut Nothing is left of %ls", pObject->parameters.name.c_str());
        return {};
    }
    const std::vector<bool> uncut = FindPartsBeyond(*pResult, plane);
    if (std::find(uncut.begin(), uncut.end(), false) == uncut.end())
        return pResult;
    GeometryObjectRef pRest = pResult->CreateObjectFromFaceMask(uncut, false);
    if (pRest)
        TakeOverState(*pRest, *pObject);
    return pRest;
}

} // namespace Kiru::Geometry
