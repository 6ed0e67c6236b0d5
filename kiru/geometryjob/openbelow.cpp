#include "kiru/geometryjob/openbelow.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// The faces of the flat piece that looks away from the teeth and lies farthest from them. Of a hollow model
/// without a floor, that is the rim of its walls.
std::vector<uint32_t> FindFloor(const GeometryObject& jaw)
{
    // A jaw may stand askew on it.
    constexpr double LeastCosine = 0.9;
    constexpr double SmallestFloor = 150;
    const std::vector<Vertex>& vertices = jaw.vecVertices;
    const Math::Vector toRoots(0, 0, jaw.IsUpperJawObject() ? 1.0f : -1.0f);
    std::vector<uint32_t> numbers;
    std::vector<Face> away;
    for (uint32_t f = 0; f < jaw.GetFaceCount(); ++f) {
        const Math::Vector outwards = GetOutwards(vertices, jaw.vecFaces[f]);
        if (outwards.Dot(toRoots) > LeastCosine * outwards.Length()) {
            numbers.push_back(f);
            away.push_back(jaw.vecFaces[f]);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(away, jaw.GetVertexCount());
    const std::vector<PartSize> sizes = MeasureParts(vertices, away, parts);
    const auto getHeight = [&](const PartSize& part) {
        return part.fArea < SmallestFloor ? -FLT_MAX : static_cast<float>(toRoots.Dot(part.corner));
    };
    const auto farthest = std::ranges::max_element(sizes, {}, getHeight);
    if (farthest == sizes.end() || farthest->fArea < SmallestFloor)
        return {};
    size_t nFloor = 0;
    for (size_t i = 0; i < numbers.size(); ++i) {
        if (parts[i] == static_cast<uint32_t>(farthest - sizes.begin()))
            numbers[nFloor++] = numbers[i];
    }
    numbers.resize(nFloor);
    return numbers;
}

/// An open scan has none.
std::vector<uint32_t> FindFloorOfSolid(const GeometryObject& jaw)
{
    return IsSolid(jaw.vecVertices, jaw.vecFaces) ? FindFloor(jaw) : std::vector<uint32_t>();
}

void RemoveFaces(GeometryObject& jaw, std::span<const uint8_t> isRemoved)
{
    std::vector<uint32_t> numbers;
    for (uint32_t f = 0; f < isRemoved.size(); ++f) {
        if (isRemoved[f])
            numbers.push_back(f);
    }
    jaw.RemoveFaces(numbers);
    RemoveUnusedVertices(jaw.vecVertices, jaw.vecFaces);
    jaw.GeometryChanged();
}

/// A hollow model has had them on its floor, around its cavity and the drains.
void RemoveInnerWalls(GeometryObject& jaw)
{
    const std::vector<uint32_t> parts = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    if (IsOnePart(parts))
        return;
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    std::vector<uint32_t> inner;
    for (uint32_t f = 0; f < parts.size(); ++f) {
        if (sizes[parts[f]].fVolume < 0)
            inner.push_back(f);
    }
    jaw.RemoveFaces(inner);
}

} // namespace

bool IsFloorSlanted(const GeometryObject& jaw)
{
    // In millimetres from one end to the other.
    constexpr float MostRise = 0.5f;
    Math::Vector outwards;
    Math::BoundingBox box;
    const std::vector<uint32_t> floor = FindFloorOfSolid(jaw);
    for (const uint32_t f : floor) {
        const Math::Point& corner = jaw.vecVertices[jaw.vecFaces[f].nVertices[0]].ptPosition;
        if (f == floor.front())
            box.Set(corner);
        box.Extend(corner);
        outwards += GetOutwards(jaw.vecVertices, jaw.vecFaces[f]);
    }
    const Math::Vector size = box.ptMax - box.ptMin;
    return std::abs(outwards.x) * size.x + std::abs(outwards.y) * size.y > MostRise * std::abs(outwards.z);
}

bool IsShell(const GeometryObject& jaw)
{
    return IsThinShell(jaw.vecVertices, jaw.vecFaces) && jaw.GetRelief().toBase.Length() == 0;
}

bool OpenBelow(GeometryObject& jaw, float fAroundCusps)
{
    // Of a hollow model the walls have a cavity behind them, and stay.
    if (jaw.GetRelief().HasWalls() && !LooksHollow(jaw.vecVertices, jaw.vecFaces, jaw.IsLowerJawObject())) {
        if (jaw.GetRelief().bOnDrawnBase) {
            const DrawnBase base = FindDrawnBase(jaw.vecVertices, jaw.vecFaces);
            RemoveFaces(jaw, base.faces);
            if (base.bLedge)
                return true;
        }
        // There may be plaster above it.
        if (const auto block = jaw.GetRelief().block) {
            std::vector<Math::Point> places;
            for (const Vertex& vertex : jaw.vecVertices)
                places.push_back(vertex.ptPosition);
            RemoveFaces(jaw, block->FindFaces(jaw.vecVertices, jaw.vecFaces,
                                              FindPlacesNear(places, jaw.GetRelief().cusps, fAroundCusps)));
        }
        return true;
    }
    std::vector<uint32_t> floor = FindFloorOfSolid(jaw);
    if (floor.empty())
        return false;
    // Where the walls cross, it is folded, and parts of it look the other way.
    if (UnfoldSolid(jaw.vecVertices, jaw.vecFaces, &jaw.vecTexCoords)) {
        jaw.GeometryChanged();
        floor = FindFloorOfSolid(jaw);
    }
    jaw.RemoveFaces(floor);
    RemoveInnerWalls(jaw);
    return true;
}

} // namespace Kiru::Geometry
