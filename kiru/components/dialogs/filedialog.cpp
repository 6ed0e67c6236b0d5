#include "kiru/components/dialogs/filedialog.h"

#include <QHeaderView>
#include <QTreeView>

namespace Kiru::Components
{

void FileDialog::accept()
{
    // While a path is typed, the dialog selects each folder on the way and would then open the first of them.
    if (auto* pList = findChild<QAbstractItemView*>("listView"))
        pList->selectionModel()->clearSelection();
    QFileDialog::accept();
}

void FileDialog::showEvent(QShowEvent* pEvent)
{
    QFileDialog::showEvent(pEvent);
    // The system's own dialog has none.
    const auto* pTable = findChild<QTreeView*>();
    if (!pTable)
        return;
    // The name has what the other columns leave.
    pTable->header()->setStretchLastSection(false);
    pTable->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    pTable->header()->setSectionResizeMode(0, QHeaderView::Stretch);
}

} // namespace Kiru::Components
