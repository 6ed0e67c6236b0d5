/*
 * Finds the slits in the palate of an upper jaw and adds the faces that close them.
 * FindSeamsOfPalate leaves crumbs and loose teeth out of the search and confines it to places
 * inside the arch and away from the crowns. SewPalate appends the result to the jaw.
 */
#include "kiru/geometryjob/sewpalate.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/sewslits.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// The jaw, and what may be a part of its palate.
std::vector<Face> DropLooseTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts,
                                 std::span<const Cusp> cusps)
{
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    std::vector<uint8_t> isDropped = FindPartsWithTeeth(jaw.vecVertices, jaw.vecFaces, parts, cusps);
    for (size_t i = 0; i < sizes.size(); ++i)
        isDropped[i] |= sizes[i].fArea <= LargestCrumb;
    // The largest part is the jaw itself and stays, though it has teeth. This needs at least one
    // part, which the caller has checked.
    isDropped[std::ranges::max_element(sizes, {}, &PartSize::fArea) - sizes.begin()] = false;
    std::vector<Face> kept;
    // Faces are copied with their vertex numbers, so the seams found among them fit the whole jaw.
    for (size_t f = 0; f < parts.size(); ++f) {
        if (!isDropped[parts[f]])
            kept.push_back(jaw.vecFaces[f]);
    }
    return kept;
}

} // namespace

std::vector<Face> FindSeamsOfPalate(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    if (!jaw.IsUpperJawObject() || parts.empty())
        return {};
    const Math::Vector toRoots(0, 0, 1);
    const std::vector<Cusp> cusps = FindBitingCusps(jaw.GetRelief().cusps, toRoots);
    const ArchHull hull(cusps, toRoots);
    // In millimetres. What is missing of a crown is no slit.
    constexpr float BesideCrown = 6;
    std::vector<Math::Point> tips;
    for (const Cusp& cusp : cusps)
        tips.push_back(cusp.place);
    const Mesh::VertexCells cells(tips, BesideCrown);
    const auto isWithin = [&](const Math::Point& place) {
        bool bOnCrown = false;
        cells.VisitWithin(place, BesideCrown, [&](uint32_t, const Math::Vector&) { bOnCrown = true; });
        return !bOnCrown && hull.Contains(place);
    };
    return IsOnePart(parts) ? FindSeamsOfSlits(jaw.vecVertices, jaw.vecFaces, isWithin)
                            : FindSeamsOfSlits(jaw.vecVertices, DropLooseTeeth(jaw, parts, cusps), isWithin);
}

bool SewPalate(GeometryObject& jaw)
{
    const std::vector<Face> seams = FindSeamsOfPalate(jaw, NumberParts(jaw.vecFaces, jaw.GetVertexCount()));
    if (seams.empty())
        return false;
    // Appended, so that existing face indices still hold. Texture coordinates, where there are
    // any, go by face and have to grow along before GeometryChanged is called.
    jaw.vecFaces.insert(jaw.vecFaces.end(), seams.begin(), seams.end());
    if (!jaw.vecTexCoords.empty())
        jaw.vecTexCoords.resize(jaw.vecFaces.size());
    jaw.GeometryChanged();
    return true;
}

} // namespace Kiru::Geometry
