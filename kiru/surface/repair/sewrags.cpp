/*
 * Looks for vertices in which two pieces of surface touch without sharing an edge, and bridges the
 * gap between them with one triangle. Faces are first joined across their edges while the border
 * sides are gathered by vertex; then the narrowest fitting gap at each such vertex is chosen, and
 * those off the crowns are dropped. New faces go behind the old ones and use vertices that exist,
 * so neither changes its number.
 */
#include "kiru/surface/repair/sewrags.h"

#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/disjointsets.h"

#include <map>
#include <optional>

namespace Kiru::Geometry
{

namespace
{

using Math::PointD;

/// The cosine of 120 degrees.
constexpr double WidestGap = -0.5;
/// In millimetres.
constexpr double LongestSeam = 3;

struct BorderSide {
    uint32_t nFace;
    /// The other end.
    uint32_t nVertex;
};

/// Where borders pass a vertex.
struct Passage {
    std::vector<BorderSide> leaving;
    std::vector<BorderSide> coming;
};

PointD GetNormal(std::span<const Vertex> vertices, const Face& face)
{
    const auto at = [&](int i) { return PointD(vertices[face.nVertices[i]].ptPosition); };
    PointD normal = (at(1) - at(0)).Cross(at(2) - at(0));
    normal.Normalize();
    return normal;
}

} // namespace

bool SewRags(std::span<const Vertex> vertices, std::vector<Face>& faces,
             std::vector<FaceTexCoords>* pTexCoords)
{
    Utils::DisjointSets parts(faces.size());
    // Does more than choose: it also joins the faces along the edge, so the parts are complete
    // only after the visit. Faces that share just a vertex stay apart.
    const auto isBorder = [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        for (const FaceSide side : sides.subspan(1))
            parts.Join(sides[0].GetFace(), side.GetFace());
        return sides.size() == 1;
    };
    std::map<uint32_t, Passage> passages;
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(isBorder, [&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
            const uint32_t nFace = sides[0].GetFace();
            const uint32_t from = faces[nFace].nVertices[sides[0].GetCorner()], to = from == low ? high : low;
            passages[from].leaving.push_back({nFace, to});
            passages[to].coming.push_back({nFace, from});
        });

    std::vector<Face> seams;
    for (const auto& [v, passage] : passages) {
        if (passage.leaving.size() != 2 || passage.coming.size() != 2)
            continue;
        const auto getDirection = [&, v = v](uint32_t other) {
            PointD way = PointD(vertices[other].ptPosition) - PointD(vertices[v].ptPosition);
            way.Normalize();
            return way;
        };
        // A larger cosine is a narrower gap: one of 60 degrees (0.5) wins over one of 90 (0).
        double fNarrowest = WidestGap;
        std::optional<Face> seam;
        for (const BorderSide& leaving : passage.leaving) {
            for (const BorderSide& coming : passage.coming) {
                const double fLength =
                    vertices[leaving.nVertex].ptPosition.Distance(vertices[coming.nVertex].ptPosition);
                // Within one part there is nothing to connect. Ends in the same place would give a
                // face without area, and the negated test also turns away a length that isn't a
                // number.
                if (parts.Find(leaving.nFace) == parts.Find(coming.nFace) || !(fLength > 0) ||
                    fLength > LongestSeam)
                    continue;
                Face face = faces[leaving.nFace];
                // Runs against both border sides, as a neighbour must for all three to face the
                // same way. The shared vertex is corner 1, which the choice by crowns below relies
                // on. The rest is taken over from the face beside it.
                face.nVertices = {leaving.nVertex, v, coming.nVertex};
                const PointD normal = GetNormal(vertices, face);
                const double fGap = getDirection(leaving.nVertex).Dot(getDirection(coming.nVertex));
                if (fGap > fNarrowest && normal.Dot(GetNormal(vertices, faces[leaving.nFace])) > 0 &&
                    normal.Dot(GetNormal(vertices, faces[coming.nFace])) > 0) {
                    fNarrowest = fGap;
                    seam = face;
                }
            }
        }
        if (seam)
            seams.push_back(*seam);
    }
    if (seams.empty())
        return false;
    const std::vector<uint8_t> onCrowns = FindVerticesOfCrowns(vertices, faces);
    // May leave none, in which case nothing is added and the result is false.
    std::erase_if(seams, [&](const Face& face) { return !onCrowns[face.nVertices[1]]; });
    faces.insert(faces.end(), seams.begin(), seams.end());
    // An empty list stays empty; otherwise it must keep one entry for each face.
    if (pTexCoords && !pTexCoords->empty())
        pTexCoords->resize(faces.size());
    return !seams.empty();
}

} // namespace Kiru::Geometry
