/*
 * Fills the base layout with two jaw views in a row, upper teeth first.
 */
#include "kiru/components/layouts/revdoubleviewwidget.h"

namespace Kiru::Components
{

RevDoubleViewWidget::RevDoubleViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    AddJawViews(Qt::Horizontal, UpperTeethView, LowerTeethView);
}

} // namespace Kiru::Components
