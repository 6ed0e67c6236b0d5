/*
 * Makes new mesh objects out of chosen faces of others, out of two depth buffers, and rebuilds a
 * tube from its points. The work on faces follows one pattern: mark the vertices that the faces
 * use, number those anew in their old order, then rewrite the indices. The two functions that cut
 * at a plane split the mesh, let the clip plane close the cut, and pass the pieces to
 * CreateObjectFromFacesWithValue. The marks and new numbers stay in the caller's vertex records,
 * where they can be read afterwards. Running out of memory is logged and ends the function.
 */
#include "kiru/geometry/depthsolid.h"
#include "kiru/geometry/geometryobject.h"
#include "kiru/geometry/planesplit.h"
#include "kiru/geometry/tubemesh.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <new>

namespace Kiru::Geometry
{

namespace
{

/// Of the chosen faces and the vertices that are marked as used, or that they use.
template <typename VertexRecord, typename MakeVertex>
GeometryObjectRef
MakeObject(const std::vector<FaceWithAdditionalFlags>& records, std::vector<VertexRecord>& vertices,
           uint32_t nValue, const GeometryObjectParameters& parameters,
           const std::list<EdgeWithAdditionalFlags>& edges, Geometry* pOwner, MakeVertex makeVertex)
{
    const auto isChosen = [nValue](const FaceWithAdditionalFlags& record) {
        return !record.bDeleted && record.nValue == nValue;
    };
    // Counted first to reserve the space. With no face chosen the result is an empty reference,
    // and no vertex record has been touched.
    const auto nFaces = std::count_if(records.begin(), records.end(), isChosen);
    if (nFaces == 0)
        return {};
    auto pObject = Utils::MakeRef<GeometryObject>(pOwner);
    pObject->vecFaces.reserve(nFaces);
    for (const FaceWithAdditionalFlags& record : records) {
        if (!isChosen(record))
            continue;
        pObject->vecFaces.push_back(record.face);
        // Marks are only added here. The caller sets them all beforehand, to false to drop unused
        // vertices or to true to keep them.
        for (const uint32_t v : record.face.nVertices)
            vertices[v].bUsed = true;
    }
    pObject->vecVertices.reserve(std::count_if(vertices.begin(), vertices.end(),
                                               [](const VertexRecord& record) { return record.bUsed; }));
    for (VertexRecord& record : vertices) {
        // The count before the vertex is added is its new index. If 0, 2 and 3 of four vertices
        // are used, they become 0, 1 and 2.
        record.nNewIndex = record.bUsed ? pObject->GetVertexCount() : 0;
        if (record.bUsed)
            pObject->vecVertices.push_back(makeVertex(record));
    }
    // The copied faces still hold the old indices. They can be rewritten only now that every
    // vertex has its number.
    for (Face& face : pObject->vecFaces)
        for (uint32_t& v : face.nVertices)
            v = vertices[v].nNewIndex;

    pObject->parameters = parameters;
    pObject->GeometryChanged();
    pObject->cutEdges = edges;
    // The edges come with indices into the same vertex records as the faces, so they go through
    // the same numbers.
    for (EdgeWithAdditionalFlags& edge : pObject->cutEdges) {
        edge.a = vertices[edge.a].nNewIndex;
        edge.b = vertices[edge.b].nNewIndex;
    }
    pObject->CalculateAxes();
    return pObject;
}

} // namespace

GeometryObjectRef GeometryObject::CreateObjectFromFaces(const std::vector<FaceWithAdditionalFlags>& faces,
                                                        std::vector<PointWithFlags>& vertices,
                                                        uint32_t nValue,
                                                        const GeometryObjectParameters& parameters,
                                                        const std::list<EdgeWithAdditionalFlags>& edges,
                                                        Geometry* pOwner)
try {
    // Clears the marks of an earlier call, so that the same records can serve for several values
    // in turn.
    for (PointWithFlags& record : vertices)
        record.bUsed = false;
    // Only the position is carried over into the new vertex.
    return MakeObject(faces, vertices, nValue, parameters, edges, pOwner,
                      [](const PointWithFlags& record) { return Vertex(Math::Point(record.ptPosition)); });
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromFaces Memory error");
    return {};
}

GeometryObjectRef GeometryObject::CreateObjectFromFacesWithValue(
    const std::vector<FaceWithAdditionalFlags>& faces, std::vector<VertexWithAdditionalFlags>& vertices,
    uint32_t nValue, const GeometryObjectParameters& parameters,
    const std::list<EdgeWithAdditionalFlags>& edges, Geometry* pOwner, bool bOnlyUsedVertices)
try {
    // With bOnlyUsedVertices false every vertex counts as used, so all are kept and each new index
    // equals the old one.
    for (VertexWithAdditionalFlags& record : vertices)
        record.bUsed = !bOnlyUsedVertices;
    return MakeObject(faces, vertices, nValue, parameters, edges, pOwner,
                      [](const VertexWithAdditionalFlags& record) { return record.vertex; });
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromFacesWithValue Memory error");
    return {};
}

// Takes the faces whose mask entry equals bWanted, so one mask yields both parts of a mesh in two
// calls. The mask needs an entry for each face. When no face matches, the result is an object
// without faces, not an empty reference.
GeometryObjectRef GeometryObject::CreateObjectFromFaceMask(const std::vector<bool>& mask, bool bWanted) const
try {
    constexpr uint32_t Unused = 0xFFFFFFFF;
    auto pObject = Utils::MakeRef<GeometryObject>(owner);
    std::vector<uint32_t> numbers(vecVertices.size(), Unused);
    for (size_t f = 0; f < vecFaces.size(); ++f) {
        if (mask[f] != bWanted)
            continue;
        pObject->vecFaces.push_back(vecFaces[f]);
        // Texture coordinates are kept one record to a face, so they are picked along with it.
        if (!vecTexCoords.empty())
            pObject->vecTexCoords.push_back(vecTexCoords[f]);
        // Zero only marks the vertex as used here; the next loop puts the real number in its
        // place.
        for (const uint32_t v : vecFaces[f].nVertices)
            numbers[v] = 0;
    }
    // Going through the vertices in order keeps their sequence: with 1, 3 and 4 in use, they
    // become 0, 1 and 2.
    for (size_t v = 0; v < numbers.size(); ++v) {
        if (numbers[v] == Unused)
            continue;
        numbers[v] = pObject->GetVertexCount();
        pObject->vecVertices.push_back(vecVertices[v]);
    }
    for (Face& face : pObject->vecFaces)
        for (uint32_t& v : face.nVertices)
            v = numbers[v];

    pObject->imgTexture = imgTexture;
    pObject->parameters = parameters;
    // The new object remembers the type it came from; its own typeCode isn't set here.
    pObject->sourceTypeCode = typeCode;
    pObject->GeometryChanged();
    pObject->CalculateAxes();
    return pObject;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromFaceMask Memory error");
    return {};
}

// Both buffers must have the same rows and columns, or the result is an empty reference. Only the
// mesh is filled in: parameters and axes are left to the caller.
GeometryObjectRef GeometryObject::CreateObjectFromZTopAndBottomZBuffers(const ZBuffer& top,
                                                                        const ZBuffer& bottom,
                                                                        float fSpacingX, float fSpacingY,
                                                                        float fSpacingZ, Geometry* pOwner)
try {
    if (top.nRows != bottom.nRows || top.nColumns != bottom.nColumns) {
        Utils::Log("GeometryObject::CreateObjectFromZTopAndBottomZBuffers Error different buffer sizes");
        return {};
    }
    MeshArrays solid = MakeDepthSolid(top, bottom, {fSpacingX, fSpacingY, fSpacingZ});
    auto pObject = Utils::MakeRef<GeometryObject>(pOwner);
    pObject->vecVertices.swap(solid.vertices);
    pObject->vecFaces.swap(solid.faces);
    pObject->GeometryChanged();
    return pObject;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromZTopAndBottomZBuffers Memory error");
    return {};
}

GeometryObjectRef GeometryObject::CreateObjectInsideBox(const Math::Matrix& first, const Math::Matrix& second,
                                                        Math::ClipPlane& clip, bool bCloseCut)
try {
    // The matrices are multiplied in a fixed order, and swapping two of them would put the plane
    // elsewhere in the mesh.
    Math::Matrix toPlane = second;
    toPlane.Multiply(first);
    toPlane.Multiply(parameters.matrix);
    PlaneSplit split = SplitAtPlane(vecVertices, vecFaces, toPlane, clip.GetPlane());
    // The edges must be in the clip plane before it builds its shapes. Filling works on the
    // vertices and faces of the split, so it has to come before the object is made from them.
    if (bCloseCut) {
        for (EdgeWithAdditionalFlags& edge : split.cutEdges)
            clip.AddEdge(edge);
        clip.BuildShapes(split.vertices);
        clip.MergeShapes(split.vertices);
        clip.FillShapes(split.vertices, split.faces);
    }

    GeometryObjectRef pResult = CreateObjectFromFacesWithValue(
        split.faces, split.vertices, PlaneSplit::AbovePlane, parameters, cutEdges, owner, true);
    if (pResult) {
        Utils::Log("  Inside object with %u faces and %u vertices:", pResult->GetFaceCount(),
                   pResult->GetVertexCount());
    } else {
        // To look into later. The caller may be a job itself, so the job runner must not be asked.
        wsExportPath = L"wafer.stl";
        Renderable::ExportToSTL(nullptr);
        clip.SavePlaneAsSTL();
        // When nothing lies above the plane the caller still gets an object, without faces but
        // with the parameters of this one.
        pResult = Utils::MakeRef<GeometryObject>(owner);
        pResult->parameters = parameters;
    }
    pResult->sourceTypeCode = typeCode;
    // For a cut left open the clip plane gets its edges only now, because they are to index the
    // vertices of the result, and those numbers exist only once it is made.
    if (!bCloseCut) {
        for (EdgeWithAdditionalFlags& edge : split.cutEdges) {
            edge.a = split.vertices[edge.a].nNewIndex;
            edge.b = split.vertices[edge.b].nNewIndex;
            clip.AddEdge(edge);
        }
    }
    return pResult;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectInsideBox Memory error");
    return {};
}

// Adds two parts to the results, first the one above the plane, then the one below. After a memory
// error there may be fewer.
void GeometryObject::SplitByClipPlane(const Math::Matrix& first, const Math::Matrix& second,
                                      Math::ClipPlane& clip, std::vector<GeometryObjectRef>& results) const
try {
    Math::Matrix toPlane = second;
    toPlane.Multiply(first);
    Math::Matrix transform;
    toPlane.Multiply(GetTransform(transform));
    PlaneSplit split = SplitAtPlane(vecVertices, vecFaces, toPlane, clip.GetPlane());
    for (EdgeWithAdditionalFlags& edge : split.cutEdges)
        clip.AddEdge(edge);
    clip.BuildShapes(split.vertices);
    clip.MergeShapes(split.vertices);
    clip.FillShapes(split.vertices, split.faces);

    Math::Matrix back = toPlane;
    back.Invert();
    // The vertices of this mesh come first in the split, so they get their stored positions back
    // exactly, free of rounding. Those added by the cut go back through the inverse: with 100
    // vertices, 0 to 99 are copied and 100 onwards are multiplied.
    for (size_t i = 0; i < split.vertices.size(); ++i) {
        Math::Point& position = split.vertices[i].vertex.ptPosition;
        position = i < vecVertices.size() ? vecVertices[i].ptPosition : position * back;
    }
    // Both rounds share the split, which works because each call marks and numbers the vertices
    // afresh.
    for (const uint32_t nValue : {PlaneSplit::AbovePlane, PlaneSplit::BelowPlane}) {
        GeometryObjectRef pPart = CreateObjectFromFacesWithValue(split.faces, split.vertices, nValue,
                                                                 parameters, cutEdges, owner, true);
        // A side without faces still gives a part, so that the place in the results tells which
        // side it is.
        if (!pPart) {
            pPart = Utils::MakeRef<GeometryObject>(owner);
            pPart->parameters = parameters;
        }
        pPart->typeCode = typeCode;
        results.push_back(pPart);
    }
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::SplitByClipPlane Memory error");
}

void GeometryObject::CreateTube()
try {
    if (!tube)
        return;
    // Made before the lock is taken, which is then held only for the exchange. If memory runs out
    // here, the old mesh stays.
    MeshArrays mesh = MakeTube(parameters.specialPoints, parameters.specialPointSize);
    const std::lock_guard lock(meshLock);
    vecVertices.swap(mesh.vertices);
    vecFaces.swap(mesh.faces);
    // The old coordinates belonged to the old faces, one record to each.
    vecTexCoords.clear();
    GeometryChanged();
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateTube Memory error");
}

} // namespace Kiru::Geometry
