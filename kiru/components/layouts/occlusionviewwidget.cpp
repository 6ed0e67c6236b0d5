/*
 * Sets a front view over two rows beside two smaller views, at widths of 2 to 1. ResetView finds
 * the biting view as the last one added, so it must stay last.
 */
#include "kiru/components/layouts/occlusionviewwidget.h"

#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/jaws.h"

#include <QGridLayout>

namespace Kiru::Components
{

OcclusionViewWidget::OcclusionViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    auto* pGrid = new QGridLayout(this);
    pGrid->setContentsMargins(0, 0, 0, 0);
    pGrid->setSpacing(2);
    pGrid->addWidget(AddView(FrontView), 0, 0, 2, 1);
    pGrid->addWidget(AddView(RightView), 0, 1);
    pGrid->addWidget(AddView(UpperTeethView), 1, 1);
    pGrid->setColumnStretch(0, 2);
    pGrid->setColumnStretch(1, 1);
}

void OcclusionViewWidget::ResetView(History::HistorySet* pSet)
{
    BaseViewWidget::ResetView(pSet);
    GLWidget* pBite = GetViews().back();
    const Geometry::Geometry* pDocument = pBite->GetGeometry();
    // After the base reset, which would otherwise put the upper direction back.
    if (pDocument && !HasJaw(*pDocument, true))
        pBite->SetViewDirection(LowerTeethView);
}

} // namespace Kiru::Components
