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

/// How the teeth of a jaw take its gum with them, in the frame of the gum and by their type codes. What is
/// seen and what is printed are bent by the same.
struct ToothPull {
    /// With the teeth as they are shown now.
    explicit ToothPull(const Geometry::GeometryObject& tissue);

    /// The necks, where the teeth stood when the gum was scanned.
    std::map<uint32_t, Geometry::VertexWeights::ControlPoint> necks;
    /// From there to where the teeth are, of those that have moved.
    std::map<uint32_t, Math::Matrix> movements;
};

} // namespace Kiru::Aligners
