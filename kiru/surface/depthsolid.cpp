#include "kiru/surface/depthsolid.h"

#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <limits>
#include <numeric>

namespace Kiru::Geometry
{

namespace
{

/// The boxes of a cell lie on top of each other, from the lower level to below the upper one.
struct Column {
    int32_t nLower = std::numeric_limits<int32_t>::max();
    int32_t nUpper = std::numeric_limits<int32_t>::min();

    bool IsSolid() const { return nLower < nUpper; }
    bool Contains(int32_t nLevel) const { return nLower <= nLevel && nLevel < nUpper; }
};

class Columns
{
public:
    Columns(int32_t nRows, int32_t nColumns)
        : nRows(nRows), nColumns(nColumns), cells_(static_cast<size_t>(nRows) * nColumns)
    {
    }

    Column& operator[](size_t nCell) { return cells_[nCell]; }
    size_t GetCount() const { return cells_.size(); }
    /// Empty outside the grid.
    Column Get(int32_t c, int32_t r) const
    {
        return IsInside(c, r) ? cells_[static_cast<size_t>(r) * nColumns + c] : Column();
    }
    bool IsInside(int32_t c, int32_t r) const { return c >= 0 && c < nColumns && r >= 0 && r < nRows; }

    const int32_t nRows;
    const int32_t nColumns;

private:
    std::vector<Column> cells_;
};

struct Offset {
    int32_t c;
    int32_t r;
};
constexpr Offset Sides[] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}};
constexpr Offset Diagonals[] = {{-1, -1}, {1, -1}, {1, 1}, {-1, 1}};

/// Takes away the boxes that touch others along an edge only, or that stick out as thin spikes.
class ColumnFilter
{
public:
    explicit ColumnFilter(Columns& columns) : columns_(columns), unsettled_(columns.GetCount(), 1) {}

    void Run()
    {
        while (const int nChanges = RunPass())
            Utils::Log("Repeating filters [%d]", nChanges);
    }

private:
    int RunPass()
    {
        int nChanges = 0;
        size_t nCell = 0;
        for (int32_t r = 0; r < columns_.nRows; ++r) {
            for (int32_t c = 0; c < columns_.nColumns; ++c, ++nCell) {
                // What a column needs depends on its neighbours alone.
                if (!unsettled_[nCell])
                    continue;
                Column& column = columns_[nCell];
                while (column.IsSolid()) {
                    unsettled_[nCell] = 0;
                    const Column before = column;
                    const bool bChanged = Filter(column, c, r);
                    if (column.nLower != before.nLower || column.nUpper != before.nUpper)
                        Unsettle(c, r);
                    if (!column.IsSolid())
                        column = Column();
                    if (!bChanged)
                        break;
                    ++nChanges;
                }
            }
        }
        return nChanges;
    }

    void Unsettle(int32_t c, int32_t r)
    {
        for (int32_t y = std::max(r - 1, 0); y <= std::min(r + 1, columns_.nRows - 1); ++y)
            for (int32_t x = std::max(c - 1, 0); x <= std::min(c + 1, columns_.nColumns - 1); ++x)
                unsettled_[static_cast<size_t>(y) * columns_.nColumns + x] = 1;
    }

    int CountSides(int32_t c, int32_t r, int32_t nLevel) const
    {
        return static_cast<int>(std::count_if(std::begin(Sides), std::end(Sides), [&](const Offset& side) {
            return columns_.Get(c + side.c, r + side.r).Contains(nLevel);
        }));
    }

    /// Takes away what has to go first; false when nothing has to.
    bool Filter(Column& column, int32_t c, int32_t r) const
    {
        constexpr int FewestNeighbours = 3;
        const int nOther = column.nUpper - column.nLower > 1 ? 1 : 0;
        if (CountSides(c, r, column.nLower) + nOther < FewestNeighbours) {
            ++column.nLower;
            return true;
        }
        if (CountSides(c, r, column.nUpper - 1) + nOther < FewestNeighbours) {
            --column.nUpper;
            return true;
        }
        const Column before = column;
        for (const Offset& diagonal : Diagonals)
            CutDiagonalContact(column, c, r, diagonal);
        const bool bCut = column.nLower != before.nLower || column.nUpper != before.nUpper;
        if (!column.IsSolid())
            return bCut;
        const auto touches = [&](int32_t Column::*end, int32_t nLevel) {
            const auto meets = [&](const Offset& side) {
                return columns_.Get(c + side.c, r + side.r).*end == nLevel;
            };
            return std::any_of(std::begin(Sides), std::end(Sides), meets) ||
                   std::any_of(std::begin(Diagonals), std::end(Diagonals), meets);
        };
        if (touches(&Column::nLower, column.nUpper)) {
            --column.nUpper;
            return true;
        }
        if (touches(&Column::nUpper, column.nLower)) {
            ++column.nLower;
            return true;
        }
        return bCut;
    }

    /// Two columns whose cells meet at a corner need a third beside them at every common level.
    void CutDiagonalContact(Column& column, int32_t c, int32_t r, const Offset& diagonal) const
    {
        const Column other = columns_.Get(c + diagonal.c, r + diagonal.r);
        const Column sides[] = {columns_.Get(c + diagonal.c, r), columns_.Get(c, r + diagonal.r)};
        const int32_t nEnd = std::min(column.nUpper, other.nUpper);
        int32_t nLevel = std::max(column.nLower, other.nLower);
        while (nLevel < nEnd) {
            if (sides[0].Contains(nLevel))
                nLevel = sides[0].nUpper;
            else if (sides[1].Contains(nLevel))
                nLevel = sides[1].nUpper;
            else
                break;
        }
        if (nLevel >= nEnd)
            return;
        if (nLevel + 1 - column.nLower <= column.nUpper - nLevel)
            column.nLower = nLevel + 1;
        else
            column.nUpper = nLevel;
    }

    Columns& columns_;
    std::vector<uint8_t> unsettled_;
};

/// The sides of a box, as corners (column, row, level) from its lowest one: clockwise seen from outside.
enum BoxSide { BoxBottom, BoxColumn, BoxNextColumn, BoxRow, BoxNextRow, BoxTop, BoxSides };
constexpr uint8_t BoxFaces[BoxSides][2][3][3] = {
    {{{0, 0, 0}, {1, 0, 0}, {0, 1, 0}}, {{1, 0, 0}, {1, 1, 0}, {0, 1, 0}}},
    {{{0, 1, 1}, {0, 0, 1}, {0, 0, 0}}, {{0, 1, 1}, {0, 0, 0}, {0, 1, 0}}},
    {{{1, 0, 1}, {1, 1, 1}, {1, 0, 0}}, {{1, 1, 1}, {1, 1, 0}, {1, 0, 0}}},
    {{{0, 0, 1}, {1, 0, 1}, {0, 0, 0}}, {{1, 0, 1}, {1, 0, 0}, {0, 0, 0}}},
    {{{1, 1, 1}, {0, 1, 1}, {0, 1, 0}}, {{1, 1, 1}, {0, 1, 0}, {1, 1, 0}}},
    {{{1, 0, 1}, {0, 0, 1}, {0, 1, 1}}, {{1, 0, 1}, {0, 1, 1}, {1, 1, 1}}},
};

/// A box at the surface, and which of its sides are bare.
struct SurfaceBox {
    uint32_t nCell;
    uint32_t nSides;
};

/// The boxes at the surface of each level, one level after the other.
struct SurfaceBoxes {
    std::vector<SurfaceBox> boxes;
    /// Where the boxes of a level begin, and one more.
    std::vector<size_t> levels;
    size_t nFaces = 0;
};

template <typename Visit>
void ForEachSurfaceBox(Columns& columns, Visit visit)
{
    uint32_t nCell = 0;
    for (int32_t r = 0; r < columns.nRows; ++r) {
        for (int32_t c = 0; c < columns.nColumns; ++c, ++nCell) {
            const Column column = columns[nCell];
            if (!column.IsSolid())
                continue;
            const Column sides[] = {columns.Get(c - 1, r), columns.Get(c + 1, r), columns.Get(c, r - 1),
                                    columns.Get(c, r + 1)};
            Column hidden{column.nLower + 1, column.nUpper - 1};
            for (const Column& side : sides)
                hidden = {std::max(hidden.nLower, side.nLower), std::min(hidden.nUpper, side.nUpper)};
            for (int32_t k = column.nLower; k < column.nUpper; ++k) {
                if (hidden.Contains(k))
                    k = hidden.nUpper;
                uint32_t nSides = (k == column.nLower) << BoxBottom | (k + 1 == column.nUpper) << BoxTop;
                for (int i = 0; i < 4; ++i)
                    nSides |= !sides[i].Contains(k) << (BoxColumn + i);
                if (nSides != 0)
                    visit(k, SurfaceBox{nCell, nSides});
            }
        }
    }
}

SurfaceBoxes FindSurfaceBoxes(Columns& columns)
{
    SurfaceBoxes result;
    std::vector<size_t> counts;
    ForEachSurfaceBox(columns, [&](int32_t k, const SurfaceBox& box) {
        if (counts.size() <= static_cast<size_t>(k))
            counts.resize(k + 1);
        ++counts[k];
        result.nFaces += 2 * static_cast<size_t>(std::popcount(box.nSides));
    });
    result.levels.assign(counts.size() + 1, 0);
    std::partial_sum(counts.begin(), counts.end(), result.levels.begin() + 1);
    result.boxes.resize(result.levels.back());
    std::vector<size_t> next(result.levels.begin(), result.levels.end());
    ForEachSurfaceBox(columns, [&](int32_t k, const SurfaceBox& box) { result.boxes[next[k]++] = box; });
    return result;
}

/// The surface of the boxes, level by level.
BareMesh MakeBoxSurface(Columns& columns, const Math::Vector& spacing, float fBase)
{
    const SurfaceBoxes surface = FindSurfaceBoxes(columns);
    BareMesh mesh;
    mesh.faces.reserve(surface.nFaces);
    mesh.points.reserve(surface.nFaces / 2 + surface.nFaces / 100);

    // The vertices at the corners of the grid, for even and for odd levels. An entry from two levels ago is
    // known by its number.
    const size_t nStride = columns.nColumns + 1;
    std::vector<uint32_t> corners[2];
    for (auto& plane : corners)
        plane.assign(nStride * (columns.nRows + 1), std::numeric_limits<uint32_t>::max());
    size_t nFirstOfLevel[2] = {0, 0};

    for (size_t k = 0; k + 1 < surface.levels.size(); ++k) {
        nFirstOfLevel[(k + 1) % 2] = mesh.points.size();
        for (size_t i = surface.levels[k]; i < surface.levels[k + 1]; ++i) {
            const SurfaceBox& box = surface.boxes[i];
            const size_t c = box.nCell % columns.nColumns;
            const size_t r = box.nCell / columns.nColumns;
            for (int side = 0; side < BoxSides; ++side) {
                if (!(box.nSides >> side & 1))
                    continue;
                for (const auto& triangle : BoxFaces[side]) {
                    auto& face = mesh.faces.emplace_back();
                    for (int corner = 0; corner < 3; ++corner) {
                        const size_t x = c + triangle[corner][0];
                        const size_t y = r + triangle[corner][1];
                        const size_t z = k + triangle[corner][2];
                        uint32_t& nVertex = corners[z % 2][y * nStride + x];
                        if (nVertex < nFirstOfLevel[z % 2] || nVertex >= mesh.points.size()) {
                            nVertex = static_cast<uint32_t>(mesh.points.size());
                            mesh.points.push_back(Math::Point(static_cast<float>(x) * spacing.x,
                                                              static_cast<float>(y) * spacing.y,
                                                              static_cast<float>(z) * spacing.z + fBase));
                        }
                        face[corner] = nVertex;
                    }
                }
            }
        }
    }
    return mesh;
}

/// Moves every vertex into the middle of its neighbours.
void Smooth(BareMesh& mesh, int nTimes)
{
    // The surface is closed, so each neighbour follows the vertex in one face.
    const size_t nVertices = mesh.points.size();
    std::vector<uint32_t> starts(nVertices + 1);
    for (const auto& face : mesh.faces)
        for (const uint32_t v : face)
            ++starts[v];
    std::partial_sum(starts.begin(), starts.end(), starts.begin());
    std::vector<uint32_t> neighbours(starts.back());
    for (const auto& face : mesh.faces)
        for (int i = 0; i < 3; ++i)
            neighbours[--starts[face[i]]] = face[(i + 1) % 3];

    std::vector<Math::Point>& positions = mesh.points;
    std::vector<Math::Point> moved(nVertices);
    constexpr size_t BlockSize = 50'000;
    while (nTimes-- > 0) {
        Utils::ForBlocks(nVertices, BlockSize, [&](size_t begin, size_t end) {
            for (size_t v = begin; v < end; ++v) {
                Math::Point sum;
                for (uint32_t i = starts[v]; i < starts[v + 1]; ++i)
                    sum += positions[neighbours[i]];
                moved[v] = sum / static_cast<float>(starts[v + 1] - starts[v]);
            }
        });
        positions.swap(moved);
    }
}

} // namespace

BareMesh MakeDepthSolid(const ZBuffer& top, const ZBuffer& bottom, const Math::Vector& spacing)
{
    constexpr float Thinnest = 0.1f;
    // Depths this near to an end of the range count as that end.
    constexpr double EndWidth = 1.0;
    const auto isThin = [&](size_t i) { return std::abs(bottom.vDepths[i] - top.vDepths[i]) < Thinnest; };
    const auto hasBottom = [&](size_t i) { return bottom.vDepths[i] >= bottom.fClearValue + EndWidth; };
    const auto hasTop = [&](size_t i) { return top.vDepths[i] <= top.fClearValue - EndWidth; };

    Columns columns(top.nRows, top.nColumns);
    float fBase = top.fClearValue;
    for (size_t i = 0; i < columns.GetCount(); ++i) {
        if (isThin(i))
            continue;
        if (hasBottom(i) && bottom.vDepths[i] < bottom.fLimitValue - EndWidth)
            fBase = std::min(fBase, bottom.vDepths[i]);
        if (hasTop(i) && top.vDepths[i] > top.fLimitValue + EndWidth)
            fBase = std::min(fBase, top.vDepths[i]);
    }
    for (size_t i = 0; i < columns.GetCount(); ++i) {
        if (isThin(i) || !hasBottom(i) || !hasTop(i))
            continue;
        // A depth on the border of two levels belongs to both.
        constexpr double Margin = 0.0001;
        columns[i].nLower = static_cast<int32_t>((bottom.vDepths[i] - fBase - Margin) / spacing.z);
        columns[i].nUpper = static_cast<int32_t>((top.vDepths[i] - fBase + Margin) / spacing.z);
        if (!columns[i].IsSolid())
            columns[i] = Column();
    }
    ColumnFilter(columns).Run();

    BareMesh mesh = MakeBoxSurface(columns, spacing, fBase);
    Smooth(mesh, 10);
    return mesh;
}

} // namespace Kiru::Geometry
