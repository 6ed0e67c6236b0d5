#include "kiru/geometryjob/gj_fillsmallholles.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/geometryjob/sewpalate.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/roundfilling.h"
#include "kiru/surface/repair/sewrags.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A ragged rim falls into several loops where it touches itself or a crowded edge, and only the longest of
/// them is known as the rim. A filling of another would span the arch.
void LeaveRimOpen(GeometryObject& scan)
{
    const auto isLarge = [&scan](const std::list<uint32_t>& hole) {
        return !IsSmallHole(scan.vecVertices, hole);
    };
    std::vector<EdgeWithAdditionalFlags> rim;
    if (std::ranges::none_of(scan.holes, isLarge) ||
        !HasRim(MeasureExtent(scan.vecVertices, scan.vecFaces)) || !scan.GetOuterBorder(rim))
        return;
    std::vector<bool> onRim(scan.GetVertexCount());
    for (const EdgeWithAdditionalFlags& edge : rim)
        onRim[edge.a] = true;
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return isLarge(hole) && std::ranges::any_of(hole, [&](uint32_t v) { return onRim[v]; });
    });
}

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

/// They would get a flat plate, of which nobody hears when the form closes the rest. So would the gap around
/// a tooth that hangs loose. Returns the last teeth that aren't whole.
std::vector<HalfTooth> LeaveTeethOpen(GeometryObject& scan)
{
    if (HasLooseTeeth(scan)) {
        scan.holes.clear();
        return {};
    }
    std::vector<bool> onRim(scan.GetVertexCount());
    HolesInTeeth found = FindHolesInTeeth(scan);
    for (const RoundHole& hole : found.holes) {
        for (const uint32_t v : hole.rim)
            onRim[v] = true;
    }
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return std::ranges::all_of(hole, [&](uint32_t v) { return onRim[v]; });
    });
    return std::move(found.halfTeeth);
}

/// A hole behind the last tooth doesn't show any more once it is filled.
void KeepHalfTeeth(const GeometryObject& filled, std::span<const HalfTooth> halfTeeth)
{
    if (halfTeeth.empty())
        return;
    filled.GetRelief().holesInTeeth[filled.IsUpperJawObject()].Get([&] {
        HolesInTeeth found = FindHolesInTeeth(filled);
        found.halfTeeth.assign(halfTeeth.begin(), halfTeeth.end());
        return found;
    });
}

} // namespace

GJ_FillSmallHolles::GJ_FillSmallHolles(Geometry* pDocument) : GeometryJob(pDocument) {}

GJ_FillSmallHolles::~GJ_FillSmallHolles() = default;

void GJ_FillSmallHolles::DoThreadJob()
{
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) {
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (!pCopy)
                           return pCopy;
                       const bool bRags = SewRags(pCopy->vecVertices, pCopy->vecFaces, &pCopy->vecTexCoords);
                       if (bRags)
                           pCopy->GeometryChanged();
                       const bool bSewn = SewPalate(*pCopy) || bRags;
                       pCopy->SearchHoles(true);
                       LeaveRimOpen(*pCopy);
                       std::vector<HalfTooth> halfTeeth;
                       const size_t nFound = pCopy->holes.size();
                       if (!pCopy->holes.empty())
                           halfTeeth = LeaveTeethOpen(*pCopy);
                       const bool bHoles = !pCopy->holes.empty();
                       if (bHoles) {
                           const bool bAll = pCopy->holes.size() == nFound;
                           const size_t nFaces = pCopy->vecFaces.size();
                           pCopy->FillAllHoles();
                           RoundFilling(pCopy->vecVertices, pCopy->vecFaces, nFaces);
                           // A frayed hole falls into several that touch, and so do their fillings. The model
                           // would still count as open, and get a second base.
                           if (bAll && !HasRim(MeasureExtent(pCopy->vecVertices, pCopy->vecFaces)))
                               MendSolid(pCopy->vecVertices, pCopy->vecFaces, false, &pCopy->vecTexCoords);
                           pCopy->GeometryChanged();
                           KeepHalfTeeth(*pCopy, halfTeeth);
                       }
                       // The base that a scan got here is sound.
                       const bool bGiven = !FindWork<BaseWork>(*pSource);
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
