#pragma once

#include "kiru/wafer/wafer.h"

namespace Kiru::Wafer
{

/// A jig as it hangs from the wafer, and the pad that reaches out to it.
struct FittedJig {
    /// A solid that ends within the pad; without faces when nothing is left of it.
    Geometry::MeshArrays mesh;
    std::array<Math::Point, 4> pad;
};

/// For a pad that begins at one height and a jig that ends at the other. A molar's jig is cut off there and
/// its pad stretched; any other leans from just above the bracket to a pad of the usual size.
FittedJig FitJig(const Segment& segment, float fPadHeight, float fEndHeight);

} // namespace Kiru::Wafer
