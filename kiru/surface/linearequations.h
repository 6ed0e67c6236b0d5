#pragma once

#include <array>
#include <cmath>
#include <optional>

namespace Kiru::Geometry
{

/// As many equations as unknowns, each with its right side last. Nothing when they don't settle all of them.
template <size_t Unknowns, size_t Columns>
std::optional<std::array<double, Unknowns>> Solve(std::array<std::array<double, Columns>, Unknowns> rows)
{
    static_assert(Columns == Unknowns + 1);
    std::array<double, Unknowns> solution;
    for (size_t i = 0; i < Unknowns; ++i) {
        if (!(std::abs(rows[i][i]) > 1e-6))
            return {};
        for (size_t k = 0; k < Unknowns; ++k) {
            const double f = k == i ? 0 : rows[k][i] / rows[i][i];
            for (size_t j = 0; j < Columns; ++j)
                rows[k][j] -= f * rows[i][j];
        }
    }
    for (size_t i = 0; i < Unknowns; ++i)
        solution[i] = rows[i][Unknowns] / rows[i][i];
    return solution;
}

} // namespace Kiru::Geometry
