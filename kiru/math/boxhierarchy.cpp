/*
 * Builds levels of ever larger boxes over a set of boxes, from the bottom up. The finite boxes are
 * first ordered along a space-filling curve by their middles, so that neighbours in numbers_ tend
 * to be neighbours in space and their common box stays small. Runs of GroupSize then share one
 * box, and runs of those boxes again, until a level holds a single one.
 */
#include "kiru/math/boxhierarchy.h"

#include <array>
#include <cmath>
#include <utility>

namespace Kiru::Math
{

namespace
{

struct Place {
    uint32_t nKey;
    uint32_t nBox;
};

bool IsFinite(const Point& p)
{
    return std::isfinite(p.x) && std::isfinite(p.y) && std::isfinite(p.z);
}

/// Ten bits of a number, with two free places after each.
uint32_t Spread(uint32_t n)
{
    // Bit i moves to bit 3i: 5, which is bits 0 and 2, becomes 1 + 64 = 65.
    n = (n | n << 16) & 0x030000FF;
    n = (n | n << 8) & 0x0300F00F;
    n = (n | n << 4) & 0x030C30C3;
    return (n | n << 2) & 0x09249249;
}

/// By the place on a curve through space that leaves no neighbourhood before it has filled it.
std::vector<uint32_t> SortAlongCurve(std::span<const BoundingBox> boxes)
{
    std::vector<Place> places;
    places.reserve(boxes.size());
    BoundingBox region;
    for (uint32_t i = 0; i < boxes.size(); ++i) {
        // A box that is not finite would spoil the region and the scale for the others, so its
        // number is left out of the result.
        if (!IsFinite(boxes[i].ptMin) || !IsFinite(boxes[i].ptMax))
            continue;
        if (places.empty())
            region = boxes[i];
        region.Extend(boxes[i]);
        places.push_back({0, i});
    }

    constexpr int DigitBits = 10;
    constexpr uint32_t Digits = 1 << DigitBits;
    const PointD size = PointD(region.ptMax) - PointD(region.ptMin);
    // The longest side maps to 0 to 1023 and the others keep their proportion; 1e-30 keeps a
    // region without size from dividing by zero.
    const double dScale = (Digits - 1) / std::max({size.x, size.y, size.z, 1e-30});
    std::array<std::array<uint32_t, Digits>, 3> starts{};
    for (Place& place : places) {
        const BoundingBox& box = boxes[place.nBox];
        const PointD middle = ((PointD(box.ptMin) + PointD(box.ptMax)) * 0.5 - PointD(region.ptMin)) * dScale;
        place.nKey = Spread(static_cast<uint32_t>(middle.x)) | Spread(static_cast<uint32_t>(middle.y)) << 1 |
                     Spread(static_cast<uint32_t>(middle.z)) << 2;
        // All three counts can be taken at once, since the passes move keys but do not change how
        // many share a digit.
        for (int digit = 0; digit < 3; ++digit)
            ++starts[digit][place.nKey >> DigitBits * digit & (Digits - 1)];
    }
    std::vector<Place> sorted(places.size());
    for (int digit = 0; digit < 3; ++digit) {
        uint32_t nNext = 0;
        for (uint32_t& start : starts[digit])
            start = std::exchange(nNext, nNext + start);
        for (const Place& place : places)
            sorted[starts[digit][place.nKey >> DigitBits * digit & (Digits - 1)]++] = place;
        places.swap(sorted);
    }

    std::vector<uint32_t> numbers(places.size());
    std::transform(places.begin(), places.end(), numbers.begin(),
                   [](const Place& place) { return place.nBox; });
    return numbers;
}

} // namespace

BoxHierarchy::BoxHierarchy(std::span<const BoundingBox> boxes) : numbers_(SortAlongCurve(boxes))
{
    const auto group = [this](size_t nCount, const auto& getBox) {
        std::vector<BoundingBox> groups((nCount + GroupSize - 1) / GroupSize);
        for (size_t i = 0; i < nCount; ++i) {
            if (i % GroupSize == 0)
                groups[i / GroupSize] = getBox(i);
            else
                groups[i / GroupSize].Extend(getBox(i));
        }
        levels_.push_back(std::move(groups));
    };
    if (numbers_.empty())
        return;
    group(numbers_.size(), [&](size_t i) -> const BoundingBox& { return boxes[numbers_[i]]; });
    while (levels_.back().size() > 1) {
        // The reference lasts as long as needed: group adds to levels_ after its last read. With a
        // GroupSize of 8, 100 boxes would give levels of 13, 2 and 1.
        const std::vector<BoundingBox>& below = levels_.back();
        group(below.size(), [&below](size_t i) -> const BoundingBox& { return below[i]; });
    }
}

} // namespace Kiru::Math
