/*
 * Marks and unmarks faces, and smooths the border of a scan. A mark lives in the flags of a face
 * and, while the mesh is built, also in the mesh face; markedCorners is a list derived from it
 * that is valid only while markedCornersValid is set. Changes are made under meshLock and keep
 * these in step.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/repair/smoothborder.h"

namespace Kiru::Geometry
{

void GeometryObject::SetFacesMarked(std::span<const uint32_t> faces, bool bMarked)
{
    const std::lock_guard lock(meshLock);
    for (uint32_t f : faces) {
        // As faces already in the wanted state are skipped, the toggle below sets or clears
        // correctly, and repeated numbers do no harm.
        if (f >= GetFaceCount() || bMarked == ((vecFaces[f].nFlags & FaceSelected) != 0))
            continue;
        vecFaces[f].nFlags ^= FaceSelected;
        // A later RebuildFromMesh would bring the old mark back.
        if (const int nMeshFace = GetMeshFace(f); nMeshFace >= 0)
            mesh->GetFace(nMeshFace).bSelected = bMarked;
        // The list can be extended but not shortened here, so one unmarked face makes it invalid.
        if (bMarked && markedCornersValid)
            AppendMarkedCorners(f);
        else
            markedCornersValid = false;
    }
}

void GeometryObject::InvertMarkedFaces()
{
    const std::lock_guard lock(meshLock);
    for (Face& face : vecFaces)
        face.nFlags ^= FaceSelected;
    // Without a built mesh there is nothing to do, as BuildMesh takes the marks from the flags.
    for (int f = 0; meshBuilt && f < mesh->GetFaceCount(); ++f)
        mesh->GetFace(f).bSelected ^= 1;
    markedCornersValid = false;
}

uint32_t GeometryObject::ClearMarkedFaces()
{
    const std::lock_guard lock(meshLock);
    for (Face& face : vecFaces) {
        if (face.nFlags & FaceSelected)
            face.nFlags &= ~FaceSelected;
    }
    for (int f = 0; meshBuilt && f < mesh->GetFaceCount(); ++f) {
        if (mesh->GetFace(f).bSelected)
            mesh->GetFace(f).bSelected = 0;
    }
    markedCorners.clear();
    // With no marks left, the empty list is exact.
    markedCornersValid = true;
    return GetFaceCount();
}

std::vector<uint32_t> GeometryObject::GetMarkedFaces() const
{
    std::vector<uint32_t> marked;
    for (uint32_t f = 0; f < GetFaceCount(); ++f) {
        if (vecFaces[f].nFlags & FaceSelected)
            marked.push_back(f);
    }
    return marked;
}

void GeometryObject::SmoothBorder()
{
    const std::lock_guard lock(meshLock);
    constexpr int Iterations = 3;
    if (SmoothScanBorder(vecVertices, vecFaces, Iterations))
        GeometryChanged();
}

} // namespace Kiru::Geometry
