#pragma once

#include "kiru/surface/baremesh.h"

#include <limits>

namespace Kiru::Geometry
{

/// The boxes of a cell lie on top of each other, from the lower level to below the upper one.
struct BoxColumn {
    int32_t nLower = std::numeric_limits<int32_t>::max();
    int32_t nUpper = std::numeric_limits<int32_t>::min();

    bool IsSolid() const { return nLower < nUpper; }
    bool Contains(int32_t nLevel) const { return nLower <= nLevel && nLevel < nUpper; }
};

/// A solid of small boxes that stand on a grid.
class BoxColumns
{
public:
    BoxColumns(int32_t nRows, int32_t nColumns)
        : nRows(nRows), nColumns(nColumns), cells_(static_cast<size_t>(nRows) * nColumns)
    {
    }

    BoxColumn& operator[](size_t nCell) { return cells_[nCell]; }
    size_t GetCount() const { return cells_.size(); }
    /// Empty outside the grid.
    BoxColumn Get(int32_t c, int32_t r) const
    {
        return c >= 0 && c < nColumns && r >= 0 && r < nRows ? cells_[static_cast<size_t>(r) * nColumns + c]
                                                             : BoxColumn();
    }

    /// Takes away the boxes that touch others along an edge only, or that stick out as thin spikes. The
    /// surface of the others is closed.
    void DropLooseBoxes();
    /// Of these boxes, whose lowest level is 0. The coordinates count boxes.
    BareMesh MakeSurface() const;

    const int32_t nRows;
    const int32_t nColumns;

private:
    std::vector<BoxColumn> cells_;
};

/// Moves every vertex of a closed surface into the middle of its neighbours.
void Smooth(BareMesh& mesh, int nTimes);

} // namespace Kiru::Geometry
