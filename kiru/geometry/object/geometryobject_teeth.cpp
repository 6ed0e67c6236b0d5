/*
 * Handles what an object needs as part of a set of teeth: the relief of its surface, the fitting
 * of an attachment to its tooth, and the moving of vertices by handles. The relief is computed
 * once under a lock and then shared as a constant, also between objects. Fitting and handles
 * rewrite the vertex array itself.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"

namespace Kiru::Geometry
{

const Relief& GeometryObject::GetRelief() const
{
    const std::lock_guard lock(reliefLock);
    if (!relief) {
        // The walls of a printed model are so thin that its cavity would pass for teeth, and so would
        // letters.
        const JawOfSolid jaw = IsClosed(MeasureExtent(vecVertices, vecFaces))
                                   ? DropCavity(vecVertices, vecFaces, IsLowerJawObject())
                                   : JawOfSolid();
        // A direction of zero length means that no cavity was found.
        const bool bHollow = jaw.toBase.Length() > 0;
        // The cavity is filled in a copy, because the arrays of the object must stay as they are.
        MeshArrays before = bHollow ? MeshArrays{vecVertices, vecFaces} : MeshArrays();
        // The filled copy is searched if filling worked. Otherwise the faces left by DropCavity
        // are searched, or all faces when it left none.
        Relief found = bHollow && FillCavity(before, jaw.toBase)
                           ? FindRelief(before.vertices, before.faces)
                           : FindRelief(vecVertices, jaw.faces.empty() ? vecFaces : jaw.faces);
        if (bHollow)
            found.toBase = jaw.toBase;
        relief = std::make_shared<const Relief>(std::move(found));
    }
    return *relief;
}

std::shared_ptr<const Relief> GeometryObject::GetKnownRelief() const
{
    // Returns null if nothing has been computed yet. It starts no computation, but waits for one
    // that is running, as GetRelief holds the lock throughout.
    const std::lock_guard lock(reliefLock);
    return relief;
}

void GeometryObject::TakeReliefOf(const GeometryObject& scan)
{
    // Must come before the locking below, since it takes the lock of the scan itself. The scan has
    // to be another object, for the two locks are taken together.
    scan.GetRelief();
    const std::scoped_lock lock(reliefLock, scan.reliefLock);
    relief = scan.relief;
}

void GeometryObject::PlaceAttachmentOnOwner()
{
    GeometryObject* pTooth = parameters.attachmentOwner;
    if (!pTooth)
        return;
    pTooth->BuildMesh();
    const Mesh::Mesh* pMesh = pTooth->GetMesh();
    if (!pMesh || !pMesh->IsVertexValid(static_cast<int>(anchorVertex)))
        return;

    const std::lock_guard lock(meshLock);
    const Math::Point centre = boundBox.GetCenter();
    framePoints = {centre + Math::Vector(20, 0, 0), centre + Math::Vector(0, 20, 0),
                   centre + Math::Vector(0, 0, -20)};
    Math::Vector x = pTooth->axisB, y = pTooth->axisC, z = pTooth->axisA;
    // CalculateAxes leaves the axes 20 long; unnormalized they would make the solid 20 times as
    // large. These are copies, so the tooth keeps its own.
    for (Math::Vector* pAxis : {&x, &y, &z})
        pAxis->Normalize();
    const Math::Point pivot = pTooth->parameters.pivotPoints[pTooth->parameters.pivotIndex];
    // The vertices must still be in the frame of the attachment, as a second run would turn and
    // shift them again. A vertex at (1, 0, 2) goes to pivot + x + 2z.
    for (Vertex& vertex : vecVertices) {
        const Math::Point p = vertex.ptPosition;
        vertex.ptPosition = pivot + x * p.x + y * p.y + z * p.z;
    }
    const Math::Vector offset = pMesh->GetVertexPosition(static_cast<int>(anchorVertex)) - pivot;
    parameters.localMatrix.Translate(offset.x, offset.y, offset.z);

    // The axes of a tooth without known points are a mirror's, which would turn the solid inside out.
    if (x.Cross(y).Dot(z) < 0)
        FlipFaces();
    else
        GeometryChanged();
}

std::vector<Math::Matrix> GeometryObject::GetDistinctStageMatrices() const
{
    std::vector<Math::Matrix> matrices;
    const Math::Matrix* pBefore = nullptr;
    for (const auto& [nStage, matrix] : parameters.stageMatrices) {
        // Only neighbouring stages are compared, so a place that returns later counts again: A, A,
        // B, A gives A, B, A.
        if (!pBefore || matrix != *pBefore)
            matrices.push_back(matrix);
        pBefore = &matrix;
    }
    return matrices;
}

void GeometryObject::BuildVertexInfluences(const std::map<uint32_t, VertexWeights::ControlPoint>& handles)
{
    // Has to run before SetHandleDisplacements, which applies these influences to the vertices.
    vertexInfluences.Build(vecVertices, handles);
}

void GeometryObject::SetHandleDisplacements(const std::map<uint32_t, Math::Matrix>& displacements,
                                            History::HistorySet* pSet, bool bWithHistory)
{
    using namespace History::Geometry;
    if (bWithHistory)
        History::Record(pSet,
                        std::make_unique<HistoryCommandGeometryObject>(pSet, HandlesMoved, owner, this));
    parameters.handleDisplacements = displacements;
    vertexInfluences.Apply(vecVertices, displacements);
    colourRefreshPending = true;
}

} // namespace Kiru::Geometry
