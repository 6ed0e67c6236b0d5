#pragma once

#include "kiru/contours/toothpoints.h"

#include <bitset>

namespace Kiru::Studies
{

/// What was done to a case since its teeth were set up in a model of their own.
struct SetupChanges {
    bool IsEmpty() const { return !bWanted && jaws.none() && teeth.none(); }

    /// Marked anew, or no longer.
    Contours::ToothSet teeth;
    /// Lower and upper: cut, mended or given another base.
    std::bitset<2> jaws;
    /// Those of them that were cut in the set-up model, too. The others it can take over as they are.
    std::bitset<2> cutJaws;
    /// To take them over, what was cut in the set-up model has to be cut again, and nobody has agreed yet.
    bool bCutAgain = false;
    /// The user has agreed to it, or asked for it without any change.
    bool bWanted = false;
    /// Some teeth came cut out: without the whole jaw, or a contour or marks to cut them anew by, they would
    /// be lost.
    bool bNoWayBack = false;
};

} // namespace Kiru::Studies
