#include "kiru/surface/hangingteeth.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

/// A place of a crown, and what lies below it, towards the roots.
struct Column {
    const ScanPlace* pCrown;
    uint32_t nLine;
    Math::Point end;
    float fMaterial = 0;
};

Math::Point GetFlat(const ScanPlace& crown)
{
    return {crown.place.x, crown.place.y, 0};
}

/// Sorted by their lines.
std::vector<Column> FindColumns(const ScanRecord& scan, const ColumnGrid& grid)
{
    // As a share of the scan. Front teeth lean out over every base.
    constexpr float FrontTeeth = 0.4f;
    const float yFront = std::lerp(scan.box.ptMin.y, scan.box.ptMax.y, FrontTeeth);
    const auto getNearest = [&](float fAway, int nCount) {
        return std::clamp(static_cast<int>(std::lround(fAway / grid.fSpacing)), 0, nCount - 1);
    };
    std::vector<Column> columns;
    for (const ScanPlace& crown : scan.crowns) {
        const Math::Point& p = crown.place;
        const int i = getNearest(p.x - grid.fLeft, grid.nColumns),
                  j = getNearest(p.y - grid.fFront, grid.nRows);
        if (p.y > yFront)
            columns.push_back({&crown, static_cast<uint32_t>(i * grid.nRows + j), p});
    }
    std::ranges::sort(columns, {}, &Column::nLine);
    return columns;
}

} // namespace

std::vector<ScanPlace> FindHangingTeeth(const ScanRecord& scan, std::span<const Vertex> vertices,
                                        std::span<const Face> faces, const Math::BoundingBox& box,
                                        std::span<const Math::Plane> cuts, bool bHollow)
{
    // In millimetres. There is some air below each bulge of a tooth, and letters are cut into the floor.
    constexpr float Spacing = 0.5f, MostAir = 4, Level = 2, HalfTooth = 5;
    const float fDown = scan.toRoots.z;
    if (fDown == 0 || scan.crowns.empty())
        return {};
    // Not along flat sides.
    const ColumnGrid grid{box.ptMin.x + 0.437f * Spacing, box.ptMin.y + 0.441f * Spacing, Spacing,
                          static_cast<int>((box.ptMax.x - box.ptMin.x) / Spacing) + 1,
                          static_cast<int>((box.ptMax.y - box.ptMin.y) / Spacing) + 1};
    std::vector<Column> columns = FindColumns(scan, grid);
    grid.VisitStretches(vertices, faces, [&](int i, int j, float from, float to, int) {
        const auto nLine = static_cast<uint32_t>(i * grid.nRows + j);
        for (Column& column : std::ranges::equal_range(columns, nLine, {}, &Column::nLine)) {
            const float fCrown = fDown * column.pCrown->place.z,
                        fBegin = std::max(fCrown, std::min(fDown * from, fDown * to)),
                        fEnd = std::max(fDown * from, fDown * to);
            column.fMaterial += std::max(0.0f, fEnd - fBegin);
            column.end.z = fDown * std::max(fDown * column.end.z, fEnd);
        }
    });

    std::vector<Math::Plane> floors(cuts.begin(), cuts.end());
    floors.emplace_back().SetFromPointAndNormal(fDown > 0 ? box.ptMax : box.ptMin, {0, 0, 1});
    std::vector<Cusp> held;
    std::vector<ScanPlace> others;
    std::vector<Math::Point> places;
    for (const Column& column : columns) {
        const float fAir = fDown * (column.end.z - column.pCrown->place.z) - column.fMaterial;
        const bool bStands = std::ranges::any_of(
            floors, [&](const Math::Plane& floor) { return floor.Distance(column.end) < Level; });
        if (bStands && (bHollow || fAir < MostAir)) {
            held.push_back({GetFlat(*column.pCrown), true, {}});
        } else {
            others.push_back(*column.pCrown);
            places.push_back(GetFlat(*column.pCrown));
        }
    }
    return DropMarked(others, FindPlacesNear(places, held, HalfTooth));
}

} // namespace Kiru::Geometry
