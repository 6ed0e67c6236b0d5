/*
 * Tells whether a tooth's planned movement deserves a warning colour, red or yellow. Turn, move
 * and shift along y each become a Load with limits of its own, those of turn and shift depending
 * on jaw and place.
 */
#include "kiru/aligners/movementcolour.h"

#include "kiru/geometry/object/geometryobject.h"

#include <cmath>

namespace Kiru::Aligners
{

namespace
{

/// An amount, and from where on it is red and yellow.
struct Load {
    float fAmount;
    float fRed;
    float fYellow;
};

/// The place of a tooth counts from 1 at the midline.
Load GetTurnLoad(bool bUpper, int nPlace, float fTurn)
{
    // Has to come before the next test, which would take this place too.
    if (nPlace == 2 && bUpper)
        return {fTurn, 40, 30};
    if (nPlace <= 2)
        return {fTurn, 50, 40};
    return nPlace <= 5 ? Load{fTurn, 55, 45} : Load{fTurn, 30, 20};
}

Load GetShiftLoad(bool bUpper, int nPlace, float fShift)
{
    if (bUpper ? nPlace <= 3 : 3 <= nPlace && nPlace <= 5)
        return {std::abs(fShift), fShift < 0 ? 3.0f : 3.5f, 2.5f};
    return {std::abs(fShift), 1, 0.5f};
}

} // namespace

bool GetToothMovementColour(const Geometry::GeometryObject& tooth, float fMove, float fTurn,
                            Geometry::Colour& out)
{
    const bool bUpper = tooth.IsUpperJawObject();
    // The second byte modulo 10: 0x15 is 21, which gives place 1.
    const int nPlace = (tooth.typeCode >> 8 & 0xFF) % 10;
    const Math::Point centre = tooth.boundBox.GetCenter();
    Math::Matrix place;
    const float fShift = (centre * tooth.GetTransform(place)).y - centre.y;
    for (const auto& [fAmount, fRed, fYellow] :
         {GetTurnLoad(bUpper, nPlace, fTurn), Load{fMove, 4, 2}, GetShiftLoad(bUpper, nPlace, fShift)}) {
        if (fAmount >= fYellow) {
            // For an upper tooth at place 2, a shift of -3.2 passes 3 and is red, while +3.2 stays
            // below 3.5 and is yellow.
            out = {1, fAmount >= fRed ? 0.0f : 1.0f, 0, 1};
            return true;
        }
    }
    return false;
}

} // namespace Kiru::Aligners
