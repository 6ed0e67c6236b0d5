#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"

#include <Qt>

namespace Kiru::Geometry
{

void Geometry::SetTool(uint32_t nTool, History::HistorySet* pSet)
{
    if (nTool == parameters.nTool)
        return;
    for (const auto& pPart : vParts_)
        pPart->EndTool(pSet);
    parameters.nTool = nTool;
}

void Geometry::CancelCurrentTool()
{
    SetTool(NoTool);
    ObjectRedraw();
    ObjectAppearanceChanged();
    ObjectChanged();
}

void Geometry::StartSpoonPointTool()
{
    parameters.vWaferPoints.clear();
    parameters.vViewPoints.clear();
    parameters.vOrientationPoints.clear();
    parameters.planePoints.Reset();
    SetTool(ObjectPointTool);
    bCondylePointsShown = false;
    ObjectRedraw();
    ObjectAppearanceChanged();
    ObjectChanged();
}

void Geometry::ClearBrushSelection()
{
    if (parameters.nTool != FaceBrushTool)
        return;
    pSelection->SetCloseRequest(false);
    ObjectAppearanceChanged();
    ObjectChanged();
}

void Geometry::TabPreesedSoDoChangeInTab()
{
    for (const auto& pPart : vParts_) {
        if (pPart->PressKey(Qt::Key_Tab, false))
            return;
    }
}

} // namespace Kiru::Geometry
