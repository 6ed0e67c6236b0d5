#pragma once

#include "kiru/contours/toothpoints.h"

namespace Kiru::Studies
{

/// What was done to a case since its teeth were set up in a model of their own.
struct SetupChanges {
    bool IsEmpty() const { return !bJaws && teeth.none(); }

    /// Marked anew, or no longer.
    Contours::ToothSet teeth;
    /// A jaw was cut, mended or given another base.
    bool bJaws = false;
    /// To take them over, what was cut in the set-up model has to be cut again, and nobody has agreed yet.
    bool bCutAgain = false;
};

} // namespace Kiru::Studies
