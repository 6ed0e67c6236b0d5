#include "kiru/components/dialogs/filedialog.h"

#include <QAction>
#include <QHeaderView>
#include <QShortcut>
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
    // A drag by a few pixels would move a patient's folder into the next one, and the menu would delete it.
    for (auto* pList : findChildren<QAbstractItemView*>())
        pList->setDragDropMode(QAbstractItemView::NoDragDrop);
    for (QShortcut* pShortcut : findChildren<QShortcut*>()) {
        if (pShortcut->key() == QKeySequence(Qt::Key_Delete))
            pShortcut->setEnabled(false);
    }
    if (auto* pDelete = findChild<QAction*>("qt_delete_action"))
        pDelete->setVisible(false);
    // The name has what the other columns leave.
    pTable->header()->setStretchLastSection(false);
    pTable->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    pTable->header()->setSectionResizeMode(0, QHeaderView::Stretch);
}

} // namespace Kiru::Components
