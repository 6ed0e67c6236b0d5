/*
 * Finds the cheapest way between two vertices with Dijkstra's algorithm, where a step costs its
 * length times the weight of the vertex it leads to. A vertex gets its weight and permission when
 * a search first meets it, so the limits have to be set before: first the region, which clears the
 * others, then the plane and the crown. Marks on the paths found between points outlast the
 * searches and make later ones dearer there.
 */
#include "kiru/contours/tracing/pathsearch.h"

#include "kiru/utils/log.h"

#include <queue>

#include <algorithm>
#include <functional>
#include <utility>

namespace Kiru::Contours
{

namespace
{

/// Where a path has gone already, the next one would enclose nothing.
constexpr float TroddenWeight = 2;

} // namespace

GeometryObjectHelperData::GeometryObjectHelperData(const JawSurface& jaw)
    : jaw_(jaw), places_(jaw.GetVertexCount()), trodden_(jaw.GetVertexCount())
{
}

void GeometryObjectHelperData::ClearShortestPathVertexDat(const Ball& region)
{
    region_ = region;
    side_.reset();
    pCrown_ = nullptr;
}

GeometryObjectHelperData::ShortestPathVertexData& GeometryObjectHelperData::Meet(uint32_t nVertex)
{
    // A place left by an earlier search shows itself by holding another vertex.
    uint32_t& nPlace = places_[nVertex];
    if (nPlace < aVertexData.size() && aVertexData[nPlace].nVertex == nVertex)
        return aVertexData[nPlace];
    nPlace = static_cast<uint32_t>(aVertexData.size());
    const PointD p = jaw_.GetPosition(nVertex);
    // The start is queued without this test, while an end that fails it cannot be reached unless
    // it is the start.
    const bool bAllowed = region_.Contains(p) && !(side_ && IsBelow(*side_, p));
    aVertexData.push_back({nVertex, bAllowed,
                           jaw_.GetWeight(nVertex) +
                               (pCrown_ ? static_cast<float>(pCrown_->GetExtraWeight(p)) : 0) +
                               (trodden_[nVertex] ? TroddenWeight : 0)});
    return aVertexData.back();
}

bool GeometryObjectHelperData::FindPath(std::vector<uint32_t>& path, uint32_t nStart, uint32_t nEnd)
{
    aVertexData.clear();
    using Entry = std::pair<float, uint32_t>;
    std::priority_queue<Entry, std::vector<Entry>, std::greater<>> open;
    open.emplace(0.0f, nStart);
    while (!open.empty() && open.top().second != nEnd) {
        const auto [fDistance, v] = open.top();
        open.pop();
        // A vertex is queued again whenever a cheaper way to it turns up; its first entry to come
        // out is the cheapest, and later ones are skipped.
        if (std::exchange(Meet(v).bSettled, true))
            continue;
        const PointD p = jaw_.GetPosition(v);
        for (uint32_t f : jaw_.GetFacesAt(v)) {
            for (uint32_t w : jaw_.GetCorners(f)) {
                ShortestPathVertexData& next = Meet(w);
                if (next.bSettled || !next.bAllowed)
                    continue;
                // Half a millimetre costs 0.005 to a vertex of weight 0.01, but 1.5 to one of
                // weight 1 that a path has used before.
                const auto fNew =
                    static_cast<float>(fDistance + p.Distance(jaw_.GetPosition(w)) * next.fWeight);
                if (fNew < next.fDistance) {
                    next.fDistance = fNew;
                    next.nPrevious = v;
                    open.emplace(fNew, w);
                }
            }
        }
    }
    if (open.empty())
        return false;
    // The way is read from the end back, so just the new part is turned round; what the path held
    // before stays in front.
    const auto nKnown = std::ssize(path);
    for (uint32_t v = nEnd; v != nStart; v = Meet(v).nPrevious)
        path.push_back(v);
    std::reverse(path.begin() + nKnown, path.end());
    return true;
}

bool GeometryObjectHelperData::FindPathOnAllModel(std::vector<uint32_t>& path, uint32_t nStart, uint32_t nEnd)
{
    Utils::Log("ToothContour::FindPathOnAllModel starts");
    // This drops the plane and the crown too, and they stay dropped for later searches until they
    // are set again.
    ClearShortestPathVertexDat({{}, FLT_MAX});
    return FindPath(path, nStart, nEnd);
}

void GeometryObjectHelperData::FindPathBetweenPoints(Chain& chain, const Math::GeometryObjectPoint& a,
                                                     const Math::GeometryObjectPoint& b)
{
    const uint32_t nStart = jaw_.GetNearestCorner(a.nFaceIndex, a.ptPosition);
    const uint32_t nEnd = jaw_.GetNearestCorner(b.nFaceIndex, b.ptPosition);
    std::vector<uint32_t> path;
    if (!FindPath(path, nStart, nEnd))
        FindPathOnAllModel(path, nStart, nEnd);
    for (uint32_t v : path) {
        // Face 0 is written wherever the vertex lies; ProjectPoints later finds the face by place.
        chain.push_back({Math::Point(jaw_.GetPosition(v)), a.nObjectId, 0});
        trodden_[v] = true;
    }
}

} // namespace Kiru::Contours
