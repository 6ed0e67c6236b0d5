/*
 * Checks and exercises an opened document: face indices must be in range and vertices finite and
 * within reach, then meshes and bounding boxes are built and one pick is made over the whole.
 */
#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/readlimits.h"
#include "tests/fuzz/fuzzing.h"

namespace Kiru::Fuzzing
{

/// What the editor does with every case that has opened.
inline void Use(Geometry::Geometry& document)
{
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        // The largest index stands for the whole face. It is checked before BuildMesh works on the
        // faces.
        for (const Geometry::Face& face : pObject->vecFaces)
            Require(std::ranges::max(face.nVertices) < pObject->GetVertexCount(),
                    "faces name their own vertices");
        Math::Matrix world;
        pObject->GetWorldMatrix(world);
        for (const Geometry::Vertex& vertex : pObject->vecVertices)
            Require(Geometry::IsWithinReach(vertex.ptPosition) && IsFinite(vertex.ptPosition * world) &&
                        IsFinite(vertex.vNormal),
                    "vertices have a place");
        pObject->BuildMesh();
        pObject->EnsureBoundBoxes();
    }
    Math::GeometryObjectPoint hit;
    document.PickSurface(0.1f, 0.1f, {}, hit);
}

} // namespace Kiru::Fuzzing
