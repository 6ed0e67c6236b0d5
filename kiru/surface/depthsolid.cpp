/*
 * Fills the space between two depth buffers with columns of boxes and returns their smoothed
 * surface. A first pass over the buffers finds the base from which levels are counted, so it must
 * end before the second turns depths into levels. Loose boxes are dropped before the surface is
 * made, and its points are then scaled back from the grid.
 */
#include "kiru/surface/depthsolid.h"

#include "kiru/surface/boxcolumns.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

BareMesh MakeDepthSolid(const ZBuffer& top, const ZBuffer& bottom, const Math::Vector& spacing)
{
    constexpr float Thinnest = 0.1f;
    // Depths this near to an end of the range count as that end.
    constexpr double EndWidth = 1.0;
    const auto isThin = [&](size_t i) { return std::abs(bottom.vDepths[i] - top.vDepths[i]) < Thinnest; };
    const auto hasBottom = [&](size_t i) { return bottom.vDepths[i] >= bottom.fClearValue + EndWidth; };
    const auto hasTop = [&](size_t i) { return top.vDepths[i] <= top.fClearValue - EndWidth; };

    BoxColumns columns(top.nRows, top.nColumns);
    // Becomes the smallest depth that lies clear of both ends of the range, so that levels start
    // at the model itself.
    float fBase = top.fClearValue;
    for (size_t i = 0; i < columns.GetCount(); ++i) {
        if (isThin(i))
            continue;
        if (hasBottom(i) && bottom.vDepths[i] < bottom.fLimitValue - EndWidth)
            fBase = std::min(fBase, bottom.vDepths[i]);
        if (hasTop(i) && top.vDepths[i] > top.fLimitValue + EndWidth)
            fBase = std::min(fBase, top.vDepths[i]);
    }
    for (size_t i = 0; i < columns.GetCount(); ++i) {
        if (isThin(i) || !hasBottom(i) || !hasTop(i))
            continue;
        // A depth on the border of two levels belongs to both.
        constexpr double Margin = 0.0001;
        // With base 10 and levels of 0.5, depths 11 and 12 give 1.9998 and 4.0002, cut off to
        // levels 1 and 4.
        columns[i].nLower = static_cast<int32_t>((bottom.vDepths[i] - fBase - Margin) / spacing.z);
        columns[i].nUpper = static_cast<int32_t>((top.vDepths[i] - fBase + Margin) / spacing.z);
        if (!columns[i].IsSolid())
            columns[i] = {};
    }
    columns.DropLooseBoxes();

    BareMesh solid = columns.MakeSurface();
    for (Math::Point& p : solid.points)
        p = {p.x * spacing.x, p.y * spacing.y, p.z * spacing.z + fBase};
    Smooth(solid, 10);
    return solid;
}

} // namespace Kiru::Geometry
