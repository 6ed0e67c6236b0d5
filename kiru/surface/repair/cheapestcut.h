#pragma once

#include "kiru/math/points.h"

#include <algorithm>
#include <cmath>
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

/// Between two faces, by their normals of length 1: from 1, where the surface goes straight on, down to 0 at
/// a sharp edge, where it costs the least to cut it.
inline float GetEvenness(const Math::Vector& normal, const Math::Vector& other)
{
    // In radians.
    constexpr float Sharp = 0.5f;
    const float fBend = std::acos(std::clamp(static_cast<float>(normal.Dot(other)), -1.0f, 1.0f)) / Sharp;
    return std::exp(-fBend * fBend);
}

/// Parts the nodes so that all costs together are the least. Returns for each whether it is on the right.
std::vector<uint8_t> FindCheapestCut(std::span<const CutNode> nodes, std::span<const CutLink> links);

} // namespace Kiru::Geometry
