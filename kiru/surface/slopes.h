#pragma once

#include "kiru/utils/disjointsets.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class EdgeTable;

/// What a surface leads up to.
enum class Top : uint8_t {
    /// A bump of gum belongs to the first of the others that the surface around it leads to.
    None,
    /// A tooth, an implant or the ridge where teeth are missing.
    Jaw,
    EndOfScan,
};

/// Parts a surface where it is lowest between its tops, as valleys part mountains.
class Slopes
{
public:
    Slopes(std::span<const float> heights, std::span<const Top> tops, const EdgeTable& edges);

    /// The highest vertex of the slope on which this one lies.
    uint32_t FindHighest(uint32_t v) { return order_[sets_.Find(ranks_[v])]; }
    Top FindTop(uint32_t v) { return tops_[sets_.Find(ranks_[v])]; }

private:
    /// From the highest vertex down. A set of ranks goes by its top.
    std::vector<uint32_t> order_, ranks_;
    std::vector<Top> tops_;
    Utils::DisjointSets sets_;
};

} // namespace Kiru::Geometry
