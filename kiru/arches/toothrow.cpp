/*
 * Lays the measured teeth of a jaw end to end along a curve, one quadrant at a time from the
 * middle outwards. FirstTooth and NextTooth walk the slots of a quadrant and pass over those
 * without a usable width. LineUpTeeth adds up gaps and widths and asks the polyline for the point
 * at each sum.
 */
#include "kiru/arches/toothrow.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/math/transforms.h"
#include "kiru/measurements/casemeasurements.h"

namespace Kiru::Arches
{

bool NextToothSlot(uint32_t& id)
{
    // The last slots are 7, 15, 23 and 31; there id stays as it is.
    if (id >= 4 * TeethOfSide || id % TeethOfSide == TeethOfSide - 1)
        return false;
    ++id;
    return true;
}

const Measurements::Measurement* FirstTooth(const Geometry::Geometry& document, uint32_t& id)
{
    do {
        const Measurements::Measurement* pWidth = document.GetMeasurements().FindDistance(id);
        if (pWidth && pWidth->IsComplete() && !pWidth->IsDisabled())
            return pWidth;
    } while (NextToothSlot(id));
    return nullptr;
}

const Measurements::Measurement* NextTooth(const Geometry::Geometry& document, uint32_t& id)
{
    return NextToothSlot(id) ? FirstTooth(document, id) : nullptr;
}

ToothSegments LineUpTeeth(const Geometry::Geometry& document, JawSides sides, const Polyline& curve,
                          float fShift, const std::function<ToothRoom(uint32_t id)>& getRoom)
{
    ToothSegments segments;
    for (const bool bLeft : {true, false}) {
        const Polyline way = bLeft ? curve : curve.GetReversed();
        // The reversed way is measured from the left end, so the shift changes its sign. With a
        // length of 100 and a shift of 2, the left side starts at 52 and the right one at 48,
        // which is the same point.
        double distance = way.GetLength() / 2 + (bLeft ? fShift : -fShift);
        uint32_t id = bLeft ? sides.nLeftStart : sides.nRightStart;
        for (const auto* pWidth = FirstTooth(document, id); pWidth; pWidth = NextTooth(document, id)) {
            const ToothRoom room = getRoom(id);
            // The sum runs on from tooth to tooth. A gap of 0.5, a width of 8 and an extra of -0.2
            // move it by 8.3, of which the tooth takes 7.8.
            const auto start = way.GetPointAt(distance += room.fGap);
            const auto end = way.GetPointAt(distance += pWidth->GetValue() + room.fExtra);
            if (!start || !end)
                break;
            // On the left side the outer end is the one nearer to the left end of the curve, so
            // the pair is turned round.
            segments[id] = bLeft ? std::pair(*end, *start) : std::pair(*start, *end);
        }
    }
    return segments;
}

Math::Matrix MakeSegmentFrame(const Math::Point& a, const Math::Point& b, const Math::Vector& up)
{
    const Math::Vector along = GetUnit(b - a);
    // Crossing along with this gives up without its part in the direction of along. An up parallel
    // to the segment would leave no direction here.
    const Math::Vector across = GetUnit(up.Cross(along));
    Math::Matrix rotation;
    rotation.SetRotationFromAxes(across, along.Cross(across));
    return Product(Translation((a + b) / 2), Inverse(rotation));
}

} // namespace Kiru::Arches
