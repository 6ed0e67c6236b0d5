/*
 * Finds a tooth's bracket by type code; the map keeps ownership, and a missing one gives null.
 */
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/geometry.h"

namespace Kiru::Geometry
{

Brackets::ToothBracket* Geometry::GetBracket(uint32_t code) const
{
    const auto found = mapBrackets.find(GetToothSlot(code));
    return found == mapBrackets.end() ? nullptr : found->second.get();
}

} // namespace Kiru::Geometry
