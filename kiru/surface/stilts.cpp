/*
 * Decides whether a solid rests on thin supports by cutting it at up to five heights above its
 * floor. At each height a grid of columns tells which places are solid and which have solid above
 * them. A level counts when enough of the covered places are open to the outside and the solid
 * there falls into at least six separate pieces; one such level is enough. The same flood fill
 * measures the open space and then separates the pieces.
 */
#include "kiru/surface/stilts.h"

#include "kiru/surface/columngrid.h"

#include <algorithm>
#include <cstdint>
#include <functional>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// Marks the places that hang together with this one, and returns how many of them are covered.
size_t Fill(const ColumnGrid& grid, size_t nFirst, std::vector<uint8_t>& isDone,
            std::span<const uint8_t> isCovered)
{
    // Places already marked act as walls, and a place is marked when it is pushed, so none is
    // handled twice. Pieces that touch only at a corner stay separate.
    std::vector<size_t> places{nFirst};
    isDone[nFirst] = true;
    size_t nCovered = 0;
    while (!places.empty()) {
        const size_t nPlace = places.back();
        places.pop_back();
        nCovered += isCovered[nPlace];
        const int i = static_cast<int>(nPlace) / grid.nRows, j = static_cast<int>(nPlace) % grid.nRows;
        for (const auto& [x, y] : {std::pair(i - 1, j), {i + 1, j}, {i, j - 1}, {i, j + 1}}) {
            if (x < 0 || y < 0 || x == grid.nColumns || y == grid.nRows)
                continue;
            if (const size_t nNext = static_cast<size_t>(x) * grid.nRows + y;
                !std::exchange(isDone[nNext], true))
                places.push_back(nNext);
        }
    }
    return nCovered;
}

} // namespace

bool StandsOnStilts(std::span<const Vertex> vertices, std::span<const Face> faces,
                    const Math::BoundingBox& box, bool bUpper)
{
    // In millimetres. The first line lies outside, and none along flat sides.
    constexpr float Spacing = 0.4f, LevelsApart = 1;
    constexpr int Levels = 5;
    // Feet are fewer, and a base that was cut askew has none.
    constexpr int FewestLegs = 6;
    constexpr size_t Half = 2;
    const Math::Vector size = box.ptMax - box.ptMin;
    const ColumnGrid grid{box.ptMin.x - 0.563f * Spacing, box.ptMin.y - 0.559f * Spacing, Spacing,
                          static_cast<int>(size.x / Spacing) + 3, static_cast<int>(size.y / Spacing) + 3};
    const size_t nPlaces = static_cast<size_t>(grid.nColumns) * grid.nRows;
    const float fFloor = bUpper ? -box.ptMax.z : box.ptMin.z;
    for (int nLevel = 1; nLevel <= Levels; ++nLevel) {
        const float fLevel = fFloor + static_cast<float>(nLevel) * LevelsApart;
        std::vector<uint8_t> isSolid(nPlaces), isCovered(nPlaces);
        grid.VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int) {
            // Turns the stretch upside down, so that the floor is lowest here too: from 2 to 5
            // becomes from -5 to -2.
            if (bUpper)
                from = -std::exchange(to, -from);
            const size_t nPlace = static_cast<size_t>(i) * grid.nRows + j;
            isSolid[nPlace] |= from <= fLevel && fLevel <= to;
            isCovered[nPlace] |= from > fLevel;
        });
        const auto nOutline = static_cast<size_t>(std::ranges::count(isCovered, 1));
        // The top of a plate is rough, and between its bumps there are no legs.
        if (nOutline < static_cast<size_t>(std::ranges::count(isSolid, 1)))
            continue;
        // Solid places start as done, so the fill from the corner outside the box spreads through
        // air alone. Of 1000 covered places it must reach at least 500.
        std::vector<uint8_t> isAir = isSolid;
        if (Half * Fill(grid, 0, isAir, isCovered) < nOutline)
            continue;
        std::vector<uint8_t> isNoLeg(nPlaces);
        std::ranges::transform(isSolid, isNoLeg.begin(), std::logical_not());
        int nLegs = 0;
        for (size_t nPlace = 0; nPlace < nPlaces; ++nPlace) {
            if (isNoLeg[nPlace])
                continue;
            // Only the marks matter here: they take the whole leg out of the search, so it is
            // counted once.
            Fill(grid, nPlace, isNoLeg, isCovered);
            ++nLegs;
        }
        if (nLegs >= FewestLegs)
            return true;
    }
    return false;
}

} // namespace Kiru::Geometry
