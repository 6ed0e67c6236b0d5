#include "kiru/geometryjob/geometryjobopening.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/surface/columnlook.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/smoothborder.h"
#include "kiru/surface/repair/unfoldsolid.h"

namespace Kiru::Geometry
{

namespace
{

bool IsSound(const GeometryObject& closed)
{
    const ColumnLook look = LookAlongColumns(closed.vecVertices, closed.vecFaces, closed.boundBox);
    constexpr ModelLimits limits;
    return look.fFolded <= limits.fFolded && look.fPierced <= limits.fPierced &&
           look.fStanding >= limits.fStanding && !IsFloorSlanted(closed);
}

/// Plaster that was scanned open below.
bool CloseBelow(GeometryObject& plaster, const Math::Vector& toFloor)
{
    MendSurface(plaster.vecVertices, plaster.vecFaces, &plaster.vecTexCoords);
    MarkScan(plaster.vecFaces);
    if (!AddFloor(plaster.vecVertices, plaster.vecFaces, toFloor))
        return false;
    if (!plaster.vecTexCoords.empty())
        plaster.vecTexCoords.resize(plaster.vecFaces.size());
    return true;
}

/// What lacks nothing but a flat floor gets one, as close to its teeth as that of any other model. Null where
/// that isn't all.
GeometryObjectRef GiveFlatFloor(const GeometryJob& job, const GeometryObjectRef& pModel)
{
    const Math::Vector toFloor = GetWayToRoots(pModel->IsUpperJawObject());
    const GeometryObjectRef pLevel = job.MakeCopy(*pModel);
    const bool bClosed = IsSolid(pModel->vecVertices, pModel->vecFaces);
    if (!pLevel ||
        !(bClosed ? LevelFloor(pLevel->vecVertices, pLevel->vecFaces, toFloor)
                  : CloseBelow(*pLevel, toFloor)) ||
        MendSolid(pLevel->vecVertices, pLevel->vecFaces, true, &pLevel->vecTexCoords) == SolidState::Broken)
        return {};
    pLevel->GeometryChanged();
    pLevel->parameters.origin = {};
    // It needs no form any more.
    pLevel->parameters.objectPoints.clear();
    const std::optional<Math::Plane> plane = ProposeBasePlane(*pLevel);
    if (!plane)
        return {};
    GeometryJobPlaneCut cut(pModel->owner, false, true, true);
    PlaneWork work{{*plane}};
    const GeometryObjectRef pCut = Do(cut, pLevel, work);
    const bool bGood = pCut && pCut != pLevel &&
                       LooksBased(pCut->vecVertices, pCut->vecFaces, pCut->IsLowerJawObject()) &&
                       (bClosed || !HasRaggedWalls(pCut->vecVertices, pCut->vecFaces, toFloor)) &&
                       LookAtModel(GetScanRecord(pModel->GetRelief(), pModel->IsUpperJawObject()),
                                   pCut->vecVertices, pCut->vecFaces)
                           .empty();
    if (!bGood)
        return {};
    // What the scan lacks of its teeth, or has above them, is told of it.
    if (!bClosed)
        SetOrigin(*pCut, BaseWork(), pModel);
    return pCut;
}

} // namespace

GeometryJobOpening::GeometryJobOpening(Geometry* pDocument, bool bClosedToo)
    : GeometryJob(pDocument), bClosedToo_(bClosedToo)
{
}

bool GeometryJobOpening::IsToBeOpened(GeometryObject& jaw) const
{
    // The base that a scan got here is made anew from that, not opened again.
    if (FindWork<BaseWork>(jaw))
        return false;
    if (!IsSolid(jaw.vecVertices, jaw.vecFaces))
        return jaw.GetRelief().HasWalls();
    // A hollow one has its base, and something in it. And what stands flat on a floor is finished, whatever
    // that looks like: nothing would get better.
    return bClosedToo_ && !IsHollow(jaw) && !(HasFinishedBase(jaw) && IsSound(jaw));
}

void GeometryJobOpening::DoThreadJob()
{
    ReplaceObjects([](const GeometryObject& object) { return object.IsJawObject(); },
                   [this](const GeometryObjectRef& pSource) {
                       constexpr int SmoothingPasses = 5;
                       if (!IsToBeOpened(*pSource))
                           return pSource;
                       if (const GeometryObjectRef pFlat = GiveFlatFloor(*this, pSource))
                           return pFlat;
                       const GeometryObjectRef pOpen = MakeCopy(*pSource);
                       if (!pOpen || !OpenBelow(*pOpen, true))
                           return pOpen ? pSource : pOpen;
                       SmoothScanBorder(pOpen->vecVertices, pOpen->vecFaces, SmoothingPasses);
                       pOpen->GeometryChanged();
                       // It is a scan again. Its border runs close to teeth of which nothing is missing.
                       pOpen->parameters.origin = {};
                       pOpen->GetRelief().SetOpened(true);
                       pOpen->GetRelief().holesInTeeth[pOpen->IsUpperJawObject()].Get(
                           [&] { return FindHolesInTeeth(*pSource); });
                       return pOpen;
                   });
}

} // namespace Kiru::Geometry
