/*
 * Switches the case between stored positions and copies a stored position onto the teeth. Both
 * setters go through EditPositions, which records the parameters, clears the stripping and then
 * lets the base class make the change. ApplyPosition writes matrices straight into the teeth and
 * records nothing.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

namespace Kiru::Geometry
{

namespace
{

/// An edit of the positions goes with the editing state of the case: one undo step, the caller's or its own.
template <typename Edit>
void EditPositions(Geometry& document, History::HistorySet* pSet, const Edit& edit)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    // Recorded ahead of the clearing and the edit, so that the undo step holds the parameters with
    // the old stripping.
    pRecord->Add(std::make_unique<History::Geometry::HistoryCommandGeometry>(
        pRecord, History::Geometry::HistoryCommandGeometry::Parameters, &document));
    document.parameters.stripping.Clear();
    edit(pRecord);
    // With a caller's set the work ends here: storing the set and telling the observers is left to
    // the caller.
    if (!pOwnSet)
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    document.ObjectRedraw();
    document.ObjectAppearanceChanged();
    document.ObjectChanged();
}

} // namespace

void Geometry::GetOwners(std::vector<NamedMatrices::NamedMatricesOwner*>& out)
{
    out.assign(vObjects.begin(), vObjects.end());
}

void Geometry::SetInitialPositionId(uint32_t id, History::HistorySet* pSet)
{
    EditPositions(*this, pSet, [&](History::HistorySet* pRecord) {
        NamedMatricesManager::SetInitialPositionId(id, pRecord);
    });
}

// Attachments and objects other than teeth keep their matrices.
void Geometry::ApplyPosition(uint32_t id)
{
    for (const GeometryObjectRef& pObject : vObjects) {
        Math::Matrix stored;
        if (pObject->IsTooth() && !pObject->IsAttachment())
            pObject->SetMatrixDirect(pObject->GetStoredMatrix(stored, id));
    }
}

void Geometry::SelectPosition(uint32_t id, History::HistorySet* pSet)
{
    EditPositions(*this, pSet,
                  [&](History::HistorySet* pRecord) { NamedMatricesManager::SelectPosition(id, pRecord); });
}

} // namespace Kiru::Geometry
