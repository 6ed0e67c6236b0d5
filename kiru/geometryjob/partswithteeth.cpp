#include "kiru/geometryjob/partswithteeth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>

namespace Kiru::Geometry
{

std::vector<uint8_t> FindLargePartsWithTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    // Of the area of the largest part. What is smaller is a crumb.
    constexpr float LeastShare = 0.03f;
    std::vector<uint8_t> found =
        FindPartsWithTeeth(jaw.vecVertices, jaw.vecFaces, parts, jaw.GetRelief().cusps);
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    const double fLargest = std::ranges::max(sizes, {}, &PartSize::fArea).fArea;
    for (size_t i = 0; i < found.size(); ++i)
        found[i] = found[i] && sizes[i].fArea > LeastShare * fLargest;
    return found;
}

} // namespace Kiru::Geometry
