/*
 * Finds crowns of side teeth under which the model doesn't go on down to its floor or to a cut. It
 * samples the solid along vertical lines and follows the one nearest to each crown, to see how
 * deep the material goes and how much air interrupts it. Crowns that stand are held; others with
 * enough material below them are candidates. Those candidates that have no held crown near them
 * are returned.
 */
#include "kiru/surface/hangingteeth.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// Of a line within the solid. Depths grow towards the roots.
struct Stretch {
    uint32_t nLine;
    float fBegin;
    float fEnd;
};

// Without heights, so that only the distance seen from above counts between crowns.
Math::Point GetFlat(const ScanPlace& crown)
{
    return {crown.place.x, crown.place.y, 0};
}

} // namespace

std::vector<ScanPlace> FindHangingTeeth(const ScanRecord& scan, std::span<const Vertex> vertices,
                                        std::span<const Face> faces, const Math::BoundingBox& box,
                                        std::span<const Math::Plane> cuts, bool bHollow)
{
    // In millimetres. There is some air below each bulge of a tooth, and letters are cut into the floor.
    constexpr float Spacing = 0.5f, MostAir = 4, Level = 2, HalfTooth = 5, OfScan = 1;
    // Front teeth lean out over every base.
    constexpr float FrontTeeth = 20;
    // And brackets stand out beyond it. They are lower than a crown and its gum.
    constexpr float LowestCrown = 6;
    // Turns heights into depths and back again, which works only as long as it is 1 or -1.
    const float fDown = scan.toRoots.z;
    if (fDown == 0 || scan.crowns.empty())
        return {};
    // Not along flat sides.
    const ColumnGrid grid{box.ptMin.x + 0.437f * Spacing, box.ptMin.y + 0.441f * Spacing, Spacing,
                          static_cast<int>((box.ptMax.x - box.ptMin.x) / Spacing) + 1,
                          static_cast<int>((box.ptMax.y - box.ptMin.y) / Spacing) + 1};
    std::vector<Stretch> stretches;
    grid.VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int) {
        // Where the roots point down, a stretch from z = 2 to 5 has depths from -5 to -2, so its
        // ends change places.
        const auto [fBegin, fEnd] = std::minmax({fDown * from, fDown * to});
        stretches.push_back({static_cast<uint32_t>(i * grid.nRows + j), fBegin, fEnd});
    });
    const Mesh::VertexCells scanned(scan.surface, OfScan);
    const auto isScanned = [&](const Math::Point& place) {
        bool bFound = false;
        scanned.VisitWithin(place, OfScan, [&](uint32_t, const Math::Vector&) { bFound = true; });
        return bFound;
    };

    std::vector<Math::Plane> floors(cuts.begin(), cuts.end());
    floors.emplace_back().SetFromPointAndNormal(fDown > 0 ? box.ptMax : box.ptMin, {0, 0, 1});
    std::vector<Cusp> held;
    std::vector<ScanPlace> others;
    std::vector<Math::Point> places;
    const auto getNearest = [&](float fAway, int nCount) {
        return std::clamp(static_cast<int>(std::lround(fAway / Spacing)), 0, nCount - 1);
    };
    for (const ScanPlace& crown : scan.crowns) {
        Math::Point end = crown.place;
        if (end.y <= scan.box.ptMin.y + FrontTeeth)
            continue;
        const int i = getNearest(end.x - grid.fLeft, grid.nColumns),
                  j = getNearest(end.y - grid.fFront, grid.nRows);
        // Needs the stretches in ascending order of their lines, just as the grid has visited
        // them.
        const auto below = std::ranges::equal_range(stretches, static_cast<uint32_t>(i * grid.nRows + j), {},
                                                    &Stretch::nLine);
        const auto getPlace = [&](float fDepth) { return Math::Point(end.x, end.y, fDown * fDepth); };
        const auto getMaterial = [&](float fFrom) {
            float fMaterial = 0;
            // From depth 4, stretches of 2 to 6 and 9 to 12 give 2 + 3 = 5.
            for (const Stretch& stretch : below)
                fMaterial += std::max(0.0f, stretch.fEnd - std::max(fFrom, stretch.fBegin));
            return fMaterial;
        };
        // Air above scanned gum is the patient's own.
        float fBegin = fDown * end.z;
        // Moves the start down to the deepest stretch that begins at the scanned surface, whatever
        // their order.
        for (const Stretch& stretch : below) {
            if (stretch.fBegin > fBegin && isScanned(getPlace(stretch.fBegin)))
                fBegin = stretch.fBegin;
        }
        float fEnd = fBegin;
        for (const Stretch& stretch : below)
            fEnd = std::max(fEnd, stretch.fEnd);
        end = getPlace(fEnd);
        // With a start at 3 and stretches of 3 to 10 and 12 to 30, this is 27 - 25 = 2, little
        // enough to stand.
        const float fAir = fEnd - fBegin - getMaterial(fBegin);
        const bool bStands = std::ranges::any_of(
            floors, [&](const Math::Plane& floor) { return floor.Distance(end) < Level; });
        if (bStands && (bHollow || fAir < MostAir)) {
            held.push_back({GetFlat(crown), true, {}});
        } else if (getMaterial(fDown * crown.place.z) > LowestCrown) {
            // What has less material is neither held nor reported. Both lists grow together, as
            // the marks below go by position.
            others.push_back(crown);
            places.push_back(GetFlat(crown));
        }
    }
    return DropMarked(others, FindPlacesNear(places, held, HalfTooth));
}

} // namespace Kiru::Geometry
