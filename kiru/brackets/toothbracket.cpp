#include "kiru/brackets/toothbracket.h"

#include "kiru/math/planes.h"

#include <algorithm>
#include <limits>

namespace Kiru::Brackets
{

bool ToothBracket::HasToothMeasurementPoints() const
{
    return std::none_of(toothMeasurementPoints.begin(), toothMeasurementPoints.end(),
                        [](const auto& point) { return point.ptPosition == Math::Point(); });
}

Math::Point ToothBracket::GetOrderedToothMeasurementPoint(uint32_t i, bool bUpper) const
{
    if (i > 1)
        return GetToothMeasurementPoint(i);
    const Math::Point first = GetToothMeasurementPoint(0), second = GetToothMeasurementPoint(1);
    const Math::Point above = GetToothMeasurementPoint(3) + Math::Vector(0, 0, 1);
    Math::Plane middle;
    middle.SetFromPoints(GetToothMeasurementPoint(2), GetToothMeasurementPoint(3), above);
    constexpr double epsilon = std::numeric_limits<double>::epsilon();
    const bool bFirstAbove = middle.IsNotBelow(first, epsilon);
    const bool bSecondAbove = middle.IsNotBelow(second, epsilon);
    bool bSwapped = bSecondAbove != bUpper;
    if (bFirstAbove == bSecondAbove) {
        const double difference = middle.Distance(first) - middle.Distance(second);
        bSwapped = bFirstAbove ? difference > 0 : difference < 0;
    }
    return (i == 0) == bSwapped ? second : first;
}

} // namespace Kiru::Brackets
