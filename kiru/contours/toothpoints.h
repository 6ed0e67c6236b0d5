#pragma once

#include "kiru/geometry/object/jawcodes.h"
#include "kiru/math/points.h"

#include <array>
#include <bitset>
#include <optional>
#include <vector>

namespace Kiru::Contours
{

/// Points on a jaw, in order around a tooth; the last one is followed by the first. Seen from the biting side
/// they run clockwise in model coordinates, which is counter-clockwise on the screen.
using Chain = std::vector<Math::GeometryObjectPoint>;

/// What the technician has marked on a tooth, in the coordinates of its jaw's mesh.
struct ToothPoints {
    /// 0 and 1 span the width; 2 and 3 lie on the gum line, on the two free sides of the tooth.
    std::optional<std::array<Math::GeometryObjectPoint, 4>> measurement;
    /// From the gum line over the crown to the gum line: three on a front tooth, four on the others, or none.
    std::vector<Math::Point> bracket;
    /// From the root to the crown.
    std::array<Math::Point, 2> axis;

    bool IsMarked() const { return measurement && !bracket.empty(); }
    /// For a tooth with bracket points: the middle of the gum line and that of the biting surface.
    Math::PointD GetFoot() const { return Math::PointD(bracket.front() + bracket.back()) * 0.5; }
    Math::PointD GetTop() const { return Math::PointD(bracket[1] + bracket[bracket.size() - 2]) * 0.5; }
    /// Of length 1, or 0.
    Math::VectorD GetAxisDirection() const { return Math::GetUnit(Math::VectorD(axis[1] - axis[0])); }
    /// Of the measurement points, else of the contour.
    Math::PointD GetCentre(const Chain& contour) const;
};

/// By tooth index.
using ToothSet = std::bitset<32>;

/// The mean of the points; the origin for none.
Math::PointD GetCentroid(const Chain& chain);

using Geometry::GetFdiNumber;

/// 0 to 15, from 18 to 28 and from 38 to 48.
constexpr uint32_t GetPlaceInArch(uint32_t nTooth)
{
    return nTooth % 16 < 8 ? 7 - nTooth % 8 : nTooth % 16;
}

/// A tooth as the algorithms see it.
struct OutlinedTooth {
    /// 0 to 31.
    uint32_t nIndex = 0;
    Chain contour;
    ToothPoints points;

    bool IsUpper() const { return nIndex < 16; }
};

} // namespace Kiru::Contours
