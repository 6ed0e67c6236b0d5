/*
 * Finds teeth whose solids no longer match the scan, by collecting surface samples that the solid
 * has lost or swallowed. FindTornCrowns pairs each closed tooth with its crown as cut out, by type
 * code, and asks IsTorn. That gathers the places with FindLost, and only if their worst spot is
 * too large does it drop those with a harmless cause and measure again. Each place carries the
 * area it stands for, so that spots can be compared by size.
 */
#include "kiru/contours/torncrowns.h"

#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

using Geometry::Face;
using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;
using Geometry::ScanPlace;
using Geometry::SurfaceSamples;

std::vector<ScanPlace> FindPlacesOff(const Mesh::SurfaceDistance& surface, const SurfaceSamples& samples,
                                     const Math::BoundingBox& box)
{
    // In millimetres. The border of a crown is smoothed, and its cone lies close to the gum around it.
    constexpr float Moved = 0.4f;
    std::vector<ScanPlace> off;
    int nNearest = -1;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        // Keeps the search to samples near the tooth when they come from the whole jaw.
        if (!box.Contains(samples.places[i]))
            continue;
        nNearest = surface.Find(samples.places[i], Moved, nNearest, Moved / 2).nFace;
        if (nNearest < 0)
            off.push_back({samples.places[i], samples.areas[i]});
    }
    return off;
}

// Joins two kinds of places: samples of the crown with no surface of the solid near them, and
// samples of the jaw that lie inside the solid.
std::vector<ScanPlace> FindLost(const GeometryObject& jaw, const GeometryObject& crown, GeometryObject& tooth)
{
    const Mesh::SurfaceDistance surface(tooth.vecVertices, tooth.vecFaces);
    std::vector<ScanPlace> lost = FindPlacesOff(
        surface, Geometry::TakeSurfaceSamples(crown.vecVertices, crown.vecFaces), crown.boundBox);
    const std::vector<ScanPlace> around = FindPlacesOff(surface, jaw.GetRelief().samples, tooth.boundBox);
    std::vector<Math::Point> places;
    for (const ScanPlace& place : around)
        places.push_back(place.place);
    const std::vector<uint8_t> covered =
        Geometry::FindPlacesWithin(places, tooth.GetFaceHierarchy(), tooth.vecVertices, tooth.vecFaces);
    for (size_t i = 0; i < around.size(); ++i) {
        // Off the surface but outside the solid is just the gum or a neighbour. covered runs
        // parallel to around, so one index serves both.
        if (covered[i])
            lost.push_back(around[i]);
    }
    return lost;
}

/// What lies loose in a scan may lie within a tooth as well.
void DropLoose(std::vector<ScanPlace>& places, const GeometryObject& jaw)
{
    constexpr float OnSurface = 0.1f;
    const std::vector<uint32_t> parts =
        Geometry::NumberParts(jaw.vecFaces, static_cast<uint32_t>(jaw.vecVertices.size()));
    // Counts the faces of each part; the largest part is taken for the jaw. Parts 0, 0, 0, 1, 2, 2
    // give the sizes 3, 1, 2, so the last three faces are loose. The jaw needs at least one face,
    // as there is no maximum of an empty list.
    std::vector<size_t> sizes(std::ranges::max(parts) + size_t{1});
    for (const uint32_t nPart : parts)
        ++sizes[nPart];
    const auto nJaw = static_cast<size_t>(std::ranges::max_element(sizes) - sizes.begin());
    std::vector<Face> loose;
    for (size_t f = 0; f < parts.size(); ++f) {
        if (parts[f] != nJaw)
            loose.push_back(jaw.vecFaces[f]);
    }
    const Mesh::SurfaceDistance surface(jaw.vecVertices, loose);
    std::erase_if(places,
                  [&](const ScanPlace& place) { return surface.Find(place.place, OnSurface).nFace >= 0; });
}

/// Where the gum around a crown is missing, its base is drawn from the crown itself, and goes through its
/// cone.
void DropDrawn(std::vector<ScanPlace>& places, const GeometryObject& jaw)
{
    constexpr float OnSurface = 0.1f;
    const auto [pScan, way] = Geometry::FindKeptScan(jaw);
    // Without the scan nothing tells drawn surface from scanned, so all places stay.
    if (!pScan)
        return;
    // The places are in the jaw's coordinates, and way leads from the scan to the jaw.
    const Math::Matrix toScan = Math::Inverse(way);
    const Mesh::SurfaceDistance surface(pScan->vecVertices, pScan->vecFaces);
    std::erase_if(places, [&](const ScanPlace& place) {
        // The reverse of DropLoose: here a place goes if there is no surface near it.
        return surface.Find(place.place * toScan, OnSurface).nFace < 0;
    });
}

bool IsTorn(const GeometryObject& jaw, const GeometryObject& crown, GeometryObject& tooth)
{
    const auto isTooMuch = [](std::span<const ScanPlace> lost) {
        return Geometry::FindWorst(lost).fArea > Geometry::MostCutOfTooth;
    };
    std::vector<ScanPlace> lost = FindLost(jaw, crown, tooth);
    // Spares most of the work for a sound tooth: the drops below go over the whole jaw and its
    // scan.
    if (!isTooMuch(lost))
        return false;
    DropLoose(lost, jaw);
    DropDrawn(lost, jaw);
    return isTooMuch(lost);
}

} // namespace

std::vector<int> FindTornCrowns(const GeometryObject& jaw, std::span<const GeometryObjectRef> cutOut,
                                std::span<const GeometryObjectRef> closed)
{
    // Bytes and not vector<bool>, whose neighbouring bits share memory: each call writes its own
    // element, also when blocks run at the same time.
    std::vector<uint8_t> isTorn(closed.size());
    Utils::ForBlocks(closed.size(), 1, [&](size_t i, size_t) {
        GeometryObject& tooth = *closed[i];
        const auto crown =
            std::ranges::find(cutOut, tooth.typeCode, [](const auto& pObject) { return pObject->typeCode; });
        // What couldn't be closed is still the same object.
        isTorn[i] = tooth.IsTooth() && tooth.IsLowerJawObject() == jaw.IsLowerJawObject() &&
                    crown != cutOut.end() && *crown != closed[i] && IsTorn(jaw, **crown, tooth);
    });
    // Collected after the blocks are done, so the codes keep the order of closed.
    std::vector<int> codes;
    for (size_t i = 0; i < closed.size(); ++i) {
        if (isTorn[i])
            codes.push_back(closed[i]->typeCode);
    }
    return codes;
}

} // namespace Kiru::Contours
