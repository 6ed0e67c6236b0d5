#include "kiru/surface/columnlook.h"

#include "kiru/surface/columngrid.h"

#include <algorithm>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

struct Crossing {
    int nPlace;
    float z;
    int nStep;
};

struct Hole {
    size_t nPlaces = 0;
    int nMiddle = 0;
};

/// The largest group of empty places that doesn't reach the edge of the grid. There is a way out below what
/// is as thin as a wire on the teeth.
Hole FindLargestHole(const ColumnGrid& grid, std::span<const float> thickness)
{
    constexpr float ThickestWire = 2;
    Hole largest;
    std::vector<uint8_t> filled(thickness.size());
    std::ranges::transform(thickness, filled.begin(), [](float f) { return f > ThickestWire; });
    std::vector<int> places;
    for (int first = 0; first < static_cast<int>(filled.size()); ++first) {
        if (std::exchange(filled[first], true))
            continue;
        places.assign(1, first);
        bool bOutside = false;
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
        std::erase_if(places, [&](int nPlace) { return thickness[nPlace] > 0; });
        if (places.size() > largest.nPlaces)
            largest = {places.size(), places[places.size() / 2]};
    }
    return largest;
}

} // namespace

ColumnLook LookAlongColumns(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Math::BoundingBox& box, float fSpacing)
{
    constexpr float MostColumns = 1000;
    const float fWidth = box.ptMax.x - box.ptMin.x, fDepth = box.ptMax.y - box.ptMin.y;
    fSpacing = std::max({fSpacing, fWidth / MostColumns, fDepth / MostColumns});
    // Not along flat sides.
    const ColumnGrid grid{box.ptMin.x + 0.437f * fSpacing, box.ptMin.y + 0.441f * fSpacing, fSpacing,
                          static_cast<int>(fWidth / fSpacing) + 1, static_cast<int>(fDepth / fSpacing) + 1};
    std::vector<Crossing> crossings;
    grid.VisitCrossings(vertices, faces, [&](int i, int j, float z, bool bBeginsAbove) {
        crossings.push_back({i * grid.nRows + j, z, bBeginsAbove ? 1 : -1});
    });
    std::ranges::sort(crossings, [](const Crossing& a, const Crossing& b) {
        return a.nPlace != b.nPlace ? a.nPlace < b.nPlace : a.z < b.z;
    });

    ColumnLook look;
    const double fArea = static_cast<double>(fSpacing) * fSpacing;
    const auto getPoint = [&](int nPlace, float z) {
        return Math::Point(grid.GetX(nPlace / grid.nRows), grid.GetY(nPlace % grid.nRows), z);
    };
    std::vector<float> thickness(static_cast<size_t>(grid.nColumns) * grid.nRows);
    float fLongest = 0;
    int nDepth = 0;
    for (size_t k = 0; k + 1 < crossings.size(); ++k) {
        const Crossing &from = crossings[k], &to = crossings[k + 1];
        nDepth = from.nPlace == to.nPlace ? nDepth + from.nStep : 0;
        if (nDepth == 0)
            continue;
        const float fLength = to.z - from.z;
        thickness[from.nPlace] += fLength;
        if (nDepth == 1)
            continue;
        look.fFolded += fLength * fArea;
        if (fLength > fLongest) {
            fLongest = fLength;
            look.folded = getPoint(from.nPlace, from.z);
        }
    }
    const Hole hole = FindLargestHole(grid, thickness);
    look.fPierced = static_cast<double>(hole.nPlaces) * fArea;
    look.pierced = getPoint(hole.nMiddle, box.GetCenter().z);
    return look;
}

} // namespace Kiru::Geometry
