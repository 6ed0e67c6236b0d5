/*
 * Finds what lies under the mouse and which item the manipulator acts on. Picking uses the same
 * matrices and the same idea of visibility as drawing, so what can be hit is what can be seen. Key
 * presses are offered to the parts of the case.
 */
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/applicationhooks.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Deeper than a view shows.
constexpr float FarAway = 100000;

} // namespace

// Fully transparent objects are not drawn and so cannot be hit. An object without an owner is not
// asked whether it is switched off.
bool Geometry::IsPickable(const GeometryObject& object)
{
    return object.IsVisible() && object.GetShownColour().a > 0 &&
           !(object.owner && object.owner->IsSwitchedOff(object));
}

Math::Matrix Geometry::GetPickMatrix(const Math::Matrix& view, const Moveable& item) const
{
    const JawMotionTransform transform(this, JawMotionTransform::All);
    Math::Matrix motion;
    if (const auto* pObject = dynamic_cast<const GeometryObject*>(&item))
        transform.GetObjectMatrix(motion, pObject);
    else
        transform.GetItemMatrix(motion, &item);
    // The order that drawing uses: document matrix first, then jaw motion, then view. The object's
    // own transform is not in it.
    Math::Matrix m = view;
    m.Multiply(motion);
    m.Multiply(parameters.documentMatrix);
    return m;
}

bool Geometry::PickSurface(float x, float y, const Math::Matrix& view, Math::GeometryObjectPoint& out) const
{
    float depth = FarAway;
    bool bHit = false;
    for (const GeometryObjectRef& pObject : vObjects) {
        // One depth runs through all the calls, so each object is weighed against the hits before
        // it. The matrix is worked out only for objects that can be picked.
        if (IsPickable(*pObject) && pObject->Pick(x, y, &depth, GetPickMatrix(view, *pObject), &out))
            bHit = true;
    }
    return bHit;
}

Math::Matrix& Geometry::GetLowerJawViewMatrix(Math::Matrix& out, const Math::Matrix& view) const
{
    constexpr uint32_t LowerModel = 0x10000;
    constexpr uint32_t LowerGingiva = 0x10700;
    Math::Matrix world;
    // The gingiva stands in when there is no lower model.
    GetObjectMatrix(world, GetGeometryObjectOfType(LowerModel) ? LowerModel : LowerGingiva);
    return out = Product(view, world);
}

bool Geometry::PressKey(int nKey, bool bShift)
{
    // Stops at the first part that takes the key; those behind it do not see it.
    return std::ranges::any_of(vParts_, [&](const auto& pPart) { return pPart->PressKey(nKey, bShift); });
}

Moveable* Geometry::GetManipulatedItem() const
{
    // That of the diagnostic models, and one that is no more.
    const uint32_t nWorkflow = ApplicationHooks::Get()->GetWorkflowType();
    // IsSelectionMoveable has to come before the lookup below, whose result is used without a null
    // test.
    if (nWorkflow == 2 || nWorkflow == 3 || !IsSelecting() || !AreManipulatorsEnabled() || bArchFormsShown ||
        parameters.bBracketFrame || HasSecondCaseStringPair() || !IsSelectionMoveable())
        return nullptr;
    Moveable* pItem = GetSelectedMoveable();
    if (!pItem->IsVisible() || pItem->IsLocked() || !pItem->IsManipulatorShown() ||
        (pItem->IsTooth() && !HasSegmentationDisplay()))
        return nullptr;
    return pItem;
}

} // namespace Kiru::Geometry
