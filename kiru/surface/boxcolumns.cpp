/*
 * Trims a solid of box columns, turns its bare sides into triangles and evens these out.
 * ColumnFilter first marks the columns that want a change, in parallel and without touching them,
 * then shortens the marked ones in turn, marking their neighbours again, until a pass changes
 * nothing. MakeSurface takes the bare sides level by level from FindSurfaceBoxes and shares
 * vertices between them. DropLooseBoxes belongs before it, as boxes that touch along an edge only
 * would give this edge four faces. Smooth then moves the vertices and relies on the surface being
 * closed.
 */
#include "kiru/surface/boxcolumns.h"

#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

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
    explicit ColumnFilter(BoxColumns& columns) : columns_(columns), unsettled_(columns.GetCount()) {}

    void Run()
    {
        // Few columns need a change at all.
        Utils::ForBlocks(columns_.nRows, 16, [this](size_t begin, size_t end) {
            for (auto r = static_cast<int32_t>(begin); r < static_cast<int32_t>(end); ++r) {
                for (int32_t c = 0; c < columns_.nColumns; ++c) {
                    // A copy, so that the columns stay as they are while other blocks read them.
                    // Only the answer of Filter is kept here; RunPass makes the change.
                    BoxColumn column = columns_.Get(c, r);
                    unsettled_[static_cast<size_t>(r) * columns_.nColumns + c] =
                        column.IsSolid() && Filter(column, c, r);
                }
            }
        });
        // A change can unsettle columns that the pass has gone by already. Since columns only get
        // shorter, the passes come to an end.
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
                BoxColumn& column = columns_[nCell];
                while (column.IsSolid()) {
                    // Cleared before Filter, as Unsettle sets it again together with the
                    // neighbours' flags after a change.
                    unsettled_[nCell] = 0;
                    const BoxColumn before = column;
                    const bool bChanged = Filter(column, c, r);
                    if (column.nLower != before.nLower || column.nUpper != before.nUpper)
                        Unsettle(c, r);
                    // Emptied from levels 4 to 5, a column would still have 5 as its lower end,
                    // and a neighbour that ends at 5 would seem to touch it.
                    if (!column.IsSolid())
                        column = BoxColumn();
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
    bool Filter(BoxColumn& column, int32_t c, int32_t r) const
    {
        constexpr int FewestNeighbours = 3;
        // An end box has one neighbour in its own column, unless it is alone there. In a column
        // from 2 to 5 the box at 2 stays with two solid sides; with one, the count is 2 and the
        // column starts at 3.
        const int nOther = column.nUpper - column.nLower > 1 ? 1 : 0;
        if (CountSides(c, r, column.nLower) + nOther < FewestNeighbours) {
            ++column.nLower;
            return true;
        }
        if (CountSides(c, r, column.nUpper - 1) + nOther < FewestNeighbours) {
            --column.nUpper;
            return true;
        }
        const BoxColumn before = column;
        for (const Offset& diagonal : Diagonals)
            CutDiagonalContact(column, c, r, diagonal);
        const bool bCut = column.nLower != before.nLower || column.nUpper != before.nUpper;
        if (!column.IsSolid())
            return bCut;
        // Where one column ends at the level at which another starts, they meet in an edge or a
        // corner at most: a column from 0 to 3 beside one from 3 to 5 is cut to end at 2.
        const auto touches = [&](int32_t BoxColumn::*end, int32_t nLevel) {
            const auto meets = [&](const Offset& side) {
                return columns_.Get(c + side.c, r + side.r).*end == nLevel;
            };
            return std::any_of(std::begin(Sides), std::end(Sides), meets) ||
                   std::any_of(std::begin(Diagonals), std::end(Diagonals), meets);
        };
        if (touches(&BoxColumn::nLower, column.nUpper)) {
            --column.nUpper;
            return true;
        }
        if (touches(&BoxColumn::nUpper, column.nLower)) {
            ++column.nLower;
            return true;
        }
        return bCut;
    }

    /// Two columns whose cells meet at a corner need a third beside them at every common level.
    void CutDiagonalContact(BoxColumn& column, int32_t c, int32_t r, const Offset& diagonal) const
    {
        const BoxColumn other = columns_.Get(c + diagonal.c, r + diagonal.r);
        const BoxColumn sides[] = {columns_.Get(c + diagonal.c, r), columns_.Get(c, r + diagonal.r)};
        const int32_t nEnd = std::min(column.nUpper, other.nUpper);
        int32_t nLevel = std::max(column.nLower, other.nLower);
        // Each step jumps to the end of a side column that fills the level. Where neither does,
        // the two columns touch along an edge only. Just the first such level is handled, as
        // RunPass calls Filter again after a change.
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
        // The shorter part goes, with the level itself: from 0 to 10 with the contact at 3, 4
        // boxes against 7 leave 4 to 10; at 7, 8 against 3 leave 0 to 7.
        if (nLevel + 1 - column.nLower <= column.nUpper - nLevel)
            column.nLower = nLevel + 1;
        else
            column.nUpper = nLevel;
    }

    BoxColumns& columns_;
    // Bytes, because the packed bits of std::vector<bool> would make blocks of rows write to the
    // same memory at once.
    std::vector<uint8_t> unsettled_;
};

/// The sides of a box, as corners (column, row, level) from its lowest one: clockwise seen from outside.
enum BoxSide { Bottom, Column, NextColumn, Row, NextRow, Top, BoxSides };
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
    int32_t c;
    int32_t r;
    uint32_t nSides;
};

/// Of each level.
std::vector<std::vector<SurfaceBox>> FindSurfaceBoxes(const BoxColumns& columns)
{
    std::vector<std::vector<SurfaceBox>> levels;
    for (int32_t r = 0; r < columns.nRows; ++r) {
        for (int32_t c = 0; c < columns.nColumns; ++c) {
            const BoxColumn column = columns.Get(c, r);
            if (!column.IsSolid())
                continue;
            // In the order of BoxSide from Column on, which the shift by Column + i relies on.
            const BoxColumn sides[] = {columns.Get(c - 1, r), columns.Get(c + 1, r), columns.Get(c, r - 1),
                                       columns.Get(c, r + 1)};
            // The levels filled on all four sides, without the column's own ends. With a column
            // from 0 to 10 and sides from 2 to 8, the loop below visits 0 and 1, then jumps from 2
            // to 8 and goes on to 9.
            BoxColumn hidden{column.nLower + 1, column.nUpper - 1};
            for (const BoxColumn& side : sides)
                hidden = {std::max(hidden.nLower, side.nLower), std::min(hidden.nUpper, side.nUpper)};
            if (levels.size() < static_cast<size_t>(column.nUpper))
                levels.resize(column.nUpper);
            for (int32_t k = column.nLower; k < column.nUpper; ++k) {
                if (hidden.Contains(k))
                    k = hidden.nUpper;
                uint32_t nSides = (k == column.nLower) << Bottom | (k + 1 == column.nUpper) << Top;
                for (int i = 0; i < 4; ++i)
                    nSides |= !sides[i].Contains(k) << (Column + i);
                if (nSides != 0)
                    levels[k].push_back({c, r, nSides});
            }
        }
    }
    return levels;
}

} // namespace

void BoxColumns::DropLooseBoxes()
{
    ColumnFilter(*this).Run();
}

BareMesh BoxColumns::MakeSurface() const
{
    BareMesh mesh;
    const size_t nStride = static_cast<size_t>(nColumns) + 1;
    // The last vertex over each corner of the grid, for even and for odd heights. One from two levels ago is
    // known by its number.
    std::vector<uint32_t> corners[2];
    // This number is beyond the count of points, so getVertex takes it as unset.
    corners[0].assign(nStride * (nRows + 1), std::numeric_limits<uint32_t>::max());
    corners[1] = corners[0];
    size_t nFirstOfHeight[2] = {0, 0};
    const auto getVertex = [&](int32_t c, int32_t r, int32_t nHeight) {
        uint32_t& nVertex = corners[nHeight % 2][r * nStride + c];
        if (nVertex < nFirstOfHeight[nHeight % 2] || nVertex >= mesh.points.size()) {
            nVertex = static_cast<uint32_t>(mesh.points.size());
            mesh.points.emplace_back(static_cast<float>(c), static_cast<float>(r),
                                     static_cast<float>(nHeight));
        }
        return nVertex;
    };
    int32_t nLevel = 0;
    for (const std::vector<SurfaceBox>& boxes : FindSurfaceBoxes(*this)) {
        // Height nLevel + 1 takes over the slots of height nLevel - 1, whose numbers are all below
        // the present count and so read as unset. At level 5 height 6 replaces height 4, while
        // height 5 keeps its vertices from level 4.
        nFirstOfHeight[(nLevel + 1) % 2] = mesh.points.size();
        for (const auto& [c, r, nSides] : boxes) {
            for (int side = 0; side < BoxSides; ++side) {
                if (!(nSides >> side & 1))
                    continue;
                for (const auto& [p, q, s] : BoxFaces[side])
                    mesh.faces.push_back({getVertex(c + p[0], r + p[1], nLevel + p[2]),
                                          getVertex(c + q[0], r + q[1], nLevel + q[2]),
                                          getVertex(c + s[0], r + s[1], nLevel + s[2])});
            }
        }
        ++nLevel;
    }
    return mesh;
}

void Smooth(BareMesh& mesh, int nTimes)
{
    std::vector<Math::Point> sums(mesh.points.size());
    // Each vertex needs a face, or its count stays 0 and divides the sum; MakeSurface makes
    // vertices for faces only.
    std::vector<float> counts(mesh.points.size());
    // The surface is closed, so each neighbour follows the vertex in one face.
    for (const auto& face : mesh.faces)
        for (const uint32_t v : face)
            ++counts[v];
    while (nTimes-- > 0) {
        std::ranges::fill(sums, Math::Point());
        for (const auto& [a, b, c] : mesh.faces) {
            sums[a] += mesh.points[b];
            sums[b] += mesh.points[c];
            sums[c] += mesh.points[a];
        }
        // Positions change only once all sums are taken, so the result doesn't depend on the order
        // of the vertices.
        for (size_t v = 0; v < sums.size(); ++v)
            mesh.points[v] = sums[v] / counts[v];
    }
}

} // namespace Kiru::Geometry
