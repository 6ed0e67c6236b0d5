#pragma once

#include "kiru/contours/toothpoints.h"

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Contours
{

/// What a set-up model was made from: later it tells what has been changed in the case since. It moves with
/// the jaws, so a move is no change.
struct SetupOrigin {
    SetupOrigin() = default;
    explicit SetupOrigin(const Geometry::Geometry& document);

    void Move(const Math::Matrix& m, bool bUpper, bool bLower);
    /// Those that are marked in another way, or in one of the two only.
    ToothSet FindOtherMarks(const SetupOrigin& other) const;

    /// Of the jaw models, lower and upper; 0 without one. Each cut and each base changes them.
    std::array<uint32_t, 2> faceCounts{};
    /// By tooth: the ends of its width, then its anatomical points. Empty unless a contour can be traced.
    std::array<std::vector<Math::Point>, 32> marks;
    /// The user wants to cut anew what is cut in the set-up model.
    bool bMayCutAgain = false;
    /// Its teeth were cut out once, and their contours brought back.
    bool bWereCut = false;
};

} // namespace Kiru::Contours
