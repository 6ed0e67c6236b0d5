/*
 * Hides the objects of a document except one, or shows them again, through their visible flags.
 */
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Geometry
{

void Geometry::HideObjectsExcept(const GeometryObject* pKept)
{
    for (const GeometryObjectRef& pObject : vObjects) {
        // A null pKept hides every object.
        if (pObject.get() != pKept)
            pObject->parameters.visible = false;
    }
}

void Geometry::ShowAllObjects()
{
    for (const auto& pGroup : vGroups)
        pGroup->parameters.visible = true;
    for (const GeometryObjectRef& pObject : vObjects) {
        // Clipped teeth keep the flag they have.
        if (!GeometryObjectTypes::IsClippedTeeth(pObject->typeCode))
            pObject->parameters.visible = true;
    }
}

} // namespace Kiru::Geometry
