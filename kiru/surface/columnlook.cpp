/*
 * Judges a closed surface by the stretches of solid that upright lines pass through. One visit to
 * all stretches adds up the thickness at each place and the volume where the surface folds over
 * itself, and notes how near the solid comes to each floor: the given cuts and both ends of the
 * box. The floor with the largest share then tells how well the solid stands. The search for holes
 * comes last, as it needs the complete thickness and knowledge of what stands.
 */
#include "kiru/surface/columnlook.h"

#include "kiru/surface/columngrid.h"

#include <algorithm>
#include <cfloat>
#include <cstddef>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

struct Hole {
    size_t nPlaces = 0;
    int nMiddle = 0;
};

/// What an upright line goes through.
struct Material {
    float fThickness = 0;
    bool bStands = false;
};

/// The largest group of empty places that doesn't reach the edge of the grid. There is a way out below what
/// hangs in the air and is as thin as a wire on the teeth.
Hole FindLargestHole(const ColumnGrid& grid, std::span<const Material> material)
{
    constexpr float ThickestWire = 2;
    Hole largest;
    std::vector<uint8_t> filled(material.size());
    // Thin material is open only where it hangs: 1 mm in the air lets the search pass below it, 1
    // mm on a floor doesn't.
    std::ranges::transform(material, filled.begin(),
                           [](const Material& m) { return m.bStands || m.fThickness > ThickestWire; });
    std::vector<int> places;
    for (int first = 0; first < static_cast<int>(filled.size()); ++first) {
        // Tests and marks in one step, so that each place joins one group only.
        if (std::exchange(filled[first], true))
            continue;
        places.assign(1, first);
        bool bOutside = false;
        // The list is also the queue and grows while it is walked. A group that has reached the
        // edge is still followed to its end, or its rest would later pass for a closed hole.
        for (size_t k = 0; k < places.size(); ++k) {
            const int i = places[k] / grid.nRows, j = places[k] % grid.nRows;
            for (const auto& [x, y] : {std::pair(i - 1, j), {i + 1, j}, {i, j - 1}, {i, j + 1}}) {
                if (x < 0 || y < 0 || x == grid.nColumns || y == grid.nRows)
                    bOutside = true;
                else if (!std::exchange(filled[x * grid.nRows + y], true))
                    places.push_back(x * grid.nRows + y);
            }
        }
        if (bOutside)
            continue;
        // Places with thin material may lead to a way out, but they don't count as part of a hole.
        std::erase_if(places, [&](int nPlace) { return material[nPlace].fThickness > 0; });
        // An entry of the list is sure to lie in the hole, while a mean of all places might fall
        // on material beside it. An empty list is never larger, so the index is valid.
        if (places.size() > largest.nPlaces)
            largest = {places.size(), places[places.size() / 2]};
    }
    return largest;
}

} // namespace

ColumnLook LookAlongColumns(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Math::BoundingBox& box, float fSpacing, std::span<const Math::Plane> cuts)
{
    constexpr float MostColumns = 1000;
    const float fWidth = box.ptMax.x - box.ptMin.x, fDepth = box.ptMax.y - box.ptMin.y;
    // The default of 0.4 holds up to 400 mm; a box 600 mm wide gets 0.6.
    fSpacing = std::max({fSpacing, fWidth / MostColumns, fDepth / MostColumns});
    // Not along flat sides.
    const ColumnGrid grid{box.ptMin.x + 0.437f * fSpacing, box.ptMin.y + 0.441f * fSpacing, fSpacing,
                          static_cast<int>(fWidth / fSpacing) + 1, static_cast<int>(fDepth / fSpacing) + 1};
    ColumnLook look;
    const double fArea = static_cast<double>(fSpacing) * fSpacing;
    // In millimetres.
    constexpr float Level = 0.5f, Close = 3;
    // Of an upper jaw, the base lies above. At the other end there are only the tips of teeth.
    std::vector<Math::Plane> floors(cuts.begin(), cuts.end());
    for (const Math::Point& end : {box.ptMin, box.ptMax})
        floors.emplace_back().SetFromPointAndNormal(end, {0, 0, 1});
    std::vector<Material> material(static_cast<size_t>(grid.nColumns) * grid.nRows);
    // At each place.
    std::vector<std::vector<float>> fromFloors(floors.size(), std::vector<float>(material.size(), FLT_MAX));
    float fLongest = 0;
    grid.VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int nDepth) {
        const float fLength = to - from;
        const size_t nPlace = static_cast<size_t>(i) * grid.nRows + j;
        Material& here = material[nPlace];
        here.fThickness += fLength;
        const Math::Point first(grid.GetX(i), grid.GetY(j), from), last(first.x, first.y, to);
        for (size_t k = 0; k < floors.size(); ++k) {
            // Either end may be the one at a floor, as floors lie below the solid as well as above
            // it.
            const auto fNearest =
                static_cast<float>(std::min(floors[k].Distance(first), floors[k].Distance(last)));
            fromFloors[k][nPlace] = std::min(fromFloors[k][nPlace], fNearest);
            here.bStands |= fNearest < Level;
        }
        if (nDepth == 1)
            return;
        // Counts once, whatever the depth: 2 mm at a spacing of 0.4 add 0.32 cubic millimetres.
        look.fFolded += fLength * fArea;
        if (fLength > fLongest) {
            fLongest = fLength;
            look.folded = {grid.GetX(i), grid.GetY(j), from};
        }
    });
    const auto nAll = std::ranges::count_if(material, [](const Material& m) { return m.fThickness > 0; });
    for (const std::vector<float>& distances : fromFloors) {
        const auto getShare = [&](float fFrom, float fTo) {
            const auto isWithin = [&](float f) { return f >= fFrom && f < fTo; };
            // Places that no stretch reached still have FLT_MAX and fall into neither range. The 1
            // keeps an empty grid from dividing by zero.
            return static_cast<double>(std::ranges::count_if(distances, isWithin)) /
                   static_cast<double>(std::max<std::ptrdiff_t>(nAll, 1));
        };
        // Both shares have to come from the same floor. If 900 of 1000 places are nearer than 0.5
        // and 30 more are nearer than 3, they are 0.9 and 0.03.
        if (const double fStanding = getShare(0, Level); fStanding > look.fStanding) {
            look.fStanding = fStanding;
            look.fUneven = getShare(Level, Close);
        }
    }
    const Hole hole = FindLargestHole(grid, material);
    look.fPierced = static_cast<double>(hole.nPlaces) * fArea;
    // Without a hole this is the first place of the grid, so it means something only if fPierced
    // is above 0.
    look.pierced = {grid.GetX(hole.nMiddle / grid.nRows), grid.GetY(hole.nMiddle % grid.nRows),
                    box.GetCenter().z};
    return look;
}

} // namespace Kiru::Geometry
