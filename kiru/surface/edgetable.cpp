/*
 * Sorts the sides of all faces by lower vertex, then higher vertex, then face, so that the sides
 * along one edge lie next to each other. The constructor does this in two stages: blocks of faces
 * scatter their sides into groups of vertices, then each group is sorted by itself, and so
 * parallel blocks write to separate ranges. A query goes to the lower vertex through begins_ and
 * searches its sides for the higher one.
 */
#include "kiru/surface/edgetable.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr size_t BlockSize = 32768;
/// So many vertices have their sides sorted in the nearest cache.
constexpr uint32_t GroupSize = 4096;

/// Calls visit(lower vertex, side) for each.
template <typename Visitor>
void VisitSides(std::span<const Face> faces, size_t begin, size_t end, const Visitor& visit)
{
    for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
        const auto& corners = faces[f].nVertices;
        for (uint32_t i = 0; i < 3; ++i) {
            const auto [low, high] = std::minmax(corners[i], corners[i == 2 ? 0 : i + 1]);
            // A face with corners 5, 5, 7 gives nothing for 5-5 but two sides for 5-7, so that
            // edge does not count as a border.
            if (low != high)
                visit(low, FaceSide(f, i, high));
        }
    }
}

/// The few sides of one vertex.
void Sort(FaceSide* first, FaceSide* last)
{
    // Insertion is cheap for a short run but grows with the square of its length. Face and corner
    // are part of the key, so no two sides are equal and both ways give the same order.
    if (last - first > 32) {
        std::sort(first, last);
        return;
    }
    for (FaceSide* next = first; next < last; ++next) {
        const FaceSide side = *next;
        FaceSide* place = next;
        for (; place > first && side < place[-1]; --place)
            *place = place[-1];
        *place = side;
    }
}

} // namespace

EdgeTable::EdgeTable(std::span<const Face> faces, uint32_t nVertices)
{
    // Where each block of faces has room for its sides, in each group of vertices.
    const size_t nGroups = nVertices / GroupSize + 1, nBlocks = faces.size() / BlockSize + 1;
    std::vector<uint32_t> rooms(nGroups * nBlocks);
    // The row of a block is found from its first face, so begin has to be a multiple of BlockSize.
    const auto getRooms = [&](size_t begin) { return std::span(rooms).subspan(begin / BlockSize * nGroups); };
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        VisitSides(faces, begin, end,
                   [own = getRooms(begin)](uint32_t low, FaceSide) { ++own[low / GroupSize]; });
    });
    std::vector<uint32_t> groups;
    uint32_t nSides = 0;
    // Turns the counts into starting places, group by group and within it block by block. If
    // blocks 0 and 1 have 5 and 3 sides in group 0, they start at 0 and 5, and group 1 begins at
    // 8.
    for (size_t group = 0; group < nGroups; ++group) {
        groups.push_back(nSides);
        for (size_t block = 0; block < nBlocks; ++block)
            nSides += std::exchange(rooms[block * nGroups + group], nSides);
    }
    groups.push_back(nSides);
    sides_.resize(nSides);
    // This has to meet the same sides in the same blocks as the count did. Each block then fills
    // just the room counted for it, and no two write to the same element.
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        VisitSides(faces, begin, end, [&, own = getRooms(begin)](uint32_t low, FaceSide side) {
            sides_[own[low / GroupSize]++] = side;
        });
    });

    begins_.resize(size_t(nVertices) + 1);
    begins_.back() = nSides;
    Utils::ForBlocks(nGroups, 1, [&](size_t group, size_t) {
        // A copy, because the sides go back into the same range of sides_ in their new order.
        const std::vector<FaceSide> sides(sides_.begin() + groups[group], sides_.begin() + groups[group + 1]);
        const auto nFirst = static_cast<uint32_t>(group * GroupSize);
        // With exactly 4096 vertices there is a second group, whose nCount is 0.
        const uint32_t nCount = std::min(GroupSize, nVertices - nFirst);
        std::vector<uint32_t> owners;
        owners.reserve(sides.size());
        // They are counted one place further on. While they are filled in, the beginning of a vertex moves on
        // to its end.
        std::array<uint32_t, GroupSize + 1> ends{groups[group]};
        for (const FaceSide side : sides) {
            const auto& corners = faces[side.GetFace()].nVertices;
            const uint32_t i = side.GetCorner();
            // A side holds only its higher vertex, so the lower one is read from the face again.
            owners.push_back(std::min(corners[i], corners[i == 2 ? 0 : i + 1]) - nFirst);
            ++ends[owners.back() + 1];
        }
        // If the group begins at 100 and its first two vertices have 2 and 3 sides, ends goes from
        // 100, 2, 3 to 100, 102, 105. After the filling below, the first two entries are 102 and
        // 105.
        for (uint32_t v = 0; v < nCount; ++v) {
            begins_[nFirst + v] = ends[v];
            ends[v + 1] += ends[v];
        }
        for (size_t i = 0; i < sides.size(); ++i)
            sides_[ends[owners[i]]++] = sides[i];
        for (uint32_t v = 0; v < nCount; ++v)
            Sort(sides_.data() + begins_[nFirst + v], sides_.data() + ends[v]);
    });
}

std::span<const FaceSide> EdgeTable::GetSides(uint32_t a, uint32_t b) const
{
    const auto [low, high] = std::minmax(a, b);
    // begins_ has one entry more than there are vertices, so this turns away any vertex past the
    // last before it is used as an index.
    if (high + size_t(1) >= begins_.size())
        return {};
    const std::span<const FaceSide> sides = GetSidesAt(low);
    // Face 0 and corner 0 make the smallest key for this higher vertex, so the search stops at the
    // first side of the edge.
    const auto first = std::lower_bound(sides.begin(), sides.end(), FaceSide(0, 0, high));
    const auto last = std::find_if(first, sides.end(),
                                   [high = high](FaceSide side) { return side.GetHigherVertex() != high; });
    return {first, last};
}

void GetFaceNeighbours(const EdgeTable& edges, std::span<const Face> faces, uint32_t nFace,
                       uint32_t& nAcross01, uint32_t& nAcross12, uint32_t& nAcross20)
{
    uint32_t* const across[] = {&nAcross01, &nAcross12, &nAcross20};
    for (int i = 0; i < 3; ++i) {
        if (nFace >= faces.size()) {
            *across[i] = 0;
            continue;
        }
        const auto& corners = faces[nFace].nVertices;
        // The sides come in ascending order of face and the last one stays. Where faces 3, 7 and 9
        // meet, face 7 gets 9 and face 9 gets 7.
        for (FaceSide side : edges.GetSides(corners[i], corners[(i + 1) % 3])) {
            if (side.GetFace() != nFace)
                *across[i] = side.GetFace();
        }
    }
}

} // namespace Kiru::Geometry
