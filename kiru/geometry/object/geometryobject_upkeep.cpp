/*
 * Edits an object's mesh and works out facts about it, such as its border, concavity and boxes.
 * The functions that change vertices or faces hold meshLock while they do so and then call
 * GeometryChanged, as derived data no longer fits. Texture coordinates, if there are any, stand
 * one per face, so faces and coordinates must be thinned by the same mask. Concavity, bound boxes
 * and the occlusion box are made when first asked for and then reused.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/meshbuffer.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/boxgrid.h"
#include "kiru/surface/concavity.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/surface/thinning/trianglethinning.h"
#include "kiru/utils/log.h"
#include "kiru/utils/tickcount.h"

#include <algorithm>
#include <new>

namespace Kiru::Geometry
{

namespace
{

template <typename Record>
void KeepRecords(std::vector<Record>& records, const std::vector<bool>& kept)
{
    // Shifts the kept records forward in their old order; nKept never passes i, so nothing is
    // overwritten before it is read. With kept = {true, false, true}, record 2 lands in slot 1 and
    // two remain. The mask needs an entry for each record.
    size_t nKept = 0;
    for (size_t i = 0; i < records.size(); ++i) {
        if (kept[i])
            records[nKept++] = records[i];
    }
    records.resize(nKept);
}

/// A border that was smoothed doesn't tell any more across which teeth it ran, nor that there were walls.
void KeepHiddenFacts(const Relief& before, const GeometryObject& moved, const Math::Matrix& way)
{
    const bool bUpper = moved.IsUpperJawObject();
    const HolesInTeeth* pKnown = before.holesInTeeth[bUpper].Find();
    const bool* pOpened = before.wasOpened.Find();
    if (before.bClosed || (!pKnown && !pOpened))
        return;
    const Relief& relief = moved.GetRelief();
    if (pOpened)
        relief.SetOpened(*pOpened);
    if (!pKnown)
        return;
    if (before.IsRestForgone())
        relief.ForgoRestOfTeeth();
    relief.holesInTeeth[bUpper].Get([&] {
        HolesInTeeth found = *pKnown;
        for (RoundHole& hole : found.holes) {
            const Math::Point middle = hole.middle * way;
            // This is a direction, so both its ends are moved and subtracted, which cancels any
            // shift. It needs the old middle, which is therefore overwritten only afterwards.
            hole.outwards = (hole.middle + hole.outwards) * way - middle;
            hole.middle = middle;
        }
        for (HalfTooth& tooth : found.halfTeeth)
            tooth.place = tooth.place * way;
        for (Math::Point& place : found.unseenSides)
            place = place * way;
        return found;
    });
}

} // namespace

// Indices that are out of range or named twice do no harm. Vertices stay even if no face uses them
// any more, so the remaining faces needn't be renumbered.
void GeometryObject::RemoveFaces(const std::vector<uint32_t>& faces)
{
    const std::lock_guard lock(meshLock);
    std::vector<bool> kept(vecFaces.size(), true);
    for (uint32_t f : faces) {
        if (f < kept.size())
            kept[f] = false;
    }
    KeepRecords(vecFaces, kept);
    if (!vecTexCoords.empty())
        KeepRecords(vecTexCoords, kept);
    GeometryChanged();
}

void GeometryObject::OptimizeTriangles(float fShortest, float fFlat, Utils::Progress* pProgress)
try {
    const std::lock_guard lock(meshLock);
    std::vector<Vertex> vertices = vecVertices;
    std::vector<Face> faces = vecFaces;
    const std::vector<bool> kept = ThinOutTriangles(vertices, faces, fShortest, fFlat, pProgress);
    KeepRecords(faces, kept);
    RemoveUnusedVertices(vertices, faces);
    if (pProgress)
        pProgress->Increase();
    Utils::Log("Faces before %d and after %d", static_cast<int>(vecFaces.size()),
               static_cast<int>(faces.size()));
    Utils::Log("Vertices before %d and after %d", static_cast<int>(vecVertices.size()),
               static_cast<int>(vertices.size()));
    // Until here only copies have changed, so running out of memory before this leaves the object
    // as it was.
    vecVertices.swap(vertices);
    vecFaces.swap(faces);
    // The mask counts by the old faces, and the texture coordinates still have that order.
    if (!vecTexCoords.empty())
        KeepRecords(vecTexCoords, kept);
    GeometryChanged();
    CheckMeshEdges(false);
    if (pProgress)
        pProgress->Increase();
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::OptimizeTriangles Memory error");
}

void GeometryObject::FlipFaces()
{
    const std::lock_guard lock(meshLock);
    // Exchanging two corners reverses the winding, and so the side the face looks to: (4, 7, 9)
    // becomes (9, 7, 4).
    for (Face& face : vecFaces)
        std::swap(face.nVertices[0], face.nVertices[2]);
    // There are two values per corner, so the first and the third pair swap along with corners 0
    // and 2.
    for (auto& [uv] : vecTexCoords)
        std::swap_ranges(uv.begin(), uv.begin() + 2, uv.begin() + 4);
    GeometryChanged();
}

bool GeometryObject::LoadFromMeshBuffer(const unsigned char* pData, unsigned int nSize)
{
    const std::lock_guard lock(meshLock);
    // A failed read has left the mesh alone, so nothing derived from it is out of date.
    if (!ReadMeshBuffer({pData, nSize}, *this))
        return false;
    GeometryChanged();
    return true;
}

void GeometryObject::TransformMesh(const Math::Matrix& m, History::HistorySet* pSet)
{
    if (pSet)
        RecordState(pSet);
    const std::lock_guard lock(meshLock);
    for (Vertex& vertex : vecVertices)
        vertex.ptPosition = vertex.ptPosition * m;
    const auto move = [&m](Math::GeometryObjectPoint& point) { point.ptPosition = point.ptPosition * m; };
    // These points are stored in the mesh's coordinates and would stay behind if they didn't move
    // with the vertices.
    for (auto* pPoints : {&parameters.objectPoints, &parameters.secondPoints, &parameters.contourPoints})
        std::ranges::for_each(*pPoints, move);
    for (auto& points : parameters.jawModelPoints)
        std::ranges::for_each(points, move);
    for (LabelledPoint& labelled : parameters.labelledPoints)
        move(labelled.point);
    MoveOrigin(*this, m);
    // The pivots stay where they are on the mesh.
    const Math::Matrix atRest = Math::Inverse(owner ? owner->parameters.documentMatrix : Math::Matrix());
    MoveTo(Math::Product(atRest, m));
    // The vertices have taken in m, so the matrix keeps only the inverse of the document's; with m
    // in it too, the move would count twice.
    parameters.matrix = atRest;
    // This second owner keeps the old relief alive whatever GeometryChanged does to the member, so
    // that its facts can be copied into the relief of the moved mesh.
    const std::shared_ptr<const Relief> before = relief;
    GeometryChanged();
    if (before)
        KeepHiddenFacts(*before, *this, m);
}

// Gathers into local vectors and swaps them in at the end, so this object may be one of the
// sources, and running out of memory while gathering leaves its mesh as it was. Of the vertices
// only the positions are taken, placed by each source's transform.
bool GeometryObject::MergeObjects(const std::vector<GeometryObject*>& sources)
try {
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
    size_t nVertices = 0, nFaces = 0;
    for (const GeometryObject* pSource : sources) {
        nVertices += pSource->vecVertices.size();
        nFaces += pSource->vecFaces.size();
    }
    vertices.reserve(nVertices);
    faces.reserve(nFaces);
    for (const GeometryObject* pSource : sources) {
        // Faces count vertices within their own source: after a source with 100 vertices, corner 3
        // of the next becomes 103.
        const auto nFirst = static_cast<uint32_t>(vertices.size());
        Math::Matrix transform;
        pSource->GetTransform(transform);
        for (const Vertex& vertex : pSource->vecVertices)
            vertices.emplace_back(vertex.ptPosition * transform);
        for (const Face& face : pSource->vecFaces) {
            for (uint32_t& v : faces.emplace_back(face).nVertices)
                v += nFirst;
        }
    }
    const std::lock_guard lock(meshLock);
    vecVertices.swap(vertices);
    vecFaces.swap(faces);
    // The sources' texture coordinates aren't gathered, and the old ones don't match the new
    // faces.
    vecTexCoords.clear();
    GeometryChanged();
    CalculateAxes();
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::MergeObjects Memory error");
    return false;
}

GeometryObjectRef GeometryObject::ExtractConnectedPart(uint32_t nStartFace) const
{
    if (nStartFace >= GetFaceCount())
        return {};
    const std::vector<bool> part = GetPartOfFace(vecFaces, GetVertexCount(), nStartFace);
    // If the part is the whole mesh, there is nothing to split off.
    if (std::find(part.begin(), part.end(), false) == part.end())
        return {};
    return CreateObjectFromFaceMask(part, true);
}

bool GeometryObject::GetOuterBorder(std::vector<EdgeWithAdditionalFlags>& border) const
{
    border = FindOuterBorder(vecFaces, GetVertexCount());
    return !border.empty();
}

float GeometryObject::GetFaceArea(uint32_t nFace) const
{
    const auto& [a, b, c] = vecFaces[nFace].nVertices;
    const Math::Point& at = vecVertices[a].ptPosition;
    // The length of the cross product is the area of a parallelogram: sides 3 and 4 at a right
    // angle give 12, and the face is 6.
    const Math::Vector doubled = (vecVertices[b].ptPosition - at).Cross(vecVertices[c].ptPosition - at);
    return static_cast<float>(doubled.Length() / 2);
}

bool GeometryObject::ShowConcavity()
try {
    const std::lock_guard lock(meshLock);
    if (!concavity.empty())
        return true;
    concavity = MeasureConcavity(vecVertices, vecFaces);
    // Alpha holds the value less a half, 0.8 as 0.3, while ShowConcavityOnMesh writes it unshifted
    // as the weight.
    for (size_t v = 0; v < concavity.size(); ++v)
        vecVertices[v].colour.a = static_cast<float>(concavity[v] - 0.5);
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::ShowConcavity memory error");
    return false;
}

void GeometryObject::ShowConcavityOnMesh()
{
    if (!ShowConcavity())
        return;
    BuildMesh();
    for (uint32_t v = 0; v < concavity.size(); ++v) {
        const int nMeshVertex = GetMeshVertex(v);
        if (nMeshVertex >= 0)
            mesh->GetVertex(nMeshVertex).fWeight = static_cast<float>(concavity[v]);
    }
}

const Math::BoxTree& GeometryObject::EnsureBoundBoxes()
{
    const std::lock_guard lock(meshLock);
    if (!boundBoxes) {
        Utils::Log("Calculate bound box %d faces %d vertices", static_cast<int>(GetFaceCount()),
                   static_cast<int>(GetVertexCount()));
        const uint32_t nStart = Utils::GetTickCount();
        boundBoxes = std::make_unique<Math::BoxTree>(BuildBoxGrid(boundBox, vecVertices, vecFaces));
        Utils::Log("Bound box calculated in %d ms", static_cast<int>(Utils::GetTickCount() - nStart));
    }
    return *boundBoxes;
}

Math::BoundingBox& GeometryObject::GetBoundBox(Math::BoundingBox& out) const
{
    return out = Math::BoundingBox(boundBox.ptMin, boundBox.ptMax, 0);
}

Math::BoundingBox* GeometryObject::GetOcclusionBox()
{
    if (!occlusionBox)
        CreateOcclusionBox();
    return &*occlusionBox;
}

void GeometryObject::CreateOcclusionBox()
{
    // The division drops the index and leaves jaw and part: 0x11F02 gives 0x11F.
    occlusionBox.emplace(boundBox.ptMin, boundBox.ptMax, static_cast<uint32_t>(typeCode / 256));
}

} // namespace Kiru::Geometry
