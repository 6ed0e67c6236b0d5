#pragma once

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Aligners
{

/// While stages are shown, at each contact that needs stripping: outside the arch that of the shown stage in
/// blue, and inside the plan's largest in red. Under the view's own matrix.
void DrawStrippingLabels(Geometry::Geometry& document);

} // namespace Kiru::Aligners
