#include "kiru/surface/repair/unitesolids.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/fillgluegaps.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/setupteeth.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <algorithm>
#include <optional>
#include <ranges>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Neighbours reach into each other. In each of the groups that this returns, none do.
std::vector<std::vector<std::array<uint32_t, 3>>> PartNeighbours(std::span<const Math::Point> points,
                                                                 std::span<const Face> faces,
                                                                 std::span<const uint32_t> numbers,
                                                                 std::span<const uint8_t> isSolid)
{
    std::vector<std::optional<Math::BoundingBox>> boxes(isSolid.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isSolid[numbers[f]])
            continue;
        std::optional<Math::BoundingBox>& box = boxes[numbers[f]];
        for (const uint32_t v : faces[f].nVertices) {
            if (!box)
                box.emplace().Set(points[v]);
            box->Extend(points[v]);
        }
    }
    std::vector<size_t> groupOf(isSolid.size());
    std::vector<std::vector<size_t>> members;
    for (size_t i = 0; i < isSolid.size(); ++i) {
        if (!isSolid[i])
            continue;
        const auto free = std::ranges::find_if(members, [&](const std::vector<size_t>& group) {
            return std::ranges::none_of(group, [&](size_t k) { return boxes[i]->Overlaps(*boxes[k]); });
        });
        groupOf[i] = free - members.begin();
        if (free == members.end())
            members.push_back({i});
        else
            free->push_back(i);
    }
    std::vector<std::vector<std::array<uint32_t, 3>>> groups(members.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        if (isSolid[numbers[f]])
            groups[groupOf[numbers[f]]].push_back(faces[f].nVertices);
    }
    return groups;
}

/// Where neighbours and their gum meet all around, they enclose air that nobody sees.
void DropPockets(std::span<const Vertex> vertices, std::vector<Face>& faces,
                 std::span<const uint8_t> isOfSolid)
{
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    const std::vector<uint8_t> isClosed =
        FindClosedParts(faces, static_cast<uint32_t>(vertices.size()), numbers);
    // A cavity that the jaw has had before is its own.
    std::vector<uint8_t> isPocket(sizes.size());
    for (size_t f = 0; f < faces.size(); ++f)
        isPocket[numbers[f]] |= isOfSolid[f];
    for (size_t i = 0; i < sizes.size(); ++i)
        isPocket[i] &= isClosed[i] && sizes[i].fVolume < 0 && sizes[i].fArea < LargestTooth;
    std::vector<Face> kept;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isPocket[numbers[f]])
            kept.push_back(faces[f]);
    }
    faces = std::move(kept);
}

/// A scan counts as the solid that goes on behind it. The shortest way across its border would leave out the
/// vault of a palate.
void CloseFarBehind(const Extent& extent, std::span<const EdgeWithAdditionalFlags> border,
                    std::vector<Math::Point>& points, std::vector<std::array<uint32_t, 3>>& faces)
{
    constexpr double FarBehind = 100;
    if (border.empty() || !HasRim(extent))
        return;
    Math::PointD way = extent.opening, middle;
    way.Normalize();
    for (const EdgeWithAdditionalFlags& edge : border)
        middle = middle + Math::PointD(points[edge.a]) / static_cast<double>(border.size());
    const auto nBehind = static_cast<uint32_t>(points.size());
    points.emplace_back(middle + way * FarBehind);
    for (const EdgeWithAdditionalFlags& edge : border)
        faces.push_back({edge.b, edge.a, nBehind});
}

/// Which parts of a file are solids that belong on its jaw, and not the jaw itself.
struct OwnSolids {
    std::vector<uint32_t> numbers;
    std::vector<PartSize> sizes;
    std::vector<uint8_t> isSolid;
    bool bOpen = false;
};

/// Nothing where there are none.
std::optional<OwnSolids> FindOwnSolids(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(numbers))
        return {};
    std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    std::vector<uint8_t> isSolid(sizes.size());
    std::ranges::transform(sizes, isSolid.begin(), [](const PartSize& size) {
        return size.fVolume > 0 && size.fArea < LargestTooth;
    });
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
        return {};
    return OwnSolids{std::move(numbers), std::move(sizes), std::move(isSolid), bOpen};
}

/// False when none of them reaches into the jaw.
bool Unite(std::vector<Vertex>& vertices, std::vector<Face>& faces, const OwnSolids& own)
{
    constexpr double Tolerance = 0.001;
    const auto& [numbers, sizes, isSolid, bOpen] = own;
    std::vector<Math::Point> points(vertices.size());
    std::ranges::transform(vertices, points.begin(), &Vertex::ptPosition);
    std::vector<std::array<uint32_t, 3>> jaw;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isSolid[numbers[f]])
            jaw.push_back(faces[f].nVertices);
    }
    const size_t nJawFaces = jaw.size();
    if (nJawFaces == 0)
        return false;
    if (bOpen)
        CloseFarBehind(MeasureExtent(vertices, faces),
                       FindOuterBorder(faces, static_cast<uint32_t>(vertices.size())), points, jaw);
    const auto groups = PartNeighbours(points, faces, numbers, isSolid);
    Mesh::BooleanOperand solids{points, groups.front()};
    Mesh::BooleanResult joined, united;
    for (const auto& group : groups | std::views::drop(1)) {
        Mesh::BooleanResult more;
        if (!Mesh::ComputeBoolean(solids, {points, group}, Mesh::Union, Tolerance, more))
            return false;
        joined = std::move(more);
        solids = {joined.points, joined.faces};
    }
    if (!Mesh::ComputeBoolean({points, jaw}, solids, Mesh::Union, Tolerance, united))
        return false;
    std::vector<Face> unitedFaces;
    std::vector<uint8_t> isOfSolid;
    for (size_t f = 0; f < united.faces.size(); ++f) {
        const uint32_t nParent = united.parentFaces[f];
        if (nParent >= nJawFaces && nParent < jaw.size())
            continue;
        unitedFaces.emplace_back().nVertices = united.faces[f];
        isOfSolid.push_back(nParent >= jaw.size());
    }
    std::vector<Vertex> unitedVertices(united.points.size());
    for (size_t v = 0; v < unitedVertices.size(); ++v)
        unitedVertices[v].ptPosition = united.points[v];
    DropPockets(unitedVertices, unitedFaces, isOfSolid);
    // What lies beside the jaw stays as it is.
    const std::vector<uint32_t> parts =
        NumberParts(unitedFaces, static_cast<uint32_t>(unitedVertices.size()));
    if (parts.empty() || std::ranges::max(parts) + size_t{1} >= sizes.size())
        return false;
    vertices = std::move(unitedVertices);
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

} // namespace

bool UniteSolids(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    const std::optional<OwnSolids> own = FindOwnSolids(vertices, faces);
    if (!own)
        return false;
    std::vector<Vertex> glued = vertices;
    std::vector<Face> gluedFaces = faces;
    if (!FillGlueGaps(glued, faces, own->numbers, own->isSolid) || !Unite(glued, gluedFaces, *own))
        return Unite(vertices, faces, *own);
    vertices = std::move(glued);
    faces = std::move(gluedFaces);
    return true;
}

} // namespace Kiru::Geometry
