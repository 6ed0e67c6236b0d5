/*
 * Keeps the selection and takes objects out of the case or exchanges them. The selection is a flag
 * with two ids, one for an object and one for a group, and GetSelectedObject and GetSelectedGroup
 * read it back. Removing or regrouping can leave it pointing at something that is gone, so those
 * paths call CheckCurrentObject or UnselectObject afterwards. Edits that can be undone collect
 * their commands in one history set, which goes to the stack when the edit is complete.
 */
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

#include <QApplication>
#include <QMessageBox>

#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// What the code and the id of the selection are when there is none.
constexpr uint32_t Nothing = 9999;

// Blocks until the user has answered. Anything but Yes, such as closing the box, counts as a
// refusal.
bool ConfirmRemoval(const std::wstring& name)
{
    const QString title = QCoreApplication::translate("Geometry", "Removing object");
    const QString question = QCoreApplication::translate("Geometry", "Do you really want remove ") +
                             QString::fromStdWString(name) + " ?";
    return QMessageBox::question(QApplication::activeWindow(), title, question,
                                 QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

/// An attachment of this kind is seen through its tooth while it is selected.
void SetAlphaAroundAttachment(const GeometryObject* pObject, float alpha, History::HistorySet* pSet)
{
    constexpr uint32_t WithinTooth = 2;
    if (pObject && pObject->IsAttachment() && pObject->parameters.attachmentType == WithinTooth &&
        pObject->GetAttachmentOwner())
        pObject->GetAttachmentOwner()->SetAlphaInSet(alpha, pSet);
}

} // namespace

// Callers here and in the stage code record before they write to the parameters, so that the
// command is made while the old values still stand.
void Geometry::RecordParameters(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Geometry::HistoryCommandGeometry>(
                              pSet, History::Geometry::HistoryCommandGeometry::Parameters, this));
}

// Works as a switch: choosing what is already selected clears the selection. If object 0xB00 is
// selected and comes in again, bWasSelected is true, the flag goes off and both ids become 9999.
void Geometry::SelectItem(uint32_t id, bool bIsObject, History::HistorySet* pSet)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    pRecord->Add(std::make_unique<History::Geometry::HistoryCommandSelectedItem>(pRecord, this));
    // Has to run before the ids change, because it finds the old attachment through the selection.
    // The tooth around it becomes opaque again.
    SetAlphaAroundAttachment(GetSelectedObject(), 1.0f, pRecord);
    parameters.nBracketTooth = GeometryObjectTypes::NoTooth;
    parameters.bPlainManipulator = true;

    // Worked out before the assignments below, which overwrite the values it compares.
    const bool bWasSelected = parameters.bObjectSelected == bIsObject &&
                              id == (bIsObject ? parameters.nSelectedObject : parameters.nSelectedGroup);
    parameters.bObjectSelected = bIsObject && !bWasSelected;
    parameters.nSelectedObject = bIsObject && !bWasSelected ? id : Nothing;
    parameters.nSelectedGroup = !bIsObject && !bWasSelected ? id : Nothing;
    SetAlphaAroundAttachment(GetSelectedObject(), 0.4f, pRecord);
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    ObjectAppearanceChanged();
    ObjectChanged();
}

// A code without an object is taken for the id of a group. An object inside a group selects the
// outermost group, so members are not selected singly this way.
void Geometry::SelectGeometryObject(uint32_t code)
{
    const GeometryObject* pObject = GetGeometryObjectOfType(code);
    if (!pObject)
        SelectItem(code, false, nullptr);
    else if (pObject->IsInGroup())
        SelectItem(GetRootGroupId(pObject), false, nullptr);
    else
        SelectItem(code, true, nullptr);
}

// Clears the selection without a history entry, so undo doesn't bring it back by itself.
void Geometry::UnselectObject()
{
    parameters.bObjectSelected = false;
    parameters.nSelectedObject = Nothing;
    parameters.nSelectedGroup = Nothing;
    ObjectAppearanceChanged();
    ObjectChanged();
}

void Geometry::DissolveSelectionGroup()
{
    // The reference keeps the group alive after it has left the list of groups.
    const Utils::Ref<GeometryGroup> pGroup =
        GetGeometryGroup(static_cast<uint32_t>(Item3D::SelectionGroupId()));
    if (!pGroup)
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    // The command that takes a group out lets its members go, and remembers them.
    auto pRemoval = std::make_unique<History::Geometry::HistoryCommandGeometryGroup>(
        pSet.get(), History::Added, this, pGroup);
    pRemoval->Apply();
    pSet->Add(std::move(pRemoval));
    // The dissolved group may have been the selected one; the new choice belongs to the same undo
    // step.
    CheckCurrentObject(pSet.get());
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectAppearanceChanged();
    ObjectChanged();
}

// Keeps a selection that still holds: an existing group, or an object outside any group. Otherwise
// the first visible group that is in no other group is taken. Without groups it is the first
// object, or NoObject in an empty case.
void Geometry::CheckCurrentObject(History::HistorySet* pSet)
{
    if (GetSelectedGroup())
        return;
    const GeometryObject* pSelected = GetSelectedObject();
    if (pSelected && !pSelected->IsInGroup())
        return;

    if (pSet)
        RecordParameters(pSet);
    if (!vGroups.empty()) {
        for (const auto& pGroup : vGroups) {
            if (pGroup->IsInGroup() || !pGroup->IsVisible())
                continue;
            parameters.bObjectSelected = false;
            parameters.nSelectedGroup = pGroup->parameters.id;
            return;
        }
        // There are groups, but none is both visible and outermost, so the selection stays as it
        // is and no object is chosen in their place.
        return;
    }
    parameters.bObjectSelected = true;
    parameters.nSelectedObject =
        vObjects.empty() ? GeometryObjectTypes::NoObject : static_cast<uint32_t>(vObjects.front()->typeCode);
}

// Puts new objects in the place of old ones and writes the steps into the caller's set, which the
// caller must hand to the stack. Sorting and telling the observers wait until all pairs are done.
void Geometry::ReplaceObjects(std::span<const Replacement> replacements, History::HistorySet& set)
{
    for (const auto& [pOld, pNew] : replacements) {
        for (GeometryObject* pAttachment : pOld->GetAttachments()) {
            // The state is recorded before the owner changes, so that undo leads the attachment
            // back to the old tooth.
            pAttachment->RecordState(&set);
            pAttachment->parameters.attachmentOwner = pNew;
        }
        pNew->GetAttachments() = pOld->GetAttachments();
        // Who has made it has said how, or it can't be made again.
        const auto &pOrigin = pNew->parameters.origin, &pOldOrigin = pOld->parameters.origin;
        // An origin of its own is left alone. A missing one, or one shared with the old object, is
        // replaced by an entry that names the old object.
        if (pOldOrigin && (!pOrigin || pOrigin == pOldOrigin))
            SetOrigin(*pNew, OtherWork(), pOld);
        // The old object goes before the new one comes, since both may carry the same type code
        // and a lookup finds the first.
        if (RemoveObject(pOld))
            PackFormer(*pOld, *pNew);
        AddObject(pNew);
        set.Add(std::make_unique<History::Geometry::HistoryCommandReplacement>(&set, this, pOld, pNew));
    }
    SortGeometryObjects();
    ObjectAppearanceChanged();
    ObjectChanged();
}

void Geometry::ForgetJaw(bool bUpper)
{
    for (const auto& pPart : vParts_)
        pPart->ForgetJaw(bUpper);
    for (uint32_t* pTooth :
         {&parameters.nCurrentTooth, &parameters.nContourTooth, &parameters.nBracketTooth}) {
        // Slots of the upper jaw lie below TeethOfJaw, so comparing that test with bUpper picks
        // the jaw in question. The first test leaves out values that are no slot.
        if (*pTooth < ToothCount && (*pTooth < TeethOfJaw) == bUpper)
            *pTooth = GeometryObjectTypes::NoTooth;
    }
}

void Geometry::RemoveJaw(bool bUpper)
{
    // Runs over a copy, because RemoveObject changes the list; the references in the copy also
    // keep the objects alive until the loop ends.
    for (const GeometryObjectRef& pObject : std::vector(vObjects)) {
        if (!(bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject()))
            continue;
        // The list is emptied before its attachments are removed, so the loop works on a list of
        // its own. Nothing here is recorded for undo.
        for (GeometryObject* pAttachment : std::exchange(pObject->GetAttachments(), {}))
            RemoveObject(pAttachment);
        RemoveObject(pObject);
    }
    ForgetJaw(bUpper);
    // Nobody has asked for the other jaw.
    UnselectObject();
}

// Removes the object and its attachments. A given set takes the commands; with bAsk and no set a
// step of its own is made; with neither the removal can't be undone. The question is put for teeth
// alone, not for attachments or models.
void Geometry::RemoveGeometryObjectOfType(uint32_t code, History::HistorySet* pSet, bool bAsk)
{
    const GeometryObjectRef pObject = GetGeometryObjectOfType(code);
    if (!pObject)
        return;
    if (bAsk && pObject->IsTooth() && !pObject->IsAttachment() && !ConfirmRemoval(pObject->parameters.name))
        return;
    std::unique_ptr<History::HistorySet> pOwnSet;
    if (bAsk && !pSet) {
        pOwnSet = std::make_unique<History::HistorySet>();
        pSet = pOwnSet.get();
    }

    // The parts of the case let go of the code and the command is made while the object is still
    // in the list.
    const auto remove = [&](const GeometryObjectRef& pRemoved) {
        for (const auto& pPart : vParts_)
            pPart->ForgetObject(static_cast<uint32_t>(pRemoved->typeCode), pSet);
        if (pSet)
            pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(
                pSet, History::Removed, this, pRemoved));
        RemoveObject(pRemoved);
    };
    for (GeometryObject* pAttachment : pObject->GetAttachments())
        remove(pAttachment);
    // Without history the links to the removed attachments are dropped. With a set they stay on
    // the object that the command was given.
    if (!pSet)
        pObject->GetAttachments().clear();
    remove(pObject);
    // Comes after the removal, when a lookup of the old selection fails and a new one is chosen.
    CheckCurrentObject(pSet);
    if (pOwnSet)
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    ObjectAppearanceChanged();
    ObjectChanged();
}

} // namespace Kiru::Geometry
