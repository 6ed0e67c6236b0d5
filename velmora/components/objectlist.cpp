/*
 * Lists the objects of the current geometry and ties each check box to the visibility of its
 * object. The items hold type codes instead of pointers, and each use looks the object up again in
 * the geometry of that moment. UpdateObjectsList rebuilds the list and keeps the choice by that
 * code; a tick by the user goes through ItemChanged to the object and then to the views.
 */
#include "velmora/components/objectlist.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QSignalBlocker>

#include <algorithm>

namespace Kiru::Components
{

using Controller::FileControler;

namespace
{

constexpr int TypeCodeRole = Qt::UserRole;

/// Both jaws of a study bear its name, and both wafers have the same.
QString GetLabel(const Geometry::Geometry& document, const Geometry::GeometryObject& object)
{
    // The label shows the full name, but twins are found by the plain name in the parameters. An
    // upper and a lower object both named "Case 7" differ by "(upper)" and "(lower)"; an object of
    // neither jaw has no twin.
    const QString name = Geometry::GetFullName(object);
    const bool bUpper = object.IsUpperJawObject();
    const auto isTwin = [&](const Geometry::GeometryObjectRef& pOther) {
        return pOther->parameters.name == object.parameters.name &&
               (bUpper ? pOther->IsLowerJawObject()
                       : object.IsLowerJawObject() && pOther->IsUpperJawObject());
    };
    if (std::ranges::none_of(document.vObjects, isTwin))
        return name;
    return (bUpper ? ObjectList::tr("%1 (upper)") : ObjectList::tr("%1 (lower)")).arg(name);
}

} // namespace

ObjectList::ObjectList(QWidget* pParent) : ListWidget(pParent)
{
    connect(this, &QListWidget::itemChanged, this, &ObjectList::ItemChanged);
    connect(this, &QListWidget::currentItemChanged, this, &ObjectList::ChoiceChanged);
    FileControler::GetInstance()->RegisterObjectList(this);
}

Geometry::GeometryObject* ObjectList::GetChosenObject() const
{
    const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    return pGeometry && currentItem()
               ? pGeometry->GetGeometryObjectOfType(currentItem()->data(TypeCodeRole).toInt())
               : nullptr;
}

void ObjectList::UpdateObjectsList()
{
    const QVariant chosen = currentItem() ? currentItem()->data(TypeCodeRole) : QVariant();
    // Filling the list would otherwise call ItemChanged for its check boxes, and report choices
    // while it is half built.
    QSignalBlocker blocker(this);
    clear();
    if (const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry()) {
        QListWidgetItem* pWafer = nullptr;
        for (const Geometry::GeometryObjectRef& pObject : pGeometry->vObjects) {
            auto* pItem = new QListWidgetItem(GetLabel(*pGeometry, *pObject), this);
            pItem->setData(TypeCodeRole, pObject->GetTypeCode());
            // Not whether its jaw is in sight, which each view decides.
            pItem->setCheckState(pObject->parameters.visible ? Qt::Checked : Qt::Unchecked);
            if (pItem->data(TypeCodeRole) == chosen)
                setCurrentItem(pItem);
            if (!pWafer && Geometry::GeometryObjectTypes::IsWafer(pObject->typeCode))
                pWafer = pItem;
        }
        // The former choice is gone or there was none: the first wafer is taken, else the first
        // object.
        if (!currentItem() && count() > 0)
            setCurrentItem(pWafer ? pWafer : item(0));
    }
    // ChoiceChanged is a signal of this same object, so it would be lost while the blocker holds.
    blocker.unblock();
    emit ChoiceChanged();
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
