#pragma once

#include <vector>

/// What the gestures of the stage table do to the column of one tooth. Row 0 is the start, which has no step.
namespace Kiru::Components
{

struct StageCell {
    /// The larger part of the two limits that the step takes; 0 for a pause.
    float fLoad = 0;
    float fMovement = 0;
    float fRotation = 0;
};
using StageColumn = std::vector<StageCell>;

/// The steps in its way are pushed on, beyond the end if need be. False, with the column spoilt, when one
/// would be pushed into the start.
bool MoveCell(StageColumn& column, int nFrom, int nTo);
/// The steps of the old block and those that the new one covers are shared evenly among its rows. False, and
/// no change, when a block that grows would leave each a tenth of the limits or less.
bool SpreadCells(StageColumn& column, int nOldFirst, int nOldLast, int nFirst, int nLast);

} // namespace Kiru::Components
