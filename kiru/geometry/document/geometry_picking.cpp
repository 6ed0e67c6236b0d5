#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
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

bool Geometry::IsPickable(const GeometryObject& object)
{
    return object.IsVisible() && object.parameters.colour.a > 0;
}

Math::Matrix Geometry::GetPickMatrix(const Math::Matrix& view, const Moveable& item) const
{
    const JawMotionTransform transform(this, JawMotionTransform::All);
    Math::Matrix motion;
    if (const auto* pObject = dynamic_cast<const GeometryObject*>(&item))
        transform.GetObjectMatrix(motion, pObject);
    else
        transform.GetItemMatrix(motion, &item);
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
        if (IsPickable(*pObject) && pObject->Pick(x, y, &depth, GetPickMatrix(view, *pObject), &out))
            bHit = true;
    }
    return bHit;
}

bool Geometry::AddGeometryPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view)
{
    for (const auto& pPart : vParts_) {
        if (pPart->AddPickedPoint(point, view))
            return true;
    }
    GeometryObject* pObject = GetGeometryObjectOfType(point.nObjectId);
    if (!pObject)
        return false;
    switch (parameters.nTool) {
    case NoTool:
    case SelectObjectTool:
        SelectGeometryObject(point.nObjectId);
        return true;
    case SplitObjectTool:
        SplitGeometryObject(point);
        return true;
    case FaceBrushTool:
        return pSelection->BrushAt(point);
    case ObjectPointTool:
        pObject->AddObjectPoint(point, true);
        return true;
    case HolePointTool:
        pObject->RecordState(nullptr);
        pObject->parameters.secondPoints.push_back(point);
        ObjectAppearanceChanged();
        ObjectChanged();
        return true;
    default:
        return false;
    }
}

Moveable* Geometry::GetManipulatedItem() const
{
    // That of the diagnostic models, and one that is no more.
    const uint32_t nWorkflow = ApplicationHooks::Get()->GetWorkflowType();
    if (nWorkflow == 2 || nWorkflow == 3 || !IsSelecting() || !AreManipulatorsEnabled() || bArchFormsShown ||
        parameters.bBracketFrame || !IsSelectionMoveable())
        return nullptr;
    Moveable* pItem = GetSelectedMoveable();
    if (!pItem->IsVisible() || pItem->IsLocked() || !pItem->IsManipulatorShown() ||
        (pItem->IsTooth() && !HasSegmentationDisplay()))
        return nullptr;
    return pItem;
}

} // namespace Kiru::Geometry
