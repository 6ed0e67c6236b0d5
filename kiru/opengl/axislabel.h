#pragma once

#include "kiru/math/colour.h"

#include <string>

namespace Kiru::Components
{

/// How the views name and colour an axis of the volume.
struct AxisLabel {
    Geometry::Colour colour;
    std::wstring wsLongName;
    /// The long name with the short one in parentheses.
    std::wstring wsDisplayText;
    std::wstring wsShortName;
};

/// Translated on first use.
const AxisLabel& GetAxialAxis();    ///< Z, yellow
const AxisLabel& GetSagittalAxis(); ///< Y, red
const AxisLabel& GetCoronalAxis();  ///< X, blue

} // namespace Kiru::Components
