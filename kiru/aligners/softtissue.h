#pragma once

#include "kiru/surface/vertexweights.h"

#include <cstdint>
#include <map>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

// How the teeth of a jaw take its gum with them, in the frame of the gum and by their type codes. What is
// seen and what is printed are bent by the same.

/// Where the teeth stood when the gum was scanned, and the crowns that nobody has cut out of it.
std::map<uint32_t, Geometry::VertexWeights::ControlPoint> FindNecks(Geometry::GeometryObject& tissue);
/// From there to where the teeth are shown now, of those that have moved.
std::map<uint32_t, Math::Matrix> GetPulls(const Geometry::GeometryObject& tissue);

} // namespace Kiru::Aligners
