#pragma once

#include "kiru/math/points.h"

#include <array>
#include <cstdint>

namespace Kiru::Brackets
{

/// What is known of a tooth from the points picked on it, all in the tooth's own coordinates.
class ToothBracket
{
public:
    Math::Point GetToothMeasurementPoint(uint32_t i) const { return GetPoint(toothMeasurementPoints, i); }
    Math::Point GetReferencePoint(uint32_t i) const { return GetPoint(referencePoints, i); }
    Math::Point GetBracketPoint(uint32_t i) const { return GetPoint(bracketPoints, i); }
    /// All four.
    bool HasToothMeasurementPoints() const;
    /// The first two exchanged where need be, so that all teeth of a jaw have their ends in the same order.
    Math::Point GetOrderedToothMeasurementPoint(uint32_t i, bool bUpper) const;
    bool HasReferencePoints() const
    {
        return referencePointsValid && referencePoints[0].ptPosition != Math::Point() &&
               referencePoints[1].ptPosition != Math::Point();
    }

    /// The first two are the ends of the tooth along the arch, the others lie between them.
    std::array<Math::GeometryObjectPoint, 4> toothMeasurementPoints;
    /// Two points of the long axis, derived from the bracket points.
    std::array<Math::GeometryObjectPoint, 2> referencePoints;
    bool referencePointsValid = false;
    /// Three on a front tooth.
    std::array<Math::GeometryObjectPoint, 4> bracketPoints;

private:
    template <size_t Count>
    static Math::Point GetPoint(const std::array<Math::GeometryObjectPoint, Count>& points, uint32_t i)
    {
        return i < Count ? points[i].ptPosition : Math::Point();
    }
};

} // namespace Kiru::Brackets
