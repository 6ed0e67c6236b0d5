#include "velmora/tabs/print/printtab.h"

#include "kiru/geometry/document/geometry.h"

namespace Kiru::Tabs
{

void PrintTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    AfterUndoRedo();
    UpdateViews();
}

void PrintTab::RunBeforeHide()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        PrintTab::SetLook(*pDocument);
    ToolTab::RunBeforeHide();
}

void PrintTab::AfterUndoRedo()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        SetLook(*pDocument);
}

void PrintTab::SetLook(Geometry::Geometry& document)
{
    document.bMarkedFacesShown = false;
    SetTransparent(document, false);
}

void PrintTab::SetTransparent(Geometry::Geometry& document, bool bTransparent)
{
    const float fAlpha = bTransparent ? 0.6f : 1.0f;
    for (Geometry::GeometryObject* pObject : document.vObjects) {
        // A change makes its vertex buffer anew. The clipped teeth are meant to be unseen.
        if (pObject->parameters.colour.a != fAlpha &&
            !Geometry::GeometryObjectTypes::IsClippedTeeth(pObject->typeCode))
            pObject->SetAlphaInSet(fAlpha, nullptr);
    }
}

void PrintTab::ClearMarks(Geometry::Geometry& document)
{
    for (Geometry::GeometryObject* pObject : document.vObjects)
        pObject->ClearMarkedFaces();
}

void PrintTab::ShowCavities(Geometry::Geometry& document)
{
    SetTransparent(document, true);
    document.bMarkedFacesShown = true;
    for (Geometry::GeometryObject* pObject : document.vObjects) {
        // One that still has its planes comes from the step before, with their marks.
        if (pObject->redCutPlane)
            pObject->ClearMarkedFaces();
    }
}

bool PrintTab::ChangeModels(Geometry::GeometryJob& job, const QString& label)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return true;
    // Undo may bring these back in a step that knows nothing of looks.
    SetTransparent(*pDocument, false);
    const bool bDone = RunJob(job, label);
    pDocument->UnselectObject();
    SetLook(*pDocument);
    UpdateViews();
    return bDone;
}

} // namespace Kiru::Tabs
