#include "kiru/contours/solids/gingiva.h"

#include "kiru/contours/solids/cone.h"
#include "kiru/contours/solids/crossings.h"
#include "kiru/contours/solids/gumback.h"
#include "kiru/contours/solids/sockets.h"
#include "kiru/contours/workmeshrepair.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

/// Smaller parts are crumbs. Where a scan ends in its last teeth, the gum on the cheek's side and that on the
/// tongue's are two parts, in a scan of any density.
constexpr size_t FewestVertices = 10000;
constexpr double SmallestShare = 0.1;
/// The cosine between the teeth and the upright in a jaw that somebody has levelled. A few incisors may lean
/// far.
constexpr double LeastUpright = 0.5;

/// The spikes that the cut leaves. No more than two passes: an even mesh would unravel altogether.
void RemoveWeakVertices(WorkMesh& mesh, std::vector<uint32_t> points)
{
    for (int nPass = 0; nPass < 2; ++nPass) {
        std::erase_if(points, [&mesh](uint32_t v) { return mesh.CountFacesAt(v) >= 3; });
        const std::vector<uint32_t> faces = mesh.GetFacesAt(points);
        for (uint32_t f : faces)
            mesh.RemoveFace(f);
        points = mesh.GetPointsOf(faces);
    }
}

/// What is left of the scan's own border, with straight lines where it went with a tooth.
Ring BridgeBorder(WorkMesh& mesh, const Ring& border)
{
    Ring kept;
    for (size_t i = 0; i < border.size(); ++i) {
        const uint32_t a = border[i], b = border[(i + 1) % border.size()];
        if (!mesh.IsBorderEdge(a, b))
            continue;
        if (kept.empty() || kept.back() != a)
            kept.push_back(a);
        if (kept.front() != b)
            kept.push_back(b);
    }
    Ring ring;
    for (size_t i = 0; i < kept.size(); ++i) {
        const uint32_t a = kept[i], b = kept[(i + 1) % kept.size()];
        ring.push_back(a);
        if (mesh.IsBorderEdge(a, b))
            continue;
        const int nPieces = 2 + static_cast<int>(std::min(mesh[a].Distance(mesh[b]), 100.0));
        for (int k = 1; k < nPieces; ++k)
            ring.push_back(mesh.AddPoint(mesh[a] + (mesh[b] - mesh[a]) * k / nPieces));
    }
    return ring;
}

/// The numbers are those of the points in the topology mesh, or -1.
Mesh::Mesh ToTopology(const WorkMesh& work, const Ring& more, std::vector<int>& numbers)
{
    numbers.assign(work.GetPointCount(), -1);
    const std::vector<uint32_t> faces = work.GetFaces();
    for (uint32_t f : faces) {
        for (uint32_t v : work.GetCorners(f))
            numbers[v] = 0;
    }
    for (uint32_t v : more)
        numbers[v] = 0;
    std::vector<Mesh::Point> points;
    for (uint32_t v = 0; v < work.GetPointCount(); ++v) {
        if (numbers[v] == 0)
            points.emplace_back(work[v]);
    }
    Mesh::Mesh mesh;
    mesh.Reserve(points.size() + points.size() / 4, faces.size() + faces.size() / 4);
    const std::vector<int> added = mesh.AddVertices(points);
    auto next = added.begin();
    for (int& nNumber : numbers)
        nNumber = nNumber == 0 ? *next++ : -1;
    for (uint32_t f : faces) {
        const auto [a, b, c] = work.GetCorners(f);
        mesh.AddFace(numbers[a], numbers[b], numbers[c], !work.IsSmooth(f));
    }
    return mesh;
}

WorkMesh ToWorkMesh(const Mesh::Mesh& mesh)
{
    WorkMesh work;
    for (int v = 0; v < mesh.GetVertexCount(); ++v)
        work.AddPoint(mesh.GetVertexPosition(v));
    for (int f : mesh.GetValidFaces()) {
        const auto& [a, b, c] = mesh.GetFace(f).nVertices;
        work.AddFace(a, b, c, !mesh.GetFace(f).bSurface);
    }
    return work;
}

/// Of the points that the topology mesh has.
std::vector<int> Renumber(const std::vector<uint32_t>& points, const std::vector<int>& numbers)
{
    std::vector<int> renumbered;
    for (uint32_t v : points) {
        if (numbers[v] >= 0)
            renumbered.push_back(numbers[v]);
    }
    return renumbered;
}

Ring GetLongest(const WorkMesh& mesh, const std::vector<Ring>& borders)
{
    return borders.empty()
               ? Ring()
               : std::ranges::max(borders, {}, [&mesh](const Ring& r) { return mesh.GetLength(r); });
}

VectorD SumAxes(std::span<const OutlinedTooth> teeth)
{
    VectorD sum;
    for (const OutlinedTooth& tooth : teeth)
        sum += tooth.points.GetAxisDirection();
    return sum;
}

/// A ragged border curls through the faces that close it. Of the scan only the rim along that border gives
/// way; what can't be mended so stays as it is. False then.
bool MendBack(WorkMesh& mesh)
{
    constexpr double Rim = 2.5;
    std::vector<uint32_t> back = mesh.GetFaces();
    std::erase_if(back, [&mesh](uint32_t f) { return mesh.IsSmooth(f); });
    const auto isOfScan = [&mesh](uint32_t v) {
        return std::ranges::any_of(mesh.GetFacesAt({&v, 1}),
                                   [&mesh](uint32_t f) { return mesh.IsSmooth(f); });
    };
    std::vector<uint32_t> border = mesh.GetPointsOf(back);
    std::erase_if(border, std::not_fn(isOfScan));
    const auto isFixed = [&](uint32_t v) {
        return isOfScan(v) &&
               std::ranges::none_of(border, [&](uint32_t w) { return mesh[w].IsNear(mesh[v], Rim); });
    };
    WorkMesh mended = mesh;
    if (!RemoveCrossings(mended, back, false, isFixed))
        return false;
    mesh = std::move(mended);
    return true;
}

struct Gum {
    WorkMesh mesh;
    bool bClosed = false;
    /// Its faces go through each other.
    bool bCrosses = false;
};

/// Of a scan without its teeth: its back along the outer border, seen from above, and the sockets with these
/// points on their rims, below these places of the crowns.
Gum CloseGum(const WorkMesh& scan, const Ring& outer, const std::vector<uint32_t>& atCut,
             const Geometry::SurfaceSamples& crowns, std::span<const OutlinedTooth> teeth, const VectorD& up,
             const VectorD& upright, bool bWithWall)
{
    std::vector<int> numbers;
    Mesh::Mesh mesh = ToTopology(scan, outer, numbers);
    CloseGumBack(mesh, Renumber(outer, numbers), up, upright, bWithWall);

    Mesh::SmoothBorderEdges(mesh, 5);
    const std::vector<int> rims = Renumber(atCut, numbers);
    const int nKnown = mesh.GetVertexCount();
    CloseSockets(mesh, rims, teeth);
    std::vector<uint32_t> sockets(mesh.GetVertexCount() - nKnown);
    std::iota(sockets.begin(), sockets.end(), nKnown);
    Mesh::FillAllHoles(mesh);

    // A cap folds over where its rim is deeply notched, and a union with its tooth would be no solid.
    Gum gum{ToWorkMesh(mesh)};
    gum.bClosed = CloseMesh(gum.mesh);
    const std::vector<uint32_t> atRims(rims.begin(), rims.end());
    for (int nPass = 0; nPass < 4; ++nPass) {
        SmoothFacePoints(gum.mesh, sockets, 0.4, 1);
        LowerSockets(gum.mesh, sockets, atRims, crowns, upright);
    }
    // Nor may an edge of the cut stay exactly where its tooth has it too.
    sockets.insert(sockets.end(), rims.begin(), rims.end());
    SmoothFacePoints(gum.mesh, sockets, 0.02, 1);
    if (!gum.bClosed)
        return gum;
    if (WorkMesh mended = gum.mesh; RemoveCrossings(mended, mended.GetFacesAt(sockets), true))
        gum.mesh = std::move(mended);
    else
        gum.bCrosses = true;
    // The base of a closed model is the technician's own.
    if (!outer.empty() && !MendBack(gum.mesh))
        gum.bCrosses = true;
    return gum;
}

/// To the faces that are left out, those that lie so near to the border of the others, but for the gum right
/// beside the teeth.
std::vector<uint32_t> AddRim(std::span<const Geometry::Vertex> vertices,
                             std::span<const Geometry::Face> faces, std::span<const uint32_t> cutFaces,
                             std::span<const uint32_t> flaps, float fWidth)
{
    constexpr float BesideTooth = 2;
    std::vector<uint8_t> isLeftOut(faces.size());
    for (const uint32_t f : flaps)
        isLeftOut[f] = true;
    std::vector<Geometry::Face> kept;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isLeftOut[f])
            kept.push_back(faces[f]);
    }
    std::vector<Geometry::Cusp> border, teeth;
    Geometry::EdgeTable(kept, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(Geometry::IsBorder, [&](uint32_t v, uint32_t, std::span<const Geometry::FaceSide>) {
            border.push_back({vertices[v].ptPosition, true, {}});
        });
    for (const uint32_t f : cutFaces)
        teeth.push_back({vertices[faces[f].nVertices[0]].ptPosition, true, {}});
    std::vector<Math::Point> places;
    for (const Geometry::Face& face : faces)
        places.push_back(vertices[face.nVertices[0]].ptPosition);
    const std::vector<uint8_t> atBorder = Geometry::FindPlacesNear(places, border, fWidth),
                               atTeeth = Geometry::FindPlacesNear(places, teeth, BesideTooth);
    std::vector<uint32_t> removed;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (isLeftOut[f] || (atBorder[f] && !atTeeth[f]))
            removed.push_back(f);
    }
    return removed;
}

bool CloseScan(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces,
               std::span<const uint32_t> cutFaces, std::span<const uint32_t> flaps,
               std::span<const OutlinedTooth> teeth, const VectorD& upright, Geometry::MeshArrays& gingiva)
{
    WorkMesh work(vertices, faces);
    for (const uint32_t f : flaps)
        work.RemoveFace(f);
    MakeManifold(work);
    std::vector<Ring> borders = work.FindBorderLoops();
    // Where a closed model touches itself in a point, it has lost a few faces now.
    if (!borders.empty() && Geometry::IsSolid(vertices, faces) && CloseMesh(work))
        borders.clear();
    std::vector<Geometry::Face> cut;
    for (uint32_t f : cutFaces) {
        cut.push_back(faces[f]);
        work.RemoveFace(f);
    }
    const Geometry::SurfaceSamples crowns = Geometry::TakeSurfaceSamples(vertices, cut);
    std::vector<uint32_t> atCut;
    for (uint32_t f : cutFaces) {
        for (uint32_t v : work.GetCorners(f)) {
            if (!work.GetFacesAt(v).empty())
                atCut.push_back(v);
        }
    }
    SortAndUnique(atCut);
    RemoveWeakVertices(work, atCut);
    MakeManifold(work);
    RemoveSmallParts(work, FewestVertices, SmallestShare);

    // With the scan's own border out of the way, every border at the cut is that of sockets.
    const Ring outer = BridgeBorder(work, GetLongest(work, borders));
    const VectorD axes = SumAxes(teeth);
    const bool bLevelled = axes.Dot(upright) > LeastUpright * axes.Length();
    // A ragged border that folds into the wall down to the floor doesn't when the wall runs another way: as
    // the teeth point, or as the whole scan looks. Without a floor, the last, the gum can't be cut level.
    const VectorD level = bLevelled ? upright : GetUnit(axes);
    const std::pair<VectorD, bool> ways[] = {{level, true}, {axes, true}, {VectorD(), true}, {axes, false}};
    Gum gum;
    for (const auto& [up, bWithWall] : ways) {
        if (Gum other = CloseGum(work, outer, atCut, crowns, teeth, up, level, bWithWall);
            !gum.bClosed || (other.bClosed && !other.bCrosses))
            gum = std::move(other);
        if (outer.empty() || (gum.bClosed && !gum.bCrosses))
            break;
    }
    gingiva = gum.mesh.ToArrays();
    // A plaster model may have come closed with walls that cross.
    if (outer.empty() && gum.bClosed && Geometry::UnfoldSolid(gingiva.vertices, gingiva.faces)) {
        Geometry::CalculateMeshNormals(gingiva.vertices, gingiva.faces);
        return true;
    }
    return gum.bClosed && !gum.bCrosses && GetVolume(gum.mesh) < 0;
}

} // namespace

bool CloseBack(WorkMesh& gum, std::span<const OutlinedTooth> teeth)
{
    MakeManifold(gum);
    const Ring outer = GetLongest(gum, gum.FindBorderLoops());
    if (outer.empty())
        return CloseMesh(gum);
    std::vector<int> numbers;
    Mesh::Mesh mesh = ToTopology(gum, outer, numbers);
    CloseGumBack(mesh, Renumber(outer, numbers), SumAxes(teeth));
    gum = ToWorkMesh(mesh);
    if (!CloseMesh(gum))
        return false;
    MendBack(gum);
    return true;
}

bool MakeGingiva(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces,
                 std::span<const uint32_t> cutFaces, std::span<const uint32_t> flaps,
                 std::span<const OutlinedTooth> teeth, const VectorD& upright, Geometry::MeshArrays& gingiva)
{
    if (CloseScan(vertices, faces, cutFaces, flaps, teeth, upright, gingiva))
        return true;
    // In millimetres. Soft tissue that was scanned beside the gum folds over at its end, and no model needs
    // it.
    for (const float fWidth : {2.0f, 4.0f, 7.0f}) {
        const std::vector<uint32_t> removed = AddRim(vertices, faces, cutFaces, flaps, fWidth);
        Geometry::MeshArrays trimmed;
        if (removed.size() > flaps.size() &&
            CloseScan(vertices, faces, cutFaces, removed, teeth, upright, trimmed)) {
            gingiva = std::move(trimmed);
            return true;
        }
    }
    return false;
}

} // namespace Kiru::Contours
