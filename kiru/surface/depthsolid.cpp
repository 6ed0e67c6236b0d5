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
    explicit ColumnFilter(Columns& columns) : columns_(columns), unsettled_(columns.GetCount()) {}

    void Run()
    {
        // Few columns need a change at all.
        Utils::ForBlocks(columns_.nRows, 16, [this](size_t begin, size_t end) {
            for (auto r = static_cast<int32_t>(begin); r < static_cast<int32_t>(end); ++r) {
                for (int32_t c = 0; c < columns_.nColumns; ++c) {
                    Column column = columns_.Get(c, r);
                    unsettled_[static_cast<size_t>(r) * columns_.nColumns + c] =
                        column.IsSolid() && Filter(column, c, r);
                }
            }
        });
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
};

/// Calls visit(level, box) for the boxes of some rows.
template <typename Visit>
void ForEachSurfaceBox(const Columns& columns, int32_t nRow, int32_t nRowEnd, Visit visit)
{
    auto nCell = static_cast<uint32_t>(nRow) * static_cast<uint32_t>(columns.nColumns);
    for (int32_t r = nRow; r < nRowEnd; ++r) {
        for (int32_t c = 0; c < columns.nColumns; ++c, ++nCell) {
            const Column column = columns.Get(c, r);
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

SurfaceBoxes FindSurfaceBoxes(const Columns& columns)
{
    constexpr int32_t RowsPerBlock = 32;
    const auto visitRows = [&columns](size_t begin, size_t end, auto visit) {
        ForEachSurfaceBox(columns, static_cast<int32_t>(begin), static_cast<int32_t>(end), visit);
    };
    const auto nRows = static_cast<size_t>(columns.nRows);
    // For each block of rows how many boxes each level has, and then where they begin.
    std::vector<std::vector<size_t>> places(nRows / RowsPerBlock + 1);
    Utils::ForBlocks(nRows, RowsPerBlock, [&](size_t begin, size_t end) {
        std::vector<size_t>& counts = places[begin / RowsPerBlock];
        visitRows(begin, end, [&](int32_t k, const SurfaceBox&) {
            if (counts.size() <= static_cast<size_t>(k))
                counts.resize(k + 1);
            ++counts[k];
        });
    });
    SurfaceBoxes result;
    const size_t nLevels = std::ranges::max(places, {}, &std::vector<size_t>::size).size();
    size_t nBoxes = 0;
    for (size_t k = 0; k < nLevels; ++k) {
        result.levels.push_back(nBoxes);
        for (std::vector<size_t>& counts : places) {
            if (k < counts.size())
                nBoxes += std::exchange(counts[k], nBoxes);
        }
    }
    result.levels.push_back(nBoxes);
    result.boxes.resize(nBoxes);
    Utils::ForBlocks(nRows, RowsPerBlock, [&](size_t begin, size_t end) {
        std::vector<size_t>& next = places[begin / RowsPerBlock];
        visitRows(begin, end, [&](int32_t k, const SurfaceBox& box) { result.boxes[next[k]++] = box; });
    });
    return result;
}

/// The surface of some levels that lie on each other. Where they touch the levels below, the vertices are
/// those of the slab there.
class Slab
{
public:
    Slab(const Columns& columns, const SurfaceBoxes& surface, size_t nLevel, size_t nLevelEnd)
        : columns_(columns), surface_(surface), nLevel_(nLevel), nLevelEnd_(nLevelEnd)
    {
    }

    void Make(const Math::Vector& spacing, float fBase)
    {
        size_t nFaces = 0;
        for (size_t i = surface_.levels[nLevel_]; i < surface_.levels[nLevelEnd_]; ++i)
            nFaces += 2 * static_cast<size_t>(std::popcount(surface_.boxes[i].nSides));
        faces.reserve(nFaces);
        points.reserve(nFaces / 2 + nFaces / 50);
        for (auto& plane : corners_)
            plane.assign(GetStride() * (columns_.nRows + 1), Unseen);
        if (nLevel_ > 0) {
            VisitCorners(nLevel_ - 1, [&](size_t nCorner, const uint8_t* pOffsets, size_t) {
                if (pOffsets[2] == 1)
                    corners_[nLevel_ % 2][nCorner] = Below | static_cast<uint32_t>(nCorner);
            });
        }
        // An entry from two levels ago is known by its number.
        size_t nFirstOfLevel[2] = {0, 0};
        for (size_t k = nLevel_; k < nLevelEnd_; ++k) {
            nFirstOfLevel[(k + 1) % 2] = points.size();
            VisitCorners(k, [&](size_t nCorner, const uint8_t* pOffsets, size_t nOfFace) {
                const size_t z = k + pOffsets[2];
                uint32_t& nVertex = corners_[z % 2][nCorner];
                const bool bKnown = nVertex >= Below
                                        ? nVertex != Unseen && z == nLevel_
                                        : nVertex >= nFirstOfLevel[z % 2] && nVertex < points.size();
                if (!bKnown) {
                    nVertex = static_cast<uint32_t>(points.size());
                    points.push_back(Math::Point(static_cast<float>(nCorner % GetStride()) * spacing.x,
                                                 static_cast<float>(nCorner / GetStride()) * spacing.y,
                                                 static_cast<float>(z) * spacing.z + fBase));
                }
                if (nOfFace == 0)
                    faces.emplace_back();
                faces.back()[nOfFace] = nVertex;
            });
        }
    }

    /// With the vertices of all slabs in one list, in which those of this one and of the one below begin
    /// here.
    uint32_t GetNumber(uint32_t nVertex, uint32_t nFirst, const Slab* pBelow, uint32_t nFirstBelow) const
    {
        return nVertex < Below ? nFirst + nVertex
                               : nFirstBelow + pBelow->corners_[nLevel_ % 2][nVertex - Below];
    }

    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> faces;

private:
    static constexpr uint32_t Unseen = std::numeric_limits<uint32_t>::max();
    /// A vertex of the slab below, by its place on the grid.
    static constexpr uint32_t Below = 1u << 31;

    size_t GetStride() const { return columns_.nColumns + 1; }

    /// Calls visit(place on the grid, offsets from the box, corner of the face).
    template <typename Visit>
    void VisitCorners(size_t nLevel, Visit visit) const
    {
        for (size_t i = surface_.levels[nLevel]; i < surface_.levels[nLevel + 1]; ++i) {
            const SurfaceBox& box = surface_.boxes[i];
            const size_t c = box.nCell % columns_.nColumns;
            const size_t r = box.nCell / columns_.nColumns;
            for (int side = 0; side < BoxSides; ++side) {
                if (!(box.nSides >> side & 1))
                    continue;
                for (const auto& triangle : BoxFaces[side]) {
                    for (size_t corner = 0; corner < 3; ++corner) {
                        const uint8_t* pOffsets = triangle[corner];
                        visit((r + pOffsets[1]) * GetStride() + c + pOffsets[0], pOffsets, corner);
                    }
                }
            }
        }
    }

    const Columns& columns_;
    const SurfaceBoxes& surface_;
    const size_t nLevel_, nLevelEnd_;
    /// The vertices at the corners of the grid, for even and for odd levels.
    std::vector<uint32_t> corners_[2];
};

/// In slabs that lie on each other. A slab's vertices have faces in it and in the next one.
struct BoxSurface {
    BareMesh mesh;
    /// Where the vertices and the faces of each slab begin, and one more.
    std::vector<size_t> firstPoints{0}, firstFaces{0};
};

/// Level by level.
BoxSurface MakeBoxSurface(const Columns& columns, const Math::Vector& spacing, float fBase)
{
    constexpr size_t MostSlabs = 8;
    const SurfaceBoxes surface = FindSurfaceBoxes(columns);
    const size_t nLevels = surface.levels.size() - 1;
    std::vector<Slab> slabs;
    for (size_t k = 0; k < nLevels;) {
        const size_t nEnough = surface.boxes.size() * (slabs.size() + 1) / MostSlabs;
        const size_t nFirst = k++;
        while (k < nLevels && surface.levels[k] < nEnough)
            ++k;
        slabs.emplace_back(columns, surface, nFirst, k);
    }
    Utils::ForBlocks(slabs.size(), 1, [&](size_t i, size_t) { slabs[i].Make(spacing, fBase); });

    BoxSurface result;
    auto& [mesh, firstPoints, firstFaces] = result;
    for (const Slab& slab : slabs) {
        firstPoints.push_back(firstPoints.back() + slab.points.size());
        firstFaces.push_back(firstFaces.back() + slab.faces.size());
    }
    mesh.points.resize(firstPoints.back());
    mesh.faces.resize(firstFaces.back());
    Utils::ForBlocks(slabs.size(), 1, [&](size_t i, size_t) {
        const Slab& slab = slabs[i];
        const size_t nBelow = i > 0 ? i - 1 : 0;
        std::ranges::copy(slab.points, mesh.points.begin() + static_cast<ptrdiff_t>(firstPoints[i]));
        for (size_t f = 0; f < slab.faces.size(); ++f) {
            for (size_t corner = 0; corner < 3; ++corner)
                mesh.faces[firstFaces[i] + f][corner] =
                    slab.GetNumber(slab.faces[f][corner], static_cast<uint32_t>(firstPoints[i]),
                                   &slabs[nBelow], static_cast<uint32_t>(firstPoints[nBelow]));
        }
    });
    return result;
}

/// Moves every vertex into the middle of its neighbours.
void Smooth(BoxSurface& surface, int nTimes)
{
    BareMesh& mesh = surface.mesh;
    // The surface is closed, so each neighbour follows the vertex in one face.
    const size_t nVertices = mesh.points.size();
    std::vector<uint32_t> starts(nVertices + 1);
    // Calls visit(vertex, the next one) for each corner, on many threads, but for a vertex on one.
    const auto visitCorners = [&](const auto& visit) {
        const size_t nSlabs = surface.firstPoints.size() - 1;
        Utils::ForBlocks(nSlabs, 1, [&](size_t slab, size_t) {
            const size_t nFirst = surface.firstPoints[slab], nEnd = surface.firstPoints[slab + 1];
            for (size_t f = surface.firstFaces[slab]; f < surface.firstFaces[std::min(slab + 2, nSlabs)];
                 ++f) {
                const auto& [a, b, c] = mesh.faces[f];
                for (const auto& [v, next] : {std::pair(a, b), {b, c}, {c, a}}) {
                    if (nFirst <= v && v < nEnd)
                        visit(v, next);
                }
            }
        });
    };
    visitCorners([&](uint32_t v, uint32_t) { ++starts[v]; });
    std::partial_sum(starts.begin(), starts.end(), starts.begin());
    std::vector<uint32_t> neighbours(starts.back());
    visitCorners([&](uint32_t v, uint32_t next) { neighbours[--starts[v]] = next; });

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
    constexpr size_t BlockSize = 100'000;
    std::vector<float> bases(columns.GetCount() / BlockSize + 1, top.fClearValue);
    Utils::ForBlocks(columns.GetCount(), BlockSize, [&](size_t begin, size_t end) {
        float& fLowest = bases[begin / BlockSize];
        for (size_t i = begin; i < end; ++i) {
            if (isThin(i))
                continue;
            if (hasBottom(i) && bottom.vDepths[i] < bottom.fLimitValue - EndWidth)
                fLowest = std::min(fLowest, bottom.vDepths[i]);
            if (hasTop(i) && top.vDepths[i] > top.fLimitValue + EndWidth)
                fLowest = std::min(fLowest, top.vDepths[i]);
        }
    });
    const float fBase = std::ranges::min(bases);
    Utils::ForBlocks(columns.GetCount(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            if (isThin(i) || !hasBottom(i) || !hasTop(i))
                continue;
            // A depth on the border of two levels belongs to both.
            constexpr double Margin = 0.0001;
            columns[i].nLower = static_cast<int32_t>((bottom.vDepths[i] - fBase - Margin) / spacing.z);
            columns[i].nUpper = static_cast<int32_t>((top.vDepths[i] - fBase + Margin) / spacing.z);
            if (!columns[i].IsSolid())
                columns[i] = Column();
        }
    });
    ColumnFilter(columns).Run();

    BoxSurface surface = MakeBoxSurface(columns, spacing, fBase);
    Smooth(surface, 10);
    return std::move(surface.mesh);
}

} // namespace Kiru::Geometry
