#pragma once

#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
struct HalfTooth;
} // namespace Kiru::Geometry

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Contours
{

class CaseContours;

/// Takes those off the list that were cut out along a contour around which the scan goes on: they are whole,
/// however it ends behind them. The matrix leads from the scan to where the contours lie.
void DropWholeTeeth(std::vector<Geometry::HalfTooth>& halfTeeth, const Geometry::GeometryObject& scan,
                    const Math::Matrix& way, const CaseContours& contours);

} // namespace Kiru::Contours
