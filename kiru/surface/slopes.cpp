/*
 * Floods the surface from its highest vertex down: each edge joins the sets of its two ends,
 * unless that would unite two tops that have to stay apart. Ranks count from the highest vertex,
 * so the smaller rank of two sets is the higher peak.
 */
#include "kiru/surface/slopes.h"

#include "kiru/surface/edgetable.h"

#include <algorithm>
#include <functional>
#include <numeric>
#include <utility>

namespace Kiru::Geometry
{

Slopes::Slopes(std::span<const float> heights, std::span<const Top> tops, const EdgeTable& edges)
    : order_(heights.size()), ranks_(heights.size()), sets_(heights.size())
{
    // In millimetres. The border of a scan is ragged.
    constexpr float Ragged = 3;
    std::iota(order_.begin(), order_.end(), 0);
    std::ranges::sort(order_, std::greater(), [&](uint32_t v) { return std::pair(heights[v], v); });
    for (uint32_t nRank = 0; nRank < order_.size(); ++nRank) {
        ranks_[order_[nRank]] = nRank;
        tops_.push_back(tops[order_[nRank]]);
    }
    // Each vertex joins the highest of its neighbours first.
    std::vector<std::pair<uint32_t, uint32_t>> ways;
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        ways.emplace_back(std::max(ranks_[a], ranks_[b]), std::min(ranks_[a], ranks_[b]));
    });
    std::ranges::sort(ways);
    for (const auto& [nFoot, nHead] : ways) {
        const auto [nHigher, nLower] = std::minmax({sets_.Find(nFoot), sets_.Find(nHead)});
        const Top higher = tops_[nHigher], lower = tops_[nLower];
        // How far the lower peak stands above the place where both meet. Two ends of the scan with
        // peaks at 10 and 8 become one if they meet at 6, a rise of 2, but not at 4.
        const float fRise = heights[order_[nLower]] - heights[order_[nFoot]];
        if (higher == lower ? higher == Top::EndOfScan && fRise > Ragged
                            : higher != Top::None && lower != Top::None)
            continue;
        sets_.Join(nHigher, nLower);
        tops_[nHigher] = std::max(higher, lower);
    }
}

} // namespace Kiru::Geometry
