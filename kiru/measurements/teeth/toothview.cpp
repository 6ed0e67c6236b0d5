#include "kiru/measurements/teeth/toothview.h"

#include "kiru/math/angles.h"
#include "kiru/math/matrix.h"

namespace Kiru::Measurements
{

namespace
{

/// Where the lip or the cheek is, seen from a tooth of a jaw that has been positioned.
Math::Vector GetUsualOutside(uint32_t nTooth)
{
    constexpr float FromTheFront[] = {10, 30, 50, 65, 75, 80, 85, 85};
    const bool bRight = nTooth < 8 || nTooth >= 24;
    const float fAngle = FromTheFront[nTooth % 8] / Math::DegreesPerRadian;
    return {bRight ? std::sin(fAngle) : -std::sin(fAngle), -std::cos(fAngle), 0};
}

} // namespace

ToothView GetAnatomicalView(uint32_t nTooth, uint32_t nPoint, const Math::Point& firstEnd,
                            const Math::Point& secondEnd, const Math::Point& middleOfJaw)
{
    const Math::Point middle = (firstEnd + secondEnd) / 2;
    // Away from the middle of a whole arch, however it lies. The middle of half an arch is between its teeth
    // and says little.
    const Math::Vector away(middle.x - middleOfJaw.x, middle.y - middleOfJaw.y, 0);
    const Math::Vector roughly = away + GetUsualOutside(nTooth) * 10;
    Math::Vector outside = (secondEnd - firstEnd).Cross({0, 0, 1});
    if (outside.Length() < 0.01)
        outside = roughly;
    if (outside.Dot(roughly) < 0)
        outside = -outside;

    const uint32_t nLast = nTooth % 8 < 3 ? 2 : 3;
    const float fTilt = nPoint == 0 ? -60.0f : nPoint == nLast ? 60.0f : 0.0f;
    Math::Matrix rotation;
    rotation.RotateX(nTooth < 16 ? fTilt : 180 - fTilt);
    rotation.RotateZ(90 - std::atan2(outside.y, outside.x) * Math::DegreesPerRadian);
    ToothView view{-(middle * rotation), {}, 1.5f};
    rotation.GetEulerAngles(view.angles);
    return view;
}

} // namespace Kiru::Measurements
