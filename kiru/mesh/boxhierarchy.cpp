/*
 * Builds a tree of bounding boxes over a list of boxes, from the bottom up. The boxes are first
 * ordered by the place of their centres on a curve through a grid of cells. Each run of eight in
 * that order then shares a larger box, and so do these, until one is left. Grouping looks only at
 * places in the list, so how tight the larger boxes are depends on the order alone.
 */
#include "kiru/mesh/boxhierarchy.h"

#include "kiru/math/cellkeys.h"
#include "kiru/utils/parallel.h"

#include <cmath>
#include <utility>

namespace Kiru::Mesh
{

namespace
{

using Math::BoundingBox;

constexpr size_t BlockSize = 16384;
constexpr int CellsAcross = 1024;

/// Neighbours stay together.
std::vector<uint32_t> SortBoxes(std::span<const BoundingBox> boxes)
{
    const auto isFinite = [](const BoundingBox& box) { return IsFinite(box.ptMin) && IsFinite(box.ptMax); };
    const BoundingBox nothing({INFINITY, INFINITY, INFINITY}, {-INFINITY, -INFINITY, -INFINITY}, 0);
    std::vector<BoundingBox> regions((boxes.size() + BlockSize - 1) / BlockSize, nothing);
    Utils::ForBlocks(boxes.size(), BlockSize, [&](size_t begin, size_t end) {
        for (const BoundingBox& box : boxes.subspan(begin, end - begin)) {
            // One corner that isn't finite would spoil the region, and with it the cells of all
            // boxes.
            if (isFinite(box))
                regions[begin / BlockSize].Extend(box);
        }
    });
    BoundingBox region = nothing;
    for (const BoundingBox& part : regions)
        region.Extend(part);

    const Math::PointD origin(region.ptMin), size = Math::PointD(region.ptMax) - origin;
    // The longest side spans the cells 0 to 1023, the others no more. The 1e-30 avoids a division
    // by zero when the region is a single point.
    const double dScale = (CellsAcross - 1) / std::max({size.x, size.y, size.z, 1e-30});
    constexpr uint32_t Nowhere = 0xFFFFFFFF;
    std::vector<Math::PlaceOnCurve> places(boxes.size());
    Utils::ForBlocks(places.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            const BoundingBox& box = boxes[i];
            const Math::PointD cell =
                ((Math::PointD(box.ptMin) + Math::PointD(box.ptMax)) * 0.5 - origin) * dScale;
            // The mark stays on boxes that aren't finite, as their cell can't be cast to an
            // integer.
            places[i] = {Nowhere, static_cast<uint32_t>(i)};
            if (isFinite(box))
                places[i].nPlace =
                    Math::GetPlaceOnCurve(static_cast<uint32_t>(cell.x), static_cast<uint32_t>(cell.y),
                                          static_cast<uint32_t>(cell.z));
        }
    });
    std::erase_if(places, [](const Math::PlaceOnCurve& place) { return place.nPlace == Nowhere; });
    Math::SortAlongCurve(places);

    std::vector<uint32_t> numbers(places.size());
    std::transform(places.begin(), places.end(), numbers.begin(),
                   [](const Math::PlaceOnCurve& place) { return place.nItem; });
    return numbers;
}

} // namespace

BoxHierarchy::BoxHierarchy(std::span<const BoundingBox> boxes) : numbers_(SortBoxes(boxes))
{
    const auto group = [this](size_t nCount, const auto& getBox) {
        std::vector<BoundingBox> groups((nCount + GroupSize - 1) / GroupSize);
        Utils::ForBlocks(groups.size(), BlockSize / GroupSize, [&](size_t begin, size_t end) {
            for (size_t g = begin; g < end; ++g) {
                groups[g] = getBox(g * GroupSize);
                for (size_t i = g * GroupSize + 1; i < std::min(nCount, (g + 1) * GroupSize); ++i)
                    groups[g].Extend(getBox(i));
            }
        });
        levels_.push_back(std::move(groups));
    };
    if (numbers_.empty())
        return;
    group(numbers_.size(), [&](size_t i) -> const BoundingBox& { return boxes[numbers_[i]]; });
    // 100 boxes give 13 groups, then 2, then 1. A single box still gets a group, so there is a
    // last level to start from.
    while (levels_.back().size() > 1) {
        // The push_back in group may move the levels, so the reference is taken anew each round.
        const std::vector<BoundingBox>& below = levels_.back();
        group(below.size(), [&below](size_t i) -> const BoundingBox& { return below[i]; });
    }
}

} // namespace Kiru::Mesh
