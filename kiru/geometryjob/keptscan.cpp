#include "kiru/geometryjob/keptscan.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Its base leaves most of a scan as it was.
bool StandsIn(const GeometryObject& scan, const Math::Matrix& way, const GeometryObject& jaw)
{
    constexpr size_t Places = 30;
    constexpr double Same = 0.01;
    size_t nSame = 0;
    for (size_t i = 0; i < Places; ++i) {
        const Math::Point place = scan.vecVertices[i * scan.vecVertices.size() / Places].ptPosition * way;
        nSame += std::ranges::any_of(
            jaw.vecVertices, [&](const Vertex& vertex) { return vertex.ptPosition.IsNear(place, Same); });
    }
    return 2 * nSame > Places;
}

} // namespace

bool HasNewForm(const GeometryObject& object)
{
    const ModelOrigin* pOrigin = object.parameters.origin.get();
    return pOrigin && std::holds_alternative<BaseWork>(pOrigin->work);
}

bool IsOpenScan(const GeometryObject& object)
{
    if (HasNewForm(object))
        return false;
    if (!object.parameters.objectPoints.empty() && !FindWork<BaseWork>(object))
        return true;
    // What a hand has cut out of a closed model is a hole, however large.
    if (FindWork<GivenWork>(object))
        return false;
    // One that lies on one side has no points, however open it is, nor has half a jaw beside a closed half.
    return HasRim(MeasureExtent(object.vecVertices, object.vecFaces));
}

ModelScan FindKeptScan(const GeometryObject& jaw)
{
    if (ModelScan known = FindScan(jaw); known.pScan || !jaw.owner)
        return known;
    for (const GeometryObjectRef& pBefore : jaw.owner->vRefObjects) {
        const Math::Matrix way =
            Math::Product(Math::Inverse(jaw.parameters.matrix), pBefore->parameters.matrix);
        if (pBefore->typeCode == jaw.typeCode && !pBefore->GetRelief().bClosed && jaw.GetRelief().bClosed &&
            StandsIn(*pBefore, way, jaw))
            return {pBefore, way};
    }
    return {};
}

} // namespace Kiru::Geometry
