#pragma once

#include "kiru/math/boundingbox.h"

#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Mesh
{

/// Finds those of many boxes that lie in some region. Neighbours share a larger box, eight by eight, and so
/// do these, up to one around all.
class BoxHierarchy
{
public:
    BoxHierarchy() = default;
    /// A box that isn't finite is never found.
    explicit BoxHierarchy(std::span<const Math::BoundingBox> boxes);

    /// Calls visit(number) for each box whose larger boxes are all wanted, in no particular order. Whether
    /// the box itself is wanted is for the visitor to ask.
    template <typename Wanted, typename Visitor>
    void Visit(const Wanted& isWanted, const Visitor& visit) const
    {
        if (!levels_.empty())
            VisitGroup(levels_.size() - 1, 0, isWanted, visit);
    }

    /// The smallest groups of neighbours, to look around them all at once.
    size_t GetGroupCount() const { return levels_.empty() ? 0 : levels_[0].size(); }
    const Math::BoundingBox& GetGroupBox(size_t nGroup) const { return levels_[0][nGroup]; }
    std::span<const uint32_t> GetGroup(size_t nGroup) const
    {
        const size_t nFirst = nGroup * GroupSize;
        return std::span(numbers_).subspan(nFirst, std::min(GroupSize, numbers_.size() - nFirst));
    }

private:
    static constexpr size_t GroupSize = 8;

    template <typename Wanted, typename Visitor>
    void VisitGroup(size_t nLevel, size_t nGroup, const Wanted& isWanted, const Visitor& visit) const
    {
        if (!isWanted(levels_[nLevel][nGroup]))
            return;
        const size_t nCount = nLevel == 0 ? numbers_.size() : levels_[nLevel - 1].size();
        const size_t nEnd = std::min(nCount, (nGroup + 1) * GroupSize);
        for (size_t i = nGroup * GroupSize; i < nEnd; ++i) {
            if (nLevel == 0)
                visit(numbers_[i]);
            else
                VisitGroup(nLevel - 1, i, isWanted, visit);
        }
    }

    /// Of the boxes, neighbours next to each other.
    std::vector<uint32_t> numbers_;
    /// The boxes around groups of these, then around groups of groups; the last level is a single one.
    std::vector<std::vector<Math::BoundingBox>> levels_;
};

} // namespace Kiru::Mesh
