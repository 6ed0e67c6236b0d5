#pragma once

#include "kiru/math/points.h"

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
    /// 1 where a triangle has written; empty unless it was asked for.
    std::vector<uint8_t> vMarks{};

    /// All cells are empty. False, and no cells, when there is no memory for them.
    bool Create(uint32_t nNewColumns, int32_t nNewRows, bool bWithMarks);
    void Release();
    /// Empties all cells.
    void SetRange(float fClear, float fLimit);
    /// The two ends change places, and with them the cells within 1 of an end: what kept the smallest depths
    /// keeps the largest from now on.
    void FlipRange();

    /// The corners are in cells. A cell keeps the smallest or the largest depth between the two ends.
    void DrawTriangle(int x0, int y0, float z0, int x1, int y1, float z1, int x2, int y2, float z2,
                      bool bSmallest);
    /// With so many cells to a unit of x and y.
    void DrawTriangleScaled(const Math::Point& p0, const Math::Point& p1, const Math::Point& p2,
                            bool bSmallest, float fScale);

    /// Where the two sides of the triangle that is being drawn cross each row.
    struct Crossing {
        int32_t x = 0;
        float z = 0;
    };
    std::vector<Crossing> vEdgeA{};
    std::vector<Crossing> vEdgeB{};
};

} // namespace Kiru::Geometry
