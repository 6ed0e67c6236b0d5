#include "kiru/geometryjob/geometryjobholes.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/surface/repair/mendsurface.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// Takes places out of the list whose upright drills pass each other: they can be subtracted at once. Where
/// drills overlap, one would leave its wall in the hole of the other.
std::vector<Math::Point> TakeSeparatePlaces(std::vector<Math::Point>& places, float fRadius)
{
    constexpr float Gap = 0.1f;
    std::vector<Math::Point> taken, left;
    for (const Math::Point& place : places) {
        const bool bApart = std::ranges::all_of(taken, [&](const Math::Point& other) {
            return std::hypot(place.x - other.x, place.y - other.y) > 2 * fRadius + Gap;
        });
        (bApart ? taken : left).push_back(place);
    }
    places = std::move(left);
    return taken;
}

void Append(GeometryObject& object, const GeometryObject& other)
{
    const uint32_t nFirst = object.GetVertexCount();
    object.vecVertices.insert(object.vecVertices.end(), other.vecVertices.begin(), other.vecVertices.end());
    for (Face face : other.vecFaces) {
        for (uint32_t& v : face.nVertices)
            v += nFirst;
        object.vecFaces.push_back(face);
    }
    object.GeometryChanged();
}

/// The model itself when it has none.
GeometryObjectRef FillCavities(const GeometryObjectRef& pModel)
{
    const std::vector<bool> around = FindCavityFaces(pModel->vecVertices, pModel->vecFaces);
    if (around.empty() || !IsSolid(pModel->vecVertices, pModel->vecFaces))
        return pModel;
    GeometryObjectRef pFilled = pModel->CreateObjectFromFaceMask(around, false);
    if (pFilled)
        GeometryJob::TakeOverState(*pFilled, *pModel);
    return pFilled;
}

GeometryObjectRef Drill(GeometryJob& job, const GeometryObjectRef& pModel, const DrainFinder& finder,
                        DrainWork& work)
{
    const bool bLower = pModel->IsLowerJawObject();
    // Away from the teeth.
    Math::Vector direction(0, 0, bLower ? -1.0f : 1.0f);
    GeometryObjectRef pObject = pModel;
    std::vector<Math::Point> places = work.places;
    work.bOpensSide = false;
    while (!places.empty() && pObject) {
        GeometryObjectRef pDrills;
        for (const Math::Point& place : TakeSeparatePlaces(places, work.fRadius)) {
            const DrainFinder::Drain drain = finder.Examine(place, work.fRadius, work.fHeight);
            work.bOpensSide |= drain.bPierces;
            const GeometryObjectRef pDrill = pModel->owner->CreateHoleCylinders(
                {{place}}, drain.fRadius, drain.fDepth, direction, !bLower);
            if (pDrills)
                Append(*pDrills, *pDrill);
            else
                pDrills = pDrill;
        }
        pObject = job.Subtract(*pObject, *pDrills);
    }
    return pObject;
}

} // namespace

GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, DrainWork& work)
{
    const DrainFinder finder(*pModel);
    if (work.places.empty())
        finder.FindPlaces(work.fRadius, work.fHeight, work.places);
    work.bOpensSlit = finder.HasSlitsOnly(work.places, work.fRadius, work.fHeight);
    const GeometryObjectRef pDrained = job.KeepSolid(Drill(job, pModel, finder, work), *pModel);
    return pDrained && work.bFillsCavities ? FillCavities(pDrained) : pDrained;
}

std::optional<ModelWork> GeometryJobHoles::ChooseWork(GeometryObject& model)
{
    const Tabs::HollowParameters& parameters = *Tabs::GetHollowParameters();
    DrainWork work{{}, parameters.fHoleRadius, parameters.fHoleHeight, bUnattended};
    // A drained model from a file has no cavity to open either.
    if (bUnattended)
        return FindWork<HollowWork>(model) || CountBodies(model.vecVertices, model.vecFaces).nCavities > 0
                   ? std::optional<ModelWork>(work)
                   : std::nullopt;
    for (const Math::GeometryObjectPoint& point : model.parameters.secondPoints)
        work.places.push_back(point.ptPosition);
    // Other numbers alone drill the same places anew.
    if (const auto drilled = FindWork<DrainWork>(model);
        drilled && work.places.empty() && IsDoneOtherwise(model, work))
        work.places = drilled->places;
    return work.places.empty() ? std::nullopt : std::optional<ModelWork>(work);
}

void GeometryJobHoles::Complete(const GeometryObject& before, GeometryObject& result)
{
    result.parameters.secondPoints.clear();
    // What committing leaves has no place without a folder of the case.
    if (ApplicationSettings::GetInstance()->wsCaseBarcode.empty())
        return;
    // From a copy: committing numbers the faces anew, and undo brings the model itself back.
    if (const GeometryObjectRef pCopy = bUnattended ? nullptr : pGeometry->CreateObjectCopy(&before)) {
        pCopy->BuildMesh();
        pCopy->CommitMesh();
    }
}

} // namespace Kiru::Geometry
