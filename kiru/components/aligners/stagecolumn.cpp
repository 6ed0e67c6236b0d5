/*
 * Does the arithmetic of the gestures on one tooth's column, where the index is the stage and row
 * 0 the start. MoveCell takes a step to another row and pushes others ahead of it. StretchedBlock
 * spreads the sum of its steps evenly over a block whose end follows the mouse. Loads follow from
 * the steps and the limits.
 */
#include "kiru/components/aligners/stagecolumn.h"

#include <algorithm>
#include <utility>

namespace Kiru::Components
{

namespace
{

// Clears the next row first, by recursion, up to the nearest empty cell. Downwards the column
// grows if need be; upwards it fails at row 0, before anything has moved.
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

StageCell::StageCell(const Aligners::StepSize& step, const Aligners::StepSize& limits)
    : fLoad(Aligners::GetLoad(step, limits)), fMovement(static_cast<float>(step.fMove)),
      fRotation(static_cast<float>(step.fTurn))
{
}

// The step overtakes none: taken from 2 to 4 with 3 and 4 loaded, it sends those to 5 and 6. On
// failure the column lacks the moved step and must be discarded.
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

// Of a block from 3 to 7, rows 3 and 4 pull the top and 7 the bottom; 5 and 6 hold neither.
StretchedBlock::StretchedBlock(StageColumn column, int nFirst, int nLast, int nGrip,
                               const Aligners::StepSize& limits)
    : column_(std::move(column)), limits_(limits), nFirst_(nFirst), nLast_(nLast),
      bHeldByEnd_(nGrip <= nFirst + 1 || nGrip == nLast), nDirection_(nFirst == nLast  ? 0
                                                                      : nGrip == nLast ? 1
                                                                                       : -1)
{
}

// Four loads of 0.12 pass as they are, but over a fifth cell they average 0.096 and fail.
bool StretchedBlock::KeepsAverageLoad(int nExtraCells, float fCandidateLoad) const
{
    float fSum = fCandidateLoad;
    for (int nRow = nFirst_; nRow <= nLast_; ++nRow)
        fSum += column_[nRow].fLoad;
    return fSum / static_cast<float>(nLast_ - nFirst_ + 1 + nExtraCells + (fCandidateLoad > 0)) > 0.1f;
}

// The row nLeft, just given up, is emptied into the block, so the sums are kept: four movements of
// 0.2 become three of 0.267.
void StretchedBlock::Spread(int nLeft)
{
    float fMovement = 0, fRotation = 0;
    const int nTop = std::min(nFirst_, nLeft);
    for (int nRow = nTop; nRow <= std::max(nLast_, nLeft); ++nRow) {
        const StageCell cell = std::exchange(column_[nRow], {});
        fMovement += cell.fMovement;
        fRotation += cell.fRotation;
    }
    const auto fCount = static_cast<float>(nLast_ - nFirst_ + 1);
    std::fill(column_.begin() + nFirst_, column_.begin() + nLast_ + 1,
              StageCell({fMovement / fCount, fRotation / fCount}, limits_));
    nFirstChanged_ = nFirstChanged_ == 0 ? nTop : std::min(nFirstChanged_, nTop);
}

void StretchedBlock::SpreadSelection()
{
    Spread(nFirst_);
}

void StretchedBlock::StretchTo(int nRow)
{
    if (!bHeldByEnd_)
        return;
    SpreadSelection();
    // A single cell takes its direction from the first row it is pulled to.
    if (nDirection_ == 0)
        nDirection_ = (nRow > nLast_) - (nRow < nFirst_);
    // A reference, so the loops move the block's own end.
    int& nEnd = nDirection_ < 0 ? nFirst_ : nLast_;
    while ((nRow - nEnd) * nDirection_ > 0) {
        // A pause of the tooth is taken on the strength of the block as it is; a new stage has to be paid
        // for.
        const bool bNewStage = nEnd + nDirection_ == std::ssize(column_);
        if (!KeepsAverageLoad(bNewStage ? 1 : 0, 0))
            return;
        if (bNewStage)
            column_.emplace_back();
        nEnd += nDirection_;
        SpreadSelection();
    }
    // The end moves in before Spread gets its old row. One cell at least remains.
    while ((nRow - nEnd) * nDirection_ < 0 && nFirst_ < nLast_ && KeepsAverageLoad(-1, column_[nEnd].fLoad))
        Spread(std::exchange(nEnd, nEnd - nDirection_));
}

} // namespace Kiru::Components
