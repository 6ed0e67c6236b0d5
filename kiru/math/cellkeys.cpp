/*
 * Sorts by the lower thirty bits of nPlace, which are those GetPlaceOnCurve fills, in three
 * counting passes from the lowest ten bits up.
 */
#include "kiru/math/cellkeys.h"

#include <array>
#include <utility>

namespace Kiru::Math
{

void SortAlongCurve(std::vector<PlaceOnCurve>& items)
{
    constexpr int DigitBits = 10;
    constexpr uint32_t Digits = 1 << DigitBits;
    std::vector<PlaceOnCurve> spare(items.size());
    for (int nShift = 0; nShift < 3 * DigitBits; nShift += DigitBits) {
        const auto getDigit = [nShift](const PlaceOnCurve& item) {
            return item.nPlace >> nShift & (Digits - 1);
        };
        std::array<uint32_t, Digits> starts{};
        for (const PlaceOnCurve& item : items)
            ++starts[getDigit(item)];
        uint32_t nNext = 0;
        // Counts become first places: 2, 0, 3 turn into 0, 2, 2.
        for (uint32_t& nStart : starts)
            nStart = std::exchange(nNext, nNext + nStart);
        // Going forward keeps equal digits in the order of the pass before, which the sort relies
        // on.
        for (const PlaceOnCurve& item : items)
            spare[starts[getDigit(item)]++] = item;
        items.swap(spare);
    }
}

} // namespace Kiru::Math
