/*
 * Lines up the upper and lower base views horizontally and hands a display mode on to every view
 * of the layout.
 */
#include "kiru/components/layouts/revrotdoubleviewwidget.h"

#include "kiru/components/glwidget.h"

namespace Kiru::Components
{

RevRotDoubleViewWidget::RevRotDoubleViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    AddJawViews(Qt::Horizontal, UpperBaseView, LowerBaseView);
}

void RevRotDoubleViewWidget::SetDisplayMode(uint32_t nMode)
{
    for (GLWidget* pView : GetViews())
        pView->SetDisplayMode(nMode);
}

} // namespace Kiru::Components
