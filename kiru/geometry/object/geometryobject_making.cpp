/*
 * Makes new objects out of faces picked from lists, from a mask, from two depth buffers or from a
 * cut at a plane, and fills tube objects. The picking functions share one path: choose the faces,
 * let TakeOver renumber and move the vertices that they name, then let Finish copy the parameters,
 * refresh the derived data and translate the cut edges. The number table that TakeOver fills links
 * old and new vertices for the steps after it. Running out of memory is logged here and doesn't
 * reach the caller; functions that return an object then return an empty reference.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/surface/cutting/planesplit.h"
#include "kiru/surface/depthsolid.h"
#include "kiru/surface/tubemesh.h"
#include "kiru/utils/log.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <new>

namespace Kiru::Geometry
{

namespace
{

/// The new numbers of the vertices that an object has taken over from a list, and this for the others.
constexpr uint32_t Unused = 0xFFFFFFFF;
using Numbers = std::vector<uint32_t>;

/// Gives the object the faces and, in their old order, the vertices that they name. Vertices whose numbers
/// aren't Unused before come along in any case.
template <typename GetVertex>
void TakeOver(GeometryObject& object, std::vector<Face>& faces, Numbers& numbers, GetVertex getVertex)
{
    // The 0 only says that the vertex is wanted; the next loop replaces it by the real number.
    // With four vertices and faces that name 1 and 3, the table goes from {Unused, 0, Unused, 0}
    // to {Unused, 0, Unused, 1}.
    for (const Face& face : faces)
        for (const uint32_t v : face.nVertices)
            numbers[v] = 0;
    object.vecVertices.reserve(numbers.size() - std::count(numbers.begin(), numbers.end(), Unused));
    for (uint32_t v = 0; v < numbers.size(); ++v) {
        if (numbers[v] == Unused)
            continue;
        numbers[v] = object.GetVertexCount();
        object.vecVertices.push_back(getVertex(v));
    }
    // This has to wait until the table is complete, as a face may name vertices in any order.
    for (Face& face : faces)
        for (uint32_t& v : face.nVertices)
            v = numbers[v];
    // The caller's list is left with what the object held before, so it can't be used for the
    // faces any more.
    object.vecFaces.swap(faces);
}

/// The edges are in the old numbers of the vertices.
void Finish(GeometryObject& object, const GeometryObjectParameters& parameters,
            const std::list<EdgeWithAdditionalFlags>& edges, const Numbers& numbers)
{
    object.parameters = parameters;
    object.parameters.origin = nullptr;
    // This stands between the two copies on purpose. It clears parameters.contourPath, which came
    // with the parameters and names vertices by their old numbers, and it would also clear
    // cutEdges if they were set earlier.
    object.GeometryChanged();
    if (!object.vecVertices.empty())
        object.cutEdges = edges;
    // An end whose vertex didn't come along is put on vertex 0, which exists because edges are
    // only copied to an object with vertices. The ends must be valid indices into the old vertex
    // list.
    for (EdgeWithAdditionalFlags& edge : object.cutEdges)
        for (uint32_t* pEnd : {&edge.a, &edge.b})
            *pEnd = numbers[*pEnd] == Unused ? 0 : numbers[*pEnd];
    object.CalculateAxes();
}

// Picks the records with the value nValue that aren't deleted. If there are none, the result is an
// empty reference and the vertex records keep their old bUsed and nNewIndex.
template <typename VertexRecord, typename MakeVertex>
GeometryObjectRef MakeFromRecords(const std::vector<FaceWithAdditionalFlags>& records,
                                  std::vector<VertexRecord>& vertices, uint32_t nValue,
                                  const GeometryObjectParameters& parameters,
                                  const std::list<EdgeWithAdditionalFlags>& edges, Geometry* pOwner,
                                  bool bOnlyUsedVertices, MakeVertex makeVertex)
{
    std::vector<Face> faces;
    for (const FaceWithAdditionalFlags& record : records)
        if (!record.bDeleted && record.nValue == nValue)
            faces.push_back(record.face);
    if (faces.empty())
        return {};
    auto pObject = Utils::MakeRef<GeometryObject>(pOwner);
    // Starting with 0 instead of Unused marks each vertex as wanted, so the whole list is taken
    // over and the numbers don't change.
    Numbers numbers(vertices.size(), bOnlyUsedVertices ? Unused : 0);
    TakeOver(*pObject, faces, numbers, [&](uint32_t v) { return makeVertex(vertices[v]); });
    // Tells the caller where each vertex went. A vertex left behind also gets index 0, so bUsed
    // must be checked before nNewIndex is used.
    for (size_t v = 0; v < vertices.size(); ++v) {
        vertices[v].bUsed = numbers[v] != Unused;
        vertices[v].nNewIndex = vertices[v].bUsed ? numbers[v] : 0;
    }
    Finish(*pObject, parameters, edges, numbers);
    return pObject;
}

/// Closes both sides of a cut.
void AddCaps(PlaneSplit& split, Math::ClipPlane& clip, size_t nVertices)
{
    // Caps with this value close the side above the plane; those with another value go below.
    constexpr uint32_t AbovePlane = 10;
    for (EdgeWithAdditionalFlags& edge : split.cutEdges)
        clip.AddEdge(edge);
    std::vector<FaceWithAdditionalFlags> caps;
    clip.BuildShapes(split.crossings);
    clip.MergeShapes(split.crossings);
    clip.FillShapes(split.crossings, caps);
    // The caps count their corners within the crossings, but in the face lists the crossings
    // follow the object's own vertices. With 100 vertices, corner 3 of a cap becomes 103.
    for (FaceWithAdditionalFlags& cap : caps) {
        for (uint32_t& v : cap.face.nVertices)
            v += static_cast<uint32_t>(nVertices);
        (cap.nValue == AbovePlane ? split.above : split.below).push_back(cap.face);
    }
}

} // namespace

GeometryObjectRef GeometryObject::CreateObjectFromFaces(const std::vector<FaceWithAdditionalFlags>& faces,
                                                        std::vector<PointWithFlags>& vertices,
                                                        uint32_t nValue,
                                                        const GeometryObjectParameters& parameters,
                                                        const std::list<EdgeWithAdditionalFlags>& edges,
                                                        Geometry* pOwner)
try {
    // Only the position is taken from a record; the normals are calculated in Finish.
    return MakeFromRecords(
        faces, vertices, nValue, parameters, edges, pOwner, true,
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
    auto pObject = MakeFromRecords(faces, vertices, nValue, parameters, edges, pOwner, bOnlyUsedVertices,
                                   [](const VertexWithAdditionalFlags& record) { return record.vertex; });
    if (!pObject)
        qCDebug(Utils::Trace) << "GO dwFacesObject == 0 happend";
    return pObject;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromFacesWithValue Memory error");
    return {};
}

// Takes the faces whose mask entry equals bWanted, so one mask serves for a part and for its rest.
// The mask needs an entry for each face. Unlike the functions that pick by value, this one returns
// an object without faces when nothing matches.
GeometryObjectRef GeometryObject::CreateObjectFromFaceMask(const std::vector<bool>& mask, bool bWanted) const
try {
    auto pObject = Utils::MakeRef<GeometryObject>(owner);
    std::vector<Face> faces;
    for (size_t f = 0; f < vecFaces.size(); ++f) {
        if (mask[f] != bWanted)
            continue;
        faces.push_back(vecFaces[f]);
        // Texture coordinates are stored per face, so they must be picked in step with the faces.
        if (!vecTexCoords.empty())
            pObject->vecTexCoords.push_back(vecTexCoords[f]);
    }
    Numbers numbers(vecVertices.size(), Unused);
    TakeOver(*pObject, faces, numbers, [this](uint32_t v) { return vecVertices[v]; });
    pObject->CopyTextureFrom(*this);
    pObject->sourceTypeCode = typeCode;
    Finish(*pObject, parameters, {}, numbers);
    return pObject;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectFromFaceMask Memory error");
    return {};
}

GeometryObjectRef GeometryObject::CreateObjectFromZTopAndBottomZBuffers(const ZBuffer& top,
                                                                        const ZBuffer& bottom,
                                                                        float fSpacingX, float fSpacingY,
                                                                        float fSpacingZ, Geometry* pOwner)
try {
    // The solid is built from pairs of cells, so both buffers need the same number of rows and
    // columns.
    if (top.nRows != bottom.nRows || top.nColumns != bottom.nColumns) {
        Utils::Log("GeometryObject::CreateObjectFromZTopAndBottomZBuffers Error different buffer sizes");
        return {};
    }
    MeshArrays solid = MakeDepthSolid(top, bottom, {fSpacingX, fSpacingY, fSpacingZ}).ToArrays();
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
    // Leads from the object's own coordinates to those in which the plane is given.
    Math::Matrix toPlane = second;
    toPlane.Multiply(first);
    toPlane.Multiply(parameters.matrix);
    PlaneSplit split = SplitAtPlane(vecVertices, vecFaces, toPlane, clip.GetPlane());
    if (bCloseCut)
        AddCaps(split, clip, vecVertices.size());

    auto pResult = Utils::MakeRef<GeometryObject>(owner);
    Numbers numbers(vecVertices.size() + split.crossings.size(), Unused);
    // Numbers from vecVertices.size() on mean crossings. These are already in the coordinates of
    // the plane, so only the object's own vertices are transformed, and the result as a whole lies
    // in plane space.
    TakeOver(*pResult, split.above, numbers, [&](uint32_t v) {
        if (v >= vecVertices.size())
            return split.crossings[v - vecVertices.size()].vertex;
        Vertex vertex = vecVertices[v];
        vertex.ptPosition = vertex.ptPosition * toPlane;
        return vertex;
    });
    Finish(*pResult, parameters, cutEdges, numbers);
    pResult->sourceTypeCode = typeCode;
    Utils::Log("  Inside object with %u faces and %u vertices:", pResult->GetFaceCount(),
               pResult->GetVertexCount());
    if (!bCloseCut) {
        // With an open cut the clip plane still gets the edges, but in the vertex numbers of the
        // result. Their ends count from 0 within the crossings, hence the offset before the
        // lookup. With a closed cut AddCaps has already handed them over.
        for (EdgeWithAdditionalFlags& edge : split.cutEdges) {
            edge.a = numbers[vecVertices.size() + edge.a];
            edge.b = numbers[vecVertices.size() + edge.b];
            clip.AddEdge(edge);
        }
    }
    pResult->CheckMeshEdges(false);
    return pResult;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateObjectInsideBox Memory error");
    return {};
}

// Appends two closed objects to the results, first the side above the plane and then the one
// below. A side without faces is appended too, as an empty object.
void GeometryObject::SplitByClipPlane(const Math::Matrix& first, const Math::Matrix& second,
                                      Math::ClipPlane& clip, std::vector<GeometryObjectRef>& results) const
try {
    Math::Matrix toPlane = second;
    toPlane.Multiply(first);
    Math::Matrix transform;
    toPlane.Multiply(GetTransform(transform));
    PlaneSplit split = SplitAtPlane(vecVertices, vecFaces, toPlane, clip.GetPlane());
    AddCaps(split, clip, vecVertices.size());

    // The parts copy the parameters of this object, so their vertices must be in its own
    // coordinates. The crossings are brought back only after AddCaps, which works on them in plane
    // space.
    Math::Matrix back = toPlane;
    back.Invert();
    for (VertexWithAdditionalFlags& crossing : split.crossings)
        crossing.vertex.ptPosition = crossing.vertex.ptPosition * back;
    for (std::vector<Face>* pFaces : {&split.above, &split.below}) {
        auto pPart = Utils::MakeRef<GeometryObject>(owner);
        // Each side needs a fresh table, since the crossings belong to both and get different
        // numbers in each.
        Numbers numbers(vecVertices.size() + split.crossings.size(), Unused);
        TakeOver(*pPart, *pFaces, numbers, [&](uint32_t v) {
            return v < vecVertices.size() ? vecVertices[v] : split.crossings[v - vecVertices.size()].vertex;
        });
        pPart->typeCode = typeCode;
        Finish(*pPart, parameters, cutEdges, numbers);
        results.push_back(pPart);
    }
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::SplitByClipPlane Memory error");
}

void GeometryObject::CreateTube()
try {
    if (!tube)
        return;
    // Made before the lock is taken, so that the lock is held only briefly and a failure here
    // leaves the old geometry as it was.
    MeshArrays made = MakeTube(parameters.specialPoints, parameters.specialPointSize);
    const std::lock_guard lock(meshLock);
    vecVertices.swap(made.vertices);
    vecFaces.swap(made.faces);
    // Otherwise GeometryChanged would fit the old coordinates to the number of new faces and keep
    // them.
    vecTexCoords.clear();
    GeometryChanged();
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CreateTube Memory error");
}

} // namespace Kiru::Geometry
