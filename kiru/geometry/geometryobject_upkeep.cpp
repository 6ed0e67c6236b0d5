/*
 * Changes the mesh of an object in place and answers questions about its border, face areas and
 * bounds. The functions that change it hold meshLock while they do, and call GeometryChanged once
 * the arrays are in their final state. Texture coordinates run parallel to the faces, so a change
 * to the faces has to be matched there.
 */
#include "kiru/geometry/geometry.h"
#include "kiru/geometry/geometryobject.h"
#include "kiru/geometry/holeloops.h"
#include "kiru/geometry/meshbuffer.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <new>

namespace Kiru::Geometry
{

void GeometryObject::RemoveFaces(const std::vector<uint32_t>& faces)
{
    const std::lock_guard lock(meshLock);
    // With a flag for each face, repeated numbers do no harm and those past the end are ignored.
    // Removing 1, 3, 3 and 9 from five faces leaves 0, 2 and 4. Vertices stay, so no index
    // changes.
    std::vector<bool> removed(vecFaces.size());
    for (uint32_t f : faces) {
        if (f < removed.size())
            removed[f] = true;
    }
    const auto keepOthers = [&removed](auto& records) {
        size_t nKept = 0;
        for (size_t i = 0; i < records.size(); ++i) {
            if (!removed[i])
                records[nKept++] = records[i];
        }
        records.resize(nKept);
    };
    keepOthers(vecFaces);
    keepOthers(vecTexCoords);
    GeometryChanged();
}

void GeometryObject::FlipFaces()
{
    const std::lock_guard lock(meshLock);
    for (Face& face : vecFaces)
        std::swap(face.nVertices[0], face.nVertices[2]);
    // Each record holds three pairs. The first and the last change places like the corners, and
    // the middle one stays.
    for (auto& [uv] : vecTexCoords)
        std::swap_ranges(uv.begin(), uv.begin() + 2, uv.begin() + 4);
    GeometryChanged();
}

bool GeometryObject::LoadFromMeshBuffer(const unsigned char* pData, unsigned int nSize)
{
    const std::lock_guard lock(meshLock);
    if (!ReadMeshBuffer({pData, nSize}, *this))
        return false;
    GeometryChanged();
    return true;
}

void GeometryObject::TransformMesh(const Math::Matrix& m, History::HistorySet* pSet)
{
    // The state has to be recorded before the vertices move.
    if (pSet)
        RecordState(pSet);
    const std::lock_guard lock(meshLock);
    for (Vertex& vertex : vecVertices)
        vertex.ptPosition = vertex.ptPosition * m;
    // The old matrix is dropped, so m must include it where the mesh is to keep its place.
    parameters.matrix = owner ? owner->parameters.documentMatrix : Math::Matrix();
    parameters.matrix.Invert();
    GeometryChanged();
}

bool GeometryObject::MergeObjects(const std::vector<GeometryObject*>& sources)
try {
    // Built aside and swapped in at the end, so this object may be among the sources, and a memory
    // error leaves it unchanged.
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
        // Indices move up by the vertices already there: after a source with 4 vertices, face 0,
        // 1, 2 becomes 4, 5, 6.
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
    vecTexCoords.clear();
    GeometryChanged();
    CalculateAxes();
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::MergeObjects Memory error");
    return false;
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
    // The cross product is twice the area as a length: legs of 3 and 4 give 12, so 6.
    const Math::Vector doubled = (vecVertices[b].ptPosition - at).Cross(vecVertices[c].ptPosition - at);
    return static_cast<float>(doubled.Length() / 2);
}

Math::BoundingBox& GeometryObject::GetBoundBox(Math::BoundingBox& out) const
{
    return out = Math::BoundingBox(boundBox.ptMin, boundBox.ptMax, 0);
}

} // namespace Kiru::Geometry
