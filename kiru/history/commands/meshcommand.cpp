/*
 * Keeps a second mesh in packed form and exchanges it with the target's on Apply, so one command
 * serves both undo and redo.
 */
#include "kiru/history/commands/meshcommand.h"

namespace Kiru::History::Geometry
{

HistoryCommandMesh::HistoryCommandMesh(HistorySet* pOwner, Kiru::Geometry::GeometryObject* pTarget)
    : HistoryCommand(pOwner), pTarget_(pTarget),
      pOther_(Utils::MakeRef<Kiru::Geometry::GeometryObject>(nullptr))
{
    pOther_->vecVertices = pTarget->vecVertices;
    pOther_->vecFaces = pTarget->vecFaces;
    pOther_->vecTexCoords = pTarget->vecTexCoords;
    pOther_->undoModel = pTarget->undoModel;
    pOther_->PackMesh();
    pTarget->undoModel = pOther_->undoModel;
}

void HistoryCommandMesh::BeginUpdate()
{
    pTarget_->BeginUpdate();
}

void HistoryCommandMesh::Apply()
{
    // If the copy can't be unpacked, nothing is swapped and the target keeps its present mesh.
    if (!pOther_->UnpackMesh())
        return;
    // Unpacking is done by now, so meshLock is held only from the swap on.
    const std::lock_guard lock(pTarget_->meshLock);
    pTarget_->vecVertices.swap(pOther_->vecVertices);
    pTarget_->vecFaces.swap(pOther_->vecFaces);
    pTarget_->vecTexCoords.swap(pOther_->vecTexCoords);
    pOther_->PackMesh();
    pTarget_->GeometryChanged();
}

void HistoryCommandMesh::EndUpdate()
{
    pTarget_->EndUpdate();
    pTarget_->NotifyChanged();
    pTarget_->NotifyAppearanceChanged();
}

} // namespace Kiru::History::Geometry
