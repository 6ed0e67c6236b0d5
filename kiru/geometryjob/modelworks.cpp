#include "kiru/geometryjob/modelworks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/text/labels.h"

#include <QCoreApplication>

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

template <typename Work>
bool Is(const ModelWork& work)
{
    return std::holds_alternative<Work>(work);
}

/// Unlike the plane at the back, which stands upright.
bool CutsBase(const Math::Plane& plane)
{
    return std::abs(plane.c) > std::hypot(plane.a, plane.b) / 2;
}

/// What has to be taken back before a work: from the last one to the first that it comes before, or replaces.
std::vector<const ModelOrigin*> FindLaterWorks(const GeometryObject& model, const ModelWork& work)
{
    std::vector<const ModelOrigin*> works;
    size_t nLater = 0;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        works.push_back(p);
        if (p->work.index() > work.index() || (p->work.index() == work.index() && !Is<PlaneWork>(work)))
            nLater = works.size();
    }
    works.resize(nLater);
    return works;
}

GeometryObjectRef DoAny(GeometryJob& job, const GeometryObjectRef& pModel, ModelWork& work)
{
    return std::visit(
        [&](auto& known) -> GeometryObjectRef {
            if constexpr (requires { Do(job, pModel, known); })
                return Do(job, pModel, known);
            else
                return {};
        },
        work);
}

/// The model that a work has found. That of a reopened case is made again, and kept.
GeometryObjectRef GetModelBefore(GeometryJob& job, const ModelOrigin& origin)
{
    const GeometryObjectRef& pBefore = origin.pBefore;
    if (FindMeshBefore(origin))
        return pBefore;
    const ModelOrigin* pEarlier = pBefore->parameters.origin.get();
    const GeometryObjectRef pSource =
        pEarlier && pEarlier->pBefore ? GetModelBefore(job, *pEarlier) : nullptr;
    if (!pSource)
        return {};
    ModelWork work = pEarlier->work;
    GeometryObjectRef pMade = DoAny(job, pSource, work);
    if (pMade && !pEarlier->way.IsIdentity() && (pMade = job.MakeCopy(*pMade)))
        pMade->TransformMesh(pEarlier->way);
    return pMade && pBefore->CopyGeometry(pMade, 0) ? pBefore : GeometryObjectRef();
}

/// Nothing would come out that isn't there.
bool IsSame(const ModelWork& done, const ModelWork& wanted)
{
    if (done.index() != wanted.index())
        return false;
    const auto isNear = [](float a, float b) { return std::abs(a - b) < 0.01f; };
    const auto isSamePlace = [](const Math::Point& a, const Math::Point& b) { return a.Distance(b) < 0.01f; };
    // That of a diagnostic model goes by planes, of which this says nothing. A base that was turned stands no
    // longer as one would that is made now.
    if (const auto* pBase = std::get_if<BaseWork>(&done))
        return !pBase->points.empty() && !IsTurn(pBase->way) &&
               std::ranges::equal(pBase->points, std::get<BaseWork>(wanted).points, isSamePlace);
    if (const auto* pHollow = std::get_if<HollowWork>(&done)) {
        const auto& hollow = std::get<HollowWork>(wanted);
        return isNear(pHollow->fWall, hollow.fWall) && (!pHollow->bStaysSolid || hollow.bStaysSolid);
    }
    if (const auto* pDrains = std::get_if<DrainWork>(&done)) {
        const auto& drains = std::get<DrainWork>(wanted);
        return isNear(pDrains->fRadius, drains.fRadius) && isNear(pDrains->fHeight, drains.fHeight) &&
               drains.places.empty();
    }
    if (const auto* pLabel = std::get_if<LabelWork>(&done)) {
        const auto& label = std::get<LabelWork>(wanted);
        return pLabel->text == label.text && isNear(pLabel->fSize, label.fSize) &&
               isNear(pLabel->fDepth, label.fDepth) && isSamePlace(pLabel->place, label.place);
    }
    return false;
}

/// A drain has to get through the new wall, and letters must not.
void FollowWall(ModelWork& work, float fWall)
{
    if (auto* pDrains = std::get_if<DrainWork>(&work)) {
        pDrains->fHeight = Tabs::GetHoleHeight(fWall);
        // Who has found the places finds better ones.
        if (pDrains->bFillsCavities)
            pDrains->places.clear();
    } else if (auto* pLabel = std::get_if<LabelWork>(&work))
        pLabel->fDepth = Tabs::GetTextDepth(fWall);
}

/// In the old places, as far as they suit the model as it is now.
GeometryObjectRef DoAgain(GeometryJob& job, const GeometryObjectRef& pModel, ModelWork& work)
{
    if (auto* pLabel = std::get_if<LabelWork>(&work))
        Text::KeepOnBase(*pLabel, *pModel);
    auto* pDrains = std::get_if<DrainWork>(&work);
    if (!pDrains)
        return DoAny(job, pModel, work);
    const DrainFinder finder(*pModel);
    for (Math::Point& place : pDrains->places)
        place = finder.GetBasePoint(place);
    const bool bFillsCavities = std::exchange(pDrains->bFillsCavities, false);
    GeometryObjectRef pDrained = Do(job, pModel, *pDrains);
    pDrains->bFillsCavities = bFillsCavities;
    if (!pDrained ||
        (!pDrains->bOpensSlit && CountBodies(pDrained->vecVertices, pDrained->vecFaces).nCavities == 0))
        return pDrained;
    pDrains->places.clear();
    return Do(job, pModel, *pDrains);
}

} // namespace

GeometryObjectRef DoInTurn(GeometryJob& job, const GeometryObjectRef& pModel, ModelWork work)
{
    const std::vector<const ModelOrigin*> later = FindLaterWorks(*pModel, work);
    const bool bReplaces = !later.empty() && later.back()->work.index() == work.index();
    // All is done where the model stands now.
    std::vector<ModelWork> works;
    Math::Matrix way;
    for (const ModelOrigin* pOrigin : later) {
        way.Multiply(pOrigin->way);
        if (!Is<OtherWork>(pOrigin->work))
            MoveWork(*works.insert(works.begin(), pOrigin->work), way);
    }
    if (bReplaces && IsSame(works.front(), work))
        return pModel;
    if (const auto* pHollow = std::get_if<HollowWork>(&work)) {
        for (ModelWork& next : works)
            FollowWall(next, pHollow->fWall);
    }
    // Planes that were placed by a base lie askew to the one that replaces it.
    if (bReplaces && Is<BaseWork>(work) && IsTurn(std::get<BaseWork>(works.front()).way))
        std::erase_if(works, Is<PlaneWork>);
    if (bReplaces)
        works.front() = std::move(work);
    else
        works.insert(works.begin(), std::move(work));

    GeometryObjectRef pResult = later.empty() ? pModel : GetModelBefore(job, *later.back());
    if (!pResult) {
        job.SetFailure(
            QCoreApplication::translate(
                "Geometry", "\"%1\" can't be changed any more: its file doesn't hold the model from before.")
                .arg(GetShownName(*pModel))
                .toStdWString());
        return {};
    }
    if (later.size() > 1) {
        // What was made between the two gives way to new models.
        PackFormer(*later.front()->pBefore, *pResult);
        pModel->undoModel = pResult->undoModel;
    }
    if (!way.IsIdentity()) {
        pResult = job.MakeCopy(*pResult);
        if (!pResult)
            return {};
        pResult->TransformMesh(way);
    }
    const GeometryObjectRef pStart = pResult;
    for (ModelWork& next : works) {
        const bool bFirst = &next == &works.front();
        const GeometryObjectRef pMade = bFirst ? DoAny(job, pResult, next) : DoAgain(job, pResult, next);
        if (!pMade)
            return {};
        if (bFirst && pMade == pStart && !bReplaces)
            return pModel;
        // Whether it was given hollow is judged before it is changed. What gets a base was open.
        if (bFirst && !Is<BaseWork>(next) && !pStart->parameters.origin)
            IsHollow(*pStart);
        if (pMade != pResult)
            SetOrigin(*pMade, std::move(next), pResult);
        pResult = pMade;
    }
    if (pResult == pStart)
        pResult = job.MakeCopy(*pStart);
    if (pResult) {
        const auto pOrigin = pResult->parameters.origin;
        GeometryJob::TakeOverState(*pResult, *pModel);
        pResult->parameters.origin = pOrigin;
    }
    return pResult;
}

const GeometryObject& SeeBefore(const GeometryObject& model, const ModelWork& work)
{
    const std::vector<const ModelOrigin*> later = FindLaterWorks(model, work);
    const bool bInPlace = std::ranges::all_of(later, [](const auto* p) { return p->way.IsIdentity(); });
    const GeometryObject* pBefore = bInPlace && !later.empty() ? FindMeshBefore(*later.back()) : nullptr;
    return pBefore ? *pBefore : model;
}

bool LosesHandwork(const GeometryObject& model, const ModelWork& work)
{
    const std::vector<const ModelOrigin*> later = FindLaterWorks(model, work);
    const std::optional<ModelWork> done = FindWorkOfKind(model, work.index());
    return std::ranges::any_of(later, [](const auto* p) { return Is<OtherWork>(p->work); }) &&
           !(done && IsSame(*done, work));
}

bool IsDoneOtherwise(const GeometryObject& model, const ModelWork& wanted)
{
    const std::optional<ModelWork> done = FindWorkOfKind(model, wanted.index());
    return done && !IsSame(*done, wanted);
}

bool IsHollow(GeometryObject& model)
{
    GeometryObject* pFirst = &model;
    while (const ModelOrigin* pOrigin = pFirst->parameters.origin.get()) {
        // Without a place for any drain, the cavity was filled.
        if (const auto* pDrains = std::get_if<DrainWork>(&pOrigin->work); pDrains && pDrains->places.empty())
            return false;
        if (const auto* pHollow = std::get_if<HollowWork>(&pOrigin->work))
            return !pHollow->bStaysSolid;
        if (const auto* pGiven = std::get_if<GivenWork>(&pOrigin->work))
            return pGiven->bHollow;
        if (Is<BaseWork>(pOrigin->work))
            return false;
        pFirst = pOrigin->pBefore;
    }
    pFirst->UnpackMesh();
    // What is open is a scan, of which nothing is known yet.
    if (!IsSolid(pFirst->vecVertices, pFirst->vecFaces))
        return false;
    const bool bLabelled = LooksLabelled(pFirst->vecVertices, pFirst->vecFaces, pFirst->IsLowerJawObject());
    const bool bBased = LooksBased(pFirst->vecVertices, pFirst->vecFaces, pFirst->IsLowerJawObject());
    // Where a wall is missing, the cavity is none, but the others stand on its floor.
    constexpr double ThickestWalls = 3.3;
    const bool bHollow = LooksHollow(pFirst->vecVertices, pFirst->vecFaces, pFirst->IsLowerJawObject()) ||
                         (!bBased && IsThinShell(pFirst->vecVertices, pFirst->vecFaces, ThickestWalls) &&
                          HasFloor(pFirst->vecVertices, pFirst->vecFaces));
    SetOrigin(*pFirst, GivenWork{bHollow, bLabelled, bBased}, nullptr);
    return bHollow;
}

bool CameLabelled(GeometryObject& model)
{
    // Both are judged at once.
    IsHollow(model);
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        // The letters went with the old one.
        if (Is<BaseWork>(p->work))
            return false;
        if (const auto* pGiven = std::get_if<GivenWork>(&p->work))
            return pGiven->bLabelled;
    }
    return false;
}

bool HasFinishedBase(GeometryObject& model)
{
    // All is judged at once.
    IsHollow(model);
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        // The red plane alone leaves the base as high as it was.
        if (const auto* pCut = std::get_if<PlaneWork>(&p->work);
            pCut && std::ranges::any_of(pCut->planes, CutsBase))
            return true;
        if (const auto* pBase = std::get_if<BaseWork>(&p->work))
            return pBase->points.empty();
        if (const auto* pGiven = std::get_if<GivenWork>(&p->work))
            return pGiven->bBased;
    }
    return false;
}

} // namespace Kiru::Geometry
