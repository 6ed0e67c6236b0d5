#pragma once

#include "kiru/math/points.h"

#include <string>

namespace Kiru::Studies
{

/// How a jaw mesh is placed when it is imported.
struct ImportSettings {
    /// Added to every vertex.
    Math::Point offset;
    bool flag = true;
    bool reverseWinding = false;
    float scale = 1.0f;
    /// Gets the reason why a file is refused, in the user's words. May be null.
    std::wstring* pFailure = nullptr;
    /// Gets what the user should know of a file that was read. May be null.
    std::wstring* pRemark = nullptr;
};

} // namespace Kiru::Studies
