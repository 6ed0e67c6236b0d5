#include "kiru/geometryjob/geometryjobremovesmallobjects.h"

#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/surface/crowns.h"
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
    if (IsOnePart(parts))
        return;
    StepProgress();
    std::vector<uint32_t> sizes;
    for (const uint32_t part : parts) {
        if (part == sizes.size())
            sizes.push_back(0);
        ++sizes[part];
    }
    // A cavity is no loose part.
    if (IsHollow(*pTarget))
        return;
    StepProgress();
    const auto isLarge = [this](uint32_t nFaces) { return nFaces >= nMinimumFaces; };
    const bool bAnyLarge = std::ranges::any_of(sizes, isLarge);
    std::vector<bool> beside(parts.size());
    std::vector<uint8_t> withTeeth(sizes.size()), appliances(sizes.size());
    if (pTarget->IsJawObject()) {
        beside = FindFacesBesideJaw(pTarget->vecVertices, pTarget->vecFaces, pTarget->GetRelief().cusps,
                                    {0, 0, pTarget->IsUpperJawObject() ? 1.0f : -1.0f});
        withTeeth = FindLargePartsWithTeeth(*pTarget, parts);
        appliances = FindAppliances(*pTarget, parts);
    }
    std::vector<bool> kept(parts.size());
    for (size_t f = 0; f < parts.size(); ++f)
        kept[f] = !beside[f] && !appliances[parts[f]] &&
                  (!bAnyLarge || isLarge(sizes[parts[f]]) || withTeeth[parts[f]]);
    if (std::ranges::find(kept, false) == kept.end() || std::ranges::find(kept, true) == kept.end())
        return;
    pResult = pTarget->CreateObjectFromFaceMask(kept, true);
    if (pResult)
        TakeOverState(*pResult, *pTarget);
}

} // namespace Kiru::Geometry
