/*
 * A layout whose two views, made by AddJawViews, share the height equally.
 */
#include "kiru/components/layouts/doubleviewwidget.h"

namespace Kiru::Components
{

DoubleViewWidget::DoubleViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    AddJawViews(Qt::Vertical, UpperTeethView, LowerTeethView);
}

} // namespace Kiru::Components
