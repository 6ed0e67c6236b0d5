/*
 * Gathers from a tooth and its bracket what the stage search needs: points and an axis to measure
 * by, and the two ends of the way. Without a bracket or its reference points the constructor stops
 * early with both ends alike, and the way measures as zero.
 */
#include "kiru/aligners/toothway.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Aligners
{

ToothWay::ToothWay(const Geometry::GeometryObject& tooth) : start(tooth.parameters.matrix), end(start)
{
    const Brackets::ToothBracket* pBracket =
        tooth.owner && IsPlannedTooth(&tooth)
            ? tooth.owner->GetBrackets().GetBracket(static_cast<uint32_t>(tooth.typeCode))
            : nullptr;
    if (!pBracket)
        return;
    for (uint32_t i = 0; i < (Geometry::GeometryObject::IsFrontTooth(tooth.typeCode) ? 3u : 4u); ++i)
        gauge.vPoints.push_back(pBracket->GetBracketPoint(i));
    if (!pBracket->HasReferencePoints())
        return;
    gauge.axis = {pBracket->GetReferencePoint(0), pBracket->GetReferencePoint(1)};
    gauge.bHasAxis = true;

    Math::Matrix jaw, initial;
    if (tooth.IsLowerJawObject())
        tooth.owner->GetLowerJawMatrix(jaw);
    // The same jaw matrix goes into both ends, so the jaw's own motion isn't counted as movement
    // of the tooth.
    start = Product(jaw, tooth.GetInitialPositionMatrix(initial));
    end = Product(Product(jaw, tooth.parameters.matrix), tooth.parameters.secondMatrix);
}

// A negative code is refused because the bracket is looked up by an unsigned one.
bool IsPlannedTooth(const Geometry::GeometryObject* pObject)
{
    return pObject && pObject->IsTooth() && !pObject->IsAttachment() && pObject->typeCode >= 0;
}

} // namespace Kiru::Aligners
