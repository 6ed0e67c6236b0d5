/*
 * Keeps an object's arrays of vertices, faces and texture coordinates in agreement with its
 * topological mesh and the data derived from them. BuildMesh makes the mesh from the arrays, along
 * with lists that translate numbers both ways; after edits to the mesh, RebuildFromMesh writes the
 * arrays anew. Code that changes the arrays directly calls GeometryChanged afterwards, which drops
 * the mesh and refreshes normals and bounds. PackMesh puts the arrays away in a packed form and
 * UnpackMesh brings them back.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/mesh/mesh.h"
#include "kiru/opengl/vertexbuffer.h"
#include "kiru/surface/distinctpoints.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/packedmesh.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <new>
#include <numeric>
#include <optional>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Of the places that place(vertex) gives; what isn't finite doesn't count.
template <typename Place>
Math::BoundingBox GetBounds(const std::vector<Vertex>& vertices, Place place)
{
    constexpr size_t BlockSize = 16384;
    // Each block fills a box of its own, so parallel blocks share nothing. The extra one is for
    // the incomplete last block: 40000 vertices give 40000 / 16384 + 1 = 3 boxes. It stays empty
    // if the division leaves no remainder.
    std::vector<std::optional<Math::BoundingBox>> boxes(vertices.size() / BlockSize + 1);
    Utils::ForBlocks(vertices.size(), BlockSize, [&](size_t begin, size_t end) {
        std::optional<Math::BoundingBox>& box = boxes[begin / BlockSize];
        for (size_t v = begin; v < end; ++v) {
            const Math::Point p = place(vertices[v].ptPosition);
            if (!IsFinite(p))
                continue;
            if (!box)
                box.emplace().Set(p);
            box->Extend(p);
        }
    });
    std::optional<Math::BoundingBox> all;
    for (const std::optional<Math::BoundingBox>& box : boxes) {
        if (box && all)
            all->Extend(*box);
        else if (box)
            all = box;
    }
    // Without a single finite point the result is a default box.
    return all.value_or(Math::BoundingBox());
}

uint32_t CountNumbers(const std::vector<uint32_t>& numbers)
{
    // The numbers run from 0 without gaps, so {0, 1, 0, 2} means three points.
    return numbers.empty() ? 0 : 1 + *std::max_element(numbers.begin(), numbers.end());
}

} // namespace

void GeometryObject::BuildMesh()
try {
    const std::lock_guard lock(meshLock);
    if (meshBuilt)
        return;
    if (!mesh)
        mesh = std::make_unique<Mesh::Mesh>();
    mesh->Clear();
    mesh->Reserve(vecVertices.size(), vecFaces.size());

    std::vector<Math::Point> positions;
    positions.reserve(vecVertices.size());
    for (const Vertex& vertex : vecVertices)
        positions.push_back(vertex.ptPosition);
    meshVertices = mesh->AddVertices(positions);
    // Mesh vertices that no array vertex leads to keep -1.
    arrayVertices.assign(mesh->GetVertexCount(), -1);
    // Should several array vertices share a mesh vertex, the last one decides its normal, its
    // colour and the way back.
    for (size_t i = 0; i < meshVertices.size(); ++i) {
        Mesh::Vertex& vertex = mesh->GetVertex(meshVertices[i]);
        vertex.vNormal = vecVertices[i].vNormal;
        vertex.colour = vecVertices[i].colour;
        vertex.ptOrigin = vertex.ptPosition;
        arrayVertices[meshVertices[i]] = static_cast<int>(i);
    }
    meshFaces.assign(vecFaces.size(), -1);
    for (size_t i = 0; i < vecFaces.size(); ++i) {
        const Face& face = vecFaces[i];
        const auto& [a, b, c] = face.nVertices;
        // The mesh stores the opposite of nSmooth, and RebuildFromMesh turns it round again.
        const int f = mesh->AddFace(meshVertices[a], meshVertices[b], meshVertices[c], !face.nSmooth);
        // Without three different corners it has no place in the topology.
        if (f < 0)
            continue;
        mesh->GetFace(f).bSelected = (face.nFlags & FaceSelected) != 0;
        mesh->GetFace(f).nSource = static_cast<int>(i);
        meshFaces[i] = f;
    }
    // Set last, so that running out of memory on the way never leaves a half-made mesh that counts
    // as built.
    meshBuilt = true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::BuildMesh Memory error");
    // The lock above belongs to the try block and is already released when the handler runs.
    const std::lock_guard lock(meshLock);
    mesh.reset();
}

void GeometryObject::ReleaseMesh()
{
    const std::lock_guard lock(meshLock);
    // Emptied, it would keep its memory.
    if (meshBuilt)
        *mesh = Mesh::Mesh();
    // The number lists keep their old contents, but the lookup functions return -1 while this is
    // false.
    meshBuilt = false;
}

void GeometryObject::ReleaseDerivedData()
{
    // Takes both locks together, which avoids a deadlock with code that needs them in another
    // order.
    const std::scoped_lock lock(meshLock, faceHierarchyLock);
    mesh.reset();
    meshBuilt = false;
    // An empty list in braces would leave them their memory.
    for (auto* pNumbers : {&meshVertices, &meshFaces, &arrayVertices})
        *pNumbers = std::vector<int>();
    for (auto* pCorners : {&markedCorners, &coarseCorners})
        *pCorners = std::vector<uint32_t>();
    boundBoxes.reset();
    faceHierarchy.reset();
    vertexBuffer = std::make_unique<OpenGL::VertexBuffer>();
    vertexBufferValid = false;
    markedCornersValid = false;
    renderDirty = true;
}

void GeometryObject::PackMesh()
{
    const std::lock_guard lock(meshLock);
    // Observers may still need the arrays, which are empty while the mesh is packed.
    if (packedMesh || !observers.empty())
        return;
    WholeMesh whole;
    whole.vertices.swap(vecVertices);
    whole.faces.swap(vecFaces);
    whole.texCoords.swap(vecTexCoords);
    try {
        // undoModel holds its model only weakly, so the earlier one is passed on only if something
        // else has kept it alive. Afterwards it refers to the new one.
        packedMesh = std::make_unique<const PackedMesh>(std::move(whole), undoModel.lock());
        undoModel = packedMesh->GetModel();
    } catch (const std::bad_alloc&) {
        Utils::Log("GeometryObject::PackMesh Memory error");
        // Giving the arrays back relies on PackedMesh not having taken them over when it throws.
        whole.vertices.swap(vecVertices);
        whole.faces.swap(vecFaces);
        whole.texCoords.swap(vecTexCoords);
    }
}

bool GeometryObject::UnpackMesh()
try {
    const std::lock_guard lock(meshLock);
    if (!packedMesh)
        return true;
    // Unpacking comes before any change, so on failure the packed form remains and a later call
    // can try again.
    WholeMesh whole = packedMesh->Unpack();
    vecVertices.swap(whole.vertices);
    vecFaces.swap(whole.faces);
    vecTexCoords.swap(whole.texCoords);
    packedMesh.reset();
    // A background thread may have seen the object without a mesh.
    ReleaseDerivedData();
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::UnpackMesh Memory error");
    return false;
}

int GeometryObject::GetMeshVertex(uint32_t nVertex) const
{
    return meshBuilt && nVertex < meshVertices.size() ? meshVertices[nVertex] : -1;
}

int GeometryObject::GetMeshFace(uint32_t nFace) const
{
    return meshBuilt && nFace < meshFaces.size() ? meshFaces[nFace] : -1;
}

int GeometryObject::GetArrayVertex(int nMeshVertex) const
{
    // A negative number becomes a huge one in the cast and fails the test as well.
    return meshBuilt && static_cast<size_t>(nMeshVertex) < arrayVertices.size() ? arrayVertices[nMeshVertex]
                                                                                : -1;
}

int GeometryObject::GetArrayFace(int nMeshFace) const
{
    return meshBuilt && nMeshFace >= 0 && nMeshFace < mesh->GetFaceCount() ? mesh->GetFace(nMeshFace).nSource
                                                                           : -1;
}

void GeometryObject::RebuildFromMesh()
try {
    const std::lock_guard lock(meshLock);
    if (!meshBuilt)
        return;
    // Closes the gaps that removed vertices and faces have left, so that mesh numbers can serve
    // directly as array numbers.
    mesh->Compact();

    std::vector<Vertex> vertices;
    vertices.reserve(mesh->GetVertexCount());
    for (int v = 0; v < mesh->GetVertexCount(); ++v) {
        const Mesh::Vertex& vertex = mesh->GetVertex(v);
        vertices.emplace_back(vertex.ptPosition).colour = vertex.colour;
    }
    std::vector<Face> faces(mesh->GetFaceCount());
    std::vector<FaceTexCoords> texCoords(vecTexCoords.empty() ? 0 : faces.size());
    for (size_t i = 0; i < faces.size(); ++i) {
        Mesh::Face& face = mesh->GetFace(static_cast<int>(i));
        for (int corner = 0; corner < 3; ++corner)
            faces[i].nVertices[corner] = static_cast<uint32_t>(face.nVertices[corner]);
        faces[i].nSmooth = !face.bSurface;
        faces[i].nFlags = (face.bSurface ? 0 : FaceInVertexNormals) | (face.bSelected ? FaceSelected : 0);
        // The source is needed once more to copy what the mesh doesn't carry, and then becomes the
        // face's own number. If mesh face 5 came from array face 8, it takes region and texture
        // from 8 and from then on names 5.
        const int nSource = std::exchange(face.nSource, static_cast<int>(i));
        // A face without a source among the old faces keeps the default region and texture
        // coordinates.
        if (nSource < 0 || static_cast<size_t>(nSource) >= vecFaces.size())
            continue;
        const Face& source = vecFaces[nSource];
        faces[i].nFlags |= source.nFlags & FaceInRegion;
        faces[i].nRegion = source.nRegion;
        faces[i].nSpare = source.nSpare;
        if (!texCoords.empty())
            texCoords[i] = vecTexCoords[nSource];
    }
    vecVertices.swap(vertices);
    vecFaces.swap(faces);
    vecTexCoords.swap(texCoords);
    // From now on the numbers are the same.
    meshVertices.resize(vecVertices.size());
    std::iota(meshVertices.begin(), meshVertices.end(), 0);
    arrayVertices = meshVertices;
    meshFaces.resize(vecFaces.size());
    std::iota(meshFaces.begin(), meshFaces.end(), 0);
    // GeometryChanged would release the mesh, which is still valid here.
    UpdateDerivedData();
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::RebuildFromMesh Memory error");
    // The number lists may no longer fit the arrays, so the mesh goes, together with edits that
    // hadn't reached the arrays yet.
    ReleaseMesh();
}

// To be called after direct changes to vecVertices or vecFaces. Callers may already hold meshLock,
// and ReleaseMesh locks it once more, so it has to be a recursive mutex.
void GeometryObject::GeometryChanged()
{
    const std::lock_guard lock(meshLock);
    ReleaseMesh();
    UpdateDerivedData();
}

void GeometryObject::UpdateDerivedData()
{
    ForgetDerivedData();
    CalculateNormals();
    CalculateBoundBox();
}

void GeometryObject::ForgetDerivedData()
{
    // They name vertices by their numbers.
    holes.clear();
    currentShownHole = -1;
    // For this reason edges that belong to new geometry must be set after GeometryChanged.
    cutEdges.clear();
    badEdges.clear();
    openEdges.clear();
    firstWorkEdges.clear();
    secondWorkEdges.clear();
    parameters.contourPath.clear();
    concavity.clear();
    boundBoxes.reset();
    faceHierarchy.reset();
    relief.reset();
    facesOutOfBite = {};
    contourPreview.clear();
    vertexInfluences.Clear();
    // New faces have no place in the picture.
    if (!vecTexCoords.empty())
        vecTexCoords.resize(vecFaces.size());
    renderDirty = true;
}

void GeometryObject::CalculateNormals()
{
    CalculateMeshNormals(vecVertices, vecFaces);
}

void GeometryObject::CalculateBoundBox()
{
    boundBox = GetBounds(vecVertices, [](const Math::Point& p) { return p; });
}

Math::BoundingBox GeometryObject::CalculateTransformedBoundBox(const Math::Matrix& m) const
{
    // Transforming the vertices instead of the corners of boundBox keeps the box tight when the
    // object is turned.
    return GetBounds(vecVertices, [&m](const Math::Point& p) { return p * m; });
}

Math::BoundingBox GeometryObject::CalculateWorldBoundBox() const
{
    Math::Matrix transform;
    return CalculateTransformedBoundBox(GetTransform(transform));
}

bool GeometryObject::MergeDuplicateVertices()
try {
    const std::lock_guard lock(meshLock);
    std::vector<Math::Point> positions;
    positions.reserve(vecVertices.size());
    for (const Vertex& vertex : vecVertices)
        positions.push_back(vertex.ptPosition);
    const std::vector<uint32_t> numbers = NumberDistinctPoints(positions);

    std::vector<Vertex> kept;
    kept.reserve(CountNumbers(numbers));
    for (size_t i = 0; i < numbers.size(); ++i) {
        // A number equals the count so far just when its point appears for the first time. With
        // {0, 1, 0, 2} the vertices 0, 1 and 3 are kept, and vertex 2 gives way to vertex 0 with
        // its colour and normal.
        if (numbers[i] == kept.size())
            kept.push_back(vecVertices[i]);
    }
    vecVertices.swap(kept);
    // Faces are renumbered but not removed, so the texture coordinates still fit. A face may now
    // name a vertex twice; BuildMesh leaves such a face out of the mesh.
    for (Face& face : vecFaces) {
        for (uint32_t& v : face.nVertices)
            v = numbers[v];
    }
    GeometryChanged();
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::MergeDuplicateVertices Memory error");
    return false;
}

bool GeometryObject::SetTriangles(std::span<const Math::Point> corners, bool bReverse)
try {
    const std::lock_guard lock(meshLock);
    const std::vector<uint32_t> numbers = NumberDistinctPoints(corners);
    std::vector<Vertex> vertices;
    vertices.reserve(CountNumbers(numbers));
    for (size_t i = 0; i < numbers.size(); ++i) {
        if (numbers[i] == vertices.size())
            vertices.emplace_back(corners[i]);
    }
    // Three corners make a face; one or two left over at the end make none.
    std::vector<Face> faces(corners.size() / 3);
    for (size_t i = 0; i < faces.size(); ++i) {
        // Swapping the outer corners turns the face over. Reversed, the second triangle takes the
        // corners 5, 4, 3 instead of 3, 4, 5.
        const size_t first = 3 * i + (bReverse ? 2 : 0), last = 3 * i + (bReverse ? 0 : 2);
        faces[i].nVertices = {numbers[first], numbers[3 * i + 1], numbers[last]};
        faces[i].nFlags = FaceInVertexNormals;
        faces[i].nSmooth = 1;
    }
    vecVertices.swap(vertices);
    vecFaces.swap(faces);
    vecTexCoords.clear();
    GeometryChanged();
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::SetTriangles Memory error");
    return false;
}

} // namespace Kiru::Geometry
