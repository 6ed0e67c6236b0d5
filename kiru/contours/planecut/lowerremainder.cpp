/*
 * Turns what is left of a jaw after its teeth were clipped into a closed mesh. The marked tooth
 * faces are removed, and so are faces around the contacts of neighbouring teeth. The holes are
 * then split along these contacts and filled with rings of faces, and CloseBack deals with the
 * rest. The order matters: scan borders must be noted before the sockets open, and contact gaps
 * must be closed while the loops are still unfilled.
 */
#include "kiru/contours/planecut/lowerremainder.h"

#include "kiru/contours/planecut/cliptooth.h"
#include "kiru/contours/solids/gingiva.h"
#include "kiru/contours/workmeshrepair.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Contours
{

namespace
{

/// Near the two ends of the contact, and between them.
void RemoveContactZoneFaces(WorkMesh& jaw, const OutlinedTooth& tooth, const ContactPoints& contact)
{
    const PointD a = contact.ptContactStart, b = contact.ptContactEnd;
    const VectorD axis = tooth.points.GetAxisDirection(), margin = Math::GetUnit(a - b) * 0.4;
    const VectorD across = axis.Cross((a - b).Cross(axis));
    // The planes stand along the axis, 0.4 beyond either end of the contact. With ends at x = 3
    // and x = 0 they lie at 3.4 and -0.4: a point at x = 1 is below one plane only and goes, one
    // at x = -1 is below both and stays.
    const PlaneD first = MakePlane(a + margin, across), second = MakePlane(b - margin, across);
    for (uint32_t f : FindToothArea(jaw, tooth)) {
        const Triangle t = jaw.GetTriangle(f);
        const PointD p = ((t[0] + t[1]) * 0.5 + t[2]) * 0.5;
        if ((p.IsNear(a, 2) || p.IsNear(b, 2)) && IsBelow(first, p) != IsBelow(second, p))
            jaw.RemoveFace(f);
    }
}

/// Rings that first go on level and then bend to the middle, each with half the points of the one before.
void FillLoopWithRings(WorkMesh& jaw, Ring loop)
{
    // Shares of the way from a border point to the centre, level and upright, that each ring adds
    // to the last. After three rings a point has gone 0.7 of it level and 0.85 upright.
    constexpr std::pair<double, double> Shares[] = {{0.1, 0}, {0.3, 0.6}, {0.3, 0.25}, {0.2, 0.1}};
    PointD centre;
    for (uint32_t v : loop)
        centre += jaw[v] / static_cast<double>(loop.size());
    std::vector<VectorD> ways;
    for (uint32_t v : loop)
        ways.push_back(centre - jaw[v]);
    size_t nStride = 1;
    for (const auto& [fLevel, fUpright] : Shares) {
        const size_t n = loop.size();
        // A loop of 20 points gives rings of 10, 5 and 3; the last is too small to halve and is
        // joined to the centre.
        if (n < 5)
            break;
        Ring inner;
        for (size_t i = 0; i < n; i += 2) {
            // The ways belong to the original loop. Every ring keeps each second point, so point i
            // of the current loop was point i * nStride there.
            const VectorD way = ways[i * nStride];
            inner.push_back(
                jaw.AddPoint(jaw[loop[i]] + VectorD(way.x * fLevel, way.y * fLevel, way.z * fUpright)));
        }
        for (size_t i = 0; i < n; i += 2) {
            const uint32_t nFrom = inner[i / 2], nTo = inner[(i / 2 + 1) % inner.size()],
                           m = loop[(i + 1) % n];
            jaw.AddFace(loop[i], m, nFrom);
            jaw.AddFace(m, nTo, nFrom);
            // With an odd count the last m is the loop's first point again, and there is no
            // further edge to cover.
            if (i + 1 < n)
                jaw.AddFace(m, loop[(i + 2) % n], nTo);
        }
        loop = std::move(inner);
        nStride *= 2;
    }
    const uint32_t nCentre = jaw.AddPoint(centre);
    for (size_t i = 0; i < loop.size(); ++i)
        jaw.AddFace(loop[i], loop[(i + 1) % loop.size()], nCentre);
}

/// Fills the shorter side of the hole that both ends of the contact lie at, up to the straight line between
/// them.
void CloseContactGap(WorkMesh& jaw, std::vector<Ring>& loops, const ContactPoints& contact)
{
    const auto findContactVertex = [&](const PointD& p) {
        std::pair<Ring*, size_t> nearest{};
        for (Ring& loop : loops) {
            for (size_t i = 0; i < loop.size(); ++i) {
                if (!nearest.first ||
                    jaw[loop[i]].Distance(p) < jaw[(*nearest.first)[nearest.second]].Distance(p))
                    nearest = {&loop, i};
            }
        }
        return nearest;
    };
    const auto [pLoop, nStart] = findContactVertex(contact.ptContactStart);
    const auto [pOther, nEnd] = findContactVertex(contact.ptContactEnd);
    // Only a hole that both ends lie at can be split, and only between two different points.
    if (!pLoop || pLoop != pOther || nStart == nEnd)
        return;
    Ring part = GetArc(*pLoop, nStart, nEnd), rest = GetArc(*pLoop, nEnd, nStart);
    if (jaw.GetLength(rest) < jaw.GetLength(part))
        std::swap(part, rest);
    // Two neighbouring points have just an edge between them, so there is nothing to fill.
    if (part.size() < 3)
        return;
    const PointD from = jaw[part.back()], to = jaw[part.front()];
    // Four new points at 0.2, 0.4, 0.6 and 0.8 of the line close the part to a ring.
    for (int k = 1; k < 5; ++k)
        part.push_back(jaw.AddPoint(from + (to - from) * (0.2 * k)));
    // The remaining hole gets the same four points in reverse order, so that the two fillings
    // share their edges along the line. It goes back into the loops, where another contact may
    // split it again.
    rest.insert(rest.end(), part.rbegin(), part.rbegin() + 4);
    *pLoop = std::move(rest);
    FillLoopWithRings(jaw, std::move(part));
}

/// Of a base only: the scan, the fillings and the faces that touch them stay as they are.
void CollapseShortEdges(WorkMesh& jaw, double fShortest, int nPasses)
{
    constexpr double CosineOfSliver = 0.99619;
    std::vector<bool> fixed(jaw.GetPointCount());
    for (uint32_t f : jaw.GetFaces()) {
        for (uint32_t v : jaw.GetCorners(f))
            fixed[v] = fixed[v] || jaw.IsSmooth(f);
    }
    for (int nPass = 0; nPass < nPasses; ++nPass) {
        for (uint32_t f : jaw.GetFaces()) {
            const auto [a, b, c] = jaw.GetCorners(f);
            // The list of faces was taken before the pass, and an earlier collapse may have
            // removed some of them.
            if (jaw.IsRemoved(f) || fixed[a] || fixed[b] || fixed[c])
                continue;
            // The angle at b is within about five degrees of 0 or 180.
            const bool bSliver =
                std::abs(Math::GetUnit(jaw[a] - jaw[b]).Dot(Math::GetUnit(jaw[c] - jaw[b]))) >=
                CosineOfSliver;
            std::array edges{std::pair(a, b), std::pair(b, c), std::pair(c, a)};
            const auto getLength = [&jaw](const auto& edge) {
                return jaw[edge.first].Distance(jaw[edge.second]);
            };
            std::ranges::stable_sort(edges, {}, getLength);
            for (const auto& edge : edges) {
                // A sliver may lose an edge of any length, the shortest that can be collapsed.
                // Other faces only lose one below the limit: of 0.1, 0.4 and 0.45 with a limit of
                // 0.15, only the first is tried.
                if ((bSliver || getLength(edge) < fShortest) && jaw.CollapseEdge(edge.first, edge.second))
                    break;
            }
        }
    }
}

} // namespace

// Expects tooth faces to carry a nonzero value and each right neighbour to have a contour in the
// table. The mesh is changed even when the result is false.
bool CloseLowerRemainder(WorkMesh& jaw, std::span<const OutlinedTooth> teeth, const ContourTable& contours)
{
    // About 5000 faces.
    constexpr size_t FewestPoints = 2500;
    MakeManifold(jaw);
    // Noted while the teeth are still in place; later their sockets would count as borders too.
    std::vector<bool> onScanBorder(jaw.GetPointCount());
    for (const Ring& loop : jaw.FindBorderLoops()) {
        for (uint32_t v : loop)
            onScanBorder[v] = true;
    }
    for (uint32_t f : jaw.GetFaces()) {
        if (jaw.GetValue(f) != 0)
            jaw.RemoveFace(f);
    }
    std::vector<const OutlinedTooth*> arch;
    for (const OutlinedTooth& tooth : teeth)
        arch.push_back(&tooth);
    std::ranges::sort(arch, {}, [](const OutlinedTooth* p) { return GetPlaceInArch(p->nIndex); });
    std::vector<ContactPoints> contacts;
    for (const OutlinedTooth* pTooth : arch) {
        // Asking for the right neighbour only gives each pair of teeth one contact.
        const int nNeighbour = SetNeighbors(contours, pTooth->nIndex).nRightNeighbour;
        if (nNeighbour < 0)
            continue;
        if (const ContactPoints contact = FindContactPoints(pTooth->contour, *contours[nNeighbour]);
            contact.Exist()) {
            RemoveContactZoneFaces(jaw, *pTooth, contact);
            contacts.push_back(contact);
        }
    }
    MakeManifold(jaw);
    RemoveSmallParts(jaw, FewestPoints);

    // The scan's own borders are no sockets: they are closed last.
    std::vector<Ring> loops = jaw.FindBorderLoops();
    // More than half of the points must be old border points: 6 of 10 take a loop out, 5 of 10
    // leave it in as a socket.
    std::erase_if(loops, [&](const Ring& loop) {
        return 2 * std::ranges::count_if(loop, [&](uint32_t v) { return onScanBorder[v]; }) >
               std::ssize(loop);
    });
    for (const ContactPoints& contact : contacts)
        CloseContactGap(jaw, loops, contact);
    for (Ring& loop : loops)
        FillLoopWithRings(jaw, std::move(loop));
    const bool bClosed = CloseBack(jaw, teeth);
    CollapseShortEdges(jaw, 0.15, 5);
    // The volume is signed, and a closed result has to come out negative; zero or more counts as
    // failure.
    return bClosed && GetVolume(jaw) < 0;
}

} // namespace Kiru::Contours
