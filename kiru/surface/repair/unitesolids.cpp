#include "kiru/surface/repair/unitesolids.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>

namespace Kiru::Geometry
{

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
    bool bOpen = false;
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            isSolid[numbers[sides[0].GetFace()]] = false;
            bOpen = true;
        });
    // On the scan of a mouth it may be a cotton roll. Who plans teeth may join several in one.
    for (size_t i = 0; i < sizes.size(); ++i)
        isSolid[i] &= !bOpen || sizes[i].fVolume < ThickestTooth;
    if (std::ranges::count(isSolid, true) == 0)
        return false;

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
