#include "kiru/history/commands/meshcommand.h"

namespace Kiru::History::Geometry
{

HistoryCommandMesh::HistoryCommandMesh(HistorySet* pOwner, Kiru::Geometry::GeometryObject* pTarget)
    : HistoryCommand(pOwner), pTarget_(pTarget), vertices_(pTarget->vecVertices), faces_(pTarget->vecFaces),
      texCoords_(pTarget->vecTexCoords)
{
}

void HistoryCommandMesh::BeginUpdate()
{
    pTarget_->BeginUpdate();
}

void HistoryCommandMesh::Apply()
{
    const std::lock_guard lock(pTarget_->meshLock);
    pTarget_->vecVertices.swap(vertices_);
    pTarget_->vecFaces.swap(faces_);
    pTarget_->vecTexCoords.swap(texCoords_);
    pTarget_->GeometryChanged();
}

void HistoryCommandMesh::EndUpdate()
{
    pTarget_->EndUpdate();
    pTarget_->NotifyChanged();
    pTarget_->NotifyAppearanceChanged();
}

} // namespace Kiru::History::Geometry
