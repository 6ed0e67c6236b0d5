#include "kiru/geometryjob/gj_smoothedges.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/shaping/smoothborderedges.h"

namespace Kiru::Geometry
{

GJ_SmoothEdges::GJ_SmoothEdges(Geometry* pDocument) : GeometryJob(pDocument) {}

GJ_SmoothEdges::~GJ_SmoothEdges() = default;

void GJ_SmoothEdges::DoThreadJob()
{
    SetProgressRange(0, 2);
    StepProgress();
    if (pGeometry) {
        for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
            std::vector<EdgeWithAdditionalFlags> border;
            if (!IsApplied(*pObject) || !pObject->GetOuterBorder(border))
                continue;
            const GeometryObjectRef pCopy = MakeCopy(*pObject);
            if (pCopy)
                pCopy->BuildMesh();
            if (!pCopy || !pCopy->GetMesh()) {
                DropReplacements();
                SetSucceeded(false);
                return;
            }
            constexpr int Iterations = 5;
            Mesh::SmoothBorderEdges(*pCopy->GetMesh(), Iterations);
            pCopy->RebuildFromMesh();
            ReplaceLater(pObject, pCopy);
        }
    }
    StepProgress();
}

void GJ_SmoothEdges::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    pHistorySet = std::move(pSet);
}

} // namespace Kiru::Geometry
