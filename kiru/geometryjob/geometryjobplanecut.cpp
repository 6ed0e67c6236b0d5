/*
 * Cuts a model by subtracting a solid that fills the space beyond each plane, then drops the loose
 * parts left there. ChooseWork collects the planes that run through a model, Do applies them one
 * after the other, and Complete hands the planes on to the result. What counts as beyond is the
 * side where Evaluate is positive, with OnCutPlane as the tolerance throughout.
 */
#include "kiru/geometryjob/geometryjobplanecut.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/measurements/customplane.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/solidbeyond.h"
#include "kiru/utils/log.h"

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
    // Indexed by part number, though sized by faces: there can't be more parts than faces. One
    // vertex clearly on the near side keeps its whole part. With a tolerance t, a part reaching
    // from -2t to 0 stays, and one from 0 to 3t goes.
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

// Vertices within the tolerance count for neither side, so a model that merely touches the plane
// with a flat face isn't cut.
bool Cuts(const Math::Plane& plane, const GeometryObject& object)
{
    bool bAbove = false, bBelow = false;
    for (const Vertex& vertex : object.vecVertices) {
        const double distance = plane.Evaluate(vertex.ptPosition);
        bAbove |= distance > OnCutPlane;
        bBelow |= distance < -OnCutPlane;
    }
    return bAbove && bBelow;
}

GeometryObjectRef Cut(GeometryJob& job, const GeometryObjectRef& pObject, const Math::Plane& plane)
{
    if (!Cuts(plane, *pObject))
        return pObject;
    auto pBeyond = Utils::MakeRef<GeometryObject>(pObject->owner);
    MeshArrays beyond = MakeSolidBeyond(plane, pObject->boundBox);
    pBeyond->vecVertices = std::move(beyond.vertices);
    pBeyond->vecFaces = std::move(beyond.faces);
    GeometryObjectRef pResult = job.Subtract(*pObject, *pBeyond);
    if (!pResult) {
        Utils::Log("Cut Nothing is left of %ls", pObject->parameters.name.c_str());
        return {};
    }
    const std::vector<bool> uncut = FindPartsBeyond(*pResult, plane);
    // An empty mask and one that marks every face both end here, so the filter below always has
    // something to keep and something to drop.
    if (std::find(uncut.begin(), uncut.end(), false) == uncut.end())
        return pResult;
    GeometryObjectRef pRest = pResult->CreateObjectFromFaceMask(uncut, false);
    if (pRest)
        GeometryJob::TakeOverState(*pRest, *pObject);
    return pRest;
}

} // namespace

GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, PlaneWork& work)
{
    GeometryObjectRef pResult = pModel;
    // Each plane works on what the one before has left. If none cuts, pResult is still pModel
    // itself.
    for (const Math::Plane& plane : work.planes) {
        pResult = Cut(job, pResult, plane);
        if (!pResult)
            return {};
    }
    return job.KeepSolid(pResult, *pModel);
}

GeometryJobPlaneCut::GeometryJobPlaneCut(Geometry* pDocument, bool bRed, bool bBlue, bool bGreen)
    : GeometryJobWork(pDocument), bRedPlane(bRed), bBluePlane(bBlue), bGreenPlane(bGreen)
{
}

void GeometryJobPlaneCut::DoThreadJob()
{
    GeometryJobWork::DoThreadJob();
    bResult = pGeometry && IsSucceeded();
}

std::optional<ModelWork> GeometryJobPlaneCut::ChooseWork(GeometryObject& model)
{
    // A cavity that was made here is made anew in what the planes leave.
    if (bSpareCut && (HasFinishedBase(model) || (IsHollow(model) && !FindWork<BaseWork>(model))))
        return {};
    UpdateCutPlanes(model);
    PlaneWork work;
    // A model has a single side plane, whichever jaw it is; the jaw only decides which of the two
    // flags asks for it.
    for (const auto& [bWanted, pPlane] :
         {std::pair(bRedPlane, model.redCutPlane),
          {model.IsLowerJawObject() ? bGreenPlane : bBluePlane, model.sideCutPlane}}) {
        // No value means either not wanted or not to be had, which is why bWanted is asked again
        // below: only the second is a failure.
        const auto plane = bWanted ? GetPlaneInObject(*pPlane, model) : std::nullopt;
        // One that has cut already has nothing to do, nor anything to ask.
        if (plane && Cuts(*plane, model))
            work.planes.push_back(*plane);
        else if (bWanted && !plane)
            SetFailure({});
    }
    return work.planes.empty() ? std::nullopt : std::optional<ModelWork>(work);
}

void GeometryJobPlaneCut::Complete(const GeometryObject& before, GeometryObject& result)
{
    result.redCutPlane = before.redCutPlane;
    result.sideCutPlane = before.sideCutPlane;
}

} // namespace Kiru::Geometry
