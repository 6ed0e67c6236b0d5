#include "kiru/wafer/waferplate.h"

#include "kiru/surface/boxcolumns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace Kiru::Wafer
{

namespace
{

using Math::Point;
using Math::Vector;

/// What stands on the heights, in boxes of two by two cells. The surface goes through the boxes that are full
/// in part: so it has no steps, with a quarter of the faces that boxes as small as the cells would have.
class Boxes
{
public:
    /// The heights count boxes, up to so many.
    Boxes(const Geometry::ZBuffer& heights, int32_t nLevels) : heights_(heights), nLevels_(nLevels) {}

    /// Those that are at least half full. The outermost stay empty.
    Geometry::BoxColumns FindSolid() const
    {
        Geometry::BoxColumns columns(heights_.nRows / 2, heights_.nColumns / 2);
        Utils::ForBlocks(columns.GetCount(), columns.nColumns, [&](size_t begin, size_t end) {
            const auto r = static_cast<int32_t>(begin / columns.nColumns);
            if (r == 0 || r == columns.nRows - 1)
                return;
            for (size_t i = begin + 1; i < end - 1; ++i) {
                const auto c = static_cast<int32_t>(i - begin);
                auto nLower = static_cast<int32_t>(std::ranges::min(GetCells(c, r)));
                while (nLower < nLevels_ && GetShare(c, r, nLower) < 0.5f)
                    ++nLower;
                if (nLower < nLevels_)
                    columns[i] = {nLower, nLevels_};
            }
        });
        return columns;
    }

    /// Near a corner of the boxes: where half of what is around it is full.
    Point GetSurfacePoint(const Point& corner) const
    {
        float fSum = 0;
        Vector slope;
        for (const int x : {-1, 0}) {
            for (const int y : {-1, 0}) {
                for (const int z : {-1, 0}) {
                    const float fShare =
                        GetShare(static_cast<int32_t>(corner.x) + x, static_cast<int32_t>(corner.y) + y,
                                 static_cast<int32_t>(corner.z) + z);
                    fSum += fShare;
                    slope += Vector(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f,
                                    static_cast<float>(z) + 0.5f) *
                             fShare;
                }
            }
        }
        // Where there is hardly a slope, it would lead anywhere.
        return corner + slope * ((1 - fSum / 4) / std::max(slope.LengthSquared(), 1.0));
    }

private:
    std::array<float, 4> GetCells(int32_t c, int32_t r) const
    {
        const float* p = heights_.vDepths.data() + 2 * (static_cast<size_t>(r) * heights_.nColumns + c);
        return {p[0], p[1], p[heights_.nColumns], p[heights_.nColumns + 1]};
    }

    /// How full a box is, from 0 to 1.
    float GetShare(int32_t c, int32_t r, int32_t nLevel) const
    {
        float fSum = 0;
        if (nLevel < nLevels_)
            for (const float fHeight : GetCells(c, r))
                fSum += std::clamp(static_cast<float>(nLevel + 1) - fHeight, 0.0f, 1.0f);
        return fSum / 4;
    }

    const Geometry::ZBuffer& heights_;
    int32_t nLevels_;
};

} // namespace

Geometry::BareMesh MakePlate(Geometry::ZBuffer heights, float fCell, float fFlatSide)
{
    const float fSide = 2 * fCell;
    const float fLevels = std::ceil((fFlatSide - std::ranges::min(heights.vDepths)) / fSide);
    const float fBase = fFlatSide - fLevels * fSide;
    for (float& fHeight : heights.vDepths)
        fHeight = fLevels - (fFlatSide - fHeight) / fSide;

    const Boxes boxes(heights, static_cast<int32_t>(fLevels));
    Geometry::BoxColumns columns = boxes.FindSolid();
    columns.DropLooseBoxes();
    Geometry::BareMesh plate = columns.MakeSurface();
    constexpr size_t BlockSize = 10'000;
    Utils::ForBlocks(plate.points.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v)
            plate.points[v] = Point(0, 0, fBase) + boxes.GetSurfacePoint(plate.points[v]) * fSide;
    });
    Smooth(plate, 2);
    return plate;
}

} // namespace Kiru::Wafer
