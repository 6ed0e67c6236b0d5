#pragma once

#include "kiru/aligners/stageplan.h"

#include <vector>

/// What the gestures of the stage table do to the column of one tooth. Row 0 is the start, which has no step.
namespace Kiru::Components
{

struct StageCell {
    StageCell() = default;
    StageCell(const Aligners::StepSize& step, const Aligners::StepSize& limits);

    /// The larger part of the two limits that the step takes; 0 for a pause.
    float fLoad = 0;
    float fMovement = 0;
    float fRotation = 0;
};
using StageColumn = std::vector<StageCell>;

/// The steps in its way are pushed on, beyond the end if need be. False, with the column spoilt, when one
/// would be pushed into the start.
bool MoveCell(StageColumn& column, int nFrom, int nTo);

/// Rows that share their steps evenly while one end of them follows the mouse. What the block has taken in
/// stays in it when it shrinks again.
class StretchedBlock
{
public:
    /// The column ends with the tooth's last stage. The block is held by its end at the grip; held by its
    /// middle, it keeps its size.
    StretchedBlock(StageColumn column, int nFirst, int nLast, int nGrip, const Aligners::StepSize& limits);

    /// The end goes towards the row as long as each stage keeps more than a tenth of the limits.
    void StretchTo(int nRow);
    void SpreadSelection();

    const StageColumn& GetColumn() const { return column_; }
    int GetFirst() const { return nFirst_; }
    int GetLast() const { return nLast_; }
    /// The topmost row that it has ever had; 0 while it is as it was.
    int GetFirstChanged() const { return nFirstChanged_; }

private:
    bool KeepsAverageLoad(int nExtraCells, float fCandidateLoad) const;
    /// Of the block and of the row that has just left it, if any.
    void Spread(int nLeft);

    StageColumn column_;
    Aligners::StepSize limits_;
    int nFirst_;
    int nLast_;
    bool bHeldByEnd_;
    /// 1 when the last row moves and -1 when the first; 0 while a single cell may still go either way.
    int nDirection_;
    int nFirstChanged_ = 0;
};

} // namespace Kiru::Components
