/*
 * Finds the middle of a chain as the plain mean of its points, and that of a tooth from its
 * measurement points before its contour.
 */
#include "kiru/contours/toothpoints.h"

namespace Kiru::Contours
{

Math::PointD GetCentroid(const Chain& chain)
{
    Math::PointD sum;
    for (const Math::GeometryObjectPoint& point : chain)
        sum += point.ptPosition;
    return chain.empty() ? sum : sum / static_cast<double>(chain.size());
}

Math::PointD ToothPoints::GetCentre(const Chain& contour) const
{
    return GetCentroid(measurement ? Chain(measurement->begin(), measurement->end()) : contour);
}

} // namespace Kiru::Contours
