/*
 * Makes groups out of existing ones and out of picked items. One method copies a group together
 * with the groups above it and hands the copies back without putting them into the document. The
 * other gathers two picks into the temporary selection group, selects it and records the change as
 * one undo step. Both work through group ids: a member names its group by id, so ids must be set
 * before members are looked up.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/palette.h"

#include <algorithm>
#include <set>

namespace Kiru::Geometry
{

// Walks upwards from the given group, linking each copy to the next. If 7 is the highest id and
// group 3 lies in group 7, the copies get 8 and 9, copy 8 names 9 as its group, and 9 stays
// outside any group. An id without a group gives an empty list.
std::vector<Utils::Ref<GeometryGroup>> Geometry::DuplicateGroupChain(uint32_t groupId)
{
    uint32_t nFreeId = 0;
    for (const auto& pGroup : vGroups) {
        // The ids behind that of the selection group soon reach the one that means no group.
        if (!pGroup->parameters.temporary)
            nFreeId = std::max(nFreeId, pGroup->parameters.id + 1);
    }

    std::vector<Utils::Ref<GeometryGroup>> copies;
    std::set<const GeometryGroup*> copied;
    const GeometryGroup* pGroup = GetGeometryGroup(groupId);
    // The set ends the walk if the groups name each other in a ring.
    while (pGroup && copied.insert(pGroup).second) {
        auto pCopy = Utils::MakeRef<GeometryGroup>(this);
        pCopy->parameters = pGroup->parameters;
        std::wstring colourName;
        pCopy->parameters.colour.SetFromRGB(Utils::GetNextColor(colourName));
        pCopy->parameters.baseColour = pCopy->parameters.colour;
        pCopy->parameters.id = nFreeId;
        // The copied parameters must not tie the copy to the source's parent; the next round links
        // it to the copied parent, if there is one.
        pCopy->RemoveFromGroup();
        if (!copies.empty())
            copies.back()->GetGroupIdRef() = static_cast<int>(nFreeId);
        ++nFreeId;
        copies.push_back(pCopy);
        pGroup = GetGeometryGroup(static_cast<uint32_t>(pGroup->GetGroupId()));
    }
    return copies;
}

void Geometry::CreateSelectionGroup(GeometryObject* pFirst, GeometryObject* pSecond)
{
    constexpr auto SelectionId = static_cast<uint32_t>(Item3D::SelectionGroupId());
    GeometryGroup* pSelectionGroup = GetGeometryGroup(SelectionId);
    std::vector<Moveable*> joining;
    for (GeometryObject* pObject : {pFirst, pSecond}) {
        Moveable* pItem = pObject;
        // A grouped object joins through its outermost group, so that its inner grouping stays
        // whole.
        if (pObject && pObject->IsInGroup())
            pItem = GetGeometryGroup(GetRootGroupId(pObject));
        if (pItem && pItem != pSelectionGroup && std::ranges::find(joining, pItem) == joining.end())
            joining.push_back(pItem);
    }
    // Two objects of one group count as a single item: too few for a new group, enough to extend
    // an existing one. Null picks and items already in the selection group do not count.
    if (joining.size() < (pSelectionGroup ? 1u : 2u))
        return;

    auto pSet = std::make_unique<History::HistorySet>();
    RecordParameters(pSet.get());
    for (Moveable* pItem : joining) {
        // The state is recorded before the group id changes, so that undo finds the old id.
        pItem->RecordState(pSet.get());
        pItem->GetGroupIdRef() = Item3D::SelectionGroupId();
    }
    // A further item joins those that were picked before.
    if (pSelectionGroup) {
        pSelectionGroup->RecordState(pSet.get());
    } else {
        pSelectionGroup = AddGeometryGroup();
        GeometryGroupParameters& made = pSelectionGroup->parameters;
        made.id = SelectionId;
        made.temporary = true;
        made.colour.SetFromRGB(Utils::GetNextColor(made.name));
        made.baseColour = made.colour;
        pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryGroup>(pSet.get(), History::Added,
                                                                                   this, pSelectionGroup));
    }

    GeometryGroupParameters& group = pSelectionGroup->parameters;
    // Looked up only now that the new ids are set, so the list holds old and new members and is
    // not empty.
    const std::vector<Item3D*> members = GetGeometryGroupItems(SelectionId);
    group.pivotPoints = {};
    group.manipulatorShown = true;
    for (Item3D* pMember : members) {
        const MoveableParameters& member = *static_cast<Moveable*>(pMember)->GetParameters();
        // The mean over all members, built from zero each time: pivots at x = 2 and x = 6 add 1
        // and 3, which gives 4.
        for (size_t i = 0; i < 2; ++i)
            group.pivotPoints[i] += member.pivotPoints[i] / static_cast<float>(members.size());
        // One member without a manipulator hides that of the whole group.
        group.manipulatorShown &= member.manipulatorShown;
    }
    parameters.bObjectSelected = false;
    parameters.nSelectedGroup = SelectionId;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectRedraw();
    ObjectAppearanceChanged();
    ObjectChanged();
}

} // namespace Kiru::Geometry
