#include "kiru/contours/solids/gingiva.h"

#include "kiru/contours/solids/cone.h"
#include "kiru/contours/solids/crossings.h"
#include "kiru/contours/solids/gumback.h"
#include "kiru/contours/solids/sockets.h"
#include "kiru/contours/workmeshrepair.h"
#include "kiru/math/smoothring.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>
#include <numeric>
#include <optional>

namespace Kiru::Contours
{

namespace
{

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

/// Between the teeth lie crumbs. But where a scan ends at its last teeth, the gum on the cheek's side, that
/// on the tongue's and the strip behind a tooth are parts of their own, and the border leads from one to the
/// other.
void RemoveCrumbs(WorkMesh& mesh, const Ring& border)
{
    // Of the points of the largest.
    constexpr double SmallestShare = 0.1;
    // In millimetres.
    constexpr double ShortestBorder = 3;
    MeshParts parts(mesh);
    std::vector<double> borders(mesh.GetPointCount());
    for (size_t i = 0; i < border.size(); ++i) {
        const uint32_t a = border[i], b = border[(i + 1) % border.size()];
        if (mesh.IsBorderEdge(a, b))
            borders[parts.points.Find(a)] += mesh[a].Distance(mesh[b]);
    }
    const double fEnough = SmallestShare * std::ranges::max(parts.sizes);
    for (const uint32_t f : mesh.GetFaces()) {
        const uint32_t nPart = parts.points.Find(mesh.GetCorners(f)[0]);
        if (parts.sizes[nPart] < fEnough && borders[nPart] < ShortestBorder)
            mesh.RemoveFace(f);
    }
}

/// What is left of the scan's own border. Where teeth have taken it, the gum ends just below their edge: a
/// whole one whose gum was cut away stands in it, and so does half a one.
Ring BridgeBorder(WorkMesh& mesh, const Ring& border, const VectorD& up)
{
    // In millimetres.
    constexpr double BelowCrown = 0.5;
    // That edge is ragged, and the wall below would have grooves.
    constexpr int SmoothingPasses = 4;
    const size_t n = border.size();
    std::vector<size_t> atTeeth;
    std::vector<PointD> places;
    for (size_t i = 0; i < n; ++i) {
        const uint32_t v = border[i];
        const bool bLeft =
            mesh.IsBorderEdge(v, border[(i + 1) % n]) || mesh.IsBorderEdge(border[(i + n - 1) % n], v);
        places.push_back(bLeft ? mesh[v] : mesh[v] - up * BelowCrown);
        if (!bLeft)
            atTeeth.push_back(i);
    }
    Math::SmoothRing(places, SmoothingPasses);
    Ring ring = border;
    for (const size_t i : atTeeth)
        ring[i] = mesh.AddPoint(places[i]);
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
/// way; what can't be mended so stays as it is.
void MendBack(WorkMesh& mesh)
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
    if (RemoveCrossings(mended, back, false, isFixed))
        mesh = std::move(mended);
}

/// Of a scan without its teeth: its back along the outer border, seen from above, and the sockets with these
/// points on their rims, below these places of the crowns. Nothing when holes are left.
std::optional<WorkMesh> CloseGum(const WorkMesh& scan, const Ring& outer, const std::vector<uint32_t>& atCut,
                                 const Geometry::SurfaceSamples& crowns, std::span<const OutlinedTooth> teeth,
                                 const VectorD& upright)
{
    std::vector<int> numbers;
    Mesh::Mesh mesh = ToTopology(scan, outer, numbers);
    CloseGumBack(mesh, Renumber(outer, numbers), upright, upright, true);

    Mesh::SmoothBorderEdges(mesh, 5);
    const std::vector<int> rims = Renumber(atCut, numbers);
    const int nKnown = mesh.GetVertexCount();
    CloseSockets(mesh, rims, teeth);
    std::vector<uint32_t> sockets(mesh.GetVertexCount() - nKnown);
    std::iota(sockets.begin(), sockets.end(), nKnown);
    Mesh::FillAllHoles(mesh);

    // A cap folds over where its rim is deeply notched, and a union with its tooth would be no solid.
    WorkMesh gum = ToWorkMesh(mesh);
    if (!CloseMesh(gum))
        return {};
    const std::vector<uint32_t> atRims(rims.begin(), rims.end());
    for (int nPass = 0; nPass < 4; ++nPass) {
        SmoothFacePoints(gum, sockets, 0.4, 1);
        LowerSockets(gum, sockets, atRims, crowns, upright);
    }
    // Nor may an edge of the cut stay exactly where its tooth has it too.
    sockets.insert(sockets.end(), rims.begin(), rims.end());
    SmoothFacePoints(gum, sockets, 0.02, 1);
    if (WorkMesh mended = gum; RemoveCrossings(mended, mended.GetFacesAt(sockets), true))
        return mended;
    return gum;
}

/// A ragged border curls through the wall that was drawn from it, and plaster may have come closed with walls
/// that cross. Of the gum all stays that can be seen. False when no solid comes out.
bool Unfold(Geometry::MeshArrays& gum)
{
    for (Geometry::Face& face : gum.faces)
        face.nSpare = face.nSmooth;
    Geometry::UnfoldSolid(gum.vertices, gum.faces);
    for (Geometry::Face& face : gum.faces)
        face.nSpare = 0;
    // Where its surfaces met, slivers may still touch.
    WorkMesh mended(gum.vertices, gum.faces);
    std::vector<uint32_t> wall = mended.GetFaces();
    std::erase_if(wall, [&mended](uint32_t f) { return mended.IsSmooth(f); });
    if (RemoveCrossings(mended, mended.GetFacesAt(mended.GetPointsOf(wall))))
        gum = mended.ToArrays();
    else if (!Geometry::FindFolds(gum.vertices, gum.faces).empty())
        return false;
    return Geometry::IsSolid(gum.vertices, gum.faces);
}

} // namespace

VectorD GetUp(std::span<const OutlinedTooth> teeth, const VectorD& upright)
{
    const VectorD axes = SumAxes(teeth);
    return axes.Dot(upright) >= LeastUpright * axes.Length() ? upright : GetUnit(axes);
}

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
    const Ring border = GetLongest(work, borders);
    RemoveCrumbs(work, border);

    // With the scan's own border out of the way, every border at the cut is that of sockets.
    const VectorD up = GetUp(teeth, upright);
    const Ring outer = BridgeBorder(work, border, up);
    const std::optional<WorkMesh> gum = CloseGum(work, outer, atCut, crowns, teeth, up);
    if (!gum)
        return false;
    gingiva = gum->ToArrays();
    return Unfold(gingiva);
}

} // namespace Kiru::Contours
