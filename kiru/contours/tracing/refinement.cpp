/*
 * Thins a path along mesh edges to fewer points, smooths it as a closed line and brings it onto
 * the surface. Resampling and smoothing in space do not keep the face numbers in step with the
 * places; ProjectPoints or FindFaceAgain sets them. Smoothing on the surface reads the normals of
 * those faces, so it needs valid numbers in all points. Smoothing in space and removing unplaced
 * points both empty a line of fewer than two points.
 */
#include "kiru/contours/tracing/refinement.h"

#include <algorithm>
#include <optional>
#include <utility>

namespace Kiru::Contours
{

namespace
{

using Math::GeometryObjectPoint;

PointD At(const Chain& chain, size_t i)
{
    // The index wraps round, so the chain must not be empty. The point before i is asked for as i
    // + size - 1, since i - 1 would fall below zero at the first.
    return chain[i % chain.size()].ptPosition;
}

/// The faces around a point that belong to the region with all their corners.
std::vector<uint32_t> FindRegionFaces(const JawSurface& jaw, const Ball& region, const Ball& around)
{
    std::vector<uint32_t> faces = jaw.FindFacesNear(around);
    std::erase_if(faces, [&](uint32_t f) {
        return !std::ranges::all_of(jaw.GetTriangle(f), [&](const PointD& p) { return region.Contains(p); });
    });
    return faces;
}

/// The mean of the faces along the ways to the two neighbours.
VectorD EstimateNormal(const JawSurface& jaw, const Ball& region, const PointD& p,
                       const std::array<VectorD, 2>& directions)
{
    std::vector<Ball> samples;
    Ball around{p, 0};
    for (const VectorD& direction : directions) {
        const double fLength = direction.Length();
        for (int k = 0; k <= 4; ++k)
            samples.push_back({p + direction * (k * fLength * 0.25), fLength + 1.5});
        // One ball to hold all samples: the direction keeps its length, so the last centre lies
        // the square of it away. A length of 0.8 gives 0.64 + 0.8 + 1.5 = 2.94.
        around.fRadius = std::max(around.fRadius, fLength * fLength + fLength + 1.5);
    }
    VectorD sum;
    for (uint32_t f : FindRegionFaces(jaw, region, around.fRadius < region.fRadius ? around : region)) {
        const Triangle t = jaw.GetTriangle(f);
        if (std::ranges::any_of(samples, [&t](const Ball& sample) {
                return sample.Contains(t[0]) || sample.Contains(t[1]) || sample.Contains(t[2]);
            }))
            sum += jaw.GetNormal(f);
    }
    return Math::GetUnit(sum);
}

/// Without a face when there is none near.
GeometryObjectPoint ProjectPoint(const JawSurface& jaw, const Ball& region, const GeometryObjectPoint& point,
                                 const VectorD& normal)
{
    constexpr double AlongNormal = 0.6, ToCorner = 1, IntoFace = 0.3;
    const PointD p = point.ptPosition;
    const std::vector<uint32_t> faces = FindRegionFaces(jaw, region, {p, ToCorner});
    GeometryObjectPoint result{point.ptPosition, point.nObjectId, NoIndex};
    double fBest = AlongNormal;
    for (uint32_t f : faces) {
        const Triangle t = jaw.GetTriangle(f);
        const PointD x = GetCrossing(MakePlane(t[0], t[1], t[2]), p, p + normal);
        if (x.Distance(p) < fBest && IsOverTriangle(t, x)) {
            fBest = x.Distance(p);
            result = {Math::Point(x), point.nObjectId, f};
        }
    }
    if (result.nFaceIndex != NoIndex)
        return result;
    // Nothing was met along the normal, so the nearest corner within 1 has to do.
    fBest = ToCorner;
    for (uint32_t f : faces) {
        const Triangle t = jaw.GetTriangle(f);
        for (size_t k = 0; k < 3; ++k) {
            if (t[k].Distance(p) >= fBest)
                continue;
            fBest = t[k].Distance(p);
            // Moved off the corner, which several faces can share, into this one: the corners from
            // k on count 0.49, 0.21 and 0.3.
            const PointD q = t[k] + (t[(k + 1) % 3] - t[k]) * IntoFace;
            result = {Math::Point(q + (t[(k + 2) % 3] - q) * IntoFace), point.nObjectId, f};
        }
    }
    return result;
}

/// Of a point and its two neighbours, in its new place.
struct Shares {
    // The three add up to 1; otherwise mixing would also scale the line towards the origin or away
    // from it.
    double fPrevious;
    double fSelf;
    double fNext;

    PointD Mix(const Chain& chain, size_t i) const
    {
        return At(chain, i + chain.size() - 1) * fPrevious + At(chain, i) * fSelf + At(chain, i + 1) * fNext;
    }
};

std::vector<Shares> GetAnchoredShares(const Chain& chain, std::span<const GeometryObjectPoint> anchors)
{
    constexpr size_t Reach = 7;
    const size_t n = chain.size();
    std::vector<size_t> steps(n, Reach + 1);
    for (const GeometryObjectPoint& anchor : anchors) {
        const auto nearest = std::ranges::min_element(chain, {}, [&](const GeometryObjectPoint& p) {
            return p.ptPosition.Distance(anchor.ptPosition);
        });
        const auto nAnchor = static_cast<size_t>(nearest - chain.begin());
        // Counts the steps both ways round the closed line: with 10 points and the anchor at 9,
        // point 1 is 2 steps off, not 8.
        for (size_t i = 0; i < n; ++i)
            steps[i] = std::min({steps[i], (i + n - nAnchor) % n, (nAnchor + n - i) % n});
    }
    const auto getNearness = [&](size_t nSteps) {
        return static_cast<double>(Reach - std::min(nSteps, Reach)) / Reach;
    };
    std::vector<Shares> shares;
    for (size_t i = 0; i < n; ++i) {
        const size_t nBefore = steps[(i + n - 1) % n], nAfter = steps[(i + 1) % n];
        const double fSelf = 0.4 + 0.5 * getNearness(steps[i]);
        // The neighbour on the anchor's side pulls harder.
        const double fLean = steps[i] == 0      ? 0
                             : nBefore < nAfter ? getNearness(nBefore)
                                                : -getNearness(nAfter);
        // At an anchor this gives 0.05, 0.9 and 0.05. One step after it fSelf is about 0.83 and
        // the lean 1, so the other 0.17 goes wholly to the anchor. Without anchors it is 0.3, 0.4
        // and 0.3 everywhere.
        shares.push_back({(1 - fSelf) * (1 + fLean) / 2, fSelf, (1 - fSelf) * (1 - fLean) / 2});
    }
    return shares;
}

void SmoothInSpace(Chain& chain, const std::vector<Shares>& shares, int nPasses)
{
    if (chain.size() < 2)
        chain.clear();
    for (int nHalf = 0; nHalf < 2 * nPasses; ++nHalf) {
        // Read from a copy, so that a point does not see neighbours already moved in the same half
        // pass.
        const Chain before = chain;
        for (size_t i = 0; i < chain.size(); ++i) {
            // Every other time away from the neighbours: the line gets smoother and keeps its length.
            const VectorD way = shares[i].Mix(before, i) - At(before, i);
            Math::Point mixed(At(before, i) + (nHalf % 2 == 0 ? way : -way));
            // A height that would change by 0.1 or more in one half pass is kept, while x and y
            // still move.
            if (std::abs(mixed.z - before[i].ptPosition.z) >= 0.1f)
                mixed.z = before[i].ptPosition.z;
            chain[i].ptPosition = mixed;
        }
    }
}

void SmoothAlongSurface(const JawSurface& jaw, Chain& chain, const std::vector<Shares>& shares, int nPasses)
{
    const size_t n = chain.size();
    for (int nPass = 0; nPass < nPasses; ++nPass) {
        for (size_t i = 0; i < n; ++i) {
            // Where the faces of the two neighbours are turned more than about 66 degrees apart,
            // the point stays. Points move in place here, so the next one already sees the new
            // position.
            const VectorD before = jaw.GetNormal(chain[(i + n - 1) % n].nFaceIndex);
            if (before.Dot(jaw.GetNormal(chain[(i + 1) % n].nFaceIndex)) >= 0.4)
                MovePointOnSurface(jaw, chain[i], shares[i].Mix(chain, i));
        }
    }
}

} // namespace

void ResamplePath(Chain& chain)
{
    constexpr double Step = 0.2, AtTurn = 0.5, WhenStraight = 0.8, CosineOfTurn = 0.866025;
    // The chain is empty from here on, and stays so for a path of four points or fewer.
    const Chain path = std::exchange(chain, {});
    if (path.size() <= 4)
        return;
    std::vector<double> lengths{0};
    for (size_t i = 1; i < path.size(); ++i)
        lengths.push_back(lengths.back() + At(path, i).Distance(At(path, i - 1)));
    // A path 30.1 long gives 150 samples about 0.2007 apart. Its very end is not sampled, so the
    // search for the segment below cannot run past the lengths.
    const auto nSamples = static_cast<size_t>(lengths.back() / Step);
    double fLast = 0;
    for (size_t k = 0, i = 0; k < nSamples; ++k) {
        const double t = lengths.back() * static_cast<double>(k) / static_cast<double>(nSamples);
        while (lengths[i + 1] < t)
            ++i;
        const PointD x = At(path, i) + Math::GetUnit(At(path, i + 1) - At(path, i)) * (t - lengths[i]);
        const size_t n = chain.size();
        const bool bTurn =
            n >= 2 &&
            Math::GetUnit(At(chain, n - 1) - At(chain, n - 2)).Dot(Math::GetUnit(x - At(chain, n - 1))) <
                CosineOfTurn;
        // With that spacing a straight line keeps a point after 4 samples, at 0.803, and one that
        // has turned by more than 30 degrees after 3, at 0.602.
        if (n == 0 || (bTurn && t - fLast >= AtTurn) || t - fLast > WhenStraight) {
            chain.push_back({Math::Point(x), path.front().nObjectId, 0});
            fLast = t;
        }
    }
}

void ProjectPoints(const JawSurface& jaw, const Ball& region, Chain& chain)
{
    // The normals come from the places before projection, so no point depends on those already
    // placed.
    const Chain before = chain;
    for (size_t i = 0; i < chain.size(); ++i) {
        const PointD p = At(before, i);
        const VectorD normal =
            EstimateNormal(jaw, region, p, {At(before, i + 1) - p, At(before, i + before.size() - 1) - p});
        chain[i] = ProjectPoint(jaw, region, before[i], normal);
    }
    RemoveUnplacedPoints(chain);
}

void RemoveUnplacedPoints(Chain& chain)
{
    std::erase_if(chain, [](const GeometryObjectPoint& point) { return point.nFaceIndex == NoIndex; });
    if (chain.size() < 2)
        chain.clear();
}

void SmoothPoints(Chain& chain, int nPasses)
{
    SmoothInSpace(chain, std::vector<Shares>(chain.size(), {0.35, 0.3, 0.35}), nPasses);
}

void SmoothPointsAnchored(Chain& chain, std::span<const GeometryObjectPoint> anchors, int nPasses)
{
    // The shares are found once, before any point moves, so the same points stay anchored in all
    // passes. They are held back, not fixed.
    SmoothInSpace(chain, GetAnchoredShares(chain, anchors), nPasses);
}

void SmoothOnSurface(const JawSurface& jaw, Chain& chain, int nPasses)
{
    SmoothAlongSurface(jaw, chain, std::vector<Shares>(chain.size(), {0.4, 0.2, 0.4}), nPasses);
}

void SmoothOnSurfaceAnchored(const JawSurface& jaw, Chain& chain,
                             std::span<const GeometryObjectPoint> anchors, int nPasses)
{
    SmoothAlongSurface(jaw, chain, GetAnchoredShares(chain, anchors), nPasses);
}

// Follows the cut of an upright plane through the faces, and uses up the straight distance to the
// target as way along the surface. The point is written only on arrival; when the surface ends or
// no side leads on, it stays as it was and the result is false.
bool MovePointOnSurface(const JawSurface& jaw, GeometryObjectPoint& point, const PointD& target)
{
    uint32_t f = point.nFaceIndex;
    PointD from = point.ptPosition;
    double fLeft = from.Distance(target);
    if (f >= jaw.GetFaceCount() || !(fLeft > 0))
        return false;
    const PlaneD section = MakePlane(from, target, from - jaw.GetNormal(f));
    const VectorD ahead = Math::GetUnit(target - from);
    // The side at which the section leaves the first face ahead also tells at which it leaves all others.
    std::optional<bool> leavesDownwards;
    // The number of faces bounds the walk, which might otherwise circle on a closed surface for
    // ever.
    for (uint32_t nSteps = 0; nSteps < jaw.GetFaceCount() && f != NoIndex; ++nSteps) {
        const Triangle t = jaw.GetTriangle(f);
        std::optional<size_t> exit;
        PointD to;
        for (size_t i = 0; i < 3; ++i) {
            const PointD &a = t[i], &b = t[(i + 1) % 3];
            if (!AreSeparated(section, a, b) || (leavesDownwards && IsBelow(section, b) != *leavesDownwards))
                continue;
            const PointD x = GetCrossing(section, a, b);
            if (!exit || ahead.Dot(x - to) > 0) {
                exit = i;
                to = x;
            }
        }
        if (!exit)
            return false;
        // Two neighbours run along their shared side in opposite directions, so seen from the next
        // face the side just crossed goes the other way through the section and is not taken as
        // its exit.
        leavesDownwards = IsBelow(section, t[(*exit + 1) % 3]);
        if (from.Distance(to) > fLeft) {
            point.ptPosition = Math::Point(from + Math::GetUnit(to - from) * fLeft);
            point.nFaceIndex = f;
            return true;
        }
        // With 0.5 to go and the side 0.2 away, 0.3 is left for the next face.
        fLeft -= from.Distance(to);
        from = to;
        f = jaw.GetFaceNeighbours(f)[*exit];
    }
    return false;
}

bool FindFaceAgain(const JawSurface& jaw, GeometryObjectPoint& point)
{
    constexpr double OnFace = 0.001, Farthest = 1;
    const PointD p = point.ptPosition;
    // The range is tested first, since the number may be NoIndex. A point still on its face keeps
    // it even if another is as near.
    if (point.nFaceIndex >= jaw.GetFaceCount() ||
        !GetNearestPoint(jaw.GetTriangle(point.nFaceIndex), p).IsNear(p, OnFace))
        point.nFaceIndex = jaw.FindNearestFace(p, Farthest);
    return point.nFaceIndex != NoIndex;
}

} // namespace Kiru::Contours
