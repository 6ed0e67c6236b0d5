#pragma once

#include "kiru/surface/lastlook.h"

#include <QString>

namespace Kiru::Geometry
{

class GeometryObject;

/// What is wrong with a model that was made of the scan, in the user's words and a line for each; empty for a
/// good one. Both stand at the same place.
QString DescribeFaults(const GeometryObject& scan, const GeometryObject& model,
                       const ModelLimits& limits = {});
/// One of them.
QString DescribeFinding(const ModelFinding& finding, const GeometryObject& model);

} // namespace Kiru::Geometry
