#include "kiru/components/aligners/stagecolumn.h"

#include <algorithm>
#include <utility>

namespace Kiru::Components
{

namespace
{

bool PushCell(StageColumn& column, int nRow, int nDirection)
{
    const int nNext = nRow + nDirection;
    if (nNext == std::ssize(column))
        column.emplace_back();
    if (nNext == 0 || (column[nNext].fLoad > 0 && !PushCell(column, nNext, nDirection)))
        return false;
    column[nNext] = std::exchange(column[nRow], {});
    return true;
}

} // namespace

bool MoveCell(StageColumn& column, int nFrom, int nTo)
{
    const StageCell moved = std::exchange(column[nFrom], {});
    const int nDirection = nTo > nFrom ? 1 : -1;
    for (int nRow = nFrom; nRow != nTo;) {
        nRow += nDirection;
        if (column[nRow].fLoad > 0 && !PushCell(column, nRow, nDirection))
            return false;
    }
    column[nTo] = moved;
    return true;
}

bool SpreadCells(StageColumn& column, int nOldFirst, int nOldLast, int nFirst, int nLast)
{
    const auto begin = column.begin() + std::min(nOldFirst, nFirst);
    const auto end = column.begin() + std::max(nOldLast, nLast) + 1;
    const auto fCount = static_cast<float>(nLast - nFirst + 1);
    StageCell share;
    for (auto cell = begin; cell != end; ++cell) {
        share.fLoad += cell->fLoad / fCount;
        share.fMovement += cell->fMovement / fCount;
        share.fRotation += cell->fRotation / fCount;
    }
    if (share.fLoad <= 0.1f && nLast - nFirst > nOldLast - nOldFirst)
        return false;
    std::fill(begin, end, StageCell());
    std::fill(column.begin() + nFirst, column.begin() + nLast + 1, share);
    return true;
}

} // namespace Kiru::Components
