/*
 * Tells whether an object of the case counts as part of the asked jaw; an empty case has none.
 */
#include "kiru/geometry/document/jaws.h"

#include "kiru/geometry/document/geometry.h"

#include <algorithm>

namespace Kiru::Geometry
{

bool HasJaw(const Geometry& document, bool bUpper)
{
    return std::ranges::any_of(document.vObjects, [bUpper](const GeometryObjectRef& pObject) {
        return bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject();
    });
}

} // namespace Kiru::Geometry
