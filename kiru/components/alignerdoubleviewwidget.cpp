/*
 * Puts the two jaw views side by side through AddJawViews of the base class.
 */
#include "kiru/components/alignerdoubleviewwidget.h"

namespace Kiru::Components
{

AlignerDoubleViewWidget::AlignerDoubleViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    AddJawViews(Qt::Horizontal, AboveView, BelowView);
}

} // namespace Kiru::Components
