/*
 * Cuts a segment's jig at a height and shapes the pad that holds it. CutOff gives the part below
 * the height and a cap for its hole. The cap then either closes that part as it is, or gives
 * Extend the outline for walls that lead to an anchor in the pad. FitJig chooses between these
 * ways and falls back on the straight cut when the jig can't lean. The steps rely on the vertices
 * of the cut standing last in the mesh, in one block.
 */
#include "kiru/wafer/waferjig.h"

#include "kiru/mesh/clipplane.h"
#include "kiru/surface/cutting/planesplit.h"
#include "kiru/surface/meshparts.h"
#include "kiru/wafer/waferimpression.h"

#include <algorithm>
#include <set>

namespace Kiru::Wafer
{

namespace
{

using Geometry::Face;
using Geometry::MeshArrays;
using Math::Point;
using Math::Vector;

/// What lies below a height, open there, and the faces that would close it.
struct Stump {
    MeshArrays mesh;
    std::vector<Face> cap;
    /// The vertices from this one on lie in the cut.
    uint32_t nFirstCut = 0;
};

Stump CutOff(const MeshArrays& solid, float fHeight)
{
    Math::ClipPlane clip;
    clip.SetPoints({0, 0, fHeight}, {1, 0, fHeight}, {0, 1, fHeight});
    Geometry::PlaneSplit split = SplitAtPlane(solid.vertices, solid.faces, {}, clip.GetPlane());
    for (Geometry::EdgeWithAdditionalFlags& edge : split.cutEdges)
        clip.AddEdge(edge);
    std::vector<Geometry::FaceWithAdditionalFlags> caps;
    clip.BuildShapes(split.crossings);
    clip.MergeShapes(split.crossings);
    clip.FillShapes(split.crossings, caps);

    // The solid's vertices are all copied, used or not, so the faces of the split keep their
    // numbers and the crossings follow. The cap counts crossings from 0: with 100 vertices in the
    // solid, its vertex 3 becomes 103.
    Stump stump{{solid.vertices, std::move(split.above)}, {}, static_cast<uint32_t>(solid.vertices.size())};
    for (const auto& crossing : split.crossings)
        stump.mesh.vertices.push_back(crossing.vertex);
    constexpr uint32_t KeptSide = 10;
    for (const auto& cap : caps)
        if (cap.nValue == KeptSide)
            for (uint32_t& v : stump.cap.emplace_back(cap.face).nVertices)
                v += stump.nFirstCut;
    return stump;
}

// Part numbers begin at 0, so a greatest of 0 means one connected cap. An empty cap is ruled out
// first, since std::ranges::max needs an element.
bool HasOneCut(const Stump& stump)
{
    return !stump.cap.empty() && std::ranges::max(Geometry::NumberParts(
                                     stump.cap, static_cast<uint32_t>(stump.mesh.vertices.size()))) == 0;
}

/// Walls lead from the cut to a copy of it around the anchor.
MeshArrays Extend(Stump stump, const Point& anchor)
{
    std::vector<Geometry::Vertex>& vertices = stump.mesh.vertices;
    const auto nCut = static_cast<uint32_t>(vertices.size()) - stump.nFirstCut;
    Point sum;
    for (uint32_t i = 0; i < nCut; ++i)
        sum += vertices[stump.nFirstCut + i].ptPosition;
    const Vector shift = anchor - sum / static_cast<float>(nCut);
    for (uint32_t i = 0; i < nCut; ++i)
        vertices.emplace_back(vertices[stump.nFirstCut + i].ptPosition + shift);

    // Two faces that share an edge run along it in opposite directions, so only a rim edge lacks
    // its reverse. Faces (0, 1, 2) and (0, 2, 3) share 0-2 and leave four rim edges, thus eight
    // wall triangles.
    std::set<std::pair<uint32_t, uint32_t>> edges;
    for (Face face : stump.cap) {
        for (int i = 0; i < 3; ++i)
            edges.emplace(face.nVertices[i], face.nVertices[(i + 1) % 3]);
        for (uint32_t& v : face.nVertices)
            v += nCut;
        stump.mesh.faces.push_back(face);
    }
    for (const auto& [a, b] : edges) {
        if (edges.contains({b, a}))
            continue;
        stump.mesh.faces.emplace_back().nVertices = {a, b, b + nCut};
        stump.mesh.faces.emplace_back().nVertices = {a, b + nCut, a + nCut};
    }
    return std::move(stump.mesh);
}

} // namespace

FittedJig FitJig(const Segment& segment, float fPadHeight, float fEndHeight)
{
    Ray line = GetBracketLine(segment);
    line.point.z = fPadHeight;
    const Ray side{line.point, line.direction.Cross({0, 0, 1})};
    const auto makePad = [&](float fLength, float fAside) -> std::array<Point, 4> {
        // It begins within the slab, so that no row of cells stays empty between them.
        const Point start = line.point - line.direction * Impression::Clearance;
        const Point end = line.point + line.direction * fLength + side.direction * fAside;
        return {start + side.direction * 1.5f, start - side.direction * 1.5f, end - side.direction * 2,
                end + side.direction * 2};
    };
    constexpr float PadLength = 5;
    FittedJig fitted{{}, makePad(PadLength, 0)};

    Stump whole = CutOff(segment.jig, fEndHeight);
    // A molar leans only when the cut at the end height has no cap. Leaning also needs a single
    // cut that lies below the end height; otherwise the straight cut further down is used.
    if (!segment.bMolar || whole.cap.empty()) {
        const float fAboveBase = std::ranges::max(segment.base, {}, &Point::z).z + 0.1f;
        if (Stump stump = CutOff(segment.jig, fAboveBase); HasOneCut(stump) && fAboveBase < fEndHeight) {
            Point anchor = line.point + line.direction * (PadLength - 1.5f);
            anchor.z = fEndHeight;
            fitted.mesh = Extend(std::move(stump), anchor);
            return fitted;
        }
    }
    fitted.mesh = std::move(whole.mesh);
    fitted.mesh.faces.insert(fitted.mesh.faces.end(), whole.cap.begin(), whole.cap.end());

    const Stump section = CutOff(segment.jig, fPadHeight);
    if (!section.cap.empty()) {
        // The pad is to end 1 mm past the farthest point of the section and centred across it:
        // sides at -1 and 3 move its end by 1.
        float fFarthest = 0, fLeft = 100, fRight = -100;
        for (size_t v = section.nFirstCut; v < section.mesh.vertices.size(); ++v) {
            const Point& p = section.mesh.vertices[v].ptPosition;
            fFarthest = std::max(fFarthest, line.GetHeight(p));
            fLeft = std::min(fLeft, side.GetHeight(p));
            fRight = std::max(fRight, side.GetHeight(p));
        }
        fitted.pad = makePad(fFarthest + 1, (fLeft + fRight) / 2);
    }
    return fitted;
}

} // namespace Kiru::Wafer
