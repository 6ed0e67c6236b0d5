/*
 * Smooths the open borders on a copy of each object, after the holes in the teeth of a jaw were
 * looked for on the unsmoothed source.
 */
#include "kiru/geometryjob/gj_smoothedges.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/repair/smoothborder.h"

namespace Kiru::Geometry
{

GJ_SmoothEdges::GJ_SmoothEdges(Geometry* pDocument) : GeometryJob(pDocument) {}

GJ_SmoothEdges::~GJ_SmoothEdges() = default;

void GJ_SmoothEdges::DoThreadJob()
{
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) -> GeometryObjectRef {
                       constexpr int Iterations = 5;
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (!pCopy)
                           return {};
                       // A smoothed border hides which teeth it ran across.
                       if (IsJawModel(*pSource))
                           GetHolesInTeeth(*pSource);
                       // This works on the arrays of the copy in place; on false the copy is
                       // dropped, and the source itself stands for no change.
                       if (!SmoothScanBorder(pCopy->vecVertices, pCopy->vecFaces, Iterations))
                           return pSource;
                       pCopy->GeometryChanged();
                       // The relief keeps what GetHolesInTeeth found above, so this is how that
                       // reaches the smoothed copy.
                       pCopy->TakeReliefOf(*pSource);
                       return pCopy;
                   });
}

void GJ_SmoothEdges::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    pHistorySet = std::move(pSet);
}

} // namespace Kiru::Geometry
