/*
 * Finds the border of a cut-out tooth that lies at its contour, and evens it out. The mesh is
 * repaired, the contour's points vote for one of its border loops, and the other loops are filled
 * as holes. The ring that comes out lists the border's points in order and has to stay in step
 * with the mesh. Collapsing edges and filling corners therefore edit both together, while trimming
 * removes faces freely and then has the ring found anew.
 */
#include "kiru/contours/solids/cutborder.h"

#include "kiru/contours/workmeshrepair.h"
#include "kiru/math/angles.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Contours
{

namespace
{

double GetCosine(double fDegrees)
{
    return std::cos(Math::ToRadians(fDegrees));
}

// Each point of the contour votes for the loop with the nearest point, and the loop with the most
// votes moves out of the list. What stays in the list are the holes that the caller fills.
Ring TakeCutBorder(const WorkMesh& mesh, std::vector<Ring>& loops, const Chain& contour)
{
    if (loops.empty())
        return {};
    std::vector<size_t> nearest(loops.size());
    const auto getDistance = [&mesh](const Ring& loop, const PointD& p) {
        double fLeast = DBL_MAX;
        for (const uint32_t v : loop)
            fLeast = std::min(fLeast, (mesh[v] - p).LengthSquared());
        return fLeast;
    };
    // A single loop needs no vote: its count stays 0 and it still wins.
    for (size_t i = 0; loops.size() > 1 && i < contour.size(); ++i) {
        const auto toPoint = [&](const Ring& loop) { return getDistance(loop, contour[i].ptPosition); };
        ++nearest[std::ranges::min_element(loops, {}, toPoint) - loops.begin()];
    }
    const auto cut = loops.begin() + (std::ranges::max_element(nearest) - nearest.begin());
    Ring border = std::move(*cut);
    loops.erase(cut);
    return border;
}

/// Roughly: one look from the border, then one from each point in turn.
std::vector<double> MeasureFromBorder(const WorkMesh& mesh, const Ring& border, double fFarthest)
{
    std::vector<double> distances(mesh.GetPointCount(), DBL_MAX);
    std::vector<bool> visited(mesh.GetPointCount());
    // A point passes its distance on once and is settled from then on. With a limit of 0.5, one at
    // 0.4 still gives a neighbour 0.3 away 0.7, but that one passes nothing on.
    const auto spread = [&](uint32_t v) {
        if (distances[v] < fFarthest && !visited[v]) {
            for (uint32_t w : mesh.GetNeighbours(v)) {
                if (!visited[w])
                    distances[w] = std::min(distances[w], distances[v] + mesh[v].Distance(mesh[w]));
            }
        }
        visited[v] = true;
    };
    for (uint32_t v : border)
        distances[v] = 0;
    std::ranges::for_each(border, spread);
    // In order of number, not of distance: a point whose shortest way leads over a higher number
    // is settled too early. So a result can be too large, even DBL_MAX close to the border, but
    // not shorter than the way along the edges.
    for (uint32_t v = 0; v < mesh.GetPointCount(); ++v)
        spread(v);
    return distances;
}

/// Against the surface three rings around it.
bool IsBent(const WorkMesh& mesh, uint32_t v)
{
    const auto getMean = [&mesh](const std::vector<uint32_t>& faces) {
        VectorD sum;
        for (uint32_t f : faces)
            sum += mesh.GetOutwards(f);
        return Math::GetUnit(sum);
    };
    const std::vector<uint32_t> own = mesh.GetFacesAt({&v, 1});
    const std::vector<uint32_t> around =
        mesh.GetFacesAt(mesh.GetPointsOf(mesh.GetFacesAt(mesh.GetPointsOf(own))));
    const VectorD normal = getMean(own);
    // A point without faces has no normal and counts as not bent.
    return normal.LengthSquared() > 0 && normal.Dot(getMean(around)) < GetCosine(10);
}

/// The points that take the place of b between a and c; false when there is no notch to fill.
bool CloseCorner(WorkMesh& mesh, uint32_t a, uint32_t b, uint32_t c, double fCosine, Ring& added)
{
    const PointD ptA = mesh[a], ptB = mesh[b], ptC = mesh[c];
    const VectorD u = Math::GetUnit(ptA - ptB), w = Math::GetUnit(ptC - ptB);
    const uint32_t f = mesh.FindFaceByEdge(b, a);
    // The smaller the angle, the larger its cosine: with a limit of 60 degrees, a right angle
    // gives 0 < 0.5 and stays open.
    if (u.LengthSquared() == 0 || w.LengthSquared() == 0 || u.Dot(w) < fCosine || f == NoIndex)
        return false;
    const VectorD outwards = mesh.GetOutwards(f);
    // Seen from the edge between a and b, c has to lie away from the face there; otherwise the
    // corner juts out and a new face would cover the surface. Nor may a and c be joined already,
    // as that edge would get yet another face.
    if (!IsBelow(MakePlane(ptA, ptB, ptA + outwards), ptC) || mesh.HasEdge(a, c))
        return false;

    added.clear();
    if (outwards.Dot(MakePlane(ptA, ptB, ptC).vNormal) < GetCosine(55)) {
        // A flat face would stand off the surface: go on in the surface's own direction.
        VectorD normal;
        for (uint32_t g : mesh.GetFacesAt(b))
            normal += GetAreaNormal(mesh.GetTriangle(g));
        const PointD ahead = ptB + MakePlane(ptA, ptB + Math::GetUnit(normal), ptC).vNormal * 0.2;
        added = {mesh.AddPoint(ahead + ((ptA + ptC) * 0.5 - ahead) * 0.3)};
    } else if (const double fChord = ptA.Distance(ptC); fChord > 0.5) {
        // Keeps each piece shorter than 0.5: a chord of 1.2 gives 2 + 1 = 3 pieces of 0.4, with
        // two new points.
        const int nPieces = static_cast<int>(fChord * 2) + 1;
        for (int k = 1; k < nPieces; ++k)
            added.push_back(mesh.AddPoint(ptA + (ptC - ptA) * (static_cast<double>(k) / nPieces)));
    }
    // A fan around b. Its first face runs from a to b, against the neighbour's b to a, so that
    // both face the same way.
    uint32_t nPrevious = a;
    for (uint32_t v : added)
        mesh.AddFace(std::exchange(nPrevious, v), b, v);
    mesh.AddFace(nPrevious, b, c);
    return true;
}

} // namespace

Ring KeepOnlyCutBorder(WorkMesh& mesh, const Chain& contour)
{
    for (int nRound = 0;; ++nRound) {
        MakeManifold(mesh);
        RemoveSmallParts(mesh);
        std::vector<Ring> loops = mesh.FindBorderLoops();
        Ring border = TakeCutBorder(mesh, loops, contour);
        // The cut border has been taken out of the loops, so none left means no holes. The fifth
        // round returns whatever the state, so that filling and repairing can't go on forever.
        if (loops.empty() || nRound == 4)
            return border;
        for (const Ring& hole : loops)
            FillRing(mesh, hole);
    }
}

void CollapseShortBorderEdges(WorkMesh& mesh, Ring& border, double fShortest)
{
    // Until a pass collapses nothing, since a merged point has moved and its edges have new
    // lengths.
    for (size_t nBefore = 0; nBefore != border.size();) {
        nBefore = border.size();
        for (size_t i = 0; i < border.size() && border.size() > 4; ++i) {
            const size_t nNext = (i + 1) % border.size();
            const uint32_t a = border[i], b = border[nNext];
            // The collapse comes last in the test because it changes the mesh; b leaves the ring
            // only when it succeeded, and a stands for both.
            if (mesh[a].IsNear(mesh[b], fShortest) && mesh.CollapseEdge(a, b))
                border.erase(border.begin() + static_cast<std::ptrdiff_t>(nNext));
        }
    }
}

bool TrimCutBorder(WorkMesh& mesh, Ring& border, const Chain& contour)
{
    constexpr double Band = 0.5;
    if (border.empty())
        return false;
    // Measured once, before any face goes: if the distances followed the receding border, the
    // peeling could eat its way up the crown.
    const std::vector<double> distances = MeasureFromBorder(mesh, border, Band);
    // The faces of a coarse scan reach far beyond the band, and take the crown with them.
    const auto isFine = [&mesh](uint32_t v) {
        return std::ranges::all_of(mesh.GetNeighbours(v),
                                   [&](uint32_t w) { return mesh[v].IsNear(mesh[w], Band); });
    };
    // Only where faces have gone can another edge be bare or bent.
    for (std::vector<uint32_t> waiting = border; !waiting.empty();) {
        std::vector<uint32_t> bent;
        for (uint32_t a : waiting) {
            const uint32_t b = distances[a] <= Band ? mesh.GetNextOnBorder(a) : NoIndex;
            if (b != NoIndex && distances[b] <= Band && isFine(a) && isFine(b) && IsBent(mesh, a))
                bent.insert(bent.end(), {a, b});
        }
        // Removed after the whole round has been judged, so that the order of the points doesn't
        // matter.
        const std::vector<uint32_t> peeled = mesh.GetFacesAt(bent);
        for (uint32_t f : peeled)
            mesh.RemoveFace(f);
        waiting = mesh.GetPointsOf(mesh.GetFacesAt(mesh.GetPointsOf(peeled)));
    }
    // Collected before any is removed, as each removal can leave new points with a single face,
    // and the surface would unravel.
    std::vector<uint32_t> tips;
    for (uint32_t v = 0; v < mesh.GetPointCount(); ++v) {
        if (mesh.CountFacesAt(v) == 1)
            tips.push_back(v);
    }
    for (uint32_t v : tips)
        mesh.RemoveFacesAt(v);
    border = KeepOnlyCutBorder(mesh, contour);
    return !border.empty();
}

void CloseBorderCorners(WorkMesh& mesh, Ring& border, double fWidest)
{
    const double fCosine = GetCosine(fWidest);
    Ring added;
    // Each filling may make new corners, so their number is limited: 400 for a border of 100
    // points.
    size_t nLeft = 4 * border.size();
    // Round and round, so that the limit can't be used up on one stubborn corner.
    for (size_t i = 0, nPassed = 0; nPassed < border.size() && nLeft > 0 && border.size() > 3;) {
        const size_t n = border.size();
        i %= n;
        if (!CloseCorner(mesh, border[(i + n - 1) % n], border[i], border[(i + 1) % n], fCosine, added)) {
            ++i;
            ++nPassed;
            continue;
        }
        // The new points take b's place between a and c; when there are none, the ring becomes one
        // shorter.
        border.insert(border.erase(border.begin() + static_cast<std::ptrdiff_t>(i)), added.begin(),
                      added.end());
        // Goes on behind c: with two points added at 5 and 6, c is at 7 and the next corner is 8.
        // The count starts again, because the corners at a and c have changed.
        i += added.size() + 1;
        nPassed = 0;
        --nLeft;
    }
}

} // namespace Kiru::Contours
