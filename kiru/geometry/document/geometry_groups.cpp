#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/palette.h"

#include <algorithm>
#include <set>

namespace Kiru::Geometry
{

std::vector<Utils::Ref<GeometryGroup>> Geometry::DuplicateGroupChain(uint32_t groupId)
{
    uint32_t nFreeId = 0;
    for (const auto& pGroup : vGroups)
        nFreeId = std::max(nFreeId, pGroup->parameters.id + 1);

    std::vector<Utils::Ref<GeometryGroup>> copies;
    std::set<const GeometryGroup*> copied;
    const GeometryGroup* pGroup = GetGeometryGroup(groupId);
    while (pGroup && copied.insert(pGroup).second) {
        auto pCopy = Utils::MakeRef<GeometryGroup>(this);
        pCopy->parameters = pGroup->parameters;
        std::wstring colourName;
        pCopy->parameters.colour.SetFromRGB(Utils::GetNextColor(colourName));
        pCopy->parameters.baseColour = pCopy->parameters.colour;
        pCopy->parameters.id = nFreeId;
        pCopy->RemoveFromGroup();
        if (!copies.empty())
            copies.back()->GetGroupIdRef() = static_cast<int>(nFreeId);
        ++nFreeId;
        copies.push_back(pCopy);
        pGroup = GetGeometryGroup(static_cast<uint32_t>(pGroup->GetGroupId()));
    }
    return copies;
}

} // namespace Kiru::Geometry
