/*
 * Lets several items act as one. A group keeps no member list but asks its document for the items
 * that carry its id, then passes work on to them. Changes of colour and alpha go out to the
 * observers, held back during an update except for the redraw. Without a document the group has no
 * members, and the loops over them do nothing.
 */
#include "kiru/geometry/scene/geometrygroup.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/math/md5.h"
#include "kiru/utils/palette.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

std::vector<Item3D*> MembersOf(const GeometryGroup& group)
{
    return group.owner ? group.owner->GetGeometryGroupItems(group.parameters.id) : std::vector<Item3D*>();
}

} // namespace

GeometryGroup::GeometryGroup(Geometry* pDocument) : Moveable(pDocument) {}

void GeometryGroup::NotifyTransformChanged()
{
    if (!IsUpdating())
        for (GeometryGroupObserver* pObserver : observers)
            pObserver->GroupTransformChanged();
}

void GeometryGroup::NotifyAppearanceChanged()
{
    if (!IsUpdating())
        for (GeometryGroupObserver* pObserver : observers)
            pObserver->GroupAppearanceChanged();
}

void GeometryGroup::NotifyChanged()
{
    if (!IsUpdating())
        for (GeometryGroupObserver* pObserver : observers)
            pObserver->GroupChanged();
}

void GeometryGroup::NotifyRedraw()
{
    // The loop walks the observer list itself, here and in the other notifications, so no callback
    // may add or clear observers.
    for (GeometryGroupObserver* pObserver : observers)
        pObserver->GroupRedraw();
}

void GeometryGroup::RecordState(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Geometry::HistoryCommandGeometryGroup>(
                              pSet, History::StateSwap, nullptr, this));
}

void GeometryGroup::ForEach(const std::function<void(Item3D*)>& function)
{
    function(this);
    // The list is a copy fetched after the group's own call, so the function may change
    // memberships without upsetting the loop.
    for (Item3D* pMember : MembersOf(*this))
        pMember->ForEach(function);
}

bool GeometryGroup::IsTooth() const
{
    if (!owner)
        return false;
    const auto objects = owner->GetObjectsOfGroup(parameters.id);
    return std::any_of(objects.begin(), objects.end(),
                       [](const GeometryObject* pObject) { return pObject->IsTooth(); });
}

void GeometryGroup::CalculateAxes()
{
    Math::Vector sumA;
    Math::Vector sumB;
    for (Item3D* pMember : MembersOf(*this)) {
        auto* pMoveable = static_cast<Moveable*>(pMember);
        pMoveable->CalculateAxes();
        sumA += pMoveable->axisA;
        sumB += pMoveable->axisB;
    }
    sumA.Normalize();
    sumB.Normalize();
    // axisA keeps the summed direction, axisC stands at right angles to both sums, and axisB is
    // the part of the B sum across A. Sums along x and y give axes of length 20 along x, y and z.
    const Math::Vector third = sumA.Cross(sumB);
    axisA = sumA * 20.0f;
    axisB = third.Cross(sumA) * 20.0f;
    axisC = third * 20.0f;
}

// Copies the members first, under the new group id, and gives null as soon as one fails. With
// nextGroupId at 8 this copy gets 8, and a first group inside it gets 9 with 8 as its parent; the
// inner copy enters context.groups before the outer one.
Item3D* GeometryGroup::Duplicate(DuplicateContext& context)
{
    const uint32_t nNewId = context.nextGroupId++;
    const uint32_t nParent = context.groupIdForCopies;

    auto pCopy = Utils::MakeRef<GeometryGroup>(owner);
    for (Item3D* pMember : MembersOf(*this)) {
        context.groupIdForCopies = nNewId;
        if (!static_cast<Moveable*>(pMember)->Duplicate(context))
            return nullptr;
    }
    // Put back so that what the caller copies next lands beside this copy, not inside it.
    context.groupIdForCopies = nParent;

    // Has to come first, since the lines below replace the copied name, colours and id.
    pCopy->parameters = parameters;
    pCopy->parameters.name += L' ' + QCoreApplication::translate("QLabel", "Duplicate").toStdWString();
    std::wstring colourName;
    pCopy->parameters.colour.SetFromRGB(Utils::GetNextColor(colourName));
    pCopy->parameters.baseColour = pCopy->parameters.colour;
    pCopy->parameters.id = nNewId;
    pCopy->GetGroupIdRef() = static_cast<int>(nParent);
    pCopy->AddObserver(owner);
    // Recorded only now: a failure above leaves no trace in the history.
    if (context.set)
        context.set->Add(std::make_unique<History::Geometry::HistoryCommandGeometryGroup>(
            context.set, History::Added, owner, pCopy));
    context.groups.push_back(pCopy);
    return pCopy;
}

void GeometryGroup::AddObserver(GeometryGroupObserver* pObserver)
{
    // An observer added twice is called twice.
    if (pObserver)
        observers.push_back(pObserver);
}

void GeometryGroup::SetColor(const Colour& colour)
{
    // A repeated colour sends no notifications. baseColour is left as it is in either case.
    if (parameters.colour.GetRGB() == colour.GetRGB())
        return;
    parameters.colour.SetFromRGB(colour.GetRGB());
    NotifyRedraw();
    NotifyChanged();
    NotifyAppearanceChanged();
}

void GeometryGroup::SetAlpha(float alpha, bool bRecord)
{
    if (bRecord)
        RecordState(nullptr);
    parameters.colour.a = alpha;
    NotifyRedraw();
    NotifyChanged();
    NotifyAppearanceChanged();
}

void GeometryGroup::AddToChecksum(Math::MD5& digest) const
{
    // The order of the three values enters the digest. A new name, colour or matrix does not
    // change it.
    digest.UpdateByte(parameters.visible ? 1 : 0);
    digest.UpdateByte(parameters.useMotionMatrix ? 1 : 0);
    digest.UpdateInt(static_cast<int>(parameters.id));
}

} // namespace Kiru::Geometry
