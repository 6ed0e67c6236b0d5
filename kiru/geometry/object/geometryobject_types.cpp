/*
 * Answers from an object's type code: a render kind by the bits above the index, and whether the
 * owner's switch for its jaw has it shown.
 */
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Geometry
{

int GeometryObject::GetRenderKind() const
{
    switch (typeCode >> 8) {
    case 0x1F4:
        return 1;
    case 0x1F5:
        return 2;
    default:
        return 0;
    }
}

bool GeometryObject::IsJawShown() const
{
    // Without an owner there are no switches to ask.
    if (!owner)
        return true;
    const bool bCompare = owner->bComparisonMode;
    if (bCompare ? IsUpperComparison(typeCode) : IsUpper(typeCode))
        return owner->bMaxillaShown;
    if (bCompare ? IsLowerComparison(typeCode) : IsLower(typeCode))
        return owner->bMandibleShown;
    return true;
}

} // namespace Kiru::Geometry
