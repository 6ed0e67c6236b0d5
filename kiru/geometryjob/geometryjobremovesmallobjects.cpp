#include "kiru/geometryjob/geometryjobremovesmallobjects.h"

#include "kiru/geometryjob/modelworks.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>

namespace Kiru::Geometry
{

void GeometryJobRemoveSmallObjects::SetTarget(GeometryObject* pObject, uint32_t nFaces)
{
    pTarget = pObject;
    nMinimumFaces = nFaces;
}

void GeometryJobRemoveSmallObjects::DoThreadJob()
{
    pResult = {};
    if (!pGeometry || !pTarget)
        return;
    constexpr int Steps = 3;
    const Utils::ProgressGuard guard(pProgress, Steps);
    SetProgressRange(0, Steps);

    const std::vector<uint32_t> parts = NumberParts(pTarget->vecFaces, pTarget->GetVertexCount());
    StepProgress();
    std::vector<uint32_t> sizes;
    for (const uint32_t part : parts) {
        if (part == sizes.size())
            sizes.push_back(0);
        ++sizes[part];
    }
    const auto isKept = [this](uint32_t nFaces) { return nFaces >= nMinimumFaces; };
    // A cavity is no loose part.
    if (std::ranges::none_of(sizes, isKept) || std::ranges::all_of(sizes, isKept) || IsHollow(*pTarget))
        return;
    StepProgress();
    std::vector<bool> kept(parts.size());
    for (size_t f = 0; f < parts.size(); ++f)
        kept[f] = isKept(sizes[parts[f]]);
    pResult = pTarget->CreateObjectFromFaceMask(kept, true);
    if (pResult)
        TakeOverState(*pResult, *pTarget);
}

} // namespace Kiru::Geometry
