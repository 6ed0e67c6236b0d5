#pragma once

#include <cstdint>
#include <unordered_map>
#include <vector>

namespace Kiru::Mesh::Boolean
{

/// The parts at the crossings, joined over pierced edges into groups. Within a group the depths of the parts
/// are known against each other.
class PartGroups
{
public:
    struct Place {
        /// The part that the depth is measured against.
        uint32_t nGroup;
        int nDepth;
    };

    /// The number of a part, given by the vertex that stands for it.
    uint32_t Add(uint32_t nVertex)
    {
        const auto [number, bNew] = numbers_.try_emplace(nVertex, static_cast<uint32_t>(vertices_.size()));
        if (bNew) {
            vertices_.push_back(nVertex);
            links_.push_back({number->second, 0});
        }
        return number->second;
    }
    Place Find(uint32_t nPart)
    {
        int depth = 0;
        while (links_[nPart].nGroup != nPart) {
            Place& link = links_[nPart];
            const Place& next = links_[link.nGroup];
            link = {next.nGroup, link.nDepth + next.nDepth};
            depth += link.nDepth;
            nPart = link.nGroup;
        }
        return {nPart, depth};
    }
    void Unite(uint32_t nOuter, uint32_t nInner, int nDifference)
    {
        const Place outer = Find(nOuter), inner = Find(nInner);
        if (outer.nGroup != inner.nGroup)
            links_[inner.nGroup] = {outer.nGroup, outer.nDepth + nDifference - inner.nDepth};
    }
    /// One vertex of each part.
    const std::vector<uint32_t>& GetVertices() const { return vertices_; }

private:
    std::unordered_map<uint32_t, uint32_t> numbers_;
    std::vector<uint32_t> vertices_;
    std::vector<Place> links_;
};

} // namespace Kiru::Mesh::Boolean
