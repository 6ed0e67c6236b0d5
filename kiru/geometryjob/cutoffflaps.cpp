#include "kiru/geometryjob/cutoffflaps.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/surface/repair/mendsurface.h"

namespace Kiru::Geometry
{

namespace
{

/// Drops the others: a flap hangs from the border of the scan, while a tooth that has outgrown its row has
/// surface around it.
void KeepAtBorder(std::vector<uint32_t>& flaps, const GeometryObject& object)
{
    // Of its rim. Cheek has half and more, or less where the walls of plaster hang from it.
    constexpr double LeastAtBorder = 0.1;
    std::vector<Face> faces;
    for (const uint32_t f : flaps)
        faces.push_back(object.vecFaces[f]);
    const std::vector<uint32_t> parts = NumberParts(faces, object.GetVertexCount());
    std::vector<uint8_t> atBorder(object.GetVertexCount());
    for (const EdgeWithAdditionalFlags& edge : FindOuterBorder(object.vecFaces, object.GetVertexCount()))
        atBorder[edge.a] = true;
    struct Rim {
        double fLength = 0, fAtBorder = 0;
    };
    std::vector<Rim> rims(parts.size());
    EdgeTable(faces, object.GetVertexCount())
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
            const double fLength =
                object.vecVertices[a].ptPosition.Distance(object.vecVertices[b].ptPosition);
            Rim& rim = rims[parts[sides[0].GetFace()]];
            rim.fLength += fLength;
            rim.fAtBorder += atBorder[a] && atBorder[b] ? fLength : 0;
        });
    size_t nKept = 0;
    for (size_t i = 0; i < parts.size(); ++i) {
        if (const Rim& rim = rims[parts[i]]; rim.fAtBorder >= LeastAtBorder * rim.fLength)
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
