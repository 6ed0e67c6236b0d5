#include "kiru/components/filedialog.h"

#include <QAbstractItemView>

namespace Kiru::Components
{

void FileDialog::accept()
{
    // While a path is typed, the dialog selects each folder on the way and would then open the first of them.
    if (auto* pList = findChild<QAbstractItemView*>("listView"))
        pList->selectionModel()->clearSelection();
    QFileDialog::accept();
}

} // namespace Kiru::Components
