#pragma once

#include <cstdint>
#include <vector>

namespace Kiru::Geometry
{

/// Depths on a regular grid, row by row. An empty cell holds the clear value; the limit is the other end of
/// what can be drawn.
struct ZBuffer {
    int32_t nRows = 0;
    int32_t nColumns = 0;
    std::vector<float> vDepths;
    float fClearValue = 0;
    float fLimitValue = 1;
};

} // namespace Kiru::Geometry
