/*
 * Lays four views in a two by two grid and switches them together between two display modes. In
 * mode 0 the jaw flags given to AddView count, so the two views on the right show one jaw each.
 */
#include "kiru/components/layouts/fourviewwidget.h"

#include "kiru/components/glwidget.h"

#include <QGridLayout>

namespace Kiru::Components
{

FourViewWidget::FourViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    auto* pGrid = new QGridLayout(this);
    pGrid->setContentsMargins(0, 0, 0, 0);
    pGrid->setSpacing(2);
    pGrid->addWidget(AddView(FrontView), 0, 0);
    pGrid->addWidget(AddView(UpperTeethView, true, false), 0, 1);
    pGrid->addWidget(AddView(RightView), 1, 0);
    pGrid->addWidget(AddView(LowerTeethView, false, true), 1, 1);
}

void FourViewWidget::ShowSameContentInAllViews()
{
    for (GLWidget* pView : GetViews())
        pView->SetDisplayMode(1);
}

void FourViewWidget::ShowSplitContent()
{
    for (GLWidget* pView : GetViews())
        pView->SetDisplayMode(0);
}

} // namespace Kiru::Components
