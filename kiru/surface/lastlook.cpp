#include "kiru/surface/lastlook.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/columnlook.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/crownsurface.h"
#include "kiru/surface/hangingteeth.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/ridge.h"
#include "kiru/surface/thinparts.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <functional>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In square millimetres, what has to be missing of a tooth at one place before it counts.
constexpr float LeastOfTooth = 10;
/// At both ends together, each as long as a molar is wide. Whoever trims them means to cut some gum.
constexpr float LeastOfRidge = 100;

float GetArea(std::span<const ScanPlace> places)
{
    float fArea = 0;
    for (const ScanPlace& place : places)
        fArea += place.fArea;
    return fArea;
}

/// Of what the scan has of it.
float GetShareOfPalate(std::span<const ScanPlace> lost, const ScanRecord& scan)
{
    // Without a palate there is little between the teeth.
    constexpr float LeastPalate = 1000;
    return GetArea(lost) / std::max(LeastPalate, GetArea(scan.palate));
}

/// Half of its triangles are so large, whatever a few long ones in the walls of plaster are.
bool IsCoarse(const SurfaceSamples& samples)
{
    // In square millimetres. A cusp is as large as five of them.
    constexpr float LargestTriangle = 0.8f;
    std::vector<float> areas = samples.areas;
    return Math::TakeMiddle(areas) > LargestTriangle;
}

/// Those for which this doesn't hold.
template <typename IsFound>
std::vector<ScanPlace> FindOthers(std::span<const ScanPlace> places, const IsFound& isFound)
{
    std::vector<uint8_t> found(places.size());
    Utils::ForBlocks(places.size(), 256, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            found[i] = isFound(places[i].place);
    });
    return DropMarked(places, found);
}

/// Takes out what may lie in the model.
void DropHidden(std::vector<ScanPlace>& lost, std::span<const ScanPlace> crowns,
                std::span<const Vertex> vertices, std::span<const Face> faces,
                std::vector<ScanPlace>* pHidden)
{
    constexpr float LeastSeen = 0.5f;
    if (std::ranges::none_of(lost, [](const ScanPlace& place) { return place.nTooth > 0; }))
        return;
    std::vector<float> whole(std::ranges::max(crowns, {}, &ScanPlace::nTooth).nTooth + size_t{1});
    for (const ScanPlace& place : crowns)
        whole[place.nTooth] += place.fArea;
    std::vector<float> seen = whole;
    std::vector<Point> points;
    for (const ScanPlace& place : lost) {
        seen[place.nTooth] -= place.fArea;
        points.push_back(place.place);
    }
    const std::vector<uint8_t> within = FindPlacesWithin(points, vertices, faces);
    size_t nKept = 0;
    for (size_t i = 0; i < lost.size(); ++i) {
        if (lost[i].nTooth == 0 || lost[i].bBites || !within[i] ||
            seen[lost[i].nTooth] < LeastSeen * whole[lost[i].nTooth])
            lost[nKept++] = lost[i];
        else if (pHidden)
            pHidden->push_back(lost[i]);
    }
    lost.resize(nKept);
}

/// Not one that has a place within reach is missing.
std::vector<Face> FindFacesNear(std::span<const std::vector<ScanPlace>> lost, float fReach,
                                std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr double CellSize = 1;
    std::vector<Point> points;
    for (const std::vector<ScanPlace>& places : lost)
        std::ranges::transform(places, std::back_inserter(points), &ScanPlace::place);
    const Mesh::VertexCells cells(points, CellSize);
    constexpr size_t BlockSize = 16384;
    std::vector<std::vector<Face>> blocks(faces.size() / BlockSize + 1);
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const auto& [a, b, c] = faces[f].nVertices;
            const Point& corner = vertices[a].ptPosition;
            const float fSize = static_cast<float>(
                std::max(corner.Distance(vertices[b].ptPosition), corner.Distance(vertices[c].ptPosition)));
            bool bNear = false;
            cells.VisitNear(corner, fSize + fReach, [&](uint32_t from, uint32_t to) { bNear |= from < to; });
            if (bNear)
                blocks[begin / BlockSize].push_back(faces[f]);
        }
    });
    std::vector<Face> near;
    for (const std::vector<Face>& block : blocks)
        near.insert(near.end(), block.begin(), block.end());
    return near;
}

/// Of crowns, palate and ridge, what isn't on the surface. So little that it is no fault isn't looked into.
std::array<std::vector<ScanPlace>, 3> FindLost(const ScanRecord& scan, std::span<const Vertex> vertices,
                                               std::span<const Face> faces, float fPalateLost,
                                               std::vector<ScanPlace>* pHidden)
{
    // A place lies a little beside its surface, and what was smoothed has moved.
    constexpr float Moved = 0.4f;
    std::vector<Point> points(vertices.size());
    std::ranges::transform(vertices, points.begin(), &Vertex::ptPosition);
    const Mesh::VertexCells cells(points, 2 * Moved);
    const auto isAtVertex = [&](const Point& place) {
        bool bFound = false;
        cells.VisitNear(place, Moved, [&](uint32_t from, uint32_t to) {
            for (; !bFound && from < to; ++from)
                bFound = cells.GetPoints()[from].Distance(place) < Moved;
        });
        return bFound;
    };
    std::array lost{FindOthers(scan.crowns, isAtVertex), FindOthers(scan.palate, isAtVertex),
                    FindOthers(scan.ridge, isAtVertex)};
    // In a dense mesh that is all there is to it.
    if (GetArea(lost[0]) <= LeastOfTooth && GetShareOfPalate(lost[1], scan) <= fPalateLost &&
        GetArea(lost[2]) <= LeastOfRidge)
        return {};
    const Mesh::SurfaceDistance surface(vertices, FindFacesNear(lost, Moved, vertices, faces));
    for (std::vector<ScanPlace>& places : lost)
        places =
            FindOthers(places, [&](const Point& place) { return surface.Find(place, Moved).nFace >= 0; });
    DropHidden(lost[0], scan.crowns, vertices, faces, pHidden);
    return lost;
}

/// How far the model stands out beyond all of the scan, towards the other jaw.
float GetHeightAbove(const ScanRecord& scan, const Math::BoundingBox& model)
{
    const auto getDepth = [&scan](const Point& p) { return scan.toRoots.Dot(p); };
    float fHighest = scan.surface.empty() ? 0 : FLT_MAX;
    for (const Point& place : scan.surface)
        fHighest = std::min(fHighest, getDepth(place));
    return fHighest - std::min(getDepth(model.ptMin), getDepth(model.ptMax));
}

} // namespace

std::vector<Cusp> GetCrowns(const ScanRecord& scan)
{
    std::vector<Cusp> crowns;
    for (const ScanPlace& crown : scan.crowns)
        crowns.push_back({crown.place, true, {}});
    return crowns;
}

ScanPlace FindWorst(std::span<const ScanPlace> places)
{
    constexpr float Tooth = 5;
    std::vector<Point> points;
    for (const ScanPlace& place : places)
        points.push_back(place.place);
    const Mesh::VertexCells cells(points, Tooth);
    ScanPlace worst{{}, 0};
    for (const ScanPlace& place : places) {
        float fArea = 0;
        cells.VisitWithin(place.place, Tooth, [&](uint32_t i, const Vector&) { fArea += places[i].fArea; });
        if (fArea > worst.fArea)
            worst = {place.place, fArea, place.nTooth};
    }
    return worst;
}

std::vector<ScanPlace> DropMarked(std::span<const ScanPlace> places, std::span<const uint8_t> isMarked)
{
    std::vector<ScanPlace> kept;
    for (size_t i = 0; i < places.size(); ++i) {
        if (!isMarked[i])
            kept.push_back(places[i]);
    }
    return kept;
}

std::vector<ScanPlace> FindPlacesBeyond(std::span<const ScanPlace> places,
                                        std::span<const Math::Plane> planes)
{
    std::vector<ScanPlace> beyond;
    std::ranges::copy_if(places, std::back_inserter(beyond), [&](const ScanPlace& place) {
        return std::ranges::any_of(planes, [&](const Math::Plane& p) { return p.Evaluate(place.place) > 0; });
    });
    return beyond;
}

ScanRecord RecordScan(const Relief& relief, const Vector& toRoots)
{
    // In millimetres from a cusp.
    constexpr float BesideCrown = 6;
    // In millimetres from the biting plane. Last molars may stand higher in the gum than the others. What is
    // within the arch may be a fold of the palate, and what is higher still the edge of the scan.
    constexpr float InDoubt = 2.5f, InArch = 4, AtItsEnds = 7;
    // In square millimetres. Where plaster was trimmed close to a tooth, its walls are ragged, but have
    // larger triangles than any crown.
    constexpr float LargestOnCrown = 2;
    // Walls are upright, and a floor looks away from the teeth, straighter than any side of a tooth.
    constexpr float LeastSlope = 0.2f, MostUndercut = 0.9f;
    ScanRecord record{{}, {}, {}, relief.box, IsCoarse(relief.samples), relief.samples.places, toRoots};
    const std::vector<Cusp> cusps = FindBitingCusps(relief.cusps, toRoots);
    const ArchHull hull(cusps, toRoots);
    const SurfaceSamples& samples = relief.samples;
    const std::vector<float> distances = GetDistancesFromBite(relief.cusps, toRoots);
    std::vector<Cusp> tips;
    for (size_t i = 0; i < distances.size(); ++i) {
        const Cusp& cusp = relief.cusps[i];
        if (distances[i] < (!cusp.bCertain ? InDoubt : hull.Contains(cusp.place) ? InArch : AtItsEnds))
            tips.push_back(cusp);
    }
    const std::vector<uint8_t> onCrowns = FindSamplesOfCrowns(relief, tips, toRoots);
    const std::vector<uint8_t> besideCrowns = FindPlacesNear(samples.places, cusps, BesideCrown);
    const std::vector<Rise> rises = FindRises(samples, toRoots, onCrowns);
    for (size_t i = 0; i < onCrowns.size(); ++i) {
        const ScanPlace place{samples.places[i], samples.areas[i]};
        // A finger or a mirror in the scan is no ridge.
        if (relief.bends[i].bInWall || IsForeign(rises[i]))
            continue;
        if (rises[i] == Rise::Ridge)
            record.ridge.push_back(place);
        if (onCrowns[i] || rises[i] == Rise::Post) {
            if (place.fArea < LargestOnCrown &&
                samples.normals[i].Dot(toRoots) < MostUndercut * samples.areas[i])
                record.crowns.push_back(place);
        } else if (rises[i] != Rise::Covered && !besideCrowns[i] && hull.Contains(place.place) &&
                   samples.normals[i].Dot(toRoots) < -LeastSlope * samples.areas[i]) {
            record.palate.push_back(place);
        }
    }
    return record;
}

const ScanRecord& GetScanRecord(const Relief& relief, bool bUpper)
{
    return relief.records[bUpper].Get([&] { return RecordScan(relief, GetWayToRoots(bUpper)); });
}

std::vector<ModelFinding> LookAtModel(const ScanRecord& scan, std::span<const Vertex> vertices,
                                      std::span<const Face> faces, const ModelLimits& limits,
                                      std::vector<ScanPlace>* pHidden)
{
    // In square millimetres, of all of them together.
    constexpr float LeastOfTeeth = 15;
    if (faces.empty())
        return {{ModelFault::Open, 0, {}}};
    const Math::BoundingBox box = GetBox(vertices, faces);
    bool bSolid = false;
    Bodies bodies;
    ColumnLook columns;
    ThinPart thin;
    std::array<std::vector<ScanPlace>, 3> lost;
    ScanPlace hanging{{}, 0};
    Utils::ForBlocks(6, 1, [&](size_t nTask, size_t) {
        if (nTask == 0) {
            lost = FindLost(scan, vertices, faces, limits.fPalateLost, pHidden);
        } else if (nTask == 1) {
            bSolid = limits.bKnownSolid || IsSolid(vertices, faces);
        } else if (nTask == 2) {
            bodies = CountBodies(vertices, faces);
        } else if (nTask == 3) {
            columns = LookAlongColumns(vertices, faces, box, ColumnSpacing, limits.cuts);
        } else if (nTask == 4) {
            if (!limits.bMayHang)
                hanging =
                    FindWorst(FindHangingTeeth(scan, vertices, faces, box, limits.cuts, limits.bHollow));
        } else if (!scan.surface.empty() && !scan.bCoarse) {
            thin = FindThinPart(vertices, faces, box, scan.surface);
        }
    });
    const auto& [crowns, palate, ridge] = lost;
    std::vector<ModelFinding> findings;
    if (!bSolid)
        findings.push_back({ModelFault::Open, 0, {}});
    // What a plane leaves of the teeth that it cuts lies loose.
    const ScanPlace cut = FindWorst(FindPlacesBeyond(scan.crowns, limits.cuts));
    const bool bTeethCut = cut.fArea > MostCutOfTooth;
    if (bodies.nSolids > 1 && !bTeethCut)
        findings.push_back({ModelFault::InPieces, static_cast<float>(bodies.nSolids), {}});
    if (bSolid && columns.fFolded > limits.fFolded)
        findings.push_back({ModelFault::Folded, static_cast<float>(columns.fFolded), columns.folded});
    if (bSolid && !limits.bMayBePierced && columns.fPierced > limits.fPierced)
        findings.push_back({ModelFault::Pierced, static_cast<float>(columns.fPierced), columns.pierced});
    if (bSolid && thin.fVolume > limits.fThin)
        findings.push_back({ModelFault::Thin, static_cast<float>(thin.fVolume), thin.place});
    if (scan.bCoarse)
        findings.push_back({ModelFault::TooCoarse, 0, {}});
    else if (const ScanPlace worst = FindWorst(crowns);
             worst.fArea > LeastOfTooth || GetArea(crowns) > LeastOfTeeth)
        findings.push_back({ModelFault::TeethLost, worst.fArea, worst.place, worst.nTooth});
    else if (bTeethCut)
        findings.push_back({ModelFault::TeethLost, cut.fArea, cut.place, cut.nTooth});
    if (const float fLost = GetArea(ridge); fLost > LeastOfRidge)
        findings.push_back({ModelFault::RidgeLost, fLost, FindWorst(ridge).place});
    if (const float fLost = GetShareOfPalate(palate, scan); fLost > limits.fPalateLost)
        findings.push_back({ModelFault::PalateLost, fLost, FindWorst(palate).place});
    // What is lost has nothing below it, and where the model hardly stands, nothing has a floor.
    if (findings.empty() && columns.fStanding >= limits.fStanding && hanging.fArea > LeastOfTooth)
        findings.push_back({ModelFault::TeethHang, hanging.fArea, hanging.place, hanging.nTooth});

    // In millimetres. Towards the other jaw there is no base.
    constexpr float AboveTeeth = 1;
    const Vector below = scan.box.ptMin - box.ptMin, above = box.ptMax - scan.box.ptMax;
    const float beyond[] = {std::max(below.x, above.x), std::max(below.y, above.y),
                            std::max(below.z, above.z), GetHeightAbove(scan, box)};
    const float farthest[] = {limits.farthest.x, limits.farthest.y, limits.farthest.z, AboveTeeth};
    float fBeyond = 0;
    for (size_t i = 0; i < std::size(beyond); ++i)
        fBeyond = beyond[i] > farthest[i] ? std::max(fBeyond, beyond[i]) : fBeyond;
    if (fBeyond > 0)
        findings.push_back({ModelFault::TooLarge, fBeyond, box.GetCenter()});
    // Any other fault may be the cause. A tooth by itself, as in a set-up, stands on its root.
    if (findings.empty() && !scan.crowns.empty() && columns.fStanding < limits.fStanding)
        findings.push_back({ModelFault::StandsOnLittle, static_cast<float>(columns.fStanding), {}});
    else if (findings.empty() && !scan.crowns.empty() && columns.fUneven > limits.fUneven)
        findings.push_back({ModelFault::Uneven, static_cast<float>(columns.fUneven), {}});
    return findings;
}

} // namespace Kiru::Geometry
