#include "kiru/contours/solids/sockets.h"

#include "kiru/contours/workmesh.h"
#include "kiru/mesh/shaping/capborderloop.h"
#include "kiru/mesh/shaping/smoothvertexchain.h"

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
        centre += PointD(mesh.GetVertexPosition(loop[i])) / static_cast<double>(loop.size());
    }
    Mesh::CapBorderLoop(mesh, edges, Mesh::Point(centre));
    Mesh::SmoothVertexChain(mesh, loop, 5, 0.5f);
}

/// Two teeth that follow each other in the arch.
class Gap
{
public:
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
        const size_t nIn = getSteps(after[0], before[0]) < getSteps(after[0], after[1]) ? 0 : 1,
                     nOut = 1 - nIn;
        const size_t nFirst = getSteps(after[nIn], before[nIn]),
                     nSecond = getSteps(before[nOut], after[nOut]);
        if (nFirst + getSteps(before[nIn], before[nOut]) + nSecond >= n)
            return {};
        std::optional<std::pair<size_t, size_t>> bridge;
        float fShortest = FLT_MAX;
        for (size_t i = nFirst / 3; i <= 2 * nFirst / 3; ++i) {
            for (size_t j = nSecond / 3; j <= 2 * nSecond / 3; ++j) {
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
    const int nPieces = std::clamp(static_cast<int>(from.Distance(to) / 0.1f), 2, 20);
    Loop line;
    for (int k = 1; k < nPieces; ++k)
        line.push_back(
            mesh.AddVertex(to + (from - to) * (static_cast<float>(k) / static_cast<float>(nPieces))));
    Loop part = GetArc(loop, nFrom, nTo);
    part.insert(part.end(), line.begin(), line.end());
    loop = GetArc(loop, nTo, nFrom);
    loop.insert(loop.end(), line.rbegin(), line.rend());
    return part;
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
            loops.push_back(std::move(part));
            break;
        }
    }
    for (const Loop& loop : loops)
        CloseSocket(mesh, loop);
}

} // namespace Kiru::Contours
