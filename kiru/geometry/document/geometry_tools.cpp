/*
 * Switches the tool kept in the parameters. SetTool only ends the old one and stores the new, so
 * the callers here redraw and tell of the change themselves.
 */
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
    // The parts end the old tool while parameters.nTool still holds it.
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
    // Cleared before SetTool and apart from it, because SetTool returns at once when this tool is
    // already on.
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

bool Geometry::TabPreesedSoDoChangeInTab()
{
    return PressKey(Qt::Key_Tab, false);
}

} // namespace Kiru::Geometry
