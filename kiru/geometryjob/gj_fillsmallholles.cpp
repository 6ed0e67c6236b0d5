/*
 * Mends a copy of each object and hands it back in place of the source if one of the steps did
 * something. The steps build on each other: rags are sewn, then the palate, then holes are filled,
 * and what came out solid is unfolded last. When all went well, Finish lets the selection take
 * over the marked faces, and FinishStep keeps the undo step in pHistorySet for the caller.
 */
#include "kiru/geometryjob/gj_fillsmallholles.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/fillholesofscan.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/sewpalate.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/sewrags.h"
#include "kiru/surface/repair/unfoldsolid.h"

namespace Kiru::Geometry
{

namespace
{

/// What came closed gets no form, with which an open scan loses its folds.
bool UnfoldClosed(GeometryObject& model, GeometryObject& source)
{
    // A hollow one has something in it.
    if (!IsSolid(model.vecVertices, model.vecFaces) || IsHollow(source))
        return false;
    MarkScan(model.vecFaces);
    if (!UnfoldSolid(model.vecVertices, model.vecFaces, &model.vecTexCoords))
        return false;
    model.GeometryChanged();
    return true;
}

} // namespace

GJ_FillSmallHolles::GJ_FillSmallHolles(Geometry* pDocument) : GeometryJob(pDocument) {}

GJ_FillSmallHolles::~GJ_FillSmallHolles() = default;

void GJ_FillSmallHolles::DoThreadJob()
{
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) {
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       // Null isn't the same as pSource, which would say that nothing had to be
                       // done.
                       if (!pCopy)
                           return pCopy;
                       const bool bRags = SewRags(pCopy->vecVertices, pCopy->vecFaces, &pCopy->vecTexCoords);
                       if (bRags)
                           pCopy->GeometryChanged();
                       // SewPalate stands on the left so that it runs also after rags were sewn;
                       // with bRags first, || would skip it.
                       const bool bSewn = SewPalate(*pCopy) || bRags;
                       const bool bHoles = FillHolesOfScan(*pCopy);
                       // The base that a scan got here is sound.
                       const bool bGiven = !FindWork<BaseWork>(*pSource);
                       // UnfoldClosed comes first for the same reason: filled holes must not keep
                       // it from running, though the copy is handed back then in any case.
                       return (bGiven && UnfoldClosed(*pCopy, *pSource)) || bHoles || bSewn ? pCopy : pSource;
                   });
}

void GJ_FillSmallHolles::Finish()
{
    GeometryJob::Finish();
    if (!pGeometry || !IsSucceeded())
        return;
    const ApplicationHooks* pHooks = ApplicationHooks::Get();
    pGeometry->GetSelection()->TakeMarkedFaces(pHooks->IsMaxillaApplied(), pHooks->IsMandibleApplied());
}

void GJ_FillSmallHolles::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    pHistorySet = std::move(pSet);
}

} // namespace Kiru::Geometry
