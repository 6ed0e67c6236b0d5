/*
 * Finds the direction in which places spread least around a middle, by repeatedly applying their
 * scatter to a start vector.
 */
#include "kiru/surface/thinnestside.h"

namespace Kiru::Geometry
{

Math::Vector FindThinnestSide(std::span<const Math::Point> places, const Math::Point& middle)
{
    constexpr int Passes = 40;
    float fSpread = 0;
    for (const Math::Point& place : places)
        fSpread += static_cast<float>((place - middle).Dot(place - middle));
    Math::Vector axis(0.4f, 0.5f, 0.8f);
    for (int nPass = 0; nPass < Passes; ++nPass) {
        // The total less the spread along a direction is largest where the places vary least, so
        // that direction outgrows the others.
        Math::Vector next = axis * fSpread;
        for (const Math::Point& place : places)
            next -= (place - middle) * static_cast<float>((place - middle).Dot(axis));
        axis = Math::GetUnit(next);
    }
    return axis;
}

} // namespace Kiru::Geometry
