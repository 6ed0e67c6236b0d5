#include "kiru/geometryjob/openbelow.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// An open scan has none.
std::vector<uint32_t> FindFloorOfSolid(const GeometryObject& jaw, bool bWithFeet = true)
{
    return IsSolid(jaw.vecVertices, jaw.vecFaces)
               ? FindFloor(jaw.vecVertices, jaw.vecFaces, GetWayToRoots(jaw.IsUpperJawObject()), bWithFeet)
               : std::vector<uint32_t>();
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

/// Of a hollow model only the outer side has anything to do with the jaw. False where it can't be told from
/// the other one.
bool DropCavity(GeometryObject& jaw)
{
    if (!IsSolid(jaw.vecVertices, jaw.vecFaces) ||
        !LooksHollow(jaw.vecVertices, jaw.vecFaces, jaw.IsLowerJawObject()))
        return true;
    MeshArrays solid{jaw.vecVertices, jaw.vecFaces};
    if (!FillCavity(solid, GetWayToRoots(jaw.IsUpperJawObject())))
        return false;
    // Printed models have no texture.
    jaw.vecTexCoords.clear();
    jaw.vecVertices = std::move(solid.vertices);
    jaw.vecFaces = std::move(solid.faces);
    jaw.GeometryChanged();
    return true;
}

/// Letters that were cut into a floor are left alone without it. They look the way it did, and the jaw the
/// other way.
void DropLettersOfFloor(GeometryObject& jaw)
{
    const std::vector<uint32_t> numbers = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    if (IsOnePart(numbers))
        return;
    std::vector<Math::Vector> outwards(std::ranges::max(numbers) + size_t{1});
    for (size_t f = 0; f < numbers.size(); ++f)
        outwards[numbers[f]] += GetOutwards(jaw.vecVertices, jaw.vecFaces[f]);
    std::vector<uint32_t> letters;
    for (uint32_t f = 0; f < numbers.size(); ++f) {
        if (outwards[numbers[f]].Dot(GetWayToRoots(jaw.IsUpperJawObject())) > 0)
            letters.push_back(f);
    }
    if (!letters.empty())
        jaw.RemoveFaces(letters);
}

} // namespace

bool IsFloorSlanted(const GeometryObject& jaw)
{
    // In millimetres from one end to the other.
    constexpr float MostRise = 0.5f;
    Math::Vector outwards;
    Math::BoundingBox box;
    const std::vector<uint32_t> floor = FindFloorOfSolid(jaw, false);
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

bool IsShell(const GeometryObject& jaw, std::optional<double> thickness)
{
    // In millimetres. The die of the narrowest tooth is thicker than any crown or bridge.
    constexpr double ThickestCrown = 1.4;
    const bool bThin =
        thickness && (std::abs(*thickness) < ThickestCrown || IsThinShell(jaw.vecVertices, jaw.vecFaces));
    // A hollow model may have walls as thin, but stands on them.
    return bThin && jaw.GetRelief().toBase.Length() == 0 && !HasFloor(jaw.vecVertices, jaw.vecFaces);
}

bool OpenBelow(GeometryObject& jaw, bool bForForm)
{
    // In millimetres.
    constexpr float NearCusp = 7;
    // Where they have a cavity behind them, the walls stay.
    const bool bSolid = DropCavity(jaw);
    const Relief& relief = jaw.GetRelief();
    // Without them, the border of a model that was ground down to its gum would run up and down.
    const bool bWallsStay =
        bForForm && !relief.bOnDrawnBase && relief.block && relief.block->HasOnlySomeWalls();
    if (bSolid && relief.HasWalls() && !bWallsStay) {
        // There may be plaster above it.
        const bool bPlaster = jaw.GetRelief().block.has_value();
        if (jaw.GetRelief().bOnDrawnBase)
            RemoveFaces(jaw, FindDrawnBase(jaw.vecVertices, jaw.vecFaces).faces);
        if (!bPlaster)
            return true;
        if (const auto block = jaw.GetRelief().block) {
            std::vector<Math::Point> places;
            for (const Vertex& vertex : jaw.vecVertices)
                places.push_back(vertex.ptPosition);
            RemoveFaces(jaw, block->FindFaces(jaw.vecVertices, jaw.vecFaces,
                                              FindPlacesNear(places, jaw.GetRelief().cusps,
                                                             bForForm ? LongestCrown : NearCusp)));
        }
        return true;
    }
    const std::vector<uint32_t> floor = FindFloorOfSolid(jaw);
    if (floor.empty())
        return false;
    jaw.RemoveFaces(floor);
    DropLettersOfFloor(jaw);
    return true;
}

} // namespace Kiru::Geometry
