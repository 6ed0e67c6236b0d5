#pragma once

#include "kiru/math/points.h"

#include <span>
#include <vector>

namespace Kiru::Measurements
{

/// Along the teeth of a jaw, seen from above: lengths are those of the line.
class ArchLine
{
public:
    /// Through the crowns, which lie about where this row of places leads. Beyond them it keeps its shape.
    ArchLine(std::span<const Math::Point> usual, std::span<const Math::Point> crowns);

    /// Beside the ends the line goes straight on.
    Math::Point GetPoint(float fLength) const;
    /// To the place on the line that is nearest.
    float GetLength(const Math::Point& p) const;

private:
    std::vector<Math::Point> points_;
};

} // namespace Kiru::Measurements
