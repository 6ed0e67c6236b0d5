#include "kiru/geometryjob/partswithteeth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <functional>

namespace Kiru::Geometry
{

std::vector<uint8_t> FindLargeParts(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    // Of the area of the largest part.
    constexpr float LeastShare = 0.03f;
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    const double fLargest = std::ranges::max(sizes, {}, &PartSize::fArea).fArea;
    std::vector<uint8_t> found;
    for (const PartSize& size : sizes)
        found.push_back(size.fArea > LeastShare * fLargest);
    return found;
}

std::vector<uint8_t> FindLargePartsWithTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    std::vector<uint8_t> found = FindLargeParts(jaw, parts);
    const std::vector<uint8_t> withTeeth =
        FindPartsWithTeeth(jaw.vecVertices, jaw.vecFaces, parts, jaw.GetRelief().cusps);
    std::ranges::transform(found, withTeeth, found.begin(), std::bit_and());
    return found;
}

bool HasLooseTeeth(const GeometryObject& jaw)
{
    const std::vector<uint32_t> parts = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    return !IsOnePart(parts) && std::ranges::count(FindLargePartsWithTeeth(jaw, parts), true) > 1;
}

} // namespace Kiru::Geometry
