#pragma once

#include "kiru/math/edgekey.h"

#include <unordered_map>
#include <vector>

namespace Kiru::Geometry
{

/// Numbers the edges that cross a plane as they are met, so that the faces at an edge share its point.
class EdgeCrossings
{
public:
    struct Edge {
        uint32_t nLow;
        uint32_t nHigh;
    };

    uint32_t GetNumber(uint32_t a, uint32_t b)
    {
        const auto [entry, bNew] =
            numbers_.try_emplace(Math::GetEdgeKey(a, b), static_cast<uint32_t>(edges_.size()));
        if (bNew)
            edges_.push_back({std::min(a, b), std::max(a, b)});
        return entry->second;
    }
    /// By their numbers.
    const std::vector<Edge>& GetEdges() const { return edges_; }

private:
    std::unordered_map<uint64_t, uint32_t> numbers_;
    std::vector<Edge> edges_;
};

} // namespace Kiru::Geometry
