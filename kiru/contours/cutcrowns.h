#pragma once

#include <vector>

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
struct HalfTooth;
} // namespace Kiru::Geometry

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Contours
{

/// Each tooth that was cut out tells by its crown whether the scan ends in the middle of it. What the border
/// of the scan alone seemed to tell of these teeth leaves the list. The matrix leads from the scan to where
/// they were cut out.
void LookAtCutCrowns(std::vector<Geometry::HalfTooth>& halfTeeth, const Geometry::GeometryObject& scan,
                     const Math::Matrix& way, const Geometry::Geometry& cutOut);

} // namespace Kiru::Contours
