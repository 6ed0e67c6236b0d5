#include "kiru/geometryjob/partswithteeth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>

namespace Kiru::Geometry
{

std::vector<bool> FindPartsWithTeeth(GeometryObject& jaw, std::span<const uint32_t> parts)
{
    // In millimetres.
    constexpr float OnSurface = 1;
    // Of the area of the largest part. What is smaller is a crumb.
    constexpr float LeastShare = 0.03f;
    std::vector<Cusp> cusps = jaw.GetRelief().cusps;
    std::erase_if(cusps, [](const Cusp& cusp) { return !cusp.bCertain; });
    std::vector<Math::Point> places(jaw.GetVertexCount());
    std::ranges::transform(jaw.vecVertices, places.begin(), &Vertex::ptPosition);
    const std::vector<uint8_t> onCusps = FindPlacesNear(places, cusps, OnSurface);
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    const float fLargest = std::ranges::max(sizes, {}, &PartSize::fArea).fArea;
    std::vector<bool> found(sizes.size());
    for (size_t f = 0; f < parts.size(); ++f) {
        if (onCusps[jaw.vecFaces[f].nVertices[0]] && sizes[parts[f]].fArea > LeastShare * fLargest)
            found[parts[f]] = true;
    }
    return found;
}

} // namespace Kiru::Geometry
