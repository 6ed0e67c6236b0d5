/*
 * Sets up a list for single selection and, should several entries be selected after all, goes back
 * to one.
 */
#include "kiru/components/controls/listwidget.h"

namespace Kiru::Components
{

ListWidget::ListWidget(QWidget* pParent) : QListWidget(pParent)
{
    // A view doesn't own its delegate; the list deletes it as its parent.
    setItemDelegate(new ListItemDelegate(this));
    // The number that tells steps apart stands at the end.
    setTextElideMode(Qt::ElideMiddle);
    setSelectionBehavior(QAbstractItemView::SelectRows);
    setSelectionMode(QAbstractItemView::SingleSelection);
    connect(this, &QListWidget::itemSelectionChanged, this, &ListWidget::SelectionChanged);
}

void ListWidget::SelectionChanged()
{
    const QList<QListWidgetItem*> items = selectedItems();
    if (items.size() >= 2)
        setCurrentItem(items.last());
}

} // namespace Kiru::Components
