#pragma once

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Two neighbours, and what it costs to part them.
struct CutLink {
    uint32_t nFirst;
    uint32_t nSecond;
    float fCost;
};
/// What it costs to give a node to either side.
struct CutNode {
    float fToLeft = 0;
    float fToRight = 0;
};

/// Parts the nodes so that all costs together are the least. Returns for each whether it is on the right.
std::vector<uint8_t> FindCheapestCut(std::span<const CutNode> nodes, std::span<const CutLink> links);

} // namespace Kiru::Geometry
