#pragma once

#include <algorithm>
#include <ranges>

namespace Kiru::Math
{

/// The median, of two the greater; 0 where there is none. Changes their order.
template <std::ranges::random_access_range Values>
std::ranges::range_value_t<Values> TakeMiddle(Values&& values)
{
    const auto middle = std::ranges::begin(values) + std::ranges::ssize(values) / 2;
    std::ranges::nth_element(values, middle);
    return middle == std::ranges::end(values) ? std::ranges::range_value_t<Values>{} : *middle;
}

} // namespace Kiru::Math
