/*
 * Cuts an object apart at a picked face and puts the pieces into the case as one undo step. The
 * first piece replaces the whole through ReplaceObjects, and further pieces are added beside it.
 * What was visible before is hidden, so that the result stands alone.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

#include <QCoreApplication>

namespace Kiru::Geometry
{

namespace
{

// Items that are hidden already are not recorded, so the undo step holds just those it has
// changed.
void Hide(Moveable& item, History::HistorySet& set)
{
    if (!item.GetParameters()->visible)
        return;
    item.RecordState(&set);
    item.GetParameters()->visible = false;
}

} // namespace

// The reference keeps the whole alive after its removal, as its matrices and the replacement still
// need it.
void Geometry::SplitGeometryObject(const Math::GeometryObjectPoint& point)
{
    using namespace History::Geometry;
    const GeometryObjectRef pWhole = GetGeometryObjectOfType(point.nObjectId);
    if (!pWhole)
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    std::vector<GeometryObjectRef> parts;
    std::vector<Utils::Ref<GeometryGroup>> groups;
    pWhole->SetJobRunner(pProgress,
                         QCoreApplication::translate("Geometry", "Splitting object...").toStdWString());
    if (pWhole->SplitAtFace(point.nFaceIndex, parts, groups) && !parts.empty()) {
        // Its code is free for the part that was picked.
        RemoveObject(pWhole);
        // Objects in groups are left to the loop over the groups. Both loops run before the new
        // groups join the list, which would otherwise be hidden too.
        for (const GeometryObjectRef& pObject : vObjects) {
            if (!pObject->IsInGroup())
                Hide(*pObject, *pSet);
        }
        for (const auto& pGroup : vGroups)
            Hide(*pGroup, *pSet);
        for (const auto& pGroup : groups) {
            pGroup->AddObserver(this);
            vGroups.push_back(pGroup);
            pSet->Add(
                std::make_unique<HistoryCommandGeometryGroup>(pSet.get(), History::Added, this, pGroup));
        }
        for (const GeometryObjectRef& pPart : parts) {
            pPart->matrices = pWhole->matrices;
            // Asked for piece by piece, after the previous piece has entered the list, so that two
            // pieces don't get the same code.
            pPart->typeCode = static_cast<int>(GetFreeTypeCode(point.nObjectId));
            if (pPart == parts.front()) {
                const Replacement replacement(pWhole, pPart);
                ReplaceObjects({&replacement, 1}, *pSet);
                continue;
            }
            AddObject(pPart);
            SortGeometryObjects();
            pSet->Add(
                std::make_unique<HistoryCommandGeometryObject>(pSet.get(), History::Added, this, pPart));
        }
        if (GeometryGroup* pGroup = GetGeometryGroup(GetRootGroupId(parts.front())))
            pGroup->SetVisible(true, pSet.get(), false);
    }
    // Reached even when nothing was split: the tool is put away in either case, and the parameters
    // are recorded before that.
    RecordParameters(pSet.get());
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    SetTool(NoTool);
    ObjectRedraw();
    ObjectAppearanceChanged();
    ObjectChanged();
}

} // namespace Kiru::Geometry
