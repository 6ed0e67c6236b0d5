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
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) -> GeometryObjectRef {
                       if (std::vector<EdgeWithAdditionalFlags> border; !pSource->GetOuterBorder(border))
                           return pSource;
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (pCopy)
                           pCopy->BuildMesh();
                       if (!pCopy || !pCopy->GetMesh())
                           return {};
                       constexpr int Iterations = 5;
                       Mesh::SmoothBorderEdges(*pCopy->GetMesh(), Iterations, true);
                       pCopy->RebuildFromMesh();
                       return pCopy;
                   });
}

void GJ_SmoothEdges::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    pHistorySet = std::move(pSet);
}

} // namespace Kiru::Geometry
