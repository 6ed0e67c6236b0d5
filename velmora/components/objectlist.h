#pragma once

#include "kiru/components/controls/listwidget.h"

namespace Kiru::Components
{

/// The mesh objects of the case, each with a check box for its visibility.
class ObjectList : public ListWidget
{
    Q_OBJECT

public:
    explicit ObjectList(QWidget* pParent);

public slots:
    void UpdateObjectsList();

private:
    void ItemChanged(QListWidgetItem* pItem);
};

} // namespace Kiru::Components
