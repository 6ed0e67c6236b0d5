/*
 * Fills the widget with a single view from the defaults of AddView, and passes the display mode on
 * to it.
 */
#include "kiru/components/layouts/oneviewwidget.h"

#include "kiru/components/glwidget.h"

#include <QHBoxLayout>

namespace Kiru::Components
{

OneViewWidget::OneViewWidget(QWidget* pParent) : BaseViewWidget(pParent)
{
    auto* pBox = new QHBoxLayout(this);
    pBox->setContentsMargins(0, 0, 0, 0);
    pBox->addWidget(AddView());
}

void OneViewWidget::SetDisplayMode(uint32_t nMode)
{
    GetViews().front()->SetDisplayMode(nMode);
}

} // namespace Kiru::Components
