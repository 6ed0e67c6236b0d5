#include "kiru/geometryjob/cutoffflaps.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/surface/repair/mendsurface.h"

namespace Kiru::Geometry
{

namespace
{

/// Drops the others: what has surface on all sides is no flap, but may be a tooth that has outgrown its row.
void KeepAtBorder(std::vector<uint32_t>& flaps, const GeometryObject& object)
{
    std::vector<Face> faces;
    for (const uint32_t f : flaps)
        faces.push_back(object.vecFaces[f]);
    const std::vector<uint32_t> parts = NumberParts(faces, object.GetVertexCount());
    std::vector<uint8_t> atBorder(object.GetVertexCount()), isFlap(parts.size());
    for (const EdgeWithAdditionalFlags& edge : FindOuterBorder(object.vecFaces, object.GetVertexCount()))
        atBorder[edge.a] = true;
    for (size_t i = 0; i < parts.size(); ++i) {
        for (const uint32_t v : faces[i].nVertices)
            isFlap[parts[i]] |= atBorder[v];
    }
    size_t nKept = 0;
    for (size_t i = 0; i < parts.size(); ++i) {
        if (isFlap[parts[i]])
            flaps[nKept++] = flaps[i];
    }
    flaps.resize(nKept);
}

} // namespace

bool CutOffFlaps(GeometryObject& object)
{
    std::vector<uint32_t> flaps =
        FindFacesOfFlaps(object.vecVertices, object.vecFaces, object.GetRelief().cusps,
                         {0, 0, object.IsUpperJawObject() ? 1.0f : -1.0f});
    if (!flaps.empty())
        KeepAtBorder(flaps, object);
    if (flaps.empty())
        return false;
    object.RemoveFaces(flaps);
    MendSurface(object.vecVertices, object.vecFaces, &object.vecTexCoords);
    return true;
}

} // namespace Kiru::Geometry
