/*
 * Adds, copies, replaces and shows the objects of the document. New objects and groups are owned
 * by the document's lists, and callers get plain pointers to them. Methods that can be undone
 * collect their changes in a history set; some fill the caller's set, others commit one of their
 * own and then notify. History records name an object as added or removed, so replacing one takes
 * a pair of them.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

// Without a set nothing is recorded, so callers need not test for one.
void Record(History::HistorySet* pSet, History::CommandKind kind, Geometry& document, GeometryObject* pObject)
{
    if (pSet)
        pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(pSet, kind, &document,
                                                                                    pObject));
}

bool IsGingiva(int code)
{
    return Types::IsUpperGingiva(code) || Types::IsLowerGingiva(code);
}

} // namespace

GeometryObject* Geometry::AddGeometryObject(uint32_t code, const std::wstring& name)
{
    const auto pObject = Utils::MakeRef<GeometryObject>(this);
    pObject->SetType(static_cast<int>(code));
    pObject->AssignName(name);
    AddObject(pObject);
    return pObject;
}

// Goes into vRefObjects instead of vObjects, so loops over vObjects do not meet it.
GeometryObject* Geometry::AddPreHolderObject(uint32_t code, const std::wstring& name)
{
    const auto pObject = Utils::MakeRef<GeometryObject>(this);
    pObject->SetType(static_cast<int>(code));
    pObject->AssignName(name);
    pObject->AddObserver(this);
    vRefObjects.push_back(pObject);
    return pObject;
}

// The group comes without an id of its own; the caller sets it, as CreateSelectionGroup does.
GeometryGroup* Geometry::AddGeometryGroup()
{
    vGroups.push_back(Utils::MakeRef<GeometryGroup>(this));
    vGroups.back()->AddObserver(this);
    return vGroups.back();
}

void Geometry::CalculatePerObjectAxes()
{
    // An attachment has the axes of its tooth, wherever the two stand in the list.
    for (const bool bAttachments : {false, true}) {
        for (const GeometryObjectRef& pObject : vObjects) {
            if (pObject->IsAttachment() == bAttachments)
                pObject->CalculateAxes();
        }
    }
}

// Gives an empty reference if the geometry cannot be copied. The copy is not in the document, and
// its attachments are not filled in here.
GeometryObjectRef Geometry::CreateObjectCopy(const GeometryObject* pSource)
{
    auto pCopy = Utils::MakeRef<GeometryObject>(this);
    if (!pCopy->CopyGeometry(pSource, 0))
        return {};
    pCopy->parameters = pSource->parameters;
    pCopy->matrices = pSource->matrices;
    pCopy->typeCode = pCopy->sourceTypeCode = pSource->typeCode;
    return pCopy;
}

// Call this before changing pSource. The copy keeps the state as it is now and is recorded as
// removed, while pSource itself stays in the document and counts as added, so undo swaps the copy
// in. False means that no copy could be made and nothing was recorded.
bool Geometry::RecordReplacementByCopy(GeometryObject* pSource, History::HistorySet* pSet)
{
    const GeometryObjectRef pCopy = CreateObjectCopy(pSource);
    if (!pCopy)
        return false;
    pCopy->attachments = pSource->attachments;
    Record(pSet, History::Added, *this, pSource);
    Record(pSet, History::Removed, *this, pCopy);
    return true;
}

void Geometry::ReplaceJawObjects(Geometry* pOther)
{
    auto pSet = std::make_unique<History::HistorySet>();
    // Loops over a copy of the list, since RemoveObject changes the list itself. The copied
    // references also keep each object alive while it is in neither document.
    for (const GeometryObjectRef& pObject : std::vector(vObjects)) {
        if (!pObject->IsJawObject())
            continue;
        Record(pSet.get(), History::Removed, *this, pObject);
        RemoveObject(pObject);
    }
    // Drawing puts the document matrix on top of an object's own, so its inverse cancels it: with
    // a document shift of 10 along x, the object gets -10 and shows where its coordinates say.
    Math::Matrix inFileFrame = parameters.documentMatrix;
    inFileFrame.Invert();
    for (const GeometryObjectRef& pObject : std::vector(pOther->vObjects)) {
        if (!pObject->IsJawObject())
            continue;
        // Moves the object rather than copying it: pOther loses it, and the history set covers
        // only this document.
        pOther->RemoveObject(pObject);
        pObject->SetMatrix(inFileFrame, false);
        AddObject(pObject);
        Record(pSet.get(), History::Added, *this, pObject);
    }
    SortGeometryObjects();
    CheckCurrentObject(pSet.get());
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectAppearanceChanged();
    ObjectChanged();
}

// Goes by type alone, so hidden objects count as present.
void Geometry::AreJawObjectsPresent(bool& bUpper, bool& bLower) const
{
    bUpper = bLower = false;
    for (const GeometryObjectRef& pObject : vObjects) {
        bUpper |= Types::IsUpper(pObject->typeCode);
        bLower |= Types::IsLower(pObject->typeCode);
    }
}

void Geometry::HideObjectsExcept(const GeometryObject* pKept)
{
    for (const GeometryObjectRef& pObject : vObjects) {
        if (pObject.get() != pKept)
            pObject->parameters.visible = false;
    }
}

// Sets the flag both ways: whatever is neither tooth nor gingiva gets hidden.
void Geometry::ShowTeethAndGingiva()
{
    for (const GeometryObjectRef& pObject : vObjects)
        pObject->parameters.visible = pObject->IsTooth() || IsGingiva(pObject->typeCode);
}

// Takes over the set and commits it if it holds anything; without one the flags change with no
// undo step and no notification. Clipped teeth keep the visibility they have.
void Geometry::ShowAllObjects(std::unique_ptr<History::HistorySet> pSet)
{
    const auto show = [&](Moveable& item) {
        // Items already visible leave no record, so a set that came in empty stays empty when
        // nothing was hidden, and no undo step appears.
        if (item.GetParameters()->visible)
            return;
        if (pSet)
            item.RecordState(pSet.get());
        item.GetParameters()->visible = true;
    };
    for (const auto& pGroup : vGroups)
        show(*pGroup);
    for (const GeometryObjectRef& pObject : vObjects) {
        if (!Types::IsClippedTeeth(pObject->typeCode))
            show(*pObject);
    }
    if (!pSet || pSet->IsEmpty())
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectRedraw();
    ObjectChanged();
    ObjectAppearanceChanged();
}

void Geometry::ShowAllObjects()
{
    ShowAllObjects(nullptr);
}

void Geometry::ReleaseGingivaVertexLists()
{
    for (const GeometryObjectRef& pObject : vObjects) {
        if (IsGingiva(pObject->typeCode))
            pObject->ReleaseVertexInfluences();
    }
}

// Puts the whole object back in place of each one that was cut for a section. With a set from the
// caller, the records go there, and committing and notifying are not done here; with bRecord
// alone, the method does both itself; without bRecord it does neither.
void Geometry::ResetSection(History::HistorySet* pSet, bool bRecord)
{
    auto pOwnSet = bRecord && !pSet ? std::make_unique<History::HistorySet>() : nullptr;
    History::HistorySet* pRecord = !bRecord ? nullptr : pSet ? pSet : pOwnSet.get();
    // A reference to the slot, so the whole object takes the same place in the list.
    for (GeometryObjectRef& pSlot : vObjects) {
        // Holds a reference of its own, because the cut object that carries sectionOrigin may go
        // when the slot is overwritten.
        const GeometryObjectRef pWhole = pSlot->sectionOrigin;
        if (!pWhole)
            continue;
        for (GeometryObject* pAttachment : pSlot->attachments) {
            if (pRecord)
                pAttachment->RecordState(pRecord);
            // Attachments name their owner, which would otherwise still be the cut object.
            pAttachment->parameters.attachmentOwner = pWhole;
        }
        Record(pRecord, History::Added, *this, pWhole);
        Record(pRecord, History::Removed, *this, pSlot);
        pSlot->ClearObservers();
        // Cleared first so that the document observes the whole object just once.
        pWhole->ClearObservers();
        pWhole->AddObserver(this);
        pSlot = pWhole;
    }
    if (!pOwnSet || pOwnSet->IsEmpty())
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    ObjectTransformChanged();
    ObjectChanged();
}

} // namespace Kiru::Geometry
