/*
 * Removes the faces that the user has selected with the contour brush. The selection tool is taken
 * up when the step is shown and put away before it is hidden, while GetLook and FollowModels
 * choose the brush. CutClicked then works on whatever is selected at that moment.
 */
#include "velmora/tabs/print/cuttingtooltab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"

#include <QBoxLayout>
#include <QPushButton>

namespace Kiru::Tabs
{

CuttingToolTab::CuttingToolTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    AddJawChooser();
    QPushButton* pCut = CreateMainButton(tr("Cut"), tr("Cut model"), "hollow");
    GetColumn()->addWidget(pCut);
    connect(pCut, &QPushButton::clicked, this, &CuttingToolTab::CutClicked);
}

void CuttingToolTab::RunAfterShow()
{
    // Pairs with PutAway in RunBeforeHide; both do without a document.
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetSelection()->TakeUp();
    PrintTab::RunAfterShow();
}

void CuttingToolTab::RunBeforeHide()
{
    if (const Geometry::Geometry* pDocument = GetDocument())
        pDocument->GetSelection()->PutAway();
    PrintTab::RunBeforeHide();
}

Geometry::StepLook CuttingToolTab::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.nStepTool = Geometry::FaceBrushTool;
    look.bMarkedFacesShown = true;
    return look;
}

void CuttingToolTab::FollowModels(Geometry::Geometry& document)
{
    document.GetSelection()->SetBrushType(Geometry::ContourBrush);
}

void CuttingToolTab::CutClicked()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // The selection is used up first, and the views are updated last so that they show the result.
    pDocument->GetSelection()->RemoveSelectedFaces();
    pDocument->ShowAllObjects();
    UpdateViews();
}

} // namespace Kiru::Tabs
