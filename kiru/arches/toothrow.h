#pragma once

#include "kiru/arches/polyline.h"
#include "kiru/math/matrix.h"

#include <functional>
#include <map>
#include <utility>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Measurements
{
class Measurement;
}

/// Teeth in a row along a curve, which runs from the right end of a jaw to its left. They go by their
/// indices; one is present when its width is measured.
namespace Kiru::Arches
{

inline constexpr uint32_t TeethOfSide = 8;
/// What a pick finds.
inline constexpr uint32_t NothingPicked = 0xFFFFFFFF;
inline constexpr uint32_t CurvePicked = 99999;

/// The central incisors of a jaw.
struct JawSides {
    uint32_t nLeftStart;
    uint32_t nRightStart;

    bool Has(uint32_t id) const { return id / 16 == nLeftStart / 16; }
};
inline constexpr JawSides UpperSides{8, 0};
inline constexpr JawSides LowerSides{16, 24};

/// Outwards by one; false at the end of the quadrant.
bool NextToothSlot(uint32_t& id);
/// The first present one from id outwards, and id with it; null when the quadrant has none.
const Measurements::Measurement* FirstTooth(const Geometry::Geometry& document, uint32_t& id);
const Measurements::Measurement* NextTooth(const Geometry::Geometry& document, uint32_t& id);

/// The first end is the one nearer to the left end of the curve.
using ToothSegments = std::map<uint32_t, std::pair<Math::Point, Math::Point>>;

struct ToothRoom {
    /// Left free towards the midline.
    float fGap = 0;
    /// Added to the tooth's width.
    float fExtra = 0;
};

/// The present teeth from the middle of the curve outwards, as many as fit. The shift moves them all towards
/// its left end.
ToothSegments LineUpTeeth(const Geometry::Geometry& document, JawSides sides, const Polyline& curve,
                          float fShift, const std::function<ToothRoom(uint32_t id)>& getRoom);

/// In the middle between a and b, with x from a to b and z as near to up as can be.
Math::Matrix MakeSegmentFrame(const Math::Point& a, const Math::Point& b, const Math::Vector& up);

} // namespace Kiru::Arches
