#pragma once

#include <array>
#include <cmath>
#include <optional>

namespace Kiru::Geometry
{

/// Three equations, each with its right side last. Nothing when they don't settle all three unknowns.
inline std::optional<std::array<double, 3>> Solve(std::array<std::array<double, 4>, 3> rows)
{
    for (size_t i = 0; i < rows.size(); ++i) {
        if (!(std::abs(rows[i][i]) > 1e-6))
            return {};
        for (size_t k = 0; k < rows.size(); ++k) {
            const double f = k == i ? 0 : rows[k][i] / rows[i][i];
            for (size_t j = 0; j < rows[k].size(); ++j)
                rows[k][j] -= f * rows[i][j];
        }
    }
    return std::array{rows[0][3] / rows[0][0], rows[1][3] / rows[1][1], rows[2][3] / rows[2][2]};
}

} // namespace Kiru::Geometry
