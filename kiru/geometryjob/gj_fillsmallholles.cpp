#include "kiru/geometryjob/gj_fillsmallholles.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/columnlook.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/repair/mendsurface.h"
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
    if (std::ranges::none_of(scan.holes, isLarge) || !scan.GetOuterBorder(rim))
        return;
    std::vector<bool> onRim(scan.GetVertexCount());
    for (const EdgeWithAdditionalFlags& edge : rim)
        onRim[edge.a] = true;
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return isLarge(hole) && std::ranges::any_of(hole, [&](uint32_t v) { return onRim[v]; });
    });
}

bool IsSound(const GeometryObject& closed)
{
    const ColumnLook look = LookAlongColumns(closed.vecVertices, closed.vecFaces, closed.boundBox);
    constexpr ModelLimits limits;
    return look.fFolded <= limits.fFolded && look.fPierced <= limits.fPierced &&
           look.fStanding >= limits.fStanding && !IsFloorSlanted(closed);
}

/// For a form. The border that this leaves runs close to teeth of which nothing is missing.
bool OpenForForm(GeometryObject& model, GeometryObject& source)
{
    if (!OpenBelow(model))
        return false;
    model.GetRelief().holesInTeeth[source.IsUpperJawObject()].Get([&] { return FindHolesInTeeth(source); });
    return true;
}

/// What came closed gets no form, with which an open scan loses its folds and gets a level base. Where there
/// is no other way, it gets one after all.
bool MendClosed(GeometryObject& model, GeometryObject& source)
{
    // A hollow one has its base, and something in it.
    if (!IsSolid(model.vecVertices, model.vecFaces) || IsHollow(source))
        return false;
    MarkScan(model.vecFaces);
    const bool bUnfolded = UnfoldSolid(model.vecVertices, model.vecFaces, &model.vecTexCoords);
    if (bUnfolded)
        model.GeometryChanged();
    return (!IsSound(model) && OpenForForm(model, source)) || bUnfolded;
}

/// They would get a flat plate, of which nobody hears when the form closes the rest.
void LeaveTeethOpen(GeometryObject& scan)
{
    std::vector<bool> onRim(scan.GetVertexCount());
    for (const RoundHole& hole : FindHolesInTeeth(scan)) {
        for (const uint32_t v : hole.rim)
            onRim[v] = true;
    }
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return std::ranges::all_of(hole, [&](uint32_t v) { return onRim[v]; });
    });
}

/// The form of an open plaster model begins at the gum, not below the old walls. And the planes may cut
/// through a plate, which leaves a brim that breaks off.
bool TakeOffPlaster(GeometryObject& model, GeometryObject& source)
{
    const auto& block = source.GetRelief().block;
    if (!block ||
        (IsSolid(model.vecVertices, model.vecFaces) &&
         !block->IsStepped(model.vecVertices, model.vecFaces)) ||
        IsHollow(source))
        return false;
    return OpenForForm(model, source);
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
                       const bool bSewn = SewRags(pCopy->vecVertices, pCopy->vecFaces, &pCopy->vecTexCoords);
                       if (bSewn)
                           pCopy->GeometryChanged();
                       pCopy->SearchHoles(true);
                       LeaveRimOpen(*pCopy);
                       if (!pCopy->holes.empty())
                           LeaveTeethOpen(*pCopy);
                       const bool bHoles = !pCopy->holes.empty();
                       if (bHoles)
                           pCopy->FillAllHoles();
                       // The base that a scan got here is made anew from that, not opened again.
                       const bool bGiven = !FindWork<BaseWork>(*pSource);
                       return (bGiven &&
                               (TakeOffPlaster(*pCopy, *pSource) || MendClosed(*pCopy, *pSource))) ||
                                      bHoles || bSewn
                                  ? pCopy
                                  : pSource;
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
