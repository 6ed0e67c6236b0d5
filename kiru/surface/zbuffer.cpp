/*
 * Rasterises triangles into a grid of depths, where each cell keeps the smallest or the largest
 * depth drawn over it. DrawTriangleScaled turns points into cells for DrawTriangle, which sorts
 * the corners by row, has TraceEdge note where both sides cross each row, and fills the cells
 * between. The two edge lists are scratch space shared by all calls, so one buffer can't take two
 * triangles at once. Create must have made the cells before anything shows up in them.
 */
#include "kiru/surface/zbuffer.h"

#include <algorithm>
#include <cstdlib>
#include <limits>
#include <new>

namespace Kiru::Geometry
{

namespace
{

struct Corner {
    int x;
    int y;
    float z;
};

/// Bresenham's line, towards greater y. Of several steps in one row the last stays.
void TraceEdge(std::vector<ZBuffer::Crossing>& rows, Corner at, const Corner& to)
{
    // From (0, 0) to (4, 2) there are 4 steps, and rows 0, 1 and 2 end up with x = 1, 3 and 4.
    // Rows outside the grid are walked but not stored, so x and z are right once the line enters
    // it.
    const int dx = std::abs(to.x - at.x), dy = to.y - at.y;
    const int sx = to.x > at.x ? 1 : -1;
    const int nSteps = std::max(dx, dy);
    const float dz = nSteps > 0 ? (to.z - at.z) / static_cast<float>(nSteps) : 0;
    int nError = nSteps / 2;
    for (int i = 0; i <= nSteps; ++i, at.z += dz) {
        if (at.y >= 0 && static_cast<size_t>(at.y) < rows.size())
            rows[at.y] = {at.x, at.z};
        nError -= std::min(dx, dy);
        const bool bAside = nError < 0;
        if (bAside)
            nError += nSteps;
        if (dx > dy || bAside)
            at.x += sx;
        if (dx <= dy || bAside)
            ++at.y;
    }
}

} // namespace

bool ZBuffer::Create(uint32_t nNewColumns, int32_t nNewRows, bool bWithMarks)
try {
    Release();
    constexpr uint64_t Most = std::numeric_limits<int32_t>::max() / sizeof(float);
    const uint64_t nCells = uint64_t{nNewColumns} * static_cast<uint32_t>(nNewRows);
    // A negative row count would pass as a huge unsigned one. The columns are checked by
    // themselves too, because with no rows the product is 0 whatever they are.
    if (nNewRows < 0 || nNewColumns > Most || nCells > Most)
        return false;
    vEdgeA.resize(nNewRows);
    vEdgeB.resize(nNewRows);
    vDepths.assign(nCells, fClearValue);
    vMarks.assign(bWithMarks ? nCells : 0, 0);
    // Set only after every allocation has succeeded, so the size never promises cells that aren't
    // there.
    nColumns = static_cast<int32_t>(nNewColumns);
    nRows = nNewRows;
    return true;
} catch (const std::bad_alloc&) {
    Release();
    return false;
}

void ZBuffer::Release()
{
    // Assigning a new buffer gives the memory back, which clear() wouldn't do. The range is
    // carried over, so it may be set before Create.
    ZBuffer empty;
    empty.SetRange(fClearValue, fLimitValue);
    *this = std::move(empty);
}

void ZBuffer::SetRange(float fClear, float fLimit)
{
    fClearValue = fClear;
    fLimitValue = fLimit;
    std::fill(vDepths.begin(), vDepths.end(), fClear);
    std::fill(vMarks.begin(), vMarks.end(), 0);
}

void ZBuffer::FlipRange()
{
    // With a clear value of 100 and a limit of 0, an empty cell goes from 100 to 0, which is the
    // new clear value. The marks stay as they are.
    const auto [fLow, fHigh] = std::minmax({fClearValue, fLimitValue});
    for (float& z : vDepths) {
        if (z > fHigh - 1)
            z = fLow;
        else if (z < fLow + 1)
            z = fHigh;
    }
    std::swap(fClearValue, fLimitValue);
}

void ZBuffer::DrawTriangle(int x0, int y0, float z0, int x1, int y1, float z1, int x2, int y2, float z2,
                           bool bSmallest)
{
    if (std::max({y0, y1, y2}) < 0 || std::max({x0, x1, x2}) < 0 || std::min({y0, y1, y2}) >= nRows ||
        std::min({x0, x1, x2}) >= nColumns)
        return;
    Corner first{x0, y0, z0}, middle{x1, y1, z1}, last{x2, y2, z2};
    if (middle.y < first.y)
        std::swap(first, middle);
    if (last.y < first.y)
        std::swap(first, last);
    if (last.y < middle.y)
        std::swap(middle, last);
    TraceEdge(vEdgeA, first, middle);
    TraceEdge(vEdgeA, middle, last);
    TraceEdge(vEdgeB, first, last);

    // Both sides have written every row visited here, so what earlier triangles left in other rows
    // isn't read.
    for (int y = std::max(first.y, 0); y <= std::min(last.y, nRows - 1); ++y) {
        Crossing left = vEdgeA[y], right = vEdgeB[y];
        if (right.x < left.x)
            std::swap(left, right);
        const float dz = right.x > left.x ? (right.z - left.z) / static_cast<float>(right.x - left.x) : 0;
        for (int x = std::max(left.x, 0); x <= std::min(right.x, nColumns - 1); ++x) {
            // Counted from the true left end, so a row that begins outside the grid still has the
            // right depth at column 0.
            const float z = left.z + dz * static_cast<float>(x - left.x);
            const size_t nCell = static_cast<size_t>(y) * nColumns + x;
            float& fDepth = vDepths[nCell];
            if (bSmallest ? z < fDepth && z < fClearValue && z > fLimitValue
                          : z > fDepth && z > fClearValue && z < fLimitValue) {
                fDepth = z;
                if (!vMarks.empty())
                    vMarks[nCell] = 1;
            }
        }
    }
}

void ZBuffer::DrawTriangleScaled(const Math::Point& p0, const Math::Point& p1, const Math::Point& p2,
                                 bool bSmallest, float fScale)
{
    // No grid is this large, and the walk along an edge has to end.
    constexpr float Farthest = 1e6f;
    // Negated so that NaN is refused as well. One bad corner drops the whole triangle.
    for (const Math::Point* p : {&p0, &p1, &p2})
        if (!(std::abs(p->x * fScale) < Farthest && std::abs(p->y * fScale) < Farthest))
            return;
    const auto cell = [fScale](float f) { return static_cast<int>(f * fScale); };
    DrawTriangle(cell(p0.x), cell(p0.y), p0.z, cell(p1.x), cell(p1.y), p1.z, cell(p2.x), cell(p2.y), p2.z,
                 bSmallest);
}

} // namespace Kiru::Geometry
