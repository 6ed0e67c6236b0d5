#include "kiru/surface/repair/unitesolids.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A cotton roll does, say. A crown covers what is left of its tooth as well, but bites in its place.
bool BuriesTeeth(std::span<const Vertex> vertices, std::span<const Face> solid,
                 std::span<const Math::Point> teeth, const Math::Vector& toCusps)
{
    const std::vector<uint8_t> isWithin = FindPlacesWithin(teeth, vertices, solid);
    if (std::ranges::count(isWithin, true) == 0)
        return false;
    // As seen from the other jaw.
    const auto flatten = [&toCusps](const Math::Point& p) { return p - toCusps * toCusps.Dot(p); };
    std::vector<Math::Point> buried;
    for (size_t i = 0; i < teeth.size(); ++i) {
        if (isWithin[i])
            buried.push_back(flatten(teeth[i]));
    }
    std::vector<Cusp> cusps = FindRelief(vertices, solid).cusps;
    for (Cusp& cusp : cusps)
        cusp.place = flatten(cusp.place);
    const auto nBiting = std::ranges::count(FindPlacesNear(buried, cusps, AroundCusp), true);
    return 2 * nBiting < std::ssize(buried);
}

/// For each part.
std::vector<uint8_t> FindWhatBuriesTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                         std::span<const uint32_t> numbers, std::span<const PartSize> sizes,
                                         std::span<const uint8_t> isSolid)
{
    // In millimetres, volume by area. Brackets, attachments and wires have less.
    constexpr double Thick = 0.7;
    std::vector<uint8_t> found(sizes.size());
    for (size_t i = 0; i < sizes.size(); ++i)
        found[i] = isSolid[i] && sizes[i].fVolume > Thick * sizes[i].fArea;
    if (std::ranges::count(found, true) == 0)
        return found;
    std::vector<std::vector<Face>> solids(isSolid.size());
    std::vector<Face> jaw;
    for (size_t f = 0; f < faces.size(); ++f)
        (isSolid[numbers[f]] ? solids[numbers[f]] : jaw).push_back(faces[f]);
    const Relief relief = FindRelief(vertices, jaw);
    const std::optional<JawStance>& stance = FindStance(relief);
    if (!stance)
        return std::vector<uint8_t>(sizes.size());
    const std::vector<uint8_t> onTeeth =
        FindPlacesNear(relief.samples.places, FindBitingCusps(relief.cusps, -stance->toCusps), AroundCusp);
    std::vector<Math::Point> teeth;
    for (size_t i = 0; i < onTeeth.size(); ++i) {
        if (onTeeth[i])
            teeth.push_back(relief.samples.places[i]);
    }
    for (size_t i = 0; i < found.size(); ++i)
        found[i] = found[i] && BuriesTeeth(vertices, solids[i], teeth, stance->toCusps);
    return found;
}

} // namespace

bool UniteSolids(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // In square millimetres, of a molar with its roots, or a wire along the whole arch. What covers teeth or
    // the palate is larger.
    constexpr double Largest = 1000;
    constexpr double Tolerance = 0.001;
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(numbers))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    std::vector<uint8_t> isSolid(sizes.size());
    std::ranges::transform(sizes, isSolid.begin(),
                           [](const PartSize& size) { return size.fVolume > 0 && size.fArea < Largest; });
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            isSolid[numbers[sides[0].GetFace()]] = false;
        });
    if (std::ranges::count(isSolid, true) == 0)
        return false;

    const std::vector<uint8_t> buriesTeeth = FindWhatBuriesTeeth(vertices, faces, numbers, sizes, isSolid);
    if (std::ranges::count(buriesTeeth, true) > 0) {
        size_t f = 0;
        std::erase_if(faces, [&](const Face&) { return buriesTeeth[numbers[f++]] != 0; });
        RemoveUnusedVertices(vertices, faces);
        UniteSolids(vertices, faces);
        return true;
    }

    std::vector<Math::Point> points(vertices.size());
    std::ranges::transform(vertices, points.begin(), &Vertex::ptPosition);
    std::vector<std::array<uint32_t, 3>> jaw, solids;
    for (size_t f = 0; f < faces.size(); ++f)
        (isSolid[numbers[f]] ? solids : jaw).push_back(faces[f].nVertices);
    Mesh::BooleanResult united;
    if (jaw.empty() || !Mesh::ComputeBoolean({points, jaw}, {points, solids}, Mesh::Union, Tolerance, united))
        return false;
    std::vector<Face> unitedFaces(united.faces.size());
    for (size_t f = 0; f < unitedFaces.size(); ++f)
        unitedFaces[f].nVertices = united.faces[f];
    // What lies beside the jaw stays as it is.
    const std::vector<uint32_t> parts = NumberParts(unitedFaces, static_cast<uint32_t>(united.points.size()));
    if (parts.empty() || std::ranges::max(parts) + size_t{1} >= sizes.size())
        return false;
    vertices.assign(united.points.size(), {});
    for (size_t v = 0; v < vertices.size(); ++v)
        vertices[v].ptPosition = united.points[v];
    faces = std::move(unitedFaces);
    RemoveUnusedVertices(vertices, faces);
    // What hangs by a point alone, as the bits of a wire may, is a piece of its own.
    if (HasRim(MeasureExtent(vertices, faces)))
        MendSurface(vertices, faces, nullptr, false);
    // The teeth of a set-up reach into each other as well, and where several meet, edges may lie on one
    // another.
    else if (MendSolid(vertices, faces, false) != SolidState::Broken)
        UnfoldSolid(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
