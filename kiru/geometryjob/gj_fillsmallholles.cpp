#include "kiru/geometryjob/gj_fillsmallholles.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyset.h"

namespace Kiru::Geometry
{

GJ_FillSmallHolles::GJ_FillSmallHolles(Geometry* pDocument) : GeometryJob(pDocument) {}

GJ_FillSmallHolles::~GJ_FillSmallHolles() = default;

void GJ_FillSmallHolles::DoThreadJob()
{
    SetProgressRange(0, 2);
    StepProgress();
    if (pGeometry) {
        for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
            if (!IsApplied(*pObject))
                continue;
            const GeometryObjectRef pCopy = MakeCopy(*pObject);
            if (!pCopy) {
                DropReplacements();
                SetSucceeded(false);
                return;
            }
            pCopy->SearchHoles(true);
            if (pCopy->holes.empty())
                continue;
            pCopy->FillAllHoles();
            ReplaceLater(pObject, pCopy);
        }
    }
    StepProgress();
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
