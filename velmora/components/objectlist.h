#pragma once

#include "kiru/components/controls/listwidget.h"

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Components
{

/// The mesh objects of the case, each with a check box for its visibility. A wafer is chosen at first.
class ObjectList : public ListWidget
{
    Q_OBJECT

public:
    explicit ObjectList(QWidget* pParent);

    /// Null in an empty list.
    Geometry::GeometryObject* GetChosenObject() const;

signals:
    /// Or the chosen one itself is another by now.
    void ChoiceChanged();

public slots:
    void UpdateObjectsList();

private:
    void ItemChanged(QListWidgetItem* pItem);
};

} // namespace Kiru::Components
