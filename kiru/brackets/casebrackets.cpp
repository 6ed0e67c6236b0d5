#include "kiru/brackets/casebrackets.h"

#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Brackets
{

ToothBracket* CaseBrackets::GetBracket(uint32_t code) const
{
    const auto found = mapBrackets.find(document_.GetToothSlot(code));
    return found == mapBrackets.end() ? nullptr : found->second.get();
}

void CaseBrackets::TransformBracketPoints(const Math::Matrix& m, bool bUpper, bool bLower)
{
    for (const auto& [nTooth, pBracket] : mapBrackets) {
        if (!pBracket->HasReferencePoints() || !(nTooth < 16 ? bUpper : bLower))
            continue;
        // The reference points follow from the others, so they move alike.
        for (Math::GeometryObjectPoint& point : pBracket->bracketPoints)
            point.ptPosition = point.ptPosition * m;
        for (Math::GeometryObjectPoint& point : pBracket->referencePoints)
            point.ptPosition = point.ptPosition * m;
    }
}

void CaseBrackets::CopyFrom(const Geometry::Geometry& source)
{
    mapBrackets.clear();
    for (const auto& [nTooth, pBracket] : source.GetBrackets().mapBrackets)
        mapBrackets[nTooth] = std::make_shared<ToothBracket>(*pBracket);
}

} // namespace Kiru::Brackets
