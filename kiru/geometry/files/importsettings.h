#pragma once

#include "kiru/math/points.h"

namespace Kiru::Studies
{

/// How a jaw mesh is placed when it is imported.
struct ImportSettings {
    /// Added to every vertex.
    Math::Point offset;
    bool flag = true;
    bool reverseWinding = false;
    float scale = 1.0f;
};

} // namespace Kiru::Studies
