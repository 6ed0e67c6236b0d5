#include "velmora/components/objectlist.h"

#include "kiru/geometry/document/geometry.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QSignalBlocker>

namespace Kiru::Components
{

using Controller::FileControler;

namespace
{

constexpr int TypeCodeRole = Qt::UserRole;

} // namespace

ObjectList::ObjectList(QWidget* pParent) : ListWidget(pParent)
{
    connect(this, &QListWidget::itemChanged, this, &ObjectList::ItemChanged);
    FileControler::GetInstance()->RegisterObjectList(this);
}

void ObjectList::UpdateObjectsList()
{
    const QSignalBlocker blocker(this);
    clear();
    const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    if (!pGeometry)
        return;
    for (const Geometry::GeometryObjectRef& pObject : pGeometry->vObjects) {
        auto* pItem = new QListWidgetItem(QString::fromStdWString(pObject->parameters.name), this);
        pItem->setData(TypeCodeRole, pObject->GetTypeCode());
        pItem->setCheckState(pObject->IsVisible() ? Qt::Checked : Qt::Unchecked);
    }
}

void ObjectList::ItemChanged(QListWidgetItem* pItem)
{
    const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    if (!pGeometry)
        return;
    const int typeCode = pItem->data(TypeCodeRole).toInt();
    if (Geometry::GeometryObject* pObject = pGeometry->GetGeometryObjectOfType(typeCode)) {
        pObject->SetVisible(pItem->checkState() == Qt::Checked, nullptr, true);
        Controller::ViewsController::GetInstance()->UpdateViews();
    }
}

} // namespace Kiru::Components
