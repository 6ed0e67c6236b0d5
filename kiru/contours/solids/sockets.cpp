/*
 * Caps the holes that teeth leave in a gum, and takes socket points down below the crowns.
 * CloseSockets gathers the border loops that touch the cut, lets a Gap for each two successive
 * teeth look for a bridge across a loop they share, has PartLoop split it there, and caps the
 * loops once the splitting is over. LowerSockets works on its own: it turns gum and crowns so that
 * up is z, finds at the crown points how much the gum below is too high, and moves the socket
 * points together at the end.
 */
#include "kiru/contours/solids/sockets.h"

#include "kiru/mesh/boxhierarchy.h"
#include "kiru/mesh/shaping/capborderloop.h"
#include "kiru/mesh/shaping/smoothvertexchain.h"
#include "kiru/mesh/vertexcells.h"

#include <algorithm>
#include <optional>

namespace Kiru::Contours
{

namespace
{

/// Vertices around a hole, as the corners of its faces run.
using Loop = std::vector<int>;

void CloseSocket(Mesh::Mesh& mesh, const Loop& loop)
{
    Mesh::BorderLoop edges;
    PointD centre;
    for (size_t i = 0; i < loop.size(); ++i) {
        edges.push_back({loop[i], loop[(i + 1) % loop.size()]});
        // The mean of the vertices, not weighted by edge length, so a stretch with many short
        // edges draws the centre towards it.
        centre += PointD(mesh.GetVertexPosition(loop[i])) / static_cast<double>(loop.size());
    }
    Mesh::CapBorderLoop(mesh, edges, Mesh::Point(centre));
    Mesh::SmoothVertexChain(mesh, loop, 5, 0.5f);
}

/// Two teeth that follow each other in the arch.
class Gap
{
public:
    // Keeps references, so the mesh and both teeth must outlive it. The plane runs through both
    // feet and the mean of the four measured points, and tells the two sides of the arch apart.
    Gap(const Mesh::Mesh& mesh, const ToothPoints& previous, const ToothPoints& next)
        : mesh_(mesh), previous_(previous), next_(next)
    {
        PointD middle;
        for (const ToothPoints* pTooth : {&previous, &next})
            middle +=
                PointD((*pTooth->measurement)[0].ptPosition + (*pTooth->measurement)[1].ptPosition) * 0.25;
        along_ = MakePlane(next.GetFoot(), middle, previous.GetFoot());
    }

    /// The places in the loop of the papillae on both sides; from the first to the second it runs round the
    /// previous tooth. Nothing when the two teeth don't share this hole.
    std::optional<std::pair<size_t, size_t>> FindBridge(const Loop& loop) const
    {
        const size_t n = loop.size();
        const auto before = FindCrossings(loop, previous_), after = FindCrossings(loop, next_);
        if (std::ranges::count(before, n) + std::ranges::count(after, n) > 0)
            return {};
        // On one side the loop runs from the next tooth to the previous one, on the other it comes back.
        const auto getSteps = [n](size_t nFrom, size_t nTo) { return (nTo + n - nFrom) % n; };
        // Seen from the next tooth's crossing on side 0: if the previous tooth's crossing on that
        // side comes before the next tooth's other one, the loop passes over on side 0, else on
        // side 1.
        const size_t nIn = getSteps(after[0], before[0]) < getSteps(after[0], after[1]) ? 0 : 1,
                     nOut = 1 - nIn;
        const size_t nFirst = getSteps(after[nIn], before[nIn]),
                     nSecond = getSteps(before[nOut], after[nOut]);
        // The stretches must follow each other within one turn. With n = 100, after = {10, 60} and
        // before = {25, 45} they take 15 + 20 + 15 = 50 steps; with before = {45, 25} it would be
        // 35 + 80 + 35, and there is no bridge.
        if (nFirst + getSteps(before[nIn], before[nOut]) + nSecond >= n)
            return {};
        std::optional<std::pair<size_t, size_t>> bridge;
        float fShortest = FLT_MAX;
        for (size_t i = 0; i <= nFirst; ++i) {
            for (size_t j = 0; j <= nSecond; ++j) {
                const size_t a = (after[nIn] + i) % n, b = (before[nOut] + j) % n;
                if (const float fLength = mesh_.GetVertexDistance(loop[a], loop[b]); fLength <= fShortest) {
                    fShortest = fLength;
                    bridge = {a, b};
                }
            }
        }
        return bridge;
    }

private:
    /// Where the loop passes the middle of a tooth on the cheek's side and on the tongue's; its size for
    /// none.
    std::array<size_t, 2> FindCrossings(const Loop& loop, const ToothPoints& tooth) const
    {
        // The plane cuts through the tooth at its foot, top and first bracket point. On either
        // side the crossing nearest to the foot counts, and none farther away than the bracket is
        // long; the place is the vertex just before the crossing.
        const PlaneD across = MakePlane(tooth.GetFoot(), tooth.bracket.front(), tooth.GetTop());
        const double fReach = tooth.bracket.front().Distance(tooth.bracket.back());
        std::array<size_t, 2> places{loop.size(), loop.size()};
        std::array<double, 2> distances{fReach, fReach};
        for (size_t i = 0; i < loop.size(); ++i) {
            const PointD p = mesh_.GetVertexPosition(loop[i]);
            if (!AreSeparated(across, p, mesh_.GetVertexPosition(loop[(i + 1) % loop.size()])))
                continue;
            const size_t nSide = IsBelow(along_, p);
            if (p.Distance(tooth.GetFoot()) < distances[nSide]) {
                distances[nSide] = p.Distance(tooth.GetFoot());
                places[nSide] = i;
            }
        }
        return places;
    }

    const Mesh::Mesh& mesh_;
    const ToothPoints& previous_;
    const ToothPoints& next_;
    PlaneD along_;
};

/// Returns the part of the loop from the first place to the second, closed by a straight line; the loop keeps
/// the rest.
Loop PartLoop(Mesh::Mesh& mesh, Loop& loop, size_t nFrom, size_t nTo)
{
    const Mesh::Point from = mesh.GetVertexPosition(loop[nFrom]), to = mesh.GetVertexPosition(loop[nTo]);
    // A line of 0.55 mm gets 5 pieces and four new vertices. The lower limit of 2 makes sure that
    // there is at least one.
    const int nPieces = std::clamp(static_cast<int>(from.Distance(to) / 0.1f), 2, 20);
    Loop line;
    for (int k = 1; k < nPieces; ++k)
        line.push_back(
            mesh.AddVertex(to + (from - to) * (static_cast<float>(k) / static_cast<float>(nPieces))));
    Loop part = GetArc(loop, nFrom, nTo);
    part.insert(part.end(), line.begin(), line.end());
    // Must come after the part has been taken from the loop. Both loops use the same new vertices
    // in opposite order, so their caps meet along the line.
    loop = GetArc(loop, nTo, nFrom);
    loop.insert(loop.end(), line.rbegin(), line.rend());
    return part;
}

/// What each corner adds to the place of the triangle above or below a point; 0 when it doesn't lie there, or
/// looks down.
std::array<double, 3> GetShares(const Triangle& t, const PointD& p)
{
    // Twice the area, positive when p, a and b run clockwise in x and y. For corners (0, 0), (0,
    // 1), (1, 0) and p at (0.25, 0.25) the shares come to 0.5, 0.25 and 0.25.
    const auto getArea = [&p](const PointD& a, const PointD& b) {
        return (b.x - p.x) * (a.y - p.y) - (b.y - p.y) * (a.x - p.x);
    };
    const double a = getArea(t[1], t[2]), b = getArea(t[2], t[0]), c = getArea(t[0], t[1]), sum = a + b + c;
    if (std::min({a, b, c}) < 0 || sum <= 0)
        return {};
    return {a / sum, b / sum, c / sum};
}

} // namespace

void CloseSockets(Mesh::Mesh& mesh, std::span<const int> atCut, std::span<const OutlinedTooth> teeth)
{
    std::vector<bool> cut(mesh.GetVertexCount());
    for (int v : atCut)
        cut[v] = true;
    std::vector<Loop> loops;
    for (const Mesh::BorderLoop& edges : Mesh::GetBorderLoops(mesh.GetBorderEdges())) {
        Loop loop;
        for (const Mesh::BorderEdge& edge : edges)
            loop.push_back(edge.nFrom);
        // Other borders, such as the outer one of the gum, stay open unless they hold a cut
        // vertex.
        if (std::ranges::any_of(loop, [&cut](int v) { return cut[v]; }))
            loops.push_back(std::move(loop));
    }

    std::vector<const OutlinedTooth*> arch;
    for (const OutlinedTooth& tooth : teeth) {
        if (tooth.points.IsMarked())
            arch.push_back(&tooth);
    }
    std::ranges::sort(arch, {}, [](const OutlinedTooth* p) { return GetPlaceInArch(p->nIndex); });
    for (size_t i = 1; i < arch.size(); ++i) {
        const Gap gap(mesh, arch[i - 1]->points, arch[i]->points);
        for (Loop& loop : loops) {
            const auto bridge = gap.FindBridge(loop);
            if (!bridge || bridge->first == bridge->second)
                continue;
            Loop part = PartLoop(mesh, loop, bridge->first, bridge->second);
            // This can move the loops in memory, so loop is dead afterwards and the search has to
            // end here. Both parts stay in the list, so a hole left by three teeth can be split
            // again at the next gap.
            loops.push_back(std::move(part));
            break;
        }
    }
    for (const Loop& loop : loops)
        CloseSocket(mesh, loop);
}

void LowerSockets(WorkMesh& gum, std::span<const uint32_t> sockets, std::span<const uint32_t> rims,
                  const Geometry::SurfaceSamples& crowns, const VectorD& up)
{
    if (up.LengthSquared() == 0)
        return;
    // Room for the teeth to move, in millimetres, and how steeply it begins at the rim.
    constexpr double Below = 0.5, Slope = 0.25;
    std::vector<Math::Point> places;
    for (const uint32_t v : rims)
        places.emplace_back(gum[v]);
    const Mesh::VertexCells cells(places);
    std::vector<double> rooms(gum.GetPointCount()), depths(gum.GetPointCount());
    for (const uint32_t v : sockets) {
        // At 1 mm from the nearest rim point the room is 0.25, from 2 mm on it is the full 0.5.
        // Without rims it stays 0.
        if (const int nRim = cells.FindNearest(Math::Point(gum[v])); nRim >= 0)
            rooms[v] = std::min(Below, Slope * gum[v].Distance(places[nRim]));
    }

    // The axis crossed with up must not be nearly parallel to it, or side would have no reliable
    // direction. Up has to be of length 1 for heights and depths to be in millimetres.
    const VectorD side = GetUnit(up.Cross(std::abs(up.x) < 0.5 ? VectorD(1, 0, 0) : VectorD(0, 1, 0))),
                  front = up.Cross(side);
    const auto toUpright = [&](const PointD& p) { return PointD(side.Dot(p), front.Dot(p), up.Dot(p)); };
    const std::vector<uint32_t> faces = gum.GetFacesAt(sockets);
    std::vector<Triangle> triangles;
    std::vector<Math::BoundingBox> boxes;
    for (const uint32_t f : faces) {
        const auto& [a, b, c] = gum.GetTriangle(f);
        triangles.push_back({toUpright(a), toUpright(b), toUpright(c)});
        boxes.push_back(GetBox(triangles.back()));
    }
    const Mesh::BoxHierarchy hierarchy(boxes);
    for (size_t i = 0; i < crowns.places.size(); ++i) {
        // Below an undercut lies gum.
        if (up.Dot(crowns.normals[i]) <= 0)
            continue;
        const PointD p = toUpright(crowns.places[i]);
        // No room is larger than Below, so a crown point higher than the top of the box by that
        // much can't ask for anything.
        const auto mayCover = [&p](const Math::BoundingBox& box) {
            return p.x >= box.ptMin.x && p.x <= box.ptMax.x && p.y >= box.ptMin.y && p.y <= box.ptMax.y &&
                   p.z < box.ptMax.z + Below;
        };
        hierarchy.Visit(mayCover, [&](uint32_t nBox) {
            const Triangle& triangle = triangles[nBox];
            const std::array<double, 3> shares = GetShares(triangle, p);
            const Corners corners = gum.GetCorners(faces[nBox]);
            // How far the gum, with its room added, stands above the crown point. Where the
            // triangle doesn't cover the point the shares are 0, and the test of fSquares below
            // prevents a division by zero.
            double fExcess = -p.z, fSquares = 0;
            for (size_t k = 0; k < 3; ++k) {
                fExcess += shares[k] * (triangle[k].z + rooms[corners[k]]);
                fSquares += shares[k] * shares[k];
            }
            for (size_t k = 0; k < 3 && fSquares > 0; ++k)
                depths[corners[k]] = std::max(depths[corners[k]], fExcess * shares[k] / fSquares);
        });
    }
    // Moved only now, since the triangles above hold the heights from before. Depths noted for
    // corners outside the sockets go unused, so those points keep their place.
    for (const uint32_t v : sockets)
        gum.Move(v, gum[v] - up * depths[v]);
}

} // namespace Kiru::Contours
